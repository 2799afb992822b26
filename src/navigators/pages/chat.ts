import {BaseSidebarScreen, ReportPage} from '@/pages/chat';
import {SCREENS} from '@/SCREENS';
import {now, type PageTable} from '../laterPage';

export const CHAT_PAGES: PageTable = {
    [SCREENS.HOME]: now(BaseSidebarScreen),
    [SCREENS.REPORT]: now(ReportPage),
};
