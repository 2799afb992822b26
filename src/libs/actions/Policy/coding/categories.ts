/*
 * Changes a workspace's categories in the store and on the server. A change first builds its
 * update lists, for the rows or the workspace it concerns, and then hands them to `write` together
 * with the command, so that a refusal can be shown where the change was made. Categories are kept
 * by name, which is why a renaming moves a record and has lists of its own. Creating, deleting and
 * switching single categories also completes a set-up task.
 */
import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, mergeUpdate, setUpdate} from '@/korund';
import {downloadCSV} from '@/libs/actions/ExpenseReport/exports';
import {goBackWhenEnableFeature} from '@/libs/actions/Policy/categories';
import {buildAdditionUpdates, buildFieldUpdates, buildRemovalUpdates, closeRowErrors} from '@/libs/actions/settings/buildFieldUpdates';
import {inCategory, inWorkspace} from '@/libs/actions/settings/workspacePlaces';
import {completeTestDriveTask} from '@/libs/actions/Task/completeTask';
import {renameInRules, updateCategoryInMccGroup} from '@/libs/model/CategoryUtils';
import {hasEnabledOptions} from '@/libs/model/OptionsListUtils';
import {pushTransactionViolationsKorundData} from '@/libs/model/ReportUtils';
import {read, write} from '@/libs/network/API';
import {getPolicy, getPolicyCategories} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';
import {joinUpdateLists} from '@/libs/records/updateLists';
import {getIsNarrowLayout} from '@/libs/ui/getIsNarrowLayout';
import type {PolicyCategory} from '@/types';
import {buildRenamingUpdates, listCertainNames} from './buildRenamingUpdates';
import {type ImportedRow, readImportedRows, updateImportSpreadsheetData} from './importResult';

