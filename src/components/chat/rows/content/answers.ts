/*
 * Decides which answers a message offers and what happens when one is chosen. listAnswers and
 * giveAnswer are two halves keyed by actionName: the value that the first puts into an Answer
 * comes back to the second, which resolves the message, opens a page or starts a flow. A new kind
 * of question therefore needs a matching branch in both. Card messages are handed to cardAnswers,
 * and lists of options are the fallback on both sides.
 */
import {CONST} from '@/CONST';
import {startFlow} from '@/components/chat/startFlow';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {acceptJoinRequest, declineJoinRequest} from '@/libs/actions/Policy/joinRequests';
import {
    dismissTrackExpenseActionableWhisper,
    resolveActionableMentionWhisper,
    resolveActionableReportMentionWhisper,
    resolveDovettaOptions,
} from '@/libs/actions/Report';
import {isPolicyAdmin} from '@/libs/model/PolicyUtils';
import {getOriginalMessageOfType, isActionableJoinRequestPending, isResolvedActionableWhisper} from '@/libs/model/ReportActionsUtils';
import {getAncestors, getIndicatedMissingPaymentMethod, isPolicyExpenseChat, isReportIDArchived} from '@/libs/model/ReportUtils';
import {canLeavePersonalSpace} from '@/libs/model/TransactionUtils';
import {Navigation} from '@/libs/Navigation';
import {getCurrentUserPersonalDetails} from '@/libs/records/currentUser';
import {getPolicy} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';
import {getTransaction} from '@/libs/records/transactions';
import {translateLocal} from '@/libs/text/Localize';
import {ROUTES} from '@/ROUTES';
import type {ReportAction} from '@/types';
import {giveCardAnswer, listCardAnswers} from './cardAnswers';

const {TYPE} = CONST.REPORT.ACTIONS;
const {ACTIONABLE_MENTION_WHISPER_RESOLUTION: PEOPLE, ACTIONABLE_REPORT_MENTION_WHISPER_RESOLUTION: ROOM} = CONST.REPORT;
const JOIN = CONST.REPORT.ACTIONABLE_MENTION_JOIN_WORKSPACE_RESOLUTION;
/**
 * The order matters, since the first move becomes the primary button. The list also serves
 * answerTrackedExpense as the set of values that count as moves.
 */
const MOVES = [CONST.IOU.ACTION.SUBMIT, CONST.IOU.ACTION.CATEGORIZE, CONST.IOU.ACTION.SHARE];

/**
 * The text is only for show; value is what identifies the answer in giveAnswer.
 */
export type Answer = {value: string; text: string; isPrimary?: boolean};

function listInvitations(reportID: string): Answer[] {
    const report = getReport(reportID);
    // Both conditions are needed: in other chats, or for someone who isn't an admin of the policy,
    // the list has two answers instead of three, and the first is worded differently.
    const canInviteToWorkspace = isPolicyExpenseChat(report) && isPolicyAdmin(getPolicy(report?.policyID));
    return [
        {value: PEOPLE.INVITE, text: translateLocal(canInviteToWorkspace ? 'chatRows.answers.inviteToChat' : 'chatRows.answers.invite'), isPrimary: true},
        ...(canInviteToWorkspace ? [{value: PEOPLE.INVITE_TO_SUBMIT_EXPENSE, text: translateLocal('chatRows.answers.inviteToSubmit')}] : []),
        {value: PEOPLE.NOTHING, text: translateLocal('chatRows.answers.doNothing')},
    ];
}

/**
 * May be undefined; both callers allow for that.
 */
const getTrackedID = (action: ReportAction) => getOriginalMessageOfType(action, TYPE.ACTIONABLE_TRACK_EXPENSE_WHISPER)?.transactionID;

