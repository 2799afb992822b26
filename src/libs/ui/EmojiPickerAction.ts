import type {Emoji} from '@/libs/text/EmojiUtils';
import type {ComposerType} from './ComposerFocusController';
import type {AnchorOrigin, AnchorView} from './calculateAnchorPosition';

/** Gets the emoji as it was shown, in the user's skin tone. */
export type OnEmojiSelected = (emojiCode: string, emoji: Emoji, preferredSkinTone: number) => void;

export type ShowEmojiPickerOptions = {
    onEmojiSelected?: OnEmojiSelected;
    onWillShow?: () => void;
    onModalHide?: () => void;
    emojiPopoverAnchor?: {readonly current: AnchorView | null};
    anchorOrigin?: AnchorOrigin;
    /** Who opens it, for `isActive`. */
    id?: string;
    /** Is marked in the grid. */
    activeEmoji?: string;
    composerToRefocusOnClose?: ComposerType;
};

export type EmojiPickerHandle = {
    showEmojiPicker: (options: ShowEmojiPickerOptions) => void;
    hideEmojiPicker: () => void;
    isEmojiPickerVisible: () => boolean;
    isActive: (id: string) => boolean;
    clearActive: () => void;
    resetEmojiPopoverAnchor: () => void;
};

/** Set by the one emoji picker of the app while it is mounted. */
export const emojiPickerRef: {current: EmojiPickerHandle | null} = {current: null};

/** The picker comes after the first screen. Whoever is quicker gets it then. */
let awaited: ShowEmojiPickerOptions | undefined;

export function takeAwaitedOpening(): ShowEmojiPickerOptions | undefined {
    const options = awaited;
    awaited = undefined;
    return options;
}

export const EmojiPickerAction: EmojiPickerHandle = {
    showEmojiPicker: (options) => {
        awaited = emojiPickerRef.current ? undefined : options;
        emojiPickerRef.current?.showEmojiPicker(options);
    },
    hideEmojiPicker: () => {
        awaited = undefined;
        emojiPickerRef.current?.hideEmojiPicker();
    },
    isEmojiPickerVisible: () => emojiPickerRef.current?.isEmojiPickerVisible() ?? false,
    isActive: (id) => emojiPickerRef.current?.isActive(id) ?? false,
    clearActive: () => emojiPickerRef.current?.clearActive(),
    resetEmojiPopoverAnchor: () => emojiPickerRef.current?.resetEmojiPopoverAnchor(),
};
