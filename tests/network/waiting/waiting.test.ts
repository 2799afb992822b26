import '../serverAddress';
import {CONST} from '@/CONST';
import type {Policy, Transaction} from '@/types';
import {FESTIVAL_ID} from '../../../server/demo/festival';
import {createID} from '../../../server/records/builders';
import {type RunningServer, startServer} from '../../../server/testing';
import {startModel} from '../../setup/startModel';
import {Company, KINDS, type Name, SETTINGS, STATES} from '../offers/company';
import {readSigns, type Signs} from './sight';

// Who is told that a report waits for them: by the line under it, its main button, the inbox's dots, and the searches for what is to do.

startModel();

let server: RunningServer;
let company: Company;

beforeAll(async () => {
    server = await startServer({isDev: true});
    company = new Company(server);
    await company.open();
});
afterAll(() => server.close());

const WATCHERS = ['priya', 'leo', 'maya', 'tomas'] as const;
const OWNER = 'priya';
const {PAYMENT_TYPE} = CONST.IOU;
const {AUTO_REPORTING_FREQUENCIES, REIMBURSEMENT_CHOICES} = CONST.POLICY;

/** What one does about it. */
const STEPS: Record<string, (reportID: string) => [command: string, parameters: object]> = {
    submit: (reportID) => ['SubmitReport', {reportID, reportActionID: createID()}],
    approve: (reportID) => ['ApproveMoneyRequest', {reportID, approvedReportActionID: createID()}],
    pay: (reportID) => ['PayMoneyRequest', {iouReportID: reportID, reportActionID: createID(), paymentMethodType: PAYMENT_TYPE.ELSEWHERE, full: true}],
    export: (reportID) => [
        'MarkAsExported',
        {data: JSON.stringify([{reportID, label: CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY.xero, optimisticReportActionID: createID()}])},
    ],
};

type Make = () => string;

const make =
    (state: string): Make =>
    () =>
        STATES[state]?.(company, OWNER) ?? '';

const after =
    (state: string, ...steps: [name: Name, command: string, parameters?: object][]): Make =>
    () => {
        const reportID = make(state)();
        for (const [name, command, parameters] of steps) {
            const [transactionID] = company.store.listTransactionsOfReport(reportID);
            company.mustSend(name, command, {reportID, iouReportID: reportID, transactionID, reportActionID: createID(), ...parameters});
        }
        return reportID;
    };

/** Two expenses, the first of them such a one. */
function submitWithOne(kind: Partial<Transaction> = {}): string {
    company.kind = kind;
    const reportID = company.claim(OWNER);
    company.kind = {};
    company.claim(OWNER, reportID);
    company.submit(reportID);
    return reportID;
}

function sendInvoice(): string {
    const invoiceReportID = createID();
    const ids = Object.fromEntries(['transactionID', 'reportActionID', 'reportPreviewReportActionID'].map((name) => [name, createID()]));
    const details = {amount: 5000, currency: 'USD', date: '2026-12-01', merchant: 'Hire', receiverEmail: 'leo@example.com'};
    company.mustSend('maya', 'SendInvoice', {senderWorkspaceID: FESTIVAL_ID, invoiceReportID, ...ids, ...details});
    return invoiceReportID;
}

/** Through the app, and he has no account yet. */
function payTomas(): string {
    const reportID = STATES.approved?.(company, 'tomas') ?? '';
    company.mustSend('maya', 'PayMoneyRequest', {iouReportID: reportID, reportActionID: createID(), paymentMethodType: PAYMENT_TYPE.VBBA});
    return reportID;
}

const REMOVAL: [Name, string, object] = ['maya', 'DeleteMembersFromWorkspace', {policyID: FESTIVAL_ID, emailList: `${OWNER}@example.com`}];
const REJECTION = {comment: 'No', rejectedActionReportActionID: createID(), rejectedCommentReportActionID: createID()};

const thenRemove =
    (state: string, name: Name): Make =>
    () => {
        const reportID = make(state)();
        company.remove(name);
        return reportID;
    };

function payByCard(): string {
    company.kind = KINDS['paid with a card'] ?? {};
    const reportID = thenRemove('open', OWNER)();
    company.kind = {};
    return reportID;
}

function submitInVacation(): string {
    const delegate = {vacationDelegateEmail: 'tomas@example.com', overridePolicyDiffWarning: true};
    company.mustSend('leo', 'SetVacationDelegate', {creator: 'leo@example.com', ...delegate});
    return make('submitted')();
}

const WEEKLY: Partial<Policy> = {autoReporting: true, autoReportingFrequency: AUTO_REPORTING_FREQUENCIES.WEEKLY, harvesting: {enabled: true}};
const PROJECT = {fieldID: 'project', name: 'Project', type: 'text', target: 'expense', deletable: false, orderWeight: 1, defaultValue: ''} as const;

function onePays(name: Name): Partial<Policy> {
    const reimburser = `${name}@example.com`;
    const achAccount = {reimburser, bankAccountID: 7, accountNumber: 'XXXX7', state: CONST.BANK_ACCOUNT.STATE.OPEN};
    return {reimbursementChoice: REIMBURSEMENT_CHOICES.REIMBURSEMENT_YES, reimburser, achAccount};
}

const signsOf = (toDos: string): Signs => {
    const [step = ''] = toDos.split(', ');
    // What is only to be booked can wait, so the inbox doesn't call for it.
    return {line: step, button: step, hasDot: step !== '' && step !== 'export', toDos};
};

