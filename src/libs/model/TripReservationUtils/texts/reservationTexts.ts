import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {formatDay, formatTravelDate, getFormattedDurationBetweenDates, getLocalDateFromDatetime} from '@/libs/text/DateUtils';
import {translateLocal} from '@/libs/text/Localize';
import type {Maybe, Reservation, ReservationTimeAndPlace} from '@/types';
import {getInstant, readPlaceTime} from '../facts/placeTimes';

const {CAR, FLIGHT, HOTEL, TRAIN} = CONST.RESERVATION_TYPE;
const CODE_END = ' \u2022 ';

/** "Heathrow (LHR)" */
export function formatAirportInfo(place: Maybe<ReservationTimeAndPlace>, shouldShowLongNameOnly = false): string {
    const {longName, shortName = ''} = place ?? {};
    const name = longName ? `${longName} ` : '';
    if (shouldShowLongNameOnly) {
        return name;
    }
    // An airport that nobody has named is called by its code.
    return longName && shortName && longName !== shortName ? `${name}(${shortName})` : name || shortName;
}

/** The code that people are asked for at the counter, with a dot behind it. */
export function getTripReservationCode(reservation: Reservation): string {
    const [confirmation] = reservation.confirmations ?? [];
    return confirmation ? `${confirmation.value ?? ''}${CODE_END}` : '';
}

/** "Saturday, Jan 31, 5:05 PM", by the clock of the place. */
export function formatPlaceTime(date: string | null | undefined): string {
    const known = readPlaceTime(date);
    if (!known) {
        return '';
    }
    return known.time ? formatTravelDate(getLocalDateFromDatetime(`${known.day} ${known.time}:00`, 'UTC')) : formatDay(known.day);
}

/** "2 hours, 5 minutes" */
export function formatSeconds(seconds: number | undefined): string {
    return seconds ? getFormattedDurationBetweenDates(translateLocal, new Date(0), new Date(seconds * 1000)) : '';
}

/** How long one waits at an airport for the next flight, and where. Empty when one flight doesn't go on from the other, as on the way back. */
export function getLayoverText({start, legId, reservationID}: Reservation, previous: Maybe<Reservation>): string {
    const isSameWay = previous?.type === FLIGHT && previous.legId === legId && previous.reservationID === reservationID;
    const end = isSameWay ? previous.end : undefined;
    const wait = getInstant(start?.date) - getInstant(end?.date);
    if (!end?.shortName || end.shortName !== start?.shortName || !Number.isFinite(wait) || wait <= 0) {
        return '';
    }
    return translateLocal('travel.reservation.layoverIn', {duration: formatSeconds(wait / 1000), place: formatAirportInfo(end).trim()});
}

/** Who carries, houses or lends: what stands behind the code in a row. */
export function getReservationDetailText({type, company, vendor, start}: Reservation): string {
    switch (type) {
        case FLIGHT:
            return company?.longName ?? '';
        case TRAIN:
            return vendor ?? '';
        case HOTEL:
            return start?.address ?? '';
        case CAR:
            return start?.location ?? '';
        default:
            return '';
    }
}

/** The name of a stay or a car. Flights and rides are named by their two ends. */
export function getReservationName({type, carInfo, start, vendor}: Reservation): string {
    const name = type === CAR ? carInfo?.name || vendor : Str.recapitalize(start?.longName ?? '');
    return name || translateLocal(`travel.reservation.${type === CAR ? 'car' : type === HOTEL ? 'hotel' : 'other'}`);
}
