# What `cmake --install` lays where, and the Debian package. docs/publishing.md is for whoever gives it away.

# Who answers for the package: a name, and an address that is read.
set(MAINTAINER "Maintainer to be set <to-be-set@mirelock.invalid>")

set(PACKAGE ${CMAKE_SOURCE_DIR}/tools/package)
file(STRINGS assets/config.yaml VERSION REGEX ^version:)
string(REGEX REPLACE "[^0-9.]" "" VERSION ${VERSION})

# The pictures are drawn first, if a script has changed.
install(CODE "execute_process(COMMAND ${CMAKE_SOURCE_DIR}/art/draw --changed OUTPUT_QUIET COMMAND_ERROR_IS_FATAL ANY)")
install(TARGETS mirelock DESTINATION games)
install(DIRECTORY assets DESTINATION share/mirelock PATTERN *.cpp EXCLUDE PATTERN *.h EXCLUDE)
install(FILES ${PACKAGE}/mirelock.desktop DESTINATION share/applications)
install(FILES assets/interface/logo.svg DESTINATION share/icons/hicolor/scalable/apps RENAME mirelock.svg)
install(FILES ${PACKAGE}/copyright DESTINATION share/doc/mirelock OPTIONAL)
install(CODE "execute_process(COMMAND ${PACKAGE}/finish \"\$ENV{DESTDIR}\${CMAKE_INSTALL_PREFIX}\" ${VERSION}
  \"${MAINTAINER}\" COMMAND_ERROR_IS_FATAL ANY)")

set(CPACK_GENERATOR DEB)
set(CPACK_PACKAGE_FILE_NAME mirelock)
set(CPACK_PACKAGE_VERSION ${VERSION})
set(CPACK_PACKAGE_CONTACT ${MAINTAINER})
set(CPACK_PACKAGE_DESCRIPTION_SUMMARY "Three friends, three tickets, and one Anna too many: a point-and-click adventure")
set(CPACK_PACKAGE_DESCRIPTION
"Anna, James and Brown have a rule: three go out, and three come home. Then a
report is stolen by somebody with Anna's face, and three tickets lead to a
liner that sank long ago, to a house whose family nobody has seen for forty
years, and to a castle of another time.

Look around, take what may be of use, search heaps of things and solve
puzzles. A hint button, a map and a guide help whoever is stuck.")
set(CPACK_DEBIAN_PACKAGE_SECTION games)
set(CPACK_DEBIAN_PACKAGE_SHLIBDEPS ON)
set(CPACK_DEBIAN_PACKAGE_DEPENDS "fonts-crosextra-caladea, fonts-dejavu-core, fluidr3mono-gm-soundfont")
set(CPACK_DEBIAN_PACKAGE_RECOMMENDS xdg-utils)
set(CPACK_STRIP_FILES ON)
include(CPack)
