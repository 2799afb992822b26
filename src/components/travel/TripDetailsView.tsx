/*
 * Lists a trip's bookings, each as a heading with an optional subtitle and one ReservationView per
 * reservation. The bookings are derived from the trip room's report together with its
 * transactions. If there are none, a short note takes their place. The dividing line at the end
 * depends only on its own prop.
 */
import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {getBookingSubtitle, getBookingTitle, getPNRReservationDataFromTripReport} from '@/libs/model/TripReservationUtils';
import type {Report, Transaction} from '@/types';
import {ReservationView} from './ReservationView';

type TripDetailsViewProps = {
    /**
     * While this is undefined the rows carry no pending state, and ReservationView puts an empty
     * ID into the route.
     */
    tripRoomReport: Report | undefined;
    tripTransactions: readonly Transaction[];
    /** A line below the last booking. */
    shouldShowHorizontalRule?: boolean;
};

/** The bookings of a trip, each with its price and what belongs to it. */
export function TripDetailsView({tripRoomReport, tripTransactions, shouldShowHorizontalRule = false}: TripDetailsViewProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Subtitles are worked out together with the bookings, so they are recomputed when the report
    // or the transactions change. The subtitle is split off again in the loop below, which leaves
    // the booking as the helper returned it.
    const bookings = useComputed(
        () => getPNRReservationDataFromTripReport(tripRoomReport, tripTransactions).map((booking) => ({...booking, subtitle: getBookingSubtitle(booking)})),
        [tripRoomReport, tripTransactions],
    );
    return (
        <View>
            {bookings.length === 0 && (
                <View style={[styles.ph5, styles.pv3, styles.gap1]}>
                    <Text style={styles.textStrong}>{translate('travel.trip.emptyTitle')}</Text>
                    <Text style={styles.textLabelSupporting}>{translate('travel.trip.emptySubtitle')}</Text>
                </View>
            )}
            {bookings.map(({subtitle, ...booking}) => {
                // Counts distinct emails, not reservations. Two flights of the same person give 1,
                // and no row names a traveler; two people on one flight give 2, and each row of
                // that booking does. Reservations without an email share one undefined entry, so
                // one known email and one missing count as 2.
                const travelerCount = new Set(booking.reservations.map(({reservation}) => reservation.travelerPersonalInfo?.email)).size;
                // A row's key needs the index besides the transaction, because one transaction may
                // hold several reservations. The pending action is that of the whole trip room and
                // so marks every row alike, and rows stay visible while a deletion is pending.
                // Without the arrow icon a row can still be pressed.
                return (
                    <View key={booking.pnrID} style={styles.pv2}>
                        <View style={[styles.ph5, styles.pb1, styles.gap0Half]}>
                            <Text role="heading" aria-level={3} style={styles.textHeadline}>
                                {getBookingTitle(booking.reservations)}
                            </Text>
                            {!!subtitle && <Text style={styles.textLabelSupporting}>{subtitle}</Text>}
                        </View>
                        {booking.reservations.map(({reservation, sequenceIndex, transactionID}) => (
                            <OfflineWithFeedback
                                key={`${booking.pnrID}-${transactionID}-${sequenceIndex}`}
                                pendingAction={tripRoomReport?.pendingAction}
                                shouldHideOnDelete={false}
                            >
                                <ReservationView
                                    reservation={reservation}
                                    transactionID={transactionID}
                                    tripRoomReportID={tripRoomReport?.reportID}
                                    sequenceIndex={sequenceIndex}
                                    shouldShowArrowIcon={false}
                                    shouldCenterIcon
                                    shouldShowTraveler={travelerCount > 1}
                                />
                            </OfflineWithFeedback>
                        ))}
                    </View>
                );
            })}
            {shouldShowHorizontalRule && <View style={styles.threadDividerLine} />}
        </View>
    );
}
