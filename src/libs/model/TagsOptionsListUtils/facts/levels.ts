import {CONST} from '@/CONST';
import {insertTagIntoTransactionTagsString} from '@/libs/model/IOURequestUtils/facts/flow';
import {getTagArrayFromName} from '@/libs/model/PolicyUtils/facts/tagNames';
import {getTagList, getTagLists, hasDependentTags} from '@/libs/model/PolicyUtils/facts/tags';
import type {Maybe, Policy, PolicyTag, PolicyTagLists, Transaction} from '@/types';

/** Whether a tag goes with the tags above it, joined as an expense holds them. A filter that is no pattern fits nothing. */
export function matchesParentTags(tag: PolicyTag, parentTags: string): boolean {
    const filter = tag.rules?.parentTagsFilter || tag.parentTagsFilter;
    try {
        return !filter || new RegExp(filter).test(parentTags);
    } catch {
        return false;
    }
}

/** Empty where the expense has no tag on a level. */
function getLevelsAbove(transactionTag: string, level: number): string[] {
    const levels = getTagArrayFromName(transactionTag);
    return Array.from({length: level}, (_, index) => levels[index] ?? '');
}

/** The enabled tags that one level offers to an expense with this tag. */
export function getTagsForLevel(policy: Maybe<Policy>, lists: Maybe<PolicyTagLists>, level: number, transactionTag = ''): PolicyTag[] {
    const enabled = Object.values(getTagList(lists, level).tags ?? {}).filter((tag) => tag.enabled);
    if (level === 0 || !hasDependentTags(policy, lists)) {
        return enabled;
    }
    const parentTags = getLevelsAbove(transactionTag, level).join(CONST.COLON);
    return enabled.filter((tag) => matchesParentTags(tag, parentTags));
}

/** An expense's whole tag once one level is chosen, or cleared by the empty text. Dependent levels below start anew, and one without a choice fills itself. */
export function getTagAfterChoice(policy: Maybe<Policy>, lists: Maybe<PolicyTagLists>, level: number, transactionTag: string, chosen: string): string {
    if (!hasDependentTags(policy, lists)) {
        return insertTagIntoTransactionTagsString(transactionTag, chosen, level, !!policy?.hasMultipleTagLists);
    }
    if (!chosen) {
        return getTagArrayFromName(transactionTag).slice(0, level).join(CONST.COLON);
    }
    const levels = [...getLevelsAbove(transactionTag, level), chosen];
    while (levels.length < getTagLists(lists).length) {
        const [only, ...others] = getTagsForLevel(policy, lists, levels.length, levels.join(CONST.COLON)).filter(
            ({pendingAction}) => pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE,
        );
        if (!only || others.length > 0) {
            break;
        }
        levels.push(only.name);
    }
    return levels.join(CONST.COLON);
}

type TagRowsQuery = {shouldShowTags: boolean; policy: Maybe<Policy>; policyTags: Maybe<PolicyTagLists>; transaction: Maybe<Transaction>};

/** For each level, whether an expense has a row for it. A dependent level waits for the one above. */
export function getTagVisibility({shouldShowTags, policy, policyTags, transaction}: TagRowsQuery): Array<{isTagRequired: boolean; shouldShow: boolean}> {
    const levels = getTagArrayFromName(transaction?.tag ?? '');
    const isDependent = hasDependentTags(policy, policyTags);
    return getTagLists(policyTags).map(({required}, level, lists) => {
        const isWaiting = isDependent && level > 0 && !levels[level - 1];
        const hasChoice = !isWaiting && getTagsForLevel(policy, policyTags, level, transaction?.tag ?? '').length > 0;
        const isTagRequired = !!policy?.requiresTag && (lists.length === 1 || required !== false);
        return {isTagRequired, shouldShow: shouldShowTags && (hasChoice || !!levels[level])};
    });
}
