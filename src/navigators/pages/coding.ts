import {SCREENS} from '@/SCREENS';
import {later, type PageTable} from '../laterPage';

const taxPages = () => import('@/pages/workspace/taxes');

/** What expenses are sorted by: categories, tags and taxes, and their import. */
export const CODING_PAGES: PageTable = {
    [SCREENS.WORKSPACE.TAXES]: later(taxPages, 'WorkspaceTaxesPage'),
};
