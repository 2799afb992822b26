/*
 * Opens the emoji picker for a message and passes the choice back through onPicked. The opening is
 * wrapped in a callback for interceptAnonymousUser, so it is that function which decides whether
 * the picker is shown.
 */
import {CONST} from '@/CONST';
import {interceptAnonymousUser} from '@/libs/actions/Session';
import type {Emoji} from '@/libs/text/EmojiUtils';
import type {AnchorOrigin, AnchorView} from '@/libs/ui/calculateAnchorPosition';
import {EmojiPickerAction} from '@/libs/ui/EmojiPickerAction';

const {ANCHOR_ORIGIN_HORIZONTAL: HORIZONTAL, ANCHOR_ORIGIN_VERTICAL: VERTICAL} = CONST.MODAL;

export const BELOW_BUTTON: AnchorOrigin = {horizontal: HORIZONTAL.LEFT, vertical: VERTICAL.TOP, shiftVertical: 4};

type Opening = {
    reportActionID: string;
    /**
     * Wrapped as the current value of a ref-like object, so a null anchor reaches the picker as an
     * empty ref.
     */
    anchor: AnchorView | null;
    anchorOrigin?: AnchorOrigin;
    onPicked: (emoji: Emoji, skinTone: number) => void;
    setIsEmojiPickerActive?: (isActive: boolean) => void;
};

/** Lets the user pick any emoji as a reaction to a message. */
export function openReactionPicker({reportActionID, anchor, anchorOrigin, onPicked, setIsEmojiPickerActive}: Opening): void {
    interceptAnonymousUser(() =>
        EmojiPickerAction.showEmojiPicker({
            id: reportActionID,
            emojiPopoverAnchor: {current: anchor},
            anchorOrigin,
            // The code is dropped because the emoji object goes along, and the receiver can derive
            // the code from it and the tone.
            onEmojiSelected: (_code, emoji, skinTone) => onPicked(emoji, skinTone),
            onWillShow: () => setIsEmojiPickerActive?.(true),
            onModalHide: () => setIsEmojiPickerActive?.(false),
        }),
    );
}
