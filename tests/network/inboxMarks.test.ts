import {CONST} from '@/CONST';
import type {ReportAction} from '@/types';
import {edit, findAction, react, remove, reportOf, say} from './chatActions';
import type {TestDevice} from './TestDevice';
import {draftTask, loadTaskActions} from './taskActions';
import {setUpTestWorld} from './testWorld';

// What makes a chat bold, gives it a dot, counts on the app's icon and rings.

const load = () => ({...loadTaskActions(), sight: require('./inboxSight') as typeof import('./inboxSight')});
type Device = TestDevice<ReturnType<typeof load>>;
type Scene = {maya: Device; priya: Device; laptop: Device; chatID: string};
type Act = (scene: Scene) => unknown;

const world = setUpTestWorld(load);
const {ALWAYS, DAILY, MUTE} = CONST.REPORT.NOTIFICATION_PREFERENCE;
const MENTION = 'Look, @priya@example.com';

const write =
    (words = 'Hello'): Act =>
    ({maya, chatID}) =>
        say(maya, chatID, words);

const prefer =
    (preference: typeof DAILY | typeof MUTE): Act =>
    ({priya, chatID}) =>
        priya.actions.updateNotificationPreference(chatID, ALWAYS, preference, undefined, undefined);

const onMessage =
    (words: string, act: (scene: Scene, action: ReportAction) => unknown): Act =>
    (scene) =>
        act(scene, findAction(scene.maya, scene.chatID, words));

const editTo = (words: string) => (scene: Scene, action: ReportAction) => edit(scene.maya, scene.chatID, action, words);
const deleteIt = ({maya, chatID}: Scene, action: ReportAction) => remove(maya, chatID, action);
const readOnLaptop: Act = ({laptop, chatID}) => laptop.actions.readNewestAction(chatID);

/** Maya acts, unless it says otherwise. Priya has read the chat's first message. */
const CASES: [what: string, acts: Act[], forPriya: string, forMaya?: string][] = [
    ['a message', [write()], 'bold counted rings'],
    ['a mention', [write(MENTION)], 'bold green counted rings'],
    ['a message, while muted', [prefer(MUTE), write()], ''],
    ['a mention, while muted', [prefer(MUTE), write(MENTION)], 'green'],
    ['a message, while she hears daily', [prefer(DAILY), write()], 'bold counted'],
    ['a message that is deleted before she reads it', [write(), onMessage('Hello', deleteIt)], 'rings'],
    ['a mention that is deleted before she reads it', [write(MENTION), onMessage('Look', deleteIt)], 'rings'],
    ['a mention that is taken back', [write(MENTION), onMessage('Look', editTo('Look'))], 'bold counted rings'],
    ['a message that she reads on another device', [write(), readOnLaptop], 'rings'],
    ['a mention that she reads on another device', [write(MENTION), readOnLaptop], 'rings'],
    ['a message that she has read and that is changed', [onMessage('Begin', editTo('Begun'))], ''],
    ['a reaction', [onMessage('Begin', ({maya, chatID}, action) => react(maya, chatID, action, '👍'))], ''],
    ['a new name', [({maya, chatID}) => maya.actions.updateChatName(chatID, 'Lunch', CONST.REPORT.CHAT_TYPE.GROUP)], ''],
    [
        'a task for her',
        [({maya, priya, chatID}) => draftTask(maya, 'Call', {accountID: priya.accountID, login: 'priya@example.com'}, chatID)()],
        'bold green counted rings',
    ],
    ['her answer', [write(), ({priya, chatID}) => say(priya, chatID, 'Yes')], 'rings', 'bold counted rings'],
    ['her mark that it is unread', [({priya, chatID}) => priya.actions.markCommentAsUnread(chatID)], 'bold counted'],
    ['her removal', [({maya, priya, chatID}) => maya.actions.removeFromRoom(chatID, [priya.accountID])], 'no row'],
    ['her leaving', [({priya, chatID}) => priya.actions.leaveChat(reportOf(priya, chatID) ?? {reportID: chatID})], 'no row', 'bold counted'],
];

test('who is told of what happens in a chat, and how', async () => {
    const devices = [await world.signIn('priya'), await world.signIn('priya'), await world.signIn('maya')] as const;
    const [priya, laptop, maya] = devices;
    const rung = new Map(devices.map((device) => [device, new Set<string>()]));
    for (const device of devices) {
        device.app.registerNetworkHandlers({
            showReportActionNotification(reportID, action) {
                if (device.actions.shouldShowReportActionNotification(reportID, action)) {
                    rung.get(device)?.add(reportID);
                }
            },
        });
    }
    for (const [what] of CASES) {
        maya.actions.navigateToAndOpenReport(['priya@example.com', 'tomas@example.com'], false, what, undefined, undefined, undefined, true);
    }
    await world.settle();
    const chats = CASES.map(([what, acts]) => ({what, acts, chatID: world.findReport(maya, ({reportName}) => reportName === what).reportID}));
    for (const {chatID} of chats) {
        say(maya, chatID, 'Begin');
    }
    await world.settle();
    for (const {chatID} of chats) {
        priya.actions.readNewestAction(chatID);
    }
    await world.settle();
    for (const reportIDs of rung.values()) {
        reportIDs.clear();
    }
    for (const turn of [0, 1]) {
        for (const {acts, chatID} of chats) {
            await acts[turn]?.({maya, priya, laptop, chatID});
        }
        await world.settle();
    }
    const readMarks = (device: Device, chatID: string) => [...device.actions.sight.readMarks(chatID), ...(rung.get(device)?.has(chatID) ? ['rings'] : [])];
    const seen = chats.map(({what, chatID}) => [what, devices.map((device) => readMarks(device, chatID).join(' '))]);
    expect(seen).toEqual(CASES.map(([what, , forPriya, forMaya = '']) => [what, [forPriya, forPriya, forMaya]]));
});
