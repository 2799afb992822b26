import {CONST} from '@/CONST';
import type {ThemePreference} from '@/types';

export const THEMES = [CONST.THEME.SYSTEM, CONST.THEME.LIGHT, CONST.THEME.DARK] as const;

/** The name of a theme choice; without one the device decides. */
export function getThemeTextKey(theme: ThemePreference = CONST.THEME.DEFAULT) {
    return `themePage.themes.${theme}` as const;
}
