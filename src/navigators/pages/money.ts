import type {PageTable} from '../laterPage';

export const MONEY_PAGES: PageTable = {};
