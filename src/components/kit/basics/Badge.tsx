/*
 * Draws a one-line label with an optional icon, coloured by success, error or neither. The same
 * content goes into a plain View or into a button, and both take their style from getStyle, so
 * they differ only in the pressed state.
 */
import {type StyleProp, type TextStyle, View, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {PressableWithoutFeedback, type PressHandler} from '@/components/kit/wrappers/Pressable';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {ImageAsset} from '@/styles';

export type BadgeProps = {
    text: string;
    icon?: ImageAsset;
    success?: boolean;
    error?: boolean;
    pressable?: boolean;
    onPress?: PressHandler;
    /** The environment that the badge in the app's header names. */
    environment?: string;
    style?: StyleProp<ViewStyle>;
    badgeStyles?: StyleProp<ViewStyle>;
    textStyles?: StyleProp<TextStyle>;
};

/** A short label of a state or a role. */
export function Badge({text, icon, success = false, error = false, pressable = false, onPress, environment, style, badgeStyles, textStyles}: BadgeProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();

    const isAdHoc = environment === CONST.ENVIRONMENT.ADHOC;
    const successText = isAdHoc ? styles.badgeAdHocSuccessText : styles.badgeSuccessText;
    // Success wins if both flags are set. With neither, this is undefined: the text keeps its
    // basic style and the icon takes the theme's colour.
    const variantText = (success && successText) || (error && styles.badgeDangerText) || undefined;
    // Later styles win, so style overrides badgeStyles, and both override the colours of the
    // state, pressed or not.
    const getStyle = (isPressed: boolean) => [styles.badge, StyleUtils.getBadgeColorStyle(success, error, isPressed, isAdHoc), badgeStyles, style];

    const content = (
        <>
            {!!icon && <Icon src={icon} width={14} height={14} fill={variantText?.color ?? theme.icon} />}
            <Text numberOfLines={1} style={[styles.badgeText, variantText, styles.flexShrink1, textStyles]}>
                {text}
            </Text>
        </>
    );

    // Without pressable, onPress is ignored, even if the caller gives one.
    if (!pressable) {
        return <View style={getStyle(false)}>{content}</View>;
    }
    // The visible text is also the button's label, so it should make sense when read aloud by
    // itself.
    return (
        <PressableWithoutFeedback
            role={CONST.ROLE.BUTTON}
            accessibilityLabel={text}
            onPress={onPress}
            shouldUseAutoHitSlop
            style={({pressed}) => getStyle(pressed)}
        >
            {content}
        </PressableWithoutFeedback>
    );
}
