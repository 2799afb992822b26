/*
 * Supplies the Simplified Chinese texts for notes that only their writer sees.
 */
import type {TranslationTable} from '../../types';

export const privateNotes: TranslationTable['privateNotes'] = {
    title: '私人备注',
    explanation: '在此处记录有关此聊天的备注。只有您可以看到。',
    myNote: '您的备注',
    error: {
        genericFailureMessage: '无法保存私人备注。',
    },
};
