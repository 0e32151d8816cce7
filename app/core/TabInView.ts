import { createContext } from 'react';

/** Asks whether the tab is in view that a page stands in; outside of tabs it is. */
export const TabInView = createContext((): boolean => true);
