/*
 * Wraps an icon in a pressable with feedback and a tooltip, styled for lying on a video. What the
 * component does not use itself, such as the press handler, the reference and the Sentry label, is
 * spread onto the pressable.
 */
import type {Ref} from 'react';
import type {GestureResponderEvent, PressableInstance, StyleProp, ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {Tooltip} from '@/components/kit/overlays/Tooltip';
import {PressableWithFeedback} from '@/components/kit/wrappers/Pressable';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {ImageAsset} from '@/styles';

type IconButtonProps = {
    /**
     * May be undefined, since callers take icons from a set that is loaded lazily; it is passed to
     * Icon as it is.
     */
    src: ImageAsset | undefined;
    fill?: string;
    onPress: (event?: GestureResponderEvent) => void;
    /**
     * Comes last in the style list, so it wins over the button's own styles; the hover style does
     * the same.
     */
    style?: StyleProp<ViewStyle>;
    hoverStyle?: StyleProp<ViewStyle>;
    /**
     * Also the accessible name unless accessibilityLabel is given. That default refers to this
     * prop, so it has to stay after it in the parameter list.
     */
    tooltipText?: string;
    /** Where it has to say more than the tooltip. */
    accessibilityLabel?: string;
    small?: boolean;
    shouldForceRenderingTooltipBelow?: boolean;
    sentryLabel?: string;
    ref?: Ref<PressableInstance>;
};

/** A button that lies on a video. */
export function IconButton({
    src,
    fill = 'white',
    style,
    hoverStyle,
    tooltipText = '',
    accessibilityLabel = tooltipText,
    small = false,
    shouldForceRenderingTooltipBelow = false,
    ...pressable
}: IconButtonProps) {
    const styles = useThemeStyles();
    return (
        <Tooltip text={tooltipText} shouldForceRenderingBelow={shouldForceRenderingTooltipBelow}>
            <PressableWithFeedback
                {...pressable}
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={accessibilityLabel}
                style={[styles.videoIconButton, small && styles.videoIconButtonSmall, style]}
                hoverStyle={[styles.videoIconButtonHovered, hoverStyle]}
            >
                <Icon src={src} fill={fill} small={small} />
            </PressableWithFeedback>
        </Tooltip>
    );
}
