import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {removeTextMark} from '@/common/textMark';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type MergeInput, memberKey} from '@/korund/types';
import {isImportedEntry, isImportedList} from '@/libs/model/PolicyUtils/facts/connections';
import {escapeTagName, getCleanedTagName, getTagArrayFromName} from '@/libs/model/PolicyUtils/facts/tagNames';
import {getSortedTagKeys, hasDependentTags} from '@/libs/model/PolicyUtils/facts/tags';
import type {PolicyTag, PolicyTagList} from '@/types';
import {writeCSV} from '../../files/csv';
import {readCSV} from '../../files/readCSV';
import type {Records} from '../../records/Records';
import {
    endRules,
    getOwn,
    getTagListsOf,
    readSheetCode,
    renameInAllRules,
    replaceTagLists,
    requireOwnCoding,
    requireOwnEntries,
    setApprover,
} from '../../records/workspaces/coding';
import {readTagLevels, writeTagLevels} from '../../records/workspaces/tagFiles';
import {changeTagLists, changeWorkspace, listExpensesOfTags} from '../../records/workspaces/workspaceRules';
import {noteRenaming} from '../../search/formerNames';
import {getLocale, getWords} from '../../words';
import {type Call, command} from '../command';
import {anyText, file, flag, id, listOf, login, number, optional, record, text, textList, withExample} from '../parameters';
import {Refusal} from '../Refusal';
import {tagListSetting} from '../settings';

const {DEFAULT_TAG_LIST, FIELDS} = CONST.POLICY;
const CODE = 'GL Code';

/** What the workspace has no list for can't be changed. */
function requireList(records: Records, policyID: string, level: number): {listName: string; list: PolicyTagList} {
    const lists = getTagListsOf(records, policyID);
    const listName = getSortedTagKeys(lists)[level] ?? '';
    const list = getOwn(lists, listName);
    if (!list) {
        throw Refusal.notFound('tag list', level);
    }
    return {listName, list};
}

/** Tags may have been switched on before there was a list for them. */
function ensureTagList(records: Records, policyID: string): void {
    if (Object.keys(getTagListsOf(records, policyID)).length === 0) {
        replaceTagLists(records, policyID, DEFAULT_TAG_LIST);
    }
}

function requireTag(list: PolicyTagList, name: string): PolicyTag {
    const tag = getOwn(list.tags, name);
    if (!tag) {
        throw Refusal.notFound('tag', name);
    }
    return tag;
}

/** The expenses and rules that name the tag have its new name. */
function renameTag({now, records, store}: Call, policyID: string, level: number, oldName: string, newName: string): void {
    const {listName, list} = requireList(records, policyID, level);
    const {name: _name, ...tag} = requireTag(list, oldName);
    if (oldName === newName) {
        return;
    }
    if (getOwn(list.tags, newName)) {
        throw new Refusal(`There is a tag "${newName}" already.`);
    }
    if (hasDependentTags(records.policy(policyID), getTagListsOf(records, policyID))) {
        throw new Refusal('Tags that depend on each other change only by an import.');
    }
    const expenses = listExpensesOfTags(records, policyID, level, [oldName]);
    renameInAllRules(records, policyID, FIELDS.TAG, oldName, newName);
    // A device that guessed at more than there is gets the record anew.
    records.merge(memberKey(KORUNDKEYS.COLLECTION.POLICY_TAGS, policyID), {[listName]: {tags: {[newName]: null}}});
    for (const {transactionID} of expenses) {
        const levels = getTagArrayFromName(store.getTransaction(transactionID)?.tag).with(level, newName);
        records.mergeExpense(transactionID, {tag: levels.join(CONST.COLON)});
    }
    noteRenaming(store, policyID, level, oldName, newName);
    const tags = {[oldName]: null, [newName]: {...tag, name: newName, previousTagName: oldName}};
    changeTagLists(records, policyID, {[listName]: {tags}}, now);
}

function exportLevels(name: 'EXPORT_MULTI_LEVEL_DEPENDENT_TAGS_CSV' | 'EXPORT_MULTI_LEVEL_INDEPENDENT_TAGS_CSV', areDependent: boolean) {
    return command({
        name: WRITE_COMMANDS[name],
        parameters: {policyID: id},
        run: ({accountID, records, store}, {policyID}) => {
            records.policyToManage(policyID);
            return {csv: writeTagLevels(getTagListsOf(records, policyID), areDependent, getLocale(store, accountID))};
        },
    });
}

