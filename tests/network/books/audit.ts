import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {Collection, CollectionKey} from '@/korund';
import {applyToRecord, groupByRecord} from '@/libs/records/updatesByRecord';
import type {Report, ReportAction, Transaction} from '@/types';
import {CommandRunner} from '../../../server/commands/CommandRunner';
import {REFUSAL_CODE} from '../../../server/commands/Refusal';
import {getWalletBalance, TRANSFER_STATE, type Transfer} from '../../../server/records/banks/transfers';
import type {RecordStore} from '../../../server/records/RecordStore';
import {convert} from '../../../server/records/reports/exchangeRates';
import {describeEverything, describeMessages} from '../../../server/records/views';
import {fieldsOf, findDifferences, findErrors, type Records} from '../compareRecords';
import {readMoney} from '../money/testConfirmations';
import {auditCompanyMoney} from './auditCompanyMoney';
import type {Device, World} from './scene';

const {REPORT, REPORT_ACTIONS, TRANSACTION} = KORUNDKEYS.COLLECTION;
const {ACTIONS, SPLIT_REPORT_ID, STATUS_NUM, TYPE} = CONST.REPORT;

const amountOf = ({amount, modifiedAmount}: Transaction) => Number(modifiedAmount ?? amount);
const add = (amounts: number[]) => amounts.reduce((sum, amount) => sum + amount, 0);
const detailsOf = (action: unknown) => fieldsOf(fieldsOf(action).originalMessage);
const isPayment = (action: ReportAction) => detailsOf(action).type === CONST.IOU.REPORT_ACTION_TYPE.PAY;
const complain = (what: string, found: unknown, expected: unknown) => findDifferences(found, expected, what);

function auditTotals(store: RecordStore, report: Report, expenses: Transaction[]): string[] {
    const isDebt = report.type === TYPE.IOU;
    const sum = (isWanted: (expense: Transaction) => boolean) =>
        add(
            expenses.filter(isWanted).map((expense) => {
                const share = convert(amountOf(expense), expense.modifiedCurrency ?? expense.currency, report.currency ?? '');
                return isDebt && store.getTransactionOwner(expense.transactionID) !== report.ownerAccountID ? -share : share;
            }),
        );
    const {total, unheldTotal, nonReimbursableTotal, transactionCount} = report;
    const sums = {
        total: sum(() => true),
        unheldTotal: sum(({comment}) => !comment?.hold),
        nonReimbursableTotal: sum(({reimbursable}) => reimbursable === false),
        transactionCount: expenses.length,
    };
    return [
        ...complain('sums', {total, unheldTotal, nonReimbursableTotal, transactionCount}, sums),
        ...(isDebt && sums.total < 0 ? ['a debt below zero'] : []),
    ];
}

/** A paid report has one payment that stands, of what it comes to. Any other has none. */
function auditPayments(store: RecordStore, report: Report, moneyActions: ReportAction[], wasPaidBefore: boolean): string[] {
    const payments = moneyActions.filter(isPayment);
    const endings = store.actions.listNamed(report.reportID, ACTIONS.TYPE.REIMBURSEMENT_DEQUEUED, ACTIONS.TYPE.REIMBURSEMENT_ACH_BOUNCE);
    const standing = Number(wasPaidBefore) + payments.length - endings.length;
    if (report.statusNum !== STATUS_NUM.REIMBURSED) {
        return complain('payments', standing, 0);
    }
    const last = payments.toSorted((one, other) => one.created.localeCompare(other.created)).at(-1);
    const due = Math.abs((report.total ?? 0) - (report.nonReimbursableTotal ?? 0));
    return [...complain('payments', standing, 1), ...(last ? complain('paid', Math.abs(Number(detailsOf(last).amount)), due) : [])];
}

