/*
 * Renders chat messages from HTML strings, grouped by the kind of markup they show, and offers a
 * field for trying out one's own. A wrapper gives the messages the contexts that a chat row would,
 * and writes invented people and rooms to the store so that mentions have something to refer to.
 * The IDs in the strings, in the contexts and in the stored records belong together and have to be
 * changed together.
 */
import {type ReactNode, useEffect, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {RenderHTML} from '@/components/kit/basics/RenderHTML';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {AttachmentContext} from '@/hooks/chat/AttachmentContext';
import {MentionReportContext} from '@/hooks/chat/MentionReportContext';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {Parser} from '@/libs/text/Parser';
import {PICTURE} from '../picture';
import type {Example, Family} from '../types';

/**
 * These constants are names of HTML attributes; the short aliases keep the template strings below
 * readable.
 */
const {ATTACHMENT_SOURCE_ATTRIBUTE: SOURCE, ATTACHMENT_THUMBNAIL_URL_ATTRIBUTE: POSTER, ATTACHMENT_DURATION_ATTRIBUTE: DURATION} = CONST;
/**
 * Gives two attributes with a space between them but none in front, so the caller has to write one
 * before it. `size(600, 400)` sets the width attribute to "600" and the height attribute to "400".
 */
const size = (width: number, height: number) =>
    `${CONST.ATTACHMENT_THUMBNAIL_WIDTH_ATTRIBUTE}="${width}" ${CONST.ATTACHMENT_THUMBNAIL_HEIGHT_ATTRIBUTE}="${height}"`;

/**
 * Both contexts point at room '1', which is '#design' in the records below. The objects are made
 * once, outside any render, so the context values keep their identity and do not make their
 * consumers render again.
 */
const IN_ROOM = {currentReportID: '1'};
const IN_CHAT = {type: CONST.ATTACHMENT_TYPE.REPORT, reportID: '1'};

/**
 * The session belongs to account 101, so a mention of 101 is one of the reader, and a mention of
 * 102 is one of somebody else. Each mounted `InRoom` calls this, so the same records are written
 * repeatedly; the values are fixed, and the order of those calls makes no difference.
 */
function storeRecords() {
    Korund.merge(KORUNDKEYS.SESSION, {accountID: 101, email: 'maya@harbourlane.test', encryptedAuthToken: 'token-of-the-gallery'});
    Korund.merge(KORUNDKEYS.PERSONAL_DETAILS_LIST, {
        101: {accountID: 101, login: 'maya@harbourlane.test', displayName: 'Maya Okafor'},
        102: {accountID: 102, login: 'jonas@harbourlane.test', displayName: 'Jonas Berg'},
    });
    // `Object.entries` turns the numeric keys into strings, so `reportID` is '1' and not 1, in the
    // same form as in the contexts above. Each room is stored under a key of its own.
    for (const [reportID, reportName] of Object.entries({1: '#design', 2: '#travel'})) {
        const room = {reportID, reportName, policyID: 'A1', type: CONST.REPORT.TYPE.CHAT, chatType: CONST.REPORT.CHAT_TYPE.POLICY_ROOM};
        Korund.merge(memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID), room);
    }
}

/** What a row of a chat gives its message. */
function InRoom({children}: {children: ReactNode}) {
    // Runs once per mount, after the first render. The first messages on the page can thus be
    // drawn before the records are there, and names that depend on them can only follow later.
    useEffect(storeRecords, []);
    return (
        <MentionReportContext value={IN_ROOM}>
            <AttachmentContext value={IN_CHAT}>
                <View style={{gap: 12}}>{children}</View>
            </AttachmentContext>
        </MentionReportContext>
    );
}

/**
 * Each further argument is one message with its own renderer. The HTML is also the React key, so
 * the messages within one example have to differ.
 */
const example = (name: string, ...messages: string[]): Example => ({
    name,
    render: () => (
        <InRoom>
            {messages.map((html) => (
                <RenderHTML key={html} html={html} />
            ))}
        </InRoom>
    ),
});

/** Shows a text twice: as if somebody had typed it, and as if it were the HTML of a message. */
function TryOut() {
    // The starting text mixes Markdown with tags, so the two views below differ from the outset.
    // The first passes the text through the parser before rendering; the second renders it as it
    // is, where asterisks and underscores are just characters. Both follow each change of the
    // field.
    const [text, setText] = useState('*Lunch* is _on me_, <b>@here</b>');
    return (
        <InRoom>
            <TextInput label="Markdown or HTML" multiline autoGrowHeight maxAutoGrowHeight={120} value={text} onChangeText={setText} />
            <View testID="Typed">
                <RenderHTML html={Parser.replace(text)} />
            </View>
            <View testID="Received">
                <RenderHTML html={text} />
            </View>
        </InRoom>
    );
}

