/** For the plugins that change a file of a native project. What they look for may go with a new version of Expo. */
function replaceCode(project, before, after) {
  const { contents } = project.modResults;
  if (!contents.includes(before)) {
    throw new Error(
      `The native project has no "${before.trim()}". An older one is replaced by "npx expo prebuild --clean".`,
    );
  }
  project.modResults.contents = contents.replace(before, () => after);
  return project;
}

module.exports = { replaceCode };
