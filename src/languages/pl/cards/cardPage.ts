/*
 * Provides the Polish texts for viewing a card: its details, wallet status, spending limit,
 * delivery and fraud alerts. Limit kinds share one shape, a name and a title function, so the
 * caller can pick the kind and call title the same way. Amounts, dates and limits are inserted as
 * received, with no formatting here. The text with a link passes through the html tag; the others
 * are plain.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const cardPage: TranslationTable['cardPage'] = {
    // platform is just the brand part, since the word Wallet is already in the template.
    addToWallet: ({platform}) => `Dodaj do ${platform} Wallet`,
    availableSpend: 'Do wydania',
    cardAddedToWallet: ({platform}) => `Dodano do ${platform} Wallet`,
    cardDetails: {
        address: 'Adres',
        cardNumber: 'Numer karty',
        cvv: 'CVV',
        expiration: 'Ważność',
        revealCvv: 'Pokaż CVV',
        revealDetails: 'Pokaż szczegóły',
        updateAddress: 'Zaktualizuj adres',
    },
    cardDetailsLoadingFailure: 'Wystąpił błąd podczas ładowania danych karty. Sprawdź połączenie z internetem i spróbuj ponownie.',
    cardFraudAlert: {
        alertMessage: ({cardLastFour, amount, merchant, date}) =>
            `Zauważyliśmy nietypowe obciążenie Twojej karty z końcówką ${cardLastFour}: ${amount}, ${merchant}, ${date}. Rozpoznajesz je?`,
        // Starts in lower case, as does deactivatedMessage, so both read as the continuation of a
        // sentence.
        clearedMessage: ({cardLastFour}) => `wyjaśniono nietypową aktywność. Twoja karta z końcówką ${cardLastFour} znów działa.`,
        deactivatedMessage: ({cardLastFour}) => `dezaktywowano kartę z końcówką ${cardLastFour}`,
        notRecognized: 'Nie rozpoznaję',
        recognized: 'Rozpoznaję',
    },
    enterMagicCode: ({contactMethod}) =>
        `Wprowadź magiczny kod wysłany na ${contactMethod}, aby zobaczyć dane karty. Powinien dotrzeć w ciągu minuty lub dwóch.`,
    expenses: 'Pokaż wydatki',
    fraudHold: {
        title: 'Twoja karta jest wstrzymana',
        text: 'Zauważyliśmy nietypową aktywność. Dovetta zapytała Cię o nią, a karta zacznie znów działać, gdy tylko sprawa się wyjaśni.',
    },
    fixedLimit: {
        name: 'Stały limit',
        // This limit does not renew: once the amount is spent the card is deactivated, unlike the
        // monthly and smart kinds below.
        title: ({formattedLimit}) => `Możesz wydać tą kartą maksymalnie ${formattedLimit}, po czym zostanie dezaktywowana.`,
    },
    missingPrivateDetails: ({missingDetailsLink}) => html`Najpierw <a href="${missingDetailsLink}">dodaj swoje dane osobowe</a>, a potem spróbuj ponownie.`,
    monthlyLimit: {
        name: 'Limit miesięczny',
        // Renews by calendar month, on the 1st, not a month after the card was issued or first
        // used.
        title: ({formattedLimit}) =>
            `Możesz wydać tą kartą maksymalnie ${formattedLimit} miesięcznie. Limit odnawia się 1. dnia każdego miesiąca kalendarzowego.`,
    },
    physicalCard: {
        activate: 'Aktywuj kartę',
        addShippingDetails: 'Dodaj dane do wysyłki',
        number: 'Numer karty fizycznej',
        onItsWay: 'Twoja karta jest w drodze i powinna dotrzeć w ciągu 2–3 dni roboczych. Aktywuj ją, gdy będzie już w Twoich rękach.',
        replace: 'Zgłoś utratę lub uszkodzenie karty',
        showPIN: 'Pokaż PIN',
        waitingForDetails: 'Musimy wiedzieć, dokąd wysłać Twoją kartę.',
    },
    reportFraud: 'Zgłoś oszustwo na karcie wirtualnej',
    reportTravelFraud: 'Zgłoś oszustwo na karcie podróżnej',
    smartLimit: {
        name: 'Inteligentny limit',
        // Room to spend comes back as submitted expenses are approved, not on a set date.
        title: ({formattedLimit}) => `Możesz wydać tą kartą maksymalnie ${formattedLimit}. Limit odnawia się w miarę zatwierdzania przesłanych wydatków.`,
    },
    travelCardCvv: 'CVV karty podróżnej',
    unexpectedError: 'Wystąpił błąd podczas pobierania danych Twojej karty Ledgerra. Spróbuj ponownie.',
    validateCardTitle: 'Upewnijmy się, że to Ty',
    virtualCardNumber: 'Numer karty wirtualnej',
};
