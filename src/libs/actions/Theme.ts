import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {setUpdate} from '@/korund';
import {write} from '@/libs/network/API';
import type {ThemePreference} from '@/types';

/** Keeps the choice of a theme, on this device and for the user's others. */
export function updateTheme(theme: ThemePreference, currentTheme: ThemePreference | undefined): void {
    if (theme === currentTheme) {
        return;
    }
    write(
        WRITE_COMMANDS.UPDATE_THEME,
        {value: theme},
        {
            optimisticData: [setUpdate(KORUNDKEYS.PREFERRED_THEME, theme)],
            failureData: [setUpdate(KORUNDKEYS.PREFERRED_THEME, currentTheme ?? null)],
        },
    );
}
