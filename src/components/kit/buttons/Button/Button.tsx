/*
 * Draws a button from a variant, a size and optional icons, and lets the Enter key press it as
 * well. The flags are first reduced to a variant and size styles, which `getStyle` and
 * `renderIcon` combine with the hover and press state that the pressable reports. Clicks go
 * through the pressable and the key through `KeyboardShortcutComponent`; both get the same
 * `onPress` and the same disabled and loading flags. While loading, a spinner lies over the hidden
 * content.
 */
import {type MouseEvent, type Ref, use} from 'react';
import {type LayoutChangeEvent, type PressableInstance, type StyleProp, type TextStyle, View, type ViewStyle} from 'react-native';
import {Icon, type IconProps} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {ActivityIndicator} from '@/components/kit/status/ActivityIndicator';
import {type PressableState, PressableWithFeedback, type PressableWithFeedbackProps, type PressHandler} from '@/components/kit/wrappers/Pressable';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {DialogContext} from '@/hooks/overlays/DialogContext';
import type {ThemeColors, ThemeStyles} from '@/styles';
import {getButtonRole} from './getButtonRole';
import {KeyboardShortcutComponent} from './KeyboardShortcutComponent';

/**
 * Left out are the props that the button sets itself or declares anew below with its own type. The
 * rest travels through `...props` to the pressable, and so do `ref`, `onLayout` and `onMouseDown`.
 */
type PassedOnProps = Omit<PressableWithFeedbackProps, 'children' | 'style' | 'disabled' | 'onPress' | 'onLongPress' | 'disabledStyle' | 'hoverStyle' | 'ref'>;

export type ButtonProps = PassedOnProps & {
    text?: string;
    /**
     * Drawn only below a `text` that is not empty, but part of the default accessibility label
     * either way.
     */
    secondLineText?: string;
    primaryTextNumberOfLines?: number;
    icon?: IconProps['src'];
    /**
     * Has no effect without `shouldShowRightIcon`, which falls back to 'ArrowRight' when this is
     * missing.
     */
    iconRight?: IconProps['src'];
    shouldShowRightIcon?: boolean;
    iconFill?: string;
    iconHoverFill?: string;
    iconStyles?: StyleProp<ViewStyle>;
    iconRightStyles?: StyleProp<ViewStyle>;
    iconWrapperStyles?: StyleProp<ViewStyle>;

    /** At most one size. Without any the button is of medium size. */
    extraSmall?: boolean;
    small?: boolean;
    medium?: boolean;
    large?: boolean;
    success?: boolean;
    danger?: boolean;
    link?: boolean;

    /**
     * Blocks presses like `isDisabled`, but brings neither the disabled look nor `disabledStyle`.
     */
    isLoading?: boolean;
    isDisabled?: boolean;
    disabledStyle?: StyleProp<ViewStyle>;
    /**
     * Takes away only the usual disabled opacity. The button still cannot be pressed, and
     * `disabledStyle` and `shouldBlendOpacity` still apply.
     */
    shouldStayNormalOnDisable?: boolean;
    /** Fades a disabled button more, for places where it should step back. */
    shouldBlendOpacity?: boolean;

    onPress?: PressHandler;
    onLongPress?: PressHandler;
    onMouseDown?: (event: MouseEvent) => void;
    onLayout?: (event: LayoutChangeEvent) => void;
    isLongPressDisabled?: boolean;

    /** The main button of a dialog hears the key unasked. */
    pressOnEnter?: boolean;
    /**
     * This and the next three props go to the key listener alone, so they do nothing while the
     * button does not listen for Enter.
     */
    isPressOnEnterActive?: boolean;
    shouldPressOnEnterInTextFields?: boolean;
    allowBubble?: boolean;
    enterKeyEventListenerPriority?: number;

    style?: StyleProp<ViewStyle>;
    innerStyles?: StyleProp<ViewStyle>;
    /**
     * For the first line only, whereas `textHoverStyles` reaches both lines.
     */
    textStyles?: StyleProp<TextStyle>;
    textHoverStyles?: StyleProp<TextStyle>;
    hoverStyles?: StyleProp<ViewStyle>;
    /**
     * False drops the hover style of the variant; `hoverStyles` still applies.
     */
    shouldUseDefaultHover?: boolean;
    /**
     * A button without its left corners is the right half of a pair, hence `buttonSplitRight` in
     * `getStyle`. The other flag mirrors this.
     */
    shouldRemoveLeftBorderRadius?: boolean;
    shouldRemoveRightBorderRadius?: boolean;
    isSplitButton?: boolean;
    isContentCentered?: boolean;
    shouldEnableHapticFeedback?: boolean;
    ref?: Ref<PressableInstance>;
};

