/*
 * Runs one long conversation between the phone and a second client, and compares the phone's bold
 * rows, dots and unread line after the steps. The talk functions run in a fixed order in one
 * session and leave the phone in the inbox for the next. Messages sent from the phone are awaited
 * on the server, and messages from the other side are watched for on the screen. The first chat's
 * ID is passed on to the task at the end, which is created in that chat.
 */
import {isDeepStrictEqual} from 'node:util';
import {StyleSheet, TextInput} from 'react-native';
import type {TestInstance} from 'test-renderer';
import {CONFIG} from '@/CONFIG';
import {TYPE} from '@/libs/network/Pusher';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getTopmostReportID} from '@/libs/records/place';
import {RealTimeClient} from '@/platform/realTimeClient';
import {FontUtils} from '@/styles';
import {getReportChannelName} from '../../server/channel/names';
import {findValue, type TestClient} from '../../server/testing/TestClient';
import {readText} from './Phone';
import {setUpPhoneApp} from './phoneApp';

const {phone, signIn, signInElsewhere} = setUpPhoneApp();

// The toolkit's stand-in for the field lacks it.
Object.assign(TextInput.prototype, {setSelection: () => {}});

const LEO = 'leo@example.com';
const [CHAT, GROUP, ROOM] = ['Tomas Okafor', 'Leo, Priya, Tomas', '#paper'];
const TASK = 'Order the samples';

/** Leo has the phone. Tomas speaks to the server from elsewhere. */
let tomas: TestClient;
/**
 * Wrapping the request in during and checking for 200 makes a refused request fail here, not later
 * as a missing sign.
 */
const asTomas: TestClient['send'] = async (...request) => {
    const answer = await phone.during(() => tomas.send(...request));
    expect(answer).toMatchObject({jsonCode: 200});
    return answer;
};

let lastID = 7_600_000_000;
const createID = () => String(++lastID);

async function tomasSays(reportID: string, reportComment: string): Promise<string> {
    const reportActionID = createID();
    await asTomas('AddComment', {reportID, reportActionID, reportComment});
    return reportActionID;
}

/**
 * Asks the server as the other person, so it proves that the change is stored and visible to him,
 * not just drawn on the phone.
 */
async function waitUntilTomasSees(reportID: string, text: string): Promise<void> {
    while (!JSON.stringify(await phone.during(() => tomas.send('OpenReport', {reportID}))).includes(text)) {
        await phone.wait(50);
    }
}

async function watchTomasType(reportID: string): Promise<void> {
    const {APP_KEY, CLUSTER, HOST, PORT} = CONFIG.PUSHER;
    const client = new RealTimeClient(APP_KEY, {
        cluster: CLUSTER,
        wsHost: HOST,
        wsPort: PORT,
        forceTLS: false,
        enabledTransports: ['ws'],
        channelAuthorization: {
            // The client asks for the right to join the channel with its socket ID, and the
            // server's answer must come from the other person's session.
            customHandler: async ({socketId, channelName}, callback) => {
                const {auth} = await tomas.send('AuthenticatePusher', {socket_id: socketId, channel_name: channelName});
                callback(null, {auth: String(auth)});
            },
        },
    });
    const channel = client.subscribe(getReportChannelName(reportID));
    try {
        await phone.waitUntil('the typing', () => {
            // Sent again at each look, because an event that comes before the phone listens to the
            // channel would be lost.
            if (channel.subscribed) {
                channel.trigger(TYPE.USER_IS_TYPING, {[tomas.accountID]: true});
            }
            return /Tomas[^|]*\| \sis typing/.test(phone.readScreen());
        });
    } finally {
        client.disconnect();
    }
}

const findIn = (node: TestInstance, testID: string) => node.queryAll(({props}) => props.testID === testID);

/**
 * Climbs to the nearest ancestor with a label. Without one the result is an empty string, so
 * callers need no null check.
 */
function getLabelAround(node: TestInstance | null): string {
    return node ? (node.props.accessibilityLabel ?? getLabelAround(node.parent)) : '';
}

type Signs = {bold?: string; dotted?: string[]; lineAbove?: string};

