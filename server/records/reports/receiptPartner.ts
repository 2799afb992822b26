import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {Records} from '../Records';

const {DELETED, INVITED, NONE} = CONST.POLICY.RECEIPT_PARTNERS.UBER_EMPLOYEE_STATUS;

function setStatus(records: Records, policyID: string, logins: readonly string[], status: typeof DELETED | typeof INVITED | typeof NONE): void {
    if (logins.length > 0) {
        const employees = Object.fromEntries(logins.map((login) => [login, {status}]));
        records.merge(memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID), {receiptPartners: {uber: {employees}}});
    }
}

/** The partner knows all members. Those who have come meanwhile are invited, where the workspace does so by itself. */
export function addToReceiptPartner(records: Records, policyID: string): void {
    const {employeeList = {}, receiptPartners} = records.store.getPolicy(policyID) ?? {};
    const {autoInvite, employees = {}, enabled} = receiptPartners?.uber ?? {};
    if (enabled) {
        const newcomers = Object.keys(employeeList).filter((login) => !Object.hasOwn(employees, login) || employees[login]?.status === DELETED);
        setStatus(records, policyID, newcomers, autoInvite ? INVITED : NONE);
    }
}

/** Whoever leaves keeps their place at the partner, unless the workspace takes it away by itself. */
export function removeFromReceiptPartner(records: Records, policyID: string, logins: readonly string[]): void {
    const {autoRemove, employees = {}, enabled} = records.store.getPolicy(policyID)?.receiptPartners?.uber ?? {};
    if (enabled && autoRemove) {
        setStatus(
            records,
            policyID,
            logins.filter((login) => Object.hasOwn(employees, login)),
            DELETED,
        );
    }
}
