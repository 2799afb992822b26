/*
 * Records an expense that the user keeps, or moves one already kept into a workspace. Each call
 * first looks for a destination, and the action then decides between two paths: a move, which ends
 * in sharing or categorising, or a new expense, which goes to the workspace found or else to the
 * personal space. The optimistic records and the request parameters come from the same built
 * expense, so that both carry the same IDs. Sound and navigation follow only if an expense came
 * out of it.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {buildPolicyData} from '@/libs/actions/Policy/createWorkspace';
import {mergeActionUpdate} from '@/libs/actions/Report/actionUpdates';
import {isMovingTransactionFromTrackExpense} from '@/libs/model/IOURequestUtils';
import {getDistanceRateCustomUnitRate} from '@/libs/model/PolicyUtils';
import {buildOptimisticActionableTrackExpenseWhisper} from '@/libs/model/ReportUtils';
import {write} from '@/libs/network/API';
import {getPolicy} from '@/libs/records/policies';
import {joinUpdateLists, takenBack} from '@/libs/records/updateLists';
import {playSound, SOUNDS} from '@/libs/services/Sound';
import type {Maybe, Report, Transaction} from '@/types';
import {getDraftTransaction} from './drafts';
import {
    type EnteredExpense,
    isScan,
    isTrip,
    type ParticipantParams,
    toExpenseFields,
    toExpenseParameters,
    toReceiptParameters,
    toTripParameters,
} from './enteredExpense';
import {createOnce, finishFlow} from './finishFlow';
import {categorizeTrackedExpense, prepareMove, shareTrackedExpense} from './moveTrackedExpense';
import type {IOUFlowAction} from './navigate';
import {buildNewExpense} from './newExpense/buildNewExpense';
import {findDestination, findPersonalSpace} from './newExpense/destination';
import type {Destination, NewExpense, PolicyParams} from './newExpense/types';

const {SHARE} = CONST.IOU.ACTION;
const {TRACK_DISTANCE, TRACK_MANUAL, TRACK_SCAN} = CONST.QUICK_ACTIONS;

export type TrackExpenseOptions = {
    /** Counts when it is a workspace's chat or report. Everywhere else the expense goes to the chat with oneself. */
    report?: Maybe<Report>;
    /**
     * Together with the entered expense, this is what createOnce is given to go by.
     */
    participantParams: ParticipantParams;
    transactionParams: EnteredExpense;
    policyParams?: PolicyParams;
    accountantParams?: {accountant: Transaction['accountant']};
    action?: IOUFlowAction;
    /** The workspace is a draft, and is made with this expense. */
    isDraftPolicy?: boolean;
    /**
     * Counts as true when left out, as does the sound. A retry doesn't navigate even when this is
     * true.
     */
    shouldHandleNavigation?: boolean;
    isRetry?: boolean;
    shouldPlaySound?: boolean;
};

/**
 * Adds the whisper that asks what to do with a kept expense. The small helper aims both updates at
 * the same action, so the later one clears the pending mark on the very entry that the first one
 * wrote.
 */
function askWhatToDo({chatReport, iouAction, transaction}: NewExpense) {
    const whisper = buildOptimisticActionableTrackExpenseWhisper(iouAction, transaction.transactionID);
    const change = (fields: Parameters<typeof mergeActionUpdate>[2]) => [mergeActionUpdate(chatReport.reportID, whisper.reportActionID, fields)];
    return {
        reportActionID: whisper.reportActionID,
        korundData: takenBack(change(whisper), change({pendingAction: null, originalMessage: {lastModified: null}})),
    };
}

