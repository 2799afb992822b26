/*
 * Asks in French for confirmation before unsaved changes are dropped, with its button label.
 */
import type {TranslationTable} from '../../types';

export const discardChangesConfirmation: TranslationTable['discardChangesConfirmation'] = {
    title: 'Abandonner les modifications ?',
    body: 'Voulez-vous vraiment abandonner vos modifications ?',
    confirmText: 'Abandonner',
};
