import type {PageTable} from '../laterPage';

export const EXPENSE_REPORT_PAGES: PageTable = {};
