/*
 * Checks the way of a push notification from the raw payload to the store, the screen and the list
 * of shown notifications. A fake service stands in for the phone: it keeps the listeners that the
 * app registers, and the tests call these as the phone would. The store is cleared before each
 * test, then gets the last applied update and the id of the person.
 */
import {gzipSync} from 'node:zlib';
import {CONST} from '@/CONST';
import {gunzip} from '@/common/gunzip';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, mergeUpdate} from '@/korund';
import {Navigation} from '@/libs/Navigation';
import {registerNetworkHandlers} from '@/libs/network';
import {readOnce} from '@/libs/records/readOnce';
import {type PushEvent, type PushListener, type PushNotification, PushService} from '@/platform/pushNotifications';
import {aComment, anExpense, anExpenseAction, anExpenseReport, aThread, signInWith} from '../../../../tests/builders';
import {watchNavigation} from '../../../../tests/network/watchNavigation';
import {readNewestAction} from '../Report/readState';
import {startPushNotifications} from '.';
import {shouldShowPushNotification} from './foregroundNotifications';
import {parsePushNotificationPayload} from './parsePayload';

/** The push service as a phone has it, without a phone. */
const service: typeof PushService & {namedUser?: string; shown: PushNotification[]; listeners: Map<PushEvent, PushListener>} = {
    isAvailable: true,
    shown: [],
    listeners: new Map(),
    // One listener for each event: a second one for the same event takes the place of the first.
    listen: (event, listener) => service.listeners.set(event, listener),
    stopListening: () => service.listeners.clear(),
    setForegroundDisplayRule: () => {},
    unpack: gunzip,
    getNamedUser: async () => service.namedUser,
    identify: async (namedUser) => {
        service.namedUser = namedUser;
    },
    resetNamedUser: async () => {
        service.namedUser = undefined;
    },
    requestPermission: async () => true,
    getShownNotifications: async () => service.shown,
    clearNotification: async (id) => {
        service.shown = service.shown.filter(({notificationId}) => notificationId !== id);
    },
    clearNotifications: async () => {
        service.shown = [];
    },
};
const reportKey = memberKey(KORUNDKEYS.COLLECTION.REPORT, '1');
/**
 * Update 11 follows 10, the number that each test starts with, so this payload can be applied
 * directly. The reportID is a number here, though the store key is built from a string.
 */
const payload = {type: 'reportComment', reportID: 1, lastUpdateID: 11, previousUpdateID: 10, korundData: [mergeUpdate(reportKey, {reportName: 'New'})]};
const packed = gzipSync(JSON.stringify(payload)).toString('base64');

beforeAll(async () => {
    // Has to come before the start, so that the app registers with the fake. The functions go on
    // reading and writing "service" itself, which is why the tests look there and not at
    // PushService.
    Object.assign(PushService, service);
    Korund.init({keys: KORUNDKEYS});
    startPushNotifications();
});

beforeEach(async () => {
    await Korund.clear();
    await Korund.set(KORUNDKEYS.KORUND_UPDATES_LAST_UPDATE_ID_APPLIED_TO_CLIENT, 10);
    await Korund.set(KORUNDKEYS.NVP_PRIVATE_PUSH_NOTIFICATION_ID, 'person-1');
});

/**
 * Gives undefined when nobody listens to the event, so awaiting it then passes without any effect.
 */
const receive = (event: PushEvent, content: unknown) => service.listeners.get(event)?.({extras: {payload: content}});

test.each<[string, unknown, unknown]>([
    ['a record', payload, payload],
    ['packed JSON', packed, payload],
    ['plain JSON', JSON.stringify(payload), payload],
    ['base64 that is not packed', btoa(JSON.stringify(payload)), undefined],
    ['nonsense', '%%%', undefined],
    ['nothing', undefined, undefined],
])('reads %s', (_name, content, expected) => {
    expect(parsePushNotificationPayload(content)).toEqual(expected);
});

