/*
 * Draws a button with an icon alone, named by a tooltip whose text is also its accessibility
 * label. The icon may be given as a function, which receives the hover and press state of the
 * pressable, so that its colour can follow the background worked out here from the same state. On
 * mouse down, before the click arrives, `keepFocus` settles what becomes of the present focus. The
 * component holds no state of its own: the caller says when the work is done.
 */
import type {MouseEvent, ReactNode, Ref} from 'react';
import {type PressableInstance, View} from 'react-native';
import {CONST} from '@/CONST';
import {Tooltip} from '@/components/kit/overlays/Tooltip';
import {type PressableState, PressableWithoutFeedback, type PressHandler} from '@/components/kit/wrappers/Pressable';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {DomUtils} from '@/libs/ui/DomUtils';
import {getButtonState} from '@/libs/ui/getButtonState';
import {StyleVariables} from '@/styles';

export type BaseMiniContextMenuItemProps = {
    /** Shown over the button, and read in its place. */
    tooltipText: string;
    onPress: PressHandler;
    /** The icon. */
    children: ReactNode | ((state: PressableState) => ReactNode);
    /** The button has done its work and shows it for a while. */
    isDelayButtonStateComplete?: boolean;
    /** A click leaves the keyboard where people write. */
    shouldPreventDefaultFocusOnPress?: boolean;
    disabled?: boolean;
    sentryLabel?: string;
    ref?: Ref<PressableInstance>;
};

const RIGHT_BUTTON = 2;
const WRITING_FIELDS = 'input, textarea, [contenteditable="true"]';

/** One icon of the compact menu that a message shows under the pointer. */
export function BaseMiniContextMenuItem({
    tooltipText,
    onPress,
    children,
    isDelayButtonStateComplete = true,
    shouldPreventDefaultFocusOnPress = true,
    disabled = false,
    sentryLabel,
    ref,
}: BaseMiniContextMenuItemProps) {
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();

    // The browser moves the focus on mouse down, so cancelling that event keeps the cursor in its
    // field, while the click that follows still fires. With a textarea focused, a left press
    // (button 0) is cancelled and a right press (button 2) is not.
    const keepFocus = (event: MouseEvent) => {
        const focused = DomUtils.getActiveElement();
        if (!(focused instanceof HTMLElement)) {
            return;
        }
        // Focus on anything but a writing field is dropped, whichever mouse button is down and
        // whatever `shouldPreventDefaultFocusOnPress` says.
        if (!focused.matches(WRITING_FIELDS)) {
            focused.blur();
        } else if (event.button !== RIGHT_BUTTON && shouldPreventDefaultFocusOnPress) {
            event.preventDefault();
        }
    };

    return (
        <Tooltip text={tooltipText}>
            <PressableWithoutFeedback
                ref={ref}
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={tooltipText}
                disabled={disabled}
                onPress={onPress}
                onMouseDown={keepFocus}
                sentryLabel={sentryLabel}
                style={({hovered, pressed}) => [
                    styles.reportActionContextMenuMiniButton,
                    StyleUtils.getButtonBackgroundColorStyle(getButtonState(hovered, pressed, isDelayButtonStateComplete)),
                    isDelayButtonStateComplete && styles.cursorDefault,
                ]}
            >
                {(state) => (
                    <View style={[StyleUtils.getWidthAndHeightStyle(StyleVariables.iconSizeNormal), styles.alignItemsCenter, styles.justifyContentCenter]}>
                        {typeof children === 'function' ? children(state) : children}
                    </View>
                )}
            </PressableWithoutFeedback>
        </Tooltip>
    );
}
