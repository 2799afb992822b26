/*
 * Picks the theme object for the part of the app below it. The preference passes through a
 * debounced state, and a name that belongs to no theme gives the default one.
 */
import {type ReactNode, useEffect} from 'react';
import {useThemePreferenceWithStaticOverride} from '@/hooks/look/useThemePreference';
import {useDebouncedState} from '@/hooks/react/useDebouncedState';
import {DomUtils} from '@/libs/ui/DomUtils';
import {defaultTheme, isThemeName, ThemeContext, themes} from '@/styles';

type ThemeProviderProps = {
    children: ReactNode;
    /** Name of a theme that this part of the app always has. */
    theme?: string | null;
};

export function ThemeProvider({children, theme: staticTheme}: ThemeProviderProps) {
    const preference = useThemePreferenceWithStaticOverride(staticTheme);
    const [, debouncedPreference, setPreference] = useDebouncedState(preference);
    const theme = isThemeName(debouncedPreference) ? themes[debouncedPreference] : defaultTheme;
    // The loose comparison treats null and undefined alike: both mean that the stored preference
    // decides.
    const hasStaticTheme = staticTheme != null;

    useEffect(() => {
        setPreference(preference);
    }, [preference, setPreference]);

    // The style applies to the whole document, so a part with a fixed theme must not write it.
    useEffect(() => {
        if (!hasStaticTheme) {
            DomUtils.addCSS(DomUtils.getAutofilledInputStyle(theme.text), 'autofill-input');
        }
    }, [hasStaticTheme, theme.text]);

    return <ThemeContext value={theme}>{children}</ThemeContext>;
}
