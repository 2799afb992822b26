/*
 * Registers the search page, imported on demand as an awaited property.
 */
import {SCREENS} from '@/SCREENS';
import {later, type PageTable} from '../laterPage';

export const SEARCH_PAGES: PageTable = {
    [SCREENS.SEARCH.ROOT]: later(async () => (await import('@/pages/search')).SearchPage),
};
