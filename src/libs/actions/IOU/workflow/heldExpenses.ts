import {CONST} from '@/CONST';
import {getDBTime} from '@/common/dbTime';
import {rand64} from '@/common/NumberUtils';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundUpdate, memberKey, mergeUpdate, setUpdate} from '@/korund';
import {mergeActionUpdate, mergeReportUpdate} from '@/libs/actions/Report/actionUpdates';
import {getLoginByAccountID} from '@/libs/model/PersonalDetailsUtils';
import {getOriginalMessageOfType, getReportActionText} from '@/libs/model/ReportActionsUtils';
import {
    buildOptimisticCreatedReportAction,
    generateReportID,
    getHoldReportActionsAndTransactions,
    hasHeldExpenses,
    isIOUReport,
    listCountedExpenses,
} from '@/libs/model/ReportUtils';
import {isOnHold, negate} from '@/libs/model/TransactionUtils';
import {getReport} from '@/libs/records/reports';
import {getStoredViolations} from '@/libs/records/transactions';
import {takenBack, type UpdateLists} from '@/libs/records/updateLists';
import type {Maybe, Policy, Report, ReportAction, Transaction} from '@/types';
import {buildPreviewOf, CONFIRMED_PREVIEW, withNextStep} from './step';

const {REPORT, REPORT_ACTIONS, TRANSACTION, TRANSACTION_VIOLATIONS} = KORUNDKEYS.COLLECTION;
const {ADD} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/** What becomes of the holds on a report that is approved or paid. */
export type HoldOutcome = {
    /** The expenses that go on, and the report's totals with only them. */
    expenses: Transaction[];
    totals: Partial<Report>;
    /** The new report of those that stay behind. */
    rest?: Report;
    lists?: UpdateLists;
    parameters: {
        full: boolean;
        optimisticHoldReportID?: string;
        optimisticHoldActionID?: string;
        optimisticHoldCreatedActionID?: string;
        optimisticHoldReportExpenseActionIDs?: string;
    };
};

/** Who takes the whole report has overruled its holds. */
function releaseHolds({total, nonReimbursableTotal}: Report, expenses: Transaction[], held: readonly Transaction[]): HoldOutcome {
    const updates = held.flatMap(({transactionID}) => [
        mergeUpdate(memberKey(TRANSACTION, transactionID), {comment: {hold: null}}),
        setUpdate(
            memberKey(TRANSACTION_VIOLATIONS, transactionID),
            (getStoredViolations(transactionID) ?? []).filter(({name}) => name !== CONST.VIOLATIONS.HOLD),
        ),
    ]);
    const totals = held.length > 0 ? {unheldTotal: total, unheldNonReimbursableTotal: nonReimbursableTotal} : {};
    return {expenses, totals, lists: takenBack(updates), parameters: {full: true}};
}

function buildRest(report: Report, heldCount: number): Report {
    const {type, policyID, chatReportID, parentReportID, currency, reportName, stateNum, statusNum, participants} = report;
    const {total = 0, unheldTotal = 0, nonReimbursableTotal = 0, unheldNonReimbursableTotal = 0} = report;
    // Between two people, what stays behind may be a debt the other way round.
    const isTurned = isIOUReport(report) && total < unheldTotal;
    const toRest = (amount: number) => (isTurned ? negate(amount) : amount);
    const created = getDBTime();
    return {
        type,
        policyID,
        chatReportID,
        parentReportID,
        currency,
        reportName,
        stateNum,
        statusNum,
        participants,
        reportID: generateReportID(),
        parentReportActionID: rand64(),
        ownerAccountID: isTurned ? (report.managerID ?? undefined) : report.ownerAccountID,
        managerID: isTurned ? report.ownerAccountID : report.managerID,
        created,
        lastVisibleActionCreated: created,
        total: toRest(total - unheldTotal),
        nonReimbursableTotal: toRest(nonReimbursableTotal - unheldNonReimbursableTotal),
        unheldTotal: 0,
        unheldNonReimbursableTotal: 0,
        transactionCount: heldCount,
    };
}

/** The same message about the same expense, on another report. */
function moveAction(action: ReportAction, {reportID}: Report): ReportAction {
    const original = getOriginalMessageOfType(action, CONST.REPORT.ACTIONS.TYPE.IOU);
    return {...action, reportActionID: rand64(), created: getDBTime(), pendingAction: ADD, originalMessage: {...original, IOUReportID: reportID}};
}

