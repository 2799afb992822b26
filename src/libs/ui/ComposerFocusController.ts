import {isWindowReadyToFocus} from './isWindowReadyToFocus';

export type ComposerInput = {
    focus: () => void;
    isFocused: () => boolean;
    /** A phone gives the keyboard back to a field when a sheet closes. This keeps it from that, once. */
    preventTextInputFocusOnFirstResponderOnce?: () => void;
};

/** The composer at the foot of a chat, or the one in which a message is edited. */
export type ComposerType = 'main' | 'edit';

const composerRef: {current: ComposerInput | null} = {current: null};
const editComposerRef: {current: ComposerInput | null} = {current: null};

/** Reaches the composers from far away. They enter themselves while they are shown. */
export const ComposerFocusController = {
    composerRef,
    editComposerRef,
    isFocused: (): boolean => !!composerRef.current?.isFocused(),
    isEditFocused: (): boolean => !!editComposerRef.current?.isFocused(),
    preventComposerFocusOnFirstResponderOnce: () => composerRef.current?.preventTextInputFocusOnFirstResponderOnce?.(),
    preventEditComposerFocusOnFirstResponderOnce: () => editComposerRef.current?.preventTextInputFocusOnFirstResponderOnce?.(),
};

export async function refocusComposerAfterPreventFirstResponder(composer: ComposerType | undefined): Promise<void> {
    if (composer) {
        await isWindowReadyToFocus();
        (composer === 'main' ? composerRef : editComposerRef).current?.focus();
    }
}
