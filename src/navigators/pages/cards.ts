import type {PageTable} from '../laterPage';

export const CARD_PAGES: PageTable = {};
