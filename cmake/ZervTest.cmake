# zerv_test(<name> SOURCES <files> [LIBRARIES <targets>] [PROPERTIES <ctest properties>]
#           [LAUNCHER <program that runs the test program>])
#
# Makes a GoogleTest program and tells ctest of each test in it. A file of its own with main() takes the place of
# GoogleTest's. Windows are drawn off screen.
function(zerv_test name)
    cmake_parse_arguments(ARG "" "LAUNCHER" "SOURCES;LIBRARIES;PROPERTIES" ${ARGN})
    add_executable(${name} ${ARG_SOURCES})
    target_link_libraries(${name} PRIVATE ${ARG_LIBRARIES} GTest::gmock GTest::gtest_main Threads::Threads)
    # The environment comes through a launcher: gtest_discover_tests breaks lists in PROPERTIES, and asks a program for
    # its tests without them.
    set_property(TARGET ${name} PROPERTY CROSSCOMPILING_EMULATOR ${CMAKE_COMMAND} -E env ${ZERV_TEST_ENVIRONMENT}
                 ${ARG_LAUNCHER} ${CMAKE_CROSSCOMPILING_EMULATOR})
    gtest_discover_tests(${name} TEST_PREFIX ${name}. DISCOVERY_MODE PRE_TEST DISCOVERY_TIMEOUT 60
        PROPERTIES TIMEOUT 120 ${ARG_PROPERTIES})
endfunction()

set(runtime_folder ${PROJECT_BINARY_DIR}/tests/runtime) # Qt warns of one that others may enter
file(MAKE_DIRECTORY ${runtime_folder})
file(CHMOD ${runtime_folder} PERMISSIONS OWNER_READ OWNER_WRITE OWNER_EXECUTE)
set(ZERV_TEST_ENVIRONMENT
    QT_QPA_PLATFORM=offscreen
    XDG_RUNTIME_DIR=${runtime_folder}
    LSAN_OPTIONS=suppressions=${PROJECT_SOURCE_DIR}/tests/leaks_of_others.txt:print_suppressions=0)
