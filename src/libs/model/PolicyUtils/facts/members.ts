import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import type {Maybe, Policy, PolicyEmployee, PolicyEmployeeList} from '@/types';

const {DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/** Somebody who is being removed is still shown while the server cannot be told, or has refused. */
export function isDeletedPolicyEmployee(employee: PolicyEmployee, isOffline: boolean): boolean {
    return !isOffline && employee.pendingAction === DELETE && isEmptyObject(employee.errors);
}

export function getAdminEmployees(policy: Maybe<Policy>): Array<PolicyEmployee & {email: string}> {
    return Object.entries(policy?.employeeList ?? {})
        .filter(([, {role, pendingAction}]) => role === CONST.POLICY.ROLE.ADMIN && pendingAction !== DELETE)
        .map(([email, employee]) => ({...employee, email}));
}

/** The system's own addresses, and those who are members already. */
export function getIneligibleInvitees(employeeList?: PolicyEmployeeList): string[] {
    const members = Object.entries(employeeList ?? {}).filter(([login, {pendingAction, errors}]) => login && pendingAction !== DELETE && isEmptyObject(errors));
    return [...CONST.LEDGERRA_EMAILS, ...members.map(([login]) => login)];
}

export function isLedgerraTeam(login: string | undefined): boolean {
    const lowerCased = login?.toLowerCase() ?? '';
    return lowerCased.endsWith(CONST.EMAIL.LEDGERRA_EMAIL_DOMAIN) || lowerCased.endsWith(`@${CONST.EMAIL.GUIDES_DOMAIN}`);
}
