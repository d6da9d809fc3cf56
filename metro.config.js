const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
const { getTransformOptions } = config.transformer;

config.transformer.getTransformOptions = async (...bundle) => {
  const options = await getTransformOptions?.(...bundle);
  // A module runs when it is first used: most of the start bundle isn't needed for the first page.
  return { ...options, transform: { ...options?.transform, inlineRequires: true } };
};

module.exports = config;
