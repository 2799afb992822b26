import {CONST} from '@/CONST';
import {isFinishedExport} from '@/libs/model/ReportUtils/facts/exports';
import type {ConnectionName} from '@/types';
import {FESTIVAL_ID as ID} from '../demo/festival';
import {createID} from '../records/builders';
import {findExpenseChat} from '../records/reports/reportPlaces';
import {control, type RunningServer, startServer, TestClient} from '../testing';
import {connectSystem} from './accountingSystem';
import {findAccountingSystem} from './accountingSystems';

// A month with each accounting system: whatever the settings were meanwhile, each report comes into the books once, when its time has come.

const {NAME} = CONST.POLICY.CONNECTIONS;
const {ELSEWHERE, VBBA} = CONST.IOU.PAYMENT_TYPE;
const {EXPORTED_TO_INTEGRATION} = CONST.REPORT.ACTIONS.TYPE;
const {REIMBURSEMENT_NO, REIMBURSEMENT_YES} = CONST.POLICY.REIMBURSEMENT_CHOICES;
const DAY_MS = 24 * 60 * 60 * 1000;

type Step = (month: Month) => unknown;

/** What the admin does at noon, by the day of the month. */
const SETTINGS: Readonly<Record<number, Step>> = {
    2: (month) => month.connect(),
    5: (month) => month.setAutoSync(false),
    7: (month) => month.setAutoSync(true),
    10: (month) => month.setMethod('CASH'),
    16: (month) => month.setMethod('ACCRUAL'),
    18: (month) => month.expireSignIn(),
    20: (month) => month.connect(),
    22: async (month) => [await month.setMethod('CASH'), await month.setPayments(REIMBURSEMENT_NO)],
    24: async (month) => [await month.setMethod('ACCRUAL'), await month.setPayments(REIMBURSEMENT_YES)],
    25: (month) => month.closePeriod(),
};

/** A night's sync belongs to the day that has begun with it. */
const REPORTS: ReadonlyArray<[what: string, approved: number, later: Readonly<Record<number, Step>>, inBooks: number | undefined, isOwed?: boolean]> = [
    ['finished before the connection, so it may be there already', 1, {}, undefined],
    ['approved', 3, {4: (month) => month.pay(ELSEWHERE)}, 3],
    ['approved while nothing was synced by itself', 5, {}, 8],
    ['exported by hand meanwhile', 5, {6: (month) => month.exportByHand()}, 6],
    ['paid, when that is the rule', 11, {13: (month) => month.pay(ELSEWHERE)}, 13],
    ['paid to somebody who has no account until later', 11, {12: (month) => month.pay(VBBA), 14: (month) => month.addAccount()}, 15],
    ['owed nothing, so nobody pays it', 12, {}, 12, false],
    ['not paid before the rule was another one', 12, {}, 17],
    ['approved while the system let nobody in', 18, {}, 20],
    ['approved where nobody is paid', 22, {}, 22],
    ['refused, as the period was closed', 25, {27: (month) => month.exportByHand()}, 27],
    ['approved on the last day', 30, {}, 30],
];

class Month {
    private day = 0;

    private reportID = '';

    private readonly reportIDs: string[] = [];

    constructor(
        private readonly server: RunningServer,
        private readonly name: ConnectionName,
        private readonly maya: TestClient,
        private readonly tomas: TestClient,
    ) {}

    private pass = (milliseconds: number) => control(this.server.url, {do: 'moveClock', milliseconds});

    private async send(client: TestClient, ...[command, sent]: Parameters<TestClient['send']>): Promise<void> {
        expect([command, await client.send(command, sent)]).toMatchObject([command, {jsonCode: 200}]);
    }

    private change(setting: 'AccountingMethod' | 'AutoSync', sent: object): Promise<void> {
        const names = {
            intacct: 'SageIntacct',
            netsuite: 'Netsuite',
            quickbooksDesktop: 'QuickbooksDesktop',
            quickbooksOnline: 'QuickbooksOnline',
            xero: 'Xero',
        } as const;
        return this.send(this.maya, `Update${names[this.name]}${setting}`, {policyID: ID, ...sent});
    }

    setMethod = (accountingMethod: 'ACCRUAL' | 'CASH') => this.change('AccountingMethod', {accountingMethod});

    setAutoSync = (enabled: boolean) => this.change('AutoSync', {enabled, settingValue: JSON.stringify(this.name === NAME.XERO ? {enabled} : enabled)});

    setPayments = (reimbursementChoice: string) => this.send(this.maya, 'SetWorkspaceReimbursement', {policyID: ID, reimbursementChoice});

