import {createContext, useContext} from 'react';
import {defaultIllustrations, type ThemeIllustrations} from '@/styles';

/** Provided by the root's `ThemeIllustrationsProvider`. */
export const ThemeIllustrationsContext = createContext<ThemeIllustrations>(defaultIllustrations);

/** The illustrations that differ between the themes. */
export function useThemeIllustrations(): ThemeIllustrations {
    return useContext(ThemeIllustrationsContext);
}
