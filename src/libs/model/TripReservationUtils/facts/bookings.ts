/*
 * Turns a Spotnana booking record into flat lists of reservations, with one function for each of
 * flights, hotels, cars and trains. Each reads only its own part of the record and gives an empty
 * list when that part is absent. Names and emails come from a separate list of travelers, matched
 * by user ID except for cars. Every reservation is paired with an index that tells its place
 * within its ticket, or 0 where the record holds a single booking.
 */
import {CONST} from '@/CONST';
import type {Maybe, Reservation, ReservationType, SpotnanaAddress, SpotnanaAirTravelerInfo, SpotnanaPersonalInfo, SpotnanaPNR, SpotnanaTraveler} from '@/types';

const {CAR, FLIGHT, HOTEL, TRAIN} = CONST.RESERVATION_TYPE;
const CONFIRMATION = 'Confirmation Number';

type Travelers = readonly SpotnanaTraveler[] | undefined;

/** What was booked, and its place within its ticket. */
export type PlacedReservation = {reservation: Reservation; reservationIndex: number};

/**
 * Used before joining, so that a missing or empty part leaves no stray space or comma behind.
 */
const isPresent = (text: string | undefined) => !!text;
/**
 * The list has one entry even without a number, whose value is then an empty text.
 */
const confirmedAs = (value: string | undefined) => [{name: CONFIRMATION, value: value ?? ''}];

/** "PT2H5M" is 7500. Lengths with days in them give 0. */
export function parseDurationToSeconds(duration: string): number {
    // Each part is optional and counts as 0 when left out: "PT1H30M15S" is 3600 + 1800 + 15 =
    // 5415. A text that doesn't match at all falls back to the empty array and gives 0 as well.
    const [, hours = '0', minutes = '0', seconds = '0'] = /PT(?:(\d+)H)?(?:(\d+)M)?(?:(\d+)S)?/.exec(duration) ?? [];
    return Number(hours) * 3600 + Number(minutes) * 60 + Number(seconds);
}

export function getSeatByLegAndFlight(traveler: SpotnanaAirTravelerInfo, leg: number, flight: number): string {
    // Flights are numbered within their leg, so both indexes must agree. Two seats on one flight
    // read "12A, 12B"; without a booking the result is an empty text.
    const seats = traveler.booking?.seats?.filter(({legIdx, flightIdx}) => legIdx === leg && flightIdx === flight) ?? [];
    return seats
        .map(({number}) => number)
        .filter(isPresent)
        .join(', ');
}

/** The family's name stands first. */
export function getTravelerName(person: Maybe<SpotnanaPersonalInfo>): string {
    // Somebody with only family1 "Doe" and given "Ann" becomes "Doe Ann", and a missing person an
    // empty text.
    const {family1, family2, middle, given} = person?.name ?? {};
    return [family1, family2, middle, given].filter(isPresent).join(' ').trim();
}

/** Of the place where a car stands only the street. */
export function getAddressFromLocation(address: Maybe<SpotnanaAddress>, type: ReservationType): string {
    const {addressLines = [], administrativeArea, locality, postalCode, regionCode} = address ?? {};
    const street = addressLines.join(', ');
    if (type === CAR) {
        return street.trim();
    }
    // The postal code follows the street after a space, the rest after commas: "1 Main St 10001,
    // Springfield, IL, US". Without a street the text starts with the postal code.
    const start = [street, postalCode].filter(isPresent).join(' ');
    return [start, locality, administrativeArea, regionCode].filter(isPresent).join(', ').trim();
}

export function findTravelerInfo(travelers: Travelers, userID: string | undefined): SpotnanaPersonalInfo | undefined {
    return travelers?.find(({userId}) => userId?.id === userID)?.personalInfo;
}

/**
 * Both fields are filled with empty text when the traveler wasn't found, so the reservation keeps
 * its shape.
 */
const describeTraveler = (person: Maybe<SpotnanaPersonalInfo>) => ({travelerPersonalInfo: {name: getTravelerName(person), email: person?.email ?? ''}});

