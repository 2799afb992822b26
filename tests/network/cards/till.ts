/*
 * Runs a demo server for tests about cards and lets three signed-in people act on it. Requests go
 * out as one of them through `send`, while clock moves and the card issuer's events reach the
 * server through `control`, which is given no client. What came of it is mostly read from the
 * server's store, not from answers. A till comes from `open`, which signs the people in, and has
 * to be closed at the end. The server's clock is moved and not the machine's, so days are counted
 * from `now`.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {isCardActive, isLedgerraCard, listCards} from '@/libs/model/CardUtils/facts/cards';
import {getFeedListKey} from '@/libs/model/CardUtils/facts/feedKeys';
import type {ApiResponse, Card, CardLimitType, Transaction} from '@/types';
import {FESTIVAL_ID} from '../../../server/demo/festival';
import {FESTIVAL_FUND_ID} from '../../../server/demo/year';
import {createID} from '../../../server/records/builders';
import type {RecordStore} from '../../../server/records/RecordStore';
import {findExpenseChat} from '../../../server/records/reports/reportPlaces';
import {control, type RunningServer, startServer, TestClient} from '../../../server/testing';

const {VISA} = CONST.COMPANY_CARD.FEED_BANK_NAME;
const {SPLIT_REPORT_ID, STATUS_NUM} = CONST.REPORT;
const NAMES = ['maya', 'priya', 'tomas'] as const;

export type Person = (typeof NAMES)[number];
export type Payment = {amount: number; merchant?: string; currency?: string; created?: string; chargeID?: string};

export const DAY_MS = 24 * 60 * 60 * 1000;

/** A festival whose admin is Maya, and people who pay with its cards. */
export class Till {
    readonly people = {} as Record<Person, TestClient>;

    /**
     * Private, because a new till has nobody in `people` until `signIn` has run; `open` sees to
     * both.
     */
    private constructor(private readonly server: RunningServer) {}

    static async open(): Promise<Till> {
        const till = new Till(await startServer({isDev: true}));
        await till.signIn();
        return till;
    }

    close(): Promise<void> {
        return this.server.close();
    }

    readonly policyID = FESTIVAL_ID;

    readonly fundID = FESTIVAL_FUND_ID;

    get store(): RecordStore {
        return this.server.services.store;
    }

    private async signIn(): Promise<void> {
        for (const name of NAMES) {
            // A later sign-in keeps the clients that exist, so a reference to one stays good after
            // `pass`.
            this.people[name] ??= new TestClient(this.server.url);
            await this.people[name].signIn(`${name}@example.com`);
        }
    }

    // Time

    get now(): number {
        return this.server.services.clock.now();
    }

    toDay(daysAgo = 0): string {
        // The day is that of UTC: at 01:00 UTC on the 5th, `toDay(1)` gives the 4th, whatever the
        // machine's time zone.
        return new Date(this.now - daysAgo * DAY_MS).toISOString().slice(0, 10);
    }

    /** Whoever is away for long has to sign in again. */
    async pass(milliseconds: number): Promise<void> {
        await control(this.server.url, {do: 'moveClock', milliseconds});
        await this.signIn();
    }

    /** To an hour of the last day of this month. */
    async passToMonthsEnd(hour: number): Promise<void> {
        const today = new Date(this.now);
        // Day 0 of the next month is the last day of this one, also in leap years, and month 12
        // rolls over into January of the next year. On 10 March with hour 12 this gives 31 March,
        // 12:00 UTC.
        const end = Date.UTC(today.getUTCFullYear(), today.getUTCMonth() + 1, 0, hour);
        // When that hour has come or gone, the last day of the following month is taken, so the
        // clock moves forward: from 31 March, 15:00, to 30 April, 12:00.
        await this.pass(end > this.now ? end - this.now : Date.UTC(today.getUTCFullYear(), today.getUTCMonth() + 2, 0, hour) - this.now);
    }

    // Commands

    send(name: Person, ...[command, parameters]: Parameters<TestClient['send']>): Promise<ApiResponse> {
        return this.people[name].send(command, parameters);
    }

    /**
     * For steps that a test takes for granted: a refusal throws here with the command's name,
     * where `send` would hand it back as an answer.
     */
    async expectDone(name: Person, ...sent: Parameters<TestClient['send']>): Promise<void> {
        const {jsonCode, message} = await this.send(name, ...sent);
        if (jsonCode !== CONST.JSON_CODE.SUCCESS) {
            throw new Error(`${sent[0]} was refused: ${message}`);
        }
    }

    private async getCode(name: Person): Promise<string> {
        await this.send(name, 'ResendValidateCode');
        return this.people[name].readCode(`${name}@example.com`);
    }

    // Cards

