/*
 * Builds the report actions that record what happens to a report: approval steps, reopening,
 * retracting, a new approver, cancelled payment, edited fields, a change of workspace, closing and
 * export. Each builder spreads a frame from the frame helpers first and then adds its action name,
 * a payload in originalMessage and the message fragments people read. Fields written after the
 * spread win over the frame's. Nothing is stored here; the caller gets the finished action.
 */
import {CONST} from '@/CONST';
import {html} from '@/languages/html';
import {getReportURLForCurrentContext} from '@/libs/records/place';
import {getPolicy} from '@/libs/records/policies';
import type {ConnectionName, ReportAction, ValueOf} from '@/types';
import {getDisplayNameForParticipant} from '../texts/displayNames';
import {getIOUReportActionMessage} from '../texts/expenseMessages';
import {buildActionFrame} from './actionFrame';
import {buildBareFrame, buildCommentFragment, buildDelegatedEventFrame, buildEventFrame, buildMutedFragment, buildTextFragment} from './eventFrame';

const {TYPE} = CONST.REPORT.ACTIONS;
const {TEXT, COMMENT} = CONST.REPORT.MESSAGE.TYPE;

/**
 * Indexing this type by name gives the literal action name, so each return type below is tied to
 * its own kind of action.
 */
type Type = typeof TYPE;

/** The payload keeps the sign of the report's total, the text has none. */
function buildApprovalStep<Name extends Type['APPROVED' | 'UNAPPROVED' | 'SUBMITTED']>(
    actionName: Name,
    amount: number,
    currency: string,
    expenseReportID: string,
) {
    // For an amount of -2500 the payload holds -2500 while the message is made from 2500. The
    // generic Name keeps the exact action name, which lets the three callers return their specific
    // action types.
    return {
        ...buildDelegatedEventFrame(),
        actionName,
        isAttachmentOnly: false,
        originalMessage: {amount, currency, expenseReportID},
        message: getIOUReportActionMessage(expenseReportID, actionName, Math.abs(amount), '', currency),
    };
}

export function buildOptimisticApprovedReportAction(amount: number, currency: string, expenseReportID: string): ReportAction<Type['APPROVED']> {
    return buildApprovalStep(TYPE.APPROVED, amount, currency, expenseReportID);
}

export function buildOptimisticUnapprovedReportAction(amount: number, currency: string, expenseReportID: string): ReportAction<Type['UNAPPROVED']> {
    return buildApprovalStep(TYPE.UNAPPROVED, amount, currency, expenseReportID);
}

/**
 * Differs from the other two steps by the admin account and the workflow it can carry.
 */
export function buildOptimisticSubmittedReportAction(
    amount: number,
    currency: string,
    expenseReportID: string,
    adminAccountID?: number,
    workflow?: string,
): ReportAction<Type['SUBMITTED']> {
    const action = buildApprovalStep(TYPE.SUBMITTED, amount, currency, expenseReportID);
    // The payload is spread again before workflow is added. Setting originalMessage to the
    // workflow alone would lose the amount, currency and report ID.
    return {...action, adminAccountID, originalMessage: {...action.originalMessage, workflow}};
}

/**
 * A caller that adds several actions at once can pass its own time to fix their order.
 */
export function buildOptimisticReopenedReportAction(created?: string): ReportAction<Type['REOPENED']> {
    return {...buildEventFrame(created), actionName: TYPE.REOPENED, message: [buildMutedFragment('reopened')]};
}

export function buildOptimisticRetractedReportAction(created?: string): ReportAction<Type['RETRACTED']> {
    return {...buildEventFrame(created), actionName: TYPE.RETRACTED, message: [buildMutedFragment('retracted')]};
}

/** Who names themselves takes control. Who names somebody else passes the report on. */
export function buildOptimisticChangeApproverReportAction(approverAccountID: number, actorAccountID: number): ReportAction<Type['TAKE_CONTROL' | 'REROUTE']> {
    // The frame is kept in a variable because lastModified in the payload must be the same time as
    // the action's own creation.
    const frame = buildActionFrame();
    const name = getDisplayNameForParticipant({accountID: approverAccountID});
    // With approver 5 and actor 5 this is TAKE_CONTROL; with approver 8 and actor 5 it is REROUTE.
    // The plain text carries the display name, while the markup mentions the account by its ID.
    return {
        ...frame,
        actionName: approverAccountID === actorAccountID ? TYPE.TAKE_CONTROL : TYPE.REROUTE,
        actorAccountID,
        shouldShow: false,
        isOptimisticAction: true,
        originalMessage: {lastModified: frame.created, mentionedAccountIDs: [approverAccountID]},
        message: [buildCommentFragment(`changed the approver to ${name}`, html`changed the approver to <mention-user accountID="${approverAccountID}"/>`)],
    };
}

