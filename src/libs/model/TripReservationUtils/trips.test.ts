/*
 * Checks the whole way from raw bookings or receipts to the texts on screen, through the public
 * index of the module. Two larger fixtures, a flight ticket for two travelers and a hotel stay,
 * feed the tests of reading, sorting, grouping and layovers; small builders make bare reservations
 * for the titles. The expected texts are English, so the language has to be loaded before any test
 * runs. The fixtures are shared between tests, which only read them.
 */
import {CONST} from '@/CONST';
import {IntlStore} from '@/languages/IntlStore';
import type {Report, Reservation, SpotnanaPNR, Transaction} from '@/types';
import {
    countDaysBetween,
    formatAirportInfo,
    formatPlaceTime,
    getAddressFromLocation,
    getAirReservations,
    getBookingSubtitle,
    getBookingTitle,
    getLayoverText,
    getPNRReservationDataFromTripReport,
    getReservationDetailsFromSequence,
    getReservationsFromTripReport,
    getTravelerName,
    getTripDates,
    getTripReservationCode,
    getTripTotal,
    parseDurationToSeconds,
} from '.';

const {CAR, FLIGHT, HOTEL, TRAIN} = CONST.RESERVATION_TYPE;
/**
 * Plain strings stand in for drawings, as the icon functions accept any type of icon.
 */
const ICONS = {Bed: 'bed', CarWithKey: 'car', Luggage: 'luggage', Plane: 'plane', Train: 'train'};

beforeAll(() => IntlStore.load('en'));

/**
 * The id ties a traveler to their tickets and seats, and also makes the address by which the
 * layover test picks one person.
 */
const person = (id: string) => ({userId: {id}, personalInfo: {email: `${id}@example.com`, name: {family1: 'Doe', given: id}}});

/** Paris to Frankfurt to Tokyo, and back in one flight. The ticket names the way back first. */
const FLIGHTS: SpotnanaPNR = {
    pnrId: 'air',
    data: {
        pnrTravelers: [person('jane'), person('joe')],
        totalFareAmount: {base: {amount: 1.25, currencyCode: 'USD'}, tax: {amount: 0.5}},
        additionalMetadata: {airportInfo: [{airportCode: 'HND', airportName: 'Haneda', cityName: 'Tokyo', countryName: 'Japan'}]},
        airPnr: {
            travelerInfos: ['jane', 'joe'].map((id) => ({
                userId: {id},
                tickets: [
                    {
                        flightCoupons: [
                            {legIdx: 1, flightIdx: 0},
                            {legIdx: 0, flightIdx: 0},
                            {legIdx: 0, flightIdx: 1},
                        ],
                    },
                ],
                booking: {seats: [{legIdx: 0, flightIdx: 1, number: id === 'jane' ? '3A' : '3B'}]},
            })),
            legs: [
                {
                    flights: [
                        {
                            origin: 'CDG',
                            destination: 'FRA',
                            departureDateTime: {iso8601: '2026-05-09T08:00:00+02:00'},
                            arrivalDateTime: {iso8601: '2026-05-09T09:20:00+02:00'},
                        },
                        {
                            origin: 'FRA',
                            destination: 'HND',
                            departureDateTime: {iso8601: '2026-05-09T11:00:00+02:00'},
                            marketing: {airlineCode: 'AB', num: '123'},
                        },
                    ],
                },
                {flights: [{origin: 'HND', destination: 'CDG', departureDateTime: {iso8601: '2026-05-14T10:00:00+09:00'}}]},
            ],
        },
    },
};
/**
 * Has neither a fare nor travelers, so its subtitle comes out empty.
 */
const STAY: SpotnanaPNR = {
    pnrId: 'stay',
    data: {
        hotelPnr: {
            checkInDateTime: {iso8601: '2026-05-10T15:00:00+09:00'},
            checkOutDateTime: {iso8601: '2026-05-12T11:00:00+09:00'},
            hotelInfo: {name: 'PARK INN'},
        },
    },
};

/**
 * The trip's own total of 12.5 EUR is set apart from the fares of the bookings, so a mix-up of the
 * two would show. The cast allows a report with just the fields that are read here.
 */
