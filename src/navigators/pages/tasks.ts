import {SCREENS} from '@/SCREENS';
import {later, type PageTable} from '../laterPage';

const loadPages = () => import('@/pages/tasks');

export const TASK_PAGES: PageTable = {
    [SCREENS.NEW_TASK.ROOT]: later(async () => (await loadPages()).NewTaskPage),
    [SCREENS.NEW_TASK.DETAILS]: later(async () => (await loadPages()).NewTaskDetailsPage),
    [SCREENS.NEW_TASK.TITLE]: later(async () => (await loadPages()).NewTaskTitlePage),
    [SCREENS.NEW_TASK.DESCRIPTION]: later(async () => (await loadPages()).NewTaskDescriptionPage),
    [SCREENS.NEW_TASK.ASSIGNEE_SELECTOR]: later(async () => (await loadPages()).NewTaskAssigneePage),
    [SCREENS.NEW_TASK.SHARE_DESTINATION_SELECTOR]: later(async () => (await loadPages()).TaskShareDestinationSelectorModal),
    [SCREENS.TASK.TITLE]: later(async () => (await loadPages()).TaskTitlePage),
    [SCREENS.TASK.ASSIGNEE]: later(async () => (await loadPages()).TaskAssigneePage),
};
