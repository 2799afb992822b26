import {BaseSidebarScreen, ReportScreen} from '@/pages/chat';
import {SCREENS} from '@/SCREENS';
import {later, now, type PageTable} from '../laterPage';

export const CHAT_PAGES: PageTable = {
    [SCREENS.HOME]: now(BaseSidebarScreen),
    [SCREENS.REPORT]: now(ReportScreen),
    [SCREENS.RIGHT_MODAL.SEARCH_REPORT]: now(ReportScreen),
    [SCREENS.NEW_CHAT.ROOT]: later(async () => (await import('@/pages/chat/newChat/NewChatSelectorPage')).NewChatSelectorPage),
    [SCREENS.NEW_CHAT.CONFIRM]: later(async () => (await import('@/pages/chat/newChat/NewChatConfirmPage')).NewChatConfirmPage),
};
