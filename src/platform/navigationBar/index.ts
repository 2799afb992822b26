import {NavigationBar, type NavigationBarStyle} from 'expo-navigation-bar';
import {Platform} from 'react-native';
import {initialWindowMetrics} from 'react-native-safe-area-context';
import {CONST} from '@/CONST';

/** A gesture bar takes at most 24 units of the screen's bottom, three soft keys take 48. */
const LEAST_SOFT_KEYS_HEIGHT = 40;

/** The system's own bar below the app. */
export const NavBarManager = {
    setButtonStyle: (style: NavigationBarStyle): void => {
        if (Platform.OS === 'android') {
            NavigationBar.setStyle(style);
        }
    },
    getType: () => {
        if (Platform.OS !== 'android') {
            return CONST.NAVIGATION_BAR_TYPE.GESTURE_BAR;
        }
        return (initialWindowMetrics?.insets.bottom ?? 0) >= LEAST_SOFT_KEYS_HEIGHT
            ? CONST.NAVIGATION_BAR_TYPE.SOFT_KEYS
            : CONST.NAVIGATION_BAR_TYPE.GESTURE_BAR;
    },
};
