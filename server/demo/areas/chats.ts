/*
 * Writes the demo's direct chats, a group and several rooms, with their messages and how far
 * people have read. A local helper dates short chats backwards from their last message, while the
 * long one gets its times from a counter that runs through the conversation. Read times are stored
 * per person after the chat itself is created. Three further rooms are left to functions that take
 * the people as bare account IDs.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {Report} from '@/types';
import {buildChat, buildComment} from '../../records/builders';
import type {Records} from '../../records/Records';
import {buildRoom, type Person} from '../../records/workspaces/workspace';
import {writeConversation} from '../conversation';
import {addDemoFiles} from '../files';
import {addArchivedRoom, addInspirationRoom} from '../inspiration';
import {nameMonth, timesOfMonth} from '../pastReports';
import {DAY_MINUTES, type DemoArea} from '../stage';
import {addErrandsRoom} from '../tasks';

const {COLLECTION} = KORUNDKEYS;

type Message = [from: Person, html: string];

/**
 * Stores one read time for each participant, in that person's own records. The keys of
 * participants are strings, so they are turned back into numbers. A report without participants
 * changes nothing.
 */
function markRead(records: Records, {participants = {}, reportID}: Report, lastReadTime: string): void {
    for (const accountID of Object.keys(participants)) {
        records.mergeOwn(memberKey(COLLECTION.REPORT, reportID), {lastReadTime}, Number(accountID));
    }
}

/** Chats of all kinds, one of them long enough to scroll. */
export const addChats: DemoArea = ({services, records, people, studio: policy, ago}) => {
    const {maya, tomas, priya, leo} = people;

    /** The messages end at a given time, some minutes apart. */
    const chat = (report: Report, messages: Message[], endedMinutesAgo: number) => {
        // The last message is endedMinutesAgo old, and each one before it is seven minutes older.
        // Three messages that end at 95 are 109, 102 and 95 minutes old, which keeps them in the
        // order of the array.
        records.createReport(
            report,
            messages.map(([{accountID}, html], index) => buildComment(ago(endedMinutesAgo + (messages.length - 1 - index) * 7), accountID, html)),
        );
        // Everybody has read up to now, so these chats start without unread messages.
        markRead(records, report, ago(0));
    };

    // They talk once a day, for some minutes.
    let minutesAgo = 42;
    // The walk goes from the newest message to the oldest, because the counter grows with the
    // distance from now. The callback changes minutesAgo, so the steps must run in this order.
    const talk = writeConversation()
        .toReversed()
        .map(({isFirst, html, isOpening}) => {
            const comment = buildComment(ago(minutesAgo), (isFirst ? maya : priya).accountID, html);
            // Sets the time for the next message of the walk, the one written before this. Within
            // a talk that is four minutes earlier. Before the opening message of a day it is a day
            // less a quarter of an hour, so that one reached at 50 minutes puts the next at 50 +
            // DAY_MINUTES - 15.
            minutesAgo += isOpening ? DAY_MINUTES - 15 : 4;
            return comment;
        });
    const longChat = buildChat(ago(50 * DAY_MINUTES), [maya.accountID, priya.accountID]);
    // Turned round again, so that the chat gets its messages oldest first.
    records.createReport(longChat, talk.toReversed());
    // The newest message is 42 minutes old, so a read time of 41 covers the whole chat for both.
    markRead(records, longChat, ago(41));
    // Something new for Maya to find.
    records.mergeOwn(memberKey(COLLECTION.REPORT, longChat.reportID), {lastReadTime: ago(44)}, maya.accountID);
    const [month] = nameMonth(timesOfMonth(services.clock.now(), 2)(1)).split(' ');
    chat(
        buildChat(ago(20 * DAY_MINUTES), [maya.accountID, tomas.accountID]),
        [
            [tomas, `The ${month} books are closed. We are 4% under budget.`],
            [maya, 'That is lovely news. Thank you, Tomas!'],
            [tomas, "One thing: Priya's hotel in Lisbon has no receipt yet."],
        ],
        95,
    );
    chat(
        buildChat(ago(30 * DAY_MINUTES), [maya.accountID, leo.accountID]),
        [
            [leo, 'Are you two still coming on Saturday?'],
            [maya, 'Of course! Shall we bring dessert?'],
            [leo, 'Please do. Something with lemon 🍋'],
        ],
        4 * 60,
    );
    // Kept in a variable because the files below need its reportID.
    const concertChat = buildChat(ago(12 * DAY_MINUTES), [priya.accountID, leo.accountID]);
    chat(
        concertChat,
        [
            [priya, 'I still owe you for the concert tickets.'],
            [leo, 'No hurry. Best evening in months.'],
        ],
        26 * 60,
    );
    // The files start 27 hours ago and follow a minute apart: 1620, 1619 and so on. The two
    // messages are 1567 and 1560 minutes old, so the first files come before them.
    addDemoFiles(services.files, records, concertChat.reportID, leo.accountID, (index) => ago(27 * 60 - index));
    chat(
        buildChat(ago(9 * DAY_MINUTES), [maya.accountID, tomas.accountID, priya.accountID], {
            chatType: CONST.REPORT.CHAT_TYPE.GROUP,
            reportName: 'Studio lunch',
            ownerAccountID: priya.accountID,
        }),
        [
            [priya, 'Soup or noodles today?'],
            [tomas, 'Noodles.'],
            [maya, 'Noodles! I have a call until 12:20.'],
        ],
        18,
    );
    chat(
        buildRoom(policy, '#design', [maya.accountID, priya.accountID], ago(40 * DAY_MINUTES), {description: 'Work in progress. Show it early.'}),
        [
            [priya, 'New type scale for the clinic: <strong>18 / 24 / 40</strong>. Too big?'],
            [maya, 'Just right. Keep the long lines shorter, though.'],
        ],
        3 * DAY_MINUTES,
    );
    chat(
        buildRoom(policy, '#open-studio', [maya.accountID, priya.accountID], ago(25 * DAY_MINUTES), {
            visibility: CONST.REPORT.VISIBILITY.PUBLIC,
            description: 'Everybody with the link can read here.',
        }),
        [
            [maya, 'Our doors are open on Friday from four. Come and see what we are working on!'],
            [priya, 'There will be cake 🍰'],
        ],
        30 * 60,
    );

    const studio = {policy, ago, maya: maya.accountID, tomas: tomas.accountID, priya: priya.accountID, leo: leo.accountID};
    addInspirationRoom(records, studio);
    addArchivedRoom(records, studio);
    addErrandsRoom(records, studio);
};
