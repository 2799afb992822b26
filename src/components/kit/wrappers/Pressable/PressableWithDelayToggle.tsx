/*
 * Draws a control that confirms its press by showing other text, another icon and another tooltip
 * for a while. The press calls `check`, and as long as `isNormal` is false the "checked" values
 * are shown and further presses do nothing. The background and the icon's colour follow the same
 * flag through `getButtonState`, and a text beside the control tells a screen reader.
 */
import type {Ref} from 'react';
import type {PressableInstance, StyleProp, TextStyle, ViewStyle} from 'react-native';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {Tooltip} from '@/components/kit/overlays/Tooltip';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useThrottledButtonState} from '@/hooks/react/useThrottledButtonState';
import {getButtonState} from '@/libs/ui/getButtonState';
import {type ImageAsset, StyleVariables} from '@/styles';
import {PressableWithoutFeedback} from './PressableWithoutFeedback';
import type {GenericPressableProps, PressHandler} from './types';

/**
 * Callers get only these props of the general control; others, such as `disabled`, are not
 * accepted.
 */
export type PressableWithDelayToggleProps = Pick<
    GenericPressableProps,
    'accessible' | 'accessibilityLabel' | 'accessibilityRole' | 'role' | 'sentryLabel' | 'testID'
> & {
    text?: string;
    /** Shown for a while after a press, as are the other "checked" values. */
    textChecked?: string;
    tooltipText: string;
    /**
     * Also read out by a screen reader after a press, so it must make sense on its own.
     */
    tooltipTextChecked: string;
    icon?: ImageAsset;
    iconChecked?: ImageAsset;
    onPress: PressHandler;
    /** Text and icon stand in a line of text, not as a button. */
    inline?: boolean;
    /**
     * Comes last in the list of styles and so overrides the layout and background set here.
     */
    styles?: StyleProp<ViewStyle>;
    textStyles?: StyleProp<TextStyle>;
    iconStyles?: StyleProp<ViewStyle>;
    iconWidth?: number;
    iconHeight?: number;
    /**
     * Colours the background by state. `shouldUseButtonBackground` does that too, and adds the
     * button's resting colour and round corners.
     */
    shouldHaveActiveBackground?: boolean;
    shouldUseButtonBackground?: boolean;
    ref?: Ref<PressableInstance>;
};

export function PressableWithDelayToggle({
    text,
    textChecked,
    tooltipText,
    tooltipTextChecked,
    icon,
    iconChecked,
    onPress,
    inline = true,
    styles: pressableStyle,
    textStyles,
    iconStyles,
    iconWidth = StyleVariables.iconSizeSmall,
    iconHeight = StyleVariables.iconSizeSmall,
    shouldHaveActiveBackground = false,
    shouldUseButtonBackground = false,
    ...props
}: PressableWithDelayToggleProps) {
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const [isNormal, check] = useThrottledButtonState();
    // Without a `textChecked`, a `text` of "Copy" remains "Copy" after the press. An empty
    // `textChecked` counts as given, and then no text is drawn. The icon falls back in the same
    // way.
    const shownText = isNormal ? text : (textChecked ?? text);
    const shownIcon = isNormal ? icon : (iconChecked ?? icon);

    const control = (
        <Tooltip text={isNormal ? tooltipText : tooltipTextChecked}>
            <PressableWithoutFeedback
                {...props}
                onPress={(event) => {
                    // `check` goes first, so the change doesn't depend on how the handler fares.
                    // The handler's result is returned so that the control beneath gets it, a
                    // promise included.
                    if (isNormal) {
                        check();
                        return onPress(event);
                    }
                }}
                shouldUseAutoHitSlop
                style={({hovered, pressed}) => [
                    styles.flexRow,
                    styles.alignItemsCenter,
                    styles.gap1,
                    inline ? styles.alignSelfStart : styles.justifyContentCenter,
                    shouldUseButtonBackground && [styles.buttonDefaultBG, styles.br4],
                    (shouldHaveActiveBackground || shouldUseButtonBackground) &&
                        StyleUtils.getButtonBackgroundColorStyle(getButtonState(hovered, pressed, !isNormal)),
                    pressableStyle,
                ]}
            >
                {({hovered, pressed}) => (
                    <>
                        {!!shownText && <Text style={textStyles}>{shownText}</Text>}
                        {!!shownIcon && (
                            <Icon
                                src={shownIcon}
                                fill={StyleUtils.getIconFillColor(getButtonState(hovered, pressed, !isNormal))}
                                additionalStyles={iconStyles}
                                width={iconWidth}
                                height={iconHeight}
                            />
                        )}
                    </>
                )}
            </PressableWithoutFeedback>
        </Tooltip>
    );
    // The live text is there from the start, though empty, since screen readers tend to announce
    // changes in a region they already know rather than one that has just appeared.
    return (
        <>
            {control}
            {/* Beside the control: what stands inside of it has no voice of its own. */}
            <Text aria-live="polite" style={styles.forScreenReaderOnly}>
                {isNormal ? '' : tooltipTextChecked}
            </Text>
        </>
    );
}
