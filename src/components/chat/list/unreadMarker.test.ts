import {CONST} from '@/CONST';
import type {ReportAction} from '@/types';
import {aComment, aCreatedAction, anAction, BEN, MAYA} from '../../../../tests/builders';
import {findOpening, type OpeningQuestion} from './opening';
import {moveUnreadMarker, type Reader, type UnreadMarker} from './unreadMarker';

const at = (minute: number) => `2030-01-01 10:${String(minute).padStart(2, '0')}:00.000`;
const by = (actorAccountID: number) => (minute: number, fields?: Partial<ReportAction>) =>
    aComment('Hi', {reportActionID: `${minute}`, created: at(minute), actorAccountID, ...fields});
const [bens, mine] = [by(BEN.accountID), by(MAYA.accountID)];
const BEGINNING = aCreatedAction({created: at(0)});

describe('the unread line', () => {
    /** Opens a chat at minute 10. The result changes its rows, which are given oldest first, and tells where the line is then. */
    function open(readUntil: number, rows: ReportAction[], atFirst?: Partial<Reader>) {
        const reader: Reader = {accountID: MAYA.accountID, lastReadTime: at(readUntil), isWatching: true, awayUntil: at(10), hasOlderActions: false};
        const actions = [...rows].reverse();
        let marker: UnreadMarker = moveUnreadMarker({actions, time: at(readUntil)}, actions, {...reader, ...atFirst});
        const show = (next: ReportAction[], now?: Partial<Reader>) => {
            marker = moveUnreadMarker(marker, [...next].reverse(), {...reader, ...now});
            return marker.reportActionID;
        };
        return {first: marker.reportActionID, show};
    }
    const READ = [BEGINNING, bens(1)];

    test('stands above the first unread message, stays when the chat has been read, and moves on when that message goes', () => {
        const {first, show} = open(1, [...READ, bens(2), bens(3)]);
        expect(first).toBe('2');
        expect(show([...READ, bens(2), bens(3), mine(11), bens(12)], {lastReadTime: at(11)})).toBe('2');
        expect(show([...READ, bens(3), mine(11), bens(12)], {lastReadTime: at(12)})).toBe('3');
    });

    test('never stands above what one has written or has watched arrive, not later either', () => {
        const {show} = open(1, READ);
        expect(show([...READ, mine(11, {pendingAction: 'add'})])).toBeUndefined();
        // The server has given it a later time
        const confirmed = mine(11, {created: at(12)});
        expect(show([...READ, confirmed])).toBeUndefined();
        expect(show([...READ, confirmed, bens(13)])).toBeUndefined();
        expect(show([...READ, confirmed, bens(13)], {isWatching: false})).toBeUndefined();
    });

    test('does not come when two write at once and the list is still on its way to the end', () => {
        const {show} = open(1, READ);
        const unsent = mine(13, {pendingAction: 'add'});
        expect(show([...READ, unsent])).toBeUndefined();
        expect(show([...READ, bens(12), unsent], {isWatching: false, lastReadTime: at(13)})).toBeUndefined();
    });

    test.each([
        ['what one has done in vain', mine(2, {pendingAction: 'add', errors: {1: 'Refused'}})],
        ['what one alone is asked', anAction(CONST.REPORT.ACTIONS.TYPE.ACTIONABLE_MENTION_WHISPER, undefined, {created: at(2), actorAccountID: BEN.accountID})],
    ])('passes over %s, also when the chat is opened anew', (_, action) => {
        expect(open(1, [...READ, action]).first).toBeUndefined();
        expect(open(1, [...READ, action, bens(3)]).first).toBe('3');
    });

    test.each<[string, Partial<Reader>]>([
        ['while the end is out of sight', {isWatching: false}],
        ['while there was no connection', {awayUntil: at(20)}],
    ])('stands above the first message of somebody else that came %s', (_, now) => {
        expect(open(1, READ).show([...READ, mine(11), bens(12), bens(13)], now)).toBe('12');
    });

    test('stands above what others have written while the user wrote without a connection', () => {
        const unsent = mine(14, {pendingAction: 'add', isOptimisticAction: true});
        const {show} = open(1, READ);
        expect(show([...READ, unsent], {awayUntil: at(14)})).toBeUndefined();
        expect(show([...READ, unsent, mine(15, {pendingAction: 'add'})], {awayUntil: at(15)})).toBeUndefined();
        expect(show([...READ, bens(12), bens(13), unsent], {awayUntil: at(20)})).toBe('12');
        expect(show([...READ, bens(12), bens(13), mine(14, {created: at(21)})], {awayUntil: at(20), lastReadTime: at(21)})).toBe('12');
    });

    test('leaves what has been read for a message that is missed after it', () => {
        const {show} = open(1, [...READ, bens(2)]);
        expect(show([...READ, bens(2), bens(12)], {isWatching: false, lastReadTime: at(10)})).toBe('12');
        expect(show([...READ, bens(2), bens(12), bens(13)], {isWatching: false, lastReadTime: at(10)})).toBe('12');
    });

    test.each([
        ['', READ],
        [', also when there was a line before', [...READ, bens(2)]],
    ])('tells of all that was written around a message that waited for the connection%s', (_, rows) => {
        const {show} = open(1, rows);
        const [unsent, now] = [mine(14, {pendingAction: 'add', isOptimisticAction: true}), {lastReadTime: at(14), awayUntil: at(20)}];
        show([...rows], {lastReadTime: at(10)});
        show([...rows, unsent], now);
        expect(show([...rows, bens(12), bens(13), unsent, bens(16)], now)).toBe('12');
        expect(show([...rows, bens(12), bens(13), bens(16), mine(20)], now)).toBe('12');
    });

    test('stays above the first message that was missed, when they come one by one and each counts as read at once', () => {
        const {show} = open(1, READ);
        const [offline, back] = [{awayUntil: '9999'}, {awayUntil: at(15)}];
        expect(show([...READ, bens(11)], offline)).toBe('11');
        expect(show([...READ, bens(11), bens(12)], {...offline, lastReadTime: at(11)})).toBe('11');
        expect(show([...READ, bens(11), bens(12), bens(13)], {...back, lastReadTime: at(12)})).toBe('11');
        const read = [...READ, bens(11), bens(12), bens(13), bens(16)];
        expect(show(read, {...back, lastReadTime: at(16)})).toBe('11');
        expect(show([...read, bens(17)], {...offline, lastReadTime: at(16)})).toBe('17');
    });

    test('waits until the first unread message is loaded', () => {
        const {first, show} = open(1, [bens(3), bens(4)], {hasOlderActions: true});
        expect(first).toBeUndefined();
        expect(show([bens(1), bens(2), bens(3), bens(4)], {hasOlderActions: true})).toBe('2');
    });
});

