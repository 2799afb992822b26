import {CONST} from '@/CONST';
import type {ApprovalMode, Maybe, Policy, PolicyEmployee, PolicyEmployeeList} from '@/types';

// What becomes of a workspace's approval mode when its workflows change, on the device and on the server.

const {ADVANCED, BASIC} = CONST.POLICY.APPROVAL_MODE;

/** While one person approves for everybody, nobody looks at who else is named: a workflow that needs more would only be shown. */
export function getModeAfterWorkflowUpdate(policy: Maybe<Policy>, employeeList: PolicyEmployeeList, newDefaultApprover: string | undefined) {
    const needsLevels = !newDefaultApprover || !!employeeList[newDefaultApprover]?.forwardsTo;
    return policy?.approvalMode === BASIC && needsLevels ? ADVANCED : policy?.approvalMode;
}

/** With the last workflow beside the default one, one person approves for everybody again, unless they pass reports on. */
export function getModeAfterWorkflowRemoval(employeeList: PolicyEmployeeList, defaultApprover: string): ApprovalMode {
    const hasOthers = Object.values(employeeList).some(({submitsTo}) => submitsTo && submitsTo !== defaultApprover);
    return hasOthers || employeeList[defaultApprover]?.forwardsTo ? ADVANCED : BASIC;
}

/** Whether more people than before pass reports on to somebody else. */
export function addsApprovalLevel(before: PolicyEmployeeList, changes: ReadonlyArray<PolicyEmployee & {email: string}>): boolean {
    const balance = changes.map(({email, forwardsTo}) => (forwardsTo === undefined ? 0 : Number(!!forwardsTo) - Number(!!before[email]?.forwardsTo)));
    return balance.reduce((sum, difference) => sum + difference, 0) > 0;
}
