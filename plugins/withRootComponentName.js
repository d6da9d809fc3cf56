const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

const NAME = 'PatharAppV3';

function replace(file, pattern, text) {
  if (!pattern.test(file.contents)) throw new Error(`No root component name in ${file.path}`);
  file.contents = file.contents.replace(pattern, text);
}

/** The native projects start the app under its registered name instead of the template's "main". */
module.exports = function withRootComponentName(config) {
  const android = withMainActivity(config, (native) => {
    replace(
      native.modResults,
      /getMainComponentName\(\): String = "\w+"/,
      `getMainComponentName(): String = "${NAME}"`,
    );
    return native;
  });
  return withAppDelegate(android, (native) => {
    replace(
      native.modResults,
      /( *)var window: UIWindow\?\n/,
      `$&$1let reactNativeFactoryModuleName = "${NAME}"\n`,
    );
    return native;
  });
};
