import type {RefObject} from 'react';
import {isReadyToFocus} from '@/libs/ui/modalLayers';
import type {ComposerHandle} from './ComposerWithSuggestions';

/** Ties the emoji button to a field: the chosen emoji goes in at once, and the writing goes on when the picker has gone. */
export function useEmojiInsertion(composer: RefObject<ComposerHandle | null>) {
    return {
        onEmojiSelected: (emoji: string) => composer.current?.addEmojiToTextBox(emoji),
        onModalHide: () => {
            isReadyToFocus().then(() => composer.current?.focus());
        },
    };
}
