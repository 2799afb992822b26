import type {PageTable} from '../laterPage';

export const EXPENSE_FLOW_PAGES: PageTable = {};
