import {enUS} from 'date-fns/locale/en-US';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type KorundKey, memberKey} from '@/korund';
import {IntlStore} from '@/languages';
import {en} from '@/languages/en';
import {LANGUAGES} from '@/languages/languages';
import * as names from '@/libs/model/ReportNameUtils/texts/names';
import {getDerivedReportName, getReportAttributes} from '@/libs/records/reportAttributes';
import type {Report, Transaction, TransactionViolations} from '@/types';
import {checkDisplayNamesChanged, getChatsBrickRoad, initDerivedValues, prepareReportKeys} from '.';

const {COLLECTION, DERIVED} = KORUNDKEYS;
const {EXPENSE, CHAT} = CONST.REPORT.TYPE;
const {SUBMITTED, APPROVED} = CONST.REPORT.STATE_NUM;

const reportKey = (id: string) => memberKey(COLLECTION.REPORT, id);
const transactionKey = (id: string) => memberKey(COLLECTION.TRANSACTION, id);
const violationsKey = (id: string) => memberKey(COLLECTION.TRANSACTION_VIOLATIONS, id);

function anExpenseReport(reportID: string, fields: Partial<Report> = {}): Report {
    return {reportID, type: EXPENSE, policyID: 'office', reportName: `Report ${reportID}`, ...fields};
}

function anExpense(transactionID: string, reportID: string): Transaction {
    return {transactionID, reportID, amount: 1200, currency: 'USD', merchant: 'Café', created: '2025-03-01'};
}

const MISSING_TAG: TransactionViolations = [{name: CONST.VIOLATIONS.MISSING_TAG, type: CONST.VIOLATION_TYPES.VIOLATION}];

/** What a screen sees once everything that was written before has been worked out. */
async function read<Value>(key: KorundKey<Value>): Promise<Value | undefined> {
    await new Promise((resolve) => setImmediate(resolve));
    return new Promise((resolve) => {
        const connection = Korund.connect({
            key,
            callback: (value: Value | undefined) => {
                Korund.disconnect(connection);
                resolve(value);
            },
        });
    });
}

beforeAll(() => {
    Korund.init({keys: KORUNDKEYS});
    initDerivedValues();
});
beforeEach(() => Korund.clear());

test('outstanding reports stand under their workspace as long as they are', async () => {
    await Korund.mergeCollection(COLLECTION.REPORT, {
        [reportKey('1')]: anExpenseReport('1'),
        [reportKey('2')]: anExpenseReport('2', {stateNum: SUBMITTED, policyID: 'shop'}),
        [reportKey('3')]: anExpenseReport('3', {stateNum: APPROVED}),
        [reportKey('4')]: anExpenseReport('4', {pendingFields: {preview: CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE}}),
        [reportKey('5')]: anExpenseReport('5', {type: CHAT}),
    });
    expect(await read(DERIVED.OUTSTANDING_REPORTS_BY_POLICY_ID)).toEqual({
        office: {[reportKey('1')]: anExpenseReport('1')},
        shop: {[reportKey('2')]: expect.objectContaining({reportID: '2'})},
    });

    await Korund.merge(reportKey('1'), {policyID: 'shop'});
    await Korund.merge(reportKey('2'), {stateNum: APPROVED});
    expect(await read(DERIVED.OUTSTANDING_REPORTS_BY_POLICY_ID)).toEqual({shop: {[reportKey('1')]: anExpenseReport('1', {policyID: 'shop'})}});

    await Korund.set(reportKey('1'), null);
    expect(await read(DERIVED.OUTSTANDING_REPORTS_BY_POLICY_ID)).toEqual({});
});

test('expenses and their violations follow their report, and other reports stay untouched', async () => {
    await Korund.multiSet({
        [transactionKey('a')]: anExpense('a', '1'),
        [transactionKey('b')]: anExpense('b', '2'),
        [violationsKey('b')]: MISSING_TAG,
    });
    const before = await read(DERIVED.REPORT_TRANSACTIONS_AND_VIOLATIONS);
    expect(before).toEqual({
        1: {transactions: {[transactionKey('a')]: anExpense('a', '1')}, violations: {}},
        2: {transactions: {[transactionKey('b')]: anExpense('b', '2')}, violations: {[violationsKey('b')]: MISSING_TAG}},
    });

    await Korund.merge(transactionKey('b'), {reportID: '3'});
    const after = await read(DERIVED.REPORT_TRANSACTIONS_AND_VIOLATIONS);
    expect(Object.keys(after ?? {})).toEqual(['1', '3']);
    expect(after?.[3]?.violations).toEqual({[violationsKey('b')]: MISSING_TAG});
    expect(after?.[1]).toBe(before?.[1]);

    await Korund.set(violationsKey('b'), null);
    expect((await read(DERIVED.REPORT_TRANSACTIONS_AND_VIOLATIONS))?.[3]?.violations).toEqual({});
});

