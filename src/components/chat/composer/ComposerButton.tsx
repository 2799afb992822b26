/*
 * Draws the icon button that the composer uses for its actions, with a tooltip, a spoken label and
 * colours for each state. Being primary and being enabled together decide on the green look, and
 * the rest follows from that one value. The icon inside is drawn by a function of the hover and
 * press state, so its colour keeps up with the background.
 */
import type {Ref} from 'react';
import type {GestureResponderEvent, PressableInstance} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {Tooltip} from '@/components/kit/overlays/Tooltip';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {getButtonState} from '@/libs/ui/getButtonState';
import type {ImageAsset} from '@/styles';
import {keepFocus} from './keepFocus';

type ComposerButtonProps = {
    /** Absent while it is being loaded. */
    icon: ImageAsset | undefined;
    /**
     * Serves as both the tooltip and the accessibility label, as the button shows no text.
     */
    label: string;
    onPress: (event?: GestureResponderEvent) => void;
    /** Green while it can be pressed. */
    isPrimary?: boolean;
    /**
     * Also takes away the tooltip, and the green of a primary button.
     */
    isDisabled?: boolean;
    /** Of a button that opens a menu. */
    isExpanded?: boolean;
    id?: string;
    sentryLabel?: string;
    ref?: Ref<PressableInstance>;
};

/** A round button inside the box of a composer. */
export function ComposerButton({icon, label, onPress, isPrimary = false, isDisabled = false, isExpanded, id, sentryLabel, ref}: ComposerButtonProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    // A primary button that is disabled gets false here. It then has the same colours as the
    // others, and the disabled style on top.
    const isGreen = isPrimary && !isDisabled;
    // An open menu would have the tooltip in its way, so `isExpanded` hides it. For a button
    // without a menu it is undefined, which leaves the tooltip alone and sets no `aria-expanded`.
    return (
        <Tooltip text={label} shouldRender={!isExpanded && !isDisabled}>
            <PressableWithoutFeedback
                {...keepFocus}
                ref={ref}
                id={id}
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={label}
                aria-expanded={isExpanded}
                disabled={isDisabled}
                onPress={onPress}
                sentryLabel={sentryLabel}
                style={[styles.chatItemEmojiButton, isGreen && {backgroundColor: theme.buttonSuccessBG}]}
                hoverStyle={{backgroundColor: isGreen ? theme.buttonSuccessHoveredBG : theme.buttonHoveredBG}}
                pressStyle={{backgroundColor: isGreen ? theme.buttonSuccessPressedBG : theme.buttonPressedBG}}
                disabledStyle={styles.buttonOpacityDisabled}
            >
                {({hovered, pressed}) => (
                    <Icon
                        src={icon}
                        fill={isGreen ? theme.buttonSuccessText : StyleUtils.getIconFillColor(getButtonState(hovered, pressed, false, isDisabled))}
                    />
                )}
            </PressableWithoutFeedback>
        </Tooltip>
    );
}
