import type {PageTable} from '../../laterPage';

export const XERO_PAGES: PageTable = {};