const {POLICY, POLICY_CATEGORIES, POLICY_CATEGORIES_DRAFT} = KORUNDKEYS.COLLECTION;
const {DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/**
 * People choose these names, and one like `constructor` would find what plain objects inherit.
 * `Object.hasOwn` gives `undefined` for it unless the workspace really has such a category.
 */
export function getOwnCategory(policyID: string, name: string): PolicyCategory | undefined {
    const categories = getPolicyCategories(policyID) ?? {};
    return Object.hasOwn(categories, name) ? categories[name] : undefined;
}

/** Whoever changes categories has done what one task of the first days asks for. */
function completeSetUpTask(): void {
    completeTestDriveTask(getReport(Korund.get(KORUNDKEYS.NVP_INTRO_SELECTED)?.[CONST.ONBOARDING_TASK_TYPE.SETUP_CATEGORIES]));
}

export function createPolicyCategory(policyID: string, name: string): void {
    // The draft of the workspace's categories is emptied by the same lists that show the new one.
    const lists = buildAdditionUpdates(
        inCategory(policyID, name),
        {name, enabled: true},
        {error: 'workspace.categories.createFailureMessage', alsoShownBy: [setUpdate(memberKey(POLICY_CATEGORIES_DRAFT, policyID), null)]},
    );
    write(WRITE_COMMANDS.CREATE_WORKSPACE_CATEGORIES, {policyID, categories: JSON.stringify([{name}])}, lists);
    completeSetUpTask();
}

export function deleteWorkspaceCategories(policyID: string, names: readonly string[]): void {
    const deleted = new Set(names);
    // What stays behind: neither named here nor already waiting for its deletion. The latter are
    // still in the store, and would otherwise count as a choice.
    const others = Object.entries(getPolicyCategories(policyID) ?? {}).filter(([name, {pendingAction}]) => !deleted.has(name) && pendingAction !== DELETE);
    const lists = buildRemovalUpdates(inCategory(policyID, ...names), {change: {enabled: false}, error: 'workspace.categories.deleteFailureMessage'});
    // With `Meals` on and `Travel` off, deleting `Meals` leaves nothing to choose, so violations
    // are worked out as if no category were required. The call adds to `lists` and must therefore
    // come before `write`.
    if (!hasEnabledOptions(Object.fromEntries(others))) {
        // Without any to choose, none is missing.
        pushTransactionViolationsKorundData(lists, {policyID, expected: {requiresCategory: false}});
    }
    write(WRITE_COMMANDS.DELETE_WORKSPACE_CATEGORIES, {policyID, categories: JSON.stringify(names)}, lists);
    completeSetUpTask();
}

/** @param categories by name, what each is to be */
export function setWorkspaceCategoryEnabled(policyID: string, categories: Readonly<Record<string, Pick<PolicyCategory, 'enabled' | 'name'>>>): void {
    // The keys pick the rows in the store while the values go to the server, so a key has to equal
    // the `name` in its value.
    const names = Object.keys(categories);
    // One update gives the same value to all its rows, so the names are parted by value: `Meals`
    // on and `Travel` off make two sets of lists. A group without names gives none.
    const change = (enabled: boolean) => {
        const changed = names.filter((name) => categories[name]?.enabled === enabled);
        return changed.length > 0
            ? buildFieldUpdates(inCategory(policyID, ...changed), {enabled}, {error: 'workspace.categories.updateFailureMessage'})
            : undefined;
    };
    const lists = joinUpdateLists(change(true), change(false));
    write(WRITE_COMMANDS.SET_WORKSPACE_CATEGORIES_ENABLED, {policyID, categories: JSON.stringify(Object.values(categories))}, lists);
    completeSetUpTask();
}

/** Switches a workspace's categories on or off, each one of them and the need to choose one. */
export function enablePolicyCategories(policyID: string, enabled: boolean, shouldGoBack = true): void {
    const change = {areCategoriesEnabled: enabled, requiresCategory: enabled};
    // While `Meals` is being renamed to `Food`, `Food` is left out here. Otherwise a refusal would
    // leave a bare `{enabled}` under that name.
    const categories = Object.fromEntries(listCertainNames(getPolicyCategories(policyID)).map((name) => [name, {enabled}]));
    const alsoShownBy = [mergeUpdate(memberKey(POLICY_CATEGORIES, policyID), categories)];
    // Two fields change, but only the switch itself is marked, so the change and its refusal are
    // shown there and not at `requiresCategory` too.
    const lists = buildFieldUpdates(inWorkspace(policyID), change, {marks: ['areCategoriesEnabled'], alsoShownBy});
    write(WRITE_COMMANDS.ENABLE_POLICY_CATEGORIES, {policyID, enabled}, lists);
    if (enabled && shouldGoBack && getIsNarrowLayout()) {
        goBackWhenEnableFeature(policyID);
    }
}

export function setWorkspaceRequiresCategory(policyID: string, requiresCategory: boolean): void {
    const lists = buildFieldUpdates(inWorkspace(policyID), {requiresCategory}, {error: 'workspace.categories.updateFailureMessage'});
    write(WRITE_COMMANDS.SET_WORKSPACE_REQUIRES_CATEGORY, {policyID, requiresCategory}, lists);
}

/** What names the category goes along: here its rules and spend groups, on the server also expenses. */
export function renamePolicyCategory(policyID: string, {oldName, newName}: {oldName: string; newName: string}): void {
    // The record is moved as a whole, so without one under the old name there is nothing to build
    // from, and nothing is sent.
    const record = getOwnCategory(policyID, oldName);
    if (!record) {
        return;
    }
    const {rules, mccGroup} = getPolicy(policyID) ?? {};
    const {CATEGORY} = CONST.POLICY.FIELDS;
    const key = memberKey(POLICY, policyID);
    // The workspace's rules and spend groups change in the same lists as the category, so a
    // refusal takes all of it back together. The groups are worked out a second time for
    // `alsoSettled`, which goes with the server's consent.
    const lists = buildRenamingUpdates<PolicyCategory>({
        getPlace: (name) => inCategory(policyID, name),
        oldKey: oldName,
        newKey: newName,
        record,
        change: {name: newName, previousCategoryName: oldName},
        mark: 'name',
        error: 'workspace.categories.updateFailureMessage',
        alsoShownBy: [
            mergeUpdate(key, {
                rules: {
                    approvalRules: renameInRules(rules?.approvalRules, CATEGORY, oldName, newName),
                    expenseRules: renameInRules(rules?.expenseRules, CATEGORY, oldName, newName),
                },
                mccGroup: updateCategoryInMccGroup(mccGroup, oldName, newName),
            }),
        ],
        alsoSettled: [mergeUpdate(key, {mccGroup: updateCategoryInMccGroup(mccGroup, oldName, newName, true)})],
    });
    // The server gets a pair of names: `Travel` renamed to `Trips` is sent as
    // `{"Travel":"Trips"}`.
    write(WRITE_COMMANDS.RENAME_WORKSPACE_CATEGORY, {policyID, categories: JSON.stringify({[oldName]: newName})}, lists);
}

/** The categories come with the server's answer. */
export function importPolicyCategories(policyID: string, rows: readonly ImportedRow[]): void {
    // `count` goes into the message of success. It can be lower than the number of rows, since a
    // repeated name counts once and an empty one not at all.
    const {json, count} = readImportedRows(rows);
    const lists = updateImportSpreadsheetData('spreadsheet.importCategoriesSuccessfulDescription', {categories: count});
    write(WRITE_COMMANDS.IMPORT_CATEGORIES_SPREADSHEET, {policyID, categories: json}, lists);
}

/** Downloads at once, past the queue. Not for a device that is offline. */
export function downloadCategoriesCSV(policyID: string, onDownloadFailed: () => void, translate: Parameters<typeof downloadCSV>[3]): void {
    downloadCSV(WRITE_COMMANDS.EXPORT_CATEGORIES_CSV, {policyID}, onDownloadFailed, translate, 'Categories.csv');
}

/** A workspace that has none gets an empty list, so that its page stops waiting for them. */
export function openPolicyCategoriesPage(policyID: string): void {
    // Merging `{}` leaves categories that are already there as they are.
    read(READ_COMMANDS.OPEN_POLICY_CATEGORIES_PAGE, {policyID}, {successData: [mergeUpdate(memberKey(POLICY_CATEGORIES, policyID), {})]});
}

/** Closes what is wrong with a category. One that could not be made goes with it. */
export function clearCategoryErrors(policyID: string, name: string): void {
    // Does nothing for a name that is gone. The record is handed on because closing depends on its
    // state: a failed addition is removed, a failed change only loses its errors.
    const category = getOwnCategory(policyID, name);
    if (category) {
        closeRowErrors(inCategory(policyID, name), category);
    }
}
