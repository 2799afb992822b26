/*
 * Title and explanation for importing contacts; the explanation reads on from the title.
 */
import type {TranslationTable} from '../../types';

export const contact: TranslationTable['contact'] = {
    importContactsExplanation: '以更快找到您认识的人。',
    importContactsTitle: '导入您的联系人',
};
