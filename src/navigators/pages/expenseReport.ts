import {ReportScreen} from '@/pages/chat';
import {SCREENS} from '@/SCREENS';
import {later, now, type PageTable} from '../laterPage';

const viewPages = () => import('@/pages/expenseReport/view');
const reasonPages = () => import('@/pages/expenseReport/reasons');

export const EXPENSE_REPORT_PAGES: PageTable = {
    [SCREENS.RIGHT_MODAL.EXPENSE_REPORT]: now(ReportScreen),
    [SCREENS.RIGHT_MODAL.SEARCH_MONEY_REQUEST_REPORT]: now(ReportScreen),
    [SCREENS.SEARCH.MONEY_REQUEST_REPORT_HOLD_TRANSACTIONS]: later(async () => (await viewPages()).HoldSelectedPage),
    [SCREENS.SEARCH.MONEY_REQUEST_REPORT_REJECT_TRANSACTIONS]: later(async () => (await viewPages()).RejectSelectedPage),
    [SCREENS.MONEY_REQUEST.HOLD]: later(async () => (await reasonPages()).HoldReasonPage),
    [SCREENS.MONEY_REQUEST.REJECT]: later(async () => (await reasonPages()).RejectReasonPage),
    [SCREENS.REPORT_DETAILS.EXPORT]: later(async () => (await import('@/pages/expenseReport/export')).ReportDetailsExportPage),
    [SCREENS.CHANGE_POLICY_EDUCATIONAL_ROOT]: later(
        async () => (await import('@/pages/expenseReport/training/ChangePolicyEducationalModal')).ChangePolicyEducationalModal,
    ),
};