test('the device belongs to whoever is signed in', async () => {
    // The name comes from the id that was stored before the test.
    expect(service.namedUser).toBe('person-1');
    service.shown = [{notificationId: 'a'}];
    await Korund.set(KORUNDKEYS.NVP_PRIVATE_PUSH_NOTIFICATION_ID, null);
    // Signing out takes away the name, the listeners and the notifications still on display.
    expect([service.namedUser, service.listeners.size, service.shown]).toEqual([undefined, 0, []]);
});

test.each<[string, unknown, string | undefined]>([
    ['that follows is applied', packed, 'New'],
    ['without the number before is not', {...payload, previousUpdateID: 0}, undefined],
    ['of an unknown type is not', {...payload, type: 'somethingNew'}, undefined],
])('a notification %s', async (_name, content, reportName) => {
    // The device is at update 10. The packed payload names 10 as the one before it and is applied;
    // the one that names 0 leaves the report without its new name.
    await receive('notificationReceived', content);
    expect((await readOnce(reportKey))?.reportName).toBe(reportName);
});

test.each([
    ['the inbox', '/home', [], 'r/1?backTo=%2Fhome'],
    ['another report', '/r/2', ['back'], 'r/1?backTo=%2Fhome'],
    ['the same report', '/r/1', [], 'r/1'],
])('a tap opens the report from %s', async (_name, start, steps, expected) => {
    const navigation = watchNavigation(start);
    const taken = navigation.steps;
    // Going back also moves the path to /home. That is why the tap from another report leads back
    // to /home and not to /r/2.
    jest.spyOn(Navigation, 'goBack').mockImplementation(() => {
        taken.push('back');
        navigation.path = '/home';
    });
    await receive('notificationSelected', payload);
    // Lets the work that the listener has left running finish before the steps are compared.
    await new Promise(setImmediate);
    expect(taken).toEqual([...steps, expected]);
    expect(await readOnce(KORUNDKEYS.LAST_VISITED_PATH)).toBe('r/1');
});

test('a tap on what was said about the only expense of a report leads there on the page of the report', async () => {
    const report = anExpenseReport({reportID: '5'});
    // Report 1 is the thread below the only expense of report 5. The comment 7 was written in the
    // thread, yet the path expected is r/5/7.
    const action = anExpenseAction(anExpense(report), {childReportID: '1'});
    await signInWith({reports: [report, aThread(report, action, {reportID: '1'})], actions: {5: [action]}});
    await Korund.set(KORUNDKEYS.NVP_PRIVATE_PUSH_NOTIFICATION_ID, 'person-1');
    const {steps} = watchNavigation('/home');
    await receive('notificationSelected', {
        ...payload,
        korundData: [mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.REPORT_ACTIONS, '1'), {7: aComment('Hi', {reportActionID: '7'})})],
    });
    await new Promise(setImmediate);
    expect(steps).toEqual(['r/5/7?backTo=%2Fhome']);
});

test('in the open app, the rule for messages decides; expenses always show', () => {
    const created = (time: string) => ({reportActionID: time, actionName: CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT, created: time});
    const korundData = [mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.REPORT_ACTIONS, '1'), {1: created('2026-01-01'), 2: created('2026-01-02')})];
    const rule = jest.fn(() => false);
    registerNetworkHandlers({shouldShowReportActionNotification: rule});
    expect(shouldShowPushNotification({extras: {payload: {...payload, korundData}}})).toBe(false);
    // Of the two comments, the rule is asked about the newer one, created on 2026-01-02.
    expect(rule).toHaveBeenCalledWith('1', created('2026-01-02'), true);
    // The rule still says no here, so the notification shows because of its type. One without a
    // payload shows as well.
    expect(shouldShowPushNotification({extras: {payload: {...payload, type: 'transaction'}}})).toBe(true);
    expect(shouldShowPushNotification({})).toBe(true);
});

test('reading a report clears its notifications and no others', async () => {
    // The first belongs to report 1, the second to report 2. The third is also of report 1 but has
    // no id to clear it by, so it stays and appears as undefined below.
    service.shown = [{notificationId: 'a', extras: {payload}}, {notificationId: 'b', extras: {payload: {...payload, reportID: '2'}}}, {extras: {payload}}];
    readNewestAction('1');
    await new Promise(setImmediate);
    expect(service.shown.map(({notificationId}) => notificationId)).toEqual(['b', undefined]);
});
