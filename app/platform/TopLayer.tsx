import type { ReactNode } from 'react';

/** Draws its children above everything. On phones that is what the root component mounts last. */
export const TopLayer = ({ children }: { children: ReactNode }) => children;
