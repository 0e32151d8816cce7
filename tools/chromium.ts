/*
 * Finds a Chromium for the tools to start and tries to install one when there is none.
 * ensureChromium looks, installs through apt-get or else Playwright's installer, and then looks
 * again, so that the outcome rests on a browser being found and not on what an installer answered.
 * A missing browser throws; a missing Chinese font only warns.
 */
import { execFileSync, spawnSync } from 'node:child_process';
import { accessSync, constants, existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

import { chromium } from '@playwright/test';

/** The first one draws no windows, and needs a third of the processor time for it. */
const LIGHT = 'chromium-headless-shell';
const NAMES = [LIGHT, 'chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

function onPath(name: string): string | undefined {
  return (process.env.PATH ?? '')
    .split(delimiter)
    .map((folder) => join(folder, name))
    .find((file) => {
      try {
        accessSync(file, constants.X_OK);
        return true;
      } catch {
        return false;
      }
    });
}

/** The browser for journeys and measurements: CHROMIUM_PATH, one on PATH, or Playwright's own. */
export function findChromium(): string | undefined {
  const { CHROMIUM_PATH } = process.env;
  // Taken as it stands, without a look at whether the file exists.
  if (CHROMIUM_PATH) return CHROMIUM_PATH;
  const own = chromium.executablePath();
  // The order of NAMES counts before the order of PATH: the headless shell in the last folder wins
  // over chromium in the first. Playwright names its path even when nothing is installed there,
  // hence existsSync.
  return NAMES.map(onPath).find(Boolean) ?? (existsSync(own) ? own : undefined);
}

/**
 * Windows has no process.getuid, so the optional call makes this false there.
 */
const isAptRoot = () => process.getuid?.() === 0 && !!onPath('apt-get');

function aptInstall(...packages: string[]): boolean {
  const apt = (...args: string[]) =>
    spawnSync('apt-get', args, {
      stdio: ['ignore', 'ignore', 'inherit'],
      env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
    }).status === 0;
  // Its result is ignored, because the install can still succeed with the package lists already
  // there.
  apt('update', '-q');
  return apt('install', '-q', '-y', '--no-install-recommends', ...packages);
}

function hasChineseFont(): boolean {
  try {
    return execFileSync('fc-list', [':lang=zh-cn'], { encoding: 'utf8' }).trim() !== '';
  } catch {
    return process.platform !== 'linux'; // other systems bring their own
  }
}

/** Makes sure that there is a Chromium, installing one where that is possible. */
export function ensureChromium(): string {
  if (!findChromium()) {
    console.log('No Chromium found, installing one …');
    if (!isAptRoot() || !(aptInstall(LIGHT) || aptInstall('chromium')))
      spawnSync(
        process.execPath,
        [require.resolve('@playwright/test/cli'), 'install', 'chromium'],
        {
          stdio: 'inherit',
        },
      );
  }
  const path = findChromium();
  if (!path)
    throw new Error(
      'The journeys need Chromium, and none could be installed. Install it ' +
        '(on Debian: apt-get install chromium) or name one in CHROMIUM_PATH.',
    );
  // Installing fonts is only tried when none is found and apt-get can be used as root.
  if (!hasChineseFont() && !(isAptRoot() && aptInstall('fontconfig', 'fonts-noto-cjk')))
    console.warn('No Chinese font found: screenshots will show boxes (fonts-noto-cjk has one).');
  return path;
}

if (require.main === module)
  try {
    console.log(ensureChromium());
  } catch (error) {
    console.error((error as Error).message);
    process.exit(1);
  }
