/*
 * German wording for the fees and terms of a wallet and the consent needed to activate it. The top
 * level holds headings, consent sentences and short fee labels, and longTermsForm explains the
 * fees at length. The bank's name, the privacy link and the deposit insurance reference come from
 * CONST, while amounts, the percentage, the issuer and the agreement URL are passed in by the
 * caller.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const termsStep: TranslationTable['termsStep'] = {
    filling: 'Geld einzahlen',
    agreementName: 'Ich stimme der Datenschutzerklärung und der Wallet-Vereinbarung zu.',
    // The privacy URL is fixed in CONST, but the URL of the wallet agreement is an argument.
    // agreementName says the same without links, so both have to go on naming the same two
    // documents.
    agreeToThe: ({walletAgreementUrl}) =>
        html`Ich stimme der <a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">Datenschutzerklärung</a> und der <a href="${walletAgreementUrl}">Wallet-Vereinbarung</a> zu.`,
    agreeTitle: 'Bitte lies die Bedingungen und stimme ihnen zu.',
    finish: 'Wallet aktivieren',
    haveReadAndAgree: 'Ich habe die elektronischen Mitteilungen gelesen und bin mit ihrem Erhalt einverstanden.',
    headerTitleRefactor: 'Gebühren und Bedingungen',
    issuedBy: ({issuer}) => `Ausgestellt von ${issuer}`,
    keeping: 'Monatliche Gebühr',
    paying: 'Jemandem Geld senden',
    reviewTheFees: 'Sieh dir einige Gebühren an.',
    toBank: 'Überweisung auf ein Bankkonto',
    toDebitCard: 'Überweisung auf eine Debitkarte',
    longTermsForm: {
        // The amount must arrive with its currency, since only "mindestens" is added.
        atLeast: ({amount}) => `mindestens ${amount}`,
        instant: 'Sofort',
        opening: 'Wallet eröffnen',
        openingDetails: 'Es kostet nichts, die Wallet zu eröffnen, zu behalten oder zu schließen.',
        sending: 'Freunden Geld senden und welches erhalten',
        sendingDetails: 'Es kostet nichts, jemandem mit der Wallet Geld zu senden oder welches darin zu erhalten.',
        standard: 'Standard',
        standardDetails: 'Es kostet nichts, dein Guthaben auf ein Bankkonto zu überweisen. Es kommt dort nach drei Werktagen an.',
        // Nothing here formats numbers, so a German decimal comma has to come from the caller:
        // "1,5" and "0,25 €" end as "1,5 % des überwiesenen Betrags (mindestens 0,25 €)". The
        // second literal begins with a space that keeps the sentences apart.
        electronicFundsInstantDetails: ({percentage, amount}) =>
            'Für die Überweisung von deiner Ledgerra Wallet auf deine verknüpfte Debitkarte mit der Option zur Sofortüberweisung fällt eine Gebühr an. Diese Überweisung ist normalerweise innerhalb weniger Minuten abgeschlossen.' +
            ` Die Gebühr beträgt ${percentage} % des überwiesenen Betrags (mindestens ${amount}).`,
        // The bank's name appears twice and is read from the same constant both times, so the text
        // cannot name two different banks. The amount is the upper limit of the insurance, not the
        // user's balance.
        fdicInsuranceBancorp: ({amount}) =>
            `Dein Guthaben kann durch die FDIC versichert werden. Es wird bei der ${CONST.WALLET.PROGRAM_ISSUERS.BANCORP_BANK}, einem FDIC-versicherten Institut, gehalten oder dorthin übertragen.` +
            ` Dort ist es bis zu ${amount} durch die FDIC versichert, falls die ${CONST.WALLET.PROGRAM_ISSUERS.BANCORP_BANK} ausfällt, sofern bestimmte Anforderungen der Einlagensicherung erfüllt sind und deine Karte registriert ist. Einzelheiten findest du unter ${CONST.TERMS.FDIC_PREPAID}.`,
    },
};
