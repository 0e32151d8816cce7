import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { delimiter, join } from 'node:path';

export const root = join(__dirname, '..');

/** The project's own commands come first, and nothing looks for the internet. */
export const environment: NodeJS.ProcessEnv = {
  ...process.env,
  PATH: [join(root, 'node_modules/.bin'), process.env.PATH].join(delimiter),
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
};

export type Outcome = { passed: boolean; output: string; seconds: number };

/** Runs a command line in the project's folder and keeps what it prints. */
export function run(command: string): Promise<Outcome> {
  const start = Date.now();
  return new Promise((resolve) => {
    const child = spawn(command, {
      cwd: root,
      env: { ...environment, FORCE_COLOR: '0' },
      shell: true,
      stdio: ['ignore', 'pipe', 'pipe'],
    });
    let output = '';
    const keep = (chunk: string) => (output += chunk);
    child.stdout.setEncoding('utf8').on('data', keep);
    child.stderr.setEncoding('utf8').on('data', keep);
    child.on('error', (error) => keep(error.message));
    child.on('close', (code) =>
      resolve({ passed: code === 0, output, seconds: (Date.now() - start) / 1000 }),
    );
  });
}

/** The first free port from the wanted one on. */
export function freePort(wanted: number): Promise<number> {
  return new Promise((resolve, reject) => {
    const probe = createServer();
    probe.once('error', (error: NodeJS.ErrnoException) =>
      error.code === 'EADDRINUSE' ? resolve(freePort(wanted + 1)) : reject(error),
    );
    probe.listen(wanted, () => probe.close(() => resolve(wanted)));
  });
}
