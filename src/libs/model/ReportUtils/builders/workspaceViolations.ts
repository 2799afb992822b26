import {isRecord} from '@/common/isRecord';
import {rand64} from '@/common/NumberUtils';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundKey, type KorundUpdate, type MergeInput, memberKey, mergeUpdate} from '@/korund';
import {findExpensesOfCategories, findExpensesOfSettings, findExpensesOfTags, type JudgedExpenses} from '@/libs/model/PolicyUtils/facts/judgingSettings';
import {getSortedTagKeys} from '@/libs/model/PolicyUtils/facts/tags';
import {getPolicy, getPolicyTags} from '@/libs/records/policies';
import type {KorundData, RulesChange} from '@/types';

const {POLICY, POLICY_CATEGORIES, POLICY_TAGS} = KORUNDKEYS.COLLECTION;

const noteChange = (change: RulesChange): KorundUpdate => mergeUpdate(KORUNDKEYS.EXPENSES_TO_JUDGE, {[rand64()]: change});

/**
 * Has expenses judged anew after a workspace's rules have changed, and once more when the server has answered: until then other admins may have
 * changed them too, and the server only tells of expenses about which it has changed its mind. There may be tens of thousands of them, so the lists
 * only say which: the judge goes through them a little later, piece by piece.
 */
export function pushTransactionViolationsKorundData(
    korundData: Partial<Record<'failureData' | 'optimisticData' | 'successData', KorundUpdate[]>>,
    {expected, ...change}: RulesChange,
): void {
    korundData.optimisticData?.push(noteChange({...change, ...(expected && {expected})}));
    korundData.successData?.push(noteChange(change));
    korundData.failureData?.push(noteChange(change));
}

function listWorkspaces(updates: readonly KorundUpdate[]): Set<string> {
    return new Set(
        updates.flatMap(({key}) => {
            const collection = [POLICY, POLICY_CATEGORIES, POLICY_TAGS].find((prefix) => key.startsWith(prefix));
            return collection ? key.slice(collection.length) : [];
        }),
    );
}

function findJudgedExpenses(updates: readonly KorundUpdate[], policyID: string): JudgedExpenses[] {
    // A list of updates has forgotten the types of its values: the key tells which one this is.
    const changesOf = <Value>(record: KorundKey<Value>) =>
        updates.flatMap(({key, value}) => (key === record && isRecord(value) ? (value as MergeInput<Value>) : []));
    const ofTags = changesOf(memberKey(POLICY_TAGS, policyID));
    const found = [
        ...findExpensesOfSettings(...changesOf(memberKey(POLICY, policyID))),
        ...findExpensesOfCategories(...changesOf(memberKey(POLICY_CATEGORIES, policyID))),
        ...(ofTags.length > 0 ? findExpensesOfTags(getSortedTagKeys(getPolicyTags(policyID)), ...ofTags) : []),
    ];
    const areAllJudged = found.some(({categories, rates, tags}) => !categories && !rates && !tags);
    return areAllJudged ? [{}] : found;
}

/** Adds to the data of a write which expenses have to be judged anew, when it changes rules of a workspace. */
export function withExpensesToJudge(korundData: KorundData): KorundData {
    const {optimisticData = [], successData = [], failureData = []} = korundData;
    const lists = {optimisticData: [...optimisticData], successData: [...successData], failureData: [...failureData]};
    // One that is only being made has no expenses yet.
    for (const policyID of [...listWorkspaces(optimisticData)].filter(getPolicy)) {
        for (const expenses of findJudgedExpenses(optimisticData, policyID)) {
            pushTransactionViolationsKorundData(lists, {policyID, ...expenses});
        }
        // A refusal can bring back what other changes have had judged without it.
        for (const expenses of findJudgedExpenses(failureData, policyID)) {
            pushTransactionViolationsKorundData({failureData: lists.failureData}, {policyID, ...expenses});
        }
    }
    return lists.optimisticData.length > optimisticData.length ? {...korundData, ...lists} : korundData;
}