    expireSignIn = () => control(this.server.url, {do: 'happenOutside', system: this.name, event: 'revoke', sent: {policyID: ID}});

    closePeriod = () => control(this.server.url, {do: 'troubleOutside', system: this.name, trouble: 'refusedExport', times: 1});

    /** Signs in there, for the first time or again. */
    async connect(): Promise<void> {
        const {services} = this.server;
        const system = findAccountingSystem(this.name);
        const isNew = !services.store.getPolicy(ID)?.connections?.[this.name];
        const [autoSync, exporter] = [{enabled: true}, 'maya@example.com'];
        const settings = this.name === NAME.NETSUITE ? {config: {autoSync}, options: {config: {exporter}}} : {config: {autoSync, export: {exporter}}};
        // What all systems have in common.
        services.later(0, (recordsOf) => system && connectSystem(services, recordsOf(this.maya.accountID), ID, system, (isNew ? settings : {}) as never));
        await this.pass(60_000);
    }

    pay = (paymentMethodType: string) => this.send(this.maya, 'PayMoneyRequest', {iouReportID: this.reportID, reportActionID: createID(), paymentMethodType});

    exportByHand = () =>
        this.send(this.maya, 'ReportExport', {
            reportIDList: this.reportID,
            connectionName: this.name,
            type: 'MANUAL',
            optimisticReportActions: JSON.stringify({[this.reportID]: createID()}),
        });

    addAccount = () =>
        this.send(this.tomas, 'AddPersonalBankAccount', {
            addressName: 'Checking',
            routingNumber: '011401533',
            accountNumber: '1111222233331111',
            isSavings: false,
            plaidAccountID: 'harbourChecking',
            plaidAccessToken: 'access-1',
            setupType: 'plaid',
        });

    private async approve(reimbursable: boolean): Promise<string> {
        const reportID = createID();
        const chatReportID = findExpenseChat(this.server.services.store, ID, this.tomas.accountID)?.reportID;
        const expense = {amount: 100 * this.day, currency: 'USD', merchant: 'Ropes', created: '2026-03-01', reimbursable};
        await this.send(this.tomas, 'RequestMoney', {...expense, chatReportID, iouReportID: reportID, transactionID: createID(), reportActionID: createID()});
        await this.send(this.tomas, 'SubmitReport', {reportID, reportActionID: createID()});
        await this.send(this.maya, 'ApproveMoneyRequest', {reportID, approvedReportActionID: createID(), full: true});
        return reportID;
    }

    async live(): Promise<void> {
        const {clock} = this.server.services;
        await this.pass(1.5 * DAY_MS - (clock.now() % DAY_MS));
        for (this.day = 1; this.day <= 31; this.day += 1) {
            // Nobody stays signed in over night.
            await this.maya.signIn('maya@example.com');
            await this.tomas.signIn('tomas@example.com');
            await SETTINGS[this.day]?.(this);
            for (const [index, [, approved, later, , isOwed = true]] of REPORTS.entries()) {
                if (approved === this.day) {
                    this.reportIDs[index] = await this.approve(isOwed);
                }
                this.reportID = this.reportIDs[index] ?? '';
                await later[this.day]?.(this);
            }
            await this.pass(DAY_MS);
        }
    }

    /** The days on which each report has come into the books. */
    listExports(): Record<string, number[]> {
        const {clock, store} = this.server.services;
        const today = Math.floor(clock.now() / DAY_MS);
        return Object.fromEntries(
            REPORTS.map(([what], index) => {
                const finished = store.actions.listNamed(this.reportIDs[index] ?? '', EXPORTED_TO_INTEGRATION).filter(isFinishedExport);
                return [what, finished.map(({created}) => Math.floor(Date.parse(`${created}Z`) / DAY_MS) - today + this.day)];
            }),
        );
    }
}

let server: RunningServer;
beforeEach(async () => {
    server = await startServer({isDev: true});
});
afterEach(() => server.close());

test.each(Object.values(NAME))('a month with %s', async (name) => {
    const [maya, tomas] = [new TestClient(server.url), new TestClient(server.url)];
    await maya.signIn('maya@example.com');
    await tomas.signIn('tomas@example.com');
    await maya.send('RemovePolicyConnection', {policyID: ID, connectionName: NAME.XERO});
    const month = new Month(server, name, maya, tomas);
    await month.live();
    expect(month.listExports()).toEqual(Object.fromEntries(REPORTS.map(([what, , , inBooks]) => [what, inBooks === undefined ? [] : [inBooks]])));
});
