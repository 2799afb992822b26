/*
 * Answers whether a change to selected categories, tags or tag lists would leave a workspace
 * without something it requires. Each guard first checks that the requirement is on, then compares
 * how many of the selected entries count with how many exist in all.
 */
import {getEnabledCategoriesCount} from '@/libs/model/CategoryUtils/facts/categories';
import {getCountOfEnabledTagsOfList, getCountOfRequiredTagLists} from '@/libs/model/PolicyUtils/facts/tags';
import type {Maybe, Policy, PolicyCategories, PolicyTagList, PolicyTagLists} from '@/types';

type Switchable = Maybe<{enabled?: boolean}>;

const countEnabled = (entries: readonly Switchable[]) => entries.filter((entry) => entry?.enabled).length;

/**
 * The check for more than 0 matters: with nothing enabled and nothing selected, 0 === 0 would
 * otherwise pass as taking all. With 2 enabled, a selection of 3 entries of which 2 are enabled
 * gives true.
 */
const takesAll = (selectedCount: number, count: number) => count > 0 && selectedCount === count;

/** Takes categories or tags, as a list or by name. */
export function hasEnabledOptions(options: Maybe<readonly Switchable[] | Readonly<Record<string, Switchable>>>): boolean {
    return Object.values<Switchable>(options ?? {}).some((option) => option?.enabled);
}

/** A workspace that requires a category must keep one to choose. */
export function isDisablingOrDeletingLastEnabledCategory(policy: Maybe<Policy>, categories: Maybe<PolicyCategories>, selected: readonly Switchable[]): boolean {
    return !!policy?.requiresCategory && takesAll(countEnabled(selected), getEnabledCategoriesCount(categories));
}

export function isDisablingOrDeletingLastEnabledTag(list: Maybe<PolicyTagList>, selected: readonly Switchable[]): boolean {
    return !!list?.required && takesAll(countEnabled(selected), getCountOfEnabledTagsOfList(list.tags));
}

export function isMakingLastRequiredTagListOptional(
    policy: Maybe<Policy>,
    lists: Maybe<PolicyTagLists>,
    selected: ReadonlyArray<Maybe<Pick<PolicyTagList, 'required'>>>,
): boolean {
    // Counts required lists, not enabled tags, so optional lists in the selection change nothing.
    return !!policy?.requiresTag && takesAll(selected.filter((list) => list?.required).length, getCountOfRequiredTagLists(lists));
}
