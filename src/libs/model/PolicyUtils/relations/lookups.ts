/*
 * Answers questions about the user's workspaces by reading the stored policies and passing them to
 * the predicates in the facts modules. Lookups by ID go through getPolicy or getPolicyTags and end
 * in a neutral value, so callers need no check for a workspace that isn't there. The connection
 * lookups narrow in two steps: first the workspaces that the user administers, then those with an
 * entry for the named connection.
 */
import {CONST} from '@/CONST';
import {getCurrentUserEmail} from '@/libs/records/currentUser';
import {getAllPolicies, getPoliciesOfType, getPolicy, getPolicyTags} from '@/libs/records/policies';
import type {ConnectionName, Maybe, Policy, PolicyTagLists} from '@/types';
import {getPreferredExporters} from '../facts/connections';
import {isPaidGroupPolicy, isPersonalPolicy} from '../facts/plans';
import {isPolicyAdmin} from '../facts/roles';
import {getActivePolicies} from '../facts/selection';

export {getPolicy};

/** The workspace that everybody has for themselves. Its currency is the user's own. */
export function getPersonalPolicy(): Policy | undefined {
    return getPoliciesOfType(CONST.POLICY.TYPE.PERSONAL)[0];
}

/** Empty for a workspace that the user doesn't know. */
export function getPolicyNameByID(policyID: string | undefined): string {
    return getPolicy(policyID)?.name ?? '';
}

export function getPolicyTagsData(policyID: string | undefined): PolicyTagLists {
    return getPolicyTags(policyID) ?? {};
}

/** The account under which the workspace's cards are kept. */
export function getWorkspaceAccountID(policyID: string | undefined): number {
    // A workspace without an account and an unknown one both give the default ID, so the result
    // alone can't tell them apart.
    return getPolicy(policyID)?.workspaceAccountID ?? CONST.DEFAULT_NUMBER_ID;
}

export function canSendInvoiceFromWorkspace(policyID: string | undefined): boolean {
    return !!getPolicy(policyID)?.areInvoicesEnabled;
}

export function isCurrentUserMemberOfAnyPolicy(): boolean {
    // A paid workspace doesn't count while the user's request to join it is pending.
    return getActivePolicies(getAllPolicies(), getCurrentUserEmail()).some((policy) => isPaidGroupPolicy(policy) && !policy.isJoinRequestPending);
}

export function isPreferredExporter(policy: Maybe<Policy>): boolean {
    return getPreferredExporters(policy).includes(getCurrentUserEmail());
}

/** Not the personal workspace, of which everybody is the admin. */
export function getAdminPolicies(): Policy[] {
    return Object.values(getAllPolicies()).filter((policy) => isPolicyAdmin(policy) && !isPersonalPolicy(policy));
}

function getAdminPoliciesConnectedTo(name: ConnectionName): Policy[] {
    // A truthy entry under the name is enough; its contents are not looked at.
    return getAdminPolicies().filter((policy) => !!policy.connections?.[name]);
}

export function getAdminPoliciesConnectedToNetSuite(): Policy[] {
    return getAdminPoliciesConnectedTo(CONST.POLICY.CONNECTIONS.NAME.NETSUITE);
}

export function getAdminPoliciesConnectedToSageIntacct(): Policy[] {
    return getAdminPoliciesConnectedTo(CONST.POLICY.CONNECTIONS.NAME.SAGE_INTACCT);
}
