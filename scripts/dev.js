// The app with fast refresh on http://localhost:8081, and the local back end beside it.
const { spawn } = require('node:child_process');
const { prepare } = require('./prepare');

prepare();
const { CI: _unattended, PORT = '4000', ...env } = process.env;
spawn('npx', ['expo', 'start', '--web'], {
  stdio: 'inherit',
  env: { ...env, EXPO_PUBLIC_SERVER: `http://localhost:${PORT}` },
}).on('close', (code) => process.exit(code ?? 0));
require('../dev/typescript');
require('../dev/backend/server.ts');