/** For a payment through the app exactly its amount has moved, or is on its way. For any other, and without one, nothing has, nor for those of the demo's past. */
function auditTransfers(store: RecordStore, report: Report, moneyActions: ReportAction[], began: string): string[] {
    const {ARRIVED, ON_ITS_WAY, WAITING} = TRANSFER_STATE;
    const transfers = store.database.all<Transfer>('SELECT * FROM transfers WHERE reportID = ?', report.reportID);
    const moved = transfers.filter(({state}) => [ARRIVED, ON_ITS_WAY, WAITING].some((live) => live === state)).map(({amount}) => amount);
    const last = moneyActions
        .filter(isPayment)
        .toSorted((one, other) => one.created.localeCompare(other.created))
        .at(-1);
    const {amount = 0, currency, paymentType} = detailsOf(last);
    const isInApp = !!last && last.created >= began && paymentType !== CONST.IOU.PAYMENT_TYPE.ELSEWHERE && report.statusNum === STATUS_NUM.REIMBURSED;
    const due = Math.abs(Number(amount));
    const isOfWallet = transfers.at(-1)?.isToWallet;
    return complain('moved', moved, isInApp ? [isOfWallet ? convert(due, String(currency), CONST.CURRENCY.USD) : due] : []);
}

/** A report is approved by the workspace in which it lies. What another one has approved or paid doesn't count there. */
function auditApproval(store: RecordStore, {reportID, statusNum}: Report): string[] {
    const steps = store.actions.listNamed(reportID, ACTIONS.TYPE.APPROVED, ACTIONS.TYPE.CHANGE_POLICY);
    const last = steps.toSorted((one, other) => one.created.localeCompare(other.created)).at(-1);
    return statusNum === STATUS_NUM.APPROVED && last?.actionName === ACTIONS.TYPE.CHANGE_POLICY ? ['approved by nobody in its workspace'] : [];
}

/** Whoever had to approve a report when it was submitted has done so before it is paid, if an admin hasn't stepped in and they are still there. */
function auditApprovers(store: RecordStore, {reportID, policyID = '', statusNum}: Report, wantedIDs: ReadonlyMap<string, readonly string[]>): string[] {
    const {APPROVED, CHANGE_POLICY, FORWARDED, REROUTE, SUBMITTED, SUBMITTED_AND_CLOSED, TAKE_CONTROL} = ACTIONS.TYPE;
    const steps = store.actions.listNamed(reportID, APPROVED, CHANGE_POLICY, FORWARDED, REROUTE, SUBMITTED, SUBMITTED_AND_CLOSED, TAKE_CONTROL);
    const sorted = steps.toSorted((one, other) => one.created.localeCompare(other.created));
    const since = sorted.slice(
        Math.max(
            0,
            sorted.findLastIndex(({actionName}) => actionName === SUBMITTED || actionName === SUBMITTED_AND_CLOSED),
        ),
    );
    const isDecidedOtherwise = since.some(
        (step) => [CHANGE_POLICY, REROUTE, TAKE_CONTROL].some((name) => name === step.actionName) || detailsOf(step).automaticAction,
    );
    if ((statusNum !== STATUS_NUM.APPROVED && statusNum !== STATUS_NUM.REIMBURSED) || isDecidedOtherwise) {
        return [];
    }
    const members = store.getPolicy(policyID)?.employeeList ?? {};
    const missing = (wantedIDs.get(since[0]?.reportActionID ?? '') ?? []).filter(
        (login) => members[login] && !since.slice(1).some(({actorAccountID}) => store.accounts.findByLogin(login)?.accountID === actorAccountID),
    );
    return missing.map((login) => `finished without ${login}`);
}

/** The shares of a bill make it up, and so do the parts of an expense for as long as nobody has touched them. */
function auditSplits(expenses: Transaction[], touchedIDs: ReadonlySet<string>): string[] {
    return expenses
        .filter(({reportID}) => reportID === SPLIT_REPORT_ID)
        .flatMap((whole) => {
            const parts = expenses.filter(({comment}) => comment?.originalTransactionID === whole.transactionID);
            const shares =
                whole.comment?.splits?.map(({amount = 0}) => amount) ??
                (touchedIDs.has(whole.transactionID) || parts.length === 0 ? undefined : parts.map(amountOf));
            return shares ? complain(`shares of ${whole.transactionID}`, Math.abs(add(shares)), Math.abs(amountOf(whole))) : [];
        });
}

