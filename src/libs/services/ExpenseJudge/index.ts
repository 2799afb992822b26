import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type KorundUpdate, memberKey, setUpdate} from '@/korund';
import {createPacer} from '@/korund/nextTask';
import {Log} from '@/libs/base/Log';
import {getConvertedAmount} from '@/libs/model/MoneyRequestReportUtils/facts/groups';
import {getCurrency} from '@/libs/model/TransactionUtils/facts/fields';
import {areSameViolations} from '@/libs/model/ViolationsUtils/builders/violationUpdates';
import {judgeExpense} from '@/libs/model/ViolationsUtils/facts/judgeExpense';
import {readCircumstances, readWorkspaceRules} from '@/libs/model/ViolationsUtils/relations/circumstances';
import {getPolicy} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';
import {getStoredViolations, getTransaction} from '@/libs/records/transactions';
import type {Maybe, Report, RulesChange, Transaction, ViolationName} from '@/types';
import {listExpensesOfChange} from './expensesOfChange';

const {EXPENSES_TO_JUDGE} = KORUNDKEYS;
const {OVER_CATEGORY_LIMIT, OVER_LIMIT, PER_DAY_LIMIT, RECEIPT_REQUIRED} = CONST.VIOLATIONS;
const LIMITS: readonly ViolationName[] = [OVER_CATEGORY_LIMIT, OVER_LIMIT, RECEIPT_REQUIRED];

/** So few that writing them is no longer than a frame. */
const MOST_UPDATES = 50;

type Rules = ReturnType<typeof readWorkspaceRules>;

/** What was spent, in the workspace's currency, as the server has told it. Nothing while a change waits that it hasn't heard of. */
function getKnownSpend({policy}: Rules, report: Maybe<Report>, transaction: Transaction): number | undefined {
    const isPending = !!transaction.pendingAction || Object.values(transaction.pendingFields ?? {}).some(Boolean);
    const isKnown = !isPending && report?.currency === policy.outputCurrency && typeof transaction.convertedAmount === 'number';
    return isKnown ? getConvertedAmount(transaction) : undefined;
}

function judge(transactionID: string, rules: Rules): KorundUpdate[] {
    const transaction = getTransaction(transactionID);
    if (!transaction) {
        return [];
    }
    const before = getStoredViolations(transactionID) ?? [];
    const report = getReport(transaction.reportID);
    const convertedSpend = getKnownSpend(rules, report, transaction);
    const found = judgeExpense({...rules, ...readCircumstances(report, transaction), transaction, convertedSpend}, before);
    // If the change is refused, these couldn't be found again here: that takes an exchange rate, or all that was spent that day.
    const isUnknown = getCurrency(transaction) !== rules.policy.outputCurrency && convertedSpend === undefined;
    const unsure = [PER_DAY_LIMIT, ...(isUnknown ? LIMITS : [])];
    const kept = before.filter(({name}) => unsure.includes(name) && !found.some((violation) => violation.name === name));
    const violations = [...found, ...kept];
    return areSameViolations(violations, before) ? [] : [setUpdate(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION_VIOLATIONS, transactionID), violations)];
}

async function judgeExpensesOf(changes: readonly RulesChange[]): Promise<void> {
    const pacer = createPacer();
    let updates: KorundUpdate[] = [];
    const save = () => {
        Korund.update(updates);
        updates = [];
    };
    for (const change of changes) {
        const policy = getPolicy(change.policyID);
        if (!policy) {
            continue;
        }
        const rules = readWorkspaceRules({...policy, ...change.expected});
        for (const transactionID of new Set(listExpensesOfChange(change))) {
            updates.push(...judge(transactionID, rules));
            if (updates.length >= MOST_UPDATES) {
                save();
            }
            if (pacer.isDue()) {
                save();
                await pacer.pause();
            }
        }
    }
    save();
}

let isJudging = false;

async function judgeAll(): Promise<void> {
    if (isJudging) {
        return;
    }
    isJudging = true;
    for (let changes = Korund.get(EXPENSES_TO_JUDGE); changes && Object.keys(changes).length > 0; changes = Korund.get(EXPENSES_TO_JUDGE)) {
        try {
            await judgeExpensesOf(Object.values(changes));
        } catch (error) {
            // Tried again, it would fail again. The server judges too.
            Log.alert('[ExpenseJudge] Expenses could not be judged', {error: String(error)});
        }
        // Others may have come meanwhile. Removed only now, so that a start goes on where the app was ended.
        Korund.merge(EXPENSES_TO_JUDGE, Object.fromEntries(Object.keys(changes).map((id) => [id, null])));
    }
    isJudging = false;
}

/** Judges the expenses of a workspace whenever its rules change: what one sees at once is what the server will say. */
export function startExpenseJudge(): void {
    Korund.connectWithoutView({key: EXPENSES_TO_JUDGE, callback: (changes) => void (changes && judgeAll())});
}
