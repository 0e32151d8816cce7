const { copyFileSync, mkdirSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');

const { AndroidConfig, withAndroidStyles, withDangerousMod } = require('expo/config-plugins');

const { setStylesItem } = AndroidConfig.Styles;

/** The app's sign on white: what a phone shows from the tap on the icon to the first screen. */
const START_WINDOW = `<layer-list xmlns:android="http://schemas.android.com/apk/res/android">
  <item android:drawable="@android:color/white" />
  <item><bitmap android:gravity="center" android:src="@drawable/start_sign" /></item>
</layer-list>
`;

function drawStartWindow({ projectRoot, platformProjectRoot }) {
  const resources = join(platformProjectRoot, 'app/src/main/res');
  for (const folder of ['drawable', 'drawable-xxhdpi'])
    mkdirSync(join(resources, folder), { recursive: true });
  writeFileSync(join(resources, 'drawable/start_window.xml'), START_WINDOW);
  const sign = join(projectRoot, 'app/res/image/logo.png'); // three pixels a point, as "xxhdpi"
  copyFileSync(sign, join(resources, 'drawable-xxhdpi/start_sign.png'));
}

const style = (theme, name, value, targetApi) => (xml) =>
  setStylesItem({
    xml,
    parent: { name: theme },
    item: { $: { name, ...(targetApi && { 'tools:targetApi': targetApi }) }, _: value },
  });

const STYLES = [
  style('AppTheme', 'android:windowBackground', '@drawable/start_window'),
  style('AppTheme', 'android:forceDarkAllowed', 'false', '29'),
  style('Theme.App.SplashScreen', 'android:windowBackground', '@drawable/start_window'),
  style(
    'Theme.App.SplashScreen',
    'android:windowSplashScreenBackground',
    '@android:color/white',
    '31',
  ),
];

/**
 * Expo config plugin. Android: the window that comes before the first screen, and a light theme for what
 * the system draws itself (texts in fields, alerts), since the app has no dark one.
 */
module.exports = (config) => {
  const drawn = withDangerousMod(config, [
    'android',
    (android) => {
      drawStartWindow(android.modRequest);
      return android;
    },
  ]);
  return withAndroidStyles(drawn, (android) => {
    const xml = STYLES.reduce((styles, set) => set(styles), android.modResults);
    const theme = xml.resources.style.find(({ $ }) => $.name === 'AppTheme');
    theme.$.parent = 'Theme.AppCompat.Light.NoActionBar';
    return { ...android, modResults: xml };
  });
};
