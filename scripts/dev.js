// The app with fast refresh on http://localhost:8081, and the local back end beside it.
const { spawn } = require('node:child_process');
const { createServer } = require('node:net');
require('./children'); // ends this script with npm
const { prepare } = require('./prepare');

/** This port, or the next one that nobody has. */
const freePort = (port) =>
  new Promise((resolve) => {
    const probe = createServer().on('error', () => resolve(freePort(port + 1)));
    probe.listen(port, () => probe.close(() => resolve(port)));
  });

function startBundler(port, backEndPort) {
  const { CI: _unattended, ...env } = process.env;
  const command = [require.resolve('expo/bin/cli'), 'start', '--web', '--port', String(port)];
  const bundler = spawn(process.execPath, command, {
    stdio: 'inherit',
    env: { ...env, EXPO_PUBLIC_SERVER: `http://localhost:${backEndPort}` },
  });
  bundler.on('close', (code) => process.exit(code ?? 0));
  // Not a group of its own: it reads the keys of the terminal.
  process.on('exit', () => bundler.kill());
}

async function dev() {
  prepare();
  const port = await freePort(8081);
  const app = `http://localhost:${port}`;
  process.argv.push('--origin', app);
  require('../dev/typescript');
  const { server } = require('../dev/backend/http/server.ts');
  server.on('listening', () => {
    console.log(`The address above is the back end's. The app with fast refresh: ${app}`);
    startBundler(port, server.address().port);
  });
}
void dev();
