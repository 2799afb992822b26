/*
 * Turns the user's last create action into one menu offer and starts it when pressed. The stored
 * action is checked against its chat and workspace, then given an icon, a title and a destination.
 * Where the action or its chat is missing, a receipt scan into the default workspace is offered
 * instead. Starting looks the chat up again and hands the action to the create flow. Records are
 * read at the time of each call, so an offer goes stale unless it is computed anew.
 */
import {CONST} from '@/CONST';
import {getIconForAction, startFlow} from '@/components/chat/startFlow';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import type {PlainTranslationKey} from '@/languages';
import {QUICK_ACTION_TYPES, type QuickActionKind} from '@/libs/model/IOURequestUtils';
import {canSubmitPerDiemExpenseFromWorkspace, getDefaultExpensePolicy} from '@/libs/model/PolicyUtils';
import {
    canCreateRequest,
    canUserPerformWriteAction,
    getPolicyExpenseChat,
    getPolicyName,
    getReportName,
    isPolicyExpenseChat,
    isReportIDArchived,
} from '@/libs/model/ReportUtils';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {getPersonalDetail} from '@/libs/records/people';
import {getAllPolicies, getPolicy} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';
import type {LazyLedgerraIconName} from '@/styles';
import type {Maybe, Policy, QuickAction, Report} from '@/types';

const {REQUEST_TYPE, TYPE} = CONST.IOU;
const KINDS = CONST.QUICK_ACTIONS;

/**
 * The Record type demands an entry for every kind, so a new kind does not compile until it has an
 * icon and a title here.
 */
const LOOKS: Record<QuickActionKind, {icon: LazyLedgerraIconName; title: PlainTranslationKey}> = {
    [KINDS.REQUEST_MANUAL]: {icon: getIconForAction(TYPE.REQUEST), title: 'iou.createExpense'},
    [KINDS.REQUEST_SCAN]: {icon: 'ReceiptScan', title: 'quickAction.scanReceipt'},
    [KINDS.REQUEST_DISTANCE]: {icon: 'Car', title: 'iou.trackDistance'},
    [KINDS.PER_DIEM]: {icon: 'CalendarSolid', title: 'quickAction.perDiem'},
    [KINDS.SPLIT_MANUAL]: {icon: getIconForAction(TYPE.SPLIT), title: 'expenseEntry.splitExpense'},
    [KINDS.SPLIT_SCAN]: {icon: getIconForAction(TYPE.SPLIT), title: 'quickAction.splitScan'},
    [KINDS.SPLIT_DISTANCE]: {icon: getIconForAction(TYPE.SPLIT), title: 'quickAction.splitDistance'},
    [KINDS.TRACK_MANUAL]: {icon: getIconForAction(TYPE.TRACK), title: 'expenseEntry.trackExpense'},
    [KINDS.TRACK_SCAN]: {icon: 'ReceiptScan', title: 'quickAction.scanReceipt'},
    [KINDS.TRACK_DISTANCE]: {icon: 'Car', title: 'iou.trackDistance'},
    [KINDS.SEND_MONEY]: {icon: getIconForAction(TYPE.SEND), title: 'expenseEntry.paySomeone'},
    [KINDS.ASSIGN_TASK]: {icon: 'Task', title: 'newTaskPage.assignTask'},
};

export type QuickOffer = (typeof LOOKS)[QuickActionKind] & {
    quickAction: QuickAction;
    /** Where it goes. Empty when the user will be asked. */
    description: string;
};

/** An expense whose chat is closed can be repeated all the same: the user is asked where it goes. */
export function isQuickActionAllowed(
    {action}: QuickAction,
    report: Report,
    policy: Maybe<Policy>,
    isReportArchived: boolean,
    isRestrictedToPreferredPolicy: boolean,
): boolean {
    // Undefined for a missing action and for one that is not in the map. Of those, only
    // ASSIGN_TASK can still be allowed below.
    const iouType = action && QUICK_ACTION_TYPES[action];
    if (!iouType) {
        return action === KINDS.ASSIGN_TASK && (isReportArchived || canUserPerformWriteAction(report));
    }
    // Stands before the archive check, so a per diem needs a workspace that accepts it even when
    // its chat is closed.
    if (action === KINDS.PER_DIEM && !canSubmitPerDiemExpenseFromWorkspace(policy)) {
        return false;
    }
    // For a closed chat the user picks a new destination, which the restriction rules out:
    // archived gives true without the restriction and false with it. Only an open chat is put to
    // canCreateRequest.
    return isReportArchived ? !isRestrictedToPreferredPolicy : canCreateRequest(report, policy, iouType, false, isRestrictedToPreferredPolicy);
}

