/*
 * Checks what extractAttachments yields for a chat and for a note, and how findAttachment gets
 * back to an entry of that result. The small builders make message HTML, which goes through the
 * real parsing rather than ready-made attachments. The last test calls getAttachmentDetails
 * directly.
 */
import {CONST} from '@/CONST';
import type {Message, ReportAction} from '@/types';
import {aComment, aRoom} from '../../../../tests/builders';
import {getAttachmentDetails} from '../getAttachmentDetails';
import {extractAttachments, findAttachment} from './extractAttachments';

const {REPORT, NOTE} = CONST.ATTACHMENT_TYPE;
const {MODERATOR_DECISION_HIDDEN, MODERATOR_DECISION_PENDING_REMOVE} = CONST.MODERATION;

const picture = (name: string) => `<img src="https://a.test/${name}" />`;
/**
 * Carries the attachment attribute besides its href. That sets it apart from a plain link, which
 * yields no file, and the list below expects it to need a token.
 */
const upload = (name: string) => `<a href="https://a.test/1" ${CONST.ATTACHMENT_SOURCE_ATTRIBUTE}="https://a.test/1" data-name="${name}">${name}</a>`;
/**
 * The day serves both as the action's ID and as its date, so it must stay a single digit.
 */
const saying = (day: number, html: string, message?: Message): ReportAction =>
    aComment('', {reportActionID: String(day), created: `2026-01-0${day} 10:00:00.000`, message: [{html, text: 'A file', ...message}]});

test("a chat's files come oldest first, after that of its parent, and without what nobody may see", () => {
    // Listed newest first, so the expected order can only come from sorting.
    const actions = [
        saying(5, picture('flagged.png'), {moderationDecision: {decision: MODERATOR_DECISION_HIDDEN}}),
        saying(4, picture('removed.png'), {moderationDecision: {decision: MODERATOR_DECISION_PENDING_REMOVE}}),
        saying(3, `<a href="https://a.test/link.pdf">a link</a><img src="javascript:alert(1)" />${upload('bill.pdf')}${picture('same.png')}`),
        saying(2, picture('same.png')),
    ];
    const reportActions = Object.fromEntries(actions.map((action) => [action.reportActionID, action]));
    // The parent is dated the 9th, after the others, yet is expected first: it is put in front and
    // not sorted in.
    const found = extractAttachments(REPORT, {report: aRoom(), reportActions, parentReportAction: saying(9, picture('parent.png'))});

    expect(found.map(({file, hasBeenFlagged, isAuthTokenRequired}) => [file?.name, hasBeenFlagged, isAuthTokenRequired])).toEqual([
        ['parent.png', false, false],
        ['same.png', false, false],
        ['bill.pdf', false, true],
        ['same.png', false, false],
        ['flagged.png', true, false],
    ]);
    // Both same.png entries share a source, so places 1 and 3 are told apart by their attachmentID
    // alone.
    expect(found.map((attachment) => findAttachment(found, attachment))).toEqual([0, 1, 2, 3, 4]);
    // No attachmentID is given, so only the source could match.
    expect(findAttachment(found, {source: 'https://a.test/removed.png'})).toBe(-1);
});

test("a note shows only its author's files", () => {
    const privateNotes = {1: {note: picture('mine.png')}, 2: {note: picture('theirs.png')}};
    expect(extractAttachments(NOTE, {privateNotes, accountID: 1}).map(({file}) => file?.name)).toEqual(['mine.png']);
});

test('the name of a download is that of the file, not of a link before it, and is decoded', () => {
    const html = `<a href="https://b.test">see</a>${upload('a&amp;b.pdf')}`;
    expect(getAttachmentDetails(html)).toEqual({sourceURL: 'https://a.test/1', previewSourceURL: 'https://a.test/1', originalFileName: 'a&b.pdf'});
});
