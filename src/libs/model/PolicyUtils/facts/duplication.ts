import {CONST} from '@/CONST';
import {isRecord} from '@/common/isRecord';
import type {Connections, Policy, PolicyEmployeeList} from '@/types';
import {getCustomUnitsForDuplication} from './customUnits';
import {replaceExporters} from './exporters';

// What a copy of a workspace takes over, on the device and on the server.

/** In the order in which they are offered. */
export const DUPLICATION_PARTS = [
    'overview',
    'members',
    'reports',
    'accounting',
    'tags',
    'categories',
    'taxes',
    'workflows',
    'rules',
    'distanceRates',
    'perDiem',
    'invoices',
] as const;

export type DuplicationPart = (typeof DUPLICATION_PARTS)[number];

const SETTINGS: Readonly<Record<DuplicationPart, ReadonlyArray<keyof Policy>>> = {
    overview: ['address', 'description', 'type'],
    members: [],
    reports: ['areReportFieldsEnabled', 'fieldList'],
    accounting: ['areConnectionsEnabled', 'connections', 'exportLayouts', 'exporter'],
    tags: ['areTagsEnabled', 'hasMultipleTagLists', 'requiresTag'],
    categories: ['areCategoriesEnabled', 'mccGroup', 'requiresCategory'],
    taxes: ['tax', 'taxRates'],
    workflows: [
        'achAccount',
        'approvalMode',
        'approver',
        'areWorkflowsEnabled',
        'autoReporting',
        'autoReportingFrequency',
        'autoReportingOffset',
        'harvesting',
        'reimbursementChoice',
        'reimburser',
    ],
    rules: [
        'areRulesEnabled',
        'autoApproval',
        'autoReimbursement',
        'autoReimbursementLimit',
        'customRules',
        'defaultBillable',
        'defaultReimbursable',
        'disabledFields',
        'eReceipts',
        'isAttendeeTrackingEnabled',
        'maxExpenseAge',
        'maxExpenseAmount',
        'maxExpenseAmountNoReceipt',
        'preventSelfApproval',
        'prohibitedExpenses',
        'requireCompanyCardsEnabled',
        'rules',
        'shouldShowAutoApprovalOptions',
        'shouldShowAutoReimbursementLimitOption',
    ],
    distanceRates: ['areDistanceRatesEnabled'],
    perDiem: ['arePerDiemRatesEnabled'],
    invoices: ['areInvoicesEnabled', 'invoice'],
};

/** The value as it will be, without what waits to be deleted. */
export function withoutMarks<Value>(value: Value): Value {
    if (!isRecord(value)) {
        return value;
    }
    const isStaying = (inner: unknown) => !isRecord(inner) || inner.pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE;
    const entries = Object.entries(value).filter(([field, inner]) => !CONST.OFFLINE_MARKS.includes(field) && isStaying(inner));
    return Object.fromEntries(entries.map(([field, inner]) => [field, withoutMarks(inner)])) as Value;
}

/** Whoever makes the copy owns it. */
function copyMembers(source: Policy, ownerLogin: string): PolicyEmployeeList {
    const {[ownerLogin]: own, ...others} = withoutMarks(source.employeeList ?? {});
    return {...others, [ownerLogin]: {submitsTo: ownerLogin, ...own, email: ownerLogin, role: CONST.POLICY.ROLE.ADMIN}};
}

/** All reports come to the owner, and nobody passes them on. */
function withoutWorkflows(members: PolicyEmployeeList, submitsTo: string): PolicyEmployeeList {
    return Object.fromEntries(
        Object.entries(members).map(([login, {forwardsTo: _next, approvalLimit: _limit, overLimitForwardsTo: _nextOverLimit, ...member}]) => [
            login,
            {...member, submitsTo},
        ]),
    );
}

function layOver(value: unknown, change: unknown): unknown {
    if (!isRecord(value) || !isRecord(change)) {
        return change;
    }
    return {...value, ...Object.fromEntries(Object.entries(change).map(([field, inner]) => [field, layOver(value[field], inner)]))};
}

function giveExportsTo(exporter: string, source: Policy, connections: Connections): Connections {
    // A change of connections laid over connections gives connections.
    return layOver(connections, replaceExporters(source, () => true, exporter) ?? {}) as Connections;
}

/** Settings that name somebody, or somebody's bank account, count only for those who come along. */
function withoutStrangers(source: Policy, copy: Partial<Policy>, owner: string, hasMembers: boolean, ownsBankAccount: boolean): Partial<Policy> {
    const {achAccount, reimburser, ...others} = copy;
    const {REIMBURSEMENT_MANUAL, REIMBURSEMENT_YES} = CONST.POLICY.REIMBURSEMENT_CHOICES;
    const payer = hasMembers && reimburser ? reimburser : owner;
    return {
        ...others,
        ...(ownsBankAccount && achAccount && {achAccount: {...achAccount, reimburser: payer}, reimburser: payer}),
        ...(!ownsBankAccount && copy.reimbursementChoice === REIMBURSEMENT_YES && {reimbursementChoice: REIMBURSEMENT_MANUAL}),
        ...(!hasMembers && {
            ...(copy.approver && {approver: owner}),
            ...(copy.exporter && {exporter: owner}),
            ...(copy.connections && {connections: giveExportsTo(owner, source, copy.connections)}),
            ...(copy.approvalMode === CONST.POLICY.APPROVAL_MODE.ADVANCED && {approvalMode: CONST.POLICY.APPROVAL_MODE.BASIC}),
            ...(copy.rules && {rules: {...copy.rules, approvalRules: []}}),
        }),
    };
}

/**
 * What of a workspace its copy takes over.
 *
 * @param fresh the new workspace as it would begin without the other
 * @param ownBankAccountIDs a copy must not use an account of somebody else
 */
export function copyWorkspaceParts(source: Policy, fresh: Policy, parts: readonly DuplicationPart[], ownBankAccountIDs: readonly string[]): Partial<Policy> {
    const chosen = new Set<DuplicationPart>(['overview', ...parts]);
    const fields = [...chosen].flatMap((part) => SETTINGS[part]).filter((field) => source[field] !== undefined && source[field] !== null);
    const copy: Partial<Policy> = withoutMarks(Object.fromEntries(fields.map((field) => [field, source[field]])));
    const units = withoutMarks(getCustomUnitsForDuplication(source, chosen.has('distanceRates'), chosen.has('perDiem')));
    const hasDistanceUnit = Object.values(units ?? {}).some(({name}) => name === CONST.CUSTOM_UNITS.NAME_DISTANCE);
    const {companyName, companyWebsite, bankAccount} = copy.invoice ?? {};
    const transferBankAccountID = bankAccount?.transferBankAccountID;
    const members = copyMembers(source, fresh.owner);
    const isPaidIntoOwn = ownBankAccountIDs.includes(String(transferBankAccountID));
    return {
        ...withoutStrangers(source, copy, fresh.owner, chosen.has('members'), ownBankAccountIDs.includes(String(source.achAccount?.bankAccountID))),
        ...(copy.harvesting && {harvesting: {enabled: copy.harvesting.enabled}}),
        // The money that customers have paid stays where it is. What they pay next may go into the same account.
        ...(copy.invoice && {invoice: {companyName, companyWebsite, ...(isPaidIntoOwn && {bankAccount: {transferBankAccountID}})}}),
        ...(chosen.has('members') && {employeeList: chosen.has('workflows') ? members : withoutWorkflows(members, fresh.owner)}),
        customUnits: {...(!hasDistanceUnit && fresh.customUnits), ...units},
    };
}
