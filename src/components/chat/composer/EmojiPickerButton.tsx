/*
 * Opens and closes the emoji picker from a button in the composer. The picker is not part of this
 * component but is reached through `EmojiPickerAction`, so whether it is open is asked there and
 * not kept in state. The button lends its ref as the anchor and passes the callbacks along on
 * opening.
 */
import {useEffect, useRef} from 'react';
import type {GestureResponderEvent, PressableInstance} from 'react-native';
import {CONST} from '@/CONST';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {Actions, useActionSheetState} from '@/hooks/overlays/useActionSheetState';
import {EmojiPickerAction, type OnEmojiSelected} from '@/libs/ui/EmojiPickerAction';
import {ComposerButton} from './ComposerButton';

const ICONS = ['Emoji'] as const;
const {ANCHOR_ORIGIN_HORIZONTAL, ANCHOR_ORIGIN_VERTICAL} = CONST.MODAL;

type EmojiPickerButtonProps = {
    onEmojiSelected: OnEmojiSelected;
    onModalHide?: () => void;
    /** After the picker was opened or closed. */
    onPress?: (event?: GestureResponderEvent) => void;
    /**
     * Handed to the picker on opening, to go with the callbacks of this button.
     */
    emojiPickerID?: string;
    shiftVertical?: number;
    isDisabled?: boolean;
};

export function EmojiPickerButton({onEmojiSelected, onModalHide, onPress, emojiPickerID = '', shiftVertical = 0, isDisabled}: EmojiPickerButtonProps) {
    const {translate} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const isScreenFocused = useIsScreenFocused();
    const {transitionActionSheetState} = useActionSheetState();
    const button = useRef<PressableInstance>(null);

    // The effect does nothing at first: the function it returns is the cleanup. It runs when the
    // button goes away, so that the picker does not keep an anchor that no longer exists.
    useEffect(() => EmojiPickerAction.resetEmojiPopoverAnchor, []);

    const toggle = (event?: GestureResponderEvent) => {
        // A press that arrives while another screen is in front has no effect, and `onPress` is
        // not called either.
        if (!isScreenFocused) {
            return;
        }
        transitionActionSheetState({type: Actions.CLOSE_KEYBOARD});
        // Asked at the moment of the press, since the picker can also be closed from elsewhere
        // without this button hearing of it.
        if (EmojiPickerAction.isEmojiPickerVisible()) {
            EmojiPickerAction.hideEmojiPicker();
        } else {
            const anchorOrigin = {horizontal: ANCHOR_ORIGIN_HORIZONTAL.RIGHT, vertical: ANCHOR_ORIGIN_VERTICAL.BOTTOM, shiftVertical};
            // The ref itself is passed, not its current element.
            EmojiPickerAction.showEmojiPicker({onModalHide, onEmojiSelected, emojiPopoverAnchor: button, anchorOrigin, id: emojiPickerID});
        }
        onPress?.(event);
    };

    return (
        <ComposerButton
            ref={button}
            id={CONST.EMOJI_PICKER_BUTTON_NATIVE_ID}
            icon={icons.Emoji}
            label={translate('reportActionCompose.emoji')}
            isDisabled={isDisabled}
            onPress={toggle}
            sentryLabel={CONST.SENTRY_LABEL.EMOJI_PICKER.BUTTON}
        />
    );
}