/** For somebody who has made nothing yet: a receipt for their workspace. */
function findScanOffer(isRestrictedToPreferredPolicy: boolean): QuickOffer | undefined {
    const policy = getDefaultExpensePolicy(getAllPolicies(), Korund.get(KORUNDKEYS.NVP_ACTIVE_POLICY_ID), getCurrentUserEmail());
    // Without a default workspace, or with its expense chat switched off, there is no chat and so
    // no scan offer.
    const chat = policy?.isPolicyExpenseChatEnabled ? getPolicyExpenseChat(getCurrentUserAccountID(), policy.id) : undefined;
    const quickAction = {action: KINDS.REQUEST_SCAN, chatReportID: chat?.reportID};
    // A scan into an archived chat is not offered at all, unlike a stored expense. That test comes
    // first, which is why false can be passed for isReportArchived.
    if (!chat || isReportIDArchived(chat.reportID) || !isQuickActionAllowed(quickAction, chat, policy, false, isRestrictedToPreferredPolicy)) {
        return undefined;
    }
    return {...LOOKS[KINDS.REQUEST_SCAN], description: getReportName(chat), quickAction};
}

/** What the menu offers to do with one press. */
export function findQuickOffer(isRestrictedToPreferredPolicy: boolean): QuickOffer | undefined {
    const quickAction = Korund.get(KORUNDKEYS.NVP_QUICK_ACTION_GLOBAL_CREATE);
    const chat = getReport(quickAction?.chatReportID);
    // Of a room that was left its name remains.
    if (!quickAction?.action || !chat?.reportID) {
        // Only a missing action or chat leads to the scan. An action that is present but not
        // allowed ends below with no offer.
        return findScanOffer(isRestrictedToPreferredPolicy);
    }
    const isArchived = isReportIDArchived(chat.reportID);
    if (!isQuickActionAllowed(quickAction, chat, getPolicy(chat.policyID), isArchived, isRestrictedToPreferredPolicy)) {
        return undefined;
    }
    // All of the user's workspace chats go by the user's name
    const name = isPolicyExpenseChat(chat) ? getPolicyName({report: chat}) : getReportName(chat);
    // An archived chat gets an empty description, which tells the menu to leave out the
    // destination and its icon.
    return {...LOOKS[quickAction.action], quickAction, description: isArchived ? '' : name};
}

export function startQuickOffer({quickAction}: QuickOffer): void {
    const {chatReportID, targetAccountID: accountID} = quickAction;
    // Only the map and manual tabs are passed on below. Any other stored tab, or none, gives
    // undefined.
    const lastDistanceTab = Korund.get(memberKey(KORUNDKEYS.COLLECTION.SELECTED_TAB, CONST.TAB.DISTANCE_REQUEST_TYPE));
    // The chat is judged inside the callback, when the flow starts, as it may have been left or
    // archived since the offer was made. The accountID is spread last, so it is there even if no
    // details of the person are known.
    startFlow((flows) =>
        flows.navigateToQuickAction({
            quickAction,
            isValidReport: !!getReport(chatReportID) && !isReportIDArchived(chatReportID),
            // The menu has already put its own checks around this call, so the start runs without
            // a further one.
            selectOption: (start) => start(),
            lastDistanceExpenseType: [REQUEST_TYPE.DISTANCE_MAP, REQUEST_TYPE.DISTANCE_MANUAL].find((type) => type === lastDistanceTab),
            targetAccountPersonalDetails: accountID ? {...getPersonalDetail(accountID), accountID} : undefined,
        }),
    );
}
