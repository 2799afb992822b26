/*
 * Supplies the Japanese confirmation shown before edits are thrown away.
 */
import type {TranslationTable} from '../../types';

export const discardChangesConfirmation: TranslationTable['discardChangesConfirmation'] = {
    title: '変更を破棄しますか？',
    body: '行った変更を破棄してもよろしいですか？',
    confirmText: '変更を破棄',
};
