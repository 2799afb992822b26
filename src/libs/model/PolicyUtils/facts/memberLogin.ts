import {CONST} from '@/CONST';
import type {MergeInput} from '@/korund/types';
import type {Maybe, Policy, PolicyEmployee, PolicyEmployeeList} from '@/types';
import {replaceExporters} from './exporters';

const SUCCESSORS = ['submitsTo', 'forwardsTo', 'overLimitForwardsTo'] as const;

/** Where one has approved for the other, whoever came after them both does so now. Nobody passes reports on to themselves. */
function partSuccessors(employee: PolicyEmployee, other: PolicyEmployee, own: readonly string[]): PolicyEmployee {
    const find = (field: (typeof SUCCESSORS)[number]) => {
        const named = other[field] ?? employee[field];
        return named && own.includes(named) ? [other[field], employee[field]].find((login) => login && !own.includes(login)) : named;
    };
    const [submitsTo, forwardsTo, overLimitForwardsTo] = SUCCESSORS.map(find);
    return {submitsTo: submitsTo ?? own.at(-1), forwardsTo: forwardsTo ?? '', overLimitForwardsTo: overLimitForwardsTo ?? ''};
}

function renameInEmployees(employees: PolicyEmployeeList, former: string, login: string): MergeInput<PolicyEmployeeList> {
    const {[former]: employee, [login]: other} = employees;
    const readNamed = (one: PolicyEmployee) => Object.fromEntries(SUCCESSORS.filter((field) => one[field] === former).map((field) => [field, login]));
    const changes: MergeInput<PolicyEmployeeList> = {};
    for (const [email, one] of Object.entries(employees)) {
        const named = readNamed(one);
        if (Object.keys(named).length > 0) {
            changes[email] = named;
        }
    }
    if (employee) {
        // Accounts that become one may both be members.
        const joined = {...employee, ...other};
        const role = employee.role === CONST.POLICY.ROLE.ADMIN ? employee.role : joined.role;
        changes[former] = null;
        changes[login] = {...joined, ...(other ? partSuccessors(employee, other, [former, login]) : readNamed(joined)), role, email: login};
    }
    return changes;
}

/**
 * What changes of a workspace when one of its people gets another login: it names them by their login wherever they approve, pay or export. Nothing
 * where it doesn't know them.
 */
export function renameMember(policy: Maybe<Policy>, former: string, login: string): MergeInput<Policy> | undefined {
    if (!policy || !former || former === login) {
        return undefined;
    }
    const {employeeList = {}, rules, receiptPartners, achAccount} = policy;
    const people = renameInEmployees(employeeList, former, login);
    const fields = (['owner', 'approver', 'reimburser', 'exporter', 'technicalContact'] as const).filter((field) => policy[field] === former);
    const connections = replaceExporters(policy, (exporter) => exporter === former, login);
    const {employees: riders, centralBillingAccountEmail} = receiptPartners?.uber ?? {};
    const rider = riders?.[former];
    const isBilled = centralBillingAccountEmail === former;
    const change: MergeInput<Policy> = {
        ...Object.fromEntries(fields.map((field) => [field, login])),
        ...(Object.keys(people).length > 0 && {employeeList: people}),
        ...(achAccount?.reimburser === former && {achAccount: {reimburser: login}}),
        ...(rules?.approvalRules?.some(({approver}) => approver === former) && {
            rules: {approvalRules: rules.approvalRules.map((rule) => (rule.approver === former ? {...rule, approver: login} : rule))},
        }),
        ...((rider || isBilled) && {
            receiptPartners: {uber: {...(rider && {employees: {[former]: null, [login]: rider}}), ...(isBilled && {centralBillingAccountEmail: login})}},
        }),
        ...(connections && {connections}),
    };
    return Object.keys(change).length > 0 ? change : undefined;
}
