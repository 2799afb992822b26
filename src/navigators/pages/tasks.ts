/*
 * Maps the screens for creating a task and for editing its title or assignee to their pages, which
 * all come from one module.
 */
import {SCREENS} from '@/SCREENS';
import {later, type PageTable} from '../laterPage';

/**
 * Repeated calls give the same module, since `import()` loads a module once.
 */
const loadPages = () => import('@/pages/tasks');

/**
 * `satisfies` checks the entries but keeps the exact keys in the type.
 */
export const TASK_PAGES = {
    [SCREENS.NEW_TASK.ROOT]: later(loadPages, 'NewTaskPage'),
    [SCREENS.NEW_TASK.DETAILS]: later(loadPages, 'NewTaskDetailsPage'),
    [SCREENS.NEW_TASK.TITLE]: later(loadPages, 'NewTaskTitlePage'),
    [SCREENS.NEW_TASK.DESCRIPTION]: later(loadPages, 'NewTaskDescriptionPage'),
    [SCREENS.NEW_TASK.ASSIGNEE_SELECTOR]: later(loadPages, 'NewTaskAssigneePage'),
    [SCREENS.NEW_TASK.SHARE_DESTINATION_SELECTOR]: later(loadPages, 'TaskShareDestinationSelectorModal'),
    [SCREENS.TASK.TITLE]: later(loadPages, 'TaskTitlePage'),
    [SCREENS.TASK.ASSIGNEE]: later(loadPages, 'TaskAssigneePage'),
} satisfies PageTable;
