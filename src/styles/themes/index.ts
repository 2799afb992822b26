/*
 * Holds the colour set for each theme name and guards a string, null or undefined before it is
 * used as a key; the default takes the same guard and otherwise falls back to light.
 */
import {CONST} from '@/CONST';
import {darkTheme} from './dark';
import {lightTheme} from './light';
import type {ThemeColors, ThemeName} from './types';

export const themes: Readonly<Record<ThemeName, ThemeColors>> = {
    [CONST.THEME.LIGHT]: lightTheme,
    [CONST.THEME.DARK]: darkTheme,
};

export function isThemeName(name: string | null | undefined): name is ThemeName {
    return name === CONST.THEME.LIGHT || name === CONST.THEME.DARK;
}

/** What is drawn where no theme has been chosen. */
export const defaultTheme: ThemeColors = isThemeName(CONST.THEME.FALLBACK) ? themes[CONST.THEME.FALLBACK] : lightTheme;

export type {StatusBarStyle, ThemeColors, ThemeName} from './types';
