/*
 * Shows the heading block of a trip above its bookings. The report is read by its ID from the
 * store, and the trip's transactions come from a hook with the same ID; both then feed the dates
 * line and the details view. Pending changes of the report are passed to the offline wrapper
 * around the whole block, so name, dates and bookings share one pending state.
 */
import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {toMemberID} from '@/libs/base/toMemberID';
import {getReportName} from '@/libs/model/ReportUtils';
import {getReservationsFromTripReport, getTripDates} from '@/libs/model/TripReservationUtils';
import {TripDetailsView} from './TripDetailsView';
import {useTripTransactions} from './useTripTransactions';

/** The top of a trip's room: its name, its days, and everything that was booked. */
export function TripSummary({reportID}: {reportID: string | undefined}) {
    const styles = useThemeStyles();
    const [report] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.REPORT, toMemberID(reportID)));
    const transactions = useTripTransactions(reportID);
    const name = useComputed(() => getReportName(report), [report]);
    // This return has to stay below the hooks: React needs them called in the same order on each
    // render, also while the ID is still undefined.
    if (!reportID) {
        return null;
    }
    // Derived from the reservations on each render. When the result is empty, the line under the
    // name is left out.
    const dates = getTripDates(report, getReservationsFromTripReport(report, transactions));
    return (
        <OfflineWithFeedback pendingAction={report?.pendingAction}>
            <View testID="TripSummary" style={styles.gap2}>
                <View style={[styles.ph5, styles.gap0Half]}>
                    <Text role="heading" aria-level={2} style={styles.textHeadlineH1}>
                        {name}
                    </Text>
                    {!!dates && <Text style={styles.textSupportingNormal}>{dates}</Text>}
                </View>
                <TripDetailsView tripRoomReport={report} tripTransactions={transactions} shouldShowHorizontalRule={false} />
            </View>
        </OfflineWithFeedback>
    );
}
