/*
 * Draws the bubble and its pointer in a portal, placed from the control's bounds, the bubble's own
 * size and the window. The size is only known after layout, so the first render places a bubble of
 * 0 by 0 and the layout event triggers a second one with real numbers. Whether the bubble exists
 * and how far it has opened is up to the owner, which passes `currentSize` and `onHide`.
 */
import {memo, useState} from 'react';
import {View} from 'react-native';
import Animated, {type SharedValue, useAnimatedStyle} from 'react-native-reanimated';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {type Bounds, placeTooltip} from '@/components/kit/overlays/Tooltip';
import {Portal} from '@/components/kit/wrappers/Portal';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useWindowDimensions} from '@/hooks/layout/useWindowDimensions';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {GenericTooltipProps} from './GenericTooltip';

const {ANCHOR_ORIGIN_HORIZONTAL, ANCHOR_ORIGIN_VERTICAL} = CONST.MODAL;
/**
 * Kept outside the component so that the default is the same object on each render.
 */
const DEFAULT_ALIGNMENT = {horizontal: ANCHOR_ORIGIN_HORIZONTAL.CENTER, vertical: ANCHOR_ORIGIN_VERTICAL.BOTTOM} as const;

type BaseGenericTooltipProps = Omit<GenericTooltipProps, 'children'> & {
    /**
     * In window coordinates, as the control was measured; a new value moves the open bubble.
     */
    targetBounds: Bounds;
    /** 0 while hidden, 1 when open. */
    currentSize: SharedValue<number>;
    onHide: () => void;
};

function Bubble({
    text = '',
    renderTooltipContent,
    anchorAlignment = DEFAULT_ALIGNMENT,
    shiftHorizontal,
    shiftVertical,
    wrapperStyle,
    shouldTeleportPortalToModalLayer = false,
    onTooltipPress,
    targetBounds,
    currentSize,
    onHide,
}: BaseGenericTooltipProps) {
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const {windowWidth, windowHeight} = useWindowDimensions();
    // A layout of 120 by 40 replaces the zeros and renders again, and both the placement and the
    // animated style then use 120 and 40.
    const [size, setSize] = useState({width: 0, height: 0});

    // Taken out of `StyleUtils` so that the animated style's closure captures this one function
    // and not the whole object.
    const {getTooltipAnimatedStyles} = StyleUtils;
    const animatedStyle = useAnimatedStyle(() => getTooltipAnimatedStyles({tooltipContentWidth: size.width, tooltipWrapperHeight: size.height, currentSize}));
    const {left, top, isBelow, pointerLeft} = placeTooltip({
        target: targetBounds,
        bubble: size,
        window: {width: windowWidth, height: windowHeight},
        alignment: anchorAlignment,
        shiftHorizontal,
        shiftVertical,
    });

    // A render function wins over `text`, which is then not shown at all.
    const content = renderTooltipContent ? renderTooltipContent() : <Text style={styles.tooltipText}>{text}</Text>;
    // Only a bubble with `onTooltipPress` is interactive, is announced as a button and can be
    // reached by assistive technology as a control; otherwise it is mere content.
    return (
        <Portal isAboveModals={shouldTeleportPortalToModalLayer}>
            <Animated.View
                role="tooltip"
                testID="EducationalTooltip"
                onLayout={({nativeEvent}) => setSize({width: nativeEvent.layout.width, height: nativeEvent.layout.height})}
                style={[styles.teachingTooltip, {left, top}, animatedStyle]}
            >
                <View style={[styles.tooltipPointer, isBelow ? styles.tooltipPointerUp : styles.tooltipPointerDown, {left: pointerLeft - POINTER_HALF}]} />
                <PressableWithoutFeedback
                    interactive={!!onTooltipPress}
                    role={onTooltipPress ? CONST.ROLE.BUTTON : undefined}
                    accessible={!!onTooltipPress}
                    onPress={() => {
                        // Hiding comes first, so the bubble is already told to go when the action
                        // navigates away or throws.
                        onHide();
                        onTooltipPress?.();
                    }}
                    style={[styles.productTrainingTooltipWrapper, wrapperStyle]}
                >
                    {content}
                </PressableWithoutFeedback>
            </Animated.View>
        </Portal>
    );
}

/**
 * Subtracted from `pointerLeft` so that the pointer's middle, not its left edge, marks the spot:
 * 60 gives a `left` of 54. `Bubble` reads it only while rendering, when the module has been fully
 * evaluated, so standing below it does no harm.
 */
const POINTER_HALF = 6;

/** The bubble. The page behind it stays usable: it teaches, it does not stand in the way. */
export const BaseGenericTooltip = memo(Bubble);
