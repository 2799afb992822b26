import {getDefaultApprover} from '@/libs/model/PolicyUtils';
import {calculateApprovers, convertPolicyEmployeesToApprovalWorkflows, type WorkflowSettings} from '@/libs/model/WorkflowUtils';
import {getPersonalDetailByLogin} from '@/libs/records/people';
import type {PersonalDetailsList, Policy} from '@/types';

type Compare = (first: string, second: string) => number;

/** Only the members are looked up: the account may know thousands of other people. */
export function readMembers({employeeList = {}}: Pick<Policy, 'employeeList'>): PersonalDetailsList {
    return Object.fromEntries(
        Object.keys(employeeList).flatMap((login) => {
            const person = getPersonalDetailByLogin(login);
            return person ? [[login, person.login === login ? person : {...person, login}]] : [];
        }),
    );
}

/**
 * The approval workflows of a workspace, for `useComputed`. Whoever names no approver, or one who has left, submits to the default one: such
 * members belong to its workflow, also where there are only they.
 *
 * @param firstApprover of the workflow that is being edited
 */
export function readWorkflows(policy: WorkflowSettings, localeCompare: Compare, firstApprover?: string) {
    const {employeeList: employees = {}} = policy;
    const personalDetails = readMembers(policy);
    const read = convertPolicyEmployeesToApprovalWorkflows({policy, personalDetails, firstApprover, localeCompare});
    const placed = new Set(read.approvalWorkflows.flatMap(({members}) => members.map(({email}) => email)));
    const others = Object.entries(employees).flatMap(([email, {pendingFields}]) => {
        const {avatar, displayName} = personalDetails[email] ?? {};
        return placed.has(email) ? [] : {email, avatar, displayName: displayName || email, pendingFields};
    });
    if (others.length === 0) {
        return read;
    }
    const approvers = calculateApprovers({employees, firstEmail: getDefaultApprover(policy), personalDetailsByEmail: personalDetails});
    const [first = {members: [], approvers, isDefault: true}, ...rest] = read.approvalWorkflows;
    return {
        ...read,
        approvalWorkflows: [{...first, members: [...first.members, ...others]}, ...rest],
        availableMembers: [...read.availableMembers, ...others],
    };
}
