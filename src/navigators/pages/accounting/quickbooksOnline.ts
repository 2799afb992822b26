import {SCREENS} from '@/SCREENS';
import {later, type PageTable} from '../../laterPage';

const {ACCOUNTING} = SCREENS.WORKSPACE;

const pages = () => import('@/pages/workspace/accounting/quickbooksOnline');

export const QUICKBOOKS_ONLINE_PAGES: PageTable = {
    [ACCOUNTING.QUICKBOOKS_ONLINE_EXPORT_OUT_OF_POCKET_EXPENSES_ACCOUNT_SELECT]: later(pages, 'QuickbooksOutOfPocketExpenseAccountSelectPage'),
    [ACCOUNTING.QUICKBOOKS_ONLINE_AUTO_SYNC]: later(pages, 'QuickbooksAutoSyncPage'),
};
