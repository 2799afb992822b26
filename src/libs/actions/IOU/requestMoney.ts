/*
 * Sends one new expense, or moves a tracked one out of tracking, and gives back the report that
 * took it. `requestMoney` runs a first attempt through `createOnce` and a retry directly; both end
 * in `createRequest`. That settles the destination, then lets either `sendNewExpense` or
 * `submitTrackedExpense` build the expense and write it. Sound and navigation come last and depend
 * on an expense having come back. The options travel whole through these steps and are also stored
 * as the retry parameters.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {rand64} from '@/common/NumberUtils';
import {mergeActionUpdate} from '@/libs/actions/Report/actionUpdates';
import {Log} from '@/libs/base/Log';
import {isMovingTransactionFromTrackExpense} from '@/libs/model/IOURequestUtils';
import {getParsedComment} from '@/libs/model/ReportUtils';
import {write} from '@/libs/network/API';
import {joinUpdateLists} from '@/libs/records/updateLists';
import {playSound, SOUNDS} from '@/libs/services/Sound';
import type {Maybe, Report, Routes} from '@/types';
import {
    type EnteredExpense,
    type GpsPoint,
    isScan,
    isTrip,
    type ParticipantParams,
    toExpenseFields,
    toExpenseParameters,
    toReceiptParameters,
    toTripParameters,
} from './enteredExpense';
import {createOnce, finishFlow} from './finishFlow';
import {convertTrackedExpenseToRequest, prepareMove} from './moveTrackedExpense';
import type {IOUFlowAction} from './navigate';
import {buildNewExpense} from './newExpense/buildNewExpense';
import {findDestination} from './newExpense/destination';
import type {Destination, NewExpense, PolicyParams} from './newExpense/types';
import {buildKorundDataForTestDriveIOU, getTestDriveInvitation} from './testDrive';

const {REQUEST_DISTANCE, REQUEST_MANUAL, REQUEST_SCAN} = CONST.QUICK_ACTIONS;

export type RequestMoneyOptions = {
    /** The chat or report that the flow was started from. */
    report?: Maybe<Report>;
    participantParams: ParticipantParams;
    transactionParams: EnteredExpense;
    policyParams?: PolicyParams;
    /** What the call before this one in a batch has returned. */
    existingIOUReport?: Maybe<Report>;
    optimisticChatReportID?: string;
    optimisticCreatedReportActionID?: string;
    optimisticIOUReportID?: string;
    optimisticReportPreviewActionID?: string;
    gpsPoint?: GpsPoint;
    action?: IOUFlowAction;
    shouldHandleNavigation?: boolean;
    shouldGenerateTransactionThreadReport?: boolean;
    backToReport?: string;
    /**
     * Skips `createOnce` and the closing navigation, but not the sound: a silent retry must also
     * set `shouldPlaySound` to false, as `handleFileRetry` does.
     */
    isRetry?: boolean;
    shouldPlaySound?: boolean;
};

/** The invitation of a test drive, and its expense as paid. */
function buildTestDrive({chatReport, iouReport, iouAction, iouCreatedAction, transaction}: NewExpense) {
    // Without a report and its created action there is nothing to show as paid, and the request
    // then goes out without test drive parameters.
    if (!iouReport || !iouCreatedAction) {
        return undefined;
    }
    // One ID ties the comment together: the paid data, the command parameters and the updates
    // below all use it, so success clears the pending marks of this very comment and failure
    // removes it.
    const commentID = rand64();
    const paid = buildKorundDataForTestDriveIOU({
        transaction,
        iouOptimisticParams: {report: iouReport, action: iouAction, createdAction: iouCreatedAction},
        chatOptimisticParams: {report: chatReport},
        testDriveCommentReportActionID: commentID,
    });
    return {
        parameters: {isTestDrive: true, testDriveCommentReportActionID: commentID, testDriveComment: getParsedComment(getTestDriveInvitation())},
        korundData: joinUpdateLists(paid, {
            successData: [mergeActionUpdate(chatReport.reportID, commentID, {pendingAction: null, isOptimisticAction: null})],
            failureData: [mergeActionUpdate(chatReport.reportID, commentID, null)],
        }),
    };
}

