import {useEffect} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {CONST} from '@/CONST';
import {Button} from '@/components/kit/buttons/Button';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {LedgerraIcons, StyleVariables} from '@/styles';

const COLLAPSE_DURATION = 200;

export const STEP_BUTTON_GAP = 16;

type ConfirmedStepProps = {
    text: string;
    /** Another button takes its place, so it does not fold away. */
    isFollowed: boolean;
    onFinish: () => void;
    minWidth?: number;
    shouldAddTopMargin?: boolean;
    style?: StyleProp<ViewStyle>;
};

/** Stands for a moment where a button was pressed and says what has happened. It takes no press. */
export function ConfirmedStep({text, isFollowed, onFinish, minWidth = 0, shouldAddTopMargin = false, style}: ConfirmedStepProps) {
    const styles = useThemeStyles();
    const share = useSharedValue(1);
    const finish = useStableCallback(onFinish);

    useEffect(() => {
        // By the clock: a window in the background draws no frames, and its animations never end.
        const timers = [setTimeout(finish, CONST.ANIMATION_PAID_BUTTON_HIDE_DELAY + (isFollowed ? 0 : COLLAPSE_DURATION))];
        if (!isFollowed) {
            timers.push(setTimeout(() => share.set(withTiming(0, {duration: COLLAPSE_DURATION})), CONST.ANIMATION_PAID_BUTTON_HIDE_DELAY));
        }
        return () => {
            timers.forEach(clearTimeout);
            share.set(1);
        };
    }, [isFollowed, finish, share]);

    const gap = shouldAddTopMargin ? STEP_BUTTON_GAP : 0;
    const fullHeight = StyleVariables.componentSizeNormal;
    const size = useAnimatedStyle(() => ({height: fullHeight * share.get(), marginTop: gap * share.get(), opacity: share.get()}));

    return (
        <Animated.View role="status" style={[styles.justifyContentCenter, styles.overflowHidden, style, {minWidth}, size]}>
            <Button success isDisabled shouldStayNormalOnDisable isContentCentered icon={LedgerraIcons.Checkmark} text={text} />
        </Animated.View>
    );
}
