/*
 * Words the Polish question asked before unsaved changes are thrown away.
 */
import type {TranslationTable} from '../../types';

export const discardChangesConfirmation: TranslationTable['discardChangesConfirmation'] = {
    title: 'Odrzucić zmiany?',
    body: 'Czy na pewno chcesz odrzucić wprowadzone zmiany?',
    confirmText: 'Odrzuć zmiany',
};
