/*
 * Holds the French words for the wallet's fees and terms, up to the consent that turns the wallet
 * on. Short labels are plain strings, while amounts, rates and the issuer come in through
 * functions. The longer explanations sit together in longTermsForm. Rates and limits are passed
 * in, but the free services and the three working days are written into the text.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const termsStep: TranslationTable['termsStep'] = {
    filling: 'Ajouter de l’argent',
    agreementName: 'J’accepte la politique de confidentialité et le contrat du portefeuille.',
    // Says the same as agreementName but with links, hence the html tag. The privacy address is
    // fixed in CONST, while the wallet agreement's address comes from the caller.
    agreeToThe: ({walletAgreementUrl}) =>
        html`J’accepte la <a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">politique de confidentialité</a> et le <a href="${walletAgreementUrl}">contrat du portefeuille</a>.`,
    agreeTitle: 'Veuillez lire et accepter les conditions.',
    finish: 'Activer le portefeuille',
    haveReadAndAgree: 'J’ai lu et j’accepte de recevoir les informations par voie électronique.',
    headerTitleRefactor: 'Frais et conditions',
    issuedBy: ({issuer}) => `Émis par ${issuer}`,
    keeping: 'Frais mensuels',
    paying: 'Payer quelqu’un',
    reviewTheFees: 'Voici quelques frais.',
    toBank: 'Virement vers un compte bancaire',
    toDebitCard: 'Transfert vers une carte de débit',
    longTermsForm: {
        // Expects an amount already formatted with its currency, as nothing is formatted here.
        atLeast: ({amount}) => `au moins ${amount}`,
        instant: 'Instantané',
        opening: 'Ouverture du portefeuille',
        openingDetails: 'Ouvrir, garder et fermer le portefeuille est gratuit.',
        sending: 'Payer des amis et être payé(e)',
        sendingDetails: 'Payer quelqu’un avec le portefeuille ou y recevoir de l’argent est gratuit.',
        standard: 'Standard',
        standardDetails: 'Transférer votre solde vers un compte bancaire est gratuit. Il y arrive après trois jours ouvrés.',
        // The percent sign is added here but not to the minimum, so percentage is a bare number
        // and amount needs its currency. With « 1,5 » and « 0,25 $ » it ends « 1,5 % du montant
        // transféré (avec un minimum de 0,25 $) ». The second piece opens with a space to keep the
        // sentences apart.
        electronicFundsInstantDetails: ({percentage, amount}) =>
            'Le transfert de fonds de votre portefeuille Ledgerra vers votre carte de débit associée avec l’option de transfert instantané est payant. Ce transfert aboutit en général en quelques minutes.' +
            ` Les frais s’élèvent à ${percentage} % du montant transféré (avec un minimum de ${amount}).`,
        // Names the bank twice from the same constant, so both mentions change together. Just the
        // insured limit comes from the caller, already formatted.
        fdicInsuranceBancorp: ({amount}) =>
            `Vos fonds peuvent bénéficier de l’assurance de la FDIC. Ils seront détenus par ${CONST.WALLET.PROGRAM_ISSUERS.BANCORP_BANK}, un établissement assuré par la FDIC, ou y seront transférés.` +
            ` Une fois là, vos fonds sont assurés par la FDIC jusqu’à ${amount} en cas de faillite de ${CONST.WALLET.PROGRAM_ISSUERS.BANCORP_BANK}, si certaines conditions d’assurance des dépôts sont remplies et si votre carte est enregistrée. Voir ${CONST.TERMS.FDIC_PREPAID} pour plus de détails.`,
    },
};
