import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {removeTextMark} from '@/common/textMark';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {changeCategoryTax} from '@/libs/model/CategoryUtils/facts/rules';
import type {CustomUnit, MccGroup, PolicyCategory} from '@/types';
import {writeCSV} from '../../files/csv';
import type {Records} from '../../records/Records';
import {
    changeRules,
    endRules,
    getCategories,
    getOwn,
    readSheetCode,
    renameInAllRules,
    requireOwnCoding,
    requireOwnEntries,
    setApprover,
} from '../../records/workspaces/coding';
import {changeCategories, changeWorkspace, listExpensesOfCategories} from '../../records/workspaces/workspaceRules';
import {noteRenaming} from '../../search/formerNames';
import {getLocale, getWords} from '../../words';
import {type Call, command} from '../command';
import {amount, anyText, flag, id, listOf, login, mapOf, nullable, oneOf, optional, record, text, withExample} from '../parameters';
import {Refusal} from '../Refusal';
import {categorySetting, workspaceSetting} from '../settings';

const {CATEGORY} = CONST.POLICY.FIELDS;
const {POLICY} = KORUNDKEYS.COLLECTION;
const expenseLimitType = oneOf(...Object.values(CONST.POLICY.EXPENSE_LIMIT_TYPES));

function requireCategory(records: Records, policyID: string, name: string): PolicyCategory {
    const category = getOwn(getCategories(records, policyID), name);
    if (!category) {
        throw Refusal.notFound('category', name);
    }
    return category;
}

/** Whatever names the category has its new name: rules, spend groups, units and expenses. */
function renameCategory({now, records, store}: Call, policyID: string, oldName: string, newName: string): void {
    const {name: _name, ...category} = requireCategory(records, policyID, oldName);
    if (oldName === newName) {
        return;
    }
    if (!newName || getOwn(getCategories(records, policyID), newName)) {
        throw new Refusal(`A category can't be renamed to "${newName}".`);
    }
    const expenses = listExpensesOfCategories(records, policyID, [oldName]);
    renameInAllRules(records, policyID, CATEGORY, oldName, newName);
    const {mccGroup = {}, customUnits = {}} = records.policy(policyID);
    const groups = Object.entries(mccGroup).filter(([, group]) => group.category === oldName);
    const units = Object.entries(customUnits).filter(([, unit]) => unit.defaultCategory === oldName);
    records.merge(memberKey(POLICY, policyID), {
        mccGroup: Object.fromEntries(groups.map(([groupID]): [string, Partial<MccGroup>] => [groupID, {category: newName}])),
        customUnits: Object.fromEntries(units.map(([unitID]): [string, Partial<CustomUnit>] => [unitID, {defaultCategory: newName}])),
    });
    // A device that guessed at more than there is gets the record anew.
    records.merge(memberKey(KORUNDKEYS.COLLECTION.POLICY_CATEGORIES, policyID), {[newName]: null});
    for (const {transactionID} of expenses) {
        records.mergeExpense(transactionID, {category: newName});
    }
    noteRenaming(store, policyID, 'categories', oldName, newName);
    changeCategories(records, policyID, {[oldName]: null, [newName]: {...category, name: newName, previousCategoryName: oldName}}, now);
}

