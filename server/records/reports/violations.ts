import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {hasDependentTags} from '@/libs/model/PolicyUtils/facts/tags';
import {isDecidedReport} from '@/libs/model/ReportUtils/facts/states';
import {type ExpenseUnderRules, getLatestDay, judgeExpense} from '@/libs/model/ViolationsUtils/facts/judgeExpense';
import {withHoldMark} from '@/libs/model/ViolationsUtils/facts/marks';
import type {Policy, Report, Transaction, TransactionViolations} from '@/types';
import type {RecordStore} from '../RecordStore';

const {COLLECTION} = KORUNDKEYS;

type Rules = Omit<ExpenseUnderRules, 'transaction'> & {isDecided: boolean};

export function readRules(store: RecordStore, policy: Policy, report: Report, now: string): Rules {
    const tagLists = store.get(memberKey(COLLECTION.POLICY_TAGS, policy.id)) ?? {};
    return {
        policy,
        tagLists,
        categories: store.get(memberKey(COLLECTION.POLICY_CATEGORIES, policy.id)),
        areTagsDependent: hasDependentTags(policy, tagLists),
        isInvoice: report.type === CONST.REPORT.TYPE.INVOICE,
        isDecided: isDecidedReport(report),
        today: getLatestDay(Date.parse(`${now.replace(' ', 'T')}Z`)),
    };
}

/**
 * What an expense does against the rules of its workspace, by the app's own judgement. What that can't judge stays as it was. Rules that came after
 * the approval hold nothing against it.
 */
export function findViolations(transaction: Transaction, {isDecided, ...rules}: Rules, before: TransactionViolations): TransactionViolations {
    const marked = withHoldMark(before, transaction);
    const found = judgeExpense({...rules, transaction}, marked);
    return isDecided ? found.filter(({name}) => marked.some((violation) => violation.name === name)) : found;
}
