/*
 * Supplies the Dutch title, question and confirm label for discarding changes.
 */
import type {TranslationTable} from '../../types';

export const discardChangesConfirmation: TranslationTable['discardChangesConfirmation'] = {
    title: 'Wijzigingen weggooien?',
    body: 'Weet je zeker dat je je wijzigingen wilt weggooien?',
    confirmText: 'Wijzigingen weggooien',
};
