/*
 * Supplies the Japanese texts for a report's PDF and field deletion.
 */
import type {TranslationTable} from '../../types';

export const reportDetailsPage: TranslationTable['reportDetailsPage'] = {
    generatingPDF: 'レポートの PDF',
    deleteFieldConfirmation: 'このフィールドをレポートから削除してもよろしいですか？',
};
