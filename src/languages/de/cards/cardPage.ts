/*
 * Supplies the German texts for viewing and managing a card: its details, limits, wallet, shipping
 * and fraud handling. Functions insert amounts, digits and links that are known when the text is
 * shown. The three limit types have parallel entries, each with a name and a title that explains
 * what happens when the limit is used up.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const cardPage: TranslationTable['cardPage'] = {
    // Takes just the brand, because "Wallet" is already in the sentence; passing the full product
    // name would repeat the word.
    addToWallet: ({platform}) => `Zu ${platform} Wallet hinzufügen`,
    availableSpend: 'Verfügbarer Betrag',
    // Confirms the state after addToWallet and takes the same bare brand.
    cardAddedToWallet: ({platform}) => `Zu ${platform} Wallet hinzugefügt`,
    cardDetails: {
        address: 'Adresse',
        cardNumber: 'Kartennummer',
        cvv: 'CVV',
        expiration: 'Gültig bis',
        revealCvv: 'CVV anzeigen',
        revealDetails: 'Details anzeigen',
        updateAddress: 'Adresse ändern',
    },
    cardDetailsLoadingFailure: 'Beim Laden der Kartendetails ist ein Fehler aufgetreten. Bitte prüfe deine Internetverbindung und versuche es erneut.',
    cardFraudAlert: {
        // Ends in a question that recognized and notRecognized answer. All four values are
        // inserted as given, so the amount needs its currency and the date its display format.
        alertMessage: ({cardLastFour, amount, merchant, date}) =>
            `Uns ist ein ungewöhnlicher Umsatz auf deiner Karte mit den Endziffern ${cardLastFour} aufgefallen: ${amount} bei ${merchant} am ${date}. Erkennst du ihn?`,
        // Starts with a lower-case verb and needs the name of whoever resolved the alert in front
        // of it.
        clearedMessage: ({cardLastFour}) =>
            `hat die ungewöhnliche Aktivität geklärt. Deine Karte mit den Endziffern ${cardLastFour} kann wieder verwendet werden.`,
        // Also a fragment that needs a subject before it, and it has no full stop.
        deactivatedMessage: ({cardLastFour}) => `hat die Karte mit den Endziffern ${cardLastFour} deaktiviert`,
        notRecognized: 'Das war ich nicht',
        recognized: 'Das war ich',
    },
    // The waiting time is part of this text, unlike in the version used for shipping details.
    enterMagicCode: ({contactMethod}) =>
        `Bitte gib den Magic-Code ein, der an ${contactMethod} gesendet wurde, um deine Kartendetails anzusehen. Er sollte in ein bis zwei Minuten ankommen.`,
    expenses: 'Ausgaben ansehen',
    fraudHold: {
        title: 'Deine Karte ist vorübergehend gesperrt',
        text: 'Uns ist ungewöhnliche Aktivität aufgefallen. Dovetta hat dich danach gefragt, und deine Karte funktioniert wieder, sobald das geklärt ist.',
    },
    fixedLimit: {
        name: 'Festes Limit',
        // A fixed limit is not renewed: with "500 €" the card is deactivated once that sum is
        // spent.
        title: ({formattedLimit}) => `Du kannst mit dieser Karte bis zu ${formattedLimit} ausgeben, danach wird sie deaktiviert.`,
    },
    // The link leads to the personal details, which must be filled in before trying again.
    missingPrivateDetails: ({missingDetailsLink}) =>
        html`Bitte <a href="${missingDetailsLink}">füge zuerst deine persönlichen Daten hinzu</a> und versuche es dann erneut.`,
    monthlyLimit: {
        name: 'Monatliches Limit',
        // This limit renews by calendar month, not thirty days after the first purchase: spending
        // on the 31st no longer counts on the 1st.
        title: ({formattedLimit}) =>
            `Du kannst mit dieser Karte bis zu ${formattedLimit} pro Monat ausgeben. Das Limit wird am 1. jedes Kalendermonats zurückgesetzt.`,
    },
    physicalCard: {
        activate: 'Karte aktivieren',
        addShippingDetails: 'Versandangaben hinzufügen',
        number: 'Nummer der physischen Karte',
        onItsWay: 'Deine Karte ist unterwegs und sollte in 2–3 Werktagen ankommen. Aktiviere sie, sobald du sie in der Hand hast.',
        replace: 'Verlorene oder beschädigte Karte melden',
        showPIN: 'PIN anzeigen',
        waitingForDetails: 'Wir müssen wissen, wohin wir deine Karte schicken sollen.',
    },
    reportFraud: 'Betrug mit virtueller Karte melden',
    reportTravelFraud: 'Betrug mit Reisekarte melden',
    smartLimit: {
        name: 'Smartes Limit',
        // Renewal depends on approval instead of the date, so the text names no period.
        title: ({formattedLimit}) =>
            `Du kannst mit dieser Karte bis zu ${formattedLimit} ausgeben. Das Limit wird zurückgesetzt, sobald deine eingereichten Ausgaben genehmigt sind.`,
    },
    travelCardCvv: 'CVV der Reisekarte',
    unexpectedError: 'Beim Abrufen deiner Ledgerra Card-Details ist ein Fehler aufgetreten. Bitte versuche es erneut.',
    validateCardTitle: 'Lass uns sichergehen, dass du es bist',
    virtualCardNumber: 'Nummer der virtuellen Karte',
};
