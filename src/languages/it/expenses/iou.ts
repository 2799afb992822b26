/*
 * Words expenses and payments in Italian: buttons, statuses, errors and the history of a report.
 * Many phrases begin with a verb such as "ha pagato" and have no subject, so they read properly
 * only after a person's name. Two small helpers add a comment or the last digits of an account,
 * and joinWords assembles phrases whose parts may be missing. Phrases with links or mentions are
 * built with html. Amounts, dates and names are inserted as received, so the caller formats them
 * first.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';
import {joinWords} from '../../words';

/**
 * The amount is already text here, with its currency; nothing in this module formats numbers as
 * money.
 */
type Comment = {formattedAmount: string; comment?: string};
/**
 * An empty comment counts as none: "12 €" with "pranzo" gives "12 € per pranzo", and with "" it
 * stays "12 €".
 */
const withComment = ({formattedAmount, comment}: Comment) => (comment ? `${formattedAmount} per ${comment}` : formattedAmount);
/**
 * Starts with a space so that callers can append it directly. "1234" gives " che termina con
 * 1234"; with no digits the result is empty and leaves no gap.
 */
const endingIn = (lastFour = '') => (lastFour ? ` che termina con ${lastFour}` : '');
/**
 * Functions take either an object or positional arguments, as the shared type sets for each key,
 * so check the form before calling or changing one.
 */
