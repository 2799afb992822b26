/*
 * Supplies the French texts for connecting a bank account to a workspace, resuming or restarting
 * the setup, and disconnecting the account. Two currency situations have separate wording: one
 * offers a switch to USD, the other says that the currency is not supported and links to a list.
 * Texts with markup go through the html template tag; the one with the link is built once on
 * import, since its address comes from CONST.
 */
import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

/** Setting up the bank account of a workspace. */
export const bankAccount: TranslationTable['workspace']['bankAccount'] = {
    accountDescriptionWithCards:
        'Ce compte bancaire servira à émettre des cartes d’entreprise, à rembourser des dépenses, à encaisser des factures et à en payer.',
    allSet: 'Tout est prêt !',
    almostDone: 'Presque terminé...',
    areYouSure: 'Voulez-vous vraiment continuer ?',
    chooseAnExisting: 'Choisissez un compte bancaire existant pour payer les dépenses, ou ajoutez-en un nouveau.',
    clearProgress: 'Si vous recommencez, tout ce que vous avez déjà saisi sera effacé.',
    connectBankAccountNote: 'Connectez un compte professionnel. Les comptes personnels ne peuvent pas servir aux paiements d’un espace de travail.',
    continueWithSetup: 'Continuer la configuration',
    disconnectBankAccount: 'Déconnecter le compte bancaire',
    // As a tagged template, this hands html the fixed markup and bankName as separate arguments,
    // so the tag can tell the inserted name from the surrounding tags. Turning it into an ordinary
    // template string would merge them before html could act. It is evaluated anew on each call,
    // and the result is whatever html returns.
    disconnectYourBankAccount: (bankName) =>
        html`Déconnectez votre compte bancaire <strong>${bankName}</strong>. Les transactions en cours de ce compte aboutiront quand même.`,
    finishInChat: 'Terminer dans la discussion',
    letsFinishInChat: 'Terminons dans la discussion !',
    oneMoreThing: 'Encore une chose !',
    startOver: 'Recommencer',
    streamlinePayments: 'Simplifiez les paiements',
    updateCurrencyPrompt: 'Votre espace de travail utilise une autre devise que l’USD. Pour continuer, choisissez l’USD ci-dessous.',
    updateDetails: 'Mettre à jour les informations',
    updateToUSD: 'Passer à l’USD',
    updateWorkspaceCurrency: 'Changer la devise de l’espace de travail',
    workspaceCurrency: 'Devise de l’espace de travail',
    workspaceCurrencyNotSupported: 'Devise de l’espace de travail non prise en charge',
    yesDisconnectMyBankAccount: 'Oui, déconnecter mon compte bancaire',
    yesStartOver: 'Oui, recommencer',
    youAreAlmostDone:
        'Vous avez presque terminé la configuration de votre compte bancaire, grâce auquel vous pourrez émettre des cartes d’entreprise, rembourser des dépenses, encaisser des factures et en payer.',
    yourWorkspace: html`Votre espace de travail utilise une devise que nous ne prenons pas encore en charge ici. Consultez la <a href="${CONST.CONNECT_A_BUSINESS_BANK_ACCOUNT_HELP_URL}">liste des devises prises en charge</a>.`,
};
