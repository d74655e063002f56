# KAVALO_RELEASE and KAVALO_VERSION: 1049 and 1.049, for example. Only Version.txt has the number.
file(STRINGS app/Version.txt KAVALO_RELEASE)
set_property(DIRECTORY APPEND PROPERTY CMAKE_CONFIGURE_DEPENDS app/Version.txt)
string(REGEX REPLACE "(...)$" ".\\1" KAVALO_VERSION ${KAVALO_RELEASE})

# zerv_program_details(<program> <icon> <description>): what Windows shows of the program's file.
function(zerv_program_details name icon description)
    if(NOT WIN32)
        return()
    endif()
    cmake_path(ABSOLUTE_PATH icon)
    math(EXPR major "${KAVALO_RELEASE} / 1000")
    math(EXPR minor "${KAVALO_RELEASE} % 1000")
    file(CONFIGURE OUTPUT ${name}.rc CONTENT [[
1 ICON "@icon@"
1 VERSIONINFO
FILEVERSION @major@,@minor@
PRODUCTVERSION @major@,@minor@
FILETYPE 1
{
    BLOCK "StringFileInfo"
    {
        BLOCK "040904b0"
        {
            VALUE "CompanyName", "Orvanta GmbH"
            VALUE "FileDescription", "@description@"
            VALUE "FileVersion", "@KAVALO_VERSION@"
            VALUE "InternalName", "@name@"
            VALUE "OriginalFilename", "@name@.exe"
            VALUE "ProductName", "Kavalo"
            VALUE "ProductVersion", "@KAVALO_VERSION@"
        }
    }
    BLOCK "VarFileInfo" { VALUE "Translation", 0x409, 1200 }
}
]] @ONLY)
    target_sources(${name} PRIVATE ${CMAKE_CURRENT_BINARY_DIR}/${name}.rc)
endfunction()
