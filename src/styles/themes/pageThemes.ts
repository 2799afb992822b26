import type {PageTheme} from './types';

/** Screens whose top is coloured, whatever the theme; every other screen shows the theme's own background. */
export const PAGE_THEMES: Readonly<Record<string, PageTheme>> = {};
