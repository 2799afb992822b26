/*
 * Gathers the Dutch texts for company cards: adding a feed, connecting a bank, assigning cards,
 * and managing a card or a feed. Each of these stages has its own constant, and the exported
 * object joins them with the texts of the overview page. The constants take their types from the
 * same translation table entry as the whole, so a mismatch is reported at the group where it
 * occurs. Texts that depend on a name or a number are functions, and those that count return a
 * singular and a plural form for the caller to choose from.
 */
import type {TranslationTable} from '../../../types';

/**
 * Indexing this alias, as in Texts['card'], gives each group below its exact type. That also types
 * the parameters of the arrow functions, which therefore need no annotations of their own.
 */
type Texts = TranslationTable['workspace']['companyCards'];

/** Adding a feed: a question on each page. */
const addNewCard: Texts['addNewCard'] = {
    title: 'Bedrijfskaarten toevoegen',
    chooseOne: 'Kies er een om verder te gaan.',
    country: 'Waar zijn je kaarten uitgegeven?',
    bank: 'Wie heeft je kaarten uitgegeven?',
    otherBank: 'Andere bank',
    feedType: {
        title: 'Hoe moeten je uitgaven binnenkomen?',
        direct: 'Inloggen bij je bank',
        directDescription: 'Binnen een minuut verbonden. Je logt in op de pagina van je bank en uitgaven komen elke dag binnen.',
        commercial: 'Commerciële feed',
        commercialDescription:
            'Je kaartuitgever verstuurt de uitgaven. Het beste bij veel kaarten; het instellen duurt een paar dagen en je hoeft nooit opnieuw in te loggen.',
    },
    amex: {
        title: 'Bij welk programma horen je kaarten?',
        corporate: 'Je bedrijf krijgt de rekening voor alle kaarten. De uitgaven komen binnen via een commerciële feed.',
        business: 'Kaarten van een klein bedrijf. Je logt in bij American Express.',
        personal: 'Je eigen kaart. Je logt in bij American Express.',
    },
    cardType: 'Wat voor kaarten heb je?',
    cardProviders: {
        cdf: 'Mastercard Commercial Cards',
        gl1025: 'American Express Corporate Cards',
        vcf: 'Visa Commercial Cards',
    },
    cardProviderDescriptions: {
        cdf: 'Verstuurd als Common Data Format-bestand',
        gl1025: 'Verstuurd als GL1025-bestand',
        vcf: 'Verstuurd als Visa Commercial Format-bestand',
    },
    enableFeed: {
        heading: 'Schakel je kaartfeed in',
        mastercard: 'Schakel je Mastercard-feed in',
        visa: 'Schakel je Visa-feed in',
    },
    instructions: {
        mastercard: {
            first: 'Bel je bank en vraag naar het team voor zakelijke kaarten.',
            second: 'Vraag hun een Common Data Format-feed (CDF3) van je bedrijf naar Ledgerra te sturen.',
            third: 'Noteer de distributie-ID die je krijgt. De volgende pagina vraagt erom.',
        },
        visa: {
            first: 'Bel je bank en vraag naar het team voor zakelijke kaarten.',
            second: 'Vraag hun een Visa Commercial Format-feed (VCF4) van je bedrijf naar Ledgerra te sturen.',
            third: 'Noteer de verwerker-ID, de bank-ID en de bedrijfs-ID. De volgende pagina vraagt om alle drie.',
        },
        amex: {
            first: 'Bel American Express en vraag naar het team voor zakelijke accounts.',
            second: 'Vraag hun een GL1025-feed van je bedrijf naar Ledgerra te sturen.',
            third: 'Noteer de naam van het leveringsbestand. De volgende pagina vraagt erom.',
        },
        stripe: {
            first: 'Log in bij je Stripe-dashboard en open Settings en daarna Integrations.',
            second: 'Kies Ledgerra en geef toestemming om de uitgaven van je kaarten te lezen.',
            third: 'Kom hier terug. Je kaarten verschijnen zodra Stripe ze heeft verstuurd.',
        },
    },
    cardName: {title: 'Hoe moeten deze kaarten heten?', label: 'Naam van de kaarten', hint: 'De naam van de bank die ze heeft uitgegeven, is prima.'},
    details: {
        title: 'Wat heeft je kaartuitgever je verteld?',
        processorID: 'Verwerker-ID',
        bankID: 'Bank-ID',
        companyID: 'Bedrijfs-ID',
        distributionID: 'Distributie-ID',
        deliveryFileName: 'Naam van leveringsbestand',
    },
};

/**
 * Covers the time between opening the bank's login and seeing the cards. The wording relies on the
 * login running in its own window while this page waits and moves on by itself. Failures are kept
 * apart because the user's next step differs: after a refusal one can log in again or pick another
 * bank, whereas a bank that is already connected needs no login.
 */
