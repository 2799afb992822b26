/*
 * Draws the round create button, whose plus turns into a cross while the menu is open. One shared
 * value, progress, runs between 0 and 1 and drives both rotation and background, so the animation
 * needs no React render per frame. The parent owns the open state: it passes isActive and receives
 * the presses.
 */
import {useEffect} from 'react';
import Animated, {Easing, interpolateColor, useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import Svg, {Path} from 'react-native-svg';
import {CONST} from '@/CONST';
import {Tooltip} from '@/components/kit/overlays/Tooltip';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

/**
 * The Svg has no viewBox, so a path is drawn in units of iconSide and both must change together.
 * The large plus runs from 3 to 17 within 20, the small one from 2.4 to 13.6 within 16.
 */
const SHAPES = {
    large: {side: 56, iconSide: 20, armWidth: 4, path: 'M10 3v14M3 10h14'},
    small: {side: 44, iconSide: 16, armWidth: 3.2, path: 'M8 2.4v11.2M2.4 8h11.2'},
};

/**
 * The camera button and the space that lists keep free are measured by this as well.
 */
export const FLOATING_BUTTON_SIZE = SHAPES.large.side;

/** The plus ends as a cross. */
const OPEN_DEGREES = 135;
const MOTION = {duration: 240, easing: Easing.inOut(Easing.ease)};

type FloatingActionButtonProps = {
    /** The button's menu is open. */
    isActive: boolean;
    /** The button floats above a list. Otherwise it stands in the column of tabs. */
    isFloating: boolean;
    onPress: () => void;
};

export function FloatingActionButton({isActive, isFloating, onPress}: FloatingActionButtonProps) {
    const {buttonDefaultBG, buttonHoveredBG, text} = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {side, iconSide, armWidth, path} = isFloating ? SHAPES.large : SHAPES.small;
    // Starts at the end that fits isActive, so a button mounted with its menu open does not turn
    // first.
    const progress = useSharedValue(isActive ? 1 : 0);
    const isHovered = useSharedValue(false);
    useEffect(() => progress.set(withTiming(isActive ? 1 : 0, MOTION)), [progress, isActive]);

    // Halfway, at progress 0.5, the plus stands at 67.5 degrees. The hover colour applies only at
    // exactly 0. During the turn the background blends towards that same colour, so an open button
    // looks the same with or without the pointer on it.
    const animatedStyle = useAnimatedStyle(() => ({
        transform: [{rotate: `${progress.get() * OPEN_DEGREES}deg`}],
        backgroundColor:
            isHovered.get() && progress.get() === 0 ? buttonHoveredBG : interpolateColor(progress.get(), [0, 1], [buttonDefaultBG, buttonHoveredBG]),
    }));

    const circle = {width: side, height: side, borderRadius: side / 2};
    return (
        <Tooltip text={translate('sidebarScreen.fabCreate')} shouldRender={!isActive}>
            <PressableWithoutFeedback
                testID="floating-action-button"
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={translate('sidebarScreen.fabCreate')}
                aria-expanded={isActive}
                onPress={onPress}
                onHoverIn={() => isHovered.set(true)}
                onHoverOut={() => isHovered.set(false)}
                shouldUseHapticsOnPress
                style={[circle, isFloating && styles.floatingShadow]}
            >
                <Animated.View testID="fab-animated-container" style={[circle, styles.alignItemsCenter, styles.justifyContentCenter, animatedStyle]}>
                    <Svg width={iconSide} height={iconSide} aria-hidden>
                        <Path d={path} stroke={text} strokeWidth={armWidth} strokeLinecap="round" />
                    </Svg>
                </Animated.View>
            </PressableWithoutFeedback>
        </Tooltip>
    );
}
