import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {listActions} from '@/libs/model/ReportActionsUtils';
import {getAllReportActions, getReportAction} from '@/libs/records/reportActions';
import type {Maybe, Report} from '@/types';
import {deleteReport} from './deleteReport';

const GONE = `refusals.${CONST.REFUSAL_REASON.GONE}`;

/**
 * Looking at an expense makes its thread. When the expense has gone before the server hears of that, an empty chat with an error would be left.
 * One in which something was written stays, with its error.
 */
export function removeGoneThread(report: Maybe<Report>): void {
    const {errorFields, parentReportActionID, parentReportID, reportID, type} = report ?? {};
    const isThreadOfNothing =
        type === CONST.REPORT.TYPE.CHAT &&
        !!parentReportActionID &&
        Object.values(errorFields?.createChat ?? {}).includes(GONE) &&
        // A new expense that was refused is still shown, and its thread with it.
        getReportAction(parentReportID, parentReportActionID)?.pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD;
    if (
        isThreadOfNothing &&
        !Korund.get(memberKey(KORUNDKEYS.COLLECTION.REPORT_DRAFT_COMMENT, reportID ?? '')) &&
        listActions(getAllReportActions(reportID)).every(({actionName}) => actionName === CONST.REPORT.ACTIONS.TYPE.CREATED)
    ) {
        deleteReport(reportID);
    }
}
