import type {TranslationTable} from '../../types';

export const reportDetailsPage: TranslationTable['reportDetailsPage'] = {
    generatingPDF: 'Création du PDF',
    deleteFieldConfirmation: 'Voulez-vous vraiment supprimer ce champ du rapport ?',
};
