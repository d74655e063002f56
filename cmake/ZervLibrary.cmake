# zerv_library(<name> VERSION <version> HEADER <public header> EXPORTS <symbol patterns> DESCRIPTION <text>
#              SOURCES <files> [LIBRARIES <private dependencies>])
#
# Makes the shared library <name>, soname lib<name>.so.1, which exports only the symbols told, and <name>_static from
# the same objects, for programs and tests that link everything into themselves.
function(zerv_library name)
    cmake_parse_arguments(ARG "" "VERSION;HEADER;DESCRIPTION" "EXPORTS;SOURCES;LIBRARIES" ${ARGN})
    cmake_path(GET ARG_HEADER PARENT_PATH include_folder)

    add_library(${name}_static STATIC ${ARG_SOURCES})
    target_include_directories(${name}_static PUBLIC ${CMAKE_CURRENT_SOURCE_DIR}/${include_folder}
                               PRIVATE ${CMAKE_CURRENT_SOURCE_DIR})
    target_link_libraries(${name}_static PUBLIC ${ARG_LIBRARIES})
    set_target_properties(${name}_static PROPERTIES CXX_VISIBILITY_PRESET hidden C_VISIBILITY_PRESET hidden
                          VISIBILITY_INLINES_HIDDEN ON)

    add_library(${name} SHARED $<TARGET_OBJECTS:${name}_static>)
    target_include_directories(${name} PUBLIC ${CMAKE_CURRENT_SOURCE_DIR}/${include_folder})
    target_link_libraries(${name} PRIVATE ${ARG_LIBRARIES})
    set_target_properties(${name} PROPERTIES VERSION 1.0.0 SOVERSION 1 LINKER_LANGUAGE CXX
                          PUBLIC_HEADER ${CMAKE_CURRENT_SOURCE_DIR}/${ARG_HEADER})
    if(WIN32)
        # bht.dll, not libbht.dll; it needs nothing that Windows does not have.
        set_target_properties(${name} PROPERTIES PREFIX "")
        target_link_options(${name} PRIVATE -static)
    elseif(UNIX AND NOT APPLE)
        # Templates of the standard library keep default visibility; only the linker's list holds them back.
        set(map ${CMAKE_CURRENT_BINARY_DIR}/${name}.map)
        list(JOIN ARG_EXPORTS "; " exports)
        file(CONFIGURE OUTPUT ${map} CONTENT "{ global: ${exports}; local: *; };\n")
        target_link_options(${name} PRIVATE -Wl,--version-script=${map})
        set_target_properties(${name} PROPERTIES LINK_DEPENDS ${map})
    endif()

    install(TARGETS ${name} COMPONENT ${name})
    file(RELATIVE_PATH up /${CMAKE_INSTALL_LIBDIR}/pkgconfig /) # an installation may be put or moved anywhere
    file(CONFIGURE OUTPUT ${name}.pc CONTENT [[
prefix=${pcfiledir}/@up@
libdir=${prefix}/@CMAKE_INSTALL_LIBDIR@
includedir=${prefix}/@CMAKE_INSTALL_INCLUDEDIR@

Name: @name@
Description: @ARG_DESCRIPTION@
Version: @ARG_VERSION@
Libs: -L${libdir} -l@name@
Cflags: -I${includedir}
]] @ONLY)
    install(FILES ${CMAKE_CURRENT_BINARY_DIR}/${name}.pc DESTINATION ${CMAKE_INSTALL_LIBDIR}/pkgconfig COMPONENT ${name})
endfunction()
