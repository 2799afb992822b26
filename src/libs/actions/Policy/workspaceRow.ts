/*
 * Builds the store updates that change a workspace in the list or wipe it from the device with its
 * chats and expenses. Most functions here only return updates, and nothing changes until somebody
 * applies them. Wiping first collects the ids of the reports and, through these, of the
 * transactions, then turns them all into one list. Closing an error is the step that applies
 * updates itself.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type CollectionKey, Korund, type KorundUpdate, memberKey, mergeUpdate, setUpdate} from '@/korund';
import type {RowPlace} from '@/libs/actions/settings/buildFieldUpdates';
import {getReportTransactions} from '@/libs/model/ReportUtils';
import {getCurrentUserEmail} from '@/libs/records/currentUser';
import {getPolicy} from '@/libs/records/policies';
import {getReportsOfPolicy} from '@/libs/records/reports';
import type {Maybe, PendingAction, Policy} from '@/types';

const {COLLECTION} = KORUNDKEYS;

/**
 * Everything stored under the id of a workspace. A collection that is not listed here outlives the
 * workspace on the device.
 */
const OF_WORKSPACE: ReadonlyArray<CollectionKey<unknown>> = [
    COLLECTION.POLICY,
    COLLECTION.POLICY_CATEGORIES,
    COLLECTION.POLICY_CATEGORIES_DRAFT,
    COLLECTION.POLICY_DRAFTS,
    COLLECTION.POLICY_RECENTLY_USED_CATEGORIES,
    COLLECTION.POLICY_RECENTLY_USED_DESTINATIONS,
    COLLECTION.POLICY_RECENTLY_USED_TAGS,
    COLLECTION.POLICY_TAGS,
    COLLECTION.WORKSPACE_INVITE_MEMBERS_DRAFT,
    COLLECTION.WORKSPACE_INVITE_MESSAGE_DRAFT,
];

/**
 * The same for what is stored under the id of a report.
 */
const OF_REPORT: ReadonlyArray<CollectionKey<unknown>> = [
    COLLECTION.REPORT,
    COLLECTION.REPORT_ACTIONS,
    COLLECTION.REPORT_DRAFT,
    COLLECTION.REPORT_DRAFT_COMMENT,
    COLLECTION.REPORT_METADATA,
    COLLECTION.REPORT_NAME_VALUE_PAIRS,
    COLLECTION.REPORT_VIOLATIONS,
    COLLECTION.NEXT_STEP,
];

const remove = (collections: ReadonlyArray<CollectionKey<unknown>>, id: string): KorundUpdate[] =>
    collections.map((collection) => setUpdate(memberKey(collection, id), null));

/** A workspace among the others. */
export function inWorkspaceList(policyID: string): RowPlace<Policy> {
    const key = memberKey(COLLECTION.POLICY, policyID);
    // No change at all means that the row goes. Otherwise the marks are spread last and win over a
    // field of the same name in the change.
    return (change, marks) => [change ? mergeUpdate(key, {...change, ...marks}) : setUpdate(key, null)];
}

/** What this device would begin with that workspace, or in one of its chats. */
export function forgetChoiceOf(policyID: string, reportIDs: ReadonlySet<string> = new Set()): KorundUpdate[] {
    const chosen = [KORUNDKEYS.NVP_ACTIVE_POLICY_ID, KORUNDKEYS.LAST_ACCESSED_WORKSPACE_POLICY_ID, KORUNDKEYS.ONBOARDING_POLICY_ID] as const;
    const quickAction = Korund.get(KORUNDKEYS.NVP_QUICK_ACTION_GLOBAL_CREATE);
    // Each choice is cleared only if it points to this workspace now, so a choice of another one
    // stays. Without report ids the quick action stays too.
    return [
        ...chosen.filter((key) => Korund.get(key) === policyID).map((key) => setUpdate(key, null)),
        ...(quickAction?.chatReportID && reportIDs.has(quickAction.chatReportID) ? [setUpdate(KORUNDKEYS.NVP_QUICK_ACTION_GLOBAL_CREATE, null)] : []),
    ];
}

/** Drafts of expenses that were on their way there ask anew where they belong. */
function freeDrafts(policyID: string, reportIDs: ReadonlySet<string>): KorundUpdate[] {
    return Object.entries(Korund.getAll(COLLECTION.TRANSACTION_DRAFT)).flatMap(([key, draft]) => {
        // A draft is bound through its own report or through any one participant, by workspace or
        // by chat.
        const isBoundThere =
            reportIDs.has(draft?.reportID ?? '') ||
            draft?.participants?.some((participant) => participant.policyID === policyID || reportIDs.has(participant.reportID ?? ''));
        // The keys come with the collection's name in front, which is cut off to get the bare id.
        const draftKey = memberKey(COLLECTION.TRANSACTION_DRAFT, key.slice(COLLECTION.TRANSACTION_DRAFT.length));
        return isBoundThere ? [mergeUpdate(draftKey, {participants: null, participantsAutoAssigned: null, reportID: CONST.REPORT.UNREPORTED_REPORT_ID})] : [];
    });
}

/** Leaves nothing of a workspace that the server never had. */
export function forgetWorkspace(policyID: string): KorundUpdate[] {
    // The ids have to be read while the reports are still stored, since the transactions are found
    // through them.
    const reportIDs = getReportsOfPolicy(policyID).map(({reportID}) => reportID);
    const transactionIDs = reportIDs.flatMap((reportID) => getReportTransactions(reportID).map(({transactionID}) => transactionID));
    const known = new Set(reportIDs);
    return [
        ...forgetChoiceOf(policyID, known),
        ...freeDrafts(policyID, known),
        ...transactionIDs.flatMap((transactionID) => remove([COLLECTION.TRANSACTION, COLLECTION.TRANSACTION_VIOLATIONS], transactionID)),
        ...reportIDs.flatMap((reportID) => remove(OF_REPORT, reportID)),
        ...remove(OF_WORKSPACE, policyID),
    ];
}

/** Closes the error of a workspace in the list. One that could not be made goes with it, and all that was begun there. */
export function dismissWorkspaceError(policyID: string, pendingAction: Maybe<PendingAction>): void {
    const policy = getPolicy(policyID);
    const email = getCurrentUserEmail();
    // Looks only at the signed-in person's own entry, so that the employee list is left out of the
    // update when there is no error in it.
    const hasOwnError = !!policy?.employeeList?.[email]?.errors;
    // Decided by the argument alone, so the remains are cleared even if the workspace itself is no
    // longer stored.
    if (pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD) {
        Korund.update(forgetWorkspace(policyID));
    } else if (policy) {
        // The workspace stays and loses only its marks and errors.
        Korund.update(inWorkspaceList(policyID)({...(hasOwnError && {employeeList: {[email]: {errors: null}}})}, {pendingAction: null, errors: null}));
    }
}