const connection: Texts['connection'] = {
    title: 'Koppel je bank',
    openBank: 'Inloggen bij je bank',
    inWindow: 'Je bank opent in een eigen venster. Kom hier terug als je klaar bent: deze pagina gaat vanzelf verder.',
    reading: 'Je kaarten worden gelezen...',
    slowTitle: 'Je bank heeft iets meer tijd nodig',
    slow: 'Je kunt intussen iets anders doen. Je kaarten verschijnen vanzelf zodra je bank ze heeft verstuurd.',
    toCards: 'Naar bedrijfskaarten',
    notAvailable: 'Banken kunnen hier nog niet worden gekoppeld.',
    newFeedFailed: 'Je bank is gekoppeld, maar de kaarten konden niet worden gelezen.',
    alreadyConnected: 'Deze bank is al gekoppeld',
    refusedTitle: 'Je bank heeft geen kaarten gedeeld',
    refused: 'Log opnieuw in en sta toe dat je kaarten worden gelezen, of ga terug en kies een andere bank.',
    removeFeed: 'Deze koppeling verwijderen',
};

/** Giving a card to a member. */
const assignment: Texts['assignment'] = {
    chooseAssignee: 'Wie krijgt deze kaart?',
    findMember: 'Naam, e-mailadres of telefoonnummer',
    chooseCard: 'Welke kaart?',
    // Here the name tells whose cards are listed, not who will receive one. The sentence also says
    // that nobody has these cards yet, so it fits only a list from which assigned cards have been
    // left out.
    chooseCardText: ({name}) => `Dit zijn de kaarten van ${name} die nog niemand heeft.`,
    noFreeCards: 'Alle kaarten zijn toegewezen',
    noFreeCardsText: 'Als je bank een nieuwe kaart uitgeeft, verschijnt die hier.',
    chooseCardError: 'Kies een kaart.',
    startDate: 'Begin van de import',
    startDateText: 'Eerdere uitgaven worden niet geïmporteerd.',
    fromBeginning: 'Vanaf het begin',
    fromBeginningDescription: 'Zo ver terug als je bank toestaat, ongeveer 90 dagen.',
    fromDate: 'Vanaf een datum',
    fromNow: 'Vanaf nu',
    date: 'Begindatum',
    confirmTitle: 'Even controleren',
    confirmText: 'Nieuwe uitgaven komen vanzelf binnen, in de chat waarin het lid uitgaven indient.',
    assignee: 'Kaarthouder',
};

/**
 * Texts for one card that has been assigned. Three of them name the accounting connection, and
 * they insert connectionName exactly as given, so the caller passes the name that users should
 * read.
 */
const card: Texts['card'] = {
    title: 'Bedrijfskaart',
    number: 'Kaartnummer',
    lastUpdated: 'Laatste update',
    never: 'Nog niet',
    updateNow: 'Nu bijwerken',
    exportAccount: 'Exportrekening',
    // Says that the choice applies to this card's expenses alone; the connection's name ends the
    // sentence, just before the full stop.
    exportAccountText: ({connectionName}) => `De uitgaven van deze kaart worden geëxporteerd naar deze rekening in ${connectionName}.`,
    // Label leading to the settings of the connection as a whole, in contrast to the account of
    // this single card.
    exportSettings: ({connectionName}) => `Exportinstellingen voor ${connectionName}`,
    defaultAccount: 'Standaardrekening',
    noAccounts: 'Geen rekeningen gevonden',
    // Goes with the "Geen rekeningen gevonden" title and tells the user both steps: add the
    // account in the accounting system, then synchronise. Without the second step the new account
    // would not show up here.
    noAccountsText: ({connectionName}) => `Voeg een rekening toe in ${connectionName} en synchroniseer de verbinding opnieuw.`,
    expenses: 'Uitgaven van deze kaart',
    unassign: 'Toewijzing van kaart opheffen',
    // In this text the name is the member who loses the card. The second sentence matters to the
    // user: unassigning stops new expenses but leaves the existing ones in place.
    unassignPrompt: ({name}) => `Er komen geen uitgaven van deze kaart meer binnen voor ${name}. Uitgaven die er al zijn, blijven staan.`,
};

/**
 * Settings that hold for a whole feed rather than one card, ending with the texts for removing it.
 */
