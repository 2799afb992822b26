import {useRef} from 'react';
import {ComposerFocusController, type ComposerType, refocusComposerAfterPreventFirstResponder} from '@/libs/ui/ComposerFocusController';

function getFocusedComposer(): ComposerType | undefined {
    if (ComposerFocusController.isFocused()) {
        return 'main';
    }
    return ComposerFocusController.isEditFocused() ? 'edit' : undefined;
}

/** Gives the keyboard back to the composer that had it when the menu opened. */
export function useRestoreInputFocus() {
    const composer = useRef<ComposerType>(undefined);
    return {
        rememberFocus: () => {
            composer.current = getFocusedComposer();
        },
        restoreFocus: () => refocusComposerAfterPreventFirstResponder(composer.current),
    };
}
