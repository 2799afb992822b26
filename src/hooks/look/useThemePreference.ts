import {useColorScheme} from 'react-native';
import {CONST} from '@/CONST';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {isThemeName} from '@/styles';

/** The name of the theme that the user chose, or that of the device where the user leaves it to the device. */
export function useThemePreference(): string {
    const [storedPreference] = useKorundWithSnapshot(KORUNDKEYS.PREFERRED_THEME);
    const deviceAppearance = useColorScheme();

    const preference = storedPreference ?? CONST.THEME.DEFAULT;
    if (preference !== CONST.THEME.SYSTEM) {
        return preference;
    }
    return isThemeName(deviceAppearance) ? deviceAppearance : CONST.THEME.FALLBACK;
}

/** A part of the app that always has one theme, such as the sign-in page, passes its name. */
export function useThemePreferenceWithStaticOverride(staticTheme?: string | null): string {
    const preference = useThemePreference();
    return staticTheme ?? preference;
}