export type History = {
    /** By the action of an approval, what was due as the approver has seen it. */
    dueSeen: ReadonlyMap<string, number>;
    /** By the action of its submission, the logins of those whom the workflow then named. */
    approversWanted: ReadonlyMap<string, readonly string[]>;
    /** Split expenses of which a part has since been given another amount, or deleted. Their parts need not make them up. */
    touchedIDs: ReadonlySet<string>;
    /** Demo reports that are paid without an entry for it. */
    paidIDs: ReadonlySet<string>;
    /** When the first of all steps was still to come. */
    began: string;
    /** What the server has refused of its own accord, since somebody last emptied the list. */
    refusals: string[];
};

const MAY_CHANGE_PARTS: readonly string[] = [
    WRITE_COMMANDS.UPDATE_MONEY_REQUEST_AMOUNT_AND_CURRENCY,
    WRITE_COMMANDS.UPDATE_MONEY_REQUEST_DISTANCE,
    WRITE_COMMANDS.UPDATE_MONEY_REQUEST_DISTANCE_RATE,
    WRITE_COMMANDS.DELETE_MONEY_REQUEST,
    WRITE_COMMANDS.DELETE_APP_REPORT,
    WRITE_COMMANDS.MERGE_TRANSACTION,
];

/** An approver may not see all parts of an expense, and a trip that has changed its workspace needs another rate first. */
const NOT_FORESEEN = /parts cannot be more than|There is no rate/;

/** By the workspace's entries alone. */
function listApprovers(store: RecordStore, reportID: string): string[] {
    const {ownerAccountID = 0, policyID = ''} = store.getReport(reportID) ?? {};
    const {approvalMode, approver, employeeList = {}, owner = ''} = store.getPolicy(policyID) ?? {};
    const {ADVANCED, OPTIONAL} = CONST.POLICY.APPROVAL_MODE;
    const chain: string[] = [];
    const isAdvanced = approvalMode === ADVANCED;
    let next: string | undefined = (isAdvanced && employeeList[store.accounts.get(ownerAccountID).login]?.submitsTo) || approver || owner;
    while (approvalMode !== OPTIONAL && next && !chain.includes(next)) {
        chain.push(next);
        next = isAdvanced ? employeeList[next]?.forwardsTo : undefined;
    }
    return chain;
}

/** Only the server knows which parts a command has hit: the device that sent it may never have heard of them. And it knows what it has refused. */
function watchCommands(store: RecordStore): Pick<History, 'approversWanted' | 'dueSeen' | 'refusals' | 'touchedIDs'> {
    const [splitIDs, touchedIDs, refusals] = [new Set<string>(), new Set<string>(), [] as string[]];
    const approversWanted = new Map<string, readonly string[]>();
    const dueSeen = new Map<string, number>();
    const sumParts = (transactionID: string) => add(store.listPartsOf(transactionID).map(amountOf));
    const {run} = CommandRunner.prototype;
    jest.spyOn(CommandRunner.prototype, 'run').mockImplementation(function (this: CommandRunner, name, fields) {
        const before = (MAY_CHANGE_PARTS.includes(name) ? [...splitIDs] : []).map((transactionID) => [transactionID, sumParts(transactionID)] as const);
        const approvers = name === WRITE_COMMANDS.SUBMIT_REPORT ? listApprovers(store, String(fields.get('reportID'))) : [];
        const reply = run.call(this, name, fields);
        if (name === WRITE_COMMANDS.APPROVE_MONEY_REQUEST && fields.has('amountDue')) {
            dueSeen.set(String(fields.get('approvedReportActionID')), Number(fields.get('amountDue')));
        }
        if (approvers.length > 0) {
            approversWanted.set(String(fields.get('reportActionID')), approvers);
        }
        for (const [transactionID] of before.filter(([id, sum]) => sumParts(id) !== sum)) {
            touchedIDs.add(transactionID);
        }
        if (
            'answer' in reply &&
            Number(reply.answer.jsonCode) >= REFUSAL_CODE.BAD_PARAMETER &&
            fields.has('writeID') &&
            !NOT_FORESEEN.test(String(reply.answer.message))
        ) {
            refusals.push(`${name}: ${reply.answer.message}`);
        }
        if (name === WRITE_COMMANDS.SPLIT_TRANSACTION) {
            splitIDs.add(String(fields.get('transactionID')));
        }
        return reply;
    });
    return {approversWanted, dueSeen, refusals, touchedIDs};
}