export const categoryCommands = [
    categorySetting(WRITE_COMMANDS.UPDATE_POLICY_CATEGORY_GL_CODE, {glCode: anyText}, ({glCode}) => ({'GL Code': glCode})),
    categorySetting(WRITE_COMMANDS.UPDATE_POLICY_CATEGORY_PAYROLL_CODE, {payrollCode: anyText}, ({payrollCode}) => ({'Payroll Code': payrollCode})),
    categorySetting(WRITE_COMMANDS.SET_POLICY_CATEGORY_MAX_AMOUNT, {maxExpenseAmount: nullable(amount), expenseLimitType}, (sent) => sent),
    // A description that is not asked for needs no hint.
    categorySetting(WRITE_COMMANDS.SET_POLICY_CATEGORY_DESCRIPTION_REQUIRED, {areCommentsRequired: flag}, ({areCommentsRequired}) => ({
        areCommentsRequired,
        ...(!areCommentsRequired && {commentHint: ''}),
    })),
    categorySetting(WRITE_COMMANDS.SET_WORKSPACE_CATEGORY_DESCRIPTION_HINT, {commentHint: anyText}, (sent) => sent),
    categorySetting(WRITE_COMMANDS.SET_POLICY_CATEGORY_RECEIPTS_REQUIRED, {maxExpenseAmountNoReceipt: amount}, (sent) => ({
        maxAmountNoReceipt: sent.maxExpenseAmountNoReceipt,
    })),
    categorySetting(WRITE_COMMANDS.REMOVE_POLICY_CATEGORY_RECEIPTS_REQUIRED, {}, () => ({maxAmountNoReceipt: null})),
    workspaceSetting(WRITE_COMMANDS.SET_WORKSPACE_REQUIRES_CATEGORY, {requiresCategory: flag}, (sent) => sent),
    workspaceSetting(WRITE_COMMANDS.SET_CUSTOM_UNIT_DEFAULT_CATEGORY, {customUnitID: id, category: anyText}, ({customUnitID, category}, {customUnits}) => {
        if (!getOwn(customUnits, customUnitID)) {
            throw Refusal.notFound('custom unit', customUnitID);
        }
        return {customUnits: {[customUnitID]: {defaultCategory: category}}};
    }),

    command({
        name: WRITE_COMMANDS.SET_POLICY_CATEGORY_APPROVER,
        isDecision: true,
        changesAccess: true,
        // Nobody, as an empty text.
        parameters: {policyID: id, categoryName: text, approver: optional(login)},
        run: ({records}, {policyID, categoryName, approver}) => {
            records.policyToManage(policyID);
            requireCategory(records, policyID, categoryName);
            setApprover(records, policyID, CATEGORY, categoryName, approver);
        },
    }),

    command({
        name: WRITE_COMMANDS.SET_POLICY_CATEGORY_TAX,
        parameters: {policyID: id, categoryName: text, taxID: text},
        run: ({records}, {policyID, categoryName, taxID}) => {
            const {rules, taxRates} = records.policyToManage(policyID);
            requireCategory(records, policyID, categoryName);
            if (!getOwn(taxRates?.taxes, taxID)) {
                throw Refusal.notFound('tax rate', taxID);
            }
            changeRules(records, policyID, {expenseRules: changeCategoryTax(rules?.expenseRules, categoryName, taxID)});
        },
    }),

    /** One that is there already stays as it is. */
    command({
        name: WRITE_COMMANDS.CREATE_WORKSPACE_CATEGORIES,
        parameters: {policyID: id, categories: listOf(record({name: text}))},
        run: ({now, records}, {policyID, categories}) => {
            records.policyToManage(policyID);
            const before = getCategories(records, policyID);
            const created = categories.map(({name}): [string, PolicyCategory] => [name, getOwn(before, name) ?? {name, enabled: true}]);
            changeCategories(records, policyID, Object.fromEntries(created), now);
        },
    }),

    command({
        name: WRITE_COMMANDS.DELETE_WORKSPACE_CATEGORIES,
        parameters: {policyID: id, categories: listOf(text)},
        run: ({now, records}, {policyID, categories}) => {
            const policy = records.policyToManage(policyID);
            requireOwnEntries(policy, getCategories(records, policyID), categories);
            endRules(records, policyID, CATEGORY, categories);
            changeCategories(records, policyID, Object.fromEntries(categories.map((name) => [name, null])), now);
            const hasSomeLeft = Object.values(getCategories(records, policyID)).some(({enabled}) => enabled);
            if (policy.requiresCategory && !hasSomeLeft) {
                changeWorkspace(records, policyID, {requiresCategory: false}, now);
            }
        },
    }),

    command({
        name: WRITE_COMMANDS.SET_WORKSPACE_CATEGORIES_ENABLED,
        parameters: {policyID: id, categories: listOf(record({name: text, enabled: flag}))},
        run: ({now, records}, {policyID, categories}) => {
            records.policyToManage(policyID);
            for (const {name} of categories) {
                requireCategory(records, policyID, name);
            }
            changeCategories(records, policyID, Object.fromEntries(categories.map(({name, enabled}) => [name, {enabled}])), now);
        },
    }),

    command({
        name: WRITE_COMMANDS.RENAME_WORKSPACE_CATEGORY,
        parameters: {policyID: id, categories: withExample(mapOf(text), {Travel: 'Trips'})},
        run: (call, {policyID, categories}) => {
            const policy = call.records.policyToManage(policyID);
            const formerNames = categories.map(([name]) => name);
            requireOwnEntries(policy, getCategories(call.records, policyID), formerNames);
            for (const [oldName, newName] of categories) {
                renameCategory(call, policyID, oldName, newName);
            }
        },
    }),

    command({
        name: WRITE_COMMANDS.IMPORT_CATEGORIES_SPREADSHEET,
        parameters: {policyID: id, categories: listOf(record({name: anyText, enabled: flag, 'GL Code': anyText}))},
        run: ({now, records}, {policyID, categories}) => {
            requireOwnCoding(records.policyToManage(policyID));
            const before = getCategories(records, policyID);
            const imported = categories.map((row): [string, PolicyCategory] => {
                const name = removeTextMark(row.name);
                return [name, {name, enabled: row.enabled, ...readSheetCode(row['GL Code'], getOwn(before, name))}];
            });
            changeCategories(records, policyID, Object.fromEntries(imported.filter(([name]) => name)), now);
        },
    }),

    command({
        name: WRITE_COMMANDS.EXPORT_CATEGORIES_CSV,
        parameters: {policyID: id},
        run: ({accountID, records, store}, {policyID}) => {
            records.policyToManage(policyID);
            const words = getWords(store, accountID).sheet;
            const rows = Object.values(getCategories(records, policyID)).map(({name, enabled, 'GL Code': code = ''}) => [
                name,
                code,
                enabled ? words.yes : words.no,
            ]);
            return {csv: writeCSV([[words.category, words.glCode, words.enabled], ...rows], getLocale(store, accountID))};
        },
    }),
];
