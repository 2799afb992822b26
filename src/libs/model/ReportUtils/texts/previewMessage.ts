import {getReportActionText} from '@/libs/model/ReportActionsUtils/relations/plainText';
import {isScanning} from '@/libs/model/TransactionUtils/facts/states';
import {isFetchingWaypointsFromServer} from '@/libs/model/TransactionUtils/facts/waypoints';
import {getReportTransactions} from '@/libs/records/transactions';
import {translateLocal} from '@/libs/text/Localize';
import type {Maybe, Report, ReportAction} from '@/types';
import {getMoneyStatusText} from './namesByKind';

/** The text of a report's preview in its chat: how the money stands. It is plain text. */
export function getReportPreviewMessage(report: Maybe<Report>, preview?: Maybe<ReportAction>): string {
    // An amount that is not known yet is not 0.
    const unpriced = report?.total ? [] : getReportTransactions(report?.reportID);
    const count = unpriced.filter(isScanning).length;
    if (count) {
        return translateLocal('iou.receiptScanning', {count});
    }
    if (unpriced.some(isFetchingWaypointsFromServer)) {
        return translateLocal('iou.fieldPending');
    }
    // Somebody who may not see the report has only what the server wrote into its preview.
    return report?.reportID ? getMoneyStatusText({report}) : getReportActionText(preview);
}