export const iou: TranslationTable['iou'] = {
    addExpense: 'Aggiungi spesa',
    addUnreportedExpense: 'Aggiungi spesa senza report',
    // Without a workspace name the sentence says instead that the payment came before the report
    // was moved.
    adminCanceledPaymentElsewhere: ({workspaceName}) =>
        workspaceName
            ? `ha annullato il pagamento effettuato in ${workspaceName}`
            : 'ha annullato il pagamento effettuato prima che questo report fosse spostato qui',
    adminCanceledRequest: 'ha annullato il pagamento',
    amount: 'Importo',
    // The default empty object allows a call with no argument at all, for a button without an
    // amount.
    approve: ({formattedAmount} = {}) => joinWords('Approva', formattedAmount),
    approved: 'Approvato',
    // The amount comes first and the participle is plural, to agree with a sum of money.
    approvedAmount: (amount) => joinWords(amount, 'approvati'),
    attendees: 'Partecipanti',
    // The digits are added outside joinWords because endingIn brings its own space, and the
    // reason, workspace rules, closes the phrase.
    automaticallyPaidWithBusinessBankAccount: (amount, lastFour) =>
        `${joinWords('ha pagato', amount, 'con il conto bancario aziendale')}${endingIn(lastFour)} tramite le regole del workspace`,
    paidWithLedgerra: (amount) => joinWords('ha pagato', amount, 'con Ledgerra'),
    // Same payment as paidWithLedgerra, but the ending tells the reader that a rule paid and not a
    // person.
    automaticallyPaidWithLedgerra: (amount) => joinWords('ha pagato', amount, 'con Ledgerra tramite le regole del workspace'),
    business: 'Azienda',
    // The manual counterpart of the automatic phrase above, so both should keep the same wording
    // for the account.
    businessBankAccount: (amount, lastFour) => `${joinWords('ha pagato', amount, 'con il conto bancario aziendale')}${endingIn(lastFour)}`,
    canceled: 'Pagamento annullato',
    // Either part may be missing. With "50 €" and an empty name it reads "ha annullato il
    // pagamento di 50 €, perché chi l'ha richiesto non ha potuto riceverlo in tempo".
    canceledRequest: (amount, submitterDisplayName) =>
        `ha annullato il pagamento${amount ? ` di ${amount}` : ''}, perché ${submitterDisplayName || "chi l'ha richiesto"} non ha potuto riceverlo in tempo`,
    card: 'Carta',
    cash: 'Contanti',
    changeApprover: {
        title: 'Cambia approvatore',
        subtitle: "Come vuoi cambiare l'approvatore di questo report?",
        // Points to the workflow settings because the change made here covers this report only.
        description: ({workflowSettingLink}) =>
            html`Puoi anche cambiare l'approvatore in modo permanente per tutti i report nelle <a href="${workflowSettingLink}">impostazioni del flusso di lavoro</a>.`,
        // Passes an account ID in a mention element, not a name, so the name must be filled in
        // when the text is displayed.
        changedApproverMessage: (managerID) => html`ha cambiato l'approvatore in <mention-user accountID="${managerID}"/>`,
        actions: {
            addApprover: 'Aggiungi approvatore',
            addApproverSubtitle: "Chiedi a un'altra persona di approvare questo report.",
            bypassApprovers: 'Salta gli approvatori',
            bypassApproversSubtitle: "Diventa tu l'approvatore finale e salta chi non ha ancora approvato.",
        },
        addApprover: {
            subtitle: "Scegli l'approvatore in più per questo report.",
        },
    },
    changePolicyEducational: {
        reCategorize: 'Controlla le categorie delle tue spese: il nuovo workspace potrebbe averne altre.',
        workflows: 'Da ora il report segue il flusso di approvazione del nuovo workspace.',
    },
    changedTheExpense: 'ha modificato la spesa',
    chooseWorkspace: 'Scegli un workspace',
    createExpense: 'Crea spesa',
    date: 'Data',
    defaultRate: 'Tariffa predefinita',
    // The plural is a fixed string, as the question doesn't state how many expenses are selected.
    deleteConfirmation: () => ({one: 'Vuoi davvero eliminare questa spesa?', other: 'Vuoi davvero eliminare queste spese?'}),
    deleteExpense: () => ({one: 'Elimina spesa', other: 'Elimina spese'}),
    deleteReport: 'Elimina report',
    deleteReportConfirmation: 'Vuoi davvero eliminare questo report?',
    // The brackets appear only if there is something to put in them. "12 €" and "Bar" give " (12 €
    // per Bar)", the amount alone gives " (12 €)", and with neither the sentence ends after
    // "spesa".
    deletedTransaction: ({amount, merchant}) =>
        `ha eliminato una spesa${amount || merchant ? ` (${merchant ? withComment({formattedAmount: amount, comment: merchant}) : amount})` : ''}`,
    // Hands the whole object to withComment, so a missing comment simply shortens the phrase.
    didSplitAmount: (details) => `ha diviso ${withComment(details)}`,
    done: 'Fatto',
    // Names the step that the duplicates hold up: approval once the report is submitted,
    // submission before that.
    duplicateTransaction: (isSubmitted) =>
        isSubmitted
            ? "Abbiamo trovato spese che potrebbero essere duplicati. Controllale per consentire l'approvazione."
            : "Abbiamo trovato spese che potrebbero essere duplicati. Controllale per consentire l'invio.",
    error: {
        endDateBeforeStartDate: 'La data di fine non può precedere quella di inizio.',
        endDateSameAsStartDate: 'La data di fine non può coincidere con quella di inizio.',
        genericCreateFailureMessage: "Errore imprevisto durante l'invio di questa spesa. Riprova più tardi.",
        genericDeleteFailureMessage: "Errore imprevisto durante l'eliminazione di questa spesa. Riprova più tardi.",
        genericEditFailureMessage: 'Errore imprevisto durante la modifica di questa spesa. Riprova più tardi.',
        genericHoldExpenseFailureMessage: 'Errore imprevisto nel mettere in attesa questa spesa. Riprova più tardi.',
        genericLumireadFailureMessage: 'La scansione della ricevuta non è riuscita. Inserisci tu i dettagli.',
        genericMergeFailureMessage: "Errore imprevisto durante l'unione di queste spese. Riprova più tardi.",
        genericMoveFailureMessage: 'Errore imprevisto durante lo spostamento di questa spesa. Riprova più tardi.',
        genericRejectExpenseFailureMessage: 'Errore imprevisto durante il rifiuto di questa spesa. Riprova più tardi.',
        genericUnholdExpenseFailureMessage: "Errore imprevisto nel togliere questa spesa dall'attesa. Riprova più tardi.",
        invalidAmount: 'Inserisci un importo valido prima di continuare.',
        invalidCategoryLength: "Il nome della categoria è troppo lungo. Accorcialo o scegli un'altra categoria.",
        invalidIntegerAmount: 'Inserisci un importo intero prima di continuare.',
        invalidMerchant: 'Inserisci un esercente valido.',
        invalidQuantity: 'Inserisci una quantità valida.',
        invalidSubrateLength: 'Deve esserci almeno una tariffa secondaria.',
        invalidTagLength: 'Il nome del tag è troppo lungo. Accorcialo o scegli un altro tag.',
        // The amount is the highest tax allowed, not the one the user entered.
        invalidTaxAmount: ({amount}) => `L'importo massimo dell'imposta è ${amount}.`,
        noParticipantSelected: 'Seleziona un partecipante.',
        other: 'Errore imprevisto. Riprova più tardi.',
        quantityGreaterThanZero: 'La quantità deve essere maggiore di zero.',
        receiptDeleteFailureError: "Errore imprevisto durante l'eliminazione di questa ricevuta. Riprova più tardi.",
        receiptFailureMessageShort: 'Si è verificato un errore durante il caricamento della ricevuta.',
    },
    expense: 'Spesa',
    expenseAmount: (details) => withComment(details),
    // Builds the bracketed part once and shares it between both plural forms. Missing counts
    // default to 0 and so add nothing.
    expenseCountWithStatus: ({scanningReceipts = 0, pendingReceipts = 0}) => {
        // A count of 0 yields false, which the filter removes before joining. With 2 scanning and
        // 1 pending the result is "2 scansione, 1 in sospeso".
        const statuses = [scanningReceipts > 0 && `${scanningReceipts} scansione`, pendingReceipts > 0 && `${pendingReceipts} in sospeso`]
            .filter(Boolean)
            .join(', ');
        // An empty string means no status applies, and the plain forms avoid empty brackets. Five
        // expenses with the statuses above read "5 spese (2 scansione, 1 in sospeso)".
        return statuses
            ? {one: `1 spesa (${statuses})`, other: (count) => `${count} spese (${statuses})`}
            : {one: '1 spesa', other: (count) => `${count} spese`};
    },
    fieldPending: 'In sospeso...',
    // Counts hours, because the first day of a trip may be partial; whole days are counted by
    // tripLengthText.
    firstDayText: () => ({one: 'Primo giorno: 1 ora', other: (count) => `Primo giorno: ${count} ore`}),
    headsUp: 'Attenzione!',
    heldExpense: 'ha messo in attesa questa spesa',
    holdEducationalTitle: 'Che cosa succede a una spesa in attesa?',
    holdIsLeftBehind: 'Le spese in attesa restano indietro quando il resto del report viene approvato o pagato.',
    individual: 'Privato',
    invalidDomainError: 'Hai inserito un dominio non valido. Per continuare, inserisci un dominio valido.',
    // Without digits this is just "Conto aziendale", thanks to the empty result of endingIn.
    invoiceBusinessBank: (lastFour) => `Conto aziendale${endingIn(lastFour)}`,
    invoicePersonalBank: (lastFour) => `Conto personale${endingIn(lastFour)}`,
    // The check keeps a lone # from appearing when there is no linked report.
    invoiceReportName: ({linkedReportID}) => joinWords('Report fattura', linkedReportID && `#${linkedReportID}`),
    lastDayText: () => ({one: 'Ultimo giorno: 1 ora', other: (count) => `Ultimo giorno: ${count} ore`}),
    leftReport: {
        // These phrases tell why an expense is no longer in the report: left behind on hold,
        // moved, or rejected.
        held: ({expense}) => html`ha lasciato fuori una spesa in attesa di ${expense}`,
        moved: ({expense}) => html`ha spostato ${expense} fuori da questo report`,
        // Begins with a space because it is a suffix, meant to follow another phrase such as the
        // one for moved.
        nowIn: ({reportUrl, reportName}) => html` (ora in <a href="${reportUrl}">${reportName}</a>)`,
        rejected: ({expense}) => html`ha rifiutato ${expense}`,
    },
    // Without an amount; the next entry is the same statement with one.
    managerApproved: ({manager}) => joinWords(manager, 'ha approvato'),
    managerApprovedAmount: ({manager, amount}) => joinWords(manager, 'ha approvato', amount),
    moveExpenses: () => ({one: 'Sposta spesa', other: 'Sposta spese'}),
    moveExpensesError: 'Queste spese non possono essere spostate in quel report. Scegline un altro.',
    // When the moved report's address must stay hidden, only the workspace is linked; otherwise
    // the word "report" is a link too. Both versions use the new parent's address for the
    // workspace name.
    movedAction: ({shouldHideMovedReportUrl, movedReportUrl, newParentReportUrl, toPolicyName}) =>
        shouldHideMovedReportUrl
            ? html`ha spostato questo resoconto nello spazio di lavoro <a href="${newParentReportUrl}">${toPolicyName}</a>`
            : html`ha spostato questo <a href="${movedReportUrl}">report</a> nello spazio di lavoro <a href="${newParentReportUrl}">${toPolicyName}</a>`,
    // A workspace name wins over the report name: it gives "una chat con" and the name, and
    // otherwise the report's name appears in quotes.
    movedFromPersonalSpace: ({workspaceName, reportName}) =>
        joinWords('ha spostato la spesa dal tuo spazio personale a', workspaceName ? `una chat con ${workspaceName}` : `"${reportName}"`),
    // The check drops the whole ending, quotes included, when the report has no name.
    movedFromReport: ({reportName}) => joinWords('ha spostato una spesa', reportName && `da "${reportName}"`),
    movedOutOfTheirSpace: 'ha spostato questa spesa dal proprio spazio personale',
    movedToPersonalSpace: 'ha spostato questa spesa nel tuo spazio personale',
    // A link needs visible text, so without a report name the address is ignored and a plain
    // sentence is returned.
    movedTransactionFrom: ({reportUrl, reportName}) =>
        reportName ? html`ha spostato questa spesa da <a href="${reportUrl}">${reportName}</a>` : 'ha spostato questa spesa',
    // The opposite direction, to a report. Its fallback equals the one above, so without a name
    // the direction isn't told.
    movedTransactionTo: ({reportUrl, reportName}) =>
        reportName ? html`ha spostato questa spesa in <a href="${reportUrl}">${reportName}</a>` : 'ha spostato questa spesa',
    // The link text is fixed, so unlike the two phrases above no fallback is needed.
    movedUnreportedTransaction: ({reportUrl}) => html`ha spostato questa spesa dal tuo <a href="${reportUrl}">spazio personale</a>`,
    name: 'Nome',
    newReport: 'Nuovo report',
    // Records a payment already made outside the app; payElsewhere below is the button that asks
    // for it.
    paidElsewhere: (amount) => (amount ? `ha segnato ${amount} come pagati` : 'ha segnato come pagato'),
    // The two wordings differ in number, "come pagati" with a sum and "come pagato" without, so
    // the amount can't just be left out.
    payElsewhere: ({formattedAmount} = {}) => (formattedAmount ? `Segna ${formattedAmount} come pagati` : 'Segna come pagato'),
    // The amount stands between the verb and the workspace, so its absence must not disturb the
    // rest of the phrase.
    payWithPolicy: ({policyName, formattedAmount}) => joinWords('Paga', formattedAmount, 'tramite', policyName),
    payerOwes: ({payer}) => joinWords('Da pagare da', payer),
    // The amount is the first argument although the payer is named first in the sentence.
    payerOwesAmount: (amount, payer) => joinWords(payer, 'deve', amount),
    payerPaid: ({payer}) => joinWords(payer, 'ha pagato'),
    // Takes amount and payer in the same order as payerOwesAmount; swapped strings would go
    // unnoticed by the compiler if both are typed as text.
    payerPaidAmount: (amount, payer) => joinWords(payer, 'ha pagato', amount),
    payerSettled: (amount) => joinWords(amount, 'pagati'),
    // The full stop sits outside joinWords so that it follows the phrase without a space. The
    // second sentence tells the payee what is still needed.
    payerSettledWithMissingBankAccount: (amount) => `${joinWords('ha pagato', amount)}. Aggiungi un conto bancario per ricevere il pagamento.`,
    payerSpent: ({payer}) => joinWords(payer, 'ha speso'),
    // Speaks of spending, not paying: the sum went out, with no claim that anyone has been repaid.
    payerSpentAmount: (amount, payer) => joinWords(payer, 'ha speso', amount),
    pending: 'In sospeso',
    pendingMatch: 'Abbinamento in sospeso',
    percent: 'Percentuale',
    publicDomainError: 'Hai inserito un dominio pubblico. Per continuare, inserisci un dominio privato.',
    qty: 'Qtà',
    rates: 'Tariffe',
    receiptMissingDetails: 'Dettagli mancanti nella ricevuta',
    // No number is given, so both forms are fixed strings.
    receiptScanning: () => ({one: 'Scansione della ricevuta...', other: 'Scansione delle ricevute...'}),
    receiptScanningFailed: 'La scansione della ricevuta non è riuscita. Inserisci tu i dettagli.',
    receiptStatusTitle: 'Scansione...',
    reject: {
        reportActions: {
            markedAsResolved: 'ha segnato come risolto il motivo del rifiuto',
            rejectedExpense: 'ha rifiutato questa spesa',
        },
    },
    removeThisExpense: 'Rimuovi questa spesa',
    // A fragment without a verb: the text before it must supply one. The old value is kept because
    // the field no longer has a current one.
    removedTheRequest: ({valueName, oldValueToDisplay}) => `il campo ${valueName} (in precedenza ${oldValueToDisplay})`,
    // An empty or missing name falls back to "un sistema contabile". The warning is needed because
    // later changes don't reach the exported copy.
    reopenExportedReportConfirmation: ({connectionName}) =>
        `Questo report è già stato esportato in ${connectionName || 'un sistema contabile'}. Le modifiche fatte ora non vi compariranno. Vuoi riaprirlo comunque?`,
    reopenReport: 'Riapri report',
    // Gives the custom approval workflow as the reason, so the reader knows why the report went to
    // this person.
    routedDueToDEW: ({to}) => `rapporto inoltrato a ${to} a causa del flusso di lavoro di approvazione personalizzato`,
    selectUnreportedExpense: 'Seleziona almeno una spesa da aggiungere al report.',
    // Has its own verb, unlike setTheRequest, and covers two fields at once because the distance
    // also determines the amount.
    setTheDistanceMerchant: ({translatedChangedField, newMerchant, newAmountToDisplay}) =>
        `ha impostato il campo ${translatedChangedField} su ${newMerchant}, e quindi l'importo su ${newAmountToDisplay}`,
    // Used for a field that had no value before, so there is no old value to show. It too needs a
    // verb in front.
    setTheRequest: ({valueName, newValueToDisplay}) => `il campo ${valueName} su ${newValueToDisplay}`,
    // The two versions are different sentences: with an amount it says who pays, without one it
    // says from which account.
    settleBusiness: ({formattedAmount} = {}) => (formattedAmount ? `Paga ${formattedAmount} come azienda` : 'Paga con il conto aziendale'),
    // Past tense for the history of an invoice, while settleBusiness labels a button. The account
    // digits follow only if known.
    settleInvoiceBusiness: (amount, lastFour) => `${joinWords('ha pagato', amount, 'con il conto aziendale')}${endingIn(lastFour)}`,
    settleInvoicePersonal: (amount, lastFour) => `${joinWords('ha pagato', amount, 'con il conto personale')}${endingIn(lastFour)}`,
    // Mirrors settleBusiness for a private person, so the two should change together.
    settlePersonal: ({formattedAmount} = {}) => (formattedAmount ? `Paga ${formattedAmount} come privato` : 'Paga con il conto personale'),
    // The wording stays the same with or without an amount, so joinWords is enough and no
    // condition is needed.
    settleWallet: ({formattedAmount} = {}) => joinWords('Paga', formattedAmount, 'con il portafoglio'),
    settledLedgerra: 'Pagato',
    split: 'Dividi',
    splitDone: 'Diviso',
    splitByDate: 'Dividi per data',
    // The number of days comes from the caller and isn't worked out from the dates, so the caller
    // must keep them consistent.
    splitDateRange: ({startDate, endDate, count}) => `${startDate} a ${endDate} (${count} giorni)`,
    splitDates: 'Date della divisione',
    splitExpenseOfCard: 'Nessuna quota può superare ciò che ha pagato la carta.',
    splitExpenseOneMoreSplit: "Aggiungi almeno un'altra quota.",
    splitExpenseZeroAmount: 'Ogni quota deve avere un importo diverso da zero.',
    submitsTo: ({name}) => `Invia a ${name}`,
    taxRate: 'Aliquota fiscale',
    // The comment is checked first so that "per" never stands without a text after it.
    threadExpenseReportName: ({formattedAmount, comment}) => joinWords(formattedAmount, comment && `per ${comment}`),
    // The amount is the excess, not the total: quotas of 55 € for an expense of 50 € need "5 €"
    // here.
    totalAmountGreaterThanOriginal: ({amount}) => `Il totale supera di ${amount} la spesa originale.`,
    // Takes the shortfall without a minus sign, as the words already say that the total is lower.
    totalAmountLessThanOriginal: ({amount}) => `Il totale è inferiore di ${amount} alla spesa originale.`,
    trackDistance: 'Registra distanza',
    // Uses withComment like expenseAmount, so the same expense is described alike in both places.
    trackedAmount: (details) => `ha registrato ${withComment(details)}`,
    // Counts whole days only, beside the hours of the first and last day.
    tripLengthText: () => ({one: 'Viaggio: 1 giorno intero', other: (count) => `Viaggio: ${count} giorni interi`}),
    // Like the warning for reopening, with the same fallback, but it asks about withdrawing the
    // approval.
    unapproveWithIntegrationWarning: ({accountingIntegration}) =>
        `Questo report è già stato esportato in ${accountingIntegration || 'un sistema contabile'}. Le modifiche fatte ora non vi compariranno. Vuoi annullare comunque l'approvazione?`,
    unheldExpense: "ha tolto dall'attesa questa spesa",
    unholdWhenReady: "Toglile dall'attesa quando è tutto chiaro.",
    // The reverse of movedUnreportedTransaction: the expense goes into the personal space instead
    // of out of it.
    unreportedTransaction: ({reportUrl}) => html`ha spostato questa spesa nel tuo <a href="${reportUrl}">spazio personale</a>`,
    // Gives old and new values for both fields, since a changed distance changes the amount too.
    // All four must be supplied.
    updatedTheDistanceMerchant: ({translatedChangedField, newMerchant, oldMerchant, newAmountToDisplay, oldAmountToDisplay}) =>
        `ha modificato il campo ${translatedChangedField} in ${newMerchant} (in precedenza ${oldMerchant}), e quindi l'importo in ${newAmountToDisplay} (in precedenza ${oldAmountToDisplay})`,
    // Completes the set with setTheRequest and removedTheRequest: changed, set and removed. It
    // also lacks a verb.
    updatedTheRequest: ({valueName, newValueToDisplay, oldValueToDisplay}) =>
        `il campo ${valueName} in ${newValueToDisplay} (in precedenza ${oldValueToDisplay})`,
    // The payment has begun but can't finish until the submitter adds an account. An empty name
    // becomes "chi ha inviato le spese".
    waitingOnBankAccount: ({submitterDisplayName}) =>
        `ha avviato il pagamento, ma aspetta che ${submitterDisplayName || 'chi ha inviato le spese'} aggiunga un conto bancario`,
    // The same wait with another cause: here the submitter's wallet has to be activated.
    waitingOnEnabledWallet: ({submitterDisplayName}) =>
        `ha avviato il pagamento, ma aspetta che ${submitterDisplayName || 'chi ha inviato le spese'} attivi il proprio Ledgerra Wallet`,
    whatIsHoldExplain: "Metti in attesa una spesa per chiedere altri dettagli prima dell'approvazione o del pagamento.",
    hold: 'Metti in attesa',
    unhold: "Togli dall'attesa",
    // A button text for one or several expenses; it doesn't state how many.
    holdExpense: () => ({one: 'Metti in attesa la spesa', other: 'Metti in attesa le spese'}),
    markAsCash: 'Segna come contanti',
    markAsResolved: 'Segna come risolto',
    reviewDuplicates: 'Controlla duplicati',
    viewDetails: 'Vedi dettagli',
    editSplits: 'Modifica quote',
    changeWorkspace: 'Cambia workspace',
    expenseOnHold: 'Questa spesa è stata messa in attesa. Leggi i commenti per sapere come procedere.',
    expensesOnHold: 'Tutte le spese sono state messe in attesa. Leggi i commenti per sapere come procedere.',
    receiptScanInProgressDescription: 'La scansione della ricevuta è in corso. Torna più tardi o inserisci ora i dettagli.',
    transactionPendingDescription: 'Questo addebito sulla carta è in sospeso. Possono volerci alcuni giorni perché sia contabilizzato.',
    transactionsPendingDescription: 'Questi addebiti sulla carta sono in sospeso. Possono volerci alcuni giorni perché siano contabilizzati.',
    pendingMatchWithCreditCardDescription: 'Questa ricevuta aspetta il suo addebito sulla carta. Se non esiste, segna la spesa come contanti.',
};
