import {useContext} from 'react';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import type {SafeAreaInsets} from '@/styles';

/** What the device's edges, bars and camera take of the screen. Nothing outside the app's root. */
export function useSafeAreaInsets(): SafeAreaInsets {
    const StyleUtils = useStyleUtils();
    return StyleUtils.getSafeAreaInsets(useContext(SafeAreaInsetsContext));
}
