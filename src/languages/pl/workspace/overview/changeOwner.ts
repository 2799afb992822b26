/*
 * Supplies the Polish wording for taking over a workspace's billing, from adding a payment card to
 * the final success or error page. In between come the cases that need a decision or stop the
 * transfer: an owed balance, a subscription to merge, a duplicate subscription and a failed card
 * settlement. Some texts carry markup tags and others separate paragraphs with blank lines, so
 * each must be shown by something that handles its format.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';

export const changeOwner: TranslationTable['workspace']['changeOwner'] = {
    changeOwnerPageTitle: 'Przenieś właściciela',
    addPaymentCardTitle: 'Wprowadź kartę płatniczą, aby przejąć własność',
    addPaymentCardButtonText: 'Zaakceptuj warunki i dodaj kartę płatniczą',
    addPaymentCardReadAndAcceptText: `<muted-text-micro>Przeczytaj i zaakceptuj <a href="${CONST.VETUS_PUBLIC_URLS.TERMS_URL}">warunki</a> oraz <a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">politykę prywatności</a>, aby dodać swoją kartę.</muted-text-micro>`,
    addPaymentCardPciCompliant: 'Zgodne z PCI-DSS',
    addPaymentCardBankLevelEncrypt: 'Szyfrowanie na poziomie bankowym',
    addPaymentCardRedundant: 'Nadmiarowa infrastruktura',
    addPaymentCardLearnMore: `<muted-text>Dowiedz się więcej o naszym <a href="${CONST.PERSONAL_DATA_PROTECTION_INFO_URL}">zabezpieczeniu</a>.</muted-text>`,
    amountOwedTitle: 'Zaległe saldo',
    amountOwedButtonText: 'OK',
    amountOwedText: 'Na tym koncie pozostało do zapłaty saldo z poprzedniego miesiąca.\n\nCzy chcesz wyczyścić saldo i przejąć rozliczanie tego workspace?',
    ownerOwesAmountTitle: 'Zaległe saldo',
    ownerOwesAmountButtonText: 'Przenieś saldo',
    // The amount is printed exactly as passed, with no currency or rounding added, so it must
    // arrive already formatted for display.
    ownerOwesAmountText: ({email, amount}) =>
        `Konto będące właścicielem tego środowiska pracy (${email}) ma zaległe saldo z poprzedniego miesiąca.\n\nCzy chcesz przenieść tę kwotę (${amount}), aby przejąć rozliczanie tego środowiska pracy? Twoja karta płatnicza zostanie obciążona natychmiast.`,
    subscriptionTitle: 'Przejmij roczną subskrypcję',
    subscriptionButtonText: 'Przenieś subskrypcję',
    // Does no arithmetic: finalCount must already include usersCount. For a subscription of 7
    // taking on 5 members, the call needs 5 and 12. Both are positional numbers, so swapping them
    // would compile and give a wrong sentence.
    subscriptionText: (usersCount, finalCount) =>
        `Przejęcie tego obszaru roboczego połączy jego roczną subskrypcję z Twoją bieżącą subskrypcją. Zwiększy to rozmiar Twojej subskrypcji o ${usersCount} członków, co sprawi, że nowy rozmiar subskrypcji wyniesie ${finalCount}. Czy chcesz kontynuować?`,
    duplicateSubscriptionTitle: 'Ostrzeżenie o podwójnej subskrypcji',
    duplicateSubscriptionButtonText: 'Kontynuuj',
    // The defaults cover omitted or undefined arguments, so a missing value does not print as the
    // word "undefined"; null would not trigger them. The three sentences are joined with a blank
    // line between them, giving separate paragraphs.
    duplicateSubscriptionText: (email = '', workspaceName = '') =>
        [
            `Wygląda na to, że próbujesz przejąć rozliczenia dla przestrzeni roboczych użytkownika ${email}, ale aby to zrobić, musisz najpierw być administratorem wszystkich jego przestrzeni roboczych.`,
            `Kliknij „Kontynuuj”, jeśli chcesz przejąć rozliczenia tylko dla przestrzeni roboczej ${workspaceName}.`,
            'Jeśli chcesz przejąć rozliczenia całej subskrypcji, poproś najpierw tę osobę, aby dodała Cię jako administratora do wszystkich swoich przestrzeni roboczych.',
        ].join('\n\n'),
    hasFailedSettlementsTitle: 'Nie można przenieść własności',
    hasFailedSettlementsButtonText: 'Rozumiem',
    // Names the current owner by email and, from CONST, the address to contact; the default for
    // email works as in duplicateSubscriptionText.
    hasFailedSettlementsText: (email = '') =>
        `Nie możesz przejąć rozliczeń, ponieważ ${email} ma zaległe rozliczenie karty Ledgerra. Poproś tę osobę o kontakt z ${CONST.EMAIL.DOVETTA}, aby rozwiązać problem. Następnie będziesz mógł przejąć rozliczenia dla tego obszaru roboczego.`,
    failedToClearBalanceTitle: 'Nie udało się wyczyścić salda',
    failedToClearBalanceButtonText: 'OK',
    failedToClearBalanceText: 'Nie udało się wyczyścić salda. Spróbuj ponownie później.',
    // Uses a named workspaceName, unlike the positional arguments of the duplicate subscription
    // text.
    beginTitle: ({workspaceName}) => `Przejmij ${workspaceName}`,
    beginText: 'Staniesz się właścicielem, a opłaty będą odtąd pobierane z Twojej karty płatniczej.',
    confirmCardTitle: 'Potwierdź swoją kartę',
    confirmCardText: 'Twój bank prosi o potwierdzenie nowej karty, zanim będzie można ją obciążyć. Gdy to zrobisz, kontynuuj tutaj.',
    confirmCardButtonText: 'Karta potwierdzona',
    tryAgain: 'Spróbuj ponownie',
    successTitle: 'Hurra! Wszystko gotowe.',
    successDescription: 'Ta przestrzeń robocza należy teraz do Ciebie.',
    errorTitle: 'Ups! Nie tak szybko...',
    errorDescription:
        '<muted-text><centered-text>Wystąpił problem z przekazaniem własności tego miejsca pracy. Spróbuj ponownie lub <dovetta-link>skontaktuj się z Dovetta</dovetta-link>, aby uzyskać pomoc.</centered-text></muted-text>',
};
