/*
 * Asks for confirmation before edits are thrown away; the question and the button use the same
 * words.
 */
import type {TranslationTable} from '../../types';

export const discardChangesConfirmation: TranslationTable['discardChangesConfirmation'] = {
    title: 'Descartar alterações?',
    body: 'Tem certeza de que deseja descartar as alterações que você fez?',
    confirmText: 'Descartar alterações',
};
