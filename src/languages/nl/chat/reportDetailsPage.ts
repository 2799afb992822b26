import type {TranslationTable} from '../../types';

export const reportDetailsPage: TranslationTable['reportDetailsPage'] = {
    generatingPDF: 'Pdf maken',
    deleteFieldConfirmation: 'Weet je zeker dat je dit veld uit het rapport wilt verwijderen?',
};