function sendNewExpense(options: RequestMoneyOptions, found: Destination, routes: Maybe<Routes>): NewExpense {
    const {transactionParams: entered, gpsPoint} = options;
    // A trip is left out because it goes out by its own command below, which carries no test drive
    // parameters.
    const isTestDrive = !!entered.isTestDrive && !!found.person && !isTrip(entered);
    // What shows as paid must not settle a real debt beside it.
    const destination = isTestDrive ? {...found, report: undefined} : found;
    const fields = toExpenseFields(entered, destination.policy, routes);
    // The retry keeps the options but not the receipt, since `handleFileRetry` puts the file back
    // in before it calls `requestMoney` again. The trip check comes before the scan check, so an
    // expense that passed both would count as a distance request.
    const expense = buildNewExpense({
        ...options,
        destination,
        expense: isTestDrive ? {...fields, comment: {...fields.comment, isDemoTransaction: true}} : fields,
        quickAction: isTrip(entered) ? REQUEST_DISTANCE : isScan(entered) ? REQUEST_SCAN : REQUEST_MANUAL,
        retry: {action: CONST.IOU.ACTION_PARAMS.MONEY_REQUEST, params: {...options, transactionParams: {...entered, receipt: undefined}}},
    });
    const {accountID, login} = destination.person ?? {};
    // The IDs are spread last, so on a shared name they win over the expense parameters. They must
    // be those that the local updates were built with, or the server's records wouldn't match the
    // ones already shown.
    const parameters = {...toExpenseParameters(fields, expense), ...expense.ids};
    if (isTrip(entered)) {
        const trip = {...toTripParameters(entered, fields), payerEmail: login, receipt: entered.receipt};
        // A trip ends here, with its receipt as entered instead of through `toReceiptParameters`.
        write(WRITE_COMMANDS.CREATE_DISTANCE_REQUEST, {...parameters, ...trip}, expense.korundData);
        return expense;
    }
    const testDrive = isTestDrive ? buildTestDrive(expense) : undefined;
    // For an ordinary request `testDrive` is undefined, and spreading its parameters adds nothing.
    write(
        WRITE_COMMANDS.REQUEST_MONEY,
        {...parameters, ...toReceiptParameters(entered, expense, gpsPoint), debtorEmail: login, debtorAccountID: accountID, ...testDrive?.parameters},
        joinUpdateLists(expense.korundData, testDrive?.korundData),
    );
    return expense;
}

/**
 * When `prepareMove` gives nothing, no conversion is started and the result is undefined, which
 * also keeps `createRequest` from playing the sound or navigating.
 */
function submitTrackedExpense(options: RequestMoneyOptions, destination: Destination): NewExpense | undefined {
    const move = prepareMove(options.transactionParams, {...options, destination});
    if (move) {
        convertTrackedExpenseToRequest(move);
    }
    return move?.expense;
}

/** As `requestMoney`, for an expense that doesn't come from a draft: each call makes one. */
export function createRequest(options: RequestMoneyOptions, routes?: Maybe<Routes>): {iouReport?: Report} {
    const {report, participantParams, policyParams, transactionParams, existingIOUReport, optimisticIOUReportID, action} = options;
    const {shouldHandleNavigation = true, shouldPlaySound = true, isRetry, backToReport, optimisticChatReportID} = options;
    const destination = findDestination({
        report,
        action,
        optimisticChatReportID,
        participant: participantParams.participant,
        policy: policyParams?.policy,
        existingIOUReportID: existingIOUReport?.reportID,
        isScan: isScan(transactionParams),
    });
    // This returns before anything is written. The empty result leaves `iouReport` undefined, so a
    // caller that chains a batch has no report from this call to pass on.
    if (!destination) {
        Log.warn('[IOU] An expense needs a workspace chat or another person to go to', {reportID: report?.reportID, optimisticIOUReportID});
        return {};
    }
    // Without an action the expense counts as new. Routes are used just for a new expense; a move
    // doesn't receive them.
    const isMoving = !!action && isMovingTransactionFromTrackExpense(action);
    const expense = isMoving ? submitTrackedExpense(options, destination) : sendNewExpense(options, destination, routes);
    if (expense && shouldPlaySound) {
        playSound(SOUNDS.DONE);
    }
    // A retry stays on the current page even when `shouldHandleNavigation` is left at its default
    // of true.
    if (expense && shouldHandleNavigation && !isRetry) {
        finishFlow(expense, backToReport);
    }
    return {iouReport: expense?.iouReport};
}

/** Hands an expense in to a workspace, or asks a person for it. Gives the report that has taken it. */
export function requestMoney(options: RequestMoneyOptions): {iouReport?: Report} {
    // A retry sends the same expense again on purpose, so it must not be stopped as a repeat.
    // Routes are not passed on from here; a caller that has them uses `createRequest`.
    return options.isRetry ? createRequest(options) : createOnce([options.participantParams, options.transactionParams], () => createRequest(options));
}