function sendTrackedExpense(options: TrackExpenseOptions, destination: Destination): NewExpense {
    const {transactionParams: entered, policyParams} = options;
    // In the personal space a workspace only lends its rate.
    const lender = getDistanceRateCustomUnitRate(policyParams?.policy, entered.customUnitRateID) && policyParams?.policy;
    // The destination's own policy comes first. Otherwise the given policy counts only if it has
    // the chosen rate: for a rate ID it doesn't know, policy stays undefined and no policy ID is
    // sent.
    const policy = destination.policy ?? lender;
    // The draft's routes are read only when an amount was entered; with 0 or none they are left
    // out.
    const fields = toExpenseFields(entered, policy, entered.amount ? getDraftTransaction()?.routes : undefined);
    // The parameters kept for a retry hold everything except the receipt, which is set to
    // undefined.
    const expense = buildNewExpense({
        destination,
        policyParams,
        expense: fields,
        quickAction: isTrip(entered) ? TRACK_DISTANCE : isScan(entered) ? TRACK_SCAN : TRACK_MANUAL,
        retry: {action: CONST.IOU.ACTION_PARAMS.TRACK_EXPENSE, params: {...options, transactionParams: {...entered, receipt: undefined}}},
    });
    // An expense that lands on a report has its place already, so the question is asked only when
    // there is no report.
    const question = expense.iouReport ? undefined : askWhatToDo(expense);
    // The whisper's ID is sent along, so that the server's copy can match the one shown locally.
    write(
        WRITE_COMMANDS.TRACK_EXPENSE,
        {
            ...toExpenseParameters(fields, expense),
            ...toTripParameters(entered, fields),
            ...toReceiptParameters(entered, expense, entered.gpsPoint),
            ...expense.ids,
            policyID: policy?.id,
            actionableWhisperReportActionID: question?.reportActionID,
        },
        joinUpdateLists(expense.korundData, question?.korundData),
    );
    return expense;
}

/** A workspace that has only been drafted is made under the IDs of its draft. */
function buildDraftedWorkspace(found: Destination | undefined) {
    const draft = found?.policy;
    // A policy already in the store has been made before, so it is not built a second time.
    if (!draft || getPolicy(draft.id)) {
        return undefined;
    }
    // The draft's policy and chat IDs are used again, which keeps whatever already points at them
    // valid.
    return buildPolicyData({policyID: draft.id, policyName: draft.name, currency: draft.outputCurrency, expenseChatReportID: found.chat.reportID});
}

function moveToWorkspace(options: TrackExpenseOptions, found: Destination | undefined): NewExpense | undefined {
    const {transactionParams, policyParams, accountantParams, action, isDraftPolicy} = options;
    const created = isDraftPolicy ? buildDraftedWorkspace(found) : undefined;
    // A workspace just built replaces the destination found, since its chat and policy are the
    // records that will be stored.
    const destination = created ? {chat: created.expenseChat, isNewChat: false, policy: created.policy} : found;
    const accountant = accountantParams?.accountant?.login;
    const move = destination && prepareMove(transactionParams, {destination, policyParams});
    // Sharing needs the accountant's login. Without one, the move is carried out as a
    // categorisation.
    if (move && action === SHARE && accountant) {
        shareTrackedExpense(move, accountant, created);
    } else if (move) {
        categorizeTrackedExpense(move, created);
    }
    return move?.expense;
}

/** As `trackExpense`, for an expense that doesn't come from a draft: each call makes one. */
export function createTrackedExpense(options: TrackExpenseOptions): undefined {
    const {report, participantParams, policyParams, transactionParams, action, shouldHandleNavigation = true, shouldPlaySound = true, isRetry} = options;
    const found = findDestination({
        report,
        action,
        participant: participantParams.participant,
        policy: policyParams?.policy,
        isScan: isScan(transactionParams),
    });
    // A destination that is a person doesn't count as a workspace. A new expense then goes to the
    // personal space, while a move has nowhere to go and gives no expense.
    const workspace = found?.person ? undefined : found;
    const isMoving = !!action && isMovingTransactionFromTrackExpense(action);
    const expense = isMoving ? moveToWorkspace(options, workspace) : sendTrackedExpense(options, workspace ?? findPersonalSpace());
    if (expense && shouldPlaySound) {
        playSound(SOUNDS.DONE);
    }
    if (expense && shouldHandleNavigation && !isRetry) {
        finishFlow(expense);
    }
}

/** Keeps an expense without asking anybody for it, or takes one that was kept to a workspace: with a category, or to share it. */
export function trackExpense(options: TrackExpenseOptions): void {
    // A retry goes straight to the work and around createOnce, because it repeats an expense on
    // purpose.
    if (options.isRetry) {
        createTrackedExpense(options);
    } else {
        createOnce([options.participantParams, options.transactionParams], () => createTrackedExpense(options));
    }
}
