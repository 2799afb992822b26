import type {TranslationTable} from '../../types';

export const closeAccountPage: TranslationTable['closeAccountPage'] = {
    areYouSure: 'Fermer définitivement votre compte ?',
    aboutToClose: ({login}) => `Vous êtes sur le point de fermer ${login}.`,
    closeAccount: 'Fermer le compte',
    consequences: 'Cette action est définitive. Vous perdrez vos discussions, vos dépenses et vos espaces de travail.',
    defaultContactMethod: 'Votre méthode de contact par défaut',
    enterYourDefaultContactMethod: 'Veuillez saisir votre méthode de contact par défaut pour fermer votre compte.',
    offline: 'Un compte ne peut être fermé qu’avec une connexion Internet.',
    reason: 'Pourquoi partez-vous ? (facultatif)',
};
