/*
 * Dutch sentences for what happens to a report, its chat room and its workspace. Two small helpers
 * build the recurring parts: one adds the former value in brackets, the other makes a function
 * that puts an amount before a participle. The entries are mostly predicates such as "heeft dit
 * rapport gesloten", without a subject, so the name has to be put in front by whoever displays
 * them. A few, such as the bank account and card feed notices, are complete sentences. Nested
 * groups hold the values, units, room events and workspace events.
 */
import type {TranslationTable} from '../../types';

/**
 * Undefined and the empty string both give an empty result, so the sentence simply ends after the
 * new value. The leading space belongs to the optional part: "Reis" gives ` (voorheen "Reis")`,
 * and no stray space remains when it is left out.
 */
const quoted = (value: string | undefined) => (value ? ` (voorheen "${value}")` : '');
/**
 * Takes the participle now and the amount later, so submitted and approved are themselves
 * functions of the amount. "ingediend" with "€ 20" gives "heeft € 20 ingediend"; an empty amount
 * gives "heeft dit rapport ingediend".
 */
const withAmount = (participle: string) => (amount: string) => `heeft ${amount || 'dit rapport'} ${participle}`;

/** Events in the history of a report. Most follow the name of the person who did it. */
export const reportEvents: TranslationTable['reportEvents'] = {
    unknown: 'Werk de app bij om dit bericht te zien',
    updatedReport: 'heeft dit rapport bijgewerkt',
    updatedRoom: 'heeft deze ruimte bijgewerkt',
    updatedWorkspace: 'heeft de werkruimte bijgewerkt',
    needsAnswer: 'heeft een vraag voor je',
    wroteMessage: 'Bericht',

    created: 'heeft deze chat gestart',
    createdReport: 'heeft dit rapport gemaakt',
    // Without an old name the sentence stops after the quoted new name.
    renamedReport: ({newName, oldName}) => `heeft de naam van dit rapport gewijzigd naar "${newName}"${quoted(oldName)}`,
    submitted: withAmount('ingediend'),
    approved: withAmount('goedgekeurd'),
    approvedByRules: 'heeft dit rapport goedgekeurd via werkruimteregels',
    // Written out instead of using withAmount, because here the amount follows "de goedkeuring
    // van" and is not the direct object. The fallback for an empty amount is the same.
    unapproved: (amount) => `heeft de goedkeuring van ${amount || 'dit rapport'} ingetrokken`,
    rejected: 'heeft dit rapport afgewezen',
    retracted: 'heeft dit rapport teruggehaald',
    reopened: 'heeft dit rapport heropend',
    closed: 'heeft dit rapport gesloten',
    changedType: 'heeft het type van dit rapport gewijzigd',
    editedTask: 'heeft deze taak bewerkt',

    changed: 'wijzigde',
    set: 'zette',
    removed: 'verwijderde',
    taxAmount: 'Belastingbedrag',
    taxRate: 'Belastingtarief',
    markedAsCash: 'heeft deze bon als contant gemarkeerd',
    dismissedViolation: 'heeft een overtreding genegeerd',

    reimbursed: 'heeft dit rapport betaald',
    requestedReimbursement: 'heeft om terugbetaling gevraagd',
    setUpReimbursement: 'heeft terugbetaling ingesteld',
    requestedReimbursementSetup: 'heeft gevraagd om terugbetaling in te stellen',
    donated: 'heeft een donatie gedaan',
    deletedAccount: 'heeft het eigen account verwijderd',
    // The digits are optional. With "1234" the sentence starts "Voor de bankrekening eindigend op
    // 1234 zijn"; without them the whole clause, including its leading space, drops out.
    directorInformationRequired: (lastFour) =>
        `Voor de bankrekening${lastFour ? ` eindigend op ${lastFour}` : ''} zijn de gegevens van een bestuurder nodig voordat ermee kan worden betaald.`,
    directorInformationGiven: 'De gegevens van een bestuurder zijn toegevoegd.',
    addPaymentCard: 'Voeg een betaalkaart toe om je werkruimte te blijven gebruiken.',
    // An empty or missing feed name becomes "een kaartfeed", which keeps the sentence grammatical.
    cardConnectionBroken: (feedName) => `De verbinding met ${feedName || 'een kaartfeed'} is verbroken. Log in bij je bank om weer uitgaven te importeren.`,
    trip: 'heeft een reis geboekt',
    travelUpdate: 'heeft een boeking bijgewerkt',

    values: {
        billable: 'factureerbaar',
        nonBillable: 'niet factureerbaar',
        reimbursable: 'vergoedbaar',
        nonReimbursable: 'niet vergoedbaar',
        perDay: 'per dag',
        perExpense: 'per uitgave',
    },
    units: {distance: 'afstand', perDiem: 'dagvergoeding', rate: 'het bedrag'},
    room: {
        // Same pattern as renamedReport, with the room as the object.
        renamed: ({newName, oldName}) => `heeft de naam van deze ruimte gewijzigd naar "${newName}"${quoted(oldName)}`,
        joined: 'neemt nu deel aan de chat',
        left: 'heeft de chat verlaten',
        changedAvatar: 'heeft de avatar van de ruimte gewijzigd',
        removedAvatar: 'heeft de avatar van de ruimte verwijderd',
        setDescription: 'heeft deze beschrijving van de ruimte ingesteld:',
        clearedDescription: 'heeft de beschrijving van de ruimte gewist',
        // The caller decides between "zijn" and "is" through areSeveral; the verb isn't derived
        // from the people text, so the two must agree.
        notMembers: ({people, areSeveral}) => `Let op: ${people} ${areSeveral ? 'zijn' : 'is'} geen lid van deze ruimte.`,
    },
    workspace: {
        upgraded: 'heeft het abonnement van deze werkruimte geüpgraded',
        downgraded: 'heeft het abonnement van deze werkruimte gedowngraded',
        // Both currencies are passed by position, new one first. Swapping them would report the
        // change in reverse.
        changedCurrency: (newCurrency, oldCurrency) => `heeft de standaardvaluta gewijzigd naar "${newCurrency}"${quoted(oldCurrency)}`,
        addedCategory: (name) => `heeft de categorie "${name}" toegevoegd`,
        removedCategory: (name) => `heeft de categorie "${name}" verwijderd`,
        // isEnabled is the state after the change, not before it.
        toggledCategory: (name, isEnabled) => `heeft de categorie "${name}" ${isEnabled ? 'ingeschakeld' : 'uitgeschakeld'}`,
        renamedCategory: ({newName, oldName}) => `heeft de naam van een categorie gewijzigd naar "${newName}"${quoted(oldName)}`,
        renamedTagList: ({newName, oldName}) => `heeft de naam van een taglijst gewijzigd naar "${newName}"${quoted(oldName)}`,
        // The unit's name stands in brackets after the rate, which tells apart rates with the same
        // name in different units.
        addedRate: ({customUnitName, rateName}) => `heeft het tarief "${rateName}" (${customUnitName}) toegevoegd`,
        removedRate: ({customUnitName, rateName}) => `heeft het tarief "${rateName}" (${customUnitName}) verwijderd`,
        unknownSubmitter: 'Onbekende indiener',
    },
};
