// Runs one of the measurements in dev/measure on the built app: npm run measure -- startup
const { readdirSync } = require('node:fs');
const path = require('node:path');
const { provideBrowser } = require('./browser');
const { provideBuild } = require('./webBuild');

async function measure(name) {
  const names = readdirSync('dev/measure')
    .filter((file) => file.endsWith('.ts'))
    .map((file) => path.parse(file).name);
  if (!names.includes(name)) {
    console.error(`npm run measure -- <name>, one of: ${names.join(', ')}`);
    process.exit(1);
  }
  provideBrowser();
  await provideBuild();
  require('../dev/typescript');
  await require(`../dev/measure/${name}.ts`).measure();
}
void measure(process.argv[2]);
