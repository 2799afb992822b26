/*
 * Supplies the Italian texts for company cards. Five local objects follow the user's path: adding
 * a feed, connecting the bank, giving a card to a member, looking at one card and changing the
 * settings of the feed. The exported companyCards object joins them with texts that belong to no
 * single step. Only that export is annotated with TranslationTable, so functions inside the five
 * objects declare their parameter types themselves, while those written directly in companyCards
 * take theirs from the table.
 */
import type {TranslationTable} from '../../../types';

/** Adding a feed: a question on each page. */
const addNewCard = {
    title: 'Aggiungi carte aziendali',
    chooseOne: "Scegli un'opzione per continuare.",
    country: 'Dove sono state emesse le tue carte?',
    bank: 'Chi ha emesso le tue carte?',
    otherBank: "Un'altra banca",
    feedType: {
        title: 'Come devono arrivare le tue spese?',
        direct: 'Accedi alla tua banca',
        directDescription: 'Si collega in un minuto. Accedi nella pagina della tua banca e le spese arrivano ogni giorno.',
        commercial: 'Flusso commerciale',
        commercialDescription:
            "Le spese le invia chi emette le carte. È l'ideale per molte carte; ci vogliono alcuni giorni per configurarlo e poi non serve più accedere.",
    },
    amex: {
        title: 'A quale programma appartengono le tue carte?',
        corporate: "L'addebito di tutte le carte va alla tua azienda. Le spese arrivano con un flusso commerciale.",
        business: 'Carte di una piccola impresa. Accedi ad American Express.',
        personal: 'La tua carta personale. Accedi ad American Express.',
    },
    cardType: 'Che tipo di carte hai?',
    cardProviders: {
        cdf: 'Mastercard Commercial Cards',
        gl1025: 'American Express Corporate Cards',
        vcf: 'Visa Commercial Cards',
    },
    cardProviderDescriptions: {
        cdf: 'Inviate come file Common Data Format',
        gl1025: 'Inviate come file GL1025',
        vcf: 'Inviate come file Visa Commercial Format',
    },
    enableFeed: {
        heading: 'Attiva il tuo flusso di carte',
        mastercard: 'Attiva il tuo flusso Mastercard',
        visa: 'Attiva il tuo flusso Visa',
    },
    instructions: {
        mastercard: {
            first: 'Chiama la tua banca e chiedi del team che si occupa delle carte commerciali.',
            second: 'Chiedi di inviare a Ledgerra un flusso Common Data Format (CDF3) della tua azienda.',
            third: "Annota l'ID di distribuzione che ti danno. Te lo chiede la pagina successiva.",
        },
        visa: {
            first: 'Chiama la tua banca e chiedi del team che si occupa delle carte commerciali.',
            second: 'Chiedi di inviare a Ledgerra un flusso Visa Commercial Format (VCF4) della tua azienda.',
            third: "Annota l'ID del processore, l'ID della banca e l'ID dell'azienda. La pagina successiva te li chiede tutti e tre.",
        },
        amex: {
            first: 'Chiama American Express e chiedi del team che si occupa dei conti aziendali.',
            second: 'Chiedi di inviare a Ledgerra un flusso GL1025 della tua azienda.',
            third: 'Annota il nome del file di consegna. Te lo chiede la pagina successiva.',
        },
        stripe: {
            first: 'Accedi alla tua dashboard di Stripe e apri Settings, poi Integrations.',
            second: 'Scegli Ledgerra e consentigli di leggere le spese delle tue carte.',
            third: 'Torna qui. Le tue carte compaiono appena Stripe le ha inviate.',
        },
    },
    cardName: {title: 'Come vuoi chiamare queste carte?', label: 'Nome delle carte', hint: 'Va bene il nome della banca che le ha emesse.'},
    details: {
        title: 'Che cosa ti ha comunicato chi ha emesso le carte?',
        processorID: 'ID del processore',
        bankID: 'ID della banca',
        companyID: "ID dell'azienda",
        distributionID: 'ID di distribuzione',
        deliveryFileName: 'Nome del file di consegna',
    },
};

/**
 * Runs from opening the bank's window through reading the cards to the possible outcomes. The
 * texts slow and newFeedFailed describe different states: with slow the cards are still expected
 * and will appear by themselves, whereas newFeedFailed says that the connection was made but its
 * cards could not be read. inWindow promises that the page continues on its own once the user is
 * back, so it fits only a page that does so.
 */