export const messages: Family = {
    name: 'Messages',
    examples: [
        example(
            'Formatting',
            '<comment>The <strong>hotel</strong> is <em>booked</em>, <strong>for <em>both</em> nights</strong>. <del>Tuesday</del> Wednesday works.<br />Use the code <code>HARBOUR-24</code> at the desk.<edited></edited></comment>',
            '<h1>Offsite in <code>May</code></h1>Bring a jacket.',
            '<del>Sent to the <a href="https://example.com">wrong</a> room</del><edited deleted></edited>',
        ),
        example(
            'Quotes and lists',
            '<blockquote>Can we move the review?<blockquote>It is on Friday.</blockquote></blockquote>Yes, to Monday.',
            '<ul><li>Flights</li><li>A hotel near the harbour, with a room that all of us can work in</li></ul><ol><li>Submit</li><li>Approve</li></ol>',
        ),
        example(
            'Code block',
            'Run this:<pre>total = sum(expense.amount for expense in report.expenses if expense.is_billable)<br />if total &gt; limit:<br />    hold(report)<br /></pre>and tell me.',
        ),
        example(
            'Links',
            'See <a href="https://example.com/policy">the policy</a> or write to <a href="mailto:help@example.com">help@example.com</a>. <a href="javascript:alert(1)">This one</a> leads nowhere.',
            'Ask <dovetta-link>Dovetta</dovetta-link> or <account-manager-link>your account manager</account-manager-link>.',
            'Forward receipts to <copy-text text="receipts@example.com"></copy-text> at any time.',
            '<a href="https://example.com">https://example.com/reports/2026/a-very-long-address-that-has-to-wrap-somewhere-0123456789abcdef0123456789</a>',
        ),
        example(
            'Mentions',
            '<mention-here>@here</mention-here> <mention-user accountID="102"/> and <mention-user accountID="101"/> have the tickets. <mention-user>@lena@example.com</mention-user> has not.',
            '<mention-short>@jonas</mention-short>, <mention-short>@maya</mention-short> and <mention-short>@nobody</mention-short>: from <mention-report>#design</mention-report> to <mention-report reportID="2"/>.',
            'This chat is with <user-details accountid="102">Jonas Berg</user-details>.',
        ),
        example(
            'Emoji',
            '<comment islarge><emoji islarge>🎉👍🏽</emoji></comment>',
            'Approved <emoji ismedium>✅</emoji> and <em>paid <emoji ismedium>💸</emoji></em>',
            'In the size of the text 🙂',
        ),
        example(
            'Notices',
            '<muted-text>changed the amount to $42.00</muted-text><br /><muted-text-label>Only you can see this</muted-text-label><br /><muted-text-micro>Sent by mail</muted-text-micro>',
            '<centered-text>That is all for today</centered-text>',
            '<next-step><span>Waiting for </span><strong>you</strong><span> and </span><next-step-email>jonas@example.com</next-step-email><span> to approve.</span></next-step>',
            '<tooltip><strong>Scan a receipt</strong> to try it out.</tooltip>',
        ),
        example(
            'Errors and titles',
            '<rbr>The bank refused the payment. <dovetta-link>Ask for help</dovetta-link>.</rbr>',
            '<rbr issmall shouldshowellipsis>The receipt is missing, the category is not allowed any more, and the date lies in the future.</rbr>',
            '<task-title>Renew <code>example.com</code> before June</task-title>',
        ),
        example(
            'Gone',
            '<deleted-action>Deleted expense</deleted-action>',
            `<deleted-action ${CONST.REVERSED_TRANSACTION_ATTRIBUTE}="true">Reversed transaction</deleted-action>`,
            `<deleted-action ${CONST.HIDDEN_MESSAGE_ATTRIBUTE}="true">Hidden message</deleted-action>`,
        ),
        example(
            'Pictures',
            `The view:<br /><img src="${PICTURE}" alt="Hills" ${size(600, 400)} />`,
            `<a href="https://example.com"><img src="${PICTURE}" alt="Hills, in a link" ${size(600, 160)} /></a>`,
            `<img alt="A picture that is missing" ${size(600, 200)} />`,
        ),
        example(
            'Videos and files',
            `<video src="https://example.com/tour.mp4" ${POSTER}="${PICTURE}" ${DURATION}="83" ${size(1600, 900)}>tour.mp4</video>`,
            `<video src="https://example.com/clip.mp4" ${size(1600, 600)}>clip.mp4</video>`,
            `<a href="/files/1/invoice.pdf" ${SOURCE}="/files/1/invoice.pdf">Invoice 2026-114.pdf</a>`,
            `<a href="/files/2/budget.xlsx" ${SOURCE}="/files/2/budget.xlsx">The budget of the offsite with all the changes of last week.xlsx</a>`,
        ),
        {name: 'Try it out', render: () => <TryOut />},
    ],
};