/** Each traveler has flights of their own: a booking for two gives every flight twice. */
export function getAirReservations({pnrId, data}: SpotnanaPNR, travelers: Travelers): PlacedReservation[] {
    const {airlineInfo = [], airportInfo = []} = data?.additionalMetadata ?? {};
    // An airport absent from the metadata is still named, by its code, and its city stays empty.
    const describeAirport = (code = '') => {
        const airport = airportInfo.find(({airportCode}) => airportCode === code);
        const cityName = [airport?.cityName, airport?.stateCode, airport?.countryName].filter(isPresent).join(', ');
        return {shortName: code, longName: airport?.airportName ?? code, cityName, timezoneOffset: ''};
    };
    const describeCoupon = (traveler: SpotnanaAirTravelerInfo, legIdx: number, flightIdx: number): Reservation => {
        // A coupon holds only positions: legIdx picks the leg and flightIdx the flight within it.
        // If they lead nowhere, the reservation is still made, with empty dates and codes, so the
        // coupon keeps its place in the ticket.
        const flight = data?.airPnr?.legs?.[legIdx]?.flights?.[flightIdx];
        // The route's airlineCode joins both parts, "XX" and "12" giving "XX12", while the company
        // keeps the bare code and uses it as its name when the metadata has none.
        const {airlineCode = '', num = ''} = flight?.marketing ?? {};
        return {
            type: FLIGHT,
            reservationID: pnrId,
            start: {date: flight?.departureDateTime?.iso8601 ?? '', ...describeAirport(flight?.origin)},
            end: {date: flight?.arrivalDateTime?.iso8601 ?? '', ...describeAirport(flight?.destination)},
            company: {shortName: airlineCode, phone: '', longName: airlineInfo.find((one) => one.airlineCode === airlineCode)?.airlineName ?? airlineCode},
            route: {number: num, airlineCode: airlineCode + num, class: flight?.cabin},
            legId: legIdx,
            confirmations: confirmedAs(flight?.vendorConfirmationNumber),
            arrivalGate: flight?.arrivalGate,
            seatNumber: getSeatByLegAndFlight(traveler, legIdx, flightIdx),
            duration: parseDurationToSeconds(flight?.duration?.iso8601 ?? ''),
            ...describeTraveler(findTravelerInfo(travelers, traveler.userId?.id)),
        };
    };
    // Indexes start again at 0 with each ticket, so two travelers with a ticket of two flights
    // each give 0, 1, 0, 1. The coupons are copied first because sort would reorder the record
    // itself. They are sorted by leg alone, and the sort is stable: flights of the same leg keep
    // the order in which they came.
    return (data?.airPnr?.travelerInfos ?? []).flatMap((traveler) =>
        (traveler.tickets ?? []).flatMap(({flightCoupons = []}) =>
            [...flightCoupons]
                .sort((first, second) => first.legIdx - second.legIdx)
                .map(({legIdx, flightIdx}, reservationIndex) => ({reservation: describeCoupon(traveler, legIdx, flightIdx), reservationIndex})),
        ),
    );
}

export function getHotelReservations({pnrId, data}: SpotnanaPNR, travelers: Travelers): PlacedReservation[] {
    const stay = data?.hotelPnr;
    if (!stay) {
        return [];
    }
    const {address, chainCode, chainName, name} = stay.hotelInfo ?? {};
    // Arrival and departure are at the same place, so both ends of the stay share this description
    // and differ only in their dates.
    const place = {shortName: chainCode, longName: name, cityName: chainName, address: getAddressFromLocation(address, HOTEL)};
    // However many guests there are, the reservation carries the name of the stay's first
    // traveler. Missing cancellation terms become null rather than undefined.
    const reservation: Reservation = {
        type: HOTEL,
        reservationID: pnrId,
        start: {date: stay.checkInDateTime?.iso8601, ...place},
        end: {date: stay.checkOutDateTime?.iso8601, ...place},
        company: {longName: chainName},
        confirmations: confirmedAs(stay.vendorConfirmationNumber),
        duration: 0,
        numberOfRooms: stay.numberOfRooms,
        roomClass: stay.room?.roomName,
        cancellationPolicy: stay.room?.cancellationPolicy?.policy ?? null,
        cancellationDeadline: stay.room?.cancellationPolicy?.deadline?.iso8601 ?? null,
        ...describeTraveler(findTravelerInfo(travelers, stay.travelerInfos?.[0]?.userId?.id)),
    };
    return [{reservation, reservationIndex: 0}];
}

