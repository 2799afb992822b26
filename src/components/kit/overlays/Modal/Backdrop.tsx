/*
 * Draws the layer behind a modal and fades it in, or out once `isLeaving` is set. The plain form
 * is a dimmed veil inside a pressable that spans its container and reports a touch when it begins.
 * With `customBackdrop` only the animated layer is returned, without that pressable, so
 * `onBackdropPress` is not called from here.
 */
import {type ReactNode, useMemo} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import Animated from 'react-native-reanimated';
import {CONST} from '@/CONST';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {StyleVariables} from '@/styles';
import {getModalInAnimation, getModalOutAnimation} from './modalAnimations';

export type BackdropProps = {
    style?: StyleProp<ViewStyle>;
    /** Drawn in place of the plain veil. It takes the presses itself. */
    customBackdrop?: ReactNode;
    /** Called as soon as the finger touches. */
    onBackdropPress?: () => void;
    animationInTiming?: number;
    animationOutTiming?: number;
    /**
     * Switches the veil to its fade-out and also stops it from reporting touches.
     */
    isLeaving?: boolean;
};

/** The veil behind a modal. */
export function Backdrop({
    style,
    customBackdrop,
    onBackdropPress,
    animationInTiming = CONST.MODAL.ANIMATION_TIMING.DEFAULT_IN,
    animationOutTiming = CONST.MODAL.ANIMATION_TIMING.DEFAULT_OUT,
    isLeaving = false,
}: BackdropProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const {translate} = useLocalize();

    // Memoised so that a render for another reason does not hand the running animation a new
    // object; only a changed duration builds one.
    const entering = useMemo(() => getModalInAnimation('fadeIn', animationInTiming), [animationInTiming]);
    const exiting = useMemo(() => getModalOutAnimation('fadeOut', animationOutTiming), [animationOutTiming]);
    // Becomes `false` for a custom backdrop, which a style list ignores, so that backdrop brings
    // its own colour.
    const dimming = !customBackdrop && StyleUtils.getBackgroundColorWithOpacityStyle(theme.overlay, StyleVariables.overlayOpacity);
    const veil = <Animated.View style={[styles.modalBackdrop, dimming, style, isLeaving ? exiting : entering]}>{customBackdrop}</Animated.View>;

    // Stands below the hooks, because they must run in the same order whichever form is drawn.
    if (customBackdrop) {
        return veil;
    }
    // While the veil fades out `onPressIn` is undefined, so a second touch on it does not ask to
    // close the modal again.
    return (
        <PressableWithoutFeedback
            accessible
            role={CONST.ROLE.BUTTON}
            accessibilityLabel={translate('modal.backdropLabel')}
            // The keyboard has Escape, and the way round the dialog's controls should not lead over its surroundings.
            tabIndex={-1}
            onPressIn={isLeaving ? undefined : onBackdropPress}
            style={[styles.pAbsolute, styles.t0, styles.b0, styles.l0, styles.r0, styles.cursorDefault]}
        >
            {veil}
        </PressableWithoutFeedback>
    );
}