/**
 * The look that depends on the purpose of a button, not on its size. `contentColor` repeats the
 * colour as a plain string, because icons and the spinner take a colour and not a text style.
 */
type Variant = {
    idle: ViewStyle;
    hovered: ViewStyle;
    pressed: ViewStyle;
    text: TextStyle;
    contentColor: string;
};

/**
 * The first flag that is set wins, in the order success, danger, link: with both `success` and
 * `danger` the button looks like success.
 */
function getVariant({success, danger, link}: Pick<ButtonProps, 'success' | 'danger' | 'link'>, theme: ThemeColors, styles: ThemeStyles): Variant {
    if (success) {
        return {
            idle: styles.buttonSuccess,
            hovered: styles.buttonSuccessHovered,
            pressed: styles.buttonSuccessPressed,
            text: styles.buttonSuccessText,
            contentColor: theme.buttonSuccessText,
        };
    }
    if (danger) {
        return {
            idle: styles.buttonDanger,
            hovered: styles.buttonDangerHovered,
            pressed: styles.buttonDangerPressed,
            text: styles.buttonDangerText,
            contentColor: theme.buttonDangerText,
        };
    }
    if (link) {
        // A link stays transparent when hovered or pressed, so that it never gets the box of a
        // button.
        return {idle: styles.buttonLink, hovered: styles.bgTransparent, pressed: styles.bgTransparent, text: styles.buttonLinkText, contentColor: theme.link};
    }
    return {
        idle: styles.buttonDefaultBG,
        hovered: styles.buttonDefaultHovered,
        pressed: styles.buttonDefaultPressed,
        text: styles.themeTextColor,
        contentColor: theme.text,
    };
}

