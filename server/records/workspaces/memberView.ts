import {CONST} from '@/CONST';
import {isRecord} from '@/common/isRecord';
import type {PolicyEmployeeList} from '@/types';
import type {RecordStore} from '../RecordStore';

// A workspace's record tells some things to its admins alone: what was read from the accounting system, and the numbers under which payroll knows people.

const {customField1, customField2} = CONST.CUSTOM_FIELD_KEYS;

/** As removed, since a device may have them from when its owner was an admin. */
const omit = (record: object, ...fields: string[]) =>
    Object.fromEntries(Object.entries(record).map(([field, value]) => [field, fields.includes(field) ? null : value]));

/** Lays a function over the entries of a field that may be missing or on its way out. */
function mapField(record: object, field: string, change: (entry: object, name: string) => object): object {
    const value: unknown = Reflect.get(record, field);
    const mapped = isRecord(value) && Object.entries(value).map(([name, entry]) => [name, isRecord(entry) ? change(entry, name) : entry]);
    return mapped ? {...record, [field]: Object.fromEntries(mapped)} : record;
}

/** The titles of reports can hold the numbers of whoever submits and approves them. */
function isInSameReports(employees: PolicyEmployeeList, login: string, other: string): boolean {
    const approvesFor = (approver: string, submitter: string) => [employees[submitter]?.submitsTo, employees[submitter]?.forwardsTo].includes(approver);
    return login === other || approvesFor(login, other) || approvesFor(other, login);
}

/**
 * A workspace, or a change of it, as one of its people is told of it.
 *
 * @param employees as they are now
 */
export function showPolicyTo(store: RecordStore, accountID: number, policyID: string, employees: PolicyEmployeeList, change: object): object {
    if (!('connections' in change || 'employeeList' in change) || store.getPolicyRole(policyID, accountID) === CONST.POLICY.ROLE.ADMIN) {
        return change;
    }
    const {login} = store.accounts.get(accountID);
    const withoutData = mapField(change, 'connections', (connection) => {
        const {options, ...rest} = omit(connection, 'data');
        return isRecord(options) ? {...rest, options: omit(options, 'data')} : rest;
    });
    return mapField(withoutData, 'employeeList', (employee, other) =>
        isInSameReports(employees, login, other) ? employee : omit(employee, customField1, customField2),
    );
}