const settings: Texts['settings'] = {
    title: 'Instellingen van kaartfeed',
    feedName: 'Naam van kaartfeed',
    feedNameHint: 'Alleen beheerders zien deze naam.',
    closeDate: 'Afsluitdatum van overzicht',
    closeDateText: 'De dag waarop het overzicht van deze kaarten wordt afgesloten.',
    lastDayOfMonth: 'Laatste dag van de maand',
    lastBusinessDayOfMonth: 'Laatste werkdag van de maand',
    // Puts a bare number into the sentence, so 15 gives "Dag 15 van de maand". The last day and
    // the last business day have their own texts above, because their number changes from month to
    // month.
    dayOfMonth: ({day}) => `Dag ${day} van de maand`,
    customDay: 'Een andere dag van de maand',
    customDayError: 'Kies een dag.',
    liability: 'Leden mogen deze uitgaven verwijderen',
    liabilityText: 'Schakel dit uit als het bedrijf verantwoordelijk is voor alles wat met deze kaarten wordt betaald.',
    remove: 'Kaartfeed verwijderen',
    // The name comes first and the verb last, as Dutch word order asks, so "Visa" gives "Visa
    // verwijderen?".
    removeTitle: ({name}) => `${name} verwijderen?`,
    // Both forms are built on each call, and the caller picks one by the count. The singular
    // writes "één kaart" in words and suits a count of 1 only; with 3 the plural reads "De
    // toewijzing van 3 kaarten wordt opgeheven". The verb stays singular in both, because its
    // subject is "de toewijzing". A feed without assigned cards has a separate text below that
    // mentions no assignments.
    removePrompt: ({count}) => ({
        one: 'De toewijzing van één kaart wordt opgeheven en de uitgaven komen niet meer binnen.',
        other: `De toewijzing van ${count} kaarten wordt opgeheven en de uitgaven komen niet meer binnen.`,
    }),
    removeEmptyPrompt: 'Er komen geen uitgaven meer binnen via deze feed.',
};

/**
 * Joins the groups above under the keys that the translation table expects. The shorthand
 * properties work because each constant has the same name as its key, so renaming a constant means
 * writing its key out here.
 */
export const companyCards: TranslationTable['workspace']['companyCards'] = {
    // Makes a name for a card from its owner: "Sanne" becomes "Kaart van Sanne".
    defaultCardName: ({owner}) => `Kaart van ${owner}`,
    addNewCard,
    connection,
    assignment,
    card,
    settings,
    addCards: 'Bedrijfskaarten toevoegen',
    assign: 'Toewijzen',
    assignCard: 'Kaart toewijzen',
    assignCardFailedError: 'Deze kaart kon niet worden toegewezen. Probeer het opnieuw.',
    // Starts in lower case because the name of whoever assigned the card goes before it. The two
    // arguments are positional and both end up in the text, so swapping them still compiles if
    // both are strings. With "Sanne" and "bedrijfskaart" it reads "heeft Sanne een bedrijfskaart
    // toegewezen!". The second argument follows the article "een" and therefore has to be a noun
    // without an article, like the lower-case companyCard text below.
    assignedCard: (assignee, companyCard) =>
        `heeft ${assignee} een ${companyCard} toegewezen! Geïmporteerde transacties verschijnen in de chat met de uitgaven van deze persoon.`,
    assigned: 'Toegewezen',
    brokenConnection: 'De verbinding met je bank is verbroken, dus er komen geen uitgaven binnen.',
    cardAlreadyAssignedError: 'Deze kaart is al aan iemand toegewezen.',
    cardName: 'Kaartnaam',
    companyCard: 'bedrijfskaart',
    // The verb changes along with the noun here, "kon" for one card and "konden" for more, so each
    // form is a full sentence and not just a different ending.
    failedAssignments: ({count}) => ({one: 'Eén kaart kon niet worden toegewezen.', other: `${count} kaarten konden niet worden toegewezen.`}),
    feed: 'Kaartfeed',
    findCard: 'Kaart zoeken',
    noFeedSubtitle: 'Koppel de kaarten die je bedrijf al heeft. Elke uitgave komt vanzelf binnen, bij het juiste lid.',
    noFeedPoints: {anyBank: 'Kaarten van elke bank', receipts: 'Uitgaven die hun bon vinden', control: 'Je ziet elke dag wie wat uitgeeft'},
    noCards: 'Je bank heeft nog geen kaarten van deze feed doorgegeven.',
    offlineTitle: 'Je bent offline',
    offlinePrompt: 'Je kunt een kaart alleen toewijzen als je verbinding hebt.',
    pendingFeed: 'Je kaartfeed wordt ingesteld',
    pendingFeedText: 'Je kaartuitgever heeft een paar dagen nodig. Dovetta schrijft je zodra je je kaarten kunt toewijzen.',
    promotion: {
        title: 'Nieuwe kaarten nodig?',
        subtitle: 'De Ledgerra Card heeft een limiet per lid, en de uitgaven komen meteen binnen.',
        button: 'Ledgerra Cards aanvragen',
    },
    reconnect: 'Opnieuw verbinden',
    selectFeed: 'Kaartfeeds',
    unassigned: 'Niet toegewezen',
};