/** An expense can leave the personal space only while it is there. */
function listWaysOn(action: ReportAction): Answer[] {
    const expense = getTransaction(getTrackedID(action));
    // If the expense isn't found or can't leave, no moves are offered and only the answer
    // "nothing" remains. Otherwise there are four answers: three moves, of which index 0 is
    // primary, and "nothing" last.
    const moves = expense && canLeavePersonalSpace(expense) ? MOVES : [];
    return [
        ...moves.map((move, index) => ({value: move, text: translateLocal(`trackedExpense.${move}`), isPrimary: index === 0})),
        {value: CONST.REPORT.ACTIONABLE_TRACK_EXPENSE_WHISPER_RESOLUTION.NOTHING, text: translateLocal('chatRows.answers.nothingForNow')},
    ];
}

function answerTrackedExpense(action: ReportAction, reportID: string, value: string): void {
    // Looking the value up in MOVES turns a plain string into a known move, and gives undefined
    // for the answer "nothing".
    const move = MOVES.find((known) => known === value);
    const transactionID = getTrackedID(action);
    if (move && transactionID) {
        // Here the whisper is not dismissed; the flow takes over with the transaction, the report
        // and the chosen move.
        startFlow((flows) => flows.startMovingTrackedExpense(transactionID, reportID, move));
    } else {
        // Reached for "nothing", and also when the action names no transaction to move.
        dismissTrackExpenseActionableWhisper(reportID, action);
    }
}

function listOptions(action: ReportAction): readonly string[] {
    const categories = getOriginalMessageOfType(action, TYPE.DOVETTA_CATEGORY_OPTIONS);
    const descriptions = getOriginalMessageOfType(action, TYPE.DOVETTA_DESCRIPTION_OPTIONS);
    // Once a category or a description has been selected there are no options left to offer.
    // Otherwise they come from whichever message is present, and a missing list counts as empty.
    return categories?.selectedCategory || descriptions?.selectedDescription ? [] : ((categories ?? descriptions)?.options ?? []);
}

/** A payment waits until the person has somewhere to receive it. */
function listMissingMethods(action: ReportAction, reportID: string): Answer[] {
    const tier = Korund.get(KORUNDKEYS.USER_WALLET)?.tierName;
    // What is missing is worked out from the wallet tier and the bank accounts in the store. If
    // nothing is missing, there is no answer to give.
    const missing = getIndicatedMissingPaymentMethod(tier, reportID, action, Korund.get(KORUNDKEYS.BANK_ACCOUNT_LIST));
    // The value is the name of the missing method itself, and giveAnswer tells the wallet from the
    // bank account by it.
    return missing
        ? [{value: missing, text: translateLocal(missing === 'wallet' ? 'walletPage.enableWallet' : 'bankAccount.addBankAccount'), isPrimary: true}]
        : [];
}

/** A director whom somebody has named tells about themselves on a page of its own. */
function listSignerAnswers(action: ReportAction): Answer[] {
    // Only a set completed flag takes the answer away; a message without it still offers the page.
    const isDone = !!getOriginalMessageOfType(action, TYPE.REIMBURSEMENT_DIRECTOR_INFORMATION_REQUIRED)?.completed;
    return isDone ? [] : [{value: 'signer', text: translateLocal('signerInfoStep.enterDetails'), isPrimary: true}];
}

function openSignerPage(action: ReportAction): void {
    const request = getOriginalMessageOfType(action, TYPE.REIMBURSEMENT_DIRECTOR_INFORMATION_REQUIRED);
    if (request) {
        const {policyID, bankAccountID, currency, country = ''} = request;
        Navigation.navigate(ROUTES.BANK_ACCOUNT_ENTER_SIGNER_INFO.getRoute(policyID, bankAccountID, currency, country));
    }
}

