/*
 * Supplies the Italian texts for a wallet's fees, terms and final activation. Short labels come
 * first, and longTermsForm holds the longer explanations of each fee. Amounts, the percentage and
 * the issuer arrive as arguments, while the privacy address, the bank's name and the FDIC
 * reference come from CONST. Nothing is calculated or formatted here, so callers must pass amounts
 * ready to read, currency included.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const termsStep: TranslationTable['termsStep'] = {
    filling: 'Aggiungere denaro',
    agreementName: "Accetto l'informativa sulla privacy e l'accordo sul portafoglio.",
    // Says the same as agreementName but with links, so the two must change together. The privacy
    // address is shared, while the wallet agreement's address has to come from the caller.
    agreeToThe: ({walletAgreementUrl}) =>
        html`Accetto l'<a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">informativa sulla privacy</a> e l'<a href="${walletAgreementUrl}">accordo sul portafoglio</a>.`,
    agreeTitle: 'Leggi e accetta i termini.',
    finish: 'Attiva portafoglio',
    haveReadAndAgree: 'Ho letto e accetto di ricevere le informative in formato elettronico.',
    headerTitleRefactor: 'Commissioni e termini',
    // With "Abc" this reads "Emesso da Abc".
    issuedBy: ({issuer}) => `Emesso da ${issuer}`,
    keeping: 'Canone mensile',
    paying: 'Pagare qualcuno',
    reviewTheFees: "Dai un'occhiata ad alcune commissioni.",
    toBank: 'Trasferire a un conto bancario',
    toDebitCard: 'Trasferire a una carta di debito',
    longTermsForm: {
        // Marks a lower limit: "1 €" gives "almeno 1 €".
        atLeast: ({amount}) => `almeno ${amount}`,
        instant: 'Immediato',
        opening: 'Aprire il portafoglio',
        openingDetails: 'Aprire, tenere e chiudere il portafoglio è gratuito.',
        sending: 'Pagare gli amici e farsi pagare',
        sendingDetails: 'Pagare qualcuno con il portafoglio e riceverci denaro è gratuito.',
        standard: 'Standard',
        standardDetails: 'Trasferire il saldo a un conto bancario è gratuito. Arriva dopo tre giorni lavorativi.',
        // Here amount is the smallest fee, not the sum transferred. The percent sign is already in
        // the text, so 2 and "1 €" read as 2% with a minimum of 1 €.
        electronicFundsInstantDetails: ({percentage, amount}) =>
            `È prevista una commissione per trasferire fondi dal tuo Ledgerra Wallet alla carta di debito collegata con il trasferimento immediato, che di solito si completa in pochi minuti. La commissione è pari al ${percentage}% dell'importo trasferito (con un minimo di ${amount}).`,
        // Here amount is the insurance ceiling. The second string opens with a space because the
        // two are joined directly, and without it the sentences would run together.
        fdicInsuranceBancorp: ({amount}) =>
            `I tuoi fondi possono beneficiare dell'assicurazione FDIC. Saranno custoditi presso ${CONST.WALLET.PROGRAM_ISSUERS.BANCORP_BANK}, un istituto assicurato dalla FDIC, o trasferiti lì.` +
            ` Una volta lì, i tuoi fondi sono assicurati dalla FDIC fino a ${amount} in caso di fallimento di ${CONST.WALLET.PROGRAM_ISSUERS.BANCORP_BANK}, se sono soddisfatti specifici requisiti di assicurazione dei depositi e la tua carta è registrata. Per i dettagli vedi ${CONST.TERMS.FDIC_PREPAID}.`,
    },
};
