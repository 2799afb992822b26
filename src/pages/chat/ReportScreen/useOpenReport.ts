import {useEffect, useState} from 'react';
import {runAfterPaint} from '@/common/runAfterPaint';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {openReport, updateLastVisitTime} from '@/libs/actions/Report';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getReport, getReportMetadata} from '@/libs/records/reports';

/** Reports come from the disk a moment after the start. */
export function useIsDiskRead(): boolean {
    const areReportsThere = useComputed(() => Korund.isLoaded(KORUNDKEYS.COLLECTION.REPORT), []);
    const [isDiskRead, setIsDiskRead] = useState(areReportsThere);
    useEffect(() => {
        Korund.load().then(() => setIsDiskRead(true));
    }, []);
    return isDiskRead;
}

/** Reports may still come, from the disk or with the app's first load. */
export function useAreReportsLoading(): boolean {
    const {isOffline} = useNetwork();
    const isDiskRead = useIsDiskRead();
    const isLoadingApp = useComputed(() => !!Korund.get(KORUNDKEYS.IS_LOADING_APP), []);
    return !isDiskRead || (isLoadingApp && !isOffline);
}

/**
 * Asks the server for a report: when it is opened, at another message, by another account (a visitor has signed in), and when the
 * connection is back. Tells whether the answer is still to come.
 */
export function useOpenReport(reportID: string | undefined, linkedReportActionID?: string): boolean {
    const accountID = useComputed(getCurrentUserAccountID, []);
    const question = `${accountID},${reportID},${linkedReportActionID}`;
    // Until it has been asked, the store's flag tells of an earlier visit.
    const [asked, setAsked] = useState<string>();
    useEffect(() => {
        if (!reportID) {
            return;
        }
        // What is stored is drawn first.
        return runAfterPaint(() => {
            openReport(reportID, linkedReportActionID);
            setAsked(question);
        });
    }, [reportID, linkedReportActionID, question]);
    useNetwork({onReconnect: () => openReport(reportID, linkedReportActionID)});

    const isAnswerOpen = useComputed(() => !!getReportMetadata(reportID)?.isLoadingInitialReportActions, [reportID]);
    const isBeingMade = useComputed(() => !!getReportMetadata(reportID)?.isOptimisticReport, [reportID]);
    return !!reportID && !isBeingMade && (asked !== question || isAnswerOpen);
}

export function useNoteVisit(reportID: string): void {
    const isFocused = useIsScreenFocused();
    const isStored = useComputed(() => !!getReport(reportID)?.reportID, [reportID]);
    useEffect(() => {
        if (isFocused && isStored) {
            updateLastVisitTime(reportID);
        }
    }, [isFocused, isStored, reportID]);
}
