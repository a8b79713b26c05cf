// Gathers the notices that the open-source parts of the app ask for, while it is built for a browser or a phone.
const { readdirSync, readFileSync, writeFileSync } = require('node:fs');
const path = require('node:path');

const argument = (name) =>
  process.argv.includes(name) ? process.argv[process.argv.indexOf(name) + 1] : undefined;

/** Where the builder of each system takes files from that go into the app. */
function findFolder(platform) {
  const bundle = argument('--bundle-output');
  if (!bundle) return argument('--output-dir') ?? 'dist';
  return platform === 'ios' ? argument('--assets-dest') : path.dirname(bundle);
}

const read = (...parts) => readFileSync(path.join(...parts), 'utf8').trim();

function readPackage(folder) {
  const { name, license, author, repository } = JSON.parse(read(folder, 'package.json'));
  const files = readdirSync(folder).filter((file) => /^(licen[cs]e|copying|notice)/i.test(file));
  const owner = author?.name ?? author ?? repository?.url ?? repository;
  const notice =
    files.map((file) => read(folder, file)).join('\n\n') ||
    `${owner}\n${license}: https://spdx.org/licenses/${license}.html`;
  return [name, notice];
}

/** Pictures and typefaces have theirs beside them. */
const readOwn = (folder) =>
  readdirSync(folder, { recursive: true })
    .filter((file) => file.endsWith('.LICENSE.txt'))
    .map((file) => [path.basename(file, '.LICENSE.txt'), read(folder, file)]);

/** For the bundler, which tells every module that it puts into the app. */
exports.writeLicenses = ({ graph, premodules }) => {
  const { dev, platform } = graph.transformOptions;
  if (dev || !process.argv.some((word) => word.startsWith('export'))) return premodules;
  const packages = new Set();
  for (const module of [...premodules, ...graph.dependencies.values()]) {
    const [folder] = /^.*[\\/]node_modules[\\/](@[^\\/]+[\\/])?[^\\/]+/.exec(module.path) ?? [];
    if (folder) packages.add(folder);
  }
  const names = {};
  const notices = [...[...packages].map(readPackage), ...readOwn('src'), ...readOwn('public')];
  for (const [name, notice] of notices.sort(([a], [b]) => (a < b ? -1 : 1)))
    (names[notice] ??= new Set()).add(name);
  const sections = Object.entries(names).map(
    ([notice, of]) => `${[...of].join(', ')}\n\n${notice}`,
  );
  const file = path.join(findFolder(platform), 'licenses.txt');
  writeFileSync(file, sections.join(`\n\n${'-'.repeat(80)}\n\n`));
  return premodules;
};
