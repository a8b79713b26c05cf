const { spawnSync } = require('node:child_process');
const { createHash } = require('node:crypto');
const { readdirSync, readFileSync, rmSync, statSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');

const SOURCES = [
  'src',
  'public',
  'assets',
  'index.ts',
  'app.json',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
];
const MADE_FROM = 'dist/made-from.txt';

const filesIn = (path) =>
  statSync(path).isDirectory()
    ? readdirSync(path).flatMap((name) => filesIn(join(path, name)))
    : [path];

/** One text for everything that the build is made from. */
function fingerprint() {
  const hash = createHash('sha1');
  for (const file of SOURCES.flatMap(filesIn)) hash.update(file).update(readFileSync(file));
  for (const name of Object.keys(process.env).sort())
    if (name.startsWith('EXPO_PUBLIC_')) hash.update(`${name}=${process.env[name]}`);
  return hash.digest('hex');
}

function build() {
  rmSync('dist', { recursive: true, force: true });
  const madeFrom = fingerprint();
  const { status, stdout, stderr } = spawnSync(
    'npx',
    ['expo', 'export', '-p', 'web', '--max-workers', '4'],
    { encoding: 'utf8' },
  );
  if (status !== 0) {
    console.error(stdout, stderr);
    process.exit(1);
  }
  writeFileSync(MADE_FROM, madeFrom);
}

function isCurrent() {
  try {
    return readFileSync(MADE_FROM, 'utf8') === fingerprint();
  } catch {
    return false;
  }
}
module.exports = { build, isCurrent };
if (require.main === module) build();
