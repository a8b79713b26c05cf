// Whatever a script starts ends with it, however it is stopped.
const { spawn, spawnSync } = require('node:child_process');

const isWindows = process.platform === 'win32';
const running = new Set();

/** Like `spawn`. The child and all that it starts are one group. */
function startChild(command, args, options) {
  const child = spawn(command, args, { ...options, detached: !isWindows });
  running.add(child);
  child.on('close', () => running.delete(child));
  return child;
}

/** Gives whether the child ended well, and all that it said. */
const outcomeOf = (child) =>
  new Promise((resolve) => {
    let output = '';
    for (const stream of [child.stdout, child.stderr])
      stream.on('data', (part) => (output += part));
    child.on('close', (code) => resolve({ isOk: code === 0, output }));
  });

process.on('exit', () => {
  for (const { pid } of running) {
    try {
      if (isWindows) spawnSync('taskkill', ['/pid', String(pid), '/t', '/f']);
      else process.kill(-pid);
    } catch {
      // It has ended by itself this moment.
    }
  }
});
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit(1));

// npm hands a signal to the shell between it and this script, and the shell ends without handing it on.
if (process.env.npm_lifecycle_event) {
  const parent = process.ppid;
  setInterval(() => process.ppid === parent || process.exit(1), 250).unref();
}

module.exports = { outcomeOf, startChild };
