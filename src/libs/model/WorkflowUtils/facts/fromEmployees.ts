/** A workspace stores for each member who gets their reports. The pages show that as workflows: members with one chain of approvers. */

import {CONST} from '@/CONST';
import {getDefaultApprover} from '@/libs/model/PolicyUtils/facts/workflow';
import type {ApprovalWorkflow, Approver, Maybe, PersonalDetails, PersonalDetailsList, Policy, PolicyEmployeeList} from '@/types';

/**
 * Keyed by login, or by account ID where the details have no login.
 */
type DetailsByEmail = Readonly<Record<string, Maybe<PersonalDetails>>>;

function describePerson(email: string, detailsByEmail: DetailsByEmail) {
    const details = detailsByEmail[email];
    // An empty display name falls back to the email too, which `??` would not do.
    return {email, avatar: details?.avatar, displayName: details?.displayName || email};
}

/** Ends at somebody who forwards to nobody or to no member. Whoever is met again stands once more at the end, marked. */
export function calculateApprovers(input: {employees: PolicyEmployeeList; firstEmail: string; personalDetailsByEmail: DetailsByEmail}): Approver[] {
    const approvers: Approver[] = [];
    const seen = new Set<string>();
    let email: string | undefined = input.firstEmail;
    while (email && input.employees[email]) {
        const forwardsTo: string | undefined = input.employees[email]?.forwardsTo;
        // Example: A forwards to B and B back to A. The result is A, B, A, with only the last one
        // marked, and the loop stops there.
        const isCircularReference = seen.has(email);
        approvers.push({...describePerson(email, input.personalDetailsByEmail), forwardsTo, isCircularReference});
        if (isCircularReference) {
            break;
        }
        seen.add(email);
        email = forwardsTo;
    }
    return approvers;
}

/** What decides about the workflows. A workspace changes often in other ways. */
export type WorkflowSettings = Pick<Policy, 'approvalMode' | 'approver' | 'employeeList' | 'owner'>;

type WorkflowsInput = {
    policy: Maybe<WorkflowSettings>;
    personalDetails: Maybe<PersonalDetailsList>;
    /** Of the workflow that is being edited, whose approvers don't count as taken. */
    firstApprover?: string;
    localeCompare: (first: string, second: string) => number;
};

/**
 * Groups members by the person they submit to, builds the approver chain once per group, and
 * derives from the groups who is taken and who is available.
 */
export function convertPolicyEmployeesToApprovalWorkflows({policy, personalDetails, firstApprover, localeCompare}: WorkflowsInput) {
    const employees = policy?.employeeList ?? {};
    const defaultApprover = getDefaultApprover(policy);
    const personalDetailsByEmail = Object.fromEntries(
        Object.entries(personalDetails ?? {}).map(([accountID, details]) => [details?.login ?? accountID, details]),
    );
    const startWorkflow = (firstEmail: string): ApprovalWorkflow => ({
        members: [],
        approvers: calculateApprovers({employees, firstEmail, personalDetailsByEmail}),
        isDefault: firstEmail === defaultApprover,
    });

    const byFirstApprover = new Map<string, ApprovalWorkflow>();
    for (const {email, submitsTo, pendingAction, pendingFields} of Object.values(employees)) {
        // Members who submit to nobody, or to somebody outside the list, belong to no workflow.
        if (!email || !submitsTo || !employees[submitsTo]) {
            continue;
        }
        const workflow = byFirstApprover.get(submitsTo) ?? startWorkflow(submitsTo);
        byFirstApprover.set(submitsTo, workflow);
        workflow.members.push({...describePerson(email, personalDetailsByEmail), pendingFields});
        // The last member with a pending action decides it for the whole workflow; members without
        // one don't clear it.
        workflow.pendingAction = pendingAction || workflow.pendingAction;
    }

    const nameOf = (workflow: ApprovalWorkflow) => workflow.approvers[0]?.displayName ?? '';
    const others = [...byFirstApprover.values()].filter(({isDefault}) => !isDefault).sort((first, second) => localeCompare(nameOf(first), nameOf(second)));
    // The default workflow comes first, even with no members of its own, and the slice below
    // relies on that. If no member belongs to any workflow, the list is empty.
    const approvalWorkflows = byFirstApprover.size > 0 ? [byFirstApprover.get(defaultApprover) ?? startWorkflow(defaultApprover), ...others] : [];
    // An approver of the edited workflow still counts as taken when they also stand in another
    // chain.
    const taken = [...byFirstApprover].flatMap(([email, {approvers}]) => (email === firstApprover ? [] : approvers));
    // In basic mode the members of all workflows can be picked, otherwise just those of the
    // default one.
    const open = policy?.approvalMode === CONST.POLICY.APPROVAL_MODE.BASIC ? approvalWorkflows : approvalWorkflows.slice(0, 1);
    return {approvalWorkflows, usedApproverEmails: [...new Set(taken.map(({email}) => email))], availableMembers: open.flatMap(({members}) => members)};
}