export function beginHistory(world: World, devices: Device[]): History {
    const {store} = world.server.services;
    const hasPayment = (reportID: string) => store.actions.listNamed(reportID, ACTIONS.TYPE.IOU).some(isPayment);
    const paid = devices
        .flatMap(({accountID}) => store.listReportsFor(accountID))
        .filter(({statusNum, reportID}) => statusNum === STATUS_NUM.REIMBURSED && !hasPayment(reportID));
    return {...watchCommands(store), began: world.server.services.clock.text(), paidIDs: new Set(paid.map(({reportID}) => reportID))};
}

export function auditServer(world: World, devices: Device[], {approversWanted, began, dueSeen, paidIDs, touchedIDs}: History): string[] {
    const {store} = world.server.services;
    const read = (transactionIDs: string[]) => transactionIDs.flatMap((transactionID) => store.getTransaction(transactionID) ?? []);
    const reportIDs = new Set(devices.flatMap(({accountID}) => store.listReportsOf(accountID)));
    const reports = [...reportIDs].flatMap((reportID) => store.getReport(reportID) ?? []).filter(({type}) => type === TYPE.EXPENSE || type === TYPE.IOU);
    return [
        ...reports.flatMap((report) => {
            const expenses = read(store.listTransactionsOfReport(report.reportID));
            const actions = store.actions.listNamed(report.reportID, ACTIONS.TYPE.IOU);
            const standingIDs = actions.flatMap((action) => detailsOf(action).IOUTransactionID ?? []);
            return [
                ...auditTotals(store, report, expenses),
                ...auditApproval(store, report),
                ...auditApprovers(store, report, approversWanted),
                ...auditPayments(store, report, actions, paidIDs.has(report.reportID)),
                ...auditTransfers(store, report, actions, began),
                ...complain('expenses with an action', standingIDs.sort(), expenses.map(({transactionID}) => transactionID).sort()),
            ].map((line) => `server, report ${report.reportID}: ${line}`);
        }),
        ...auditCompanyMoney(world, reports, dueSeen),
        ...auditSplits(read(devices.flatMap(({accountID}) => store.listTransactionsOfOwner(accountID))), touchedIDs),
    ];
}

const WAYS_ON: readonly string[] = [CONST.REPORT.SECONDARY_ACTIONS.APPROVE, CONST.REPORT.SECONDARY_ACTIONS.CHANGE_APPROVER, CONST.REPORT.SECONDARY_ACTIONS.PAY];

/** Whatever has changed, somebody is offered a way on for each report that waits for an approval. */
export function findStuckReports(world: World, devices: Device[]): string[] {
    const {store} = world.server.services;
    const reportIDs = new Set(devices.flatMap(({accountID}) => store.listReportsOf(accountID)));
    return [...reportIDs].flatMap((reportID) => {
        const {approvals, policyID = '', statusNum, transactionCount, type} = store.getReport(reportID) ?? {};
        const mode = store.getPolicy(policyID)?.approvalMode;
        const isWaiting = type === TYPE.EXPENSE && statusNum === STATUS_NUM.SUBMITTED && !!transactionCount;
        const needsApproval = mode !== CONST.POLICY.APPROVAL_MODE.OPTIONAL || Object.keys(approvals ?? {}).length > 0;
        const canGoOn = devices.some(({actions: {rules}}) => {
            const report = rules.getReport(reportID);
            const offered = report ? [rules.getReportPrimaryAction({report}), ...rules.getSecondaryReportActions({report})] : [];
            return offered.some((action) => WAYS_ON.includes(action));
        });
        return isWaiting && needsApproval && !canGoOn ? [`nobody can move report ${reportID}`] : [];
    });
}

/** What the server has refused to make stays on the device beside its error, and is no part of the books. */
export function wasRefused(record: unknown): boolean {
    const {pendingAction, pendingFields, errors, errorFields} = fieldsOf(record);
    const {addWorkspaceRoom, createChat, createReport} = fieldsOf(pendingFields);
    return (
        [pendingAction, addWorkspaceRoom, createChat, createReport].includes(CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD) &&
        findErrors({errors, errorFields}).length > 0
    );
}

