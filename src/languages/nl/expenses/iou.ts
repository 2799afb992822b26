/*
 * Holds the Dutch texts around expenses, reports and payments: buttons, errors, statuses and the
 * lines that record what somebody did. Many of those lines start with a verb such as "heeft", so
 * the name of the person has to be shown in front of them. Small helpers build the recurring
 * parts: an amount with its description, the last digits of an account and a field name with its
 * article. Optional details are left out or replaced by a general phrase, and amounts arrive as
 * formatted text.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';
import {joinWords} from '../../words';

/**
 * The comment slot takes any text that can follow "voor"; deletedTransaction puts a merchant in
 * it.
 */
type Comment = {formattedAmount: string; comment?: string};

/**
 * With "€ 12,00" and "lunch" this gives "€ 12,00 voor lunch". A missing or empty comment leaves
 * the bare amount.
 */
const withComment = ({formattedAmount, comment}: Comment) => (comment ? `${formattedAmount} voor ${comment}` : formattedAmount);
/**
 * The result carries its own leading space, so callers attach it directly to the preceding word:
 * "1234" gives " eindigend op 1234", and no digits give an empty string without a stray space.
 */
const endingIn = (lastFour = '') => (lastFour ? ` eindigend op ${lastFour}` : '');

/** Fields that are no nouns, such as "vergoedbaar", stand alone. */
function withArticle(fieldName: string): string {
    // Dutch nouns take "het" or "de", and a compound follows its last part. Testing only the end
    // of the word therefore covers "belastingbedrag" as well as "bedrag". The match is
    // case-sensitive, so names are expected in lower case.
    if (/(bedrag|tarief|type)$/.test(fieldName)) {
        return `het ${fieldName}`;
    }
    // Everything not caught above gets "de", as in "de verkoper". A new field name that needs
    // "het" has to be added to the first pattern, or it gets the wrong article.
    return /baar$/.test(fieldName) ? fieldName : `de ${fieldName}`;
}

/**
 * Amounts are passed in two ways: some entries take an object, others take positional arguments.
 * The keys and shapes are fixed by the shared translation type, so a change here has to match that
 * type.
 */
