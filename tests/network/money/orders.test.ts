/*
 * Plays the life of a report against a running server in many orders and keeps a list of its own
 * beside it. For each order, `play` opens a new workspace, claims four expenses, submits them,
 * runs four steps, approves and pays. A step first sends its command and then writes the expected
 * outcome to the sheet. `compare` works out the amounts from the sheet alone and sets them beside
 * what the store, the card, the rows and the export tell. The orders share the server and both
 * clients, and are kept apart by fresh ids.
 */
import {CONST} from '@/CONST';
import {getMoneyRequestSpendBreakdown} from '@/libs/model/ReportUtils/relations/totals';
import type {Transaction} from '@/types';
import {createID} from '../../../server/records/builders';
import {convert} from '../../../server/records/reports/exchangeRates';
import {getAmountDue, toStoredAmount} from '../../../server/records/reports/moneyReports';
import {findExpenseChat} from '../../../server/records/reports/reportPlaces';
import {type RunningServer, startServer, TestClient} from '../../../server/testing';

// What a report comes to is told in several places. Whatever has happened to its expenses, and in whichever order, they all have to say what a list
// with a pencil says.

const {ACTIONS} = CONST.REPORT;
/** `ORDERS=5000` goes through as many of them. */
const ORDERS = Number(process.env.ORDERS ?? 20);

type Name = 'maya' | 'priya';
type Entry = {
    id: string;
    /**
     * In cents of `currency`, positive for money spent and negative for a refund. Stored expenses
     * carry the opposite sign, which is why `compare` subtracts them.
     */
    amount: number;
    currency: string;
    isPaidBack: boolean;
    isHeld: boolean;
    /**
     * Only entries at `main` count towards the report. The others stay in the sheet and can still
     * be changed: editing the hotel after it was taken off alters its amount but not its place, so
     * the totals stay put.
     */
    place: 'elsewhere' | 'gone' | 'main' | 'returned' | 'waiting';
};
type Sheet = Map<string, Entry>;

let server: RunningServer;
const people = {} as Record<Name, TestClient>;

/**
 * A refusal throws, because the caller changes the sheet next and would then describe something
 * that the server hasn't done. The test catches it for each order and lists the message as a
 * fault.
 */
async function send(name: Name, ...[command, parameters]: Parameters<TestClient['send']>): Promise<void> {
    const {jsonCode, message} = await people[name].send(command, parameters);
    if (jsonCode !== CONST.JSON_CODE.SUCCESS) {
        throw new Error(`${command} was refused: ${message}`);
    }
}

beforeAll(async () => {
    server = await startServer({isDev: true});
    for (const name of ['maya', 'priya'] as const) {
        people[name] = new TestClient(server.url);
        await people[name].signIn(`${name}@example.com`);
    }
});
afterAll(() => server.close());

/** Maya approves and pays there what Priya spends. */
async function openWorkspace(): Promise<string> {
    const policyID = createID();
    await send('maya', 'CreateWorkspace', {policyID, policyName: 'Orders', currency: 'USD', type: 'corporate'});
    await send('maya', 'AddMembersToWorkspace', {policyID, employees: JSON.stringify([{email: 'priya@example.com'}])});
    const approval = {approver: 'maya@example.com', approvalMode: CONST.POLICY.APPROVAL_MODE.BASIC};
    await send('maya', 'SetWorkspaceApprovalMode', {policyID, value: JSON.stringify(approval)});
    return findExpenseChat(server.services.store, policyID, people.priya.accountID)?.reportID ?? '';
}

type Scene = {sheet: Sheet; chatReportID: string; reportID: string};

/**
 * The amount goes out as it stands in the sheet, so -1550 claims a refund. No command creates the
 * report by itself: the first claim names an `iouReportID` that was made up here, and the later
 * ones join it.
 */
async function claim({sheet, chatReportID, reportID}: Scene, amount: number, isPaidBack = true): Promise<string> {
    const {clock} = server.services;
    const id = createID();
    const expense = {transactionID: id, reportActionID: createID(), amount, currency: 'USD', created: clock.text().slice(0, 10), merchant: `Shop ${id}`};
    await send('priya', 'RequestMoney', {...expense, chatReportID, iouReportID: reportID, reimbursable: isPaidBack});
    sheet.set(id, {id, amount, currency: 'USD', isPaidBack, isHeld: false, place: 'main'});
    return id;
}

/**
 * Puts a new object in place of the old one, so arrays taken from the sheet earlier keep the
 * former values. An unknown id changes nothing.
 */
const change = (sheet: Sheet, id: string, fields: Partial<Entry>) => {
    const entry = sheet.get(id);
    if (entry) {
        sheet.set(id, {...entry, ...fields});
    }
};

type Expenses = {hotel: string; lunch: string; fine: string; refund: string};

