import type {TranslationTable} from '../../types';

export const reportDetailsPage: TranslationTable['reportDetailsPage'] = {
    generatingPDF: 'PDF を作成中',
    deleteFieldConfirmation: 'このフィールドをレポートから削除してもよろしいですか？',
};
