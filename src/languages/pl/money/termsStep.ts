/*
 * Sets out in Polish the fees and terms a user accepts before turning on a wallet. The short texts
 * label the fees and the consents, while the nested long form explains them in full sentences.
 * Amounts, percentages and the issuer come from the caller, whereas the bank name and the privacy
 * link come from CONST.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const termsStep: TranslationTable['termsStep'] = {
    filling: 'Dodawanie pieniędzy',
    agreementName: 'Akceptuję politykę prywatności i umowę portfela.',
    // Only the wallet agreement's address is passed in; the privacy policy link is the same for
    // every call.
    agreeToThe: ({walletAgreementUrl}) =>
        html`Akceptuję <a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">politykę prywatności</a> i <a href="${walletAgreementUrl}">umowę portfela</a>.`,
    agreeTitle: 'Przeczytaj i zaakceptuj warunki.',
    finish: 'Włącz portfel',
    haveReadAndAgree: 'Zgadzam się na otrzymywanie informacji w formie elektronicznej po zapoznaniu się z nimi.',
    headerTitleRefactor: 'Opłaty i warunki',
    issuedBy: ({issuer}) => `Wydawca: ${issuer}`,
    keeping: 'Opłata miesięczna',
    paying: 'Płacenie komuś',
    reviewTheFees: 'Sprawdź niektóre opłaty.',
    toBank: 'Przelew na konto bankowe',
    toDebitCard: 'Przelew na kartę debetową',
    longTermsForm: {
        // amount is inserted as text, so the caller adds the currency.
        atLeast: ({amount}) => `co najmniej ${amount}`,
        instant: 'Natychmiastowy',
        opening: 'Otwarcie portfela',
        openingDetails: 'Otwarcie, prowadzenie i zamknięcie portfela jest bezpłatne.',
        sending: 'Płacenie znajomym i otrzymywanie płatności',
        sendingDetails: 'Płacenie z portfela i otrzymywanie na niego pieniędzy jest bezpłatne.',
        standard: 'Standardowy',
        standardDetails: 'Przelew salda na konto bankowe jest bezpłatny. Dociera po trzech dniach roboczych.',
        // The text adds the percent sign, so 1.5 with „$0.25” gives „Opłata wynosi 1.5% kwoty
        // przelewu (z minimalną opłatą $0.25)”. The second piece starts with a space because plain
        // concatenation would otherwise run the two sentences together.
        electronicFundsInstantDetails: ({percentage, amount}) =>
            'Przy korzystaniu z opcji natychmiastowego przelewu z portfela Ledgerra na powiązaną kartę debetową pobierana jest opłata. Ten przelew zazwyczaj zostaje zrealizowany w ciągu kilku minut.' +
            ` Opłata wynosi ${percentage}% kwoty przelewu (z minimalną opłatą ${amount}).`,
        // amount is the insured limit, already formatted. The bank is named twice from one
        // constant, so both mentions stay the same.
        fdicInsuranceBancorp: ({amount}) =>
            `Twoje środki kwalifikują się do ubezpieczenia FDIC. Twoje środki będą przechowywane w ${CONST.WALLET.PROGRAM_ISSUERS.BANCORP_BANK}, instytucji objętej ubezpieczeniem FDIC, lub zostaną do niej przetransferowane.` +
            ` Gdy już tam będą, Twoje środki są ubezpieczone do kwoty ${amount} przez FDIC na wypadek, gdyby ${CONST.WALLET.PROGRAM_ISSUERS.BANCORP_BANK} upadł, o ile spełnione są określone wymogi dotyczące ubezpieczenia depozytów i Twoja karta jest zarejestrowana. Szczegóły znajdziesz w ${CONST.TERMS.FDIC_PREPAID}.`,
    },
};
