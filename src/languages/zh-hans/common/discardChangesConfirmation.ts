/*
 * Asks for confirmation before unsaved changes are thrown away.
 */
import type {TranslationTable} from '../../types';

export const discardChangesConfirmation: TranslationTable['discardChangesConfirmation'] = {
    title: '放弃更改？',
    body: '您确定要放弃所做的更改吗？',
    confirmText: '放弃更改',
};
