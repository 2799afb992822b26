/*
 * Supplies the Polish wording for booking business travel, from the first invitation and the terms
 * through company checks to the details of a booked trip. Fixed texts are plain strings, while
 * texts that need a domain, a route, a place or a count are functions that the caller runs with
 * those values. Two of these functions build their text through the html tag, which receives the
 * inserted value apart from the surrounding markup. The terms link is filled in from CONST once,
 * when the module loads.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

/**
 * Some entries are pieces of one sentence, so their edges matter. The subtitle ends in "Możesz",
 * bookADemo continues it and toLearnMore closes it with a leading comma. Neither side of the first
 * join has a space, so whoever joins them must add one. In the same way, nightsIn begins with "×"
 * and expects a number in front of it.
 */
export const travel: TranslationTable['travel'] = {
    carRental: ' wynajmu samochodu',
    bookADemo: 'umówić prezentację',
    errorMessage: 'Nie udało się skonfigurować podróży. Spróbuj ponownie później.',
    flightTo: 'Lot:',
    header: 'Zarezerwuj podróż',
    nightIn: 'nocleg –',
    nightsIn: '× nocleg –',
    // The route becomes the link target, so the caller passes a finished address and not a label.
    phoneError: ({phoneErrorMethodsRoute}) => html`<rbr>Aby rezerwować podróże, <a href="${phoneErrorMethodsRoute}">dodaj do konta służbowy e-mail</a>.</rbr>`,
    subtitle:
        'Korzystaj z Ledgerra Travel, aby mieć najlepsze oferty podróży i zarządzać wszystkimi wydatkami firmowymi w jednym miejscu. Masz pytania? Możesz',
    termsAndConditions: {
        title: 'Zaakceptuj warunki podróży',
        subtitle: `Podróże rezerwuje się przez Ledgerra Travel. Najpierw przeczytaj <a href="${CONST.VETUS_PUBLIC_URLS.TRAVEL_TERMS_URL}">warunki korzystania</a>.`,
        label: 'Akceptuję warunki korzystania z Ledgerra Travel',
        defaultWorkspaceError:
            'Aby włączyć Ledgerra Travel, musisz ustawić domyślną przestrzeń roboczą. Przejdź do Ustawienia > Przestrzenie robocze > kliknij trzy pionowe kropki obok przestrzeni roboczej > Ustaw jako domyślną przestrzeń roboczą, a potem spróbuj ponownie!',
    },
    toLearnMore: ', aby dowiedzieć się więcej.',
    trainTo: 'Pociąg:',
    verifyCompany: {
        title: 'Zweryfikujmy Twoją firmę',
        prompt: 'Zanim Twoja firma zacznie podróżować, musimy dowiedzieć się trochę więcej. Dovetta zajmie się tym razem z Tobą.',
        confirm: 'Czat z Dovetta',
        dovettaMessage: ({domain}) => `Nie udało się włączyć podróży dla domeny ${domain}. Sprawdź to i włącz podróże dla tej domeny.`,
    },
    manageTrips: {
        subtitle: 'Rezerwuj loty, hotele, samochody i pociągi. Każda podróż ma własny pokój ze wszystkimi rezerwacjami i wydatkami.',
        bookTrip: 'Zarezerwuj podróż lub zarządzaj nią',
        bookDemo: 'Umów prezentację',
    },
    blocked: {title: 'Nie możesz jeszcze rezerwować tu podróży', prompt: 'Zapytaj Dovetta, co możesz zrobić.'},
    requested: {title: 'Mamy Twoją prośbę', prompt: 'Damy Ci znać, gdy tylko rezerwacja będzie możliwa.'},
    site: {
        couldNotOpen: 'Nie udało się otworzyć strony podróży. Spróbuj ponownie później.',
        windowBlocked: 'Twoja przeglądarka zablokowała okno strony podróży. Zezwól na nie i spróbuj ponownie.',
    },
    domainSelector: {
        title: 'Domena firmy',
        subtitle: 'Dla której domeny podróżujesz?',

        yours: 'Twoja',
    },
    domainPermission: {
        title: 'Poproś o zgodę',
        // Needs a domain to name; subtitleWithoutDomain is the wording for when there is none, and
        // it points to the workspace administrator instead.
        subtitle: ({domain}) => html`Podróże dla ${domain} może skonfigurować tylko administrator tej domeny.`,

        subtitleWithoutDomain: 'Podróże może skonfigurować tylko administrator Twojej przestrzeni roboczej.',
    },
    publicDomain: {
        title: 'Podróże wymagają firmowego adresu e-mail',
        subtitle: 'Administrator Twojej przestrzeni roboczej musi mieć go jako domyślną metodę kontaktu.',
        addEmail: 'Dodaj służbowy e-mail',
    },
    trip: {
        viewTrip: 'Pokaż podróż',
        // Polish needs three forms: "other" holds the one used after 2 to 4 and "many" the one
        // used after 5. A count of 3 therefore reads "Jeszcze 3 rezerwacje", and 5 reads "Jeszcze
        // 5 rezerwacji".
        moreBookings: () => ({one: 'Jeszcze 1 rezerwacja', other: (count) => `Jeszcze ${count} rezerwacje`, many: (count) => `Jeszcze ${count} rezerwacji`}),
        emptyTitle: 'Brak rezerwacji',
        emptySubtitle: 'Ta podróż nie ma rezerwacji lub wszystkie zostały anulowane.',
    },
    reservation: {
        way: ({from, to}) => `${from} – ${to}`,
        flight: 'Lot',
        hotel: 'Hotel',
        car: 'Wynajem samochodu',
        train: 'Pociąg',
        other: 'Rezerwacja',
        traveler: 'Podróżny',
        confirmationNumber: 'Numer potwierdzenia',
        departure: 'Odlot',
        arrival: 'Przylot',
        arrivalGate: 'Bramka przylotu',
        layover: 'Przesiadka',

        // Both parts are inserted as they come, so the duration must already be readable text: '1
        // h 20 min' and 'Wiedeń' give "1 h 20 min, Wiedeń".
        layoverIn: ({duration, place}) => `${duration}, ${place}`,
        duration: 'Czas trwania',
        airline: 'Linia lotnicza',
        flightNumber: 'Numer lotu',
        cabin: 'Klasa',
        seat: 'Miejsce',
        coach: 'Wagon',
        service: 'Połączenie kolejowe',
        railCompany: 'Przewoźnik kolejowy',
        checkIn: 'Zameldowanie',
        checkOut: 'Wymeldowanie',
        address: 'Adres',
        room: 'Pokój',
        // Same split of plural forms as in moreBookings: 2 gives "2 pokoje" through "other", 5
        // gives "5 pokoi" through "many".
        roomCount: () => ({one: '1 pokój', other: (count) => `${count} pokoje`, many: (count) => `${count} pokoi`}),
        pickUp: 'Odbiór',
        dropOff: 'Zwrot',
        carModel: 'Samochód',
        rentalCompany: 'Wypożyczalnia',
        cancellation: 'Anulowanie',
        cancelBy: 'Anuluj do',
        changeBooking: 'Zmień tę rezerwację',
    },
};
