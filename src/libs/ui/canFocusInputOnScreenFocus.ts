import {Platform} from 'react-native';
import {canUseTouchScreen} from '@/platform/touchScreen';

/** Browsers on phones open their keyboard only for a touch: a field that has the focus without it looks broken. */
export const canFocusInputOnScreenFocus = (): boolean => Platform.OS !== 'web' || !canUseTouchScreen();
