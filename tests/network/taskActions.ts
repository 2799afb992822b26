import {CONST} from '@/CONST';
import {DEMO_TASK_IDS, ERRANDS_ROOM_ID} from '../../server/demo/tasks';
import {loadChatActions, reportOf, showChat} from './chatActions';
import type {TestDevice} from './TestDevice';
import {watchNavigation} from './watchNavigation';

/** For `setUpTestWorld`: the actions of chats, of tasks and of the guided set-up. */
export function loadTaskActions() {
    return {
        ...loadChatActions(),
        ...(require('@/libs/actions/Task') as typeof import('@/libs/actions/Task')),
        ...(require('@/libs/model/OnboardingUtils') as typeof import('@/libs/model/OnboardingUtils')),
        tasks: require('@/libs/model/TaskUtils') as typeof import('@/libs/model/TaskUtils'),
    };
}

export type TaskDevice = TestDevice<ReturnType<typeof loadTaskActions>>;

/** Opens the demo's room of tasks and one of them. Gives that task as it is when asked. */
export async function showTask(device: TaskDevice, name: keyof typeof DEMO_TASK_IDS) {
    const reportID = DEMO_TASK_IDS[name];
    watchNavigation(`/r/${reportID}`, device.app.Navigation);
    await showChat(device, ERRANDS_ROOM_ID);
    await showChat(device, reportID);
    return () => reportOf(device, reportID) ?? {reportID};
}

/** Goes through the pages of a new task as far as the assignee. Gives what the confirm button does. */
export function draftTask({actions, app}: TaskDevice, title: string, assignee: {accountID: number; login: string}, chatID?: string): () => void {
    watchNavigation('/home', app.Navigation);
    actions.clearOutTaskInfoAndNavigate(assignee, chatID);
    return () => {
        const {shareDestination, assigneeAccountID, assigneeChatReport} = app.Korund.get(app.KORUNDKEYS.TASK) ?? {};
        const parentReport = actions.tasks.getShareDestinationReport(shareDestination);
        actions.createTaskAndNavigate({parentReport, title, assigneeEmail: assignee.login, assigneeAccountID, assigneeChatReport});
    };
}

export function finishOnboarding({actions}: TaskDevice): void {
    const engagementChoice = CONST.ONBOARDING_CHOICES.CHAT_SPLIT;
    actions.completeOnboarding({engagementChoice, onboardingMessage: actions.getOnboardingMessages().onboardingMessages[engagementChoice]});
}
