/*
 * Supplies the Simplified Chinese texts for a report's PDF and for deleting a field.
 */
import type {TranslationTable} from '../../types';

export const reportDetailsPage: TranslationTable['reportDetailsPage'] = {
    generatingPDF: '报表 PDF',
    deleteFieldConfirmation: '您确定要从报表中删除此字段吗？',
};
