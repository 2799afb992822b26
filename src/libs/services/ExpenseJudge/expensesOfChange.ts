import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type KorundIndex} from '@/korund';
import {isInvoiceReport} from '@/libs/model/ReportUtils/facts/kinds';
import {isFinishedReport} from '@/libs/model/ReportUtils/facts/states';
import {getTag} from '@/libs/model/TransactionUtils/facts/fields';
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

/** The expenses that a change of rules may concern. */
export function listExpensesOfChange({policyID, categories, tags, rates}: RulesChange): string[] {
    if (!categories && !tags && !rates) {
        const reports = getReportsOfPolicy(policyID).filter(followsRules);
        return reports.flatMap(({reportID}) => getReportTransactions(reportID).map(({transactionID}) => transactionID));
    }
    const named = [
        ...(categories ?? []).flatMap((name) => byCategory.get(name)),
        ...(rates ?? []).flatMap((rateID) => byRate.get(rateID)),
        ...(tags?.names ?? []).flatMap((name) => getIndexOfLevel(tags?.level ?? 0).get(name)),
    ];
    return named.flatMap(({transactionID, reportID}) => {
        const report = getReport(reportID);
        return report?.policyID === policyID && followsRules(report) ? transactionID : [];
    });
}
