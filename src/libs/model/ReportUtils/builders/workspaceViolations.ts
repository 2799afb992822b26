import {isEmptyObject} from '@/common/isEmptyObject';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundUpdate, memberKey, setUpdate} from '@/korund';
import {hasDependentTags} from '@/libs/model/PolicyUtils/facts/tags';
import {getViolationsKorundData} from '@/libs/model/ViolationsUtils/builders/violationUpdates';
import type {Maybe, Policy, PolicyCategories, PolicyCategory, PolicyTagLists, Report, ReportTransactionsAndViolations} from '@/types';
import {isInvoiceReport} from '../facts/kinds';

/** A workspace with all that its rules are applied to. */
export type PolicyData = {
    policy: Maybe<Policy>;
    categories: Maybe<PolicyCategories>;
    tags: Maybe<PolicyTagLists>;
    reports: readonly Report[];
    transactionsAndViolations: Maybe<ReportTransactionsAndViolations>;
};

/** By name. Null removes the entry. */
type Changes<Change> = Record<string, Change | null>;

type TagList = PolicyTagLists[string];
type Tag = TagList['tags'][string];
type TagListChange = Partial<Omit<TagList, 'tags'>> & {tags?: Changes<Partial<Tag>>};

function applyChanges<Entry, Change>(
    entries: Maybe<Record<string, Entry>>,
    changes: Changes<Change>,
    apply: (entry: Entry | undefined, change: Change, name: string) => Entry,
): Record<string, Entry> {
    const kept = Object.entries(entries ?? {}).filter(([name]) => changes[name] !== null);
    const changed = Object.entries(changes).flatMap(([name, change]) => (change ? [[name, apply(entries?.[name], change, name)] as const] : []));
    return Object.fromEntries([...kept, ...changed]);
}

function changeTagList(list: TagList | undefined, {tags = {}, ...change}: TagListChange, name: string): TagList {
    const changeTag = (tag: Tag | undefined, fields: Partial<Tag>, tagName: string): Tag => ({name: tagName, enabled: false, ...tag, ...fields});
    return {name, required: false, orderWeight: 0, ...list, ...change, tags: applyChanges(list?.tags, tags, changeTag)};
}

/** Appends to a workspace command's updates the violations that its changes give or take. */
export function pushTransactionViolationsKorundData(
    korundData: {optimisticData?: KorundUpdate[]; failureData?: KorundUpdate[]},
    policyData: PolicyData,
    policyChanges: Partial<Policy> = {},
    categoryChanges: Changes<Partial<PolicyCategory>> = {},
    tagListChanges: Changes<TagListChange> = {},
): void {
    if (!policyData.policy || [policyChanges, categoryChanges, tagListChanges].every(isEmptyObject)) {
        return;
    }
    const policy = {...policyData.policy, ...policyChanges};
    const categories = applyChanges(policyData.categories, categoryChanges, (category, change, name) => ({name, enabled: false, ...category, ...change}));
    const tagLists = applyChanges(policyData.tags, tagListChanges, changeTagList);
    const areTagsDependent = hasDependentTags(policy, tagLists);
    for (const report of policyData.reports.filter((one) => !isInvoiceReport(one))) {
        const {transactions = {}, violations = {}} = policyData.transactionsAndViolations?.[report.reportID] ?? {};
        for (const transaction of Object.values(transactions)) {
            const key = memberKey(KORUNDKEYS.COLLECTION.TRANSACTION_VIOLATIONS, transaction.transactionID);
            const before = violations[key];
            const {korundMethod, value} = getViolationsKorundData(transaction, before ?? [], policy, tagLists, categories, areTagsDependent, false);
            if (korundMethod) {
                korundData.optimisticData?.push({korundMethod, key, value});
                korundData.failureData?.push(setUpdate(key, before ?? null));
            }
        }
    }
}
