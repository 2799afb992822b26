/*
 * Makes up the bookings of two sample trips in the shape of Spotnana's data. An entry of
 * SAMPLE_TRIPS takes the travelers and a first day, and its builders return one record for each
 * booking. Their times are counted in days from that first day, so a trip can start on any date.
 * buildPayload then adds up the fares and puts one currency on the whole trip. Nothing is stored
 * here, and each build gives the bookings new IDs.
 */
import {CONST} from '@/CONST';
import type {SpotnanaFlight, SpotnanaPNR, SpotnanaRailLeg, SpotnanaTripPayload} from '@/types';
import {createID} from '../records/builders';

/**
 * Days are added in UTC, where each has this same length, so summer time cannot shift a date.
 */
const DAY_MS = 24 * 60 * 60 * 1000;

export type SampleTraveler = {accountID: number; email: string; given: string; family: string};
/**
 * The first day is a plain date such as '2027-03-01', which Date.parse reads as midnight in UTC.
 */
type Request = {travelers: readonly SampleTraveler[]; startDay: string};

/**
 * The keys double as airport codes, and FlightEnd takes its type from them. The zone only serves
 * to work out times here and is left out of the payload.
 */
const AIRPORTS = {
    JFK: {airportCode: 'JFK', airportName: 'John F. Kennedy', cityName: 'New York', stateCode: 'NY', countryName: 'United States', zone: 'America/New_York'},
    MAD: {airportCode: 'MAD', airportName: 'Madrid Barajas', cityName: 'Madrid', countryName: 'Spain', zone: 'Europe/Madrid'},
    LIS: {airportCode: 'LIS', airportName: 'Lisbon Humberto Delgado', cityName: 'Lisbon', countryName: 'Portugal', zone: 'Europe/Lisbon'},
} as const;
const AIRLINE = {airlineCode: 'TQ', airlineName: 'Atlantic Air'};
const NEW_YORK = 'America/New_York';

/** The clock at a place, so many days after the start of the trip. */
function at({startDay}: Request, day: number, time: string, zone: string): {iso8601: string} {
    // Day 4 of a trip from '2027-03-01' is '2027-03-05'. A negative day works too, and buildStay
    // uses it for the day before arrival.
    const date = new Date(Date.parse(startDay) + day * DAY_MS).toISOString().slice(0, 10);
    // The offset is looked up for that very date, at noon UTC, so it follows summer time: New York
    // has GMT-05:00 on 2027-03-01 and GMT-04:00 on 2027-03-15.
    const parts = new Intl.DateTimeFormat('en', {timeZone: zone, timeZoneName: 'longOffset'}).formatToParts(new Date(`${date}T12:00:00Z`));
    // A zone that is level with UTC, such as Lisbon in winter, is named just 'GMT'. Nothing is
    // left of that after the replacement, and 'Z' takes its place.
    const offset = parts.find(({type}) => type === 'timeZoneName')?.value.replace('GMT', '') || 'Z';
    // Day 0 at '18:35' in New York gives '2027-03-01T18:35:00-05:00' for a trip from that date.
    return {iso8601: `${date}T${time}:00${offset}`};
}

/**
 * Departure is on the clock of the first airport and arrival on that of the second, so the
 * duration is passed in rather than taken from the two clocks. From 18:35 in New York to 07:45 in
 * Madrid the clocks differ by 13 hours 10 minutes, but with six hours between the zones the flight
 * takes 7 hours 10.
 */
function buildFlight(request: Request, num: string, [from, departure]: FlightEnd, [to, arrival]: FlightEnd, duration: string): SpotnanaFlight {
    return {
        marketing: {airlineCode: AIRLINE.airlineCode, num},
        origin: from,
        destination: to,
        departureDateTime: at(request, ...departure, AIRPORTS[from].zone),
        arrivalDateTime: at(request, ...arrival, AIRPORTS[to].zone),
        cabin: 'ECONOMY',
        vendorConfirmationNumber: 'Q7XK2M',
        duration: {iso8601: duration},
    };
}

/**
 * The day is counted from the start of the trip, with 0 as the first, and the time is local to the
 * airport. The inner pair is spread into the arguments of at, so its order matters.
 */
type FlightEnd = [airport: keyof typeof AIRPORTS, time: [day: number, time: string]];

const describeTravelers = ({travelers}: Request) =>
    travelers.map(({accountID, email, family, given}) => ({userId: {id: String(accountID)}, personalInfo: {email, name: {family1: family, given}}}));

/**
 * Only the base names a currency, which inCurrency replaces later. The tax is meant in the same
 * one.
 */