const trip = (...pnrs: SpotnanaPNR[]): Report =>
    ({reportID: 'room', tripData: {payload: {pnrs, tripPaymentInfo: {totalFare: {amount: 12.5, currencyCode: 'EUR'}}}}}) as Report;
const expense = (transactionID: string, ...reservationList: Reservation[]) => ({transactionID, reportID: 'r', receipt: {reservationList}}) as Transaction;

// The ticket lists the leg back first, so the order CDG, FRA, HND shows that flights are sorted by
// leg and flight. Their index starts again at 0 for the second traveler, and a flight without a
// chosen seat has an empty seat number.
test('flights come in the order of their legs, once for each traveler', () => {
    const flights = getAirReservations(FLIGHTS, FLIGHTS.data?.pnrTravelers);
    expect(
        flights.map(({reservation: {start, seatNumber, travelerPersonalInfo}, reservationIndex}) => [
            start?.shortName,
            reservationIndex,
            seatNumber,
            travelerPersonalInfo?.name,
        ]),
    ).toEqual(
        ['jane', 'joe'].flatMap((name) => [
            ['CDG', 0, '', `Doe ${name}`],
            ['FRA', 1, name === 'jane' ? '3A' : '3B', `Doe ${name}`],
            ['HND', 2, '', `Doe ${name}`],
        ]),
    );
    // Haneda is described in the metadata of the booking and gets its full name. Frankfurt isn't,
    // so its code serves as the long name.
    expect(flights[1]?.reservation).toMatchObject({
        route: {airlineCode: 'AB123'},
        end: {longName: 'Haneda', cityName: 'Tokyo, Japan'},
        start: {longName: 'FRA'},
    });
});

test('a trip over the date line begins with its departure, although it arrives on the day before', () => {
    const flight = (departure: string, arrival: string) =>
        ({reservationID: departure, type: FLIGHT, start: {date: departure}, end: {date: arrival}}) as Reservation;
    // In UTC the first flight leaves on March 1 at 16:00 and lands on March 2 at 04:00, although
    // the local dates run from March 2 back to March 1. Sorting by written date would start the
    // trip a day early.
    const [there, back] = [flight('2026-03-02T05:00:00+13:00', '2026-03-01T20:00:00-08:00'), flight('2026-03-09T22:00:00-07:00', '2026-03-11T06:30:00+13:00')];
    const entries = getReservationsFromTripReport({reportID: 'room'}, [expense('1', there, back)]);
    // No report is passed, so the range can come only from the reservations.
    expect(getTripDates(undefined, entries)).toBe('Mar 2, 2026 - Mar 11, 2026');
});

// Numbers follow the payload: the stay is 0, one traveler's flights are 1 to 3, the other's 4 to
// 6, and the car is 7. The booking without data adds no entry. The car has no time and goes last.
test('a trip is listed by time, and each entry keeps the number of its place in the payload', () => {
    const entries = getReservationsFromTripReport(trip(STAY, FLIGHTS, {pnrId: 'car', data: {carPnr: {}}}, {pnrId: 'empty'}));
    expect(entries.map(({reservation, sequenceIndex}) => `${reservation.reservationID}${sequenceIndex}`)).toEqual([
        'air1',
        'air4',
        'air2',
        'air5',
        'stay0',
        'air3',
        'air6',
        'car7',
    ]);
    expect(entries[0]).toMatchObject({transactionID: '0', reportID: 'room'});
    // The stay is number 0 but fifth in the list, so this fails if the number is used as a
    // position. It has no previous reservation, although flights stand before it, because its own
    // index is 0.
    expect(getReservationDetailsFromSequence(ICONS, entries, 0)).toMatchObject({reservationType: HOTEL, reservationIcon: 'bed', prevReservation: undefined});
    expect(getReservationDetailsFromSequence(ICONS, entries, 99)).toMatchObject({reservation: undefined, reservationIcon: 'luggage'});
    // The stay comes first in the payload, yet the flights lead the bookings because they start a
    // day earlier.
    const bookings = getPNRReservationDataFromTripReport(trip(STAY, FLIGHTS));
    expect(bookings.map(({pnrID, totalFareAmount, currency}) => [pnrID, totalFareAmount, currency])).toEqual([
        ['air', 175, 'USD'],
        ['stay', 0, ''],
    ]);
    expect(bookings.map(getBookingSubtitle)).toEqual(['$1.75 • Doe jane, Doe joe', '']);
    // 12.5 becomes 1250, taken from the payment info and not from the stay, which has no fare.
    expect(getTripTotal(trip(STAY))).toEqual({totalDisplaySpend: 1250, currency: 'EUR'});
});