const connection = {
    title: 'Collega la tua banca',
    openBank: 'Accedi alla tua banca',
    inWindow: 'La tua banca si apre in una finestra a parte. Torna qui quando hai finito: questa pagina prosegue da sola.',
    reading: 'Lettura delle tue carte...',
    slowTitle: "Alla tua banca serve un altro po' di tempo",
    slow: 'Puoi fare altro. Le tue carte compariranno da sole appena la banca le avrà inviate.',
    toCards: 'Vai alle carte aziendali',
    notAvailable: 'Qui non è ancora possibile collegare banche.',
    newFeedFailed: 'La tua banca si è collegata, ma non è stato possibile leggerne le carte.',
    removeFeed: 'Rimuovi questa connessione',
};

/** Giving a card to a member. */
const assignment = {
    chooseAssignee: 'A chi va questa carta?',
    findMember: 'Nome, email o numero di telefono',
    chooseCard: 'Quale carta?',
    // The name follows "le carte di", so it has to denote where the cards come from, not a member:
    // "Banca Uno" gives "Queste sono le carte di Banca Uno che nessuno ha ancora."
    chooseCardText: ({name}: {name: string}) => `Queste sono le carte di ${name} che nessuno ha ancora.`,
    noFreeCards: 'Tutte le carte sono assegnate',
    noFreeCardsText: 'Quando la tua banca emette una nuova carta, compare qui.',
    chooseCardError: 'Scegli una carta.',
    startDate: "Inizio dell'importazione",
    startDateText: 'Le spese precedenti restano escluse.',
    fromBeginning: "Dall'inizio",
    fromBeginningDescription: 'Fin dove la tua banca lo consente, circa 90 giorni.',
    fromDate: 'Da una data',
    fromNow: 'Da ora in poi',
    date: 'Data di inizio',
    confirmTitle: 'Ricontrolliamo',
    confirmText: 'Le nuove spese arrivano da sole, nella chat in cui il membro presenta le sue.',
    assignee: 'Titolare della carta',
};

/**
 * The value never goes with lastUpdated, for a card that has had no update yet. Three functions
 * insert connectionName exactly as they receive it, so the caller has to pass the readable name of
 * the accounting connection, such as nameConnection in overview/common.ts returns, and not its
 * key.
 */
const card = {
    title: 'Carta aziendale',
    number: 'Numero della carta',
    lastUpdated: 'Ultimo aggiornamento',
    never: 'Non ancora',
    updateNow: 'Aggiorna ora',
    exportAccount: 'Conto di esportazione',
    exportAccountText: ({connectionName}: {connectionName: string}) => `Le spese di questa carta si esportano in questo conto di ${connectionName}.`,
    // A heading without a full stop, unlike its neighbours: "Xero" gives "Impostazioni di
    // esportazione di Xero".
    exportSettings: ({connectionName}: {connectionName: string}) => `Impostazioni di esportazione di ${connectionName}`,
    defaultAccount: 'Conto predefinito',
    noAccounts: 'Nessun conto trovato',
    // Explains what to do after noAccounts, and the order matters: the account is first added in
    // the accounting software, and the sync then brings it over.
    noAccountsText: ({connectionName}: {connectionName: string}) => `Aggiungi un conto in ${connectionName} e sincronizza di nuovo la connessione.`,
    expenses: 'Spese di questa carta',
    unassign: 'Annulla assegnazione',
    // Here name is the member who loses the card, not the card itself. The text promises that only
    // future expenses stop and that those already present remain, so it has to be reworded if
    // unassigning ever deletes expenses.
    unassignPrompt: ({name}: {name: string}) => `Per ${name} non arriveranno più spese di questa carta. Quelle già presenti restano.`,
};

/**
 * The closing date has three forms: the last day of the month, the last business day, or a
 * numbered day. customDay offers the third form, customDayError asks for a number when none was
 * chosen, and dayOfMonth describes the result.
 */
