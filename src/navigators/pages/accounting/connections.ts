/*
 * Ties the general accounting screens of a workspace, the entry page and card reconciliation, to
 * pages that are fetched together on demand.
 */
import {SCREENS} from '@/SCREENS';
import {later, type PageTable} from '../../laterPage';

const {ACCOUNTING} = SCREENS.WORKSPACE;

const pages = () => import('@/pages/workspace/accounting');

export const CONNECTION_PAGES = {
    [ACCOUNTING.ROOT]: later(pages, 'PolicyAccountingPageWrapper'),
    [ACCOUNTING.CARD_RECONCILIATION]: later(pages, 'CardReconciliationPage'),
    [ACCOUNTING.RECONCILIATION_ACCOUNT_SETTINGS]: later(pages, 'ReconciliationAccountSettingsPage'),
} satisfies PageTable;
