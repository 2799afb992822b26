import type {PageTable} from '../../laterPage';

export const NETSUITE_PAGES: PageTable = {};
