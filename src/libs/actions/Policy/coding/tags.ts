/*
 * Adds, renames, removes and edits the tags inside a workspace's lists, and switches the whole
 * feature on or off. Stored data is addressed in steps: a level's position gives the list's name,
 * and that name with the tag's name gives the place to update. Update lists are built from that
 * place and go to write together with the command. Adding, deleting and the feature switch work on
 * the first level, most other changes take a level's index, and the approver is found by the tag's
 * name alone. New names pass through escapeTagName before they are stored or sent, whereas names
 * of existing tags must already be in their stored form.
 */
import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundUpdate, memberKey, mergeUpdate, setUpdate} from '@/korund';
import {goBackWhenEnableFeature} from '@/libs/actions/Policy/categories';
import {buildAdditionUpdates, buildFieldUpdates, buildRemovalUpdates, closeRowErrors} from '@/libs/actions/settings/buildFieldUpdates';
import {inTag, inWorkspace} from '@/libs/actions/settings/workspacePlaces';
import {changeApprover, renameInRules} from '@/libs/model/CategoryUtils';
import {escapeTagName, getSortedTagKeys, getTagApproverRule} from '@/libs/model/PolicyUtils';
import {read, write} from '@/libs/network/API';
import {getPolicy, getPolicyTags} from '@/libs/records/policies';
import {joinUpdateLists} from '@/libs/records/updateLists';
import {getIsNarrowLayout} from '@/libs/ui/getIsNarrowLayout';
import type {PolicyTag} from '@/types';
import {buildRenamingUpdates, listCertainNames} from './buildRenamingUpdates';
import {buildRulesUpdates} from './categoryRules';

const {POLICY, POLICY_TAGS} = KORUNDKEYS.COLLECTION;
const {TAG} = CONST.POLICY.FIELDS;

/** The name of a level's list. Nothing when the workspace has no such level. */
export function findTagListName(policyID: string, level: number): string | undefined {
    // The level is a position among the sorted keys, not a stored weight. With two lists, 0 and 1
    // give a name and 2 gives undefined, which callers have to handle.
    return getSortedTagKeys(getPolicyTags(policyID))[level];
}

function findTag(policyID: string, listName: string, name: string): PolicyTag | undefined {
    const tags = getPolicyTags(policyID)?.[listName]?.tags ?? {};
    // Tag names are free text, so one such as "constructor" would otherwise find what every object
    // inherits and pass for a stored tag.
    return Object.hasOwn(tags, name) ? tags[name] : undefined;
}

/** Adds a tag to the first level. A workspace without a list gets one with it. @param typedName without blanks around it */
export function createPolicyTag(policyID: string, typedName: string): void {
    const listName = findTagListName(policyID, 0);
    const name = escapeTagName(typedName);
    // Without a list the tag is placed under the default name, which has to be the key that
    // DEFAULT_TAG_LIST brings, or the tag would land outside the new list.
    const place = inTag(policyID, listName ?? CONST.POLICY.DEFAULT_TAG_NAME, name);
    // The optimistic part is taken out by itself so that the new list can be put before it; the
    // rest is passed on unchanged.
    const {optimisticData, ...answered} = buildAdditionUpdates(place, {name, enabled: true}, {error: 'workspace.tags.genericFailureMessage'});
    // Setting replaces the whole record of lists. It must therefore come before the update that
    // adds the tag, which it would otherwise wipe out.
    const newList = listName === undefined ? [setUpdate(memberKey(POLICY_TAGS, policyID), CONST.POLICY.DEFAULT_TAG_LIST)] : [];
    write(WRITE_COMMANDS.CREATE_POLICY_TAG, {policyID, tags: JSON.stringify([{name}])}, {...answered, optimisticData: [...newList, ...optimisticData]});
}

/** @param newName as typed, without blanks around it */
export function renamePolicyTag(policyID: string, {oldName, newName}: {oldName: string; newName: string}, tagListIndex: number): void {
    const listName = findTagListName(policyID, tagListIndex) ?? '';
    const record = findTag(policyID, listName, oldName);
    if (!record) {
        return;
    }
    const name = escapeTagName(newName);
    // Approval rules refer to a tag by its name, so they are rewritten in the same step; otherwise
    // the renamed tag would lose its approver. The old name is matched as stored, the new one goes
    // in escaped.
    const approvalRules = renameInRules(getPolicy(policyID)?.rules?.approvalRules, TAG, oldName, name);
    const lists = buildRenamingUpdates<PolicyTag>({
        getPlace: (tagName) => inTag(policyID, listName, tagName),
        oldKey: oldName,
        newKey: name,
        record,
        change: {name, previousTagName: oldName},
        mark: 'name',
        error: 'workspace.tags.genericFailureMessage',
        alsoShownBy: [mergeUpdate(memberKey(POLICY, policyID), {rules: {approvalRules}})],
    });
    write(WRITE_COMMANDS.RENAME_POLICY_TAG, {policyID, oldName, newName: name, tagListIndex}, lists);
}

/** Takes tags from the first level. */
export function deletePolicyTags(policyID: string, names: readonly string[]): void {
    const listName = findTagListName(policyID, 0);
    if (listName === undefined) {
        return;
    }
    // The names are used as keys and sent as they come, so they must be stored names. The tags are
    // also switched off as part of the removal.
    const lists = buildRemovalUpdates(inTag(policyID, listName, ...names), {change: {enabled: false}, error: 'workspace.tags.deleteFailureMessage'});
    write(WRITE_COMMANDS.DELETE_POLICY_TAGS, {policyID, tags: JSON.stringify(names)}, lists);
}

