/*
 * Shows booked reservations, a trip from which everything has been canceled, and the button that
 * starts a booking. The reservations go from a full record down to a bare type, so ReservationView
 * is drawn with ever less to show.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {BookTravelButton, ReservationView, TripDetailsView} from '@/components/travel';
import type {Report, Reservation} from '@/types';
import type {Family} from '../../types';

const {CAR, FLIGHT, HOTEL, TRAIN} = CONST.RESERVATION_TYPE;

/**
 * One array is shared by the flight, the train and the hotel; the two cars have no confirmation.
 */
const confirmations = [{name: 'Confirmation Number', value: 'Q7XK2M'}];
/**
 * The start dates cover several forms: with an offset, in UTC, as a day alone and missing. The
 * flight's 18:35 at -05:00 is 23:35 in UTC.
 */
const RESERVATIONS: readonly Reservation[] = [
    {
        type: FLIGHT,
        confirmations,
        start: {date: '2026-03-03T18:35:00-05:00', shortName: 'JFK', longName: 'John F. Kennedy'},
        end: {shortName: 'MAD', longName: 'Madrid Barajas'},
        company: {longName: 'Atlantic Air'},
    },
    {
        type: TRAIN,
        confirmations,
        start: {date: '2026-03-04T08:05:00Z', longName: 'Penn Station', shortName: 'NYP'},
        end: {longName: 'Boston South'},
        vendor: 'Northeast Rail',
    },
    {type: HOTEL, confirmations, start: {date: '2026-03-04T15:00:00Z', longName: 'HOTEL MIRADOURO', address: 'Rua da Graça 14 1170-169, Lisbon, PT'}},
    {type: CAR, carInfo: {name: 'Compact, automatic'}, start: {date: '2026-03-05'}},
    // Nobody knows more of it.
    {type: CAR},
];

/**
 * Only the fields that this example needs are filled in, so the cast has to go through unknown.
 * The empty pnrs list is what leaves the trip without reservations.
 */
const EMPTY = {reportID: '1', tripData: {payload: {pnrs: []}}} as unknown as Report;

export const trips: Family = {
    name: 'Trips',
    examples: [
        {
            name: 'What was booked',
            isWide: true,
            // The type and start date together form the key. They tell the two cars apart, as the
            // one without a start gets the text "undefined" in place of a date; a second car
            // without a date would clash with it.
            render: () => (
                <View>
                    {RESERVATIONS.map((reservation, index) => (
                        <ReservationView
                            key={`${reservation.type}${reservation.start?.date}`}
                            reservation={reservation}
                            transactionID="0"
                            tripRoomReportID="1"
                            sequenceIndex={index}
                            shouldCenterIcon
                        />
                    ))}
                </View>
            ),
        },
        {name: 'Everything has been canceled', render: () => <TripDetailsView tripRoomReport={EMPTY} tripTransactions={[]} />},
        {name: 'Booking', render: () => <BookTravelButton text="Book a trip" activePolicyID={undefined} />},
    ],
};
