/*
 * German texts for confirming that edits are dropped; title and button share the same wording.
 */
import type {TranslationTable} from '../../types';

export const discardChangesConfirmation: TranslationTable['discardChangesConfirmation'] = {
    title: 'Änderungen verwerfen?',
    body: 'Möchtest du deine Änderungen wirklich verwerfen?',
    confirmText: 'Änderungen verwerfen',
};
