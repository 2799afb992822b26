import {useContext} from 'react';
import {type StyleUtilsType, ThemeStylesContext} from '@/styles';

/** Styles of the current theme that are computed from arguments. */
export function useStyleUtils(): StyleUtilsType {
    return useContext(ThemeStylesContext).StyleUtils;
}
