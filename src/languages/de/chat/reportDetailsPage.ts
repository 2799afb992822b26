import type {TranslationTable} from '../../types';

export const reportDetailsPage: TranslationTable['reportDetailsPage'] = {
    generatingPDF: 'PDF wird erstellt',
    deleteFieldConfirmation: 'Möchtest du dieses Feld wirklich aus dem Bericht löschen?',
};
