import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type KorundIndex} from '@/korund';
import {getTagList} from '@/libs/model/PolicyUtils/facts/tags';
import {isInvoiceReport} from '@/libs/model/ReportUtils/facts/kinds';
import {isFinishedReport} from '@/libs/model/ReportUtils/facts/states';
import {getTag} from '@/libs/model/TransactionUtils/facts/fields';
import {getPolicyCategories, getPolicyTags} from '@/libs/records/policies';
import {getReport, getReportsOfPolicy} from '@/libs/records/reports';
import {getReportTransactions} from '@/libs/records/transactions';
import type {Maybe, Report, RulesChange, Transaction} from '@/types';

const {TRANSACTION} = KORUNDKEYS.COLLECTION;

const byCategory = Korund.index(TRANSACTION, (transaction) => transaction.category);
const byRate = Korund.index(TRANSACTION, ({comment}) => comment?.customUnit?.customUnitRateID);
const byTagOfLevel: KorundIndex<Transaction>[] = [];

function getIndexOfLevel(level: number): KorundIndex<Transaction> {
    byTagOfLevel[level] ??= Korund.index(TRANSACTION, (transaction) => getTag(transaction, level) || undefined);
    return byTagOfLevel[level];
}

/** Invoices have no rules to follow, and what is finished stays as it was judged. */
const followsRules = (report: Maybe<Report>) => !isInvoiceReport(report) && !isFinishedReport(report);

/** A colleague may have renamed some of them meanwhile, and their expenses with them. */
function withNewNames<Entry>(names: readonly string[] = [], entries: Readonly<Record<string, Entry>> = {}, getOldName: (entry: Entry) => string): string[] {
    const renamed = names.length > 0 ? Object.entries(entries).filter(([, entry]) => names.includes(getOldName(entry))) : [];
    return [...names, ...renamed.map(([name]) => name)];
}

/** The expenses that a change of rules may concern. */
export function listExpensesOfChange({policyID, categories, tags, rates}: RulesChange): string[] {
    if (!categories && !tags && !rates) {
        const reports = getReportsOfPolicy(policyID).filter(followsRules);
        return reports.flatMap(({reportID}) => getReportTransactions(reportID).map(({transactionID}) => transactionID));
    }
    const level = tags?.level ?? 0;
    const tagNames = withNewNames(tags?.names, getTagList(getPolicyTags(policyID), level).tags, ({previousTagName = ''}) => previousTagName);
    const categoryNames = withNewNames(categories, getPolicyCategories(policyID), ({previousCategoryName = ''}) => previousCategoryName);
    const named = [
        ...categoryNames.flatMap((name) => byCategory.get(name)),
        ...(rates ?? []).flatMap((rateID) => byRate.get(rateID)),
        ...tagNames.flatMap((name) => getIndexOfLevel(level).get(name)),
    ];
    return named.flatMap(({transactionID, reportID}) => {
        const report = getReport(reportID);
        return report?.policyID === policyID && followsRules(report) ? transactionID : [];
    });
}
