const { readdirSync } = require('node:fs');
const { join } = require('node:path');

const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

/** Screens, and what these draw and move themselves with. */
const FOR_SCREENS = [
  'app/page',
  'app/common',
  'node_modules/react-native-gesture-handler',
  'node_modules/react-native-reanimated',
  'node_modules/react-native-worklets',
];

const filesIn = (folder) =>
  readdirSync(join(__dirname, folder), { recursive: true }).map((file) =>
    join(__dirname, folder, file),
  );

/*
 * A module runs when it is first used, not when the file that names it is loaded: a faster start. Those of
 * screens run when these are loaded, for the first steps of a user while the app is still idle.
 */
const inlineRequires = {
  blockList: Object.fromEntries(FOR_SCREENS.flatMap(filesIn).map((path) => [path, true])),
};

const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (...asked) => {
  const options = await getTransformOptions(...asked);
  return { ...options, transform: { ...options.transform, inlineRequires } };
};

module.exports = config;
