import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {hasDependentTags} from '@/libs/model/PolicyUtils/facts/tags';
import {isAcceptedReport} from '@/libs/model/ReportUtils/facts/states';
import {getCurrency} from '@/libs/model/TransactionUtils/facts/fields';
import {type ExpenseUnderRules, getLatestDay, judgeExpense} from '@/libs/model/ViolationsUtils/facts/judgeExpense';
import {withHoldMark} from '@/libs/model/ViolationsUtils/facts/marks';
import type {Policy, Report, Transaction, TransactionViolations} from '@/types';
import type {RecordStore} from '../RecordStore';
import {canConvert, convert} from './exchangeRates';
import {getStoredAmount} from './moneyReports';

const {COLLECTION} = KORUNDKEYS;

type Rules = Omit<ExpenseUnderRules, 'transaction'>;

export function readRules(store: RecordStore, policy: Policy, report: Report, now: string): Rules {
    const tagLists = store.get(memberKey(COLLECTION.POLICY_TAGS, policy.id)) ?? {};
    return {
        policy,
        tagLists,
        categories: store.get(memberKey(COLLECTION.POLICY_CATEGORIES, policy.id)),
        areTagsDependent: hasDependentTags(policy, tagLists),
        isInvoice: report.type === CONST.REPORT.TYPE.INVOICE,
        today: getLatestDay(Date.parse(`${now.replace(' ', 'T')}Z`)),
        isAccepted: isAcceptedReport(report),
    };
}

/** What an expense does against the rules of its workspace, by the app's own judgement. What that can't judge stays as it was. */
export function findViolations(transaction: Transaction, rules: Rules, before: TransactionViolations): TransactionViolations {
    const {outputCurrency} = rules.policy;
    const paidIn = getCurrency(transaction);
    const isForeign = paidIn !== outputCurrency && canConvert(paidIn, outputCurrency);
    // Limits are in the workspace's currency.
    const compared = isForeign
        ? {...transaction, modifiedAmount: convert(getStoredAmount(transaction), paidIn, outputCurrency), modifiedCurrency: outputCurrency}
        : transaction;
    return judgeExpense({...rules, transaction: compared}, withHoldMark(before, transaction));
}