    /** One of the festival's own, for Priya. */
    async issue(limitType: CardLimitType, limit: number): Promise<number> {
        const card = {assigneeEmail: 'priya@example.com', limit, limitType, cardTitle: 'Props', domainAccountID: FESTIVAL_FUND_ID, policyID: FESTIVAL_ID};
        await this.expectDone('maya', 'CreateAdminIssuedVirtualCard', {...card, validateCode: await this.getCode('maya')});
        return this.findNewestCard();
    }

    /** Somebody else knows its number, so Priya gets another one in its place. */
    async replace(cardID: number): Promise<number> {
        await this.expectDone('priya', 'ReportVirtualLedgerraCardFraud', {cardID, validateCode: await this.getCode('priya')});
        return this.findNewestCard();
    }

    private findNewestCard(): number {
        // Priya's list may still hold a card that was replaced, so those that aren't active are
        // left out. The highest ID is taken as the newest, which gives -Infinity when nothing is
        // left.
        const cards = listCards(this.store.getOwn(this.people.priya.accountID, KORUNDKEYS.CARD_LIST)).filter(
            (card) => isLedgerraCard(card) && isCardActive(card),
        );
        return Math.max(...cards.map(({cardID}) => cardID));
    }

    findCard(cardID: number): Card | undefined {
        // Looks in the fund's list and not in Priya's own, and takes the card whatever its state,
        // so one that is no longer active can be examined while it is listed.
        return listCards(this.store.get(getFeedListKey(FESTIVAL_FUND_ID, CONST.LEDGERRA_CARD.BANK))).find((card) => card.cardID === cardID);
    }

    /** One of the festival's bank, which tells at once what it has paid before. */
    async assign(name: Person, cardNumber: string, startDate: string): Promise<number> {
        const listKey = getFeedListKey(FESTIVAL_FUND_ID, VISA);
        const encryptedCardNumber = this.store.get(listKey)?.cardList?.[cardNumber] ?? '';
        const sent = {policyID: FESTIVAL_ID, bankName: VISA, encryptedCardNumber, cardName: 'Travel', email: `${name}@example.com`, startDate};
        await this.expectDone('maya', 'AssignCompanyCard', {...sent, reportActionID: createID()});
        await control(this.server.url, {do: 'moveClock', milliseconds: 5000});
        return Math.max(...listCards(this.store.get(listKey)).map(({cardID}) => cardID));
    }

    // Payments

    private happen(event: string, sent: Record<string, unknown>): Promise<void> {
        return control(this.server.url, {do: 'happenOutside', system: 'cardIssuer', event, sent});
    }

    /** @returns whether the card was accepted */
    pay(cardID: number, payment: Payment): Promise<boolean> {
        // A rejected call of whatever cause reads as a declined card. `payment` is spread last, so
        // its merchant replaces the default one.
        return this.happen('charge', {cardID, merchant: 'Prop House', ...payment}).then(
            () => true,
            () => false,
        );
    }

    book(transactionID: string, amount?: number): Promise<void> {
        return this.happen('book', {transactionID, amount});
    }

    /** Priya has a receipt, and types what stands on it. */
    async claim({merchant = 'Prop House', created = this.toDay(), amount, currency = 'USD', comment}: Payment & {comment?: string}): Promise<string> {
        const chatReportID = findExpenseChat(this.store, FESTIVAL_ID, this.people.priya.accountID)?.reportID;
        const transactionID = createID();
        const receipt = new File([new Uint8Array([1])], 'receipt.png', {type: 'image/png'});
        const ids = {transactionID, reportActionID: createID(), iouReportID: createID(), chatReportID};
        await this.expectDone('priya', 'RequestMoney', {...ids, merchant, created, amount, currency, comment, receipt});
        await control(this.server.url, {do: 'moveClock', milliseconds: 5000});
        return transactionID;
    }

    /** All that somebody has on reports or on none, but for what has been split: that is there by its parts. */
    listExpenses(name: Person): Transaction[] {
        const expenses = this.store.listTransactionsOfOwner(this.people[name].accountID).flatMap((id) => this.store.getTransaction(id) ?? []);
        return expenses.filter(({reportID}) => reportID !== SPLIT_REPORT_ID);
    }

    isApproved({reportID = ''}: Transaction): boolean {
        // States beyond approval count too, and an expense whose report isn't in the store counts
        // as open.
        return (this.store.getReport(reportID)?.statusNum ?? STATUS_NUM.OPEN) >= STATUS_NUM.APPROVED;
    }

    /** Priya submits a report, and whoever has to approves it. */
    async approve(reportID: string): Promise<void> {
        await this.send('priya', 'SubmitReport', {reportID, reportActionID: createID()});
        // `send` and not `expectDone`: an approver whose turn it isn't may be refused without
        // ending the loop. Tomas comes before Maya, and the caller has to check the outcome, for
        // example with `isApproved`.
        for (const approver of ['tomas', 'maya'] as const) {
            await this.send(approver, 'ApproveMoneyRequest', {reportID, approvedReportActionID: createID()});
        }
    }
}