function readBooks(records: Records) {
    const originalIDs = new Set(Object.values(records).map((record) => fieldsOf(fieldsOf(record).comment).originalTransactionID));
    // An expense that was split shows nowhere, a bill only in its chat. Nobody is told of them once their parts have gone, or the chat.
    const isLeftOver = ({reportID, transactionID, comment}: Records) => {
        const chatIDs = [fieldsOf(comment).splits].flat().map((share) => fieldsOf(share).chatReportID);
        return reportID === SPLIT_REPORT_ID && !originalIDs.has(transactionID) && !chatIDs.some((chatID) => fieldsOf(records[`${REPORT}${chatID}`]).reportID);
    };
    const kept = Object.entries(records).filter(([, record]) => !wasRefused(record) && !isLeftOver(fieldsOf(record)));
    // The keys of a collection hold records of its type.
    const getAll = <Value>(collection: CollectionKey<Value>) => Object.fromEntries(kept.filter(([key]) => key.startsWith(collection))) as Collection<Value>;
    // Of a report whose chat somebody cannot see, the start tells them the preview and nothing else does.
    const places = Object.entries(getAll(REPORT_ACTIONS)).filter(([key]) => records[key.replace(REPORT_ACTIONS, REPORT)]);
    const standing = places.flatMap(([key, actions]) =>
        Object.values(actions)
            .filter((action) => !wasRefused(action) && (action.actionName === ACTIONS.TYPE.IOU || action.actionName === ACTIONS.TYPE.REPORT_PREVIEW))
            .map((action) => [action.reportActionID, [action.actionName, detailsOf(action).type, detailsOf(action).IOUTransactionID, key].join(' ')]),
    );
    return {...readMoney({app: {Korund: {getAll}}}), actions: Object.fromEntries(standing)};
}

function findPendingMarks(value: unknown, path: string): string[] {
    const {pendingAction, pendingFields, ...rest} = fieldsOf(value);
    const isMarked = !!pendingAction || Object.values(fieldsOf(pendingFields)).some(Boolean);
    if (wasRefused(value)) {
        return [];
    }
    return isMarked
        ? [`${path} is pending: ${JSON.stringify({pendingAction, pendingFields})}`]
        : Object.entries(rest).flatMap(([field, inner]) => findPendingMarks(inner, `${path}.${field}`));
}

/** The device has the money that a new one would be told, and nothing waits on it. */
export async function auditDevice(world: World, device: Device): Promise<string[]> {
    const records = await device.readRecords();
    const {store} = world.server.services;
    // The start leaves out the bills of plain chats.
    const bills = store
        .listReportsOf(device.accountID)
        .flatMap((reportID) => describeMessages(store, device.accountID, reportID, store.actions.listNamed(reportID, ACTIONS.TYPE.IOU)));
    const told = groupByRecord([...describeEverything(store, device.accountID), ...bills]);
    const onServer = Object.fromEntries([...told].map(([key, updates]) => [key, applyToRecord(undefined, updates)]));
    const isMade = (key: string) => !wasRefused(records[key.replace(REPORT_ACTIONS, REPORT)]);
    const ofMoney = Object.entries(records).filter(
        ([key]) => isMade(key) && [REPORT, REPORT_ACTIONS, TRANSACTION].some((collection) => key.startsWith(collection)),
    );
    const wallet = complain('wallet', fieldsOf(records[KORUNDKEYS.USER_WALLET]).currentBalance ?? 0, getWalletBalance(store, device.accountID));
    // Whoever sees a single part is told no more of the whole than its ID. They may have seen it before it was split.
    const hiddenKeys = Object.entries(onServer).flatMap(([key, record]) => {
        const {amount, reportID} = fieldsOf(record);
        return key.startsWith(TRANSACTION) && reportID === SPLIT_REPORT_ID && amount === undefined ? key : [];
    });
    const [own, expected] = [records, onServer].map((all) => readBooks(Object.fromEntries(Object.entries(all).filter(([key]) => !hiddenKeys.includes(key)))));
    return [...wallet, ...findDifferences(own, expected), ...ofMoney.flatMap(([key, record]) => findPendingMarks(record, key))].map(
        (line) => `device of ${device.accountID}: ${line}`,
    );
}
