/*
 * Gathers the Italian texts for booking and following business travel: setup and its obstacles,
 * terms, company verification, domain choice, trips and the details of a reservation. Fixed labels
 * are strings, while sentences that depend on a domain, a route or a place are functions. Counted
 * nouns return both plural forms and leave the choice to the caller. Some entries are only pieces
 * of a sentence, so their order and spacing depend on the text placed around them.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

/**
 * Three entries read as one sentence: subtitle ends in "Puoi", bookADemo continues with "prenotare
 * una demo", and toLearnMore closes it. The last piece has its own leading space, but the first
 * two meet without one, so whoever joins them must add it. That is also why bookADemo starts in
 * lower case, unlike bookDemo under manageTrips, which stands alone.
 */
export const travel: TranslationTable['travel'] = {
    /** Stands in the middle of a sentence, after the number of days. */
    carRental: ' di noleggio auto',
    bookADemo: 'prenotare una demo',
    errorMessage: 'Non è stato possibile configurare i viaggi. Riprova più tardi.',
    flightTo: 'Volo per',
    header: 'Prenota viaggi',
    nightIn: 'notte presso',
    nightsIn: 'notti presso',
    // The route becomes the target of the link, so the caller passes it ready for use in an href.
    phoneError: ({phoneErrorMethodsRoute}) =>
        html`<rbr>Per prenotare viaggi, <a href="${phoneErrorMethodsRoute}">aggiungi un'email di lavoro al tuo account</a>.</rbr>`,
    subtitle: 'Con Ledgerra Travel trovi le migliori offerte di viaggio e gestisci tutte le spese di lavoro in un unico posto. Hai domande? Puoi',
    termsAndConditions: {
        title: 'Accetta i termini di viaggio',
        subtitle: `I viaggi si prenotano con Ledgerra Travel. Prima leggi i suoi <a href="${CONST.VETUS_PUBLIC_URLS.TRAVEL_TERMS_URL}">termini e condizioni</a>.`,
        label: 'Accetto i termini e condizioni di Ledgerra Travel',
        defaultWorkspaceError:
            'Per attivare Ledgerra Travel devi impostare un workspace predefinito. Vai a Impostazioni > Workspace > fai clic sui tre puntini verticali accanto a un workspace > Imposta come workspace predefinito, poi riprova!',
    },
    toLearnMore: ' per saperne di più.',
    trainTo: 'Treno per',
    verifyCompany: {
        title: 'Verifichiamo la tua azienda',
        prompt: 'Ci serve qualche informazione in più prima che la tua azienda possa viaggiare. Dovetta la esaminerà con te.',
        confirm: 'Chatta con Dovetta',
        // Written as a request to the support side and not to the traveller: it names the domain
        // for which travel should be checked and enabled.
        dovettaMessage: ({domain}) => `Attivazione dei viaggi non riuscita per il dominio ${domain}. Controlla e attiva i viaggi per questo dominio.`,
    },
    manageTrips: {
        subtitle: 'Prenota voli, hotel, auto e treni. Ogni viaggio ha una propria stanza, con tutte le prenotazioni e le spese.',
        bookTrip: 'Prenota o gestisci un viaggio',
        bookDemo: 'Prenota una demo',
    },
    blocked: {title: 'Qui non puoi ancora prenotare viaggi', prompt: 'Chiedi a Dovetta che cosa puoi fare.'},
    requested: {title: 'Abbiamo la tua richiesta', prompt: 'Ti avviseremo appena potrai prenotare.'},
    site: {
        couldNotOpen: 'Non è stato possibile aprire il sito dei viaggi. Riprova più tardi.',
        windowBlocked: 'Il tuo browser ha bloccato la finestra del sito dei viaggi. Consentila e riprova.',
    },
    domainSelector: {
        title: "Dominio dell'azienda",
        subtitle: 'Per quale dominio viaggi?',
        /** Marks the domain of the person's own address. */
        yours: 'Il tuo',
    },
    domainPermission: {
        title: "Chiedi l'autorizzazione",
        // Needs a known domain, since the sentence names it twice over, once directly and once as
        // "questo dominio"; otherwise subtitleWithoutDomain speaks of the workspace instead.
        subtitle: ({domain}) => html`Solo un amministratore di ${domain} può configurare i viaggi per questo dominio.`,
        /** Where no domain is known. */
        subtitleWithoutDomain: 'Solo un amministratore del tuo workspace può configurare i viaggi.',
    },
    publicDomain: {
        title: "Per i viaggi serve un'email aziendale",
        subtitle: 'Un amministratore del tuo workspace deve averne una come metodo di contatto predefinito.',
        addEmail: "Aggiungi un'email di lavoro",
    },
    trip: {
        viewTrip: 'Vedi viaggio',
        // Takes no argument, because the count goes to the other form: other(3) gives "Altre 3
        // prenotazioni", while a single booking uses the fixed text in one.
        moreBookings: () => ({one: '1 altra prenotazione', other: (count) => `Altre ${count} prenotazioni`}),
        emptyTitle: 'Nessuna prenotazione',
        emptySubtitle: 'Questo viaggio non ha prenotazioni, oppure sono state tutte annullate.',
    },
    reservation: {
        /** What is shown, above its details. */
        way: ({from, to}) => `${from} – ${to}`,
        flight: 'Volo',
        hotel: 'Hotel',
        car: 'Noleggio auto',
        train: 'Treno',
        other: 'Prenotazione',
        traveler: 'Viaggiatore',
        confirmationNumber: 'Numero di conferma',
        departure: 'Partenza',
        arrival: 'Arrivo',
        arrivalGate: "Gate d'arrivo",
        layover: 'Scalo',
        /** How long one waits for the next flight, and where. */
        layoverIn: ({duration, place}) => `${duration} a ${place}`,
        duration: 'Durata',
        airline: 'Compagnia aerea',
        flightNumber: 'Numero del volo',
        cabin: 'Classe',
        seat: 'Posto',
        coach: 'Carrozza',
        service: 'Servizio ferroviario',
        railCompany: 'Compagnia ferroviaria',
        checkIn: 'Check-in',
        checkOut: 'Check-out',
        address: 'Indirizzo',
        room: 'Camera',
        // Has the same shape as moreBookings, so one is a string and other is a function: other(2)
        // gives "2 camere".
        roomCount: () => ({one: '1 camera', other: (count) => `${count} camere`}),
        pickUp: 'Ritiro',
        dropOff: 'Riconsegna',
        carModel: 'Auto',
        rentalCompany: 'Società di noleggio',
        cancellation: 'Cancellazione',
        cancelBy: 'Annulla entro',
        changeBooking: 'Cambia questa prenotazione',
    },
};
