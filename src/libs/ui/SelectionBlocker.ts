import {setTextSelectionBlocked} from '@/platform/textSelection';

/** Rows call `block` when a press with a finger begins, and `unblock` when it ends. */
export const SelectionBlocker = {
    block: (): void => setTextSelectionBlocked(true),
    unblock: (): void => setTextSelectionBlocked(false),
    /** For a single element that is dragged, such as a slider. */
    blockElement: (element: unknown): void => setTextSelectionBlocked(true, element),
    unblockElement: (element: unknown): void => setTextSelectionBlocked(false, element),
};
