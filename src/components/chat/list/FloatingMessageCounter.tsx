/*
 * Slides a button in and out over the top of the message list. `isActive` drives a shared value
 * through a spring, and the animated style turns that value into a vertical shift, so the movement
 * needs no React render per frame.
 */
import {memo, useEffect} from 'react';
import Animated, {useAnimatedStyle, useSharedValue, withSpring} from 'react-native-reanimated';
import {Button} from '@/components/kit/buttons/Button';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {LedgerraIcons} from '@/styles';

const MARKER_ACTIVE_TRANSLATE_Y = 10;
const MARKER_INACTIVE_TRANSLATE_Y = -40;

type FloatingMessageCounterProps = {
    isActive: boolean;
    /** The unread line lies below what can be seen. */
    hasNewMessages: boolean;
    /**
     * The component is memoised, so a new function on each render of the parent would undo that.
     */
    onClick: () => void;
};

/** The pill that leads to the end of the chat. It waits above the list's upper edge. */
export const FloatingMessageCounter = memo(function FloatingMessageCounter({isActive, hasNewMessages, onClick}: FloatingMessageCounterProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Starts at -40, so a pill that is active from the first render still slides in, to 10.
    const translateY = useSharedValue(MARKER_INACTIVE_TRANSLATE_Y);
    useEffect(() => {
        translateY.set(withSpring(isActive ? MARKER_ACTIVE_TRANSLATE_Y : MARKER_INACTIVE_TRANSLATE_Y));
    }, [isActive, translateY]);
    const position = useAnimatedStyle(() => ({transform: [{translateY: translateY.get()}]}));

    // The pill stays mounted to be able to slide out. While inactive it is therefore disabled and
    // hidden from assistive technology.
    return (
        <Animated.View
            testID="FloatingMessageCounter"
            aria-hidden={!isActive}
            style={[styles.floatingMessageCounterWrapper, styles.pointerEventsBoxNone, position]}
        >
            <Button
                small
                success={hasNewMessages}
                isDisabled={!isActive}
                icon={LedgerraIcons.DownArrow}
                text={translate(hasNewMessages ? 'reportActionsView.newMessages' : 'reportActionsView.latestMessages')}
                onPress={onClick}
            />
        </Animated.View>
    );
});
