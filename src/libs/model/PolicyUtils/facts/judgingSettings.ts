/** By which settings of a workspace its expenses are judged. When one changes, the app has them judged anew, and so does the local server. */
import {isRecord} from '@/common/isRecord';
import type {MergeInput} from '@/korund/types';
import type {Policy, PolicyCategories, PolicyTagLists, RulesChange} from '@/types';

/** The expenses that a change concerns: those that name something, or all of the workspace's when nothing stands here. */
export type JudgedExpenses = Pick<RulesChange, 'categories' | 'rates' | 'tags'>;

/** The changes that one command makes to a record. */
type Changes<Value> = ReadonlyArray<MergeInput<Value>>;

const SETTINGS: ReadonlyArray<keyof Policy> = [
    'areCategoriesEnabled',
    'areCompanyCardsEnabled',
    'areRulesEnabled',
    'areTagsEnabled',
    'hasMultipleTagLists',
    'maxExpenseAge',
    'maxExpenseAmount',
    'maxExpenseAmountNoReceipt',
    'outputCurrency',
    'prohibitedExpenses',
    'requireCompanyCardsEnabled',
    'requiresCategory',
    'requiresTag',
    'tax',
    'taxRates',
    'type',
];
const OF_CATEGORY = ['areCommentsRequired', 'enabled', 'expenseLimitType', 'maxAmountNoReceipt', 'maxExpenseAmount'];

const listEntries = (...changes: unknown[]) => changes.flatMap((change) => Object.entries(isRecord(change) ? change : {}));

/** The names of what is gone, or decides otherwise than before. What was renamed takes its expenses along, and isn't gone. */
function listDecided(entries: ReadonlyArray<[string, unknown]>, fields: readonly string[]): string[] {
    const formerNames = new Set(entries.flatMap(([, entry]) => (isRecord(entry) ? [entry.previousCategoryName, entry.previousTagName] : [])));
    const decided = entries.filter(([name, entry]) => (isRecord(entry) ? fields.some((field) => field in entry) : !formerNames.has(name)));
    return [...new Set(decided.map(([name]) => name))];
}

export function findExpensesOfSettings(...changes: Changes<Policy>): JudgedExpenses[] {
    if (changes.some((change) => SETTINGS.some((setting) => setting in change))) {
        return [{}];
    }
    const units = changes.flatMap(({customUnits}) => Object.values(customUnits ?? {}));
    if (units.includes(null)) {
        return [{}];
    }
    const rates = listDecided(listEntries(...units.map((unit) => unit?.rates)), ['enabled']);
    return rates.length > 0 ? [{rates}] : [];
}

export function findExpensesOfCategories(...changes: Changes<PolicyCategories>): JudgedExpenses[] {
    const categories = listDecided(listEntries(...changes), OF_CATEGORY);
    return categories.length > 0 ? [{categories}] : [];
}

/** @param levels the names of the workspace's lists, in their order */
export function findExpensesOfTags(levels: readonly string[], ...changes: Changes<PolicyTagLists>): JudgedExpenses[] {
    const lists = changes.flatMap((change) => Object.entries(change));
    const isAboutTags = lists.every(([name, list]) => levels.includes(name) && list && Object.keys(list).every((field) => field === 'tags'));
    if (!isAboutTags) {
        return [{}];
    }
    return levels.flatMap((listName, level) => {
        const tags = listEntries(...lists.flatMap(([name, list]) => (name === listName ? list?.tags : [])));
        const names = listDecided(tags, ['enabled']);
        return names.length > 0 ? {tags: {level, names}} : [];
    });
}
