import type {PageTable} from '../../laterPage';

export const QUICKBOOKS_DESKTOP_PAGES: PageTable = {};
