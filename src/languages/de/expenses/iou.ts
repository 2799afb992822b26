/*
 * Supplies the German wording for an expense's whole course: creating, splitting, holding,
 * approving, paying and moving it between reports. Fixed labels are strings; the other entries are
 * functions that insert display values as given and return finished text, or an object with one
 * and other forms to be chosen by count. withComment, endingIn and asNoun build recurring
 * fragments, joinWords assembles parts that may be absent, and html builds, among others, the
 * texts with links and mentions. Many entries start with a lower-case verb such as 'hat', so they
 * read correctly only after the acting person's name. No state is kept, so calls can come in any
 * order.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';
import {joinWords} from '../../words';

/**
 * The amount is text ready for display, currency included, because nothing here formats numbers.
 */
type Comment = {formattedAmount: string; comment?: string};

/**
 * An empty comment counts as missing, so 'für' never stands without something after it. '12 €'
 * with 'Taxi' gives '12 € für Taxi'; without a comment it stays '12 €'.
 */
const withComment = ({formattedAmount, comment}: Comment) => (comment ? `${formattedAmount} für ${comment}` : formattedAmount);
/**
 * The leading space belongs to the result, so callers attach it directly to the preceding word and
 * get no stray gap when the digits are missing. '1234' gives ' (Endziffern 1234)', and undefined
 * or an empty string gives ''.
 */
const endingIn = (lastFour = '') => (lastFour ? ` (Endziffern ${lastFour})` : '');

/** Callers put the names of fields in small letters. In German they are nouns. */
const asNoun = (name: string) => `${name}`.replace(/^./, (letter) => letter.toUpperCase());

