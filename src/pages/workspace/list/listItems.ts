/*
 * Reads policies and domains from the store and shapes them into the plain rows that the list
 * draws. listWorkspaces filters, maps and sorts the policies, asking getIndicator for each status
 * dot; listDomains does the simpler job for domains. The listItemType tag tells the kinds of row
 * apart and lets TypeScript narrow them. Values such as isOwner and disabled are worked out here,
 * so the row components need not know the stored shape.
 */
import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {isConnectionInProgress} from '@/libs/actions/connections';
import {hasCardFeedError, listPlacesWithCardFeedErrors} from '@/libs/model/CardUtils';
import {
    getPolicyBrickRoadIndicatorStatus,
    getUberConnectionErrorDirectlyFromPolicy,
    isPendingDeletePolicy,
    isPolicyAdmin,
    shouldShowEmployeeListError,
    shouldShowPolicy,
} from '@/libs/model/PolicyUtils';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {getAllPolicies} from '@/libs/records/policies';
import type {Domain, Errors, PendingAction, Policy, ValueOf} from '@/types';

const {COLLECTION} = KORUNDKEYS;
const {ERROR} = CONST.BRICK_ROAD_INDICATOR_STATUS;

export type WorkspaceItem = {
    listItemType: 'workspace';
    policyID: string;
    title: string;
    /** Address of its picture; without one it shows its letter. */
    icon?: string;
    ownerAccountID?: number;
    type?: string;
    isOwner: boolean;
    isAdmin: boolean;
    /** The user has asked to join, and waits for the answer. */
    isJoinRequestPending?: boolean;
    /**
     * Left undefined for users who aren't admins and for pending join requests.
     */
    brickRoadIndicator?: ValueOf<typeof CONST.BRICK_ROAD_INDICATOR_STATUS>;
    pendingAction?: PendingAction | null;
    errors?: Errors | null;
    /**
     * True while a join request or a deletion is pending. Such a row is shown but can't be opened,
     * and the keyboard skips it.
     */
    disabled: boolean;
};

export type DomainItem = {
    listItemType: 'domain';
    accountID: number;
    title: string;
    isAdmin: boolean;
    isValidated: boolean;
    pendingAction?: PendingAction | null;
};

export type ListItem = WorkspaceItem | DomainItem | {listItemType: 'domains-header' | 'domains-empty-state' | 'workspaces-empty-state'};

/**
 * The checks run from cheap certainty to detail: any of the three errors settles the result before
 * sync progress is read. Admins without these errors get whatever the general policy status
 * yields.
 */
function getIndicator(policy: Policy, cardPlaces: ReadonlyArray<string | number>): WorkspaceItem['brickRoadIndicator'] {
    if (!isPolicyAdmin(policy)) {
        return undefined;
    }
    if (getUberConnectionErrorDirectlyFromPolicy(policy) || shouldShowEmployeeListError(policy) || hasCardFeedError(policy, cardPlaces)) {
        return ERROR;
    }
    const progress = Korund.get(memberKey(COLLECTION.POLICY_CONNECTION_SYNC_PROGRESS, policy.id));
    return getPolicyBrickRoadIndicatorStatus(policy, isConnectionInProgress(progress, policy));
}

/**
 * A policy the user has only asked to join is described by its details for non-members, whose key
 * is the workspace's ID. For details {A1: {name: 'Tea'}} the row has policyID A1 and title Tea.
 * Only the first entry is used, and without one the policy is treated as an ordinary workspace.
 */
function buildWorkspaceItem(policy: Policy, cardPlaces: ReadonlyArray<string | number>): WorkspaceItem {
    const [request] = Object.entries(policy.policyDetailsForNonMembers?.details ?? {});
    if (policy.isJoinRequestPending && request) {
        const [policyID, {name, avatar, ownerAccountID, type}] = request;
        const role = {isOwner: false, isAdmin: false, isJoinRequestPending: true, disabled: true};
        return {listItemType: 'workspace', policyID, title: name, icon: avatar, ownerAccountID, type, ...role};
    }
    const {id, name, avatarURL, ownerAccountID, type, pendingAction, errors} = policy;
    return {
        listItemType: 'workspace',
        policyID: id,
        title: name,
        icon: avatarURL || undefined,
        ownerAccountID,
        type,
        pendingAction,
        errors,
        isOwner: ownerAccountID === getCurrentUserAccountID(),
        isAdmin: isPolicyAdmin(policy, getCurrentUserEmail()),
        brickRoadIndicator: getIndicator(policy, cardPlaces),
        disabled: isPendingDeletePolicy(policy),
    };
}

/** The user's workspaces by name. */
export function listWorkspaces(isOffline: boolean, localeCompare: (left: string, right: string) => number): WorkspaceItem[] {
    // Computed once for the whole list and handed to each row.
    const cardPlaces = listPlacesWithCardFeedErrors();
    // Equal names are ordered by ID, so they don't swap places between runs. That matters because
    // useNewWorkspace compares the IDs in order.
    return Object.values(getAllPolicies())
        .filter((policy) => shouldShowPolicy(policy, isOffline, getCurrentUserEmail()))
        .map((policy) => buildWorkspaceItem(policy, cardPlaces))
        .sort((left, right) => localeCompare(left.title, right.title) || localeCompare(left.policyID, right.policyID));
}

/**
 * Returns an array so that flatMap can drop a domain lacking its account ID or email. The title is
 * the domain part of the email, and admin access is a separate store entry under the account ID.
 */
function buildDomainItem({accountID, email, validated, pendingAction}: Domain): DomainItem[] {
    const isAdmin = !!Korund.get(memberKey(COLLECTION.SHARED_NVP_PRIVATE_ADMIN_ACCESS, String(accountID)));
    const isComplete = !!accountID && !!email;
    return isComplete ? [{listItemType: 'domain', accountID, title: Str.extractEmailDomain(email), isAdmin, isValidated: !!validated, pendingAction}] : [];
}

/**
 * Empty entries in the collection are skipped. Unlike workspaces, domains are not sorted here.
 */
export const listDomains = (): DomainItem[] => Object.values(Korund.getAll(COLLECTION.DOMAIN)).flatMap((domain) => (domain ? buildDomainItem(domain) : []));
