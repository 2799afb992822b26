/*
 * Checks what a copy of a workspace takes from its source and what stays behind. Each row picks
 * parts and the bank accounts that may be used, and copyWorkspaceParts combines the source with a
 * freshly built workspace accordingly. A row lists only the fields it is about; the checks after
 * it apply to every copy.
 */
import {CONST} from '@/CONST';
import {firstNames} from '@/languages/en/workspace/overview/firstNames';
import type {Policy} from '@/types';
import {buildDefaultDistanceUnit, buildNewWorkspace, copyWorkspaceParts, type DuplicationPart} from '.';

const [OWNER, BOSS] = ['ann@acme.com', 'boss@acme.com'];
const owner = {accountID: 1, login: OWNER};

/**
 * This is what a copy falls back on for parts that weren't picked, such as its own distance unit.
 */
const fresh = buildNewWorkspace(
    {
        id: 'B',
        name: 'Copy',
        outputCurrency: 'EUR',
        owner,
        hasWorkflows: true,
        customUnits: {fresh: buildDefaultDistanceUnit('fresh', 'rate', 'EUR', firstNames)},
    },
    firstNames,
);
/**
 * Boss owns the source and ann the copy, so the name found in a copied field shows which side it
 * came from. Account 7 pays people back, account 8 receives what customers pay.
 */
const source: Policy = {
    id: 'A',
    name: 'Source',
    outputCurrency: 'EUR',
    type: 'corporate',
    role: 'admin',
    owner: BOSS,
    ownerAccountID: 2,
    description: 'Where we draw',
    pendingFields: {description: 'update'},
    employeeList: {
        [BOSS]: {email: BOSS, role: 'admin', forwardsTo: OWNER},
        [OWNER]: {email: OWNER, role: 'admin', submitsTo: BOSS},
        'gone@acme.com': {email: 'gone@acme.com', pendingAction: 'delete'},
    },
    customUnits: {
        miles: buildDefaultDistanceUnit('miles', 'rate', 'EUR', firstNames),
        days: {customUnitID: 'days', name: CONST.CUSTOM_UNITS.NAME_PER_DIEM_INTERNATIONAL, rates: {}},
    },
    approvalMode: 'ADVANCED',
    approver: BOSS,
    reimburser: BOSS,
    reimbursementChoice: 'reimburseYes',
    achAccount: {bankAccountID: 7, reimburser: BOSS},
    harvesting: {enabled: true, jobID: 5},
    rules: {approvalRules: [{approver: BOSS, applyWhen: []}]},
    connections: {xero: {config: {export: {exporter: BOSS}}}} as unknown as Policy['connections'],
    invoice: {companyName: 'Acme', bankAccount: {stripeConnectAccountBalance: 100, transferBankAccountID: 8}},
};

/**
 * Without the members boss would be no part of the copy, so ADVANCED approval by him becomes one
 * approver for all, the new owner.
 */
const APPROVAL = {approvalMode: 'BASIC', approver: OWNER};

// Picked parts affect each other. Workflows without account 7 turn reimburseYes into
// reimburseManual; with it the owner becomes the payer, and boss stays payer only if the members
// come along.
test.each<[what: string, parts: DuplicationPart[], bankAccountIDs: string[], expected: object]>([
    ['nothing but its profile', [], [], {type: 'corporate', description: 'Where we draw', customUnits: fresh.customUnits}],
    [
        'people without those who leave, and without their approvers',
        ['members'],
        [],
        {employeeList: {[BOSS]: {email: BOSS, role: 'admin', submitsTo: OWNER}, [OWNER]: {email: OWNER, role: 'admin', submitsTo: OWNER}}},
    ],
    ['workflows without the people in them', ['workflows'], [], {...APPROVAL, reimbursementChoice: 'reimburseManual', harvesting: {enabled: true}}],
    [
        "a bank account of one's own",
        ['workflows'],
        ['7'],
        {...APPROVAL, reimbursementChoice: 'reimburseYes', reimburser: OWNER, achAccount: {reimburser: OWNER}},
    ],
    [
        'workflows and people',
        ['members', 'workflows'],
        ['7'],
        {approvalMode: 'ADVANCED', approver: BOSS, reimburser: BOSS, employeeList: {[BOSS]: {forwardsTo: OWNER}, [OWNER]: {submitsTo: BOSS}}},
    ],
    ['rules without approvers', ['rules'], [], {rules: {approvalRules: []}}],
    ['exports, in the name of the owner', ['accounting'], [], {connections: {xero: {config: {export: {exporter: OWNER}}}}}],
    ['per diems beside distances of its own', ['perDiem'], [], {customUnits: {...fresh.customUnits, days: {customUnitID: 'days'}}}],
    ['both ways of counting', ['distanceRates', 'perDiem'], [], {customUnits: source.customUnits}],
    ['no money of customers', ['invoices'], [], {invoice: {companyName: 'Acme'}}],
    ['the account for what they pay', ['invoices'], ['8'], {invoice: {companyName: 'Acme', bankAccount: {transferBankAccountID: 8}}}],
])('a copy takes over %s', (_what, parts, bankAccountIDs, expected) => {
    // All rows share the same source and fresh workspace, so copying must not change either of
    // them.
    const copy = copyWorkspaceParts(source, fresh, parts, bankAccountIDs);
    expect(copy).toMatchObject(expected);
    // The match above lets extra fields pass. Searching the whole text catches pending marks, the
    // leaving member, the job ID and the balance at any depth.
    expect(JSON.stringify(copy)).not.toMatch(/pending|gone@|jobID|Balance/);
    expect(parts.includes('workflows') || !JSON.stringify(copy).includes('forwardsTo')).toBe(true);
    // Only account 7 brings an achAccount along; account 8 must not.
    expect(!!copy.achAccount).toBe(bankAccountIDs.includes('7'));
});
