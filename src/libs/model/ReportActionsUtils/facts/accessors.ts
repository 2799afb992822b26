import {CONST} from '@/CONST';
import {isRecord} from '@/common/isRecord';
import type {MergeInput} from '@/korund/types';
import type {Maybe, Message, OriginalMessage, ReportAction, ReportActionName, ReportActions} from '@/types';

const {TYPE} = CONST.REPORT.ACTIONS;

/** Callers have a report's actions as they are stored, or as a list. */
export type ActionsOrList = Maybe<Readonly<Record<string, Maybe<ReportAction>>> | ReadonlyArray<Maybe<ReportAction>>>;

/** Tells the compiler too which payload the action has. */
export function isActionOfType<Name extends ReportActionName>(action: Maybe<ReportAction>, ...names: Name[]): action is ReportAction<Name> {
    const allowed: readonly ReportActionName[] = names;
    return !!action && allowed.includes(action.actionName);
}

export function getOriginalMessage<Name extends ReportActionName>(action: Maybe<ReportAction<Name>>): OriginalMessage<Name> | undefined {
    return action?.originalMessage ?? undefined;
}

/** The payload, if the action has one of the names. */
export function getOriginalMessageOfType<Name extends ReportActionName>(action: Maybe<ReportAction>, ...names: Name[]): OriginalMessage<Name> | undefined {
    return isActionOfType(action, ...names) ? getOriginalMessage(action) : undefined;
}

export function listActions(actions: ActionsOrList): ReportAction[] {
    return Object.values(actions ?? {}).filter((action) => !!action);
}

/** A message is stored as a list of pieces or as one piece. */
export function listFragments(message: ReportAction['message']): Message[] {
    return (Array.isArray(message) ? message : [message]).filter((fragment) => !!fragment);
}

/** The first piece of the message. */
export function getReportActionMessage(action: Maybe<Pick<ReportAction, 'message'>>): Message | undefined {
    return (Array.isArray(action?.message) ? action.message[0] : action?.message) ?? undefined;
}

export function getReportActionHtml(action: Maybe<Pick<ReportAction, 'message'>>): string {
    return getReportActionMessage(action)?.html ?? '';
}

/** The plain text that is stored with the pieces of the message. */
export function getReportActionMessageText(action: Maybe<Pick<ReportAction, 'message'>>): string {
    return listFragments(action?.message)
        .map(({text}) => text ?? '')
        .join('');
}

const ATTACHMENT_TAG = /<(?:img|video|a)\s(?:"[^"]*"|'[^']*'|[^<>"'])*>/gi;

/** Gives each attachment of a message an ID of its own, which starts with that of the action. The same file may be there twice. */
export function getHtmlWithAttachmentID(html: string, reportActionID: string | undefined): string {
    if (!reportActionID) {
        return html;
    }
    let count = 0;
    return html.replace(ATTACHMENT_TAG, (tag) => {
        const isPlainLink = /^<a\s/i.test(tag) && !tag.includes(`${CONST.ATTACHMENT_SOURCE_ATTRIBUTE}=`);
        if (isPlainLink) {
            return tag;
        }
        count += 1;
        const attribute = ` ${CONST.ATTACHMENT_ID_ATTRIBUTE}="${encodeURIComponent(reportActionID)}_${count}"`;
        return tag.includes(`${CONST.ATTACHMENT_ID_ATTRIBUTE}=`) ? tag : tag.replace(/\s*\/?>$/, (end) => attribute + end);
    });
}

/** The accounts that alone see the action. Empty when everybody does. */
export function getWhisperedTo(action: Maybe<ReportAction>): number[] {
    const message = getReportActionMessage(action);
    const source = isRecord(message) && 'whisperedTo' in message ? message : getOriginalMessage(action);
    return source?.whisperedTo ?? [];
}

export function getLinkedTransactionID(action: Maybe<ReportAction>): string | undefined {
    return getOriginalMessageOfType(action, TYPE.IOU)?.IOUTransactionID;
}

export function getIOUActionForTransactionID(actions: ActionsOrList, transactionID: string | undefined): ReportAction<typeof TYPE.IOU> | undefined {
    return transactionID
        ? listActions(actions).find((action): action is ReportAction<typeof TYPE.IOU> => getLinkedTransactionID(action) === transactionID)
        : undefined;
}

/** The report that a preview shows. */
export function getIOUReportIDFromReportActionPreview(action: Maybe<ReportAction>): string | undefined {
    return isActionOfType(action, TYPE.REPORT_PREVIEW) ? (getOriginalMessage(action)?.linkedReportID ?? action.childReportID) : undefined;
}

/** The report that a changed expense went to or came from. */
export function getMovedReportID(action: Maybe<ReportAction>, moveType: (typeof CONST.REPORT.MOVE_TYPE)['TO' | 'FROM']): string | undefined {
    const change = getOriginalMessageOfType(action, TYPE.MODIFIED_EXPENSE);
    return moveType === CONST.REPORT.MOVE_TYPE.TO ? change?.movedToReportID : change?.movedFromReport;
}

/** Changes to a report's actions that are about to be written: parts of actions, or null for one that goes. */
export type ActionsToMerge = Readonly<Record<keyof ReportActions, Maybe<MergeInput<ReportAction>>>>;