/** All that tells of news, read in one moment. What is not named must not show. */
async function expectSigns({bold, dotted = [], lineAbove}: Signs): Promise<void> {
    const read = () => {
        const {fontFamily, fontWeight} = FontUtils.fontFamily.platform.LEDGERRA_NEUE_BOLD;
        const isBold = ({props}: TestInstance) => {
            const style = StyleSheet.flatten(props.style);
            return style.fontFamily === fontFamily && style.fontWeight === fontWeight;
        };
        const dottedRows = phone.findDrawn('OptionRowLHN').filter((row) => findIn(row, 'OptionRowLHN-greenDot').length > 0);
        const lines = phone.findAll('New messages start here').map(({parent}) => getLabelAround(parent));
        // A label that holds the wanted text is shortened to it, so it compares as equal. Other
        // labels stay whole and show in the failure. Names with dots are sorted, so callers list
        // theirs in that order, such as Order the samples before Tomas Okafor.
        return {
            bold: phone.findDrawn('OptionRowLHN-name').filter(isBold).map(readText).join(),
            dotted: dottedRows
                .flatMap((row) => findIn(row, 'OptionRowLHN-name').map(readText))
                .sort()
                .join(),
            hasTabDot: phone.findDrawn('TabIndicator').some(({parent}) => getLabelAround(parent).startsWith('Inbox')),
            lineAbove: lines.map((label) => (lineAbove && label.includes(lineAbove) ? lineAbove : label || 'no message')).join(),
        };
    };
    // A sign that the caller leaves out becomes an empty string, and the tab's dot is wanted
    // exactly when a row has one.
    const wanted = {bold: bold ?? '', dotted: dotted.join(), hasTabDot: dotted.length > 0, lineAbove: lineAbove ?? ''};
    // The comparison says better what is wrong than the waiting does.
    await phone.waitUntil('the signs', () => isDeepStrictEqual(read(), wanted)).catch(() => {});
    expect(read()).toEqual(wanted);
}

async function open(name: string): Promise<string> {
    await phone.press(name);
    await phone.see('Message');
    return getTopmostReportID() ?? '';
}

async function goToInbox(): Promise<void> {
    // A thread can lie over its room, so one step back may not be enough.
    while (phone.has('HeaderView')) {
        await phone.pressBack();
        await phone.wait(100);
    }
}

async function say(text: string): Promise<string> {
    await phone.type('Message', text);
    await phone.press('Send');
    const reportID = getTopmostReportID() ?? '';
    // The last word stands for the message, such as work? for the first one, since the server may
    // store the marks in the text as tags.
    await waitUntilTomasSees(reportID, text.split(' ').at(-1) ?? '');
    return reportID;
}

async function choose(text: string, entry: string): Promise<void> {
    await phone.longPress(text);
    await phone.press(entry);
    // Copy link stands for the menu, which has to close before the next press.
    await phone.seeNo('Copy link');
}

async function startChat(): Promise<void> {
    await phone.press('floating-action-button');
    await phone.press('Start chat');
    await phone.type('Name, email, or phone number', 'tomas@example.com');
}

async function talkInNewChat(): Promise<string> {
    await startChat();
    await phone.press('tomas@example.com');
    await phone.see('HeaderView');
    const reportID = await say('Hello Tomas, any work?');
    await watchTomasType(reportID);
    await tomasSays(reportID, 'Let me see');
    await phone.see('Let me see');
    // A message read as it arrives leaves no sign.
    await expectSigns({});

    await goToInbox();
    await tomasSays(reportID, 'Do you know paper?');
    await expectSigns({bold: CHAT});
    await open(CHAT);
    await expectSigns({lineAbove: 'Do you know paper?'});
    await goToInbox();
    return reportID;
}

async function talkInGroup(): Promise<void> {
    await startChat();
    // The list must have narrowed to the typed address, or the press could add another person to
    // the group.
    await phone.waitUntil('one person', () => phone.findAll('tomas@example.com').length > 0 && !phone.has('priya@example.com'));
    await phone.press('Add to group');
    await phone.press('priya@example.com');
    await phone.press('Next');
    await phone.press('Start group');
    await phone.see('HeaderView');
    const reportID = await say('Hello everybody');
    await goToInbox();
    await tomasSays(reportID, 'Hello both');
    await expectSigns({bold: GROUP});
    await open(GROUP);
    await expectSigns({lineAbove: 'Hello both'});
    await goToInbox();
}

