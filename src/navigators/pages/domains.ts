import type {PageTable} from '../laterPage';

export const DOMAIN_PAGES: PageTable = {};