const fare = (amount: number, tax: number) => ({base: {amount, currencyCode: 'USD'}, tax: {amount: tax}});

function flyToLisbon(request: Request): SpotnanaPNR {
    // Coupons point at flights by their places in the legs below, so both must change together:
    // leg 0, flight 1 is Madrid to Lisbon, and leg 1, flight 0 is the way home.
    const coupons = [
        {legIdx: 0, flightIdx: 0},
        {legIdx: 0, flightIdx: 1},
        {legIdx: 1, flightIdx: 0},
    ];
    const legs = [
        {
            flights: [
                buildFlight(request, '81', ['JFK', [0, '18:35']], ['MAD', [1, '07:45']], 'PT7H10M'),
                buildFlight(request, '304', ['MAD', [1, '09:20']], ['LIS', [1, '09:40']], 'PT1H20M'),
            ],
        },
        {flights: [buildFlight(request, '92', ['LIS', [4, '11:05']], ['JFK', [4, '14:10']], 'PT8H5M')]},
    ];
    const airportInfo = Object.values(AIRPORTS).map(({zone: _zone, ...airport}) => airport);
    // Every traveler gets a seat for each coupon. The first one sits in 21A, then in 22A from
    // Madrid, and in 21A on the way back; the second has the same rows with C.
    const travelerInfos = request.travelers.map(({accountID}, index) => ({
        userId: {id: String(accountID)},
        tickets: [{flightCoupons: coupons}],
        booking: {seats: coupons.map((coupon) => ({...coupon, number: `${21 + coupon.flightIdx}${'AC'[index % 2]}`}))},
    }));
    // The fare grows with the number of travelers: two of them pay 1224 and a tax of 176.80.
    return {
        pnrId: createID(),
        data: {
            pnrTravelers: describeTravelers(request),
            totalFareAmount: fare(612 * request.travelers.length, 88.4 * request.travelers.length),
            additionalMetadata: {airlineInfo: [AIRLINE], airportInfo},
            airPnr: {travelerInfos, legs},
        },
    };
}

type Stay = {
    name: string;
    address: string;
    locality: string;
    regionCode: string;
    postalCode: string;
    zone: string;
    /**
     * Counted from the start of the trip like the days of flights, so [1, 4] means three nights.
     */
    days: [start: number, end: number];
    /**
     * For the whole stay, before tax. It is not multiplied by nights or rooms.
     */
    price: number;
};

/**
 * Check-in is at 15:00 and check-out at 11:00 on the hotel's own clock. Free cancellation ends at
 * 18:00 on the day before, which for a stay from day 0 is the evening before the trip begins.
 */
function buildStay(request: Request, {name, address, locality, regionCode, postalCode, zone, days: [start, end], price}: Stay): SpotnanaPNR {
    return {
        pnrId: createID(),
        data: {
            pnrTravelers: describeTravelers(request),
            totalFareAmount: fare(price, 24),
            hotelPnr: {
                vendorConfirmationNumber: '884120963',
                travelerInfos: [{userId: {id: String(request.travelers[0]?.accountID)}}],
                checkInDateTime: at(request, start, '15:00', zone),
                checkOutDateTime: at(request, end, '11:00', zone),
                hotelInfo: {address: {addressLines: [address], postalCode, locality, regionCode}, name, chainCode: 'HV', chainName: 'Harbour View Hotels'},
                numberOfRooms: request.travelers.length,
                room: {
                    roomName: 'Queen room',
                    cancellationPolicy: {policy: 'Free until the day before, then one night is charged.', deadline: at(request, start - 1, '18:00', zone)},
                },
            },
        },
    };
}

/**
 * Picked up and returned on day 2 at the same address. The price is for the car, so it does not
 * depend on the number of travelers.
 */
function rentCar(request: Request): SpotnanaPNR {
    const {zone} = AIRPORTS.LIS;
    const address = {addressLines: ['Alameda das Comunidades Portuguesas'], locality: 'Lisbon'};
    return {
        pnrId: createID(),
        data: {
            pnrTravelers: describeTravelers(request),
            totalFareAmount: fare(64, 14.7),
            carPnr: {
                vendorConfirmationNumber: 'RC-20418',
                pickupDateTime: at(request, 2, '09:00', zone),
                dropOffDateTime: at(request, 2, '18:30', zone),
                carInfo: {
                    pickupLocation: {address},
                    dropOffLocation: {address},
                    vendor: {name: 'Tagus Cars'},
                    carSpec: {displayName: 'Compact, automatic', engineType: 'ELECTRIC'},
                },
            },
        },
    };
}