async function talkInRoom(): Promise<void> {
    const reportID = createID();
    const mention = `<mention-user accountID="${getCurrentUserAccountID()}"></mention-user>`;
    await asTomas('AddWorkspaceRoom', {policyID: 'A1B2C3D4E5F60718', reportID, createdReportActionID: createID(), reportName: ROOM, visibility: 'private'});
    await asTomas('InviteToRoom', {reportID, inviteeEmails: LEO});
    await open(ROOM);
    await say('*Thanks* @tomas@example.com 🎉');
    await waitUntilTomasSees(reportID, '<strong>Thanks</strong> <mention-user');
    await goToInbox();
    await expectSigns({});

    const reportActionID = await tomasSays(reportID, `<strong>Samples</strong> for ${mention} <emoji>🎉</emoji>`);
    // The mention adds a dot to the bold name, which a plain message did not get in the chats
    // before.
    await expectSigns({bold: ROOM, dotted: [ROOM]});
    await open(ROOM);
    await expectSigns({lineAbove: 'Samples'});
    await asTomas('UpdateComment', {reportID, reportActionID, reportComment: '<strong>Swatches</strong> on Friday'});
    await choose('Swatches', 'React with 🔥');
    await waitUntilTomasSees(reportID, '"fire"');
    // Neither the edit nor the reaction takes the unread line away, and it now stands above the
    // new text.
    await expectSigns({lineAbove: 'Swatches'});

    await choose('Swatches', 'Reply in thread');
    await phone.see(`Thread in ${ROOM}`);
    const threadID = await say('Which Fryday?');
    await choose('Which Fryday?', 'Edit message');
    await phone.type('Edit message', 'Which *week*?');
    await phone.press('Save changes');
    await waitUntilTomasSees(threadID, '<strong>week</strong>');
    await goToInbox();
    await tomasSays(threadID, 'This one');
    // The thread goes by the text of the message it hangs from.
    await expectSigns({bold: 'Swatches on Friday'});
    await open('Swatches on Friday');
    await expectSigns({lineAbove: 'This one'});
    await choose('week', 'Delete message');
    await phone.press('Delete');
    await phone.seeNo('week');
    await goToInbox();

    const wrongID = await tomasSays(reportID, `Wrong room ${mention}`);
    await expectSigns({bold: ROOM, dotted: [ROOM]});
    await asTomas('DeleteComment', {reportID, reportActionID: wrongID});
    // Deleting the message takes back the bold name and the dot that it had caused.
    await expectSigns({});

    await open(ROOM);
    await phone.see('Swatches');
    await asTomas('RemoveFromRoom', {reportID, targetAccountIDs: getCurrentUserAccountID()});
    // The phone must leave the open room by itself when its user is removed.
    await phone.waitUntil('the room to go', () => getTopmostReportID() !== reportID);
    await goToInbox();
    await phone.seeNo(ROOM);
    await expectSigns({});
}

async function doTask(parentReportID: string): Promise<void> {
    const taskReportID = createID();
    const ids = {taskReportID, createdTaskReportActionID: createID(), parentReportID, parentReportActionID: createID()};
    await asTomas('CreateTask', {...ids, htmlTitle: TASK, assignee: LEO});
    await expectSigns({bold: CHAT, dotted: [TASK, CHAT]});
    await open(CHAT);
    // Reading the chat ends the bold name, but the dots stay as long as the task is open.
    await expectSigns({dotted: [TASK, CHAT], lineAbove: TASK});
    await phone.press(TASK);
    await expectSigns({lineAbove: TASK});
    await goToInbox();
    // A statusNum of 0 or none keeps the loop going. The task must be settled on the server before
    // it can be reopened.
    while (!findValue(await asTomas('OpenReport', {reportID: taskReportID}), `report_${taskReportID}`).statusNum) {
        await phone.wait(50);
    }
    await asTomas('ReopenTask', {taskReportID, reopenedTaskReportActionID: createID()});
    await expectSigns({bold: TASK, dotted: [TASK, CHAT]});
}

test('two people talk in a chat, a group and a room, and bold row, dots and unread line agree throughout', async () => {
    await signIn(LEO);
    // The helpers use this client, so it must exist before the first of them sends.
    tomas = await signInElsewhere('tomas@example.com');
    await open('Dovetta');
    await expectSigns({lineAbove: "I'm Dovetta"});
    await goToInbox();

    const chatID = await talkInNewChat();
    await talkInGroup();
    await talkInRoom();
    await doTask(chatID);
    expect(phone.findBadStyles()).toEqual([]);
});