test('without a payload the receipts tell, as far as they know', () => {
    const early: Reservation = {type: FLIGHT, start: {date: '2026-05-01'}};
    const late: Reservation = {type: HOTEL, start: {date: '2026-05-02T08:00:00'}};
    const unknown: Reservation = {type: CAR};
    // The gap between the two expenses checks that a missing transaction is passed over.
    const entries = getReservationsFromTripReport({reportID: 'room'}, [expense('1', unknown, late), undefined, expense('2', early)]);
    // The car is first on its receipt but has no date, so it goes last and keeps its number 0. Two
    // entries share that number, and only the transaction tells them apart.
    expect(entries.map(({transactionID, sequenceIndex}) => [transactionID, sequenceIndex])).toEqual([
        ['2', 0],
        ['1', 1],
        ['1', 0],
    ]);
    expect(getReservationsFromTripReport(undefined)).toEqual([]);
    expect(getPNRReservationDataFromTripReport({reportID: 'room'}, [])).toEqual([]);
});

/**
 * Leaves out dates and booking IDs, as titles of flights and trains use only places and legs.
 */
const flight = (from: string, to: string, legId = 0): Reservation => ({
    type: FLIGHT,
    legId,
    start: {shortName: from, longName: from},
    end: {shortName: to, longName: to},
});
/**
 * The type comes after the spread, otherwise the ride would remain a flight.
 */
const ride = (from: string, to: string): Reservation => ({...flight(from, to), type: TRAIN});
/**
 * The name is in capitals so that the hotel titles also show the change to "Park Inn". The car
 * titles don't use it.
 */
const during = (type: typeof CAR | typeof HOTEL, start?: string, end?: string): Reservation => ({
    type,
    start: {date: start, longName: 'PARK INN'},
    end: {date: end},
});

// Each row is the expected title followed by the reservations of one booking; the first row is a
// booking without any. The single ride and the three rides make sure that only a pair that ends
// where it began counts as a return. The stay from 23:50 to 06:00 is one night, because dates are
// counted and not hours.
test.each<[title: string, ...Reservation[]]>([
    [''],
    ['Flight to Tokyo', flight('Paris', 'Frankfurt'), flight('Frankfurt', 'Tokyo'), flight('Tokyo', 'Paris', 1)],
    ['Train to Bonn', ride('Aachen', 'Bonn'), ride('Bonn', 'Aachen')],
    ['Train to Bonn', ride('Aachen', 'Bonn')],
    ['Train to Trier', ride('Aachen', 'Bonn'), ride('Bonn', 'Mainz'), ride('Mainz', 'Trier')],
    ['2 nights in Park Inn', during(HOTEL, '2026-06-01T15:00:00+09:00', '2026-06-03T11:00:00+09:00')],
    ['1 night in Park Inn', during(HOTEL, '2026-06-01T23:50:00', '2026-06-02T06:00:00')],
    ['Park Inn', during(HOTEL, '2026-06-01')],
    ['2 days car rental', during(CAR, '2026-06-01T22:00:00', '2026-06-03T01:00:00')],
    ['1 day car rental', during(CAR, '2026-06-01T22:00:00', '2026-06-02T01:00:00')],
    ['9 hours, 30 minutes car rental', during(CAR, '2026-06-01T09:00:00', '2026-06-01T18:30:00')],
    ['Car rental', during(CAR)],
])('a booking is called "%s"', (title, ...reservations) => {
    const entries = reservations.map((reservation, index) => ({reservation, transactionID: '0', reportID: 'r', reservationIndex: index, sequenceIndex: index}));
    expect(getBookingTitle(entries)).toBe(title);
});

