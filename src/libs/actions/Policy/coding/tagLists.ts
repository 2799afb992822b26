/*
 * Changes the tag lists of a workspace, one list standing for one level of tags, and closes the
 * errors shown on them. A change is first worked out as update lists against the stored record,
 * then passed to write with its command; closing errors touches local data and sends nothing.
 * Where a level comes as an index, findTagListName turns it into the list's key by sorted
 * position, while setWorkspaceTagRequired compares orderWeight instead. A rename, or a requirement
 * set for given levels, stops without a command when no stored list matches.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, mergeUpdate, setUpdate} from '@/korund';
import {buildFieldUpdates, closeFieldErrors, tellOfRefusal} from '@/libs/actions/settings/buildFieldUpdates';
import {withRowErrors} from '@/libs/actions/settings/marks';
import {inTagList, inWorkspace} from '@/libs/actions/settings/workspacePlaces';
import {write} from '@/libs/network/API';
import {getPolicyTags} from '@/libs/records/policies';
import {joinUpdateLists, takenBack} from '@/libs/records/updateLists';
import type {PolicyTagList} from '@/types';
import {buildRenamingUpdates} from './buildRenamingUpdates';
import {findTagListName} from './tags';

const ERROR = 'workspace.tags.genericFailureMessage';

/** @param newName that no other list has */
export function renamePolicyTagList(policyID: string, {oldName, newName}: {oldName: string; newName: string}, tagListIndex: number): void {
    const record = getPolicyTags(policyID)?.[oldName];
    if (!record) {
        return;
    }
    // Lists are keyed by their name, so a rename moves the record to another key and getPlace must
    // work for the old name as well as the new one.
    const lists = buildRenamingUpdates<PolicyTagList>({
        getPlace: (name) => (change, marks) => inTagList(policyID, name)(change, withRowErrors(marks)),
        oldKey: oldName,
        newKey: newName,
        record,
        change: {name: newName},
        mark: 'name',
        pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD,
        error: ERROR,
    });
    write(WRITE_COMMANDS.RENAME_POLICY_TAG_LIST, {policyID, oldName, newName, tagListIndex}, lists);
}

/** Asks for a tag on every level, or on none. */
export function setPolicyRequiresTag(policyID: string, requiresTag: boolean): void {
    // The requirement is held twice, as requiresTag on the workspace and as required on each list.
    // With lists Department and Region, both get the new value along with the workspace, so the
    // two never disagree on screen.
    const alsoShownBy = inTagList(policyID, ...Object.keys(getPolicyTags(policyID) ?? {}))({required: requiresTag});
    const lists = buildFieldUpdates(inWorkspace(policyID), {requiresTag}, {error: ERROR, alsoShownBy});
    write(WRITE_COMMANDS.SET_POLICY_REQUIRES_TAG, {policyID, requiresTag}, lists);
}

/** Asks for a tag on one level. */
export function setPolicyTagsRequired(policyID: string, required: boolean, tagListIndex: number): void {
    const listName = findTagListName(policyID, tagListIndex);
    if (!listName) {
        return;
    }
    const lists = buildFieldUpdates(inTagList(policyID, listName), {required}, {error: ERROR});
    write(WRITE_COMMANDS.SET_POLICY_TAGS_REQUIRED, {policyID, tagListIndex, requireTagList: required}, lists);
}

/** Asks for a tag on some levels. @param tagListIndexes the weights of their lists */
export function setWorkspaceTagRequired(policyID: string, tagListIndexes: readonly number[], required: boolean): void {
    // Weights 0, 1 and 2 with tagListIndexes [0, 2] give the names of the first and third list;
    // the empty array drops the other from the result.
    const names = Object.entries(getPolicyTags(policyID) ?? {}).flatMap(([name, {orderWeight}]) => (tagListIndexes.includes(orderWeight) ? name : []));
    if (names.length === 0) {
        return;
    }
    const lists = buildFieldUpdates(inTagList(policyID, ...names), {required}, {error: ERROR});
    write(WRITE_COMMANDS.SET_POLICY_TAG_LISTS_REQUIRED, {policyID, tagListIndexes: [...tagListIndexes], isRequired: required}, lists);
}

/** Makes room for other tags: one empty list is left. Whoever does so goes on to the import, so the table of tags tells of a refusal. */
export function cleanPolicyTags(policyID: string): void {
    // Set and not merged, because a merge would keep the old lists beside the default one.
    const change = [
        setUpdate(memberKey(KORUNDKEYS.COLLECTION.POLICY_TAGS, policyID), CONST.POLICY.DEFAULT_TAG_LIST),
        mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID), {hasMultipleTagLists: false, requiresTag: false}),
    ];
    const lists = joinUpdateLists(
        takenBack(change, change),
        tellOfRefusal((tags) => inWorkspace(policyID)({}, {errorFields: {tags}})),
    );
    write(WRITE_COMMANDS.CLEAN_POLICY_TAGS, {policyID}, lists);
}

type Level = {policyID: string; tagListIndex: number};

/**
 * Changes no field of the list and clears the errors of the list as a whole; those kept for a
 * single field go through clearPolicyTagListErrorField.
 */
export function clearPolicyTagListErrors({policyID, tagListIndex}: Level): void {
    const listName = findTagListName(policyID, tagListIndex);
    if (listName) {
        Korund.update(inTagList(policyID, listName)({}, {errors: null}));
    }
}

export function clearPolicyTagListErrorField({policyID, tagListIndex, errorField}: Level & {errorField: string}): void {
    const listName = findTagListName(policyID, tagListIndex);
    if (listName) {
        closeFieldErrors(inTagList(policyID, listName), errorField);
    }
}
