/*
 * French texts for closing an account: the warning, the contact method to type as confirmation,
 * and the obstacles to settle first, such as money in the wallet, a debt or a workspace that
 * nobody else can manage.
 */
import type {TranslationTable} from '../../types';

export const closeAccountPage: TranslationTable['closeAccountPage'] = {
    areYouSure: 'Fermer définitivement votre compte ?',
    // The login shown here matters later: enterYourDefaultContactMethod asks for it exactly as it
    // appears above.
    aboutToClose: ({login}) => `Vous êtes sur le point de fermer ${login}.`,
    closeAccount: 'Fermer le compte',
    consequences: 'Cette action est définitive. Vous perdrez vos discussions, vos dépenses et vos espaces de travail.',
    defaultContactMethod: 'Votre adresse e-mail ou numéro de téléphone',
    enterYourDefaultContactMethod: 'Veuillez saisir votre adresse e-mail ou numéro de téléphone tel qu’il figure ci-dessus.',
    offline: 'Un compte ne peut être fermé qu’avec une connexion Internet.',
    reason: 'Pourquoi partez-vous ? (facultatif)',
    // Amounts go in as given, so the caller formats them: '12 €' gives 'Il reste 12 € dans votre
    // portefeuille.'
    inWallet: ({amount}) => `Il reste ${amount} dans votre portefeuille. Veuillez d’abord les transférer sur votre compte bancaire.`,
    onlyYouRun: ({name}) => `Personne d’autre ne peut gérer ${name}. Veuillez d’abord y nommer un autre admin ou supprimer l’espace de travail.`,
    owedByYou: ({amount}) => `Vous devez encore ${amount}.`,
    // The reverse of owedByYou: here the user is the one still to be paid.
    owedToYou: ({amount}) => `On ne vous a pas encore versé ${amount}.`,
    unpaidBill: ({amount}) => `Vous devez encore ${amount} pour votre abonnement.`,
    waitingForYou: ({amount}) => `${amount} vous attendent. Veuillez d’abord ajouter un compte bancaire ou activer votre portefeuille pour les recevoir.`,
};
