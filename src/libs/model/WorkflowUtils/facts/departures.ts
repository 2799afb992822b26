/*
 * Works out what to change in a workspace when members leave, putting the owner in the places that
 * leavers held. The entry point collects everyone named as approver, and if a leaver is among
 * them, the employee list is turned into workflows, the leavers are taken out of those in turn,
 * and each member's new first approver is read back from the result. Forwarding links take another
 * path: they are checked against the employee list as it was before the change. Approver, employee
 * list and rules enter the result only where something differs.
 */
import type {MergeInput} from '@/korund/types';
import {replaceExporters} from '@/libs/model/PolicyUtils/facts/exporters';
import {getDefaultApprover} from '@/libs/model/PolicyUtils/facts/workflow';
import type {ApprovalWorkflow, Policy, PolicyEmployee, PolicyEmployeeList} from '@/types';
import {updateWorkflowDataOnApproverRemoval} from './approverRemoval';
import {convertPolicyEmployeesToApprovalWorkflows} from './fromEmployees';

type Successors = Pick<PolicyEmployee, 'forwardsTo' | 'overLimitForwardsTo' | 'submitsTo'>;

/** All who are named as approvers anywhere. */
export function listApprovers({employeeList = {}, rules, ...policy}: Policy): Set<string | undefined> {
    const approvers = new Set<string | undefined>([getDefaultApprover(policy), ...(rules?.approvalRules ?? []).map(({approver}) => approver)]);
    // Most of thousands have the same approver as the one before them.
    let last: PolicyEmployee = {};
    for (const login in employeeList) {
        // An entry that is null or undefined is read as a repeat of the one before, so it adds
        // nothing.
        const {submitsTo, forwardsTo, overLimitForwardsTo} = employeeList[login] ?? last;
        // The set removes duplicates anyway; the comparison just saves adding the same three
        // values again. Unset fields can put undefined into the set.
        if (submitsTo !== last.submitsTo || forwardsTo !== last.forwardsTo || overLimitForwardsTo !== last.overLimitForwardsTo) {
            approvers.add(submitsTo).add(forwardsTo).add(overLimitForwardsTo);
            last = {submitsTo, forwardsTo, overLimitForwardsTo};
        }
    }
    return approvers;
}

/** One after the other, so that nobody who leaves takes the place of another who does. */
function rewriteWorkflows(policy: Policy, leaving: readonly string[]): ApprovalWorkflow[] {
    // Names and sorting play no part here: a comparison that returns 0 leaves the order as it is.
    const {approvalWorkflows} = convertPolicyEmployeesToApprovalWorkflows({policy, personalDetails: undefined, localeCompare: () => 0});
    // Each step works on the workflows the step before left, without those marked for removal.
    return leaving.reduce(
        (workflows, login) =>
            updateWorkflowDataOnApproverRemoval({approvalWorkflows: workflows, removedApprover: {login}, ownerDetails: {login: policy.owner}}).filter(
                ({removeApprovalWorkflow}) => !removeApprovalWorkflow,
            ),
        approvalWorkflows,
    );
}

/** Whether a report that one approver passes on can come to the other. */
function leadsTo(employees: PolicyEmployeeList, from: string, to: string): boolean {
    const seen = new Set<string>();
    // The start counts too, so the answer is true when both are the same person. The set of logins
    // already met ends the walk if the links form a circle.
    for (let login: string | undefined = from; login && !seen.has(login); login = employees[login]?.forwardsTo) {
        if (login === to) {
            return true;
        }
        seen.add(login);
    }
    return false;
}

function replaceApprovers(
    policy: Policy,
    leaving: ReadonlySet<string>,
    approversLeaving: readonly string[],
): Pick<MergeInput<Policy>, 'approver' | 'employeeList' | 'rules'> {
    const {owner, employeeList = {}, rules} = policy;
    const workflows = rewriteWorkflows(policy, approversLeaving);
    // Members who are in no workflow are missing from this map and fall back to the workspace's
    // approver below.
    const firstApprovers = new Map(workflows.flatMap(({approvers, members}) => members.map(({email}) => [email, approvers[0]?.email])));
    const defaultApprover = getDefaultApprover(policy);
    const approver = leaving.has(defaultApprover) ? owner : defaultApprover;

    const changes: Record<string, Successors> = {};
    for (const [login, {submitsTo = '', forwardsTo = '', overLimitForwardsTo = ''}] of Object.entries(employeeList)) {
        const change: Successors = {};
        if (leaving.has(submitsTo)) {
            const next = firstApprovers.get(login) ?? approver;
            // The computed approver may be a leaver as well, so the owner is the last resort.
            change.submitsTo = leaving.has(next) ? owner : next;
        }
        // A report must not go in a circle.
        const getNext = () => (leadsTo(employeeList, owner, login) ? '' : owner);
        if (leaving.has(forwardsTo)) {
            change.forwardsTo = getNext();
        }
        if (leaving.has(overLimitForwardsTo)) {
            change.overLimitForwardsTo = getNext();
        }
        // Leavers' own entries are left alone, even if they point to another leaver.
        if (!leaving.has(login) && Object.keys(change).length > 0) {
            changes[login] = change;
        }
    }
    // Rules that stay keep their identity, which is how the check below tells whether any rule was
    // replaced.
    const approvalRules = rules?.approvalRules?.map((rule) => (leaving.has(rule.approver) ? {...rule, approver: owner} : rule));
    return {
        ...(approver !== defaultApprover && {approver}),
        ...(Object.keys(changes).length > 0 && {employeeList: changes}),
        ...(approvalRules?.some((rule, index) => rule !== rules?.approvalRules?.[index]) && {rules: {approvalRules}}),
    };
}

/**
 * What becomes of the work that people did for a workspace when they leave it: its owner takes over. Nobody is named any more who isn't there.
 * Those who leave are still in the list of members.
 */
export function replaceLeavingMembers(policy: Policy, logins: readonly string[]): MergeInput<Policy> {
    const {owner, exporter, receiptPartners, technicalContact} = policy;
    const leaving = new Set(logins);
    // With the owner among the leavers there is nobody to take over, so nothing is changed.
    if (leaving.has(owner)) {
        return {};
    }
    const approvers = listApprovers(policy);
    const approversLeaving = logins.filter((login) => approvers.has(login));
    const connections = replaceExporters(policy, (login) => leaving.has(login), owner);
    // Spreading false, undefined or an empty string adds no key, so a field whose condition fails
    // is absent.
    return {
        ...(approversLeaving.length > 0 && replaceApprovers(policy, leaving, approversLeaving)),
        ...(exporter && leaving.has(exporter) && {exporter: owner}),
        ...(technicalContact && leaving.has(technicalContact) && {technicalContact: owner}),
        ...(leaving.has(receiptPartners?.uber?.centralBillingAccountEmail ?? '') && {receiptPartners: {uber: {centralBillingAccountEmail: owner}}}),
        ...(connections && {connections}),
    };
}
