import type {TranslationTable} from '../../types';

export const duplicateReview: TranslationTable['duplicateReview'] = {
    intro: 'Il s’agit peut-être du même achat. Gardez une seule de ces dépenses, ou gardez-les toutes si elles sont différentes.',
    someAreSettled: 'Il s’agit peut-être du même achat. Celles qui sont déjà approuvées ou payées ne peuvent plus être modifiées.',
    keepAll: 'Tout garder',
    questions: {
        merchant: 'Quel commerçant voulez-vous garder ?',
        category: 'Quelle catégorie voulez-vous garder ?',
        tag: 'Quel tag voulez-vous garder ?',
        description: 'Quelle description voulez-vous garder ?',
        taxCode: 'Quel taux de taxe voulez-vous garder ?',
        billable: 'Cette dépense est-elle facturable ?',
        reimbursable: 'Cette dépense est-elle remboursable ?',
    },
    confirmMerge: 'Cette dépense sera gardée et ses doublons seront supprimés.',
    confirmResolve: 'Cette dépense sera gardée. Ses doublons seront suspendus pour que la personne qui les a soumis les supprime.',
};
