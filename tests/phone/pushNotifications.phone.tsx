/*
 * Loads the push module as a closed app does when a notification wakes it, and checks that the
 * notification is kept until a listener comes.
 */
import {registerTaskAsync} from 'expo-notifications';
import {defineTask} from 'expo-task-manager';
import {AppState} from 'react-native';

jest.mock('@/CONFIG', () => {
    const {CONFIG} = jest.requireActual<typeof import('@/CONFIG')>('@/CONFIG');
    return {CONFIG: {...CONFIG, PUSH_SERVICE: {URL: 'https://push.example.com/', APP_KEY: 'key'}}};
});
jest.mock('expo-task-manager', () => ({defineTask: jest.fn()}));
jest.mock('expo-notifications', () => ({
    registerTaskAsync: jest.fn(async () => null),
    addNotificationReceivedListener: () => ({remove: () => {}}),
    addNotificationResponseReceivedListener: () => ({remove: () => {}}),
}));

test('a notification that starts the closed app waits until somebody listens', async () => {
    // Set before the module is required below, since loading it already defines the task.
    AppState.currentState = 'background';
    const {PushService} = require('@/platform/pushNotifications') as typeof import('@/platform/pushNotifications');
    const [name, task] = jest.mocked(defineTask).mock.calls[0] ?? [];
    expect(registerTaskAsync).toHaveBeenCalledWith(name);

    const isDone = task?.({data: {data: {payload: 'news'}}, error: null, executionInfo: {eventId: '1', taskName: String(name)}});
    const received: unknown[] = [];
    // Gives the task a turn while nobody listens. Were the listener added first, the test would
    // pass without any waiting in the app.
    await new Promise(setImmediate);
    PushService.listen('notificationReceived', async ({extras}) => void received.push(extras?.payload));
    // The task must also end once the listener has been served.
    await isDone;
    expect(received).toEqual(['news']);
});