export function Button({
    text = '',
    secondLineText = '',
    primaryTextNumberOfLines,
    icon,
    iconRight,
    shouldShowRightIcon = false,
    iconFill,
    iconHoverFill,
    iconStyles,
    iconRightStyles,
    iconWrapperStyles,
    extraSmall = false,
    small = false,
    medium = false,
    large = false,
    success = false,
    danger = false,
    link = false,
    isLoading = false,
    isDisabled = false,
    disabledStyle,
    shouldStayNormalOnDisable = false,
    shouldBlendOpacity = false,
    onPress,
    onLongPress,
    isLongPressDisabled = false,
    pressOnEnter: isEnterWanted,
    isPressOnEnterActive = false,
    shouldPressOnEnterInTextFields = true,
    allowBubble = false,
    enterKeyEventListenerPriority = 0,
    style,
    innerStyles,
    textStyles,
    textHoverStyles,
    hoverStyles,
    shouldUseDefaultHover = true,
    shouldRemoveLeftBorderRadius = false,
    shouldRemoveRightBorderRadius = false,
    isSplitButton = false,
    isContentCentered = false,
    shouldEnableHapticFeedback = false,
    accessibilityLabel,
    role,
    accessibilityRole,
    ...props
}: ButtonProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();

    const isInDialog = use(DialogContext);
    // A given value wins, even false, since `??` replaces only a missing one. Without it, a large
    // success or danger button in a dialog listens, while a medium one there or a large one on a
    // page does not.
    const pressOnEnter = isEnterWanted ?? (isInDialog && large && (success || danger));

    // Medium is also the fallback: without any flag this is true, with `small` alone it is false.
    const isMedium = medium || !(extraSmall || small || large);
    const variant = getVariant({success, danger, link}, theme, styles);
    const hasIcon = !!icon;
    const sizeStyle = StyleUtils.getButtonStyleWithIcon(styles, extraSmall, small, isMedium, large, hasIcon, !!text, shouldShowRightIcon);
    const textSizeStyle = [
        extraSmall && styles.buttonExtraSmallText,
        small && styles.buttonSmallText,
        isMedium && styles.buttonMediumText,
        large && styles.buttonLargeText,
    ];
    // Loading is left out on purpose of this flag: a busy button is blocked but keeps its full
    // colours.
    const hasDisabledLook = isDisabled && !shouldStayNormalOnDisable;

    // Later entries override earlier ones. So pressed beats hovered, both beat the idle look, and
    // `style` of the caller has the last word, after `innerStyles`. The minimum width of an icon
    // button is its minimum height, which keeps it from becoming narrower than it is high.
    const getStyle = ({hovered, pressed}: PressableState) => [
        sizeStyle,
        // An icon alone makes a round button.
        !text && hasIcon && [styles.flexShrink0, {minWidth: sizeStyle?.minHeight}],
        variant.idle,
        hovered && shouldUseDefaultHover && variant.hovered,
        pressed && variant.pressed,
        hasDisabledLook && styles.buttonOpacityDisabled,
        shouldBlendOpacity && isDisabled && styles.opacitySemiTransparent,
        shouldRemoveLeftBorderRadius && styles.buttonSplitRight,
        shouldRemoveRightBorderRadius && styles.buttonSplitLeft,
        innerStyles,
        style,
    ];

    // Under the pointer the fill is `iconHoverFill`, then `iconFill`, then the colour of the
    // variant; otherwise the first step is skipped. A large button uses the medium icon.
    const renderIcon = (src: IconProps['src'], isHovered: boolean, additionalStyles: StyleProp<ViewStyle>) => (
        <Icon
            src={src}
            fill={(isHovered ? (iconHoverFill ?? iconFill) : iconFill) ?? variant.contentColor}
            extraSmall={extraSmall}
            small={small}
            medium={isMedium || large}
            isButtonIcon={small || extraSmall}
            additionalStyles={additionalStyles}
        />
    );

    // The key listener stands beside the pressable and does not pass through it, so it needs the
    // disabled and loading flags itself. `...props` comes first in the pressable, so what is set
    // after it cannot be overridden by a caller. The default label joins both lines, 'Pay' and
    // 'Today' giving 'Pay, Today', and becomes undefined instead of an empty string for a button
    // with an icon alone. A default role is set only if the caller gives neither `role` nor
    // `accessibilityRole`.
    return (
        <>
            {/* It follows every move of the focus, which the other buttons of a page need not pay for. */}
            {pressOnEnter && (
                <KeyboardShortcutComponent
                    isDisabled={isDisabled}
                    isLoading={isLoading}
                    onPress={onPress}
                    pressOnEnter
                    allowBubble={allowBubble}
                    enterKeyEventListenerPriority={enterKeyEventListenerPriority}
                    isPressOnEnterActive={isPressOnEnterActive}
                    shouldPressOnEnterInTextFields={shouldPressOnEnterInTextFields}
                />
            )}
            <PressableWithFeedback
                {...props}
                accessibilityLabel={accessibilityLabel ?? ([text, secondLineText].filter(Boolean).join(', ') || undefined)}
                role={role ?? (accessibilityRole ? undefined : getButtonRole())}
                accessibilityRole={accessibilityRole}
                accessibilityState={{busy: isLoading || undefined}}
                disabled={isDisabled || isLoading}
                disabledStyle={isDisabled && disabledStyle}
                hoverStyle={hoverStyles}
                pressDimmingValue={1}
                shouldUseAutoHitSlop
                shouldUseHapticsOnPress={shouldEnableHapticFeedback}
                onPress={onPress}
                onLongPress={isLongPressDisabled ? undefined : onLongPress}
                style={getStyle}
            >
                {({hovered}) => (
                    <>
                        <View
                            style={[
                                styles.flexRow,
                                styles.alignItemsCenter,
                                styles.justifyContentCenter,
                                shouldShowRightIcon && !isContentCentered && !isSplitButton && styles.flexGrow1,
                                styles.flexShrink1,
                                // The content keeps its place, so that the button does not change its width while it works.
                                isLoading && styles.opacity0,
                            ]}
                        >
                            {hasIcon && (
                                <View style={[!!text && (extraSmall || small ? styles.mr1 : styles.mr2), iconWrapperStyles]}>
                                    {renderIcon(icon, hovered, iconStyles)}
                                </View>
                            )}
                            {!!text && (
                                <View style={[styles.flexShrink1, secondLineText ? styles.alignItemsCenter : undefined]}>
                                    <Text
                                        // The main button of a page may grow, rather than cut a long word of another language.
                                        numberOfLines={primaryTextNumberOfLines ?? (large && !isSplitButton ? 2 : 1)}
                                        style={[styles.buttonText, textSizeStyle, variant.text, textStyles, hovered && textHoverStyles]}
                                    >
                                        {text}
                                    </Text>
                                    {!!secondLineText && (
                                        <Text numberOfLines={1} style={[styles.textMicro, variant.text, styles.textAlignCenter, hovered && textHoverStyles]}>
                                            {secondLineText}
                                        </Text>
                                    )}
                                </View>
                            )}
                            {shouldShowRightIcon && (
                                <View style={[!!text && (extraSmall || small ? styles.ml1 : styles.ml2), iconWrapperStyles]}>
                                    {renderIcon(iconRight ?? 'ArrowRight', hovered, iconRightStyles)}
                                </View>
                            )}
                        </View>
                        {isLoading && (
                            <View style={[styles.pAbsolute, styles.l0, styles.r0, styles.alignItemsCenter]}>
                                <ActivityIndicator color={variant.contentColor} size={extraSmall || small ? 14 : 20} />
                            </View>
                        )}
                    </>
                )}
            </PressableWithFeedback>
        </>
    );
}