function rideToBoston(request: Request): SpotnanaPNR {
    const [newYork, boston] = [
        {name: 'New York Penn Station', code: 'NYP', cityName: 'New York'},
        {name: 'Boston South Station', code: 'BOS', cityName: 'Boston'},
    ];
    // Both rides take the same 4 hours 5 minutes, 08:05 to 12:10 and 17:20 to 21:25, which is why
    // the duration is fixed. A ride with other times would need its own. Boston keeps New York's
    // time, so one zone does for both ends.
    const buildRide = (isBack: boolean, day: number, departure: string, arrival: string, timetableId: string): SpotnanaRailLeg => ({
        departAt: at(request, day, departure, NEW_YORK),
        arriveAt: at(request, day, arrival, NEW_YORK),
        originInfo: isBack ? boston : newYork,
        destinationInfo: isBack ? newYork : boston,
        vehicle: {carrierName: 'Coastliner', timetableId},
        duration: {iso8601: 'PT4H5M'},
        ticketNumber: `NR${timetableId}7731`,
        vendorName: 'Northeast Rail',
        allocatedSpaces: [{coachNumber: '4', seatNumber: '12'}],
    });
    // The ticket refers to rides and passengers by their places in the two lists below it: legs 0
    // and 1 are there and back, and both belong to passenger 0.
    return {
        pnrId: createID(),
        data: {
            pnrTravelers: describeTravelers(request),
            totalFareAmount: fare(118, 0),
            railPnr: {
                tickets: [{legs: [0, 1], passengerRefs: [0, 0]}],
                legInfos: [buildRide(false, 0, '08:05', '12:10', '172'), buildRide(true, 1, '17:20', '21:25', '175')],
                passengerInfos: [{userOrgId: {userId: {id: String(request.travelers[0]?.accountID)}}}],
            },
        },
    };
}

const LISBON_HOTEL = {name: 'HOTEL MIRADOURO', address: 'Rua da Graça 14', locality: 'Lisbon', regionCode: 'PT', postalCode: '1170-169'};
const BOSTON_HOTEL = {name: 'THE LANTERN HOUSE', address: '88 Commercial Street', locality: 'Boston', regionCode: 'US', postalCode: '02109'};

/** What the travel site offers. */
export const SAMPLE_TRIPS = {
    lisbon: {
        name: 'Lisbon',
        offer: 'Flights by way of Madrid, three nights, and a car for a day',
        dayCount: 5,
        // The parts have to fit each other: the flights land on day 1 and leave on day 4, the
        // hotel covers the nights between, and the car is for day 2. Days 0 to 4 make up the
        // dayCount of 5.
        build: (request: Request) => [
            flyToLisbon(request),
            buildStay(request, {...LISBON_HOTEL, zone: AIRPORTS.LIS.zone, days: [1, 4], price: 486}),
            rentCar(request),
        ],
    },
    boston: {
        name: 'Boston',
        offer: 'There and back by train, and one night',
        dayCount: 2,
        // The night lies between days 0 and 1, and the train back leaves at 17:20, after
        // check-out.
        build: (request: Request) => [rideToBoston(request), buildStay(request, {...BOSTON_HOTEL, zone: NEW_YORK, days: [0, 1], price: 214})],
    },
} as const;

/**
 * Base and tax together, in whole units of the currency and not in cents. A missing part counts as
 * 0. The train costs 118 + 0, the night in Boston 214 + 24.
 */
export function getFare({data}: SpotnanaPNR): number {
    const {base, tax} = data?.totalFareAmount ?? {};
    return (base?.amount ?? 0) + (tax?.amount ?? 0);
}

/**
 * Changes the name of the currency and leaves the amounts as they are. It works on copies, so the
 * given booking keeps its own.
 */
function inCurrency(pnr: SpotnanaPNR, currencyCode: string): SpotnanaPNR {
    const {base, tax} = pnr.data?.totalFareAmount ?? {};
    return {...pnr, data: {...pnr.data, totalFareAmount: {base: {...base, currencyCode}, tax}}};
}

/** A trip with these bookings, which cost the same in every currency. */
export function buildPayload(pnrs: SpotnanaPNR[], currencyCode: string = CONST.CURRENCY.USD): SpotnanaTripPayload {
    // The total is added up anew from the bookings, so it stays right after one is removed. Boston
    // comes to 118 + 238 = 356, and no bookings at all to 0.
    const totalFare = {amount: pnrs.reduce((sum, pnr) => sum + getFare(pnr), 0), currencyCode};
    return {pnrs: pnrs.map((pnr) => inCurrency(pnr, currencyCode)), tripPaymentInfo: {totalFare}};
}
