import {SCREENS} from '@/SCREENS';
import {later, type PageTable} from '../laterPage';

const consolePages = () => import('@/pages/debug/console');

export const DEBUG_PAGES: PageTable = {
    [SCREENS.SETTINGS.CONSOLE]: later(consolePages, 'ConsolePage'),
    [SCREENS.SETTINGS.SHARE_LOG]: later(consolePages, 'ShareLogPage'),
};
