/*
 * Turns a trip report into one flat list of reservations sorted by start, and derives bookings
 * with fares, icons and the details of a single entry from it. The entries come from the payload
 * of the trip when there is one, otherwise from the receipts of the given transactions; both ways
 * end in the same sort. Bookings are grouped from the sorted list, so they stand in the order of
 * their earliest entry. The numbers of the entries are given out before sorting, so an entry has
 * to be searched for by its number and can't be reached by using that number as a position.
 */
import {CONST} from '@/CONST';
import {convertToBackendAmount} from '@/common/currency';
import type {Maybe, Report, Reservation, ReservationType, SpotnanaTripPayload, Transaction} from '@/types';
import {getAirReservations, getCarReservations, getHotelReservations, getRailReservations} from './bookings';
import {getInstant} from './placeTimes';

const {CAR, FLIGHT, HOTEL, TRAIN} = CONST.RESERVATION_TYPE;
/** Of what comes from the trip itself. */
const NO_TRANSACTION = '0';

export type ReservationListEntry = {
    reservation: Reservation;
    transactionID: string;
    reportID: string | undefined;
    /**
     * Place within one ticket or one receipt, from 0. Zero means that nothing comes before it
     * there.
     */
    reservationIndex: number;
    /** Names the entry; without a payload only together with its transaction. */
    sequenceIndex: number;
};

/** One booking of a trip. */
export type PNRReservationData = {pnrID: string; totalFareAmount: number; currency: string; reservations: ReservationListEntry[]};

type TripReport = Maybe<Pick<Report, 'reportID' | 'tripData'>>;
type TripTransactions = ReadonlyArray<Maybe<Transaction>>;

/** Entries without a time keep their order at the end. */
function sortByStart(entries: ReservationListEntry[]): ReservationListEntry[] {
    // Equal starts return 0 before any subtraction, because Infinity minus Infinity is NaN and
    // gives no order. The sort is stable, so two travelers on the same flight stay in the order in
    // which they were read.
    return entries
        .map((entry) => ({entry, start: getInstant(entry.reservation.start?.date)}))
        .sort((first, second) => (first.start === second.start ? 0 : first.start - second.start))
        .map(({entry}) => entry);
}

function getReservationsFromSpotnanaPayload(reportID: string | undefined, payload: SpotnanaTripPayload): ReservationListEntry[] {
    // Each booking goes through all four readers, so the flat order is booking by booking and,
    // within one, flights, hotels, cars, trains.
    const placed = (payload.pnrs ?? []).flatMap((booking) =>
        [getAirReservations, getHotelReservations, getCarReservations, getRailReservations].flatMap((read) => read(booking, booking.data?.pnrTravelers)),
    );
    // Numbers are fixed before the sort. A stay listed ahead of six flight entries keeps 0 and the
    // flights get 1 to 6, even if a flight then moves to the front.
    return sortByStart(placed.map((one, sequenceIndex) => ({...one, transactionID: NO_TRANSACTION, reportID, sequenceIndex})));
}

function getReservationsFromTripTransactions(transactions: TripTransactions): ReservationListEntry[] {
    // The index restarts with each transaction, so two receipts can both have an entry 0. A
    // missing transaction or receipt adds nothing.
    return sortByStart(
        transactions.flatMap((transaction) =>
            (transaction?.receipt?.reservationList ?? []).map((reservation, index) => ({
                reservation,
                transactionID: transaction?.transactionID ?? '',
                reportID: transaction?.reportID,
                reservationIndex: index,
                sequenceIndex: index,
            })),
        ),
    );
}

/** Everything that was booked for a trip, by its time. */
export function getReservationsFromTripReport(report: TripReport, transactions?: TripTransactions): ReservationListEntry[] {
    // A payload wins even when it lists no bookings; the transactions are then not looked at.
    const payload = report?.tripData?.payload;
    return payload ? getReservationsFromSpotnanaPayload(report.reportID, payload) : getReservationsFromTripTransactions(transactions ?? []);
}

/** A trip's reservations by booking, each with its fare. */
export function getPNRReservationDataFromTripReport(report: TripReport, transactions?: TripTransactions): PNRReservationData[] {
    // A Map keeps the order of insertion, which carries the order by time over to the bookings.
    const bookings = new Map<string, PNRReservationData>();
    for (const entry of getReservationsFromTripReport(report, transactions)) {
        const pnrID = entry.reservation.reservationID ?? '';
        const known = bookings.get(pnrID);
        if (known) {
            known.reservations.push(entry);
        } else {
            // The fare is looked up once, when a booking is first met. Without a payload there is
            // none, which leaves an amount of 0 and no currency.
            const {base, tax} = report?.tripData?.payload?.pnrs?.find(({pnrId}) => pnrId === pnrID)?.data?.totalFareAmount ?? {};
            // Base and tax are added before the conversion: 1.25 and 0.5 make 1.75, which becomes
            // 175.
            const totalFareAmount = convertToBackendAmount((base?.amount ?? 0) + (tax?.amount ?? 0));
            bookings.set(pnrID, {pnrID, totalFareAmount, currency: base?.currencyCode ?? '', reservations: [entry]});
        }
    }
    return [...bookings.values()];
}

/** Icons that are fetched late may be missing. */
type ReservationIcons<Icon> = Readonly<Partial<Record<'Bed' | 'CarWithKey' | 'Luggage' | 'Plane' | 'Train', Icon>>>;

const ICONS = {[FLIGHT]: 'Plane', [HOTEL]: 'Bed', [CAR]: 'CarWithKey', [TRAIN]: 'Train'} as const;

export function getTripReservationIcon<Icon>(icons: ReservationIcons<Icon>, type: ReservationType | undefined): Icon | undefined {
    // A missing type and one without an icon of its own both end at the luggage.
    return icons[(type && ICONS[type]) ?? 'Luggage'];
}

/** The electronic receipt of something that was booked. Its pictures have no car. */
export function getTripEReceiptIcon<Icon>(icons: Pick<ReservationIcons<Icon>, 'Bed' | 'Plane'>, transaction: Maybe<Transaction>): Icon | undefined {
    // Only the first reservation of the receipt decides.
    const type = transaction?.receipt?.reservationList?.[0]?.type;
    if (type === HOTEL) {
        return icons.Bed;
    }
    return type === FLIGHT || type === CAR ? icons.Plane : undefined;
}

/** What has a number, and what comes before it on the same ticket. */
export function getReservationDetailsFromSequence<Icon>(icons: ReservationIcons<Icon>, entries: readonly ReservationListEntry[], sequenceIndex: number) {
    // An unknown number gives -1, and reading that place gives undefined, so the result has no
    // reservation and shows the luggage. Lists from receipts should hold one transaction only, as
    // the first match wins.
    const place = entries.findIndex((entry) => entry.sequenceIndex === sequenceIndex);
    const entry = entries[place];
    return {
        reservation: entry?.reservation,
        prevReservation: entry && entry.reservationIndex > 0 ? entries[place - 1]?.reservation : undefined,
        reservationType: entry?.reservation.type,
        reservationIcon: getTripReservationIcon(icons, entry?.reservation.type),
    };
}