/** What can be answered to a message. Nothing once it has its answer. */
export function listAnswers(action: ReportAction, reportID: string): Answer[] {
    // Money waits for its receiver also when the workspace that has sent it is gone.
    const isOver = isReportIDArchived(reportID) && action.actionName !== TYPE.REIMBURSEMENT_QUEUED;
    // Checked before the switch, so a resolved whisper or a closed chat silences every kind below,
    // card messages and option lists included.
    if (isResolvedActionableWhisper(action) || isOver) {
        return [];
    }
    switch (action.actionName) {
        case TYPE.ACTIONABLE_MENTION_WHISPER:
            return listInvitations(reportID);
        case TYPE.ACTIONABLE_REPORT_MENTION_WHISPER:
            return [
                {value: ROOM.CREATE, text: translateLocal('chatRows.answers.createRoom'), isPrimary: true},
                {value: ROOM.NOTHING, text: translateLocal('chatRows.answers.doNothing')},
            ];
        case TYPE.ACTIONABLE_JOIN_REQUEST:
            // The request has a pending state of its own, apart from the whisper check above. Once
            // it is decided, both buttons go.
            return isActionableJoinRequestPending(action)
                ? [
                      {value: JOIN.ACCEPT, text: translateLocal('chatRows.answers.accept'), isPrimary: true},
                      {value: JOIN.DECLINE, text: translateLocal('chatRows.answers.decline')},
                  ]
                : [];
        case TYPE.ACTIONABLE_TRACK_EXPENSE_WHISPER:
            return listWaysOn(action);
        case TYPE.REIMBURSEMENT_QUEUED:
            return listMissingMethods(action, reportID);
        case TYPE.REIMBURSEMENT_DIRECTOR_INFORMATION_REQUIRED:
            return listSignerAnswers(action);
        // These four kinds share one list, and giveAnswer hands them to giveCardAnswer.
        case TYPE.ACTIONABLE_CARD_FRAUD_ALERT:
        case TYPE.CARD_ISSUED:
        case TYPE.CARD_MISSING_ADDRESS:
        case TYPE.CARD_REPLACED:
            return listCardAnswers(action);
        default:
            // Actions without options end up here too and give an empty list. The Set drops
            // repeats, because the option becomes both the value and the button's key: "Meals",
            // "Travel", "Meals" gives two answers.
            return [...new Set(listOptions(action))].map((option) => ({value: option, text: option}));
    }
}

/**
 * Carries out the answer with the given value. It doesn't check again whether the message can
 * still be answered, so values should come from a current listAnswers.
 */
export function giveAnswer(action: ReportAction, reportID: string, value: string): void {
    const {actionName, reportActionID} = action;
    if (actionName === TYPE.ACTIONABLE_MENTION_WHISPER) {
        // The lookup narrows the string to one of the known resolutions; a value that isn't among
        // them counts as NOTHING.
        resolveActionableMentionWhisper(reportID, action, Object.values(PEOPLE).find((known) => known === value) ?? PEOPLE.NOTHING);
    } else if (actionName === TYPE.ACTIONABLE_REPORT_MENTION_WHISPER) {
        resolveActionableReportMentionWhisper(reportID, action, value === ROOM.CREATE ? ROOM.CREATE : ROOM.NOTHING);
    } else if (actionName === TYPE.ACTIONABLE_JOIN_REQUEST) {
        // Only the exact value ACCEPT accepts the request; any other value declines it.
        (value === JOIN.ACCEPT ? acceptJoinRequest : declineJoinRequest)(reportID, action);
    } else if (actionName === TYPE.ACTIONABLE_TRACK_EXPENSE_WHISPER) {
        answerTrackedExpense(action, reportID, value);
    } else if (actionName === TYPE.REIMBURSEMENT_DIRECTOR_INFORMATION_REQUIRED) {
        openSignerPage(action);
    } else if (actionName === TYPE.REIMBURSEMENT_QUEUED) {
        // These values come from listMissingMethods: the wallet has a page of its own, and
        // whatever else is missing leads to the setup of a bank account.
        if (value === 'wallet') {
            Navigation.navigate(ROUTES.ENABLE_PAYMENTS);
        } else {
            startFlow(({openPersonalBankAccountSetupView}) => openPersonalBankAccountSetupView());
        }
    } else if (!giveCardAnswer(action, reportID, value)) {
        // Reached only after giveCardAnswer has returned false for the action. The call in the
        // condition does the work for card messages, so it must run before this fallback. Every
        // action name except the category one is stored as a description.
        const field = actionName === TYPE.DOVETTA_CATEGORY_OPTIONS ? 'selectedCategory' : 'selectedDescription';
        resolveDovettaOptions(reportID, reportID, reportActionID, value, getCurrentUserPersonalDetails()?.timezone, field, getAncestors(getReport(reportID)));
    }
}