export function getCarReservations({pnrId, data}: SpotnanaPNR, travelers: Travelers): PlacedReservation[] {
    const rental = data?.carPnr;
    if (!rental) {
        return [];
    }
    const {carSpec, dropOffLocation, pickupLocation, vendor} = rental.carInfo ?? {};
    // The traveler is the first of the list passed in, with no match by ID. Passing CAR for the
    // addresses reduces both locations to their street.
    const reservation: Reservation = {
        type: CAR,
        reservationID: pnrId,
        start: {date: rental.pickupDateTime?.iso8601, location: getAddressFromLocation(pickupLocation?.address, CAR)},
        end: {date: rental.dropOffDateTime?.iso8601, location: getAddressFromLocation(dropOffLocation?.address, CAR)},
        confirmations: confirmedAs(rental.vendorConfirmationNumber),
        duration: 0,
        vendor: vendor?.name,
        carInfo: {name: carSpec?.displayName, engine: carSpec?.engineType},
        cancellationPolicy: rental.cancellationPolicy?.policy ?? null,
        cancellationDeadline: rental.cancellationPolicy?.deadline?.iso8601 ?? null,
        ...describeTraveler(travelers?.[0]?.personalInfo),
    };
    return [{reservation, reservationIndex: 0}];
}

export function getRailReservations({pnrId, data}: SpotnanaPNR, travelers: Travelers): PlacedReservation[] {
    const {legInfos = [], passengerInfos = [], tickets = []} = data?.railPnr ?? {};
    // A ticket's legs are positions in legInfos, not the rides themselves. For legs [2, 0] the
    // first reservation, with index 0, describes legInfos[2] and keeps legId 2.
    return tickets.flatMap(({legs = [], passengerRefs = []}) =>
        legs.map((legId, reservationIndex) => {
            const ride = legInfos[legId];
            // Only the first allocated space is used, for both the seat and the coach. The empty
            // object lets a ride without a vehicle be taken apart all the same.
            const [{carrierName, timetableId}, space] = [ride?.vehicle ?? {}, ride?.allocatedSpaces?.[0]];
            // The reference is read at the same position as the leg. When there is none, -1 stands
            // in, where an array holds nothing, so the passenger stays undefined.
            const passenger = passengerInfos[passengerRefs[reservationIndex] ?? -1];
            const describeStation = (station: NonNullable<typeof ride>['originInfo']) => ({
                shortName: station?.code,
                longName: station?.name,
                cityName: station?.cityName,
            });
            // The route's name joins carrier and timetable number with a space, or is just the one
            // that is known. Like a coupon without a flight, a leg without a ride still yields a
            // reservation.
            const reservation: Reservation = {
                type: TRAIN,
                reservationID: pnrId,
                start: {date: ride?.departAt?.iso8601, ...describeStation(ride?.originInfo)},
                end: {date: ride?.arriveAt?.iso8601, ...describeStation(ride?.destinationInfo)},
                route: {name: [carrierName, timetableId].filter(isPresent).join(' '), airlineCode: carrierName, number: timetableId},
                legId,
                confirmations: confirmedAs(ride?.ticketNumber),
                seatNumber: space?.seatNumber,
                coachNumber: space?.coachNumber,
                duration: parseDurationToSeconds(ride?.duration?.iso8601 ?? ''),
                vendor: ride?.vendorName,
                ...describeTraveler(findTravelerInfo(travelers, passenger?.userOrgId?.userId?.id)),
            };
            return {reservation, reservationIndex};
        }),
    );
}
