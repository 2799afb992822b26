import {CONST} from '@/CONST';
import type {OriginalMessage, Report, ReportAction, ReportActionName, Transaction} from '@/types';
import {MAYA} from './people';
import {EARLIER, NOW} from './reports';

const {ACTIONS, MESSAGE, UNREPORTED_REPORT_ID} = CONST.REPORT;

type Fields = Partial<ReportAction>;

/** Anything that Maya has done. */
export function anAction<Name extends ReportActionName>(actionName: Name, originalMessage?: OriginalMessage<Name>, fields?: Fields): ReportAction {
    return {
        reportActionID: '900',
        actionName,
        actorAccountID: MAYA.accountID,
        created: NOW,
        lastModified: NOW,
        message: [{type: MESSAGE.TYPE.COMMENT, html: 'did something', text: 'did something'}],
        originalMessage,
        shouldShow: true,
        ...fields,
    };
}

/** The first action of every report. */
export function aCreatedAction(fields?: Fields): ReportAction {
    const message = [{type: MESSAGE.TYPE.TEXT, style: 'strong', text: 'created this report'}];
    return anAction(ACTIONS.TYPE.CREATED, undefined, {reportActionID: '901', created: EARLIER, lastModified: EARLIER, message, ...fields});
}

/** Maya's. The empty text makes a deleted one. */
export function aComment(html = 'Hello', fields?: Fields): ReportAction {
    const message = [{type: MESSAGE.TYPE.COMMENT, html, text: html.replace(/<[^>]*>/g, ''), isEdited: false, whisperedTo: []}];
    return anAction(ACTIONS.TYPE.ADD_COMMENT, {html, lastModified: NOW, whisperedTo: []}, {reportActionID: '902', message, ...fields});
}

/** Maya's action for an expense: it stands in the expense's report, or in her own space when the expense has none. */
export function anExpenseAction({transactionID, reportID, amount, currency, comment}: Transaction, fields?: Fields): ReportAction {
    const isTracked = !reportID || reportID === UNREPORTED_REPORT_ID;
    const {CREATE, TRACK} = CONST.IOU.REPORT_ACTION_TYPE;
    return anAction(
        ACTIONS.TYPE.IOU,
        {
            type: isTracked ? TRACK : CREATE,
            IOUTransactionID: transactionID,
            IOUReportID: isTracked ? undefined : reportID,
            amount: Math.abs(amount),
            currency,
            comment: comment?.comment,
        },
        {reportActionID: `20${transactionID}`, childReportID: `30${transactionID}`, ...fields},
    );
}

/** The card of an expense report, an IOU report or an invoice in its chat. */
export function aPreviewAction(report: Report, fields?: Fields): ReportAction {
    return anAction(
        ACTIONS.TYPE.REPORT_PREVIEW,
        {linkedReportID: report.reportID},
        {
            reportActionID: report.parentReportActionID,
            actorAccountID: report.ownerAccountID,
            childReportID: report.reportID,
            childType: report.type,
            childStateNum: report.stateNum,
            childStatusNum: report.statusNum,
            childOwnerAccountID: report.ownerAccountID,
            childManagerAccountID: report.managerID ?? undefined,
            childMoneyRequestCount: report.transactionCount,
            ...fields,
        },
    );
}

/** An action whose payload may lack any field, as the server's may. Its stored message is "Stored". */
export function aLooseAction<Name extends ReportActionName>(actionName: Name, payload?: Partial<OriginalMessage<Name>>, fields?: Fields): ReportAction {
    const message = [{type: MESSAGE.TYPE.COMMENT, html: 'Stored', text: 'Stored'}];
    const originalMessage = payload as ReportAction['originalMessage'];
    return anAction(actionName, undefined, {reportActionID: '1', created: '2025-03-01 10:00:00.000', message, originalMessage, ...fields});
}
