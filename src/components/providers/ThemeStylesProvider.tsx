import {type ReactNode, useMemo} from 'react';
import {useTheme} from '@/hooks/look/useTheme';
import {styles as buildStyles, createStyleUtils, ThemeStylesContext} from '@/styles';

/** Builds the sheet and its utilities once per theme; every component below compares styles by identity. */
export function ThemeStylesProvider({children}: {children: ReactNode}) {
    const theme = useTheme();
    const styles = useMemo(() => buildStyles(theme), [theme]);
    const StyleUtils = useMemo(() => createStyleUtils(theme, styles), [theme, styles]);
    const value = useMemo(() => ({styles, StyleUtils}), [styles, StyleUtils]);

    return <ThemeStylesContext value={value}>{children}</ThemeStylesContext>;
}
