/*
 * Builds the Polish texts around expenses and reports: button labels, errors, and the messages
 * that record payments, approvals, moves and edits. Two small helpers, withComment and endingIn,
 * add optional parts to an amount or a bank account, and joinWords assembles phrases in which a
 * word may be absent. Messages that carry links or mentions go through the html tag, the others
 * are ordinary strings. Entries with several grammatical forms return them all, and the choice by
 * count is made by whoever calls them. Nothing here keeps state, so the entries can be called in
 * any order.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';
import {joinWords} from '../../words';

/**
 * Shape taken by withComment; the amount is required and already formatted, the comment may be
 * left out.
 */
type Comment = {formattedAmount: string; comment?: string};

/**
 * An amount of "10 zł" with the comment "Lunch" becomes "10 zł – Lunch". A missing or empty
 * comment returns the amount alone, so no dash is left at the end.
 */
const withComment = ({formattedAmount, comment}: Comment) => (comment ? `${formattedAmount} – ${comment}` : formattedAmount);
/**
 * The result starts with its own space, so callers must append it directly to the preceding text.
 * "1234" gives " z końcówką 1234", and a missing or empty value gives an empty string.
 */
const endingIn = (lastFour = '') => (lastFour ? ` z końcówką ${lastFour}` : '');

export const iou: TranslationTable['iou'] = {
    addExpense: 'Dodaj wydatek',
    addUnreportedExpense: 'Dodaj wydatek spoza raportu',
    // The workspace name can be absent; the wording then refers to a payment made before the
    // report was moved here.
    adminCanceledPaymentElsewhere: ({workspaceName}) =>
        workspaceName ? `anulowano płatność dokonaną w ${workspaceName}` : 'anulowano płatność dokonaną przed przeniesieniem tego raportu tutaj',
    adminCanceledRequest: 'anulowano płatność',
    amount: 'Kwota',
    // The empty object as default lets this be called without arguments, since destructuring
    // undefined would throw. The amount is handed to joinWords as a separate word because a
    // template literal would print a missing one as "undefined".
    approve: ({formattedAmount} = {}) => joinWords('Zatwierdź', formattedAmount),
    approved: 'Zatwierdzone',
    approvedAmount: (amount) => joinWords('zatwierdzono', amount),
    attendees: 'Uczestnicy',
    // The account ending is added outside joinWords because it brings its own leading space and
    // may be empty. The closing phrase about workspace rules then follows in both cases, which is
    // what sets this text apart from businessBankAccount.
    automaticallyPaidWithBusinessBankAccount: (amount, lastFour) =>
        `${joinWords('zapłacono', amount, 'z firmowego konta bankowego')}${endingIn(lastFour)} zgodnie z regułami przestrzeni roboczej`,
    paidWithLedgerra: (amount) => joinWords('zapłacono', amount, 'przez Ledgerra'),
    automaticallyPaidWithLedgerra: (amount) => joinWords('zapłacono', amount, 'przez Ledgerra zgodnie z regułami przestrzeni roboczej'),
    business: 'Firma',
    businessBankAccount: (amount, lastFour) => `${joinWords('zapłacono', amount, 'z firmowego konta bankowego')}${endingIn(lastFour)}`,
    canceled: 'Płatność anulowana',
    // The || operator also replaces an empty display name, so the brackets at the end are not left
    // blank.
    canceledRequest: (amount, submitterDisplayName) =>
        `${joinWords('anulowano płatność', amount)}, ponieważ nie została odebrana w terminie (${submitterDisplayName || 'osoba przesyłająca'})`,
    card: 'Karta',
    cash: 'Gotówka',
    changeApprover: {
        title: 'Zmień osobę zatwierdzającą',
        subtitle: 'Jak chcesz zmienić osobę zatwierdzającą ten raport?',
        // The link lands inside an href attribute, so the whole sentence is built with the html
        // tag and not as a plain string.
        description: ({workflowSettingLink}) =>
            html`Możesz także na stałe zmienić osobę zatwierdzającą dla wszystkich raportów w swoich <a href="${workflowSettingLink}">ustawieniach przepływu pracy</a>.`,
        // Only the account ID is written into the mention element; the name to show is not part of
        // this text.
        changedApproverMessage: (managerID) => html`zmieniono zatwierdzającego na <mention-user accountID="${managerID}"/>`,
        actions: {
            addApprover: 'Dodaj osobę zatwierdzającą',
            addApproverSubtitle: 'Poproś jeszcze jedną osobę o zatwierdzenie tego raportu.',
            bypassApprovers: 'Pomiń osoby zatwierdzające',
            bypassApproversSubtitle: 'Zatwierdź raport jako ostatnia osoba i pomiń wszystkich, którzy jeszcze tego nie zrobili.',
        },
        addApprover: {
            subtitle: 'Wybierz dodatkową osobę zatwierdzającą dla tego raportu.',
        },
    },
    changePolicyEducational: {
        reCategorize: 'Sprawdź kategorie swoich wydatków: w nowej przestrzeni roboczej mogą być inne.',
        workflows: 'Od teraz raport podlega procesowi zatwierdzania nowej przestrzeni roboczej.',
    },
    changedTheExpense: 'zmieniono wydatek',
    chooseWorkspace: 'Wybierz przestrzeń roboczą',
    createExpense: 'Utwórz wydatek',
    date: 'Data',
    defaultRate: 'Stawka domyślna',
    // The plural sentence shows no number, so the same wording "te wydatki" fits 2 as well as 5,
    // and no separate many form is needed.
    deleteConfirmation: () => ({one: 'Czy na pewno chcesz usunąć ten wydatek?', other: 'Czy na pewno chcesz usunąć te wydatki?'}),
    deleteExpense: () => ({one: 'Usuń wydatek', other: 'Usuń wydatki'}),
    deleteReport: 'Usuń raport',
    deleteReportConfirmation: 'Czy na pewno chcesz usunąć ten raport?',
    // The outer test drops the brackets when both amount and merchant are missing. With "10 zł"
    // and "Kino" the result is "usunięto wydatek (10 zł – Kino)"; with the amount alone it is
    // "usunięto wydatek (10 zł)".
    deletedTransaction: ({amount, merchant}) =>
        `usunięto wydatek${amount || merchant ? ` (${merchant ? withComment({formattedAmount: amount, comment: merchant}) : amount})` : ''}`,
    // The details object goes straight to withComment, so the split amount is followed by a dash
    // and the comment only if there is one.
    didSplitAmount: (details) => `podzielono ${withComment(details)}`,
    done: 'Gotowe',
    // The flag decides which step the duplicates are said to hold up: approval once the expenses
    // are submitted, submission before that.
    duplicateTransaction: (isSubmitted) =>
        isSubmitted
            ? 'Znaleźliśmy wydatki, które mogą być duplikatami. Sprawdź je, aby umożliwić zatwierdzenie.'
            : 'Znaleźliśmy wydatki, które mogą być duplikatami. Sprawdź je, aby umożliwić przesłanie.',
    error: {
        endDateBeforeStartDate: 'Data zakończenia nie może być wcześniejsza niż data rozpoczęcia.',
        endDateSameAsStartDate: 'Data zakończenia nie może być taka sama jak data rozpoczęcia.',
        genericCreateFailureMessage: 'Nieoczekiwany błąd podczas przesyłania tego wydatku. Spróbuj ponownie później.',
        genericDeleteFailureMessage: 'Nieoczekiwany błąd podczas usuwania tego wydatku. Spróbuj ponownie później.',
        genericEditFailureMessage: 'Nieoczekiwany błąd podczas edytowania tego wydatku. Spróbuj ponownie później.',
        genericHoldExpenseFailureMessage: 'Nieoczekiwany błąd podczas wstrzymywania tego wydatku. Spróbuj ponownie później.',
        genericLumireadFailureMessage: 'Skanowanie paragonu nie powiodło się. Wprowadź szczegóły ręcznie.',
        genericMergeFailureMessage: 'Nieoczekiwany błąd podczas scalania tych wydatków. Spróbuj ponownie później.',
        genericMoveFailureMessage: 'Nieoczekiwany błąd podczas przenoszenia tego wydatku. Spróbuj ponownie później.',
        genericRejectExpenseFailureMessage: 'Nieoczekiwany błąd podczas odrzucania tego wydatku. Spróbuj ponownie później.',
        genericUnholdExpenseFailureMessage: 'Nieoczekiwany błąd podczas wznawiania tego wydatku. Spróbuj ponownie później.',
        invalidAmount: 'Zanim przejdziesz dalej, wprowadź prawidłową kwotę.',
        invalidCategoryLength: 'Nazwa kategorii jest za długa. Skróć ją lub wybierz inną kategorię.',
        invalidIntegerAmount: 'Zanim przejdziesz dalej, wprowadź kwotę w pełnych jednostkach.',
        invalidMerchant: 'Wprowadź prawidłowego sprzedawcę.',
        invalidQuantity: 'Wprowadź prawidłową ilość.',
        invalidSubrateLength: 'Wymagana jest co najmniej jedna stawka składowa.',
        invalidTagLength: 'Nazwa tagu jest za długa. Skróć ją lub wybierz inny tag.',
        invalidTaxAmount: ({amount}) => `Maksymalna kwota podatku to ${amount}.`,
        noParticipantSelected: 'Wybierz uczestnika.',
        other: 'Nieoczekiwany błąd. Spróbuj ponownie później.',
        quantityGreaterThanZero: 'Ilość musi być większa od zera.',
        receiptDeleteFailureError: 'Nieoczekiwany błąd podczas usuwania tego paragonu. Spróbuj ponownie później.',
        receiptFailureMessageShort: 'Wystąpił błąd podczas przesyłania paragonu.',
    },
    expense: 'Wydatek',
    expenseAmount: (details) => withComment(details),
    // Both counts default to 0, so a caller may leave out either one. A count of 0 adds nothing to
    // the status.
    expenseCountWithStatus: ({scanningReceipts = 0, pendingReceipts = 0}) => {
        // A comparison that fails leaves false in the array, and filter(Boolean) removes it;
        // otherwise join would print the word "false".
        const statuses = [scanningReceipts > 0 && `${scanningReceipts} skanowanie`, pendingReceipts > 0 && `${pendingReceipts} w toku`].filter(Boolean);
        // The leading space and the brackets belong to the status itself, so an empty status
        // leaves the expense count untouched.
        const status = statuses.length ? ` (${statuses.join(', ')})` : '';
        // Five expenses with scanningReceipts 2 and pendingReceipts 1 give "5 wydatków (2
        // skanowanie, 1 w toku)". The many form serves numbers such as 5, while other serves 2 to
        // 4, as in "3 wydatki"; the status is the same in each form.
        return {one: `1 wydatek${status}`, other: (count) => `${count} wydatki${status}`, many: (count) => `${count} wydatków${status}`};
    },
    fieldPending: 'Oczekuje...',
    // Polish needs three forms here: "1 godzina", "3 godziny" and "5 godzin". The last two are
    // functions because the number is part of the sentence.
    firstDayText: () => ({
        one: 'Pierwszy dzień: 1 godzina',
        other: (count) => `Pierwszy dzień: ${count} godziny`,
        many: (count) => `Pierwszy dzień: ${count} godzin`,
    }),
    headsUp: 'Uwaga!',
    heldExpense: 'wstrzymano ten wydatek',
    holdEducationalTitle: 'Co daje wstrzymanie?',
    holdIsLeftBehind: 'Wstrzymane wydatki zostają, gdy reszta raportu jest zatwierdzana lub opłacana.',
    individual: 'Osoba prywatna',
    invalidDomainError: 'Wprowadzono nieprawidłową domenę. Aby kontynuować, wprowadź prawidłową.',
    // Without the last digits the label is simply "Konto firmowe", as endingIn then returns an
    // empty string.
    invoiceBusinessBank: (lastFour) => `Konto firmowe${endingIn(lastFour)}`,
    invoicePersonalBank: (lastFour) => `Konto osobiste${endingIn(lastFour)}`,
    // The && guard adds the number sign only when there is an ID. Without it, a missing ID would
    // show up as "#undefined".
    invoiceReportName: ({linkedReportID}) => joinWords('Raport faktury', linkedReportID && `#${linkedReportID}`),
    // Uses the same three forms as firstDayText, so a change to the hour wording belongs in both.
    lastDayText: () => ({
        one: 'Ostatni dzień: 1 godzina',
        other: (count) => `Ostatni dzień: ${count} godziny`,
        many: (count) => `Ostatni dzień: ${count} godzin`,
    }),
    leftReport: {
        held: ({expense}) => html`pominięto wstrzymany wydatek: ${expense}`,
        moved: ({expense}) => html`przeniesiono z tego raportu: ${expense}`,
        // This is a fragment, not a sentence: the leading space and the brackets let it follow
        // directly after another text, such as the one from moved.
        nowIn: ({reportUrl, reportName}) => html` (teraz w <a href="${reportUrl}">${reportName}</a>)`,
        rejected: ({expense}) => html`odrzucono wydatek: ${expense}`,
    },
    // The ending "(a)" covers both genders, because a Polish past tense verb depends on the gender
    // of the person and only the name is known here.
    managerApproved: ({manager}) => joinWords(manager, 'zatwierdził(a)'),
    managerApprovedAmount: ({manager, amount}) => joinWords(manager, 'zatwierdził(a)', amount),
    moveExpenses: () => ({one: 'Przenieś wydatek', other: 'Przenieś wydatki'}),
    moveExpensesError:
        'Nie możesz przenosić wydatków do raportów w innych obszarach roboczych, ponieważ stawki diety mogą się różnić między obszarami roboczymi.',
    // Hiding the old report's address removes just the first link. The link to the new parent
    // report stays in both versions, so newParentReportUrl and toPolicyName are needed either way.
    movedAction: ({shouldHideMovedReportUrl, movedReportUrl, newParentReportUrl, toPolicyName}) =>
        shouldHideMovedReportUrl
            ? html`przeniósł ten raport do przestrzeni roboczej <a href="${newParentReportUrl}">${toPolicyName}</a>`
            : html`przeniósł ten <a href="${movedReportUrl}">raport</a> do przestrzeni roboczej <a href="${newParentReportUrl}">${toPolicyName}</a>`,
    // A workspace name takes precedence: the target is then described as the chat with that
    // workspace, and reportName is ignored. Only without it is the report name shown, in Polish
    // quotation marks.
    movedFromPersonalSpace: ({workspaceName, reportName}) =>
        joinWords('przeniesiono wydatek z przestrzeni osobistej do', workspaceName ? `czatu z ${workspaceName}` : `„${reportName}”`),
    // The whole phrase with its quotation marks hangs on reportName, so a missing name does not
    // leave empty quotes behind.
    movedFromReport: ({reportName}) => joinWords('przeniesiono wydatek', reportName && `z raportu „${reportName}”`),
    movedToPersonalSpace: 'przeniesiono ten wydatek do Twojej przestrzeni osobistej',
    // A link needs a visible label, so without a report name the text falls back to a plain
    // sentence and the address is not used.
    movedTransactionFrom: ({reportUrl, reportName}) =>
        reportName ? html`przeniesiono ten wydatek z <a href="${reportUrl}">${reportName}</a>` : 'przeniesiono ten wydatek',
    // Mirrors movedTransactionFrom with "do" in place of "z"; without a report name both give the
    // same sentence, which states no direction.
    movedTransactionTo: ({reportUrl, reportName}) =>
        reportName ? html`przeniesiono ten wydatek do <a href="${reportUrl}">${reportName}</a>` : 'przeniesiono ten wydatek',
    // Here the link text is fixed, so unlike the two entries above no fallback for a missing name
    // is needed.
    movedUnreportedTransaction: ({reportUrl}) => html`przeniesiono ten wydatek z Twojej <a href="${reportUrl}">przestrzeni osobistej</a>`,
    name: 'Nazwa',
    newReport: 'Nowy raport',
    paidElsewhere: (amount) => joinWords('oznaczono', amount, 'jako opłacone'),
    // Payment buttons can be labelled before an amount is known, hence the default object, as in
    // approve.
    payElsewhere: ({formattedAmount} = {}) => joinWords('Oznacz', formattedAmount, 'jako opłacone'),
    // The policy name comes last, after "przez"; the amount stands between the verb and that
    // phrase.
    payWithPolicy: ({policyName, formattedAmount}) => joinWords('Zapłać', formattedAmount, 'przez', policyName),
    payerOwes: ({payer}) => joinWords('Do zapłaty przez:', payer),
    // The arguments come as amount and then payer, but the sentence starts with the payer. Both
    // may be strings, so the compiler would not notice if a caller swapped them.
    payerOwesAmount: (amount, payer) => joinWords(payer, 'ma do zapłaty', amount),
    payerPaid: ({payer}) => joinWords(payer, 'zapłacił(a)'),
    payerPaidAmount: (amount, payer) => joinWords(payer, 'zapłacił(a)', amount),
    payerSettled: (amount) => joinWords('zapłacono', amount),
    // The request to add a bank account is a second sentence, so the full stop is attached outside
    // joinWords, directly after the amount.
    payerSettledWithMissingBankAccount: (amount) => `${joinWords('zapłacono', amount)}. Dodaj konto bankowe, aby otrzymać płatność.`,
    payerSpent: ({payer}) => joinWords(payer, 'wydał(a)'),
    // Takes amount before payer, as payerOwesAmount and payerPaidAmount do, although the payer is
    // printed first.
    payerSpentAmount: (amount, payer) => joinWords(payer, 'wydał(a)', amount),
    pending: 'Oczekujące',
    pendingMatch: 'Oczekuje na dopasowanie',
    percent: 'Procent',
    publicDomainError: 'Wprowadzono domenę publiczną. Aby kontynuować, wprowadź domenę prywatną.',
    qty: 'Ilość',
    rates: 'Stawki',
    receiptMissingDetails: 'Na paragonie brakuje szczegółów',
    // Neither form shows a number, so "paragonów" can stand for any plural.
    receiptScanning: () => ({one: 'Skanowanie paragonu...', other: 'Skanowanie paragonów...'}),
    receiptScanningFailed: 'Skanowanie paragonu nie powiodło się. Wprowadź szczegóły ręcznie.',
    receiptStatusTitle: 'Skanowanie...',
    reject: {
        reportActions: {
            markedAsResolved: 'oznaczono powód odrzucenia jako rozwiązany',
            rejectedExpense: 'odrzucono ten wydatek',
        },
    },
    removeThisExpense: 'Usuń ten wydatek',
    // Begins with the field and has no verb, so it only makes sense after a verb supplied by the
    // caller. setTheRequest and updatedTheRequest are fragments of the same kind.
    removedTheRequest: ({valueName, oldValueToDisplay}) => `pole „${valueName}” (wcześniej ${oldValueToDisplay})`,
    // A missing or empty connection name is replaced by the general "systemu księgowego", in the
    // case that "do" requires.
    reopenExportedReportConfirmation: ({connectionName}) =>
        `Ten raport został już wyeksportowany do ${connectionName || 'systemu księgowego'}. Wprowadzone teraz zmiany nie będą tam widoczne. Czy mimo to chcesz go ponownie otworzyć?`,
    reopenReport: 'Otwórz raport ponownie',
    routedDueToDEW: ({to}) => `raport przekazany do ${to} z powodu niestandardowego procesu zatwierdzania`,
    selectUnreportedExpense: 'Wybierz co najmniej jeden wydatek, który chcesz dodać do raportu.',
    // Unlike setTheRequest, this one carries its own verb and also states the amount that follows
    // from the new distance.
    setTheDistanceMerchant: ({translatedChangedField, newMerchant, newAmountToDisplay}) =>
        `ustawiono pole „${translatedChangedField}” na ${newMerchant}, przez co kwota wynosi ${newAmountToDisplay}`,
    // For the field "Opis" and the value "Lunch" the fragment is "pole „Opis” na Lunch".
    setTheRequest: ({valueName, newValueToDisplay}) => `pole „${valueName}” na ${newValueToDisplay}`,
    // The two versions differ in more than the amount: with one the user pays "jako firma",
    // without one "z konta firmowego". That is why a condition picks a whole sentence and
    // joinWords is not used.
    settleBusiness: ({formattedAmount} = {}) => (formattedAmount ? `Zapłać ${formattedAmount} jako firma` : 'Zapłać z konta firmowego'),
    // Reports a completed payment, while settleBusiness above labels the button that starts one;
    // the account ending is again appended with its own space.
    settleInvoiceBusiness: (amount, lastFour) => `${joinWords('zapłacono', amount, 'z konta firmowego')}${endingIn(lastFour)}`,
    settleInvoicePersonal: (amount, lastFour) => `${joinWords('zapłacono', amount, 'z konta osobistego')}${endingIn(lastFour)}`,
    // Follows the same pattern as settleBusiness, so a wording change in one normally concerns the
    // other too.
    settlePersonal: ({formattedAmount} = {}) => (formattedAmount ? `Zapłać ${formattedAmount} jako osoba prywatna` : 'Zapłać z konta osobistego'),
    // The phrase stays correct with or without the amount in the middle, so a single joinWords
    // call covers both cases.
    settleWallet: ({formattedAmount} = {}) => joinWords('Zapłać', formattedAmount, 'z portfela'),
    settledLedgerra: 'Opłacone',
    split: 'Podziel',
    splitDone: 'Podzielone',
    splitByDate: 'Podziel według daty',
    // The dates are inserted as given and the count is not derived from them, so the caller must
    // pass a count that matches the range, such as 3 for the 1st to the 3rd.
    splitDateRange: ({startDate, endDate, count}) => `${startDate} do ${endDate} (${count} dni)`,
    splitDates: 'Podziel na daty',
    splitExpenseOfCard: 'Żadna część nie może przekraczać kwoty zapłaconej kartą.',
    splitExpenseOneMoreSplit: 'Dodaj co najmniej jeszcze jedną część.',
    splitExpenseZeroAmount: 'Kwota każdej części musi być różna od zera.',
    submitsTo: ({name}) => `Przesyła do: ${name}`,
    taxRate: 'Stawka podatku',
    // The dash is tied to the comment, so a name made of the amount alone does not end in one.
    threadExpenseReportName: ({formattedAmount, comment}) => joinWords(formattedAmount, comment && `– ${comment}`),
    // The amount is the difference from the original expense, not the new total: parts adding up
    // to 120 against an original of 100 call for 20 here.
    totalAmountGreaterThanOriginal: ({amount}) => `Łączna kwota jest o ${amount} większa niż pierwotny wydatek.`,
    // Expects the difference without a minus sign, since "mniejsza" already gives the direction.
    totalAmountLessThanOriginal: ({amount}) => `Łączna kwota jest o ${amount} mniejsza niż pierwotny wydatek.`,
    trackDistance: 'Zarejestruj dystans',
    trackedAmount: (details) => `zarejestrowano ${withComment(details)}`,
    // The adjective changes along with the noun: "1 pełny dzień", "3 pełne dni", "5 pełnych dni".
    // Although "dni" is shared by the last two, the many form is still required.
    tripLengthText: () => ({one: 'Podróż: 1 pełny dzień', other: (count) => `Podróż: ${count} pełne dni`, many: (count) => `Podróż: ${count} pełnych dni`}),
    // Uses the same fallback as reopenExportedReportConfirmation, but asks about withdrawing the
    // approval.
    unapproveWithIntegrationWarning: ({accountingIntegration}) =>
        `Ten raport został już wyeksportowany do ${accountingIntegration || 'systemu księgowego'}. Wprowadzone teraz zmiany nie będą tam widoczne. Czy mimo to chcesz cofnąć jego zatwierdzenie?`,
    unheldExpense: 'wznowiono ten wydatek',
    unholdWhenReady: 'Wznów je, gdy wszystko będzie jasne.',
    unreportedTransaction: ({reportUrl}) => html`przeniesiono ten wydatek do Twojej <a href="${reportUrl}">przestrzeni osobistej</a>`,
    // Old and new values stand side by side for both the field and the amount, so four display
    // values are needed; each is inserted as received.
    updatedTheDistanceMerchant: ({translatedChangedField, newMerchant, oldMerchant, newAmountToDisplay, oldAmountToDisplay}) =>
        `zmieniono pole „${translatedChangedField}” na ${newMerchant} (wcześniej ${oldMerchant}), przez co kwota zmieniła się na ${newAmountToDisplay} (wcześniej ${oldAmountToDisplay})`,
    // With the field "Opis", new value "Kino" and old value "Lunch" this gives "pole „Opis” na
    // Kino (wcześniej Lunch)".
    updatedTheRequest: ({valueName, newValueToDisplay, oldValueToDisplay}) => `pole „${valueName}” na ${newValueToDisplay} (wcześniej ${oldValueToDisplay})`,
    // An empty or missing name becomes "osoba przesyłająca", which fits the same singular verb
    // "musi".
    waitingOnBankAccount: ({submitterDisplayName}) =>
        `rozpoczęto płatność, ale ${submitterDisplayName || 'osoba przesyłająca'} musi jeszcze dodać konto bankowe`,
    // Differs from waitingOnBankAccount in what the submitter still has to do: enable the wallet,
    // not add an account.
    waitingOnEnabledWallet: ({submitterDisplayName}) =>
        `rozpoczęto płatność, ale ${submitterDisplayName || 'osoba przesyłająca'} musi jeszcze włączyć swój portfel Ledgerra`,
    whatIsHoldExplain: 'Wstrzymaj wydatek, aby poprosić o więcej szczegółów przed jego zatwierdzeniem lub opłaceniem.',
    hold: 'Wstrzymaj',
    unhold: 'Wznów',
    // Returns both forms without a number, so one label serves a single expense and a selection of
    // several.
    holdExpense: () => ({one: 'Wstrzymaj wydatek', other: 'Wstrzymaj wydatki'}),
    markAsCash: 'Oznacz jako gotówkę',
    markAsResolved: 'Oznacz jako rozwiązane',
    reviewDuplicates: 'Sprawdź duplikaty',
    viewDetails: 'Pokaż szczegóły',
    editSplits: 'Edytuj podział',
    changeWorkspace: 'Zmień przestrzeń roboczą',
    expenseOnHold: 'Ten wydatek został wstrzymany. Sprawdź w komentarzach, co dalej.',
    expensesOnHold: 'Wszystkie wydatki zostały wstrzymane. Sprawdź w komentarzach, co dalej.',
    receiptScanInProgressDescription: 'Paragon jest skanowany. Wróć później lub wprowadź szczegóły teraz.',
    transactionPendingDescription: 'To obciążenie karty jest w toku. Zaksięgowanie może potrwać kilka dni.',
    pendingMatchWithCreditCardDescription: 'Ten paragon czeka na obciążenie karty. Jeśli go nie ma, oznacz paragon jako gotówkę.',
};