test('a name is computed when it is asked for, and again only when what it was made from has changed', async () => {
    const computeName = jest.spyOn(names, 'computeReportName');
    const aChatWith = (reportID: string, accountID: number): Report => ({
        reportID,
        type: CHAT,
        participants: {[accountID]: {notificationPreference: 'always'}},
    });
    const rename = (accountID: number, displayName: string) =>
        Korund.merge(KORUNDKEYS.PERSONAL_DETAILS_LIST, {[accountID]: {accountID, displayName, login: `${accountID}@example.com`}});
    await Korund.multiSet({[reportKey('1')]: aChatWith('1', 7), [reportKey('2')]: aChatWith('2', 8)});
    await rename(7, 'Zoë');
    await rename(8, 'Ben');
    expect(computeName).not.toHaveBeenCalled();

    expect([getDerivedReportName('1'), getReportAttributes('2')?.reportName]).toEqual(['Zoë', 'Ben']);
    computeName.mockClear();
    await rename(7, 'Zoe');
    expect((await read(DERIVED.REPORT_ATTRIBUTES))?.reports).toMatchObject({1: {reportName: 'Zoe'}, 2: {reportName: 'Ben'}});
    expect(computeName.mock.calls.map(([report]) => report?.reportID)).toEqual(['1']);
    computeName.mockRestore();
});

test('the dot of the inbox shows the gravest state among the reports that have a row', async () => {
    const {ERROR, INFO} = CONST.BRICK_ROAD_INDICATOR_STATUS;
    const dotAfter = (write: Promise<void>) => write.then(() => new Promise((resolve) => setTimeout(resolve, 20))).then(getChatsBrickRoad);
    const mentioned = {
        reportID: '1',
        type: CHAT,
        reportName: '',
        participants: {},
        lastMessageText: 'Hello',
        lastReadTime: '2025-03-01',
        lastMentionedTime: '2025-03-02',
    };
    expect(await dotAfter(Korund.set(reportKey('1'), mentioned))).toBe(INFO);
    expect(await dotAfter(Korund.set(reportKey('2'), {reportID: '2', type: CHAT, errorFields: {createChat: {1: 'Refused'}}}))).toBe(ERROR);
    expect(await dotAfter(Korund.set(reportKey('2'), null))).toBe(INFO);
    expect(await dotAfter(Korund.set(reportKey('2'), {reportID: '2', errorFields: {notFound: {1: 'Not found'}}}))).toBe(INFO);
    expect(await dotAfter(Korund.clear())).toBeUndefined();
});

test('names of reports are written anew when the texts of another language have arrived', async () => {
    await IntlStore.load('en');
    const computeName = jest.spyOn(names, 'computeReportName').mockImplementation(() => `Report in ${IntlStore.getCurrentLocale()}`);
    await Korund.set(reportKey('1'), anExpenseReport('1'));
    expect((await read(DERIVED.REPORT_ATTRIBUTES))?.locale).toBe('en');

    let arrive = () => {};
    const arrived = new Promise<void>((resolve) => {
        arrive = resolve;
    });
    LANGUAGES.de = async () => {
        await arrived;
        return {table: en, dates: enUS};
    };
    await Korund.set(KORUNDKEYS.NVP_PREFERRED_LOCALE, 'de');
    const loading = IntlStore.load('de');
    await read(DERIVED.REPORT_ATTRIBUTES);
    arrive();
    await loading;
    expect((await read(DERIVED.REPORT_ATTRIBUTES))?.reports[1]?.reportName).toBe('Report in de');
    computeName.mockRestore();
});

test('computed records come back when only they were removed', async () => {
    await Korund.set(reportKey('1'), anExpenseReport('1'));
    await read(DERIVED.OUTSTANDING_REPORTS_BY_POLICY_ID);
    await Korund.clear([COLLECTION.REPORT]);
    expect(Object.keys((await read(DERIVED.OUTSTANDING_REPORTS_BY_POLICY_ID)) ?? {})).toEqual(['office']);
});

test('changed records name the reports that they belong to', () => {
    const keys = [memberKey(COLLECTION.REPORT_ACTIONS, '1'), memberKey(COLLECTION.REPORT_METADATA, '1'), memberKey(COLLECTION.REPORT_NAME_VALUE_PAIRS, '2')];
    expect(prepareReportKeys([...keys, transactionKey('a')])).toEqual([reportKey('1'), reportKey('2'), transactionKey('a')]);
});

test('a display name counts as changed when it is another one, not when its record is', () => {
    const list = {1: {accountID: 1, displayName: 'Ann'}};
    expect(checkDisplayNamesChanged(list)).toBe(true);
    expect(checkDisplayNamesChanged(list)).toBe(false);
    expect(checkDisplayNamesChanged(undefined)).toBe(false);
    expect(checkDisplayNamesChanged({1: {...list[1]}})).toBe(false);
    expect(checkDisplayNamesChanged({1: {accountID: 1, displayName: 'Anna'}})).toBe(true);
    expect(checkDisplayNamesChanged({1: {accountID: 1, displayName: 'Anna'}, 2: {accountID: 2}})).toBe(true);
});
