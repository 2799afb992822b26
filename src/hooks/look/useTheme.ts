import {useContext} from 'react';
import {type ThemeColors, ThemeContext} from '@/styles';

/** The colours of the current theme. */
export function useTheme(): ThemeColors {
    return useContext(ThemeContext);
}
