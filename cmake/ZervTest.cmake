# zerv_test(<name> SOURCES <files> [LIBRARIES <targets>] [PROPERTIES <ctest properties>]
#           [LAUNCHER <program that runs the test program>])
#
# Makes a GoogleTest program and tells ctest of each test in it. A file of its own with main() takes the place of
# GoogleTest's.
function(zerv_test name)
    cmake_parse_arguments(ARG "" "LAUNCHER" "SOURCES;LIBRARIES;PROPERTIES" ${ARGN})
    add_executable(${name} ${ARG_SOURCES})
    target_link_libraries(${name} PRIVATE ${ARG_LIBRARIES} GTest::gmock GTest::gtest_main Threads::Threads)
    # The environment comes through a launcher, so that the program also has it when it is asked for its tests.
    set_property(TARGET ${name} PROPERTY CROSSCOMPILING_EMULATOR
                 ${PROJECT_SOURCE_DIR}/tests/in_own_environment ${PROJECT_BINARY_DIR}/tests/home
                 ${ARG_LAUNCHER} ${CMAKE_CROSSCOMPILING_EMULATOR})
    gtest_discover_tests(${name} TEST_PREFIX ${name}. DISCOVERY_MODE PRE_TEST DISCOVERY_TIMEOUT 60
        PROPERTIES TIMEOUT 600 ${ARG_PROPERTIES})
endfunction()
