/*
 * Picks the one action a report hangs from out of all the actions stored for its parent. The
 * parent's ID chooses the store entry, and the action's ID is built into the selector that reads
 * it.
 */
import {useMemo} from 'react';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {toMemberID} from '@/libs/base/toMemberID';
import type {Report, ReportAction, ReportActions} from '@/types';

export function getParentReportActionSelector(actions: ReportActions | undefined, parentReportActionID: string | undefined): ReportAction | undefined {
    return parentReportActionID ? actions?.[parentReportActionID] : undefined;
}

/** The action from which a report hangs. */
export function useParentReportAction(report: Report | undefined): ReportAction | undefined {
    const parentReportActionID = report?.parentReportActionID;
    // The selector stays the same object until the action's ID changes. As a dependency of the
    // read below, a new one has the action picked again.
    const options = useMemo(
        () => ({
            selector: (actions: ReportActions | undefined) => getParentReportActionSelector(actions, parentReportActionID),
        }),
        [parentReportActionID],
    );
    const key = memberKey(KORUNDKEYS.COLLECTION.REPORT_ACTIONS, toMemberID(report?.parentReportID));
    const [parentReportAction] = useKorundWithSnapshot(key, options, [options.selector]);
    return parentReportAction;
}
