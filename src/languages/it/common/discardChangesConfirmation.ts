/*
 * Asks in Italian whether to drop unsaved changes, and labels the confirming button.
 */
import type {TranslationTable} from '../../types';

export const discardChangesConfirmation: TranslationTable['discardChangesConfirmation'] = {
    title: 'Scartare le modifiche?',
    body: 'Vuoi davvero scartare le modifiche che hai fatto?',
    confirmText: 'Scarta modifiche',
};
