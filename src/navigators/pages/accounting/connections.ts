import type {PageTable} from '../../laterPage';

export const CONNECTION_PAGES: PageTable = {};
