import type {PageTable} from '../laterPage';

export const TRAVEL_PAGES: PageTable = {};
