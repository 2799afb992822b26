import {CONST} from '@/CONST';
import type {Maybe, Policy, PolicyTag, PolicyTagList, PolicyTagLists, PolicyTags, RecentlyUsedTags} from '@/types';
import {getCleanedTagName, getTagArrayFromName} from './tagNames';

type TagLists = Maybe<PolicyTagLists>;

const NO_LIST: PolicyTagList = Object.freeze({name: '', orderWeight: 0, required: false, tags: {}});

const getTagsOf = (list: PolicyTagList): PolicyTag[] => Object.values(list.tags ?? {});
const getAllTags = (lists: TagLists): PolicyTag[] => getTagLists(lists).flatMap(getTagsOf);
const hasParentFilter = (tag: PolicyTag) => !!(tag.rules?.parentTagsFilter || tag.parentTagsFilter);

function getSortedEntries(lists: TagLists): Array<[string, PolicyTagList]> {
    return Object.entries(lists ?? {}).sort(([, first], [, second]) => (first.orderWeight ?? 0) - (second.orderWeight ?? 0));
}

/** In the order of their levels. */
export function getTagLists(lists: TagLists): PolicyTagList[] {
    return getSortedEntries(lists).map(([, list]) => list);
}

export function getSortedTagKeys(lists: TagLists): string[] {
    return getSortedEntries(lists).map(([key]) => key);
}

/** An empty list when there is none at that place. */
export function getTagList(lists: TagLists, index: number): PolicyTagList {
    return getTagLists(lists)[index] ?? NO_LIST;
}

/**
 * An empty list when none has that weight.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function getTagListByOrderWeight(lists: TagLists, orderWeight: number): PolicyTagList {
    return getTagLists(lists).find((list) => list.orderWeight === orderWeight) ?? NO_LIST;
}

export function getTagListName(lists: TagLists, index: number): string {
    return getTagList(lists, index).name;
}

export function getTagNamesFromTagsLists(lists: TagLists): string[] {
    return [...new Set(getAllTags(lists).map(({name}) => name))];
}

export function isMultiLevelTags(lists: TagLists): boolean {
    return Object.keys(lists ?? {}).length > 1;
}

export function isDefaultTagName(name: string | undefined): boolean {
    return name?.trim().toLowerCase() === CONST.POLICY.DEFAULT_TAG_NAME.toLowerCase();
}

export function getCountOfEnabledTagsOfList(tags: Maybe<PolicyTags>): number {
    return Object.values(tags ?? {}).filter(({enabled}) => enabled).length;
}

export function getCountOfRequiredTagLists(lists: TagLists): number {
    return getTagLists(lists).filter(({required}) => required).length;
}

export function hasEnabledTags(lists: readonly PolicyTagList[]): boolean {
    return lists.some(({tags}) => getCountOfEnabledTagsOfList(tags) > 0);
}

/** Whether every level that the text names is a tag of its list. */
export function hasMatchingTag(lists: TagLists, tag: string | undefined): boolean {
    const sorted = getTagLists(lists);
    const isInList = (name: string, list: PolicyTagList | undefined) =>
        !!list && getTagsOf(list).some((candidate) => getCleanedTagName(candidate.name) === getCleanedTagName(name));
    if (!tag || sorted.length === 1) {
        return !!tag && isInList(tag, sorted[0]);
    }
    return getTagArrayFromName(tag).every((name, level) => !name || isInList(name, sorted[level]));
}

/** Whether the choice on one level narrows the next. */
export function hasDependentTags(policy: Maybe<Policy>, lists: TagLists): boolean {
    return !!policy?.hasMultipleTagLists && getAllTags(lists).some(hasParentFilter);
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function hasIndependentTags(policy: Maybe<Policy>, lists: TagLists): boolean {
    return !!policy?.hasMultipleTagLists && !getAllTags(lists).some(hasParentFilter);
}

type TagUse = {policyTags: TagLists; policyRecentlyUsedTags: Maybe<RecentlyUsedTags>; transactionTags: Maybe<string>};

/** The recently used tags of the levels that an expense fills, each with the expense's own first. To be merged into the stored ones. */
export function buildOptimisticPolicyRecentlyUsedTags({policyTags, policyRecentlyUsedTags, transactionTags}: TagUse): RecentlyUsedTags {
    const listNames = getSortedTagKeys(policyTags);
    const recent: RecentlyUsedTags = {};
    for (const [level, name] of getTagArrayFromName(transactionTags ?? '').entries()) {
        const listName = listNames[level] ?? '';
        if (name) {
            recent[listName] = [...new Set([name, ...(policyRecentlyUsedTags?.[listName] ?? [])])];
        }
    }
    return recent;
}