describe('where a chat opens', () => {
    const STORED: OpeningQuestion = {
        actions: [bens(3), bens(2), bens(1)],
        linkedID: undefined,
        readUntil: at(3),
        newestTime: at(3),
        hasOlderActions: true,
        hasNewerActions: false,
        hasPages: true,
        isLoading: true,
        canWait: true,
    };

    test.each<[string, Partial<OpeningQuestion>, ReturnType<typeof findOpening>]>([
        ['a chat that has been read, without waiting for the server', {}, {at: 'end'}],
        ['a chat that was never read', {readUntil: undefined}, {at: 'end'}],
        ['unread messages that are stored', {readUntil: at(1)}, {at: 'unread', reportActionID: '2'}],
        ['unread messages that are not', {newestTime: at(5)}, 'wait'],
        ['unread messages among which others may be missing', {readUntil: at(1), hasPages: false}, 'wait'],
        ['the same when the server takes too long', {newestTime: at(5), canWait: false}, {at: 'end'}],
        ['a page of nothing but unread messages', {readUntil: at(0), isLoading: false}, 'needsOlder'],
        ['the same offline', {readUntil: at(0), isLoading: false, canWait: false}, {at: 'unread', reportActionID: '1'}],
        ['a link, before the unread line', {linkedID: '1', readUntil: at(1)}, {at: 'link', reportActionID: '1'}],
        ['a link to what is not stored, however long it takes', {linkedID: '9', canWait: false}, 'wait'],
        ['a link to what the server does not have', {linkedID: '9', isLoading: false}, 'linkIsMissing'],
    ])('%s', (_, question, expected) => {
        expect(findOpening({...STORED, ...question})).toEqual(expected);
    });
});
