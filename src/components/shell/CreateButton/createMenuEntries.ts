import type {PopoverMenuItem} from '@/components/kit/menus/PopoverMenu';
import type {PlainTranslationKey} from '@/languages';
import {clearOutTaskInfoAndNavigate} from '@/libs/actions/Task';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';

export type CreateMenuEntry = {
    icon: PopoverMenuItem['icon'];
    text: PlainTranslationKey;
    /** Runs inside a computation, so it may look records up. Without it the entry is always there. */
    isOffered?: () => boolean;
    /** A visitor without an account is asked to sign in instead. */
    start: () => void;
};

/** What the create button offers, from top to bottom. */
export const CREATE_MENU_ENTRIES: readonly CreateMenuEntry[] = [
    {icon: 'ChatBubble', text: 'sidebarScreen.fabNewChat', start: () => Navigation.navigate(ROUTES.NEW)},
    {icon: 'Task', text: 'newTaskPage.assignTask', start: () => clearOutTaskInfoAndNavigate()},
];
