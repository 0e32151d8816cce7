import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { root, run } from './run';

/** What the built client is made of. */
const SOURCES = [
  'app',
  'public',
  'index.ts',
  'app.json',
  'package-lock.json',
  '.env',
  '.env.local',
];
const CONFIGS = ['babel.config.js', 'metro.config.js', 'tsconfig.json'];

const dist = join(root, 'dist');
const stamp = join(dist, '.sources');

function stateOf(path: string): string {
  const stats = statSync(join(root, path), { throwIfNoEntry: false });
  if (!stats) return '';
  if (stats.isDirectory())
    return readdirSync(join(root, path))
      .sort()
      .map((name) => stateOf(join(path, name)))
      .join('');
  return `${path} ${stats.size} ${stats.mtimeMs}\n`;
}

function sourcesState(): string {
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  return createHash('sha1')
    .update([...SOURCES, ...CONFIGS].map(stateOf).join(''))
    .update(JSON.stringify(settings.sort()))
    .digest('hex');
}

function builtFrom(): string | null {
  try {
    return readFileSync(stamp, 'utf8');
  } catch {
    return null;
  }
}

/** The first drawing doesn't need what screens have in common: the client reads that right after it. */
function readSharedCodeLater(folder: string): void {
  const page = join(folder, 'index.html');
  const tag = /<script src="([^"]*\/__common-[^"]*)"[^>]*><\/script>/;
  const link = '<link rel="shared-code" href="$1" />';
  writeFileSync(page, readFileSync(page, 'utf8').replace(tag, link));
}

/** Builds the browser client into dist/, unless what is there is still what the sources say. */
export async function buildClient(): Promise<void> {
  const state = sourcesState();
  if (builtFrom() === state) return;
  console.log('Building the browser client, which takes a minute or two the first time …');
  // Built aside and then swapped, so that a running service never serves half a client.
  const fresh = join(root, 'build', `web-${process.pid}`);
  try {
    const { passed, output, seconds } = await run(`expo export -p web --output-dir "${fresh}"`);
    if (!passed) throw new Error(`The browser client could not be built.\n${output}`);
    readSharedCodeLater(fresh);
    writeFileSync(join(fresh, '.sources'), state);
    rmSync(dist, { recursive: true, force: true });
    renameSync(fresh, dist);
    console.log(`Built in ${seconds.toFixed(0)} s.`);
  } finally {
    rmSync(fresh, { recursive: true, force: true });
  }
}

if (require.main === module)
  buildClient().catch((error: Error) => {
    console.error(error.message);
    process.exit(1);
  });