test('times are those of the place, whatever the zone of the device', () => {
    // The same clock time with an offset, with Z and with no zone must read alike. Month 13 and
    // February 30 are refused and don't roll over into another date.
    for (const [written, shown] of [
        ['2026-05-09T23:30:00+09:00', 'Saturday, May 9, 11:30 PM'],
        ['2026-05-09T23:30:00Z', 'Saturday, May 9, 11:30 PM'],
        ['2026-05-09T23:30', 'Saturday, May 9, 11:30 PM'],
        ['2026-13-09T23:30', ''],
        ['2026-02-30T23:30', ''],
        ['soon', ''],
        [null, ''],
    ] as const) {
        // No-break spaces and the word "at" between date and time are evened out, so the test
        // holds for either way of formatting.
        expect(
            formatPlaceTime(written)
                .replaceAll(/[\u202f\u00a0]/g, ' ')
                .replace(' at ', ', '),
        ).toBe(shown);
    }
    // Only 44 hours lie between these times, but the date changes twice.
    expect(countDaysBetween('2026-06-01T15:00:00+09:00', '2026-06-03T11:00:00+09:00')).toBe(2);
    // An unknown end gives undefined and not 0; the titles turn it into 0 themselves.
    expect(countDaysBetween('2026-06-01', undefined)).toBeUndefined();
});

test('a layover is the wait for the flight that goes on', () => {
    // Both travelers' flights alternate in the sorted list. Without the filter, the second entry
    // would be the other person's copy of the first flight.
    const [first, second] = getReservationsFromTripReport(trip(FLIGHTS)).filter(
        ({reservation}) => reservation.travelerPersonalInfo?.email === 'jane@example.com',
    );
    // Landing at 09:20 and leaving at 11:00 makes 1 hour and 40 minutes.
    expect(second && getLayoverText(second.reservation, first?.reservation)).toBe('1 hour, 40 minutes in FRA');
    // In reverse order the places don't meet: one flight ends at HND and the other starts at CDG.
    expect(first && getLayoverText(first.reservation, second?.reservation)).toBe('');
    // The same two flights on different legs are no layover, even though place and time fit.
    expect(second && getLayoverText({...second.reservation, legId: 1}, first?.reservation)).toBe('');
});

test('small texts', () => {
    // Two hours and five minutes are 7200 + 300 = 7500 seconds. Text before the duration is
    // skipped, while days and fractions of a second aren't read and give 0.
    expect(['PT2H5M', 'PT1M30S', 'PT30S', 'xxPT1H', '', 'P1DT2H', 'PT1.5S'].map(parseDurationToSeconds)).toEqual([7500, 90, 30, 3600, 0, 0, 0]);
    expect(getTravelerName({name: {family1: 'Doe', middle: 'Q', given: 'Jane'}})).toBe('Doe Q Jane');
    const address = {addressLines: ['A', 'B'], postalCode: 'P', locality: 'L', administrativeArea: 'R', regionCode: 'C'};
    // A hotel gets the full address, a car only the street lines.
    expect([HOTEL, CAR].map((type) => getAddressFromLocation(address, type))).toEqual(['A, B P, L, R, C', 'A, B']);
    // The arrow function matters: handing formatAirportInfo straight to map would pass the index
    // as its second argument, and from the second place on that would ask for the long name only.
    expect([{longName: 'Heathrow', shortName: 'LHR'}, {shortName: 'LHR'}, {}, undefined].map((place) => formatAirportInfo(place))).toEqual([
        'Heathrow (LHR)',
        'LHR',
        '',
        '',
    ]);
    // The space at the end is part of the result, so callers that show the name alone trim it.
    expect(formatAirportInfo({longName: 'Heathrow', shortName: 'LHR'}, true)).toBe('Heathrow ');
    expect(getTripReservationCode({type: CAR, confirmations: [{value: 'XY12'}]})).toBe('XY12 • ');
    expect(getTripReservationCode({type: CAR})).toBe('');
});
