/*
 * Works out which tag violations an expense has by holding its tag against the tag lists of the
 * workspace, and returns the list of violations without changing the one passed in. With a single
 * list, a violation is added or taken out as needed. With several lists, the old tag violations
 * are stripped first and judged afresh, in one way for dependent levels and in another for
 * independent ones. Violations of other kinds pass through untouched.
 */
import {CONST} from '@/CONST';
import {getTagArrayFromName} from '@/libs/model/PolicyUtils/facts/tagNames';
import {getSortedTagKeys, isDefaultTagName} from '@/libs/model/PolicyUtils/facts/tags';
import {getTag} from '@/libs/model/TransactionUtils/facts/fields';
import type {PolicyTagLists, Transaction, TransactionViolation, TransactionViolationData, TransactionViolations, ViolationName} from '@/types';

const {ALL_TAG_LEVELS_REQUIRED, MISSING_TAG, SOME_TAG_LEVELS_REQUIRED, TAG_OUT_OF_POLICY} = CONST.VIOLATIONS;

export const TAG_VIOLATIONS: readonly ViolationName[] = [ALL_TAG_LEVELS_REQUIRED, MISSING_TAG, SOME_TAG_LEVELS_REQUIRED, TAG_OUT_OF_POLICY];

/**
 * Without data the key is left out altogether, while an empty object is kept as data.
 */
export function buildViolation(name: ViolationName, data?: TransactionViolationData): TransactionViolation {
    return {name, type: CONST.VIOLATION_TYPES.VIOLATION, ...(data && {data})};
}

export function withoutViolations(violations: TransactionViolations, names: readonly ViolationName[]): TransactionViolations {
    return violations.filter(({name}) => !names.includes(name));
}

export function getTagViolationsForSingleLevelTags(
    transaction: Transaction,
    violations: TransactionViolations,
    policyRequiresTags: boolean,
    tagLists: PolicyTagLists,
): TransactionViolations {
    const [listName = ''] = Object.keys(tagLists);
    const tag = getTag(transaction);
    // The tag is looked up by its key in the first list, and a disabled tag counts the same as an
    // unknown one.
    if (tagLists[listName]?.tags?.[tag]?.enabled) {
        return withoutViolations(violations, [MISSING_TAG, TAG_OUT_OF_POLICY]);
    }
    const name = tag ? TAG_OUT_OF_POLICY : MISSING_TAG;
    // A tag that is not enabled is reported even where tags are optional; a missing one only where
    // they are required. A violation already there is not added twice.
    const isNew = (!!tag || policyRequiresTags) && !violations.some((violation) => violation.name === name);
    return isNew ? [...violations, buildViolation(name, isDefaultTagName(listName) ? {} : {tagName: listName})] : [...violations];
}

export function getTagViolationsForDependentTags(tagLists: PolicyTagLists, violations: TransactionViolations, tag: string): TransactionViolations {
    const lists = Object.values(tagLists);
    if (!tag) {
        return [...violations, ...lists.map(({name}) => buildViolation(MISSING_TAG, {tagName: name}))];
    }
    const levels = getTagArrayFromName(tag);
    // With three lists, a tag of two levels fails by its length, and one with an empty middle
    // level fails by the second check.
    return levels.length === lists.length && levels.every(Boolean) ? violations : [...violations, buildViolation(ALL_TAG_LEVELS_REQUIRED, {})];
}

export function getTagViolationForIndependentTags(
    tagLists: PolicyTagLists,
    violations: TransactionViolations,
    transaction: Transaction,
): TransactionViolations {
    const keys = getSortedTagKeys(tagLists);
    const levels = getTagArrayFromName(getTag(transaction));
    // A list counts as required unless it says otherwise. The indexes follow the sorted keys: with
    // the second of three levels empty, the result is [1].
    const errorIndexes = keys.flatMap((key, index) => ((tagLists[key]?.required ?? true) && !levels[index] ? [index] : []));
    if (errorIndexes.length > 0) {
        return [...violations, buildViolation(SOME_TAG_LEVELS_REQUIRED, {errorIndexes})];
    }
    // Empty optional levels are skipped here, and the first list whose enabled tags lack the
    // chosen name is the one reported.
    const tagName = keys.find(
        (key, index) => levels[index] && !Object.values(tagLists[key]?.tags ?? {}).some(({name, enabled}) => enabled && name === levels[index]),
    );
    return tagName === undefined ? violations : [...violations, buildViolation(TAG_OUT_OF_POLICY, {tagName})];
}

export function getTagViolationsForMultiLevelTags(
    transaction: Transaction,
    violations: TransactionViolations,
    tagLists: PolicyTagLists,
    areTagsDependent: boolean,
): TransactionViolations {
    // Both branches only append, so leftovers from an earlier judgement would pile up without
    // this.
    const others = withoutViolations(violations, TAG_VIOLATIONS);
    return areTagsDependent
        ? getTagViolationsForDependentTags(tagLists, others, getTag(transaction))
        : getTagViolationForIndependentTags(tagLists, others, transaction);
}
