/*
 * Shows a trip's name, dates and bookings in a panel. The report and the transactions are both
 * read by the reportID in the route, then used twice: to work out the dates for the subtitle and
 * to fill the list of bookings. A report that isn't a trip room makes the panel not allowed.
 */
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {TripDetailsView, useTripTransactions} from '@/components/travel';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {toMemberID} from '@/libs/base/toMemberID';
import {getReportName, isTripRoom} from '@/libs/model/ReportUtils';
import {getReservationsFromTripReport, getTripDates} from '@/libs/model/TripReservationUtils';
import type {ScreenRoute} from '@/libs/Navigation';
import {PanelPage} from '@/pages/frames/PanelPage';
import type {SCREENS} from '@/SCREENS';

/** Everything that was booked for a trip, also for those who come from one of its expenses. */
export function TripSummaryPage({route}: {route: ScreenRoute<typeof SCREENS.TRAVEL.TRIP_SUMMARY>}) {
    const styles = useThemeStyles();
    const {backTo, reportID} = route.params;
    const [report] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.REPORT, toMemberID(reportID)));
    // The report alone isn't enough, as a trip may be known only from the receipts of its
    // expenses. The tests have such a room: it carries no trip data, and its hotel comes from a
    // transaction.
    const transactions = useTripTransactions(reportID);
    const name = useComputed(() => getReportName(report), [report]);
    return (
        <PanelPage
            testID="TripSummaryPage"
            title={name}
            subtitle={getTripDates(report, getReservationsFromTripReport(report, transactions))}
            backTo={backTo}
            isAllowed={isTripRoom(report)}
        >
            <ScrollView contentContainerStyle={styles.pb5}>
                <TripDetailsView tripRoomReport={report} tripTransactions={transactions} />
            </ScrollView>
        </PanelPage>
    );
}
