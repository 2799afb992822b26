import {type ReactNode, useState} from 'react';
import {PanResponder, Platform, type StyleProp, View, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';

type SwipeableViewProps = {
    children: ReactNode;
    /** The first one serves for good. */
    onSwipeDown: () => void;
    style?: StyleProp<ViewStyle>;
    testID?: string;
};

function createHandlers(onSwipeDown: () => void) {
    let lastOffset = 0;
    return PanResponder.create({
        onMoveShouldSetPanResponderCapture: (_event, {dy}) => {
            // A shorter move scrolls the text.
            const isSwipe = dy > lastOffset && dy > CONST.COMPOSER_MAX_HEIGHT;
            if (!isSwipe) {
                lastOffset = dy;
            }
            return isSwipe;
        },
        onPanResponderRelease: () => onSwipeDown(),
    }).panHandlers;
}

/** On a phone, tells of a long swipe down over its content. In a browser such a drag selects text. */
export function SwipeableView({children, onSwipeDown, style, testID}: SwipeableViewProps) {
    const [handlers] = useState(() => (Platform.OS === 'web' ? undefined : createHandlers(onSwipeDown)));
    return (
        <View {...handlers} style={style} testID={testID}>
            {children}
        </View>
    );
}
