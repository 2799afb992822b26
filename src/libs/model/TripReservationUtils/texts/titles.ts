/*
 * Writes the titles, subtitles, traveler names and date ranges under which bookings and trips are
 * shown. A booking's title is worded by the type of its first reservation, and the helpers read
 * its beginning from the first entry and its end from the last or from the leg, so the entries
 * must already be in order of time. Lengths are counted in calendar days of the places, while
 * moments are compared as instants. Missing data shortens a text or leaves it empty.
 */
import {CONST} from '@/CONST';
import {joinTexts} from '@/common/joinTexts';
import {Str} from '@/common/Str';
import {getPersonalDetailByLogin} from '@/libs/records/people';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {getFormattedDateRangeForPerDiem, getFormattedDurationBetweenDates} from '@/libs/text/DateUtils';
import {translateLocal} from '@/libs/text/Localize';
import type {Maybe, Report, Reservation} from '@/types';
import {countDaysBetween, getInstant, readPlaceTime} from '../facts/placeTimes';
import type {PNRReservationData, ReservationListEntry} from '../facts/reservations';
import {formatAirportInfo} from './reservationTexts';

const {CAR, FLIGHT, HOTEL, TRAIN} = CONST.RESERVATION_TYPE;

/**
 * Also evens out hotel names: "PARK INN" becomes "Park Inn".
 */
const getStationName = (name: string | undefined) => Str.recapitalize(name ?? '');

/** The way there ends at the last flight of the first leg; the flights after it lead back. */
function getFlightTitle(first: Reservation, reservations: readonly Reservation[]): string {
    // With Paris to Frankfurt and Frankfurt to Tokyo on leg 0 and Tokyo to Paris on leg 1, this
    // finds Tokyo.
    const end = reservations.findLast(({legId}) => legId === first.legId)?.end;
    // The long name comes with a space behind it, hence the trim; if nothing is left, the airport
    // code stands in.
    const place = formatAirportInfo(end, true).trim() || end?.shortName;
    return place ? joinTexts(translateLocal('travel.flightTo'), place) : '';
}

function getTrainTitle(first: Reservation, last: Reservation, count: number): string {
    // Aachen to Bonn and back ends where it began, so the goal is the start of the second ride.
    // The check for a short name keeps two unknown stations from counting as the same one.
    const isReturn = count === 2 && !!first.start?.shortName && first.start.shortName === last.end?.shortName;
    return joinTexts(translateLocal('travel.trainTo'), getStationName((isReturn ? last.start : last.end)?.longName));
}

function getHotelTitle(first: Reservation, last: Reservation): string {
    // An unknown date counts as no nights, which leaves the bare name.
    const nights = countDaysBetween(first.start?.date, last.end?.date) ?? 0;
    const name = getStationName(first.start?.longName);
    return nights > 0 ? joinTexts(String(nights), translateLocal(nights > 1 ? 'travel.nightsIn' : 'travel.nightIn'), name) : name;
}

function getCarTitle(first: Reservation, last: Reservation): string {
    const [start, end] = [first.start?.date, last.end?.date];
    // From 22:00 to 01:00 on the next date is one day. Only a rental within one date is given in
    // hours and minutes.
    const days = countDaysBetween(start, end) ?? 0;
    const length =
        days > 0
            ? translateLocal('common.dayCount', {count: days})
            : getFormattedDurationBetweenDates(translateLocal, new Date(getInstant(start)), new Date(getInstant(end)));
    // The two texts are joined without a separator, so the space between them has to come from the
    // translations.
    return length ? length + translateLocal('travel.carRental') : translateLocal('travel.reservation.car');
}

/** "2 nights in Hotel Miradouro" */
export function getBookingTitle(entries: readonly ReservationListEntry[]): string {
    const reservations = entries.map(({reservation}) => reservation);
    const [first, last] = [reservations[0], reservations.at(-1)];
    // An empty booking has no title. With a single entry, first and last are the same reservation.
    if (!first || !last) {
        return '';
    }
    switch (first.type) {
        case FLIGHT:
            return getFlightTitle(first, reservations);
        case TRAIN:
            return getTrainTitle(first, last, reservations.length);
        case HOTEL:
            return getHotelTitle(first, last);
        case CAR:
            return getCarTitle(first, last);
        default:
            return '';
    }
}

/** As the app calls the traveler elsewhere. The provider puts the family's name first. */
export function getTravelerTitle({travelerPersonalInfo}: Reservation): string {
    return getPersonalDetailByLogin(travelerPersonalInfo?.email)?.displayName || travelerPersonalInfo?.name || '';
}

/** What a booking costs, and for whom it is. */
export function getBookingSubtitle({currency, reservations, totalFareAmount}: PNRReservationData): string {
    // Somebody with three flights is named once, and entries without a name drop out.
    const travelers = new Set(reservations.map(({reservation}) => getTravelerTitle(reservation)).filter(Boolean));
    // Without a currency the amount is left out, even when it isn't 0. Empty parts are removed
    // before joining, so no dot stands alone.
    return [currency && convertToDisplayString(totalFareAmount, currency), [...travelers].join(', ')].filter(Boolean).join(' \u2022 ');
}

/** The days from the first booking to the end of the last, by the calendar of each place. Over the date line somebody can arrive before they leave. */
export function getTripDates(report: Maybe<Pick<Report, 'tripData'>>, entries: readonly ReservationListEntry[]): string {
    // Unreadable dates are dropped first, so the sort compares known times only. Ends are sorted
    // along with starts, since the entry that starts last need not end last.
    const times = entries
        .flatMap(({reservation: {start, end}}) => [start?.date, end?.date].filter((date) => readPlaceTime(date)))
        .sort((one, other) => getInstant(one) - getInstant(other));
    // The dates of the trip itself step in only when no reservation has a readable one.
    const [first = report?.tripData?.startDate, last = report?.tripData?.endDate] = [times[0], times.at(-1)].map((date) => readPlaceTime(date)?.day);
    return first ? getFormattedDateRangeForPerDiem(first, last ?? '') : '';
}