const settings = {
    title: 'Impostazioni del flusso di carte',
    feedName: 'Nome del flusso di carte',
    feedNameHint: 'Solo gli amministratori vedono questo nome.',
    closeDate: "Data di chiusura dell'estratto conto",
    closeDateText: "Il giorno in cui si chiude l'estratto conto di queste carte.",
    lastDayOfMonth: 'Ultimo giorno del mese',
    lastBusinessDayOfMonth: 'Ultimo giorno lavorativo del mese',
    // The number is inserted bare, without an ordinal ending, so 15 gives "Giorno 15 del mese".
    // Its range is not checked here; the caller has to pass a day that a month can have.
    dayOfMonth: ({day}: {day: number}) => `Giorno ${day} del mese`,
    customDay: 'Un altro giorno del mese',
    customDayError: 'Scegli un giorno.',
    liability: 'I membri possono eliminare queste spese',
    liabilityText: "Disattiva questa opzione se l'azienda risponde di tutto ciò che si paga con queste carte.",
    remove: 'Rimuovi flusso di carte',
    // Asks the question above one of two explanations: removePrompt when cards of the feed are
    // assigned, removeEmptyPrompt when there are none.
    removeTitle: ({name}: {name: string}) => `Rimuovere ${name}?`,
    // Returns both plural forms and leaves the choice to the caller. The singular says "una carta"
    // in words and ignores count, while the plural inserts it: 3 gives "L'assegnazione di 3 carte
    // sarà annullata". Both sentences are written in full because more than the noun changes, as
    // "le sue spese" becomes "le loro spese". Zero would fall under other and read "di 0 carte",
    // which is why removeEmptyPrompt does without a number.
    removePrompt: ({count}: {count: number}) => ({
        one: "L'assegnazione di una carta sarà annullata e le sue spese non arriveranno più.",
        other: `L'assegnazione di ${count} carte sarà annullata e le loro spese non arriveranno più.`,
    }),
    removeEmptyPrompt: 'Da questo flusso non arriveranno più spese.',
};

/**
 * The five groups are added in shorthand, so the name of each constant is also its key; renaming
 * one breaks the match with the table. "Assegnate" and "Non assegnate" are feminine plurals that
 * agree with "carte", so they suit lists of cards but not lists of members.
 */
export const companyCards: TranslationTable['workspace']['companyCards'] = {
    // Builds a name from the holder for a card without one of its own: "Anna" gives "Carta di
    // Anna".
    defaultCardName: ({owner}) => `Carta di ${owner}`,
    addNewCard,
    connection,
    assignment,
    card,
    settings,
    addCards: 'Aggiungi carte aziendali',
    assign: 'Assegna',
    assignCard: 'Assegna carta',
    assignCardFailedError: 'Non è stato possibile assegnare questa carta. Riprova.',
    // The arguments are positional, so assignee has to come first. The sentence starts with a
    // lower-case verb and has no subject, so it must follow the name of whoever assigned the card.
    // companyCard stands right after "una" and therefore has to be a feminine noun, as the
    // companyCard text below is: "ha assegnato a Anna una carta aziendale!"
    assignedCard: (assignee, companyCard) =>
        `ha assegnato a ${assignee} una ${companyCard}! Le transazioni importate compariranno nella chat con le sue spese.`,
    assigned: 'Assegnate',
    brokenConnection: 'La connessione alla tua banca è interrotta, quindi non arrivano spese.',
    cardAlreadyAssignedError: 'Questa carta è già assegnata a qualcuno.',
    cardName: 'Nome della carta',
    companyCard: 'carta aziendale',
    // Here count is the number of failures, not of attempts: if 2 of 5 assignments fail, 2 is
    // passed and the text speaks of "2 carte". As in removePrompt, the singular spells the number
    // out.
    failedAssignments: ({count}) => ({one: 'Non è stato possibile assegnare una carta.', other: `Non è stato possibile assegnare ${count} carte.`}),
    feed: 'Flusso di carte',
    findCard: 'Trova carta',
    noFeedSubtitle: 'Collega le carte che la tua azienda ha già. Ogni spesa arriva da sola, al membro giusto.',
    noFeedPoints: {anyBank: 'Carte di qualsiasi banca', receipts: 'Spese che trovano le loro ricevute', control: 'Vedi ogni giorno chi spende che cosa'},
    noCards: 'La tua banca non ha ancora comunicato carte di questo flusso.',
    offlineTitle: 'Sei offline',
    offlinePrompt: 'Una carta si può assegnare solo quando sei online.',
    pendingFeed: 'Il tuo flusso di carte è in preparazione',
    pendingFeedText: 'A chi ha emesso le carte serve qualche giorno. Dovetta ti scriverà appena potrai assegnare le tue carte.',
    promotion: {
        title: 'Ti servono nuove carte?',
        subtitle: 'La carta Ledgerra ha un limite per ogni membro, e le sue spese arrivano subito.',
        button: 'Richiedi carte Ledgerra',
    },
    reconnect: 'Riconnetti',
    selectFeed: 'Flussi di carte',
    unassigned: 'Non assegnate',
};
