import type {Animated} from 'react-native';
import type {ThemeColors} from '@/styles';

/** Where the pages are while they move: 1.5 is halfway between the second and the third. */
export type TabPosition = Pick<Animated.Value, 'interpolate'>;

type Look<Value> = {active: Value; inactive: Value};

type TabState = {
    routesLength: number;
    tabIndex: number;
    /** Tabs that follow the pages. Those that a press jumps over don't. */
    affectedTabs: readonly number[];
    position: TabPosition | undefined;
    isActive: boolean;
};

function blend<Value extends number | string>({active, inactive}: Look<Value>, {routesLength, tabIndex, affectedTabs, position, isActive}: TabState) {
    if (routesLength <= 1) {
        return active;
    }
    const isAffected = affectedTabs.includes(tabIndex);
    if (!position) {
        return isAffected && isActive ? active : inactive;
    }
    const inputRange = Array.from({length: routesLength}, (_route, index) => index);
    const outputRange = inputRange.map((index) => (isAffected && index === tabIndex ? active : inactive));
    return position.interpolate<Value>({inputRange, outputRange});
}

export const getBackgroundColor = ({theme, ...state}: TabState & {theme: Pick<ThemeColors, 'appBG' | 'border'>}) =>
    blend<string>({active: theme.border, inactive: theme.appBG}, state);

/** Opacity of the active look of a tab, or of the inactive one that lies over it. */
export const getOpacity = ({active, ...state}: TabState & {active: boolean}) =>
    blend<number>(active ? {active: 1, inactive: 0} : {active: 0, inactive: 1}, state);
