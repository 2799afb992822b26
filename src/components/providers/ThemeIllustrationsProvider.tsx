import type {ReactNode} from 'react';
import {CONST} from '@/CONST';
import {useTheme} from '@/hooks/look/useTheme';
import {ThemeIllustrationsContext} from '@/hooks/look/useThemeIllustrations';
import {themeIllustrations, themes} from '@/styles';

/** Follows the theme that is drawn, not the preference, so that pictures and colours change in the same moment. */
export function ThemeIllustrationsProvider({children}: {children: ReactNode}) {
    const themeName = useTheme() === themes[CONST.THEME.DARK] ? CONST.THEME.DARK : CONST.THEME.LIGHT;
    return <ThemeIllustrationsContext value={themeIllustrations[themeName]}>{children}</ThemeIllustrationsContext>;
}
