import {setBackgroundColorAsync} from 'expo-system-ui';

/** The colour shows behind the app while it turns or while the keyboard opens. */
export function applyColorScheme(_scheme: 'light' | 'dark', backgroundColor: string): void {
    setBackgroundColorAsync(backgroundColor).catch(() => {
        // Only looks are lost, for a moment.
    });
}
