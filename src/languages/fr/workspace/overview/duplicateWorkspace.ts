import type {TranslationTable} from '../../../types';

export const duplicateWorkspace: TranslationTable['workspace']['duplicateWorkspace'] = {
    title: 'Nommez votre nouvel espace de travail',
    copyName: ({name}) => `${name} (copie)`,
    currency: ({currency}) => `Devise : ${currency}`,
    selectFeatures: 'Choisissez les fonctionnalités à copier',
    whichFeatures: 'Quelles fonctionnalités voulez-vous copier dans votre nouvel espace de travail ?',
    confirmDuplicate: 'Voulez-vous continuer ?',
    members: ({count}) => ({one: `${count} membre`, other: `${count} membres`}),
    reportFields: ({count}) => ({one: `${count} champ de rapport`, other: `${count} champs de rapport`}),
    categories: ({count}) => ({
        one: `${count} catégorie et vos règles de catégorisation automatique`,
        other: `${count} catégories et vos règles de catégorisation automatique`,
    }),
    taxes: ({count}) => ({one: `${count} taxe`, other: `${count} taxes`}),
    rates: ({count}) => ({one: `${count} taux`, other: `${count} taux`}),
    perDiem: ({count}) => ({one: `${count} indemnité journalière`, other: `${count} indemnités journalières`}),
    rules: ({count, rules}) => ({
        one: `${count} règle de l’espace de travail : ${rules}`,
        other: `${count} règles de l’espace de travail : ${rules}`,
    }),
    reimbursementAccount: 'compte de remboursement',
    welcomeNote: 'Merci d’utiliser désormais mon nouvel espace de travail',
    delayedSubmission: 'envoi différé',
    confirmTitle: ({newWorkspaceName = '', totalMembers = 0}) =>
        `Vous êtes sur le point de créer ${newWorkspaceName} et de le partager avec ${totalMembers} membres de l’espace de travail d’origine.`,
    error: 'Une erreur est survenue lors de la duplication de votre nouvel espace de travail. Veuillez réessayer.',
};