/** Everything that people do with a report that waits for its approval. Each says what becomes of the list. */
const STEPS: Record<string, (scene: Expenses & Scene) => Promise<void>> = {
    async 'edit the hotel'({sheet, hotel}) {
        await send('priya', 'UpdateMoneyRequestAmountAndCurrency', {transactionID: hotel, amount: 11_111, currency: 'USD', reportActionID: createID()});
        change(sheet, hotel, {amount: 11_111});
    },
    async 'hold the lunch'({sheet, lunch}) {
        await send('maya', 'HoldMoneyRequest', {transactionID: lunch, comment: 'Who?', reportActionID: createID(), commentReportActionID: createID()});
        change(sheet, lunch, {isHeld: true});
    },
    async 'reject the fine'({sheet, fine, reportID}) {
        const ids = {rejectedActionReportActionID: createID(), rejectedCommentReportActionID: createID()};
        await send('maya', 'RejectMoneyRequest', {transactionID: fine, reportID, comment: 'No', ...ids});
        change(sheet, fine, {place: 'returned'});
    },
    /** From then on the first part stands for it. */
    async 'split the lunch'(scene) {
        // Takes the scene whole, since `lunch` has to be written back for the steps that follow.
        // 6010 becomes 1000 and 5010, or 4999 pounds become 1000 and 3999. The parts copy the
        // entry, so currency and hold carry over, while a hold that comes after the split falls on
        // the first part alone.
        const {sheet, lunch, reportID} = scene;
        const whole = sheet.get(lunch);
        const parts = [1000, (whole?.amount ?? 0) - 1000].map((amount) => ({
            amount,
            transactionID: createID(),
            reportActionID: createID(),
            created: '2026-12-01',
        }));
        await send('maya', 'SplitTransaction', {transactionID: lunch, reportID, splits: JSON.stringify(parts)});
        for (const {transactionID: id, amount} of whole ? parts : []) {
            sheet.set(id, {...(whole as Entry), id, amount});
        }
        sheet.delete(lunch);
        scene.lunch = parts[0]?.transactionID ?? '';
    },
    async 'the lunch was in pounds'({sheet, lunch}) {
        const paid = {amount: 4999, currency: 'GBP'};
        await send('maya', 'UpdateMoneyRequestAmountAndCurrency', {transactionID: lunch, ...paid, reportActionID: createID()});
        change(sheet, lunch, paid);
    },
    async 'take the hotel off the report'({sheet, hotel}) {
        await send('priya', 'ChangeTransactionsReport', {transactionList: hotel, reportID: CONST.REPORT.UNREPORTED_REPORT_ID});
        change(sheet, hotel, {place: 'elsewhere'});
    },
    async 'add a refund'(scene) {
        await claim(scene, -1550);
    },
    async 'pay nothing back for the hotel'({sheet, hotel}) {
        await send('priya', 'UpdateMoneyRequestReimbursable', {transactionID: hotel, reimbursable: false, reportActionID: createID()});
        change(sheet, hotel, {isPaidBack: false});
    },
    async 'delete the refund'({sheet, refund}) {
        await send('priya', 'DeleteMoneyRequest', {transactionID: refund});
        change(sheet, refund, {place: 'gone'});
    },
};

const add = (entries: readonly Entry[]) => entries.reduce((sum, {amount, currency}) => sum + convert(amount, currency, 'USD'), 0);

/** The answer is the file. */
async function exportTable(reportID: string): Promise<string> {
    const body = new URLSearchParams({authToken: people.maya.authToken ?? '', reportID, transactionIDList: ''});
    return (await fetch(`${server.url}api/ExportReportToCSV?`, {method: 'POST', body})).text();
}

/** By the list, and as the report, its card, its table and its export say it. */
async function compare({sheet, reportID}: Scene): Promise<[expected: object, told: object]> {
    const {store} = server.services;
    const entries = [...sheet.values()].filter(({place}) => place === 'main');
    const unheld = entries.filter(({isHeld}) => !isHeld);
    const total = add(entries);
    const due = add(entries.filter(({isPaidBack}) => isPaidBack));
    const report = store.getReport(reportID);
    const {totalDisplaySpend, reimbursableSpend, nonReimbursableSpend} = getMoneyRequestSpendBreakdown(report);
    // Ids without a record are dropped. In `rows` below, an expense counts with its converted
    // amount if it has one, else with the modified one, and with the first amount if that is
    // missing or zero.
    const expenses = store.listTransactionsOfReport(reportID).flatMap((id) => store.getTransaction(id) ?? []);
    // An amount is recognised by the quoted currency before it, so other numbers in the table
    // don't count. 60.10 becomes 6010, and the rounding removes what the multiplication may leave
    // behind the point.
    const exported = [...(await exportTable(reportID)).matchAll(/"[A-Z]{3}",(-?\d+\.\d\d),/g)].map(([, amount]) => Math.round(Number(amount) * 100));
    // Both objects must name their keys in the same order, as `play` compares them as JSON text.
    // Right after the claims, the sheet gives a total of 17010, 14010 due and the card 17010,
    // 14010, 3000. With the lunch held, `unheldTotal` is 11000.
    return [
        {total, due, unheldTotal: add(unheld), count: entries.length, card: [total, due, total - due], rows: total, exported: total},
        {
            total: toStoredAmount(report, report?.total ?? 0),
            due: report && getAmountDue(report),
            unheldTotal: toStoredAmount(report, report?.unheldTotal ?? 0),
            count: report?.transactionCount,
            card: [totalDisplaySpend, reimbursableSpend, nonReimbursableSpend],
            rows: expenses.reduce(
                (sum, {amount, convertedAmount, modifiedAmount}: Transaction) => sum - Number(convertedAmount ?? (modifiedAmount || amount)),
                0,
            ),
            exported: exported.reduce((sum, amount) => sum + amount, 0),
        },
    ];
}

