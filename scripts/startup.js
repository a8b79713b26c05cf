// How long the app takes until a signed-out customer can use it, against an empty page on the same stack.
const { execSync, spawn } = require('node:child_process');
const { once } = require('node:events');
const { mkdtempSync, readFileSync, rmSync, writeFileSync } = require('node:fs');
const { createServer } = require('node:http');
const { tmpdir } = require('node:os');
const { join } = require('node:path');
const { gzipSync } = require('node:zlib');
const { findBrowser } = require('./browser');
const { build, isCurrent } = require('./webBuild');

const RUNS = 11;
const FLAGS = [
  '--headless=new',
  '--no-sandbox',
  '--no-first-run',
  '--disable-background-networking',
  '--disable-component-update',
  '--window-size=390,844',
];

/** Usable: the first heading is there, and the thread has nothing more to do. */
const probe = (reportTo) => `<script>
  new MutationObserver((_, observer) => {
    if (!document.querySelector('h1')) return;
    observer.disconnect();
    requestIdleCallback(() => (new Image().src = '${reportTo}/' + performance.now()));
  }).observe(document, { childList: true, subtree: true });
</script>`;

/** Puts two pages beside the built app: itself and the empty one, each with the probe. Gives the sizes of their code. */
function buildPages(reportTo) {
  if (!isCurrent()) build();
  const page = readFileSync('dist/index.html', 'utf8').replace(
    '<head>',
    `<head>${probe(reportTo)}`,
  );
  const [, script] = /src="([^"]*)" defer/.exec(page);
  const emptyScript = script.replace('index-', 'empty-'); // keeps the hash, and so is delivered alike
  execSync(
    `npx expo export:embed --platform web --entry-file scripts/emptyPage.tsx --bundle-output dist${emptyScript} --dev false`,
    { stdio: 'pipe' },
  );
  writeFileSync('dist/measured-app.html', page);
  writeFileSync('dist/measured-empty.html', page.replace(script, emptyScript));
  const sizeOf = (name) => gzipSync(readFileSync(`dist${name}`)).length / 1024;
  return { app: sizeOf(script), empty: sizeOf(emptyScript) };
}

/** The first visit of a new browser. Nothing drives it from outside: an inspector slows down large pages. */
async function visit(address, reports) {
  const profile = mkdtempSync(join(tmpdir(), 'startup-'));
  const browser = spawn(findBrowser(), [...FLAGS, `--user-data-dir=${profile}`, address], {
    stdio: 'ignore',
    detached: true, // a group of its own, which ends as a whole
  });
  const [request] = await once(reports, 'request');
  process.kill(-browser.pid, 'SIGKILL');
  await once(browser, 'close');
  rmSync(profile, { recursive: true, force: true, maxRetries: 9, retryDelay: 100 });
  return Number(request.url.slice(1));
}

const median = (numbers) => numbers.toSorted((a, b) => a - b)[numbers.length >> 1];

async function compare() {
  const reports = createServer((_, response) => response.end()).listen(0, '127.0.0.1');
  await once(reports, 'listening');
  const sizes = buildPages(`http://127.0.0.1:${reports.address().port}`);
  const server = spawn(
    process.execPath,
    ['--require', './dev/typescript.js', 'dev/backend/http/server.ts'],
    { env: { ...process.env, PORT: '0' }, stdio: ['ignore', 'pipe', 'inherit'] },
  );
  try {
    const address = String((await once(server.stdout, 'data'))[0]).trim();
    const times = { app: [], empty: [] };
    for (let run = 0; run < RUNS; run++)
      for (const name of ['app', 'empty'])
        times[name].push(await visit(`${address}/measured-${name}.html`, reports));
    for (const name of ['app', 'empty'])
      console.log(
        `${name}: usable after ${median(times[name]).toFixed()} ms, ${sizes[name].toFixed()} KB of code`,
      );
    const ratios = times.app.map((ms, run) => ms / times.empty[run]);
    console.log(`ratio: ${median(ratios).toFixed(2)}`);
  } finally {
    server.kill();
    reports.close();
  }
}
void compare();
