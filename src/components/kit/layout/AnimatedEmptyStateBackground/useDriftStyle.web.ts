import type {ViewStyle} from 'react-native';

const STILL: ViewStyle = {};

/** Browsers ask people for permission before a page may read how the device is held. That is not worth it here. */
export const useDriftStyle = (_isEnabled: boolean): ViewStyle => STILL;
