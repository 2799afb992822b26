/*
 * Supplies the French texts for taking over the ownership and billing of a workspace: entering a
 * payment card, clearing obstacles, confirming the card with the bank, and the final success or
 * failure. Obstacles such as an unpaid balance or a duplicate subscription come as three entries
 * with a common prefix, ending in Title, Text and ButtonText, and the three must stay together.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';

/**
 * Entries with tags are plain strings that insert nothing but CONST values, while the functions
 * that insert arguments contain no tags. Keeping the two apart means that an email or a workspace
 * name never ends up inside markup.
 */
export const changeOwner: TranslationTable['workspace']['changeOwner'] = {
    changeOwnerPageTitle: 'Transférer la propriété',
    addPaymentCardTitle: 'Saisissez votre carte de paiement pour transférer la propriété',
    addPaymentCardButtonText: 'Accepter les conditions et ajouter la carte',
    addPaymentCardReadAndAcceptText: `<muted-text-micro>Lisez et acceptez les <a href="${CONST.VETUS_PUBLIC_URLS.TERMS_URL}">conditions</a> et la politique de <a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">confidentialité</a> pour ajouter votre carte.</muted-text-micro>`,
    addPaymentCardPciCompliant: 'Conforme à la norme PCI-DSS',
    addPaymentCardBankLevelEncrypt: 'Chiffrement de niveau bancaire',
    addPaymentCardRedundant: 'Infrastructure redondante',
    addPaymentCardLearnMore: `<muted-text>En savoir plus sur notre <a href="${CONST.PERSONAL_DATA_PROTECTION_INFO_URL}">sécurité</a>.</muted-text>`,
    amountOwedTitle: 'Solde à régler',
    amountOwedButtonText: 'OK',
    amountOwedText:
        'Ce compte a un solde à régler d’un mois précédent.\n\nVoulez-vous régler ce solde et prendre en charge la facturation de cet espace de travail ?',
    ownerOwesAmountTitle: 'Solde à régler',
    ownerOwesAmountButtonText: 'Transférer le solde',
    // Concerns a debt of the current owner, unlike amountOwedText, which speaks of the account
    // itself. The amount is inserted as given, so it has to arrive formatted with its currency.
    ownerOwesAmountText: ({email, amount}) =>
        `Le compte propriétaire de cet espace de travail (${email}) a un solde à régler d’un mois précédent.\n\nVoulez-vous transférer ce montant (${amount}) pour prendre en charge la facturation de cet espace de travail ? Votre carte de paiement sera débitée immédiatement.`,
    subscriptionTitle: 'Reprendre l’abonnement annuel',
    subscriptionButtonText: 'Transférer l’abonnement',
    // Nothing is added up here: usersCount is the increase and finalCount the total after the
    // merge. Taking over 5 members with 10 of one’s own calls for 5 and 15.
    subscriptionText: (usersCount, finalCount) =>
        `Si vous reprenez cet espace de travail, son abonnement annuel sera fusionné avec votre abonnement actuel. Votre abonnement augmentera de ${usersCount} membres et passera à ${finalCount}. Voulez-vous continuer ?`,
    duplicateSubscriptionTitle: 'Abonnement en double',
    duplicateSubscriptionButtonText: 'Continuer',
    // Joins three paragraphs with a blank line between them. The defaults keep the word
    // "undefined" out of the text when an argument is omitted; they do not apply to null.
    duplicateSubscriptionText: (email = '', workspaceName = '') =>
        [
            `Il semble que vous vouliez prendre en charge la facturation des espaces de travail de ${email}. Pour cela, vous devez d’abord être admin de tous ces espaces de travail.`,
            `Cliquez sur « Continuer » si vous voulez seulement prendre en charge la facturation de l’espace de travail ${workspaceName}.`,
            'Si vous voulez prendre en charge la facturation de tout l’abonnement, demandez d’abord à son propriétaire de vous ajouter comme admin de tous ses espaces de travail.',
        ].join('\n\n'),
    hasFailedSettlementsTitle: 'Impossible de transférer la propriété',
    hasFailedSettlementsButtonText: 'Compris',
    // This obstacle offers no way to continue: the late settlement has to be resolved first. The
    // email falls back as above.
    hasFailedSettlementsText: (email = '') =>
        `Vous ne pouvez pas prendre en charge la facturation, car ${email} a un règlement de carte Ledgerra en retard. Demandez à cette personne de contacter ${CONST.EMAIL.DOVETTA} pour régler le problème. Vous pourrez ensuite prendre en charge la facturation de cet espace de travail.`,
    failedToClearBalanceTitle: 'Échec du règlement du solde',
    failedToClearBalanceButtonText: 'OK',
    failedToClearBalanceText: 'Nous n’avons pas pu régler le solde. Veuillez réessayer plus tard.',
    // Takes an object, unlike the two functions above it, which take positional arguments.
    beginTitle: ({workspaceName}) => `Reprendre ${workspaceName}`,
    beginText: 'Vous en devenez propriétaire, et ses frais sont désormais prélevés sur votre carte de paiement.',
    confirmCardTitle: 'Confirmez votre carte',
    confirmCardText: 'Votre banque vous demande de confirmer la nouvelle carte avant qu’elle puisse être débitée. Continuez ici une fois que c’est fait.',
    confirmCardButtonText: 'C’est fait',
    tryAgain: 'Réessayer',
    successTitle: 'Hourra ! Tout est prêt.',
    successDescription: 'Vous êtes maintenant propriétaire de cet espace de travail.',
    errorTitle: 'Propriété non transférée',
    errorDescription:
        '<muted-text><centered-text>Un problème est survenu lors du transfert de la propriété de cet espace de travail. Réessayez, ou <dovetta-link>contactez Dovetta</dovetta-link> pour obtenir de l’aide.</centered-text></muted-text>',
};
