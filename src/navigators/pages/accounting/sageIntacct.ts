import type {PageTable} from '../../laterPage';

export const SAGE_INTACCT_PAGES: PageTable = {};
