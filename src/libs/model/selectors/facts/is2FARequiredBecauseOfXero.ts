import {CONST} from '@/CONST';
import type {Policy} from '@/types';

type Policies = Readonly<Record<string, Policy | undefined>>;

/** Whether the person administers a workspace that is connected to Xero, which wants them to have two-factor authentication. */
export const is2FARequiredBecauseOfXeroSelector =
    (login: string | undefined) =>
    (policies: Policies | undefined): boolean =>
        !!login &&
        Object.values(policies ?? {}).some((policy) => !!policy?.connections?.xero && policy.employeeList?.[login]?.role === CONST.POLICY.ROLE.ADMIN);
