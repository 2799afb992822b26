/*
 * Dutch wording for the fees and terms that are accepted before a wallet is switched on. Short
 * labels sit at the top level, while longTermsForm holds the full explanations of the fees and of
 * deposit insurance. Amounts, rates and the issuer arrive as arguments and are printed as given,
 * so rounding and currency signs have to be dealt with beforehand.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const termsStep: TranslationTable['termsStep'] = {
    filling: 'Geld toevoegen',
    agreementName: 'Ik ga akkoord met het privacybeleid en de walletovereenkomst.',
    // The two links have different sources: the privacy address is read from CONST, the wallet
    // agreement is passed in. agreementName carries the same sentence without markup.
    agreeToThe: ({walletAgreementUrl}) =>
        html`Ik ga akkoord met het <a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">privacybeleid</a> en de <a href="${walletAgreementUrl}">walletovereenkomst</a>.`,
    agreeTitle: 'Lees de voorwaarden en ga akkoord.',
    finish: 'Wallet inschakelen',
    haveReadAndAgree: 'Ik heb dit gelezen en ga akkoord met het ontvangen van elektronische mededelingen.',
    headerTitleRefactor: 'Kosten en voorwaarden',
    issuedBy: ({issuer}) => `Uitgegeven door ${issuer}`,
    keeping: 'Maandelijkse kosten',
    paying: 'Iemand betalen',
    reviewTheFees: 'Bekijk enkele kosten.',
    toBank: 'Overboeken naar een bankrekening',
    toDebitCard: 'Overboeken naar een debitcard',
    longTermsForm: {
        atLeast: ({amount}) => `minstens ${amount}`,
        instant: 'Direct',
        opening: 'De wallet openen',
        openingDetails: 'Het openen, aanhouden en sluiten van de wallet kost niets.',
        sending: 'Vrienden betalen en betaald worden',
        sendingDetails: 'Iemand betalen met de wallet of er geld in ontvangen kost niets.',
        standard: 'Standaard',
        standardDetails: 'Je saldo overboeken naar een bankrekening kost niets. Het komt daar na drie werkdagen aan.',
        // The percent sign is part of the text, the currency sign is not: 1.5 and "$0.25" give
        // "1.5%" and "een minimumvergoeding van $0.25". The space that opens the second string
        // keeps the two sentences apart.
        electronicFundsInstantDetails: ({percentage, amount}) =>
            'Er zijn kosten verbonden aan het overmaken van geld van je Ledgerra Wallet naar je gekoppelde debitcard met de optie voor directe overboeking. Deze overboeking wordt meestal binnen enkele minuten voltooid.' +
            ` De vergoeding is ${percentage}% van het over te maken bedrag (met een minimumvergoeding van ${amount}).`,
        // The bank's name is read from CONST in both places, so the two mentions cannot drift
        // apart.
        fdicInsuranceBancorp: ({amount}) =>
            `Uw tegoeden komen in aanmerking voor FDIC-verzekering. Uw tegoeden worden aangehouden bij of overgemaakt naar ${CONST.WALLET.PROGRAM_ISSUERS.BANCORP_BANK}, een door de FDIC verzekerde instelling.` +
            ` Eenmaal daar zijn je tegoeden verzekerd tot ${amount} door de FDIC in het geval dat ${CONST.WALLET.PROGRAM_ISSUERS.BANCORP_BANK} failliet gaat, mits aan specifieke vereisten voor depositoverzekering is voldaan en je kaart geregistreerd is. Zie ${CONST.TERMS.FDIC_PREPAID} voor details.`,
    },
};
