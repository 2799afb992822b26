import {createLateModule, useLateModule} from '@/hooks/react/useLateModule';
import {isInvoiceReport, isMoneyRequestReport} from '@/libs/model/ReportUtils';
import type {Report} from '@/types';

const moneyReportView = createLateModule(() => import('@/pages/expenseReport/view'));

/** The header of an expense report, a debt or an invoice, and its table unless it is shown as its one expense. */
export function useMoneyReportView(report: Report | undefined, isOneExpense: boolean) {
    const isMoneyReport = isMoneyRequestReport(report) || isInvoiceReport(report);
    const view = useLateModule(moneyReportView, isMoneyReport);
    return {
        isWaiting: isMoneyReport && !view,
        Header: isMoneyReport ? view?.ReportViewHeader : undefined,
        List: isMoneyReport && !isOneExpense ? view?.MoneyRequestReportActionsList : undefined,
    };
}
