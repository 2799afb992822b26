/*
 * Turns a reservation into labelled rows of text for display. The confirmation number comes first,
 * followed by the rows for the kind of booking, in the order in which they are shown. The helpers
 * may leave a value empty when something isn't known; listReservationRows drops those rows at the
 * end, so the helpers are not meant to be used without it.
 */
import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {formatAirportInfo, formatPlaceTime, formatSeconds, getLayoverText} from '@/libs/model/TripReservationUtils';
import {translateLocal} from '@/libs/text/Localize';
import type {Maybe, Reservation} from '@/types';

const {CAR, FLIGHT, HOTEL, TRAIN} = CONST.RESERVATION_TYPE;

/**
 * TripDetailsPage uses a label both as React key and as the end of a translation key. A label may
 * therefore occur only once in a booking, and a new one needs its text under "travel.reservation".
 */
type Label =
    | 'address'
    | 'airline'
    | 'arrival'
    | 'arrivalGate'
    | 'cabin'
    | 'cancelBy'
    | 'cancellation'
    | 'carModel'
    | 'checkIn'
    | 'checkOut'
    | 'coach'
    | 'confirmationNumber'
    | 'departure'
    | 'dropOff'
    | 'duration'
    | 'flightNumber'
    | 'layover'
    | 'pickUp'
    | 'railCompany'
    | 'rentalCompany'
    | 'room'
    | 'seat'
    | 'service';

export type ReservationRow = {label: Label; value: string; isCopyable?: boolean};

/**
 * Leaves out missing parts without a gap: "a", undefined and "c" become two lines. If all parts
 * are missing the result is empty, and the row is dropped later.
 */
const joinLines = (...lines: Array<string | undefined>) => lines.filter(Boolean).join('\n');
/** The provider writes "PREMIUM_ECONOMY". */
const readCode = (code: string | undefined) => Str.recapitalize((code ?? '').replaceAll('_', ' '));

function listCancellation({cancellationDeadline, cancellationPolicy}: Reservation): ReservationRow[] {
    return [
        {label: 'cancelBy', value: formatPlaceTime(cancellationDeadline)},
        {label: 'cancellation', value: cancellationPolicy ?? ''},
    ];
}

/**
 * The previous reservation matters only to flights, for the layover.
 */
function listRowsOfKind(reservation: Reservation, previous: Maybe<Reservation>): ReservationRow[] {
    const {
        arrivalGate = '',
        carInfo,
        coachNumber = '',
        company,
        duration,
        end,
        numberOfRooms = 1,
        roomClass,
        route,
        seatNumber = '',
        start,
        type,
    } = reservation;
    const vendor = reservation.vendor ?? '';
    const [from, to] = [formatPlaceTime(start?.date), formatPlaceTime(end?.date)];
    // Only flights and trains use these three rows, while stays and cars take just the times from
    // above. The trim is needed because a text of spaces counts as filled and would leave a blank
    // line between time and city.
    const way: ReservationRow[] = [
        {label: 'departure', value: joinLines(from, formatAirportInfo(start).trim(), start?.cityName)},
        {label: 'arrival', value: joinLines(to, formatAirportInfo(end).trim(), end?.cityName)},
        {label: 'duration', value: formatSeconds(duration)},
    ];
    switch (type) {
        case FLIGHT:
            return [
                {label: 'layover', value: getLayoverText(reservation, previous)},
                ...way,
                {label: 'airline', value: company?.longName ?? ''},
                {label: 'flightNumber', value: route?.airlineCode ?? ''},
                {label: 'cabin', value: readCode(route?.class)},
                {label: 'seat', value: seatNumber},
                {label: 'arrivalGate', value: arrivalGate},
            ];
        case TRAIN:
            return [
                ...way,
                {label: 'service', value: route?.name ?? ''},
                {label: 'railCompany', value: vendor},
                {label: 'coach', value: coachNumber},
                {label: 'seat', value: seatNumber},
            ];
        case HOTEL: {
            // A single room needs no count. With the class "Double", 3 rooms give two lines and 1
            // room gives just "Double".
            const count = numberOfRooms > 1 ? translateLocal('travel.reservation.roomCount', {count: numberOfRooms}) : '';
            return [
                {label: 'checkIn', value: from},
                {label: 'checkOut', value: to},
                {label: 'address', value: start?.address ?? ''},
                {label: 'room', value: joinLines(roomClass, count)},
                ...listCancellation(reservation),
            ];
        }
        case CAR:
            return [
                {label: 'pickUp', value: joinLines(from, start?.location)},
                {label: 'dropOff', value: joinLines(to, end?.location)},
                {label: 'carModel', value: joinLines(carInfo?.name, readCode(carInfo?.engine))},
                {label: 'rentalCompany', value: vendor},
                ...listCancellation(reservation),
            ];
        // A booking of another kind still shows its confirmation number, which is added outside
        // this function.
        default:
            return [];
    }
}

/** The details of one thing that was booked, the code first. What isn't known has no row. */
export function listReservationRows(reservation: Reservation, previous: Maybe<Reservation>): ReservationRow[] {
    // Only the first confirmation is used. If the list is missing or empty, the value becomes an
    // empty string and the filter below removes the row.
    const code: ReservationRow = {label: 'confirmationNumber', value: reservation.confirmations?.[0]?.value ?? '', isCopyable: true};
    return [code, ...listRowsOfKind(reservation, previous)].filter(({value}) => value);
}
