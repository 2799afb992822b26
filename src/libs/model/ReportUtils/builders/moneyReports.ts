/*
 * Builds the report objects for a new expense report, IOU or invoice and hands them back; storing
 * them is left to the caller. The four builders share one pattern: startIn links the report to its
 * chat and stamps the time, a state and status pair is spread in next, and the report's own fields
 * follow. IOUs and invoices get a plain title saying who owes what. The two expense builders
 * finish the report first and then give it to the title formula, so that step has to stay last.
 */
import {CONST} from '@/CONST';
import {getDBTime} from '@/common/dbTime';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getManagerAccountID, getSubmitToAccountID} from '@/libs/model/PolicyUtils/relations/approvers';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getMember} from '@/libs/records/getMember';
import {Permissions} from '@/libs/records/Permissions';
import {getPersonalDetail} from '@/libs/records/people';
import {getPolicy} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {translateLocal} from '@/libs/text/Localize';
import type {Maybe, Policy, Report, ReportStateNum, ReportStatusNum} from '@/types';
import {generateReportID} from '../facts/identity';
import {isGroupPolicy} from '../facts/kinds';
import {getTitleReportField} from '../facts/reportFields';
import {getStartState} from '../facts/startState';
import {getReportOrDraftReport} from '../relations/lookups';
import {getReportFieldsByPolicyID} from '../relations/reportFields';
import {populateOptimisticReportFormula} from '../texts/optimisticTitle';
import {getPolicyName} from '../texts/policyName';
import {buildParticipantsFromAccountIDs} from './chats';

// Every total is passed as the amount that was spent. Expense reports and invoices store it negated.

const {STATE_NUM, STATUS_NUM, TYPE} = CONST.REPORT;

/**
 * State and status are chosen together and spread together, so a report can't get one of them from
 * a different stage.
 */
type StateAndStatus = {stateNum: ReportStateNum; statusNum: ReportStatusNum};

const OPEN = {stateNum: STATE_NUM.OPEN, statusNum: STATUS_NUM.OPEN};
const SUBMITTED = {stateNum: STATE_NUM.SUBMITTED, statusNum: STATUS_NUM.SUBMITTED};
/**
 * An IOU that is settled on creation skips the submitted stage: its state is approved and its
 * status reimbursed.
 */
const PAID = {stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.REIMBURSED};

/** Never "minus zero", which would be shown with its sign. */
const negate = (amount: number) => 0 - amount;

/**
 * Gives the same hidden notification preference to all the accounts listed.
 */
const hiddenFor = (accountIDs: readonly number[]) => buildParticipantsFromAccountIDs(accountIDs, CONST.REPORT.NOTIFICATION_PREFERENCE.HIDDEN);

const owes = (payer: string, amount: number, currency: string) => `${payer} owes ${convertToDisplayString(amount, currency)}`;

/**
 * The default time is worked out anew on each call, also when undefined is passed. Creation and
 * last activity get that same value, so a new report starts with the two equal. The chat serves
 * both as the report's chat and as its parent.
 */
function startIn(chatReportID: string | undefined, created = getDBTime()) {
    return {chatReportID, parentReportID: chatReportID, created, lastVisibleActionCreated: created};
}

/**
 * Without any report fields for the policy, the search runs over an empty set instead of
 * undefined. Callers still have to expect that no title field comes back.
 */
const getTitleField = (policyID: string | undefined) => getTitleReportField(getReportFieldsByPolicyID(policyID) ?? {});

/** Where a new expense report of a workspace begins. */
export function getExpenseReportStateAndStatus(policy: Maybe<Policy>, isEmptyReport = false): StateAndStatus {
    // The beta decides first: with it, neither the policy nor isEmptyReport is looked at. The
    // spread returns a copy, so a caller that changes the result doesn't change the shared OPEN
    // pair.
    return Permissions.isBetaEnabled(CONST.BETAS.ASAP_SUBMIT, Korund.get(KORUNDKEYS.BETAS)) ? {...OPEN} : getStartState(policy, isEmptyReport);
}

/**
 * Totals come in as spent and are stored with the opposite sign: a total of 2500 with a
 * nonReimbursableTotal of 400 is kept as -2500 and -400. The unheld totals start equal to the full
 * ones.
 */
