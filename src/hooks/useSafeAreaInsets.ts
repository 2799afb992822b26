import {useContext} from 'react';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import type {SafeAreaInsets} from '@/styles';
import {useStyleUtils} from './useStyleUtils';

/** What the device's edges, bars and camera take of the screen. Nothing outside the app's root. */
export function useSafeAreaInsets(): SafeAreaInsets {
    const StyleUtils = useStyleUtils();
    return StyleUtils.getSafeAreaInsets(useContext(SafeAreaInsetsContext));
}
