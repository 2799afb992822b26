import type {StackCardInterpolatedStyle, StackCardInterpolationProps} from '@react-navigation/stack';
import {Animated} from 'react-native';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {StyleVariables} from '@/styles';

type ModalCardOptions = {
    props: StackCardInterpolationProps;
    /** The card is the right-hand panel, which on a wide window moves by its own width only. */
    shouldAnimateSidePanel?: boolean;
    /** How many times the usual width the panel moves by. */
    outputRangeMultiplier?: Animated.AnimatedNode | number;
    isFullScreenModal?: boolean;
    animationEnabled?: boolean;
};

function multiply(value: Animated.AnimatedInterpolation<number>, multiplier: ModalCardOptions['outputRangeMultiplier']) {
    return multiplier === undefined ? value : Animated.multiply(value, multiplier);
}

/** Gives what moves a card that comes in over the others. */
export function useModalCardStyleInterpolator(): (options: ModalCardOptions) => StackCardInterpolatedStyle {
    const {isSmallScreenWidth} = useResponsiveLayout();
    return ({
        props: {
            current: {progress},
            layouts: {screen},
        },
        shouldAnimateSidePanel = false,
        outputRangeMultiplier,
        isFullScreenModal = false,
        animationEnabled = true,
    }) => {
        if (!animationEnabled) {
            return {};
        }
        if (isSmallScreenWidth || isFullScreenModal || shouldAnimateSidePanel) {
            const distance = isSmallScreenWidth || isFullScreenModal ? screen.width : StyleVariables.sideBarWidth;
            const translateX = multiply(progress.interpolate({inputRange: [0, 1], outputRange: [distance, 0], extrapolate: 'clamp'}), outputRangeMultiplier);
            return {cardStyle: {transform: [{translateX}]}};
        }
        return {cardStyle: {opacity: progress}};
    };
}
