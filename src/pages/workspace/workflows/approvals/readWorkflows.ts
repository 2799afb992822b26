import {convertPolicyEmployeesToApprovalWorkflows, type WorkflowSettings} from '@/libs/model/WorkflowUtils';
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

/** The approval workflows of a workspace, for `useComputed`. @param firstApprover of the workflow that is being edited */
export function readWorkflows(policy: WorkflowSettings, localeCompare: Compare, firstApprover?: string) {
    return convertPolicyEmployeesToApprovalWorkflows({policy, personalDetails: readMembers(policy), firstApprover, localeCompare});
}
