import type {Translate} from '@/languages';
import {isLedgerraCard, listCardsInUseOf} from '@/libs/model/CardUtils';
import {getMoneyRequestSpendBreakdown, isUnsettledReport} from '@/libs/model/ReportUtils';
import {getReportsOfPolicy} from '@/libs/records/reports';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {formatList} from '@/libs/text/Localize';
import type {Policy, Report} from '@/types';

/** After a change of currency some reports are still in the former one. */
function sumByCurrency(reports: readonly Report[], policy: Policy): string {
    const sums = new Map<string, number>();
    for (const report of reports) {
        const currency = report.currency ?? policy.outputCurrency;
        sums.set(currency, (sums.get(currency) ?? 0) + getMoneyRequestSpendBreakdown(report).totalDisplaySpend);
    }
    return formatList([...sums].map(([currency, sum]) => convertToDisplayString(sum, currency)));
}

/** What goes with a workspace, and which money and cards that concerns. */
export function describeDeletion(policy: Policy, translate: Translate): string {
    const reports = getReportsOfPolicy(policy.id).filter((report) => isUnsettledReport(report, policy));
    const cards = listCardsInUseOf(policy.id);
    const ledgerraCards = cards.filter(isLedgerraCard).length;
    const bankCards = cards.length - ledgerraCards;
    return [
        translate('workspace.deletion.prompt', {name: policy.name}),
        reports.length > 0 && translate('workspace.deletion.openReports', {count: reports.length, amount: sumByCurrency(reports, policy)}),
        [
            ledgerraCards > 0 && translate('workspace.deletion.ledgerraCards', {count: ledgerraCards}),
            bankCards > 0 && translate('workspace.deletion.bankCards', {count: bankCards}),
        ]
            .filter(Boolean)
            .join(' '),
    ]
        .filter(Boolean)
        .join('\n\n');
}