export const iou: TranslationTable['iou'] = {
    addExpense: 'Uitgave toevoegen',
    addUnreportedExpense: 'Niet-gerapporteerde uitgave toevoegen',
    // Without a workspace name the sentence cannot say where the payment was made, so it refers to
    // the time before the report was moved.
    adminCanceledPaymentElsewhere: ({workspaceName}) =>
        workspaceName
            ? `heeft de betaling geannuleerd die in ${workspaceName} is gedaan`
            : 'heeft de betaling geannuleerd die is gedaan voordat dit rapport hierheen werd verplaatst',
    adminCanceledRequest: 'heeft de betaling geannuleerd',
    amount: 'Bedrag',
    // The default object allows a call without arguments, which gives the plain "Goedkeuren".
    approve: ({formattedAmount} = {}) => (formattedAmount ? `${formattedAmount} goedkeuren` : 'Goedkeuren'),
    approved: 'Goedgekeurd',
    approvedAmount: (amount) => joinWords(amount, 'goedgekeurd'),
    attendees: 'Deelnemers',
    // The account digits go between the joined phrase and the closing words. Since endingIn brings
    // its own space, leaving the digits out still gives "bankrekening via werkruimteregels".
    automaticallyPaidWithBusinessBankAccount: (amount, lastFour) =>
        `${joinWords('heeft', amount, 'betaald met zakelijke bankrekening')}${endingIn(lastFour)} via werkruimteregels`,
    paidWithLedgerra: (amount) => joinWords('heeft', amount, 'betaald met Ledgerra'),
    automaticallyPaidWithLedgerra: (amount) => joinWords('heeft', amount, 'betaald met Ledgerra via werkruimteregels'),
    business: 'Zakelijk',
    businessBankAccount: (amount, lastFour) => `${joinWords('heeft', amount, 'betaald met zakelijke bankrekening')}${endingIn(lastFour)}`,
    canceled: 'Betaling geannuleerd',
    // The space before "van" sits inside the optional part, so without an amount the text reads
    // "de betaling geannuleerd" with one space. An empty submitter name becomes "de indiener".
    canceledRequest: (amount, submitterDisplayName) =>
        `heeft de betaling${amount ? ` van ${amount}` : ''} geannuleerd, omdat ${submitterDisplayName || 'de indiener'} die niet op tijd kon ontvangen`,
    card: 'Kaart',
    cash: 'Contant',
    changeApprover: {
        title: 'Goedkeurder wijzigen',
        subtitle: 'Hoe wil je de goedkeurder van dit rapport wijzigen?',
        // The text contains a link, so it has to be shown as markup, not as plain text.
        description: ({workflowSettingLink}) =>
            html`Je kunt de goedkeurder ook permanent wijzigen voor alle rapporten in je <a href="${workflowSettingLink}">workflowinstellingen</a>.`,
        // Carries the account ID in a mention tag instead of a name, so the display has to turn it
        // into a person.
        changedApproverMessage: (managerID) => html`heeft de goedkeurder gewijzigd naar <mention-user accountID="${managerID}"/>`,
        actions: {
            addApprover: 'Goedkeurder toevoegen',
            addApproverSubtitle: 'Vraag nog iemand om dit rapport goed te keuren.',
            bypassApprovers: 'Goedkeurders overslaan',
            bypassApproversSubtitle: 'Word zelf de laatste goedkeurder en sla iedereen over die nog niet heeft goedgekeurd.',
        },
        addApprover: {
            subtitle: 'Kies de extra goedkeurder voor dit rapport.',
        },
    },
    changePolicyEducational: {
        reCategorize: 'Controleer de categorieën van je uitgaven: de nieuwe werkruimte kan andere hebben.',
        workflows: 'Het rapport volgt vanaf nu de goedkeuringsworkflow van de nieuwe werkruimte.',
    },
    changedTheExpense: 'heeft de uitgave gewijzigd',
    chooseWorkspace: 'Kies een werkruimte',
    createExpense: 'Uitgave maken',
    date: 'Datum',
    defaultRate: 'Standaardtarief',
    // The count picks the form but does not appear in either sentence.
    deleteConfirmation: () => ({one: 'Weet je zeker dat je deze uitgave wilt verwijderen?', other: 'Weet je zeker dat je deze uitgaven wilt verwijderen?'}),
    deleteExpense: () => ({one: 'Uitgave verwijderen', other: 'Uitgaven verwijderen'}),
    deleteReport: 'Rapport verwijderen',
    deleteReportConfirmation: 'Weet je zeker dat je dit rapport wilt verwijderen?',
    // The bracketed part appears when an amount or a merchant is known. "€ 12,00" with "Bakker"
    // gives " (€ 12,00 voor Bakker)", the amount alone gives " (€ 12,00)", and with neither the
    // sentence simply ends.
    deletedTransaction: ({amount, merchant}) =>
        `heeft een uitgave verwijderd${amount || merchant ? ` (${merchant ? withComment({formattedAmount: amount, comment: merchant}) : amount})` : ''}`,
    didSplitAmount: (details) => `heeft ${withComment(details)} gesplitst`,
    done: 'Klaar',
    // The two texts differ in the step that the duplicates hold up: approval once the report is
    // submitted, submission before that.
    duplicateTransaction: (isSubmitted) =>
        isSubmitted
            ? 'We hebben mogelijk dubbele uitgaven gevonden. Controleer ze om goedkeuring mogelijk te maken.'
            : 'We hebben mogelijk dubbele uitgaven gevonden. Controleer ze om indienen mogelijk te maken.',
    error: {
        endDateBeforeStartDate: 'De einddatum kan niet vóór de begindatum liggen.',
        endDateSameAsStartDate: 'De einddatum kan niet gelijk zijn aan de begindatum.',
        genericCreateFailureMessage: 'Er ging onverwacht iets mis bij het indienen van deze uitgave. Probeer het later opnieuw.',
        genericDeleteFailureMessage: 'Er ging onverwacht iets mis bij het verwijderen van deze uitgave. Probeer het later opnieuw.',
        genericEditFailureMessage: 'Er ging onverwacht iets mis bij het bewerken van deze uitgave. Probeer het later opnieuw.',
        genericHoldExpenseFailureMessage: 'Er ging onverwacht iets mis bij het in de wacht zetten van deze uitgave. Probeer het later opnieuw.',
        genericLumireadFailureMessage: 'De bon kon niet worden gescand. Voer de details zelf in.',
        genericMergeFailureMessage: 'Er ging onverwacht iets mis bij het samenvoegen van deze uitgaven. Probeer het later opnieuw.',
        genericMoveFailureMessage: 'Er ging onverwacht iets mis bij het verplaatsen van deze uitgave. Probeer het later opnieuw.',
        genericRejectExpenseFailureMessage: 'Er ging onverwacht iets mis bij het afwijzen van deze uitgave. Probeer het later opnieuw.',
        genericUnholdExpenseFailureMessage: 'Er ging onverwacht iets mis bij het uit de wacht halen van deze uitgave. Probeer het later opnieuw.',
        invalidAmount: 'Voer een geldig bedrag in om door te gaan.',
        invalidCategoryLength: 'De categorienaam is te lang. Maak de naam korter of kies een andere categorie.',
        invalidIntegerAmount: 'Voer een heel bedrag in om door te gaan.',
        invalidMerchant: 'Voer een geldige verkoper in.',
        invalidQuantity: 'Voer een geldig aantal in.',
        invalidSubrateLength: 'Er moet minstens één subtarief zijn.',
        invalidTagLength: 'De tagnaam is te lang. Maak de naam korter of kies een andere tag.',
        // The amount is the upper limit, not the value that was entered.
        invalidTaxAmount: ({amount}) => `Het belastingbedrag is maximaal ${amount}.`,
        noParticipantSelected: 'Kies een deelnemer.',
        other: 'Er ging onverwacht iets mis. Probeer het later opnieuw.',
        quantityGreaterThanZero: 'Het aantal moet hoger zijn dan nul.',
        receiptDeleteFailureError: 'Er ging onverwacht iets mis bij het verwijderen van deze bon. Probeer het later opnieuw.',
        receiptFailureMessageShort: 'Er is een fout opgetreden bij het uploaden van je bon.',
    },
    expense: 'Uitgave',
    expenseAmount: (details) => withComment(details),
    // Takes the status counts first and returns plural forms that take the total later. The total
    // is therefore independent of the two status counts.
    expenseCountWithStatus: ({scanningReceipts = 0, pendingReceipts = 0}) => {
        // A zero count yields false, which the filter removes, so only statuses that occur are
        // listed.
        const statuses = [scanningReceipts > 0 && `${scanningReceipts} wordt gescand`, pendingReceipts > 0 && `${pendingReceipts} in behandeling`].filter(
            Boolean,
        );
        // The brackets and their leading space are added only when something is left to list.
        const status = statuses.length ? ` (${statuses.join(', ')})` : '';
        // With 1 receipt scanning, 2 pending and a total of 4 this reads "4 uitgaven (1 wordt
        // gescand, 2 in behandeling)".
        return {one: `1 uitgave${status}`, other: (count: number) => `${count} uitgaven${status}`};
    },
    fieldPending: 'In behandeling...',
    // The count is a number of hours on the first day; lastDayText does the same for the last,
    // while tripLengthText counts whole days.
    firstDayText: () => ({one: 'Eerste dag: 1 uur', other: (count: number) => `Eerste dag: ${count} uur`}),
    headsUp: 'Let op!',
    heldExpense: 'heeft deze uitgave in de wacht gezet',
    holdEducationalTitle: 'Wat betekent in de wacht zetten?',
    holdIsLeftBehind: 'Uitgaven in de wacht blijven achter als de rest van het rapport wordt goedgekeurd of betaald.',
    individual: 'Persoonlijk',
    invalidDomainError: 'Je hebt een ongeldig domein ingevoerd. Voer een geldig domein in om door te gaan.',
    // Without digits this is just "Zakelijke rekening", which still works as a label.
    invoiceBusinessBank: (lastFour) => `Zakelijke rekening${endingIn(lastFour)}`,
    invoicePersonalBank: (lastFour) => `Persoonlijke rekening${endingIn(lastFour)}`,
    // The guard keeps a missing ID from turning into "#undefined".
    invoiceReportName: ({linkedReportID}) => joinWords('Factuurrapport', linkedReportID && `#${linkedReportID}`),
    lastDayText: () => ({one: 'Laatste dag: 1 uur', other: (count: number) => `Laatste dag: ${count} uur`}),
    leftReport: {
        // The expense is inserted as the object of the sentence, so it has to read as a noun
        // phrase after "heeft".
        held: ({expense}) => html`heeft ${expense} achtergelaten, omdat die uitgave in de wacht staat`,
        moved: ({expense}) => html`heeft ${expense} uit dit rapport verplaatst`,
        // Starts with a space and stands in brackets because it is meant to follow another text,
        // such as the "moved" line above.
        nowIn: ({reportUrl, reportName}) => html` (nu in <a href="${reportUrl}">${reportName}</a>)`,
        rejected: ({expense}) => html`heeft ${expense} afgewezen`,
    },
    managerApproved: ({manager}) => joinWords(manager, 'heeft goedgekeurd'),
    // Same sentence as managerApproved, with the amount between "heeft" and the participle.
    managerApprovedAmount: ({manager, amount}) => joinWords(manager, 'heeft', amount, 'goedgekeurd'),
    moveExpenses: () => ({one: 'Uitgave verplaatsen', other: 'Uitgaven verplaatsen'}),
    moveExpensesError:
        'U kunt geen dagvergoedingskosten verplaatsen naar rapporten op andere werkruimtes, omdat de dagvergoedingstarieven tussen werkruimtes kunnen verschillen.',
    // The flag removes only the link to the moved report. The link to the new workspace is present
    // in both versions.
    movedAction: ({shouldHideMovedReportUrl, movedReportUrl, newParentReportUrl, toPolicyName}) =>
        shouldHideMovedReportUrl
            ? html`heeft dit rapport verplaatst naar de workspace <a href="${newParentReportUrl}">${toPolicyName}</a>`
            : html`heeft dit <a href="${movedReportUrl}">rapport</a> verplaatst naar de <a href="${newParentReportUrl}">${toPolicyName}</a>-werkruimte`,
    // A workspace name takes precedence over a report name. Only the report name is put in
    // quotation marks, because the workspace is introduced by "een chat met".
    movedFromPersonalSpace: ({workspaceName, reportName}) =>
        `heeft de uitgave van je persoonlijke ruimte verplaatst naar ${workspaceName ? `een chat met ${workspaceName}` : `"${reportName}"`}`,
    // Without a report name, the guard passes the empty value on, so no "uit" phrase with empty
    // quotation marks is built.
    movedFromReport: ({reportName}) => joinWords('heeft een uitgave', reportName && `uit "${reportName}"`, 'verplaatst'),
    movedOutOfTheirSpace: 'heeft deze uitgave uit de eigen persoonlijke ruimte verplaatst',
    movedToPersonalSpace: 'heeft deze uitgave naar je persoonlijke ruimte verplaatst',
    // The link needs a name to show. Without one the sentence drops the place altogether and
    // becomes the same as the fallback of movedTransactionTo.
    movedTransactionFrom: ({reportUrl, reportName}) =>
        reportName ? html`heeft deze uitgave verplaatst uit <a href="${reportUrl}">${reportName}</a>` : 'heeft deze uitgave verplaatst',
    movedTransactionTo: ({reportUrl, reportName}) =>
        reportName ? html`heeft deze uitgave verplaatst naar <a href="${reportUrl}">${reportName}</a>` : 'heeft deze uitgave verplaatst',
    // Describes leaving the personal space; unreportedTransaction is its counterpart for the move
    // into it.
    movedUnreportedTransaction: ({reportUrl}) => html`heeft deze uitgave verplaatst uit je <a href="${reportUrl}">persoonlijke ruimte</a>`,
    name: 'Naam',
    newReport: 'Nieuw rapport',
    paidElsewhere: (amount) => joinWords('heeft', amount, 'als betaald gemarkeerd'),
    // Like approve, this may be called without arguments. The amount comes first because the Dutch
    // verb phrase follows its object.
    payElsewhere: ({formattedAmount} = {}) => (formattedAmount ? `${formattedAmount} markeren als betaald` : 'Markeren als betaald'),
    // Needs an argument, unlike the neighbouring button labels, because the workspace name appears
    // in both versions.
    payWithPolicy: ({policyName, formattedAmount}) => (formattedAmount ? `${formattedAmount} betalen via ${policyName}` : `Betalen via ${policyName}`),
    // Puts the payer last, so it reads as a label. payerOwesAmount is a full sentence that starts
    // with the payer.
    payerOwes: ({payer}) => joinWords('Te betalen door', payer),
    // The amount is the first parameter although the payer opens the sentence, so take care not to
    // swap the two when calling.
    payerOwesAmount: (amount, payer) => joinWords(payer, 'is', amount, 'verschuldigd'),
    payerPaid: ({payer}) => joinWords(payer, 'heeft betaald'),
    // Parameters run amount, then payer, the reverse of the order in the sentence.
    payerPaidAmount: (amount, payer) => joinWords(payer, 'heeft', amount, 'betaald'),
    payerSettled: (amount) => joinWords(amount, 'betaald'),
    // The full stop is added after the joined part because a second sentence follows.
    payerSettledWithMissingBankAccount: (amount) => `${joinWords('heeft', amount, 'betaald')}. Voeg een bankrekening toe om je betaling te ontvangen.`,
    payerSpent: ({payer}) => joinWords(payer, 'heeft uitgegeven'),
    payerSpentAmount: (amount, payer) => joinWords(payer, 'heeft', amount, 'uitgegeven'),
    pending: 'In behandeling',
    pendingMatch: 'Wacht op koppeling',
    percent: 'Procent',
    publicDomainError: 'Je hebt een openbaar domein ingevoerd. Voer een privédomein in om door te gaan.',
    qty: 'Aantal',
    rates: 'Tarieven',
    receiptMissingDetails: 'Bon mist details',
    receiptScanning: () => ({one: 'Bon wordt gescand...', other: 'Bonnen worden gescand...'}),
    receiptScanningFailed: 'De bon kon niet worden gescand. Voer de details zelf in.',
    receiptStatusTitle: 'Scannen...',
    reject: {
        reportActions: {
            markedAsResolved: 'heeft de reden van afwijzing als opgelost gemarkeerd',
            rejectedExpense: 'heeft deze uitgave afgewezen',
        },
    },
    removeThisExpense: 'Deze uitgave verwijderen',
    // A fragment without a verb, for example "de verkoper (voorheen Bakker)". The text around it
    // has to say that the value was removed. setTheRequest and updatedTheRequest are fragments
    // too.
    removedTheRequest: ({valueName, oldValueToDisplay}) => `${withArticle(valueName)} (voorheen ${oldValueToDisplay})`,
    // If the name of the connection is empty, the general "je boekhoudsysteem" keeps the warning
    // complete. unapproveWithIntegrationWarning falls back in the same way.
    reopenExportedReportConfirmation: ({connectionName}) =>
        `Dit rapport is al geëxporteerd naar ${connectionName || 'je boekhoudsysteem'}. Wijzigingen van nu zijn daar niet te zien. Wil je het toch heropenen?`,
    reopenReport: 'Rapport heropenen',
    routedDueToDEW: ({to}) => `rapport doorgestuurd naar ${to} vanwege aangepaste goedkeuringsworkflow`,
    selectUnreportedExpense: 'Kies minstens één uitgave om aan het rapport toe te voegen.',
    // A full clause with its own verb, unlike setTheRequest, because a new distance changes the
    // amount as well and both results belong in one line.
    setTheDistanceMerchant: ({translatedChangedField, newMerchant, newAmountToDisplay}) =>
        `zette ${withArticle(translatedChangedField)} op ${newMerchant}, waardoor het bedrag ${newAmountToDisplay} werd`,
    // Reads on from a verb such as "zette": "het bedrag op € 20,00".
    setTheRequest: ({valueName, newValueToDisplay}) => `${withArticle(valueName)} op ${newValueToDisplay}`,
    // The button names the amount when there is one and otherwise the kind of account, so the
    // choice between business, personal and wallet stays clear.
    settleBusiness: ({formattedAmount} = {}) => (formattedAmount ? `${formattedAmount} zakelijk betalen` : 'Betalen met zakelijke rekening'),
    // Records a payment that was made, whereas settleBusiness labels the button for making one.
    settleInvoiceBusiness: (amount, lastFour) => `${joinWords('heeft', amount, 'betaald met zakelijke rekening')}${endingIn(lastFour)}`,
    settleInvoicePersonal: (amount, lastFour) => `${joinWords('heeft', amount, 'betaald met persoonlijke rekening')}${endingIn(lastFour)}`,
    settlePersonal: ({formattedAmount} = {}) => (formattedAmount ? `${formattedAmount} als particulier betalen` : 'Betalen met persoonlijke rekening'),
    settleWallet: ({formattedAmount} = {}) => (formattedAmount ? `${formattedAmount} betalen met wallet` : 'Betalen met wallet'),
    settledLedgerra: 'Betaald',
    split: 'Splitsen',
    splitDone: 'Gesplitst',
    splitByDate: 'Splitsen op datum',
    // The number of days is printed as given; nothing is calculated from the two dates.
    splitDateRange: ({startDate, endDate, count}) => `${startDate} tot ${endDate} (${count} dagen)`,
    splitDates: 'Datums splitsen',
    splitExpenseOfCard: 'Geen deel kan hoger zijn dan wat met de kaart is betaald.',
    splitExpenseOneMoreSplit: 'Voeg minstens nog één deel toe.',
    splitExpenseZeroAmount: 'Elk deel heeft een ander bedrag dan nul nodig.',
    submitsTo: ({name}) => `Dient in bij ${name}`,
    taxRate: 'Belastingtarief',
    // "voor" is added only when there is a comment, so a thread without one is named by its amount
    // alone.
    threadExpenseReportName: ({formattedAmount, comment}) => joinWords(formattedAmount, comment && `voor ${comment}`),
    // Takes the difference, so parts of 120 for an expense of 100 need 20. The next entry expects
    // the same positive difference for a total that is too low.
    totalAmountGreaterThanOriginal: ({amount}) => `Het totaal is ${amount} hoger dan de oorspronkelijke uitgave.`,
    totalAmountLessThanOriginal: ({amount}) => `Het totaal is ${amount} lager dan de oorspronkelijke uitgave.`,
    trackDistance: 'Afstand bijhouden',
    // Reuses withComment between the auxiliary and the participle: "heeft € 12,00 voor lunch
    // bijgehouden".
    trackedAmount: (details) => `heeft ${withComment(details)} bijgehouden`,
    tripLengthText: () => ({one: 'Reis: 1 hele dag', other: (count: number) => `Reis: ${count} hele dagen`}),
    // Revoking approval does not update what was exported, so the text warns about that before
    // asking for confirmation.
    unapproveWithIntegrationWarning: ({accountingIntegration}) =>
        `Dit rapport is al geëxporteerd naar ${accountingIntegration || 'je boekhoudsysteem'}. Wijzigingen van nu zijn daar niet te zien. Wil je de goedkeuring toch intrekken?`,
    unheldExpense: 'heeft deze uitgave uit de wacht gehaald',
    unholdWhenReady: 'Haal ze uit de wacht zodra alles duidelijk is.',
    unreportedTransaction: ({reportUrl}) => html`heeft deze uitgave verplaatst naar je <a href="${reportUrl}">persoonlijke ruimte</a>`,
    // Gives old and new values for both the changed field and the amount. A field "afstand" starts
    // the line with "wijzigde de afstand naar", followed by the new value and the old one in
    // brackets.
    updatedTheDistanceMerchant: ({translatedChangedField, newMerchant, oldMerchant, newAmountToDisplay, oldAmountToDisplay}) =>
        `wijzigde ${withArticle(translatedChangedField)} naar ${newMerchant} (voorheen ${oldMerchant}), waardoor het bedrag ${newAmountToDisplay} werd (voorheen ${oldAmountToDisplay})`,
    // The fragment needs a verb such as "wijzigde" in front: "het bedrag naar € 20,00 (voorheen €
    // 15,00)".
    updatedTheRequest: ({valueName, newValueToDisplay, oldValueToDisplay}) =>
        `${withArticle(valueName)} naar ${newValueToDisplay} (voorheen ${oldValueToDisplay})`,
    // An empty submitter name becomes "de indiener", so the line still says who has to act.
    waitingOnBankAccount: ({submitterDisplayName}) =>
        `heeft de betaling gestart, maar wacht tot ${submitterDisplayName || 'de indiener'} een bankrekening toevoegt`,
    // Differs from waitingOnBankAccount in what the submitter still has to do: enable the wallet
    // instead of adding a bank account.
    waitingOnEnabledWallet: ({submitterDisplayName}) =>
        `heeft de betaling gestart, maar wacht tot ${submitterDisplayName || 'de indiener'} de Ledgerra Wallet inschakelt`,
    whatIsHoldExplain: 'Zet een uitgave in de wacht om meer details te vragen voordat die wordt goedgekeurd of betaald.',
    hold: 'In de wacht zetten',
    unhold: 'Uit de wacht halen',
    // Only the noun follows the count; the number itself is not shown.
    holdExpense: () => ({one: 'Uitgave in de wacht zetten', other: 'Uitgaven in de wacht zetten'}),
    markAsCash: 'Markeren als contant',
    markAsResolved: 'Markeren als opgelost',
    reviewDuplicates: 'Duplicaten controleren',
    viewDetails: 'Details bekijken',
    editSplits: 'Verdeling bewerken',
    changeWorkspace: 'Werkruimte wijzigen',
    expenseOnHold: 'Deze uitgave staat in de wacht. Lees de opmerkingen voor de volgende stappen.',
    expensesOnHold: 'Alle uitgaven staan in de wacht. Lees de opmerkingen voor de volgende stappen.',
    receiptScanInProgressDescription: 'De bon wordt gescand. Kom later terug of voer de details nu in.',
    transactionPendingDescription: 'Deze kaartbetaling is in behandeling. Het kan een paar dagen duren voor die is verwerkt.',
    transactionsPendingDescription: 'Deze kaartbetalingen zijn in behandeling. Het kan een paar dagen duren voor ze zijn verwerkt.',
    pendingMatchWithCreditCardDescription: 'Deze bon wacht op de bijbehorende kaartbetaling. Markeer de bon als contant als die er niet is.',
};
