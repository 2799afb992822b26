/*
 * Italian texts for viewing and managing a card: its details, wallet, limits, fraud alerts and
 * delivery. Private details and the magic code are asked for in separate messages. Values such as
 * limits, dates and merchants are inserted unchanged, so they arrive already formatted.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

/**
 * The three limit types share a name and a title, and differ in what happens once money is spent.
 */
export const cardPage: TranslationTable['cardPage'] = {
    // "Wallet" is part of the text, so the platform is passed without it: "Google" gives "Aggiungi
    // a Google Wallet".
    addToWallet: ({platform}) => `Aggiungi a ${platform} Wallet`,
    availableSpend: 'Disponibile da spendere',
    // Follows the same rule for the platform name, but reports the result. "Aggiunta" is feminine
    // to agree with "carta".
    cardAddedToWallet: ({platform}) => `Aggiunta a ${platform} Wallet`,
    cardDetails: {
        address: 'Indirizzo',
        cardNumber: 'Numero della carta',
        cvv: 'CVV',
        expiration: 'Scadenza',
        revealCvv: 'Mostra CVV',
        revealDetails: 'Mostra dettagli',
        updateAddress: 'Aggiorna indirizzo',
    },
    cardDetailsLoadingFailure: 'Si è verificato un errore durante il caricamento dei dettagli della carta. Controlla la connessione a Internet e riprova.',
    cardFraudAlert: {
        // Ends in a question that recognized and notRecognized answer, so the three texts must
        // stay matched.
        alertMessage: ({cardLastFour, amount, merchant, date}) =>
            `Abbiamo notato un addebito insolito sulla tua carta che termina con ${cardLastFour}: ${amount} presso ${merchant} il ${date}. Lo riconosci?`,
        // Starts with a lowercase verb and has no subject, so it reads on from a name shown before
        // it.
        clearedMessage: ({cardLastFour}) => `ha chiarito l'attività insolita. La tua carta che termina con ${cardLastFour} si può usare di nuovo.`,
        // The outcome opposite to clearedMessage, likewise without a subject of its own.
        deactivatedMessage: ({cardLastFour}) => `ha disattivato la carta che termina con ${cardLastFour}`,
        notRecognized: 'Non lo riconosco',
        recognized: 'Lo riconosco',
    },
    // Names the expected wait of a minute or two, so that a short delay isn't taken for a failure.
    enterMagicCode: ({contactMethod}) =>
        `Per vedere i dettagli della tua carta, inserisci il codice magico inviato a ${contactMethod}. Dovrebbe arrivare entro uno o due minuti.`,
    expenses: 'Vedi spese',
    fraudHold: {
        title: 'La tua carta è sospesa',
        text: 'Abbiamo notato attività insolite. Dovetta ti ha chiesto spiegazioni, e la carta funzionerà di nuovo appena sarà tutto chiaro.',
    },
    fixedLimit: {
        name: 'Limite fisso',
        // A fixed limit doesn't refill. With "500 €", the card stops working once 500 € are spent.
        title: ({formattedLimit}) => `Con questa carta puoi spendere fino a ${formattedLimit}, poi si disattiva.`,
    },
    // The link target is filled in by the caller, and the html tag builds the text around it.
    missingPrivateDetails: ({missingDetailsLink}) => html`Prima <a href="${missingDetailsLink}">aggiungi i tuoi dati personali</a>, poi riprova.`,
    monthlyLimit: {
        name: 'Limite mensile',
        // A monthly limit starts again on the first day of the month, whatever was spent before.
        title: ({formattedLimit}) => `Con questa carta puoi spendere fino a ${formattedLimit} al mese. Il limite si azzera il 1º giorno di ogni mese.`,
    },
    physicalCard: {
        activate: 'Attiva carta',
        addShippingDetails: 'Aggiungi dati di spedizione',
        number: 'Numero della carta fisica',
        onItsWay: 'La tua carta è in viaggio e dovrebbe arrivare in 2-3 giorni lavorativi. Attivala quando la ricevi.',
        replace: 'Segnala carta smarrita o danneggiata',
        showPIN: 'Mostra il tuo PIN',
        waitingForDetails: 'Dobbiamo sapere dove inviare la tua carta.',
    },
    reportFraud: 'Segnala frode con carta virtuale',
    reportTravelFraud: 'Segnala frode con carta viaggi',
    smartLimit: {
        name: 'Limite intelligente',
        // A smart limit comes back as submitted expenses are approved, not on a date.
        title: ({formattedLimit}) =>
            `Con questa carta puoi spendere fino a ${formattedLimit}. Il limite si ripristina man mano che le spese inviate vengono approvate.`,
    },
    travelCardCvv: 'CVV della carta viaggi',
    unexpectedError: 'Si è verificato un errore durante il recupero dei dettagli della tua carta Ledgerra. Riprova.',
    validateCardTitle: 'Assicuriamoci che sia tu',
    virtualCardNumber: 'Numero della carta virtuale',
};
