import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, setUpdate} from '@/korund';
import {setPolicyCategoryReceiptsRequired, setWorkspaceCategoryEnabled} from '@/libs/actions/Policy/coding';
import {startExpenseJudge} from '@/libs/services/ExpenseJudge';
import {anExpense, anExpenseReport, aWorkspace, STATE} from '../../tests/builders';
import {startStore} from '../account';
import {median, printTable} from '../table';

const SIZES = [100, 20_000];
const NAMING = 10;
const EXPENSES_OF_REPORT = 20;
const CHANGES = 40;
const {COLLECTION, EXPENSES_TO_JUDGE} = KORUNDKEYS;
const {CORPORATE} = CONST.POLICY.TYPE;
const POLICY_ID = aWorkspace().id;

/** A workspace with so many expenses, of which a few name the category that changes. */
async function fill(size: number): Promise<void> {
    await Korund.clear();
    await Korund.set(KORUNDKEYS.SESSION, {accountID: 103, email: 'ada@example.com', authToken: 'token'});
    const reports = Array.from({length: size / EXPENSES_OF_REPORT}, (_none, index) => anExpenseReport({...STATE.open, reportID: `${index + 500_000}`}));
    const expenses = Array.from({length: size}, (_none, index) => {
        const report = reports[index % reports.length] ?? anExpenseReport(STATE.open);
        return {...anExpense(report, {category: index < NAMING ? 'Rent' : 'Food'}), transactionID: `${index + 1_000_000}`};
    });
    await Korund.update([
        setUpdate(memberKey(COLLECTION.POLICY, POLICY_ID), aWorkspace({type: CORPORATE, areRulesEnabled: true})),
        setUpdate(memberKey(COLLECTION.POLICY_CATEGORIES, POLICY_ID), {Food: {name: 'Food', enabled: true}, Rent: {name: 'Rent', enabled: true}}),
        ...reports.map((report) => setUpdate(memberKey(COLLECTION.REPORT, report.reportID), report)),
        ...expenses.map((expense) => setUpdate(memberKey(COLLECTION.TRANSACTION, expense.transactionID), expense)),
    ]);
    // Until what follows from all these records has been worked out and saved.
    await new Promise((resolve) => setTimeout(resolve, 4000));
}

const STEPS: Record<string, (turn: number) => void> = {
    'switched over': (turn) => setWorkspaceCategoryEnabled(POLICY_ID, {Rent: {name: 'Rent', enabled: turn % 2 === 1}}),
    'needs other receipts': (turn) => setPolicyCategoryReceiptsRequired(POLICY_ID, 'Rent', turn % 2 ? CONST.DISABLED_MAX_EXPENSE_VALUE : 0),
};

const isJudging = () => Object.keys(Korund.get(EXPENSES_TO_JUDGE) ?? {}).length > 0;

async function main(): Promise<void> {
    await startStore();
    startExpenseJudge();
    const results = new Map<string, number[]>();
    const note = (name: string, times: readonly number[]) => results.set(name, [...(results.get(name) ?? []), median(times)]);
    for (const size of SIZES) {
        for (const [name, act] of Object.entries(STEPS)) {
            await fill(size);
            const presses: number[] = [];
            const verdicts: number[] = [];
            // The first changes build the index of categories, which then stays.
            for (let turn = -2; turn < CHANGES; turn++) {
                const start = performance.now();
                act(turn);
                const press = performance.now() - start;
                while (isJudging()) {
                    await new Promise((resolve) => setImmediate(resolve));
                }
                if (turn >= 0) {
                    presses.push(press);
                    verdicts.push(performance.now() - start);
                }
            }
            note(`${name}: the press`, presses);
            note(`${name}: until judged`, verdicts);
        }
    }
    const judged = Object.keys(Korund.getAll(COLLECTION.TRANSACTION_VIOLATIONS)).length;
    await Korund.close();
    printTable({
        title: `One category changed that ${NAMING} expenses name (medians of ${CHANGES})`,
        columns: SIZES.map((size) => `${size} expenses`),
        rows: [...results].map(([name, times]) => ({name, values: times.map((time) => `${time.toFixed(2)} ms`)})),
        notes: [`Goal: the same in both. ${judged} expenses were found wanting at the end.`],
    });
}

void main();