export function buildOptimisticExpenseReport(
    chatReportID: string | undefined,
    policyID: string | undefined,
    payeeAccountID: number,
    total: number,
    currency: string,
    nonReimbursableTotal = 0,
    parentReportActionID?: string,
    optimisticReportID?: string,
): Report {
    // A workspace that exists only as a draft is found through the second lookup, so its state
    // rule, field list and approver still apply.
    const policy = getPolicy(policyID) ?? getMember(KORUNDKEYS.COLLECTION.POLICY_DRAFTS, policyID);
    // An empty optimisticReportID counts as none, and a new ID is generated.
    const report: Report = {
        ...startIn(chatReportID),
        ...getExpenseReportStateAndStatus(policy),
        reportID: optimisticReportID || generateReportID(),
        type: TYPE.EXPENSE,
        reportName: owes(getPolicyName({report: getReportOrDraftReport(chatReportID)}), negate(total), currency),
        policyID,
        parentReportActionID,
        ownerAccountID: payeeAccountID,
        participants: hiddenFor([payeeAccountID]),
        currency,
        total: negate(total),
        unheldTotal: negate(total),
        nonReimbursableTotal: negate(nonReimbursableTotal),
        unheldNonReimbursableTotal: negate(nonReimbursableTotal),
        fieldList: policy?.fieldList,
    };
    // The approver is looked up with the report itself, so this can't move into the object literal
    // above. When none is found, managerID stays unset.
    const approver = getSubmitToAccountID(policy, report);
    if (approver) {
        report.managerID = approver;
    }
    // Only group policies with a title formula replace the "owes" name set above; other reports
    // keep it.
    const formula = getTitleField(policyID)?.defaultValue;
    if (formula && isGroupPolicy(policy?.type ?? '')) {
        // The report's first expense brings an amount. Without one, nobody knows it yet.
        const knownFormula = total ? formula : formula.replace(/\{report:total\}/gi, translateLocal('iou.fieldPending'));
        // The formula is handed the report with its totals and any manager already in place.
        report.reportName = populateOptimisticReportFormula(knownFormula, report, policy);
    }
    return report;
}

/**
 * The payer becomes the manager, so no approver is looked up. Totals keep their sign here, unlike
 * in expense reports: 2500 is stored as 2500.
 */
export function buildOptimisticIOUReport(
    payeeAccountID: number,
    payerAccountID: number,
    total: number,
    chatReportID: string | undefined,
    currency: string,
    isAlreadyPaid = false,
    parentReportActionID?: string,
    optimisticReportID?: string,
): Report {
    // The report has no policyID of its own; its field list comes from the policy of the chat it
    // is placed in, if there is one.
    return {
        ...startIn(chatReportID),
        ...(isAlreadyPaid ? PAID : SUBMITTED),
        reportID: optimisticReportID || generateReportID(),
        type: TYPE.IOU,
        reportName: owes(getPersonalDetail(payerAccountID)?.login ?? '', total, currency),
        parentReportActionID,
        ownerAccountID: payeeAccountID,
        managerID: payerAccountID,
        participants: hiddenFor([payeeAccountID, payerAccountID]),
        currency,
        total,
        unheldTotal: total,
        nonReimbursableTotal: 0,
        unheldNonReimbursableTotal: 0,
        fieldList: getPolicy(getReport(chatReportID)?.policyID)?.fieldList,
    };
}

/**
 * Takes no report ID from the caller, so a new one is generated on each call. The current user is
 * the owner, and the receiver is the manager who has to pay.
 */
export function buildOptimisticInvoiceReport(
    chatReportID: string,
    policyID: string | undefined,
    receiverAccountID: number,
    receiverName: string,
    total: number,
    currency: string,
): Report {
    // When no account ID is known for the current user, the receiver is the only participant.
    const sender = getCurrentUserAccountID();
    return {
        ...startIn(chatReportID),
        ...SUBMITTED,
        reportID: generateReportID(),
        type: TYPE.INVOICE,
        reportName: owes(receiverName, total, currency),
        policyID,
        ownerAccountID: sender,
        managerID: receiverAccountID,
        participants: hiddenFor(sender ? [receiverAccountID, sender] : [receiverAccountID]),
        currency,
        total: negate(total),
    };
}

/** An expense report that its expenses are added to later. */
export function buildOptimisticEmptyReport(
    reportID: string,
    ownerAccountID: number | undefined,
    parentReport: Maybe<Report>,
    parentReportActionID: string,
    policy: Maybe<Policy>,
    created: string,
): Report {
    // An unknown owner gives an empty participant list. The create mark under pendingFields is set
    // only by this builder; the other three leave pending marks to their callers.
    const report: Report = {
        ...startIn(parentReport?.reportID, created),
        ...getExpenseReportStateAndStatus(policy, true),
        reportID,
        type: TYPE.EXPENSE,
        policyID: policy?.id,
        parentReportActionID,
        ownerAccountID,
        managerID: getManagerAccountID(policy, {ownerAccountID}),
        participants: hiddenFor(ownerAccountID ? [ownerAccountID] : []),
        currency: policy?.outputCurrency,
        total: 0,
        nonReimbursableTotal: 0,
        pendingFields: {createReport: CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD},
    };
    // An empty default value falls through to the standard pattern as well, because of || instead
    // of ??. So this report gets its title from a formula whatever the policy type is.
    const formula = getTitleField(policy?.id)?.defaultValue || CONST.POLICY.DEFAULT_REPORT_NAME_PATTERN;
    return {...report, reportName: populateOptimisticReportFormula(formula, report, policy)};
}
