const { execSync } = require('node:child_process');
const { existsSync, readFileSync } = require('node:fs');
const path = require('node:path');

/** The first is Chromium without its window: journeys take two thirds of the time in it. */
const NAMES = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome',
];
const USUAL_PLACES = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  'C:/Program Files/Google/Chrome/Application/chrome.exe',
];
const onPath = (name) =>
  process.env.PATH.split(path.delimiter).map((folder) => path.join(folder, name));
const isDebian = () =>
  existsSync('/etc/os-release') && /^ID=debian$/m.test(readFileSync('/etc/os-release', 'utf8'));

/** Chromium or Chrome, as `CHROMIUM` names it or as it is found on this machine; else an empty text. */
const findBrowser = () =>
  process.env.CHROMIUM ?? [...NAMES.flatMap(onPath), ...USUAL_PLACES].find(existsSync) ?? '';

function provideBrowser() {
  if (findBrowser()) return;
  if (!isDebian() || process.getuid() !== 0) {
    console.error(
      'The journeys need Chromium or Chrome: install one, or name its path in CHROMIUM.',
    );
    process.exit(1);
  }
  // What it recommends is for desktops, printers included. The app brings its own typefaces.
  const install = 'apt-get install --yes --no-install-recommends chromium-headless-shell';
  execSync(`apt-get update && ${install}`, { stdio: 'inherit' });
}
module.exports = { findBrowser, provideBrowser };
