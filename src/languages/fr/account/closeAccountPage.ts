import type {TranslationTable} from '../../types';

export const closeAccountPage: TranslationTable['closeAccountPage'] = {
    areYouSure: 'Fermer définitivement votre compte ?',
    aboutToClose: ({login}) => `Vous êtes sur le point de fermer ${login}.`,
    closeAccount: 'Fermer le compte',
    consequences: 'Cette action est définitive. Vous perdrez vos discussions, vos dépenses et vos espaces de travail.',
    defaultContactMethod: 'Votre adresse e-mail ou numéro de téléphone',
    enterYourDefaultContactMethod: 'Veuillez saisir votre adresse e-mail ou numéro de téléphone tel qu’il figure ci-dessus.',
    offline: 'Un compte ne peut être fermé qu’avec une connexion Internet.',
    reason: 'Pourquoi partez-vous ? (facultatif)',
};
