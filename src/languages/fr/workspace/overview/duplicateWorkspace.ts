import type {TranslationTable} from '../../../types';

export const duplicateWorkspace: TranslationTable['workspace']['duplicateWorkspace'] = {
    title: 'Nommez votre nouvel espace de travail',
    copyName: ({name}) => `${name} (copie)`,
    selectFeatures: 'Choisissez les fonctionnalités à copier',
    whichFeatures: 'Quelles fonctionnalités voulez-vous copier dans votre nouvel espace de travail ?',
    confirmDuplicate: 'Voulez-vous continuer ?',
    categories: 'catégories et vos règles de catégorisation automatique',
    reimbursementAccount: 'compte de remboursement',
    welcomeNote: 'Merci d’utiliser désormais mon nouvel espace de travail',
    delayedSubmission: 'envoi différé',
    confirmTitle: ({newWorkspaceName = '', totalMembers = 0}) =>
        `Vous êtes sur le point de créer ${newWorkspaceName} et de le partager avec ${totalMembers} membres de l’espace de travail d’origine.`,
    error: 'Une erreur est survenue lors de la duplication de votre nouvel espace de travail. Veuillez réessayer.',
};