const PAY = {maya: 'pay, export', tomas: 'pay, export'};
const EXPORT = {maya: 'export', tomas: 'export'};

const RELEASE = {button: CONST.REPORT.PRIMARY_ACTIONS.REMOVE_HOLD};

/** Where the signs differ on purpose, they are given one by one. */
const CASES: [what: string, settings: Partial<Policy>, make: Make, told: Partial<Record<Name, string | Partial<Signs>>>][] = [
    ['open', {}, make('open'), {priya: 'submit'}],
    ['taken back', {}, make('retracted'), {priya: 'submit'}],
    ['submitted', {}, make('submitted'), {leo: 'approve'}],
    ['agreed to by the first approver', {}, make('forwarded'), {maya: 'approve'}],
    ['approved', {}, make('approved'), PAY],
    ['paid', {}, make('paid'), EXPORT],
    ['reopened', {}, after('approved', ['maya', 'ReopenReport']), {priya: 'submit'}],
    ['unapproved', {}, after('approved', ['tomas', 'UnapproveExpenseReport']), {maya: 'approve'}],
    ['payment canceled', {}, after('paid', ['maya', 'CancelPayment']), PAY],
    ['taken over by an admin', {}, after('submitted', ['tomas', 'AssignReportToMe']), {tomas: 'approve'}],
    ['approver on vacation', {}, submitInVacation, {tomas: 'approve'}],
    ['approver gone', {}, thenRemove('submitted', 'leo'), {maya: 'approve'}],
    ['owner gone, open', {}, thenRemove('open', OWNER), {}],
    ['owner gone, would have gone in by itself', WEEKLY, thenRemove('open', OWNER), {leo: 'approve'}],
    ['owner gone, the company has paid', {}, payByCard, {leo: 'approve'}],
    ['owner gone, rejected', {}, after('submitted', REMOVAL, ['leo', 'RejectMoneyRequest', REJECTION]), {}],
    ['owner gone, reopened', {}, after('submitted', REMOVAL, ['maya', 'ReopenReport']), {maya: 'approve'}],
    ['owner gone, submitted', {}, thenRemove('submitted', OWNER), {leo: 'approve'}],
    ['owner gone, approved', {}, thenRemove('approved', OWNER), PAY],
    ['nobody approves', SETTINGS['no approval'] ?? {}, make('submitted'), PAY],
    ['nothing is repaid', SETTINGS['nothing is repaid'] ?? {}, make('approved'), EXPORT],
    ['one admin pays', onePays('tomas'), make('approved'), {tomas: 'pay, export', maya: {button: 'export', toDos: 'export'}}],
    ['waits for its owner to add an account', onePays('maya'), payTomas, {tomas: {line: 'add an account', hasDot: true}}],
    ['goes in by itself', WEEKLY, make('open'), {priya: {button: 'submit', toDos: 'submit'}}],
    [
        'would go in by itself, but lacks a field',
        {...WEEKLY, areReportFieldsEnabled: true, fieldList: {ledgerra_project: PROJECT}},
        make('open'),
        {priya: {line: 'fix', button: 'submit', hasDot: true, toDos: 'submit'}},
    ],
    ['with a receipt that is being read', {}, () => submitWithOne(KINDS['being scanned']), {leo: {toDos: 'approve (view)'}}],
    ['lacks a category', {}, after('open', [OWNER, 'UpdateMoneyRequestCategory', {category: ''}]), {priya: 'submit'}],
    [
        'on hold',
        {},
        make('submitted, on hold'),
        {priya: RELEASE, leo: {button: 'approve', hasDot: true, toDos: 'approve (view)'}, maya: RELEASE, tomas: RELEASE},
    ],
    ['a debt', {}, () => company.lend(OWNER, 'leo', 3000), {leo: {button: 'pay', hasDot: true, toDos: 'pay'}}],
    ['an invoice', {}, sendInvoice, {leo: {button: 'pay', hasDot: true}}],
    ['with a charge that is not booked', {}, () => submitWithOne(KINDS['not booked yet']), {leo: 'approve'}],
];

const stepsIn = ({line, button, toDos}: Signs) => [line, button, ...toDos.split(', ')];

test.each(CASES)('%s', async (_what, settings, makeReport, told) => {
    await company.pretend(async () => {
        company.arrange(settings);
        const reportID = makeReport();
        const lookAs = async (name: Name) => {
            await company.lookAs(name, [reportID]);
            return readSigns(company, name, reportID);
        };
        const expected: Record<string, Signs> = {};
        const seen: Record<string, Signs> = {};
        for (const name of WATCHERS) {
            const signs = told[name] ?? '';
            expected[name] = typeof signs === 'string' ? signsOf(signs) : {...signsOf(''), ...signs};
            seen[name] = await lookAs(name);
        }
        expect(seen).toEqual(expected);

        // Whoever is told can do it, and then nobody is told any more.
        const names = WATCHERS.filter((name) => typeof told[name] === 'string');
        for (const name of names) {
            await company.pretend(async () => {
                const step = signsOf(String(told[name])).line;
                const [command = '', parameters] = STEPS[step]?.(reportID) ?? [];
                company.mustSend(name, command, {...parameters});
                for (const other of names) {
                    expect([other, ...stepsIn(await lookAs(other))]).not.toContain(step);
                }
            });
        }
    });
});
