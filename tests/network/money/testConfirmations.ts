import type {Command} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {KorundStore} from '@/korund';
import {getStoredAmount} from '../../../server/records/reports/moneyReports';
import {findDifferences, findErrors} from '../compareRecords';
import type {TestDevice} from '../TestDevice';
import type {TestWorld} from '../testWorld';

const {REPORT, TRANSACTION, TRANSACTION_VIOLATIONS} = KORUNDKEYS.COLLECTION;
const {EXPENSE, INVOICE, IOU} = CONST.REPORT.TYPE;
const MONEY_REPORTS: readonly unknown[] = [EXPENSE, INVOICE, IOU];

/** What a device shows of money, by ID. What waits to be deleted has gone, and an edited field counts as the field. */
export function readMoney({app: {Korund}}: {app: {Korund: Pick<KorundStore, 'getAll'>}}) {
    const isThere = <Shown extends {pendingAction?: unknown}>(record: Shown | null | undefined): record is Shown =>
        !!record && record.pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE;
    const violations = Korund.getAll(TRANSACTION_VIOLATIONS);
    const reports = Object.values(Korund.getAll(REPORT))
        .filter(isThere)
        .filter(({type}) => MONEY_REPORTS.includes(type))
        .map((report) => {
            const {reportID, type, policyID, chatReportID, ownerAccountID, managerID, stateNum, statusNum, currency, nextStep} = report;
            const {total = 0, unheldTotal = 0, nonReimbursableTotal = 0, unheldNonReimbursableTotal = 0, transactionCount = 0} = report;
            const totals = {total, unheldTotal, nonReimbursableTotal, unheldNonReimbursableTotal, transactionCount};
            return [reportID, {type, policyID, chatReportID, ownerAccountID, managerID, stateNum, statusNum, currency, ...totals, nextStep}] as const;
        });
    const expenses = Object.values(Korund.getAll(TRANSACTION))
        .filter(isThere)
        .map((expense) => {
            const {transactionID, reportID, category, tag, taxCode, taxAmount = 0, billable = false, reimbursable = true, comment} = expense;
            const shown = {
                reportID,
                category,
                tag,
                taxCode,
                taxAmount,
                billable,
                reimbursable,
                amount: getStoredAmount(expense),
                currency: expense.modifiedCurrency || expense.currency,
                merchant: expense.modifiedMerchant || expense.merchant,
                created: expense.modifiedCreated || expense.created,
                description: comment?.comment,
                distance: comment?.customUnit?.quantity ?? undefined,
                rateID: comment?.customUnit?.customUnitRateID ?? undefined,
                isHeld: !!comment?.hold,
                violations: (violations[`${TRANSACTION_VIOLATIONS}${transactionID}`] ?? []).map(({name}) => name).sort(),
            };
            return [transactionID, shown] as const;
        });
    return {reports: Object.fromEntries(reports), expenses: Object.fromEntries(expenses)};
}

export type Money = ReturnType<typeof readMoney>;

/** The reports and expenses that are new or other than before. */
export function findChanges(before: Money, after: Money) {
    const changed = <Shown>(old: Record<string, Shown>, now: Record<string, Shown>) =>
        Object.entries(now).flatMap(([id, shown]) => (findDifferences(shown, old[id]).length ? [shown] : []));
    return {reports: changed(before.reports, after.reports), expenses: changed(before.expenses, after.expenses)};
}

type Changes = ReturnType<typeof findChanges>;

export type Confirmation<Actions> = {
    command: Command;
    /** Tells apart several cases of one command. */
    what?: string;
    /** The demo person who acts. Maya by default. */
    by?: string;
    /** Gets everything ready, online and accepted, and gives what the person then does. */
    prepare: (device: TestDevice<Actions>) => Promise<() => unknown> | (() => unknown);
    /** Worked out by hand: fields of the reports and expenses that change, as they show at once. Both sides could agree on a mistake. */
    shows?: {[Kind in keyof Changes]?: Partial<Changes[Kind][number]>[]};
    /** What only the server can know, with `#` for each ID: "reports.#.total". Say why. */
    later?: string[];
};

/** Where the device still marks something as on its way. */
function findPendingMarks(value: unknown, path = ''): string[] {
    if (typeof value !== 'object' || value === null) {
        return [];
    }
    return Object.entries(value).flatMap(([field, inner]) => {
        const isMark = (field === 'pendingAction' && !!inner) || (field === 'pendingFields' && Object.values(inner ?? {}).some(Boolean));
        return isMark ? [`${path}.${field}`] : findPendingMarks(inner, `${path}.${field}`);
    });
}

/** One test for each row: the money that the action shows offline is what the device has once the server has accepted it, and nothing is left pending. */
export function testConfirmations<Actions>(world: TestWorld<Actions>, rows: Confirmation<Actions>[]): void {
    test.each(rows.map((row) => [[row.command, row.what].filter(Boolean).join(', '), row] as const))(
        'confirmed as shown: %s',
        async (_title, {command, by = 'maya', prepare, shows = {}, later = []}) => {
            const device = await world.signIn(by);
            const act = await prepare(device);
            await world.settle();
            await device.goOffline();
            const before = readMoney(device);

            await act();
            const waiting = await device.app.readCollectionOnce(KORUNDKEYS.COLLECTION.QUEUED_WRITE);
            expect(Object.values(waiting).map((request) => request.command)).toContain(command);
            const shown = readMoney(device);
            expect(findChanges(before, shown)).toMatchObject(shows);

            await device.goOnline();
            await world.settle();
            const records = await device.readRecords();
            expect(findErrors(records)).toEqual([]);
            const mayDiffer = (line: string) => later.some((place) => line.replace(/\d+/g, '#').startsWith(place));
            const confirmed = readMoney(device);
            expect(findDifferences(shown, confirmed).filter((line) => !mayDiffer(line))).toEqual([]);
            expect(findPendingMarks(records)).toEqual([]);
            // An answer that leaves something out must not pass as a confirmation.
            expect(findDifferences(confirmed, readMoney(await world.signIn(by)))).toEqual([]);
        },
    );
}