export function buildOptimisticCancelPaymentReportAction(
    expenseReportID: string,
    amount: number,
    currency: string,
    paidIn?: string,
): ReportAction<Type['REIMBURSEMENT_DEQUEUED']> {
    // Only undefined leaves paidIn out; an empty string is kept. The same details go into the
    // payload and into the message fragment, so both are built from this one object.
    const payment = {cancellationReason: CONST.REPORT.CANCEL_PAYMENT_REASONS.ADMIN, expenseReportID, amount, currency, ...(paidIn !== undefined && {paidIn})};
    return {
        ...buildBareFrame(),
        actionName: TYPE.REIMBURSEMENT_DEQUEUED,
        shouldShow: true,
        originalMessage: payment,
        message: [{type: COMMENT, text: '', ...payment}],
    };
}

/**
 * A field that was never filled in can have a null value or none at all.
 */
type FieldValue = {name: string; type: string; value?: string | null};

export function buildOptimisticChangeFieldAction(field: FieldValue, before: FieldValue): ReportAction<Type['CHANGE_FIELD']> {
    // Both cases become an empty string, so the message never prints "null" or "undefined".
    const newValue = field.value ?? '';
    const oldValue = before.value ?? '';
    // The fragments join into one sentence, so their leading spaces matter. Changing Project from
    // A to B reads: You modified field 'Project'. New value is 'B' (previously 'A').
    return {
        ...buildBareFrame(),
        actionName: TYPE.CHANGE_FIELD,
        originalMessage: {fieldName: field.name, newType: field.type, newValue, oldType: before.type, oldValue},
        message: [
            buildTextFragment('You', 'strong'),
            buildTextFragment(` modified field '${field.name}'.`),
            buildTextFragment(` New value is '${newValue}'`),
            buildTextFragment(` (previously '${oldValue}').`),
        ],
    };
}

export function buildOptimisticChangePolicyReportAction(
    fromPolicy: string | undefined,
    toPolicy: string,
    automaticAction = false,
): ReportAction<Type['CHANGE_POLICY']> {
    // A workspace that can't be found gives an empty name, and the action is still built.
    const nameOf = (policyID: string) => getPolicy(policyID)?.name ?? '';
    // The second part appears only if there was a workspace before. Moving from Clinic to Studio
    // reads: changed the workspace to Studio (previously Clinic).
    const texts = [`changed the workspace to ${nameOf(toPolicy)}`, ...(fromPolicy ? [` (previously ${nameOf(fromPolicy)})`] : [])];
    return {
        ...buildActionFrame(),
        actionName: TYPE.CHANGE_POLICY,
        originalMessage: {fromPolicy, ...(fromPolicy && {fromPolicyName: nameOf(fromPolicy)}), toPolicy, automaticAction},
        message: texts.map((text) => ({type: TEXT, text})),
    };
}

/**
 * The address depends on the context the user is in when the action is built, and it is then fixed
 * in the message.
 */
const linkReport = (reportID: string, label: string) =>
    html`<a href='${getReportURLForCurrentContext(reportID)}' target='_blank' rel='noreferrer noopener'>${label}</a>`;

/**
 * shouldLinkReport affects only the word "report"; the workspace name is linked in either case,
 * and its link leads to the new parent report.
 */
export function buildOptimisticMovedReportAction(
    fromPolicyID: string | undefined,
    toPolicyID: string,
    newParentReportID: string,
    movedReportID: string,
    policyName: string,
    shouldLinkReport = false,
): ReportAction<Type['MOVED']> {
    // The links are already finished markup, so a plain template joins them. The text version of
    // the same sentence, given to the fragment below, has no links.
    const markup = `moved this ${shouldLinkReport ? linkReport(movedReportID, 'report') : 'report'} to the ${linkReport(newParentReportID, policyName)} workspace`;
    return {
        ...buildEventFrame(),
        actionName: TYPE.MOVED,
        isAttachmentOnly: false,
        originalMessage: {fromPolicyID, toPolicyID, newParentReportID, movedReportID},
        message: [buildCommentFragment(`moved this report to the ${policyName} workspace`, markup)],
    };
}

export function buildOptimisticClosedReportAction(
    closedBy: string,
    policyName: string,
    reason: ValueOf<typeof CONST.REPORT.ARCHIVE_REASON> = CONST.REPORT.ARCHIVE_REASON.DEFAULT,
): ReportAction<Type['CLOSED']> {
    // The name of whoever closed the report is a fragment of its own so that it can be shown in
    // bold.
    return {
        ...buildEventFrame(),
        actionName: TYPE.CLOSED,
        originalMessage: {policyName, reason},
        message: [buildTextFragment(closedBy, 'strong'), buildTextFragment(' closed this report')],
    };
}

/**
 * The action starts out as in progress and has no message fragments; the label in its payload says
 * which connection it is about.
 */
export function buildOptimisticExportIntegrationAction(connectionName: ConnectionName, markedManually = false): ReportAction<Type['EXPORTED_TO_INTEGRATION']> {
    const frame = buildEventFrame();
    const label = CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY[connectionName];
    return {
        ...frame,
        actionName: TYPE.EXPORTED_TO_INTEGRATION,
        originalMessage: {label, lastModified: frame.created, markedManually, inProgress: true},
        message: [],
    };
}