/** The newest entry of a kind, with the amount that it names. */
const readHistory = (reportID: string, actionName: 'APPROVED' | 'IOU') =>
    Reflect.get(
        Object(
            server.services.store.actions
                .listNamed(reportID, ACTIONS.TYPE[actionName])
                .toSorted((one, other) => one.created.localeCompare(other.created))
                .at(-1)?.originalMessage,
        ),
        'amount',
    );

/**
 * Yields each ordered choice of `length` different names, depth first: every name in turn is put
 * before all orders of the others. The recursion builds on the one empty list at length 0; without
 * it nothing would come out. Nine steps taken four at a time give 9 * 8 * 7 * 6 = 3024 orders.
 */
function* listOrders(names: readonly string[], length: number): Generator<string[]> {
    if (length === 0) {
        yield [];
        return;
    }
    for (const name of names) {
        for (const rest of listOrders(
            names.filter((other) => other !== name),
            length - 1,
        )) {
            yield [name, ...rest];
        }
    }
}

/** From the first claim to the payment. Says where something else stands than on the list. */
async function play(order: readonly string[], isForWhole: boolean): Promise<string[]> {
    const place: Scene = {sheet: new Map(), reportID: createID(), chatReportID: await openWorkspace()};
    const {sheet, reportID} = place;
    // `scene` is a copy, but its sheet is the same map as in `place`, so `listEntries` sees what
    // the steps change.
    const scene = {
        ...place,
        hotel: await claim(place, 10_000),
        lunch: await claim(place, 6010),
        fine: await claim(place, 3000, false),
        refund: await claim(place, -2000),
    };
    const faults: string[] = [];
    const check = async (step: string) => {
        const [expected, told] = await compare(scene);
        if (JSON.stringify(expected) !== JSON.stringify(told)) {
            faults.push(`after "${step}" ${JSON.stringify(told)}, not ${JSON.stringify(expected)}`);
        }
    };
    const checkHistory = (actionName: 'APPROVED' | 'IOU', amount: number) => {
        const told = readHistory(reportID, actionName);
        if (told !== amount) {
            faults.push(`the history says ${told} of ${actionName}, not ${amount}`);
        }
    };
    const listEntries = () => [...sheet.values()].filter((entry) => entry.place === 'main');

    await send('priya', 'SubmitReport', {reportID, reportActionID: createID()});
    for (const step of order) {
        await STEPS[step]?.(scene);
        await check(step);
    }
    const held = listEntries().filter(({isHeld}) => isHeld);
    // If all that is left is held, a partial approval would have nothing to approve, so the whole
    // is asked for. That happens when the lunch is held, the fine rejected, the hotel taken off
    // and the refund deleted. Otherwise, without `isForWhole`, a held lunch stays behind.
    const full = isForWhole || held.length === listEntries().length;
    await send('maya', 'ApproveMoneyRequest', {reportID, approvedReportActionID: createID(), full});
    for (const {id} of held) {
        change(sheet, id, full ? {isHeld: false} : {place: 'waiting'});
    }
    await check('approve');
    // It names what was approved without a sign.
    checkHistory('APPROVED', Math.abs(add(listEntries())));

    // The sum can be zero, as when a held lunch stays behind, the refund is deleted and the hotel
    // isn't paid back; then no payment is sent. A negative sum is sent as it is, and the history
    // has to name it with its sign, unlike the approval.
    const amount = add(listEntries().filter(({isPaidBack}) => isPaidBack));
    if (amount !== 0) {
        const payment = {paymentMethodType: CONST.IOU.PAYMENT_TYPE.ELSEWHERE, amount};
        await send('maya', 'PayMoneyRequest', {iouReportID: reportID, reportActionID: createID(), ...payment});
        await check('pay');
        checkHistory('IOU', amount);
    }
    return faults;
}

test(
    'whatever happens to a report, in whichever order, all that names its amounts agrees',
    async () => {
        const orders = [...listOrders(Object.keys(STEPS), 4)];
        // For 20 orders, 3024 / 20 gives a stride of 151 and the indexes 0 to 3020, which makes 21
        // runs. As 151 leaves 1 when divided by 3, every third run approves the whole.
        // `ORDERS=5000` gives the stride 1, and all orders are played.
        const stride = Math.max(1, Math.floor(orders.length / ORDERS));
        const faults: string[] = [];
        for (let index = 0; index < orders.length; index += stride) {
            const order = orders[index] ?? [];
            const found = await play(order, index % 3 === 0).catch((error: Error) => [error.message]);
            faults.push(...found.map((fault) => `${order.join(', ')}: ${fault}`));
        }
        expect(faults).toEqual([]);
    },
    60_000 + ORDERS * 1000,
);
