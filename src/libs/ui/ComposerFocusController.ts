import {startTimer} from '@/common/timers';
import {canUseTouchScreen} from '@/platform/touchScreen';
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

/** The editor that was used last comes before the main composer. */
const focusCallbacks: Partial<Record<ComposerType, () => void>> = {};

/** Reaches the composers from far away. They enter themselves while their screen is in front, so on other screens nothing happens. */
export const ComposerFocusController = {
    composerRef,
    editComposerRef,
    /** Returns what takes this callback away again, and leaves a later one alone. */
    onComposerFocus(callback: () => void, isEditor = false): () => void {
        const type = isEditor ? 'edit' : 'main';
        focusCallbacks[type] = callback;
        return () => {
            if (focusCallbacks[type] === callback) {
                focusCallbacks[type] = undefined;
            }
        };
    },
    focus: (): void => (focusCallbacks.edit ?? focusCallbacks.main)?.(),
    /** For when what had the focus is gone. On a touch screen nobody has asked for the keyboard. */
    takeLostFocus(): void {
        if (!canUseTouchScreen()) {
            composerRef.current?.focus();
        }
    },
    clear(isEditor = false): void {
        focusCallbacks[isEditor ? 'edit' : 'main'] = undefined;
        if (isEditor) {
            editComposerRef.current = null;
        }
    },
    isFocused: (): boolean => !!composerRef.current?.isFocused(),
    isEditFocused: (): boolean => !!editComposerRef.current?.isFocused(),
    preventComposerFocusOnFirstResponderOnce: () => composerRef.current?.preventTextInputFocusOnFirstResponderOnce?.(),
    preventEditComposerFocusOnFirstResponderOnce: () => editComposerRef.current?.preventTextInputFocusOnFirstResponderOnce?.(),
};

/** Gives the chat that is in front by then the focus back. */
export function focusComposerWithDelay(delayMs: number): void {
    startTimer(() => composerRef.current?.focus(), delayMs);
}

export async function refocusComposerAfterPreventFirstResponder(composer: ComposerType | undefined): Promise<void> {
    if (composer) {
        await isWindowReadyToFocus();
        (composer === 'main' ? composerRef : editComposerRef).current?.focus();
    }
}
