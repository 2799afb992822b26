import {getReportActionText} from '@/libs/model/ReportActionsUtils/relations/plainText';
import type {Maybe, Report, ReportAction} from '@/types';
import {getMoneyStatusText} from './namesByKind';

/** The text of a report's preview in its chat: how the money stands. It is plain text. */
export function getReportPreviewMessage(report: Maybe<Report>, preview?: Maybe<ReportAction>): string {
    // Somebody who may not see the report has only what the server wrote into its preview.
    return report?.reportID ? getMoneyStatusText({report}) : getReportActionText(preview);
}
