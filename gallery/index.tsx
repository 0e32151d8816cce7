/*
 * Registers the gallery as root component once the fonts have loaded.
 */
import { registerRootComponent } from 'expo';

import { loadFonts } from '@/design/loadFonts';

import { Gallery } from './Gallery';

void loadFonts().then(() => registerRootComponent(Gallery));
