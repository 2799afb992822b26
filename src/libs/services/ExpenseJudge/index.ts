import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type KorundUpdate, memberKey, setUpdate} from '@/korund';
import {createPacer} from '@/korund/nextTask';
import {Log} from '@/libs/base/Log';
import {hasDependentTags} from '@/libs/model/PolicyUtils/facts/tags';
import {getCurrency} from '@/libs/model/TransactionUtils/facts/fields';
import {areSameViolations} from '@/libs/model/ViolationsUtils/builders/violationUpdates';
import {type ExpenseUnderRules, getLatestDay, judgeExpense} from '@/libs/model/ViolationsUtils/facts/judgeExpense';
import {getPolicy, getPolicyCategories, getPolicyTags} from '@/libs/records/policies';
import {getStoredViolations, getTransaction} from '@/libs/records/transactions';
import type {RulesChange, ViolationName} from '@/types';
import {listExpensesOfChange} from './expensesOfChange';

const {EXPENSES_TO_JUDGE} = KORUNDKEYS;
const {OVER_CATEGORY_LIMIT, OVER_LIMIT, RECEIPT_REQUIRED} = CONST.VIOLATIONS;
const LIMITS: readonly ViolationName[] = [OVER_CATEGORY_LIMIT, OVER_LIMIT, RECEIPT_REQUIRED];

/** So few that writing them is no longer than a frame. */
const MOST_UPDATES = 50;

type Rules = Omit<ExpenseUnderRules, 'transaction'>;

function readRules({policyID, expected}: RulesChange): Rules | undefined {
    const stored = getPolicy(policyID);
    if (!stored) {
        return undefined;
    }
    const policy = {...stored, ...expected};
    const tagLists = getPolicyTags(policyID);
    return {
        policy,
        tagLists,
        categories: getPolicyCategories(policyID),
        areTagsDependent: hasDependentTags(policy, tagLists),
        isInvoice: false,
        today: getLatestDay(),
    };
}

function judge(transactionID: string, rules: Rules): KorundUpdate[] {
    const transaction = getTransaction(transactionID);
    if (!transaction) {
        return [];
    }
    const before = getStoredViolations(transactionID) ?? [];
    const found = judgeExpense({...rules, transaction}, before);
    // It takes an exchange rate to find these again if the change is refused, and only the server has one.
    const isForeign = getCurrency(transaction) !== rules.policy.outputCurrency;
    const kept = isForeign ? before.filter(({name}) => LIMITS.includes(name) && !found.some((violation) => violation.name === name)) : [];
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
        const rules = readRules(change);
        for (const transactionID of rules ? new Set(listExpensesOfChange(change)) : []) {
            updates.push(...(rules ? judge(transactionID, rules) : []));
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
