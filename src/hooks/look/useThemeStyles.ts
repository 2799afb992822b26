import {useContext} from 'react';
import {type ThemeStyles, ThemeStylesContext} from '@/styles';

/** The named styles of the current theme. */
export function useThemeStyles(): ThemeStyles {
    return useContext(ThemeStylesContext).styles;
}
