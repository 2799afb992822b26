/*
 * Holds the Dutch wording for viewing and managing a payment card: its details, spending limits,
 * shipping, wallet and fraud alerts. Limits come in three kinds, `fixedLimit`, `monthlyLimit` and
 * `smartLimit`, which share the shape of a `name` and a `title` function but describe different
 * rules for when money becomes available again. Functions insert values exactly as received, so
 * amounts and dates must be formatted by the caller.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const cardPage: TranslationTable['cardPage'] = {
    // Only the platform name varies and "Wallet" is fixed: "Google" gives "Toevoegen aan Google
    // Wallet".
    addToWallet: ({platform}) => `Toevoegen aan ${platform} Wallet`,
    availableSpend: 'Beschikbaar om uit te geven',
    cardAddedToWallet: ({platform}) => `Toegevoegd aan ${platform} Wallet`,
    cardDetails: {
        address: 'Adres',
        cardNumber: 'Kaartnummer',
        cvv: 'CVV',
        expiration: 'Vervaldatum',
        revealCvv: 'CVV tonen',
        revealDetails: 'Gegevens tonen',
        updateAddress: 'Adres bijwerken',
    },
    cardDetailsLoadingFailure: 'Er is een fout opgetreden bij het laden van de kaartgegevens. Controleer je internetverbinding en probeer het opnieuw.',
    cardFraudAlert: {
        // Asks about one payment, and the `recognized` and `notRecognized` labels below answer it.
        // With "1234", "€ 50" and "Bakker" it reads "eindigend op 1234: € 50 bij Bakker op",
        // followed by the date.
        alertMessage: ({cardLastFour, amount, merchant, date}) =>
            `We zagen een ongebruikelijke betaling met je kaart eindigend op ${cardLastFour}: ${amount} bij ${merchant} op ${date}. Herken je die?`,
        // Starts with a verb and has no subject, so it reads properly only after the name of
        // whoever cleared the activity. `deactivatedMessage` is built the same way.
        clearedMessage: ({cardLastFour}) => `heeft de ongebruikelijke activiteit opgehelderd. Je kaart eindigend op ${cardLastFour} kan weer worden gebruikt.`,
        deactivatedMessage: ({cardLastFour}) => `heeft de kaart eindigend op ${cardLastFour} gedeactiveerd`,
        notRecognized: 'Dit was ik niet',
        recognized: 'Dit was ik',
    },
    // Differs from the code prompts for other card actions by also telling the user how long
    // delivery takes.
    enterMagicCode: ({contactMethod}) =>
        `Voer de magische code in die naar ${contactMethod} is gestuurd om je kaartgegevens te bekijken. Die komt binnen een minuut of twee aan.`,
    expenses: 'Uitgaven bekijken',
    fraudHold: {
        title: 'Je kaart is tijdelijk geblokkeerd',
        text: 'We zagen ongebruikelijke activiteit. Dovetta heeft je ernaar gevraagd, en je kaart werkt weer zodra dat duidelijk is.',
    },
    fixedLimit: {
        name: 'Vaste limiet',
        // A fixed limit does not refill: the text says the card is deactivated once the amount is
        // spent.
        title: ({formattedLimit}) => `Je kunt met deze kaart maximaal ${formattedLimit} uitgeven. Daarna wordt de kaart gedeactiveerd.`,
    },
    // Uses the `html` tag because the text contains an anchor; the link covers the instruction
    // itself and the retry advice stays outside it.
    missingPrivateDetails: ({missingDetailsLink}) => html`<a href="${missingDetailsLink}">Voeg eerst je persoonlijke gegevens toe</a> en probeer het opnieuw.`,
    monthlyLimit: {
        name: 'Maandlimiet',
        // This limit starts afresh on the first day of each calendar month, not a month after the
        // card was issued.
        title: ({formattedLimit}) =>
            `Je kunt met deze kaart maximaal ${formattedLimit} per maand uitgeven. De limiet begint op de 1e dag van elke kalendermaand opnieuw.`,
    },
    physicalCard: {
        activate: 'Kaart activeren',
        addShippingDetails: 'Verzendgegevens toevoegen',
        number: 'Nummer van fysieke kaart',
        onItsWay: 'Je kaart is onderweg en komt binnen 2 tot 3 werkdagen aan. Activeer hem zodra je hem in handen hebt.',
        replace: 'Verloren of beschadigde kaart melden',
        showPIN: 'Je pincode tonen',
        waitingForDetails: 'We moeten weten waar we je kaart naartoe moeten sturen.',
    },
    reportFraud: 'Fraude met virtuele kaart melden',
    reportTravelFraud: 'Fraude met reiskaart melden',
    smartLimit: {
        name: 'Slimme limiet',
        // Here approval frees the limit: with a limit of 100 and 60 spent, 40 is left until
        // submitted expenses are approved.
        title: ({formattedLimit}) =>
            `Je kunt met deze kaart maximaal ${formattedLimit} uitgeven. De limiet komt weer vrij als je ingediende uitgaven worden goedgekeurd.`,
    },
    travelCardCvv: 'CVV van reiskaart',
    unexpectedError: 'Er is een fout opgetreden bij het ophalen van de gegevens van je Ledgerra Card. Probeer het opnieuw.',
    validateCardTitle: 'Even controleren of jij het bent',
    virtualCardNumber: 'Nummer van virtuele kaart',
};
