/*
 * Reads the route table as source text and compares its folders with the declared groups,
 * including the order of names within each.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { groups } from '@/core/routes';

const table = readFileSync(join(__dirname, 'routeTable.ts'), 'utf8');
/**
 * The second capture is the folder below "@/page/" or "@/common/"; a "./" path leaves it
 * undefined, which becomes "root".
 */
const entry = /(\w+): \(\) =>\s+import\('(?:\.|@\/\w+\/(\w+))\//g;

test('a route stands in the group that is named as the folder of its screen', () => {
  const folders: Record<string, string[]> = {};
  for (const [, name, folder = 'root'] of table.matchAll(entry))
    (folders[folder] ??= []).push(name!);
  expect(folders).toEqual(groups);
});
