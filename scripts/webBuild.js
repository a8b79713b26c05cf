const { createHash } = require('node:crypto');
const { readdirSync, readFileSync, rmSync, statSync, writeFileSync } = require('node:fs');
const path = require('node:path');
const { promisify } = require('node:util');
const { brotliCompress } = require('node:zlib');
const { outcomeOf, startChild } = require('./children');
const { prepare } = require('./prepare');

const SOURCES = [
  'src',
  'public',
  'assets',
  'index.ts',
  'app.json',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
  'scripts/licenses.js',
];
const MADE_FROM = 'dist/made-from.txt';

const filesIn = (place) =>
  statSync(place).isDirectory()
    ? readdirSync(place).flatMap((name) => filesIn(path.join(place, name)))
    : [place];

/** One text for everything that the build is made from. */
function fingerprint() {
  const hash = createHash('sha1');
  for (const file of SOURCES.flatMap(filesIn)) hash.update(file).update(readFileSync(file));
  for (const name of Object.keys(process.env).sort())
    if (name.startsWith('EXPO_PUBLIC_')) hash.update(`${name}=${process.env[name]}`);
  return hash.digest('hex');
}

/** Brotli at its best takes seconds: too long for a server to do when it is asked. */
async function packScript(file) {
  writeFileSync(`${file}.br`, await promisify(brotliCompress)(readFileSync(file)));
}

async function build(options = []) {
  rmSync('dist', { recursive: true, force: true });
  const madeFrom = fingerprint();
  const command = [require.resolve('expo/bin/cli'), 'export', '-p', 'web', '--max-workers', '4'];
  const { isOk, output } = await outcomeOf(startChild(process.execPath, [...command, ...options]));
  if (!isOk) {
    console.error(output);
    process.exit(1);
  }
  const scripts = filesIn('dist').filter((file) => file.endsWith('.js'));
  await Promise.all(scripts.map(packScript));
  writeFileSync(MADE_FROM, madeFrom);
}

function isCurrent() {
  try {
    return readFileSync(MADE_FROM, 'utf8') === fingerprint();
  } catch {
    return false;
  }
}

/** Builds the app unless the last build is current, in a bare checkout as well. */
async function provideBuild() {
  prepare();
  if (isCurrent()) return;
  console.log('Building the app, which takes up to a minute ...');
  await build();
}
module.exports = { packScript, provideBuild };
if (require.main === module) void build(process.argv.slice(2));