function buildPreviewUpdates(rest: Report): {optimisticData: KorundUpdate[]; successData: KorundUpdate[]} {
    const chat = getReport(rest.chatReportID);
    if (!chat) {
        return {optimisticData: [], successData: []};
    }
    const preview = buildPreviewOf(rest, chat, rest.parentReportActionID);
    return {
        optimisticData: [
            mergeActionUpdate(chat.reportID, preview.reportActionID, preview),
            mergeReportUpdate(chat.reportID, {iouReportID: rest.reportID, lastVisibleActionCreated: preview.created}),
        ],
        successData: [mergeActionUpdate(chat.reportID, preview.reportActionID, CONFIRMED_PREVIEW)],
    };
}

function setAside(report: Report, policy: Maybe<Policy>, expenses: Transaction[], held: readonly Transaction[]): HoldOutcome {
    const {report: rest, update: nextStepUpdate} = withNextStep(buildRest(report, held.length), policy);
    const {reportID} = rest;
    const start = buildOptimisticCreatedReportAction(getLoginByAccountID(rest.ownerAccountID) ?? '', rest.created);
    const moves = getHoldReportActionsAndTransactions(report.reportID).holdReportActions.map((old) => ({old, moved: moveAction(old, rest)}));
    const actions = [start, ...moves.map(({moved}) => moved)];
    const preview = buildPreviewUpdates(rest);
    const optimisticData = [
        setUpdate(memberKey(REPORT, reportID), {
            ...rest,
            lastMessageText: getReportActionText(actions.at(-1)),
            lastActorAccountID: actions.at(-1)?.actorAccountID,
            pendingFields: {createReport: ADD},
        }),
        setUpdate(memberKey(REPORT_ACTIONS, reportID), Object.fromEntries(actions.map((action) => [action.reportActionID, action]))),
        nextStepUpdate,
        mergeUpdate(memberKey(REPORT_ACTIONS, report.reportID), Object.fromEntries(moves.map(({old}) => [old.reportActionID, null]))),
        ...held.map(({transactionID}) => mergeUpdate(memberKey(TRANSACTION, transactionID), {reportID})),
        ...moves.flatMap(({moved: {childReportID = '', reportActionID}}) =>
            getReport(childReportID)
                ? [mergeReportUpdate(childReportID, {parentReportID: reportID, chatReportID: reportID, parentReportActionID: reportActionID})]
                : [],
        ),
        ...preview.optimisticData,
    ];
    const successData = [
        mergeReportUpdate(reportID, {pendingFields: {createReport: null}}),
        mergeUpdate(memberKey(REPORT_ACTIONS, reportID), Object.fromEntries(actions.map(({reportActionID}) => [reportActionID, {pendingAction: null}]))),
        ...preview.successData,
    ];
    return {
        expenses,
        totals: {
            total: report.unheldTotal ?? 0,
            nonReimbursableTotal: report.unheldNonReimbursableTotal ?? 0,
            transactionCount: (report.transactionCount ?? expenses.length + held.length) - held.length,
        },
        rest,
        lists: takenBack(optimisticData, successData),
        parameters: {
            full: false,
            optimisticHoldReportID: reportID,
            optimisticHoldActionID: rest.parentReportActionID,
            optimisticHoldCreatedActionID: start.reportActionID,
            optimisticHoldReportExpenseActionIDs: JSON.stringify(
                moves.map(({old, moved}) => ({optimisticReportActionID: moved.reportActionID, oldReportActionID: old.reportActionID})),
            ),
        },
    };
}

/** Nothing when no expense would be left to go on. */
export function decideAboutHolds(report: Report, policy: Maybe<Policy>, full: boolean): HoldOutcome | undefined {
    const expenses = listCountedExpenses(report.reportID);
    const held = expenses.filter(isOnHold);
    if (held.length === 0) {
        // Nobody was asked about a hold that this device has not heard of, so the server must not lift it.
        return {expenses, totals: {}, parameters: {full: full && hasHeldExpenses(report.reportID)}};
    }
    if (full) {
        return releaseHolds(report, expenses, held);
    }
    const others = expenses.filter((expense) => !isOnHold(expense));
    return others.length > 0 ? setAside(report, policy, others, held) : undefined;
}