export const tagCommands = [
    tagListSetting(WRITE_COMMANDS.SET_POLICY_TAGS_REQUIRED, {requireTagList: flag}, ({requireTagList}) => ({required: requireTagList})),
    tagListSetting(WRITE_COMMANDS.SET_POLICY_TAGS_ENABLED, {tags: listOf(record({name: text, enabled: flag}))}, (sent, list) => {
        for (const {name} of sent.tags) {
            requireTag(list, name);
        }
        return {tags: Object.fromEntries(sent.tags.map(({name, enabled}) => [name, {enabled}]))};
    }),
    tagListSetting(WRITE_COMMANDS.UPDATE_POLICY_TAG_GL_CODE, {tagName: text, glCode: anyText}, ({tagName, glCode}, list) => {
        requireTag(list, tagName);
        return {tags: {[tagName]: {[CODE]: glCode}}};
    }),

    command({
        name: WRITE_COMMANDS.SET_POLICY_TAG_LISTS_REQUIRED,
        parameters: {policyID: id, tagListIndexes: withExample(textList, '0'), isRequired: flag},
        run: ({now, records}, {policyID, tagListIndexes, isRequired}) => {
            records.policyToManage(policyID);
            const chosen = Object.entries(getTagListsOf(records, policyID)).filter(([, {orderWeight}]) => tagListIndexes.includes(String(orderWeight)));
            changeTagLists(records, policyID, Object.fromEntries(chosen.map(([name]) => [name, {required: isRequired}])), now);
        },
    }),

    command({
        name: WRITE_COMMANDS.SET_POLICY_REQUIRES_TAG,
        parameters: {policyID: id, requiresTag: flag},
        run: ({now, records}, {policyID, requiresTag}) => {
            records.policyToManage(policyID);
            const required = Object.keys(getTagListsOf(records, policyID)).map((name) => [name, {required: requiresTag}]);
            records.merge(memberKey(KORUNDKEYS.COLLECTION.POLICY_TAGS, policyID), Object.fromEntries(required));
            changeWorkspace(records, policyID, {requiresTag}, now);
        },
    }),

    /** A workspace without a list gets an empty one. Switched off, the tags of the first list are, too. */
    command({
        name: WRITE_COMMANDS.ENABLE_POLICY_TAGS,
        parameters: {policyID: id, enabled: flag},
        run: ({now, records}, {policyID, enabled}) => {
            records.policyToManage(policyID);
            const lists = getTagListsOf(records, policyID);
            const listName = getSortedTagKeys(lists)[0];
            if (listName === undefined) {
                replaceTagLists(records, policyID, DEFAULT_TAG_LIST);
            } else if (!enabled) {
                const tags = Object.fromEntries(Object.keys(lists[listName]?.tags ?? {}).map((name) => [name, {enabled}]));
                records.merge(memberKey(KORUNDKEYS.COLLECTION.POLICY_TAGS, policyID), {[listName]: {tags}});
            }
            changeWorkspace(records, policyID, {areTagsEnabled: enabled, ...(!enabled && listName !== undefined && {requiresTag: false})}, now);
        },
    }),

    /** One that is there already stays as it is. */
    command({
        name: WRITE_COMMANDS.CREATE_POLICY_TAG,
        parameters: {policyID: id, tags: listOf(record({name: text}))},
        run: ({now, records}, {policyID, tags}) => {
            const policy = records.policyToManage(policyID);
            ensureTagList(records, policyID);
            const {listName, list} = requireList(records, policyID, 0);
            if (isImportedList(policy, list)) {
                throw Refusal.notAllowed(`Workspace "${policyID}" takes "${listName}" from its accounting system.`);
            }
            const created = tags.map(({name}): [string, PolicyTag] => [name, getOwn(list.tags, name) ?? {name, enabled: true}]);
            changeTagLists(records, policyID, {[listName]: {tags: Object.fromEntries(created)}}, now);
        },
    }),

    command({
        name: WRITE_COMMANDS.DELETE_POLICY_TAGS,
        parameters: {policyID: id, tags: listOf(text)},
        run: ({now, records}, {policyID, tags}) => {
            const policy = records.policyToManage(policyID);
            const {listName, list} = requireList(records, policyID, 0);
            requireOwnEntries(policy, list.tags, tags);
            const change: MergeInput<PolicyTagList> = {tags: Object.fromEntries(tags.map((name) => [name, null]))};
            const isElsewhere = (name: string) =>
                Object.values(getTagListsOf(records, policyID)).some((other) => other.name !== listName && getOwn(other.tags, name));
            endRules(
                records,
                policyID,
                FIELDS.TAG,
                tags.filter((name) => !isElsewhere(name)),
            );
            changeTagLists(records, policyID, {[listName]: change}, now);
        },
    }),

    command({
        name: WRITE_COMMANDS.RENAME_POLICY_TAG,
        parameters: {policyID: id, oldName: text, newName: text, tagListIndex: number},
        run: (call, {policyID, oldName, newName, tagListIndex}) => {
            const policy = call.records.policyToManage(policyID);
            requireOwnEntries(policy, requireList(call.records, policyID, tagListIndex).list.tags, [oldName]);
            renameTag(call, policyID, tagListIndex, oldName, newName);
        },
    }),

    command({
        name: WRITE_COMMANDS.RENAME_POLICY_TAG_LIST,
        parameters: {policyID: id, oldName: text, newName: text, tagListIndex: number},
        run: ({now, records}, {policyID, oldName, newName, tagListIndex}) => {
            const policy = records.policyToManage(policyID);
            const {listName, list} = requireList(records, policyID, tagListIndex);
            if (listName !== oldName || getOwn(getTagListsOf(records, policyID), newName)) {
                throw new Refusal(`Tag list "${oldName}" can't be renamed to "${newName}".`);
            }
            // The accounting system goes on calling its list by the old name.
            const isImported = Object.values(list.tags).some((tag) => isImportedEntry(policy, tag));
            const renamed = {...list, name: newName, ...(isImported && {importedAs: list.importedAs ?? oldName})};
            changeTagLists(records, policyID, {[oldName]: null, [newName]: renamed}, now);
        },
    }),

    command({
        name: WRITE_COMMANDS.SET_POLICY_TAG_APPROVER,
        isDecision: true,
        changesAccess: true,
        parameters: {policyID: id, tagName: text, approver: optional(login)},
        run: ({records}, {policyID, tagName, approver}) => {
            records.policyToManage(policyID);
            if (!Object.values(getTagListsOf(records, policyID)).some(({tags}) => getOwn(tags, tagName))) {
                throw Refusal.notFound('tag', tagName);
            }
            setApprover(records, policyID, FIELDS.TAG, tagName, approver);
        },
    }),

    /** Makes room for an import of another kind. */
    command({
        name: WRITE_COMMANDS.CLEAN_POLICY_TAGS,
        parameters: {policyID: id},
        run: ({now, records}, {policyID}) => {
            requireOwnCoding(records.policyToManage(policyID));
            replaceTagLists(records, policyID, DEFAULT_TAG_LIST);
            changeWorkspace(records, policyID, {hasMultipleTagLists: false, requiresTag: false}, now);
        },
    }),

    /** Into the only list, beside the tags that are there. */
    command({
        name: WRITE_COMMANDS.IMPORT_TAGS_SPREADSHEET,
        parameters: {policyID: id, tags: listOf(record({name: anyText, enabled: flag, [CODE]: anyText}))},
        run: ({now, records}, {policyID, tags}) => {
            const policy = requireOwnCoding(records.policyToManage(policyID));
            ensureTagList(records, policyID);
            if (policy.hasMultipleTagLists) {
                throw new Refusal('A workspace with several levels of tags takes only files with all of them.');
            }
            const {listName, list} = requireList(records, policyID, 0);
            const imported = tags.map((row): [string, PolicyTag] => {
                const name = escapeTagName(removeTextMark(row.name));
                return [name, {name, enabled: row.enabled, ...readSheetCode(row[CODE], getOwn(list.tags, name))}];
            });
            changeTagLists(records, policyID, {[listName]: {tags: Object.fromEntries(imported.filter(([name]) => name))}}, now);
        },
    }),

    command({
        name: WRITE_COMMANDS.IMPORT_MULTI_LEVEL_TAGS,
        parameters: {policyID: id, isFirstLineHeader: flag, isIndependent: flag, isGLAdjacent: flag, file},
        run: ({now, records}, {policyID, file: {content}, ...layout}) => {
            requireOwnCoding(records.policyToManage(policyID));
            replaceTagLists(records, policyID, readTagLevels(readCSV(content), layout, getTagListsOf(records, policyID)));
            changeWorkspace(records, policyID, {hasMultipleTagLists: true}, now);
        },
    }),

    command({
        name: WRITE_COMMANDS.EXPORT_TAGS_CSV,
        parameters: {policyID: id},
        run: ({accountID, records, store}, {policyID}) => {
            records.policyToManage(policyID);
            const words = getWords(store, accountID).sheet;
            const tags = Object.values(requireList(records, policyID, 0).list.tags);
            const rows = tags.map((tag) => [getCleanedTagName(tag.name), tag[CODE] ?? '', tag.enabled ? words.yes : words.no]);
            return {csv: writeCSV([[words.tag, words.glCode, words.enabled], ...rows], getLocale(store, accountID))};
        },
    }),
    exportLevels('EXPORT_MULTI_LEVEL_DEPENDENT_TAGS_CSV', true),
    exportLevels('EXPORT_MULTI_LEVEL_INDEPENDENT_TAGS_CSV', false),
];