export const iou: TranslationTable['iou'] = {
    addExpense: 'Ausgabe hinzufügen',
    addUnreportedExpense: 'Ausgabe ohne Bericht hinzufügen',
    // Without a workspace name the sentence changes its meaning instead of leaving a gap: it then
    // says the payment happened before the report was moved.
    adminCanceledPaymentElsewhere: ({workspaceName}) =>
        workspaceName ? `hat die Zahlung aus ${workspaceName} storniert` : 'hat die Zahlung storniert, die vor dem Verschieben dieses Berichts erfolgt ist',
    adminCanceledRequest: 'hat die Zahlung storniert',
    amount: 'Betrag',
    // The empty default lets a button ask for its label without passing an argument. '12 €' gives
    // '12 € genehmigen'; with no amount the verb stands alone and takes a capital letter.
    approve: ({formattedAmount} = {}) => (formattedAmount ? `${formattedAmount} genehmigen` : 'Genehmigen'),
    approved: 'Genehmigt',
    // The amount is a plain first argument here, not a property of an object as in approve.
    approvedAmount: (amount) => joinWords(amount, 'genehmigt'),
    attendees: 'Teilnehmende',
    // The bank digits are appended outside joinWords because endingIn brings its own space. The
    // rest of the sentence then follows with its own leading space, so it reads on whether or not
    // digits are known.
    automaticallyPaidWithBusinessBankAccount: (amount, lastFour) =>
        `${joinWords('hat', amount, 'mit dem Geschäftskonto')}${endingIn(lastFour)} über Workspace-Regeln bezahlt`,
    paidWithLedgerra: (amount) => joinWords('hat', amount, 'mit Ledgerra bezahlt'),
    automaticallyPaidWithLedgerra: (amount) => joinWords('hat', amount, 'mit Ledgerra über Workspace-Regeln bezahlt'),
    business: 'Unternehmen',
    // Same pattern as the automatic variant, but without the mention of workspace rules, so the
    // reader can tell a manual payment from an automatic one.
    businessBankAccount: (amount, lastFour) => `${joinWords('hat', amount, 'mit dem Geschäftskonto')}${endingIn(lastFour)} bezahlt`,
    canceled: 'Zahlung storniert',
    // Both values are optional in the text. An amount of '12 €' adds ' über 12 €' with its space
    // inside the condition, and an empty name falls back to 'die einreichende Person', which keeps
    // the clause grammatical.
    canceledRequest: (amount, submitterDisplayName) =>
        `hat die Zahlung${amount ? ` über ${amount}` : ''} storniert, weil ${submitterDisplayName || 'die einreichende Person'} sie nicht rechtzeitig empfangen konnte`,
    card: 'Karte',
    cash: 'Bar',
    changeApprover: {
        title: 'Genehmiger:in ändern',
        subtitle: 'Wie möchtest du die Genehmigung dieses Berichts ändern?',
        // The link address is handed to the html tag as a value, apart from the literal markup
        // around it.
        description: ({workflowSettingLink}) =>
            html`Du kannst die genehmigende Person auch dauerhaft für alle Berichte in deinen <a href="${workflowSettingLink}">Workflow-Einstellungen</a> ändern.`,
        // Writes a mention element carrying only the account ID, so the name shown has to be
        // filled in by whatever renders the element.
        changedApproverMessage: (managerID) => html`Genehmigenden in <mention-user accountID="${managerID}"/> geändert`,
        actions: {
            addApprover: 'Genehmiger:in hinzufügen',
            addApproverSubtitle: 'Bitte eine weitere Person, diesen Bericht zu genehmigen.',
            bypassApprovers: 'Genehmigende überspringen',
            bypassApproversSubtitle: 'Genehmige selbst abschließend und überspringe alle, die noch nicht genehmigt haben.',
        },
        addApprover: {
            subtitle: 'Wähle eine weitere genehmigende Person für diesen Bericht aus.',
        },
    },
    changePolicyEducational: {
        reCategorize: 'Prüfe die Kategorien deiner Ausgaben: Der neue Workspace hat vielleicht andere.',
        workflows: 'Der Bericht folgt ab jetzt dem Genehmigungsworkflow des neuen Workspaces.',
    },
    changedTheExpense: 'hat die Ausgabe geändert',
    chooseWorkspace: 'Workspace auswählen',
    createExpense: 'Ausgabe erstellen',
    date: 'Datum',
    defaultRate: 'Standardsatz',
    // The count does not appear in the wording, so other is a plain string here; entries that
    // print the number make other a function of the count.
    deleteConfirmation: () => ({one: 'Möchtest du diese Ausgabe wirklich löschen?', other: 'Möchtest du diese Ausgaben wirklich löschen?'}),
    deleteExpense: () => ({one: 'Ausgabe löschen', other: 'Ausgaben löschen'}),
    deleteReport: 'Bericht löschen',
    deleteReportConfirmation: 'Möchtest du diesen Bericht wirklich löschen?',
    // The brackets appear only when there is something to put in them. '12 €' with merchant 'Café'
    // gives ' (12 € für Café)', '12 €' alone gives ' (12 €)', and with neither the sentence closes
    // up to 'hat eine Ausgabe gelöscht'.
    deletedTransaction: ({amount, merchant}) =>
        `hat eine Ausgabe${amount || merchant ? ` (${merchant ? withComment({formattedAmount: amount, comment: merchant}) : amount})` : ''} gelöscht`,
    // German puts the participle last, so the amount and comment go in the middle: 'hat 12 € für
    // Taxi aufgeteilt'.
    didSplitAmount: (details) => `hat ${withComment(details)} aufgeteilt`,
    done: 'Fertig',
    // The finding is the same in both texts; the flag decides which step the duplicates hold up,
    // approval once submitted and submission before that.
    duplicateTransaction: (isSubmitted) =>
        isSubmitted
            ? 'Wir haben mögliche doppelte Ausgaben gefunden. Prüfe sie, um die Genehmigung zu ermöglichen.'
            : 'Wir haben mögliche doppelte Ausgaben gefunden. Prüfe sie, um das Einreichen zu ermöglichen.',
    error: {
        endDateBeforeStartDate: 'Das Enddatum kann nicht vor dem Startdatum liegen.',
        endDateSameAsStartDate: 'Das Enddatum kann nicht mit dem Startdatum übereinstimmen.',
        genericCreateFailureMessage: 'Unerwarteter Fehler beim Einreichen dieser Ausgabe. Bitte versuche es später erneut.',
        genericDeleteFailureMessage: 'Unerwarteter Fehler beim Löschen dieser Ausgabe. Bitte versuche es später erneut.',
        genericEditFailureMessage: 'Unerwarteter Fehler beim Bearbeiten dieser Ausgabe. Bitte versuche es später erneut.',
        genericHoldExpenseFailureMessage: 'Unerwarteter Fehler beim Zurückstellen dieser Ausgabe. Bitte versuche es später erneut.',
        genericLumireadFailureMessage: 'Der Beleg konnte nicht gescannt werden. Bitte gib die Details selbst ein.',
        genericMergeFailureMessage: 'Unerwarteter Fehler beim Zusammenführen dieser Ausgaben. Bitte versuche es später erneut.',
        genericMoveFailureMessage: 'Unerwarteter Fehler beim Verschieben dieser Ausgabe. Bitte versuche es später erneut.',
        genericRejectExpenseFailureMessage: 'Unerwarteter Fehler beim Ablehnen dieser Ausgabe. Bitte versuche es später erneut.',
        genericUnholdExpenseFailureMessage: 'Unerwarteter Fehler beim Aufheben der Zurückstellung. Bitte versuche es später erneut.',
        invalidAmount: 'Bitte gib einen gültigen Betrag ein, um fortzufahren.',
        invalidCategoryLength: 'Der Kategoriename ist zu lang. Bitte kürze ihn oder wähle eine andere Kategorie.',
        invalidIntegerAmount: 'Bitte gib einen ganzzahligen Betrag ein, um fortzufahren.',
        invalidMerchant: 'Bitte gib einen gültigen Händler ein.',
        invalidQuantity: 'Bitte gib eine gültige Menge ein.',
        invalidSubrateLength: 'Es muss mindestens eine Teilpauschale geben.',
        invalidTagLength: 'Der Name des Tags ist zu lang. Bitte kürze ihn oder wähle ein anderes Tag.',
        // The amount is the upper limit that was exceeded, not the value that was typed in.
        invalidTaxAmount: ({amount}) => `Der maximale Steuerbetrag ist ${amount}.`,
        noParticipantSelected: 'Bitte wähle eine Person aus.',
        other: 'Unerwarteter Fehler. Bitte versuche es später erneut.',
        quantityGreaterThanZero: 'Die Menge muss größer als null sein.',
        receiptDeleteFailureError: 'Unerwarteter Fehler beim Löschen dieses Belegs. Bitte versuche es später erneut.',
        receiptFailureMessageShort: 'Beim Hochladen deines Belegs ist ein Fehler aufgetreten.',
    },
    expense: 'Ausgabe',
    // Wraps withComment without exposing it, so the comment rule stays in one place.
    expenseAmount: (details) => withComment(details),
    // Missing counters default to zero and then add nothing. With 2 scanning and 1 pending, a
    // count of 5 gives '5 Ausgaben (2 werden gescannt, 1 ausstehend)'.
    expenseCountWithStatus: ({scanningReceipts = 0, pendingReceipts = 0}) => {
        // A counter that is not above zero leaves false in the array; filtering drops it before
        // the join, which would otherwise print the word 'false'. Scanning stays ahead of pending
        // in the result.
        const statuses = [scanningReceipts > 0 && `${scanningReceipts} werden gescannt`, pendingReceipts > 0 && `${pendingReceipts} ausstehend`].filter(
            Boolean,
        );
        // The space sits inside the bracketed part so that an empty list leaves no trailing blank.
        const status = statuses.length ? ` (${statuses.join(', ')})` : '';
        // The status is fixed when the entry is called, while the count reaches other later; one
        // and other therefore carry the same status text.
        return {one: `1 Ausgabe${status}`, other: (count) => `${count} Ausgaben${status}`};
    },
    fieldPending: 'Ausstehend …',
    // Here one spells out its 1 and other receives the number, so 3 gives 'Erster Tag: 3 Stunden'.
    firstDayText: () => ({one: 'Erster Tag: 1 Stunde', other: (count) => `Erster Tag: ${count} Stunden`}),
    headsUp: 'Achtung!',
    heldExpense: 'hat diese Ausgabe zurückgestellt',
    holdEducationalTitle: 'Was bewirkt das Zurückstellen?',
    holdIsLeftBehind: 'Zurückgestellte Ausgaben bleiben außen vor, wenn der Rest des Berichts genehmigt oder bezahlt wird.',
    individual: 'Privatperson',
    invalidDomainError: 'Du hast eine ungültige Domain eingegeben. Bitte gib eine gültige Domain ein, um fortzufahren.',
    // Without digits only the account type is left, so 'Geschäftskonto' works as a complete label;
    // with '1234' it becomes 'Geschäftskonto (Endziffern 1234)'.
    invoiceBusinessBank: (lastFour) => `Geschäftskonto${endingIn(lastFour)}`,
    invoicePersonalBank: (lastFour) => `Privatkonto${endingIn(lastFour)}`,
    // The number sign is added only when there is an ID, so a missing one reaches joinWords as an
    // empty part and not as a lone '#'.
    invoiceReportName: ({linkedReportID}) => joinWords('Rechnungsbericht', linkedReportID && `#${linkedReportID}`),
    lastDayText: () => ({one: 'Letzter Tag: 1 Stunde', other: (count) => `Letzter Tag: ${count} Stunden`}),
    leftReport: {
        held: ({expense}) => html`hat die zurückgestellte Ausgabe von ${expense} außen vor gelassen`,
        moved: ({expense}) => html`hat ${expense} aus diesem Bericht verschoben`,
        // Begins with a space and stands in brackets because it is meant to follow another
        // sentence, such as the one from moved, directly.
        nowIn: ({reportUrl, reportName}) => html` (jetzt in <a href="${reportUrl}">${reportName}</a>)`,
        rejected: ({expense}) => html`hat ${expense} abgelehnt`,
    },
    // Ends in a colon, so the amount or detail has to be placed after it; managerApprovedAmount is
    // the variant with the amount inside the sentence.
    managerApproved: ({manager}) => joinWords(manager, 'hat genehmigt:'),
    managerApprovedAmount: ({manager, amount}) => joinWords(manager, 'hat', amount, 'genehmigt'),
    moveExpenses: () => ({one: 'Auslage verschieben', other: 'Ausgaben verschieben'}),
    moveExpensesError: 'Diese Ausgaben können nicht in diesen Bericht verschoben werden. Bitte wähle einen anderen aus.',
    // When the moved report's address must stay hidden, only the workspace is linked and the
    // report is plain text. Both variants use newParentReportUrl for the workspace link.
    movedAction: ({shouldHideMovedReportUrl, movedReportUrl, newParentReportUrl, toPolicyName}) =>
        shouldHideMovedReportUrl
            ? html`hat diesen Bericht in den <a href="${newParentReportUrl}">${toPolicyName}</a>-Workspace verschoben`
            : html`hat diesen <a href="${movedReportUrl}">Bericht</a> in den Workspace <a href="${newParentReportUrl}">${toPolicyName}</a> verschoben`,
    // The workspace name takes precedence; reportName is read only when it is missing, so one of
    // the two has to be supplied. 'Acme' gives 'in einen Chat mit Acme'.
    movedFromPersonalSpace: ({workspaceName, reportName}) =>
        `hat die Ausgabe aus dem persönlichen Bereich ${workspaceName ? `in einen Chat mit ${workspaceName}` : `nach „${reportName}“`} verschoben`,
    // The quotation marks are part of the optional piece, so no empty pair is left when the report
    // has no name.
    movedFromReport: ({reportName}) => joinWords('hat eine Ausgabe', reportName && `aus „${reportName}“`, 'verschoben'),
    movedOutOfTheirSpace: 'hat diese Ausgabe aus dem persönlichen Bereich verschoben',
    movedToPersonalSpace: 'hat diese Ausgabe in den persönlichen Bereich verschoben',
    // The name is the visible link text, so without one the address is dropped too and the
    // sentence does not say where the expense came from.
    movedTransactionFrom: ({reportUrl, reportName}) =>
        reportName ? html`hat diese Ausgabe aus <a href="${reportUrl}">${reportName}</a> verschoben` : 'hat diese Ausgabe verschoben',
    // Mirrors movedTransactionFrom with 'nach' for 'aus'; without a name both fall back to the
    // same sentence.
    movedTransactionTo: ({reportUrl, reportName}) =>
        reportName ? html`hat diese Ausgabe nach <a href="${reportUrl}">${reportName}</a> verschoben` : 'hat diese Ausgabe verschoben',
    movedUnreportedTransaction: ({reportUrl}) => html`hat diese Ausgabe aus dem <a href="${reportUrl}">persönlichen Bereich</a> verschoben`,
    name: 'Name',
    newReport: 'Neuer Bericht',
    // The object of the sentence cannot be left out in German, so 'dies' fills in when the amount
    // is missing.
    paidElsewhere: (amount) => `hat ${amount || 'dies'} als bezahlt markiert`,
    // Callable without an argument, like approve: the amount leads when present, otherwise the
    // label starts with a capital.
    payElsewhere: ({formattedAmount} = {}) => (formattedAmount ? `${formattedAmount} als bezahlt markieren` : 'Als bezahlt markieren'),
    // Has no default argument, unlike payElsewhere, because the policy name appears in both
    // variants and has to be passed.
    payWithPolicy: ({policyName, formattedAmount}) => (formattedAmount ? `${formattedAmount} über ${policyName} zahlen` : `Über ${policyName} zahlen`),
    payerOwes: ({payer}) => joinWords('Zu zahlen von', payer),
    // The amount is the first argument although the payer comes first in the sentence; swapping
    // them would make the amount the one who owes.
    payerOwesAmount: (amount, payer) => joinWords(payer, 'schuldet', amount),
    payerPaid: ({payer}) => joinWords(payer, 'hat bezahlt:'),
    // Keeps the argument order of payerOwesAmount, amount before payer, while the text names the
    // payer first.
    payerPaidAmount: (amount, payer) => joinWords(payer, 'hat', amount, 'bezahlt'),
    payerSettled: (amount) => joinWords(amount, 'bezahlt'),
    // The full stop is attached after the joined words, so it follows 'bezahlt' without a space
    // before the second sentence begins.
    payerSettledWithMissingBankAccount: (amount) => `${joinWords('hat', amount, 'bezahlt')}. Füge ein Bankkonto hinzu, um die Zahlung zu erhalten.`,
    payerSpent: ({payer}) => joinWords(payer, 'hat ausgegeben:'),
    payerSpentAmount: (amount, payer) => joinWords(payer, 'hat', amount, 'ausgegeben'),
    pending: 'In Bearbeitung',
    pendingMatch: 'Abgleich ausstehend',
    percent: 'Prozent',
    publicDomainError: 'Du hast eine öffentliche Domain eingegeben. Bitte gib eine private Domain ein, um fortzufahren.',
    qty: 'Anzahl',
    rates: 'Sätze',
    receiptMissingDetails: 'Beleg mit fehlenden Angaben',
    receiptScanning: () => ({one: 'Beleg wird gescannt …', other: 'Belege werden gescannt …'}),
    receiptScanningFailed: 'Der Beleg konnte nicht gescannt werden. Bitte gib die Details selbst ein.',
    receiptStatusTitle: 'Wird gescannt …',
    reject: {
        reportActions: {
            markedAsResolved: 'hat den Ablehnungsgrund als erledigt markiert',
            rejectedExpense: 'hat diese Ausgabe abgelehnt',
        },
    },
    removeThisExpense: 'Diese Ausgabe entfernen',
    // Returns a fragment without a verb, so the caller has to supply the start of the sentence.
    // 'betrag' with '10 €' gives 'Betrag (zuvor 10 €)'.
    removedTheRequest: ({valueName, oldValueToDisplay}) => `${asNoun(valueName)} (zuvor ${oldValueToDisplay})`,
    // Falls back to a general 'deinem Buchhaltungssystem' when the connection has no name; the
    // dative fits the preceding 'nach'.
    reopenExportedReportConfirmation: ({connectionName}) =>
        `Dieser Bericht wurde bereits nach ${connectionName || 'deinem Buchhaltungssystem'} exportiert. Änderungen erscheinen dort nicht mehr. Möchtest du ihn trotzdem wieder öffnen?`,
    reopenReport: 'Bericht wieder öffnen',
    routedDueToDEW: ({to}) => `bericht aufgrund eines benutzerdefinierten Genehmigungsworkflows an ${to} weitergeleitet`,
    selectUnreportedExpense: 'Wähle mindestens eine Ausgabe aus, um sie dem Bericht hinzuzufügen.',
    // A change of distance also changes the amount, so both go into one sentence: 'entfernung',
    // '10 km' and '3 €' give 'hat festgelegt: Entfernung 10 km, damit Betrag 3 €'.
    setTheDistanceMerchant: ({translatedChangedField, newMerchant, newAmountToDisplay}) =>
        `hat festgelegt: ${asNoun(translatedChangedField)} ${newMerchant}, damit Betrag ${newAmountToDisplay}`,
    // Like removedTheRequest this is a fragment; with no earlier value there is nothing to put in
    // brackets.
    setTheRequest: ({valueName, newValueToDisplay}) => `${asNoun(valueName)} ${newValueToDisplay}`,
    // The wording shifts with the amount: with one it names the role that pays, without one the
    // account used. settlePersonal follows the same rule.
    settleBusiness: ({formattedAmount} = {}) => (formattedAmount ? `${formattedAmount} als Unternehmen zahlen` : 'Mit Geschäftskonto zahlen'),
    // Uses lastFour only through endingIn, so a payment from an account with unknown digits still
    // gives a complete sentence.
    settleInvoiceBusiness: (amount, lastFour) => `${joinWords('hat', amount, 'mit dem Geschäftskonto')}${endingIn(lastFour)} bezahlt`,
    settleInvoicePersonal: (amount, lastFour) => `${joinWords('hat', amount, 'mit dem Privatkonto')}${endingIn(lastFour)} bezahlt`,
    settlePersonal: ({formattedAmount} = {}) => (formattedAmount ? `${formattedAmount} als Privatperson zahlen` : 'Mit Privatkonto zahlen'),
    settleWallet: ({formattedAmount} = {}) => (formattedAmount ? `${formattedAmount} mit Wallet zahlen` : 'Mit Wallet zahlen'),
    settledLedgerra: 'Bezahlt',
    split: 'Aufteilen',
    splitDone: 'Aufgeteilt',
    splitByDate: 'Nach Datum aufteilen',
    splitDateRange: ({startDate, endDate, count}) => `${startDate} bis ${endDate} (${count} Tage)`,
    splitDates: 'Zeitraum aufteilen',
    splitExpenseOfCard: 'Kein Teil kann höher sein als der Betrag, der mit der Karte bezahlt wurde.',
    splitExpenseOneMoreSplit: 'Bitte füge mindestens einen weiteren Teil hinzu.',
    splitExpenseZeroAmount: 'Jeder Teil braucht einen Betrag ungleich null.',
    submitsTo: ({name}) => `Geht an ${name}`,
    taxRate: 'Steuersatz',
    // Serves as a report title, so the comment is prefixed with 'für' only when present and the
    // amount can stand alone.
    threadExpenseReportName: ({formattedAmount, comment}) => joinWords(formattedAmount, comment && `für ${comment}`),
    // The amount is the difference from the original expense, not the new total: parts adding up
    // to 110 € for an expense of 100 € need '10 €' here.
    totalAmountGreaterThanOriginal: ({amount}) => `Der Gesamtbetrag liegt ${amount} über der ursprünglichen Ausgabe.`,
    // The counterpart for a shortfall, again with the bare difference; 'unter' already gives the
    // direction, so the amount should carry no minus sign.
    totalAmountLessThanOriginal: ({amount}) => `Der Gesamtbetrag liegt ${amount} unter der ursprünglichen Ausgabe.`,
    trackDistance: 'Entfernung erfassen',
    trackedAmount: (details) => `hat ${withComment(details)} erfasst`,
    tripLengthText: () => ({one: 'Reise: 1 ganzer Tag', other: (count) => `Reise: ${count} ganze Tage`}),
    // Shares the fallback of the reopening question but asks about withdrawing approval, so the
    // two need to be reworded together.
    unapproveWithIntegrationWarning: ({accountingIntegration}) =>
        `Dieser Bericht wurde bereits nach ${accountingIntegration || 'deinem Buchhaltungssystem'} exportiert. Änderungen erscheinen dort nicht mehr. Möchtest du die Genehmigung trotzdem aufheben?`,
    unheldExpense: 'hat die Zurückstellung dieser Ausgabe aufgehoben',
    unholdWhenReady: 'Hebe die Zurückstellung auf, sobald alles geklärt ist.',
    unreportedTransaction: ({reportUrl}) => html`hat diese Ausgabe in den <a href="${reportUrl}">persönlichen Bereich</a> verschoben`,
    // Each new value is followed by the old one in brackets, and the distance comes before the
    // amount that results from it.
    updatedTheDistanceMerchant: ({translatedChangedField, newMerchant, oldMerchant, newAmountToDisplay, oldAmountToDisplay}) =>
        `hat geändert: ${asNoun(translatedChangedField)} auf ${newMerchant} (zuvor ${oldMerchant}), damit Betrag auf ${newAmountToDisplay} (zuvor ${oldAmountToDisplay})`,
    // The fragment for a replaced value: 'betrag', '12 €' and '10 €' give 'Betrag auf 12 € (zuvor
    // 10 €)'.
    updatedTheRequest: ({valueName, newValueToDisplay, oldValueToDisplay}) => `${asNoun(valueName)} auf ${newValueToDisplay} (zuvor ${oldValueToDisplay})`,
    // The fallback 'die einreichende Person' fits because the name is the subject of the clause;
    // an empty string triggers it as well.
    waitingOnBankAccount: ({submitterDisplayName}) =>
        `hat die Zahlung gestartet, wartet aber darauf, dass ${submitterDisplayName || 'die einreichende Person'} ein Bankkonto hinzufügt`,
    waitingOnEnabledWallet: ({submitterDisplayName}) =>
        `hat die Zahlung gestartet, wartet aber darauf, dass ${submitterDisplayName || 'die einreichende Person'} die Ledgerra Wallet aktiviert`,
    whatIsHoldExplain: 'Stelle eine Ausgabe zurück, um vor der Genehmigung oder Zahlung nach weiteren Details zu fragen.',
    hold: 'Zurückstellen',
    unhold: 'Zurückstellung aufheben',
    holdExpense: () => ({one: 'Ausgabe zurückstellen', other: 'Ausgaben zurückstellen'}),
    markAsCash: 'Als Barzahlung markieren',
    markAsResolved: 'Als erledigt markieren',
    reviewDuplicates: 'Duplikate prüfen',
    viewDetails: 'Details ansehen',
    editSplits: 'Aufteilung bearbeiten',
    changeWorkspace: 'Workspace ändern',
    expenseOnHold: 'Diese Ausgabe wurde zurückgestellt. Die nächsten Schritte stehen in den Kommentaren.',
    expensesOnHold: 'Alle Ausgaben wurden zurückgestellt. Die nächsten Schritte stehen in den Kommentaren.',
    receiptScanInProgressDescription: 'Der Beleg wird gescannt. Schau später wieder vorbei oder gib die Details jetzt ein.',
    transactionPendingDescription: 'Dieser Kartenumsatz steht noch aus. Bis zur Buchung kann es einige Tage dauern.',
    transactionsPendingDescription: 'Diese Kartenumsätze stehen noch aus. Bis zur Buchung kann es einige Tage dauern.',
    pendingMatchWithCreditCardDescription: 'Dieser Beleg wartet auf seinen Kartenumsatz. Markiere ihn als Barzahlung, wenn es keinen gibt.',
};
