/*
 * Builds a whole team workspace for tests, of which a test names just the fields it cares about.
 * Those are spread last and win over the defaults. The spread is shallow, so a given
 * `employeeList` replaces the default list and is not merged into it.
 */
import {CONST} from '@/CONST';
import type {Policy} from '@/types';
import {ADA, BEN, EVERYBODY} from './people';

const {APPROVAL_MODE, AUTO_REPORTING_FREQUENCIES, REIMBURSEMENT_CHOICES, ROLE, TYPE} = CONST.POLICY;

export const WORKSPACE_ID = 'A1B2C3D4E5F60718';

/** Ada's, with everybody in it and Ben as its approver. `putRecords` sets `role` to that of the person who is signed in. */
export function aWorkspace(fields: Partial<Policy> = {}): Policy {
    // Each call makes the object and its default `employeeList` anew, so changing them in one test
    // leaves the next workspace alone.
    return {
        id: WORKSPACE_ID,
        name: 'Studio',
        type: TYPE.TEAM,
        role: ROLE.USER,
        owner: ADA.login,
        ownerAccountID: ADA.accountID,
        outputCurrency: CONST.CURRENCY.USD,
        employeeList: Object.fromEntries(
            EVERYBODY.map(({login}) => [login, {email: login, role: login === ADA.login ? ROLE.ADMIN : ROLE.USER, submitsTo: BEN.login}]),
        ),
        isPolicyExpenseChatEnabled: true,
        autoReporting: true,
        autoReportingFrequency: AUTO_REPORTING_FREQUENCIES.IMMEDIATE,
        harvesting: {enabled: false},
        approvalMode: APPROVAL_MODE.BASIC,
        approver: BEN.login,
        reimbursementChoice: REIMBURSEMENT_CHOICES.REIMBURSEMENT_MANUAL,
        areCategoriesEnabled: true,
        areWorkflowsEnabled: true,
        ...fields,
    };
}
