import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {hasDependentTags} from '@/libs/model/PolicyUtils/facts/tags';
import {isAcceptedReport} from '@/libs/model/ReportUtils/facts/states';
import {getCategory, getCreatedDay, getCurrency} from '@/libs/model/TransactionUtils/facts/fields';
import {getClaimDay} from '@/libs/model/ViolationsUtils/facts/claimDay';
import {type ExpenseUnderRules, getDayLimit, getLatestDay, judgeExpense} from '@/libs/model/ViolationsUtils/facts/judgeExpense';
import {withHoldMark} from '@/libs/model/ViolationsUtils/facts/marks';
import type {Policy, Report, Transaction, TransactionViolations} from '@/types';
import type {RecordStore} from '../RecordStore';
import {canConvert, convert} from './exchangeRates';
import {getStoredAmount, toStoredAmount} from './moneyReports';

const {COLLECTION} = KORUNDKEYS;

type Rules = Omit<ExpenseUnderRules, 'claimDay' | 'convertedSpend' | 'daySpend' | 'transaction'> & {report: Report; now: number; timezone: string | undefined};

export function readRules(store: RecordStore, policy: Policy, report: Report, time: string): Rules {
    const tagLists = store.get(memberKey(COLLECTION.POLICY_TAGS, policy.id)) ?? {};
    const now = Date.parse(`${time.replace(' ', 'T')}Z`);
    return {
        report,
        policy,
        tagLists,
        categories: store.get(memberKey(COLLECTION.POLICY_CATEGORIES, policy.id)),
        areTagsDependent: hasDependentTags(policy, tagLists),
        isInvoice: report.type === CONST.REPORT.TYPE.INVOICE,
        now,
        timezone: store.getDetails(report.ownerAccountID ?? 0).timezone?.selected,
        today: getLatestDay(now),
        isAccepted: isAcceptedReport(report),
    };
}

/** What was spent, in the currency of the workspace's limits. Nothing without an exchange rate. */
export function getSpend({policy: {outputCurrency}, report}: Rules, transaction: Transaction): number | undefined {
    const paidIn = getCurrency(transaction);
    return canConvert(paidIn, outputCurrency) ? convert(toStoredAmount(report, getStoredAmount(transaction)), paidIn, outputCurrency) : undefined;
}

/** What its owner has spent on its category that day, on whichever reports of the workspace. Nothing where there is no limit for that. */
function getDaySpend(store: RecordStore, rules: Rules, transaction: Transaction): number | undefined {
    const [category, day] = [getCategory(transaction), getCreatedDay(transaction)];
    const ownerID = store.getTransactionOwner(transaction.transactionID);
    if (getDayLimit(rules.categories?.[category]) === undefined || !ownerID) {
        return undefined;
    }
    return store
        .listTransactionsOfOwnerNaming(ownerID, day)
        .flatMap((transactionID) => store.getTransaction(transactionID) ?? [])
        .filter((one) => getCategory(one) === category && getCreatedDay(one) === day && store.getReport(one.reportID ?? '')?.policyID === rules.policy.id)
        .reduce((sum, one) => sum + (getSpend(rules, one) ?? 0), 0);
}

export function hasDayLimits(store: RecordStore, policyID: string): boolean {
    return Object.values(store.get(memberKey(COLLECTION.POLICY_CATEGORIES, policyID)) ?? {}).some((category) => getDayLimit(category) !== undefined);
}

/** What an expense does against the rules of its workspace, by the app's own judgement. What that can't judge stays as it was. */
export function findViolations(store: RecordStore, transaction: Transaction, rules: Rules, before: TransactionViolations): TransactionViolations {
    const {report, now, timezone, ...given} = rules;
    return judgeExpense(
        {
            ...given,
            transaction,
            claimDay: getClaimDay(report, transaction, timezone, now),
            convertedSpend: getSpend(rules, transaction),
            daySpend: getDaySpend(store, rules, transaction),
        },
        withHoldMark(before, transaction),
    );
}
