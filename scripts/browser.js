const { execSync } = require('node:child_process');
const { existsSync, readFileSync } = require('node:fs');

const NAMES = 'chromium chromium-browser google-chrome google-chrome-stable chrome';
const isDebian = () =>
  existsSync('/etc/os-release') && /^ID=debian$/m.test(readFileSync('/etc/os-release', 'utf8'));

/** Chromium or Chrome, as `CHROMIUM` names it or as it is found on the PATH; else an empty text. */
const findBrowser = () =>
  process.env.CHROMIUM ??
  execSync(`for name in ${NAMES}; do command -v $name && break; done; true`, {
    encoding: 'utf8',
  }).trim();

function provideBrowser() {
  if (findBrowser()) return;
  if (!isDebian() || process.getuid() !== 0) {
    console.error(
      'The journeys need Chromium or Chrome: install one, or name its path in CHROMIUM.',
    );
    process.exit(1);
  }
  execSync('apt-get update && apt-get install --yes chromium', { stdio: 'inherit' });
}
module.exports = { findBrowser, provideBrowser };