/** @param tags by stored name, what each is to be */
export function setWorkspaceTagEnabled(policyID: string, tags: Readonly<Record<string, Pick<PolicyTag, 'enabled' | 'name'>>>, tagListIndex: number): void {
    const listName = findTagListName(policyID, tagListIndex);
    if (listName === undefined) {
        return;
    }
    const names = Object.keys(tags);
    // One set of updates carries a single value, so the tags are split by the value they are to
    // get. With A on, B off and C on, change(true) covers A and C and change(false) covers B; a
    // side without tags gives undefined and adds no updates.
    const change = (enabled: boolean) => {
        const changed = names.filter((name) => tags[name]?.enabled === enabled);
        return changed.length > 0
            ? buildFieldUpdates(inTag(policyID, listName, ...changed), {enabled}, {error: 'workspace.tags.genericFailureMessage'})
            : undefined;
    };
    const lists = joinUpdateLists(change(true), change(false));
    // The keys of the record are not sent, so each value must carry its own name for the server to
    // know the tag.
    write(WRITE_COMMANDS.SET_POLICY_TAGS_ENABLED, {policyID, tags: JSON.stringify(Object.values(tags)), tagListIndex}, lists);
}

export function setPolicyTagGLCode(change: {policyID: string; tagName: string; tagListIndex: number; glCode: string}): void {
    const {policyID, tagName, tagListIndex, glCode} = change;
    const tagListName = findTagListName(policyID, tagListIndex);
    if (tagListName === undefined) {
        return;
    }
    // The tag itself is not looked up here, unlike its list, so tagName has to be the stored name
    // of an existing tag.
    const lists = buildFieldUpdates(inTag(policyID, tagListName, tagName), {'GL Code': glCode}, {error: 'workspace.tags.updateGLCodeFailureMessage'});
    write(WRITE_COMMANDS.UPDATE_POLICY_TAG_GL_CODE, {policyID, tagName, tagListName, tagListIndex, glCode}, lists);
}

/** Choosing the present approver again leaves the tag without one. */
export function setPolicyTagApprover(policyID: string, tagName: string, approver: string): void {
    const policy = getPolicy(policyID);
    // Compared with the rule in force now, so this must be read before the rules are changed.
    // Undefined stands for no approver from here on, and the command sends it as null.
    const chosen = getTagApproverRule(policy, tagName)?.approver === approver ? undefined : approver;
    const approvalRules = changeApprover(policy?.rules?.approvalRules, TAG, tagName, chosen);
    // The caller gives no level, so every list is searched. If two lists hold a tag of this name,
    // the first one found is taken.
    const list = Object.values(getPolicyTags(policyID) ?? {}).find(({tags}) => Object.hasOwn(tags, tagName));
    const lists = buildRulesUpdates(policyID, {approvalRules}, inTag(policyID, list?.name ?? '', tagName));
    write(WRITE_COMMANDS.SET_POLICY_TAG_APPROVER, {policyID, tagName, approver: chosen ?? null}, lists);
}

/** What else changes with the switch. A workspace without a list of tags gets an empty one. Switched off, the tags of the first list are, too. */
function changeFirstList(policyID: string, enabled: boolean): KorundUpdate[] {
    const listName = findTagListName(policyID, 0);
    if (listName === undefined) {
        return [setUpdate(memberKey(POLICY_TAGS, policyID), CONST.POLICY.DEFAULT_TAG_LIST)];
    }
    const names = listCertainNames(getPolicyTags(policyID)?.[listName]?.tags);
    // Switching on leaves existing tags as they are. Switching off also drops the requirement, or
    // expenses would still ask for a tag that nobody can choose.
    return enabled ? [] : [...inTag(policyID, listName, ...names)({enabled}), mergeUpdate(memberKey(POLICY, policyID), {requiresTag: false})];
}

export function enablePolicyTags(policyID: string, enabled: boolean): void {
    // changeFirstList reads the stored lists, so it runs while they are still as they were before
    // the switch.
    const lists = buildFieldUpdates(inWorkspace(policyID), {areTagsEnabled: enabled}, {alsoShownBy: changeFirstList(policyID, enabled)});
    write(WRITE_COMMANDS.ENABLE_POLICY_TAGS, {policyID, enabled}, lists);
    if (enabled && getIsNarrowLayout()) {
        goBackWhenEnableFeature(policyID);
    }
}

/** As with categories. */
export function openPolicyTagsPage(policyID: string): void {
    read(READ_COMMANDS.OPEN_POLICY_TAGS_PAGE, {policyID}, {successData: [mergeUpdate(memberKey(POLICY_TAGS, policyID), {})]});
}

/** Closes what is wrong with a tag. One that could not be made goes with it. */
export function clearPolicyTagErrors({policyID, tagName, tagListIndex}: {policyID: string; tagName: string; tagListIndex: number}): void {
    // Local only. The stored tag is handed on along with its place, since what closing does
    // depends on the state of that record; a tag that is already gone needs nothing.
    const listName = findTagListName(policyID, tagListIndex) ?? '';
    const tag = findTag(policyID, listName, tagName);
    if (tag) {
        closeRowErrors(inTag(policyID, listName, tagName), tag);
    }
}
