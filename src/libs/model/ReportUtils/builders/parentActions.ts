import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {KorundUpdate} from '@/korund';
import {memberKey, mergeUpdate} from '@/korund';
import {getReportActionMessage} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {isAddCommentAction} from '@/libs/model/ReportActionsUtils/facts/kinds';
import {isDeletedAction} from '@/libs/model/ReportActionsUtils/facts/states';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getReportAction} from '@/libs/records/reportActions';
import type {Maybe, PendingAction, Report, ReportAction} from '@/types';
import {getAllAncestorReportActionIDs} from '../relations/ancestry';
import {getReportOrDraftReport} from '../relations/lookups';

const {ADD, DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/** A thread's footer shows the pictures of this many people. */
const MAX_LISTED_COMMENTERS = 4;

type ThreadSummary = {childVisibleActionCount: number; childCommenterCount: number; childLastVisibleActionCreated: string; childOldestFourAccountIDs?: string};

/** What a message says of its thread after the user has added a reply or deleted one. */
export function updateOptimisticParentReportAction(
    parentAction: Maybe<ReportAction>,
    lastVisibleActionCreated: string,
    change: PendingAction,
    decrement = 1,
): ThreadSummary {
    const summary: ThreadSummary = {
        childVisibleActionCount: parentAction?.childVisibleActionCount ?? 0,
        childCommenterCount: parentAction?.childCommenterCount ?? 0,
        childLastVisibleActionCreated: lastVisibleActionCreated,
        childOldestFourAccountIDs: parentAction?.childOldestFourAccountIDs,
    };
    if (change === ADD) {
        const commenters = summary.childOldestFourAccountIDs ? summary.childOldestFourAccountIDs.split(',') : [];
        const author = String(getCurrentUserAccountID() || '');
        if (commenters.length < MAX_LISTED_COMMENTERS && !commenters.includes(author)) {
            commenters.push(author);
            summary.childCommenterCount += 1;
        }
        return {...summary, childVisibleActionCount: summary.childVisibleActionCount + 1, childOldestFourAccountIDs: commenters.join(',')};
    }
    if (change === DELETE) {
        const childVisibleActionCount = Math.max(0, summary.childVisibleActionCount - decrement);
        return {...summary, childVisibleActionCount, ...(childVisibleActionCount === 0 && {childCommenterCount: 0, childOldestFourAccountIDs: ''})};
    }
    return summary;
}

type Level = {report: Report; reportAction: ReportAction};

/** Makes the update of each level in turn. A deleted message that is left without replies goes too, and the next level counts that. */
function createLevelUpdater(lastVisibleActionCreated: string, change: PendingAction): (level: Level, index: number) => KorundUpdate {
    let hasPreviousGone = false;
    return ({report, reportAction}, index) => {
        const summary = updateOptimisticParentReportAction(reportAction, lastVisibleActionCreated, change, hasPreviousGone ? index + 1 : 1);
        const isDeleted = isDeletedAction(reportAction);
        hasPreviousGone = isDeleted && summary.childVisibleActionCount === 0;
        // A message that was deleted while its first reply was being written comes back as the place of its thread.
        const isBack = change === ADD && isDeleted && isAddCommentAction(reportAction);
        const message = isBack ? {message: [{...getReportActionMessage(reportAction), isDeletedParentAction: true}]} : undefined;
        return mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.REPORT_ACTIONS, report.reportID), {[reportAction.reportActionID]: {...summary, ...message}});
    };
}

export function getOptimisticDataForAncestors(ancestors: readonly Level[], lastVisibleActionCreated: string, change: PendingAction): KorundUpdate[] {
    return ancestors.map(createLevelUpdater(lastVisibleActionCreated, change));
}

/** One entry for each level from the nearest parent upward; `null` where the report or its message isn't on the device. */
export function getOptimisticDataForParentReportAction(
    childReport: Maybe<Report>,
    lastVisibleActionCreated: string,
    change: PendingAction,
): Array<KorundUpdate | null> {
    if (!childReport || isEmptyObject(childReport)) {
        return [];
    }
    const {reportIDs, reportActionsIDs} = getAllAncestorReportActionIDs(childReport, true);
    const updateLevel = createLevelUpdater(lastVisibleActionCreated, change);
    return reportIDs.map((reportID, index) => {
        const report = getReportOrDraftReport(reportID);
        const reportAction = getReportAction(report?.reportID, reportActionsIDs[index]);
        return report && reportAction?.reportActionID ? updateLevel({report, reportAction}, index) : null;
    });
}
