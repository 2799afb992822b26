import type {LegendListState} from '@legendapp/list/react-native';
import {CONST} from '@/CONST';
import {isReportPreviewAction} from '@/libs/model/ReportActionsUtils';
import type {Page, ReportAction} from '@/types';
import type {Opening} from './opening';
import {countUnread, getNewestTime, moveUnreadMarker, type Reader, type UnreadMarker} from './unreadMarker';

const {ACTION_VISIBLE_THRESHOLD, LATEST_MESSAGES_PILL_SCROLL_OFFSET_THRESHOLD} = CONST.REPORT.ACTIONS;

/** What an expense is about begins with its receipt, or the place to add one. So much of that may go for what was said last. */
const SPARE_AT_START = 60;

/** Whoever reads a little above the end watches so many come at once. The last of more are out of sight. */
const MOST_SEEN_AT_ONCE = 4;

/** A card that has changed needs a moment to take its new size. */
const CARD_DELAY_MS = 100;

/** What the list says of itself. Unlike everything else here it counts from the oldest row. */
export type Sight = Pick<LegendListState, 'scroll' | 'distanceFromEnd' | 'start' | 'end' | 'isFollowingEnd' | 'isNearStart' | 'isNearEnd'>;

/** What there is to see, and how it is seen. */
export type Chat = {
    /** The newest first. */
    actions: readonly ReportAction[];
    hasOlderActions: boolean;
    hasNewerActions: boolean;
    /** Something has to stand for older messages that aren't there. */
    isHistoryMissing: boolean;
    /** The server has not yet answered the opening. */
    isLoading: boolean;
    isOffline: boolean;
    /** The window is in sight, and no page lies over the chat. */
    isFullyVisible: boolean;
    /** The newest row tells of the reader's own change of an expense. */
    hasJustEdited: boolean;
};

/** What the unread line also asks for. */
export type Reading = Pick<Reader, 'accountID' | 'lastReadTime' | 'awayUntil'>;

export type Place = {
    opensAt: Opening['at'];
    /** The list opened before the right place was known, and the reader still waits there. */
    isProvisional: boolean;
    /** The list has found the place where it opens. */
    isThere: boolean;
    /** The list has been drawn there. It seeks its place by an index and can't hold it before, so until then it keeps the rows that it began with. */
    isDrawnThere: boolean;
    firstActions: readonly ReportAction[];

    isNearEnd: boolean;
    isAtEnd: boolean;
    isFarFromEnd: boolean;
    isBeginningOnTop: boolean;
    /** Where the keyboard finds its way into the list. Nothing at the end: there it is the newest row, which may not be drawn elsewhere. */
    tabStopID?: string;

    mark: UnreadMarker;
    /** The read time of a chat that was marked read away from its end, for having come to the unread line. It says nothing of what stands below. */
    readTimeOfLine?: string;
    /** The time of the newest message that has come into sight, in a list that opened at its start and has an unread line. */
    seenUntil: string;
    /** The newest row is there, and whoever has waited for it has kept their place. */
    canFollow: boolean;
    /** A list that opens at its start stays there until the reader moves. It goes along with the end only while that costs next to nothing. */
    isHeldAtStart: boolean;
    isEndInSight: boolean;
    newestID?: string;
    /** The unread line to which the list went back, because it had followed past it unseen. */
    heldID?: string;
    hasLeftEnd: boolean;
    /** The message below the unread line, while more of what was missed with it may carry it away. */
    missedID?: string;
    /** Some of what was missed has come, and the list has yet to come to rest there, or back at the unread line. */
    isCatchingUp: boolean;
    /** The reader has seen the list as it is now. */
    isSeen: boolean;
    /** What was written before the reader came back can still arrive a moment afterwards, all at once. */
    returnedAt: string;

    /** Room for what stands for missing history is kept above the oldest row. */
    hasHistoryPlace: boolean;
    isHistoryChangePutOff: boolean;
    headerSize: number;
    beforeHistoryChange?: {scroll: number; headerSize: number};
    /** Rows that have stood on top keep their sender's name when older ones come, or they would shrink under the reader's eyes. */
    pageHeadIDs: readonly string[];
    /** The oldest row of the last page whose rows have been measured. */
    settledID?: string;
};

export type PlaceEvent =
    /** The rows have changed. The only event that comes while the list is drawn, so it never gives orders. */
    | {type: 'rows'; reading: Reading}
    /** Somebody has marked the chat read or unread from a time on. */
    | {type: 'marked'; time: string; reading: Reading}
    /** The chat has another read time, from here or from elsewhere. */
    | {type: 'read'; time: string | undefined}
    | {type: 'there'; sight?: Sight}
    | {type: 'thereDrawn'}
    | {type: 'scrolledByHand'}
    /** The list has moved, or what it shows has changed. */
    | {type: 'looked'; sight: Sight}
    | {type: 'rested'; sight: Sight}
    /** The connection is back. */
    | {type: 'reconnected'; now: string}
    /** The chat has come into sight, or has gone from there, and has been drawn since. */
    | {type: 'sightChanged'; now: string}
    /** The server has answered an opening that was provisional. */
    | {type: 'answered'}
    /** The newest row has come into the loaded rows, or they have lost it, and that has been drawn. */
    | {type: 'newestDrawn'}
    /** History is missing, or no longer, and what came with that can be seen. */
    | {type: 'historyDrawn'; sight?: Sight}
    | {type: 'headerMeasured'; size: number}
    /** Older rows can be seen. */
    | {type: 'olderDrawn'}
    /** The list has looked at their heights once more. */
    | {type: 'olderSettled'; sight: Sight}
    | {type: 'endWanted'}
    | {type: 'written'; action?: ReportAction}
    | {type: 'editing'; reportActionID: string; sight: Sight};

export type Order =
    /** The chat is read to its end, and shown there. It is drawn anew if the end isn't among its rows. */
    | {do: 'showEnd'; isMissing: boolean}
    | {do: 'showRow'; key: string; afterMs?: number}
    | {do: 'highlight'; key: string}
    | {do: 'scrollTo'; offset: number}
    | {do: 'scrollToEnd'}
    | {do: 'stopScrolling'}
    /** The topmost row in sight stays where it is. */
    | {do: 'hold'}
    | {do: 'loadOlder'}
    | {do: 'loadNewer'}
    | {do: 'openAnew'}
    /** These rows are being read. Without any it is the end of the chat. */
    | {do: 'noteRows'; rows: Page | undefined};

type Move = {place: Place; orders: readonly Order[]};

/** The same place, unless something about it is new: the list is drawn again for each new one. */
function change(place: Place, fields: Partial<Place>): Place {
    const next = {...place, ...fields};
    return Object.entries(next).every(([name, value]) => Object.is(value, place[name as keyof Place])) ? place : next;
}

/** Between the order of the rows and that of the list, both ways. */
const turn = ({actions}: Chat, index: number) => actions.length - 1 - index;

/** The rows that the list draws. */
export function getShownActions({isDrawnThere, firstActions}: Place, actions: readonly ReportAction[]): readonly ReportAction[] {
    return isDrawnThere || firstActions.length === 0 ? actions : firstActions;
}

/** How far the newest row is from the lower edge. */
export function getOffset({isFollowingEnd, distanceFromEnd}: Sight, {hasNewerActions}: Chat): number {
    return isFollowingEnd && !hasNewerActions ? 0 : Math.max(0, distanceFromEnd);
}

/** Of the last row there may only be an edge in sight, unless the list stands at its end. */
export function getLowestSeen({end, distanceFromEnd}: Sight): number {
    return distanceFromEnd <= 1 ? end : end - 1;
}

/** Whether the reader sees what comes to the end. */
export function isWatching({isNearEnd, isCatchingUp}: Pick<Place, 'isNearEnd' | 'isCatchingUp'>, {isFullyVisible, hasNewerActions}: Chat): boolean {
    return isFullyVisible && isNearEnd && !isCatchingUp && !hasNewerActions;
}

const findLine = ({mark}: Pick<Place, 'mark'>, {actions}: Chat) => actions.findIndex(({reportActionID}) => reportActionID === mark.reportActionID);

/** What somebody has done to an expense shows in its details. What was said about it stands below them. */
function hasUnseenWords(place: Place, chat: Chat): boolean {
    const unread = chat.actions.slice(0, findLine(place, chat) + 1);
    return unread.some(({actionName, created}) => actionName === CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT && created > place.seenUntil);
}

/** An expense is read and edited at the top of its list, and one's own edits must not leave it unread. */
function isReadingDetails(place: Place, chat: Chat): boolean {
    // The report can tell of news before they are there.
    const isComplete = (!chat.isLoading || chat.isOffline) && !chat.hasOlderActions && !chat.hasNewerActions;
    return chat.isFullyVisible && isComplete && !hasUnseenWords(place, chat);
}

/** Whether all that there is counts as read. */
export function isReading(place: Place, chat: Chat): boolean {
    return !place.isProvisional && (place.opensAt === 'start' ? isReadingDetails(place, chat) : isWatching(place, chat));
}

/** Whether the list goes along when something comes to its end. Whoever presses a switch of an expense finds it where it was, and not the next row. */
export function isFollowing({canFollow, isHeldAtStart, heldID}: Place, {hasNewerActions, hasJustEdited}: Chat): boolean {
    return canFollow && !hasNewerActions && !isHeldAtStart && !heldID && !hasJustEdited;
}

function findPageHead({pageHeadIDs}: Place, {actions, hasOlderActions}: Chat): string | undefined {
    const oldestID = hasOlderActions ? actions.at(-1)?.reportActionID : undefined;
    return oldestID && !pageHeadIDs.includes(oldestID) ? oldestID : undefined;
}

/** Whether the place has yet to hear of these rows. */
export function isBehind(place: Place, chat: Chat): boolean {
    return place.mark.actions !== chat.actions || !!findPageHead(place, chat);
}

type Onlooker = Pick<Place, 'isNearEnd' | 'isCatchingUp' | 'isSeen' | 'returnedAt' | 'readTimeOfLine'>;

const getAwayUntil = ({returnedAt}: Onlooker, {awayUntil}: Reading) => (returnedAt > awayUntil ? returnedAt : awayUntil);

function moveMark(mark: UnreadMarker, place: Onlooker, chat: Chat, reading: Reading): UnreadMarker {
    return moveUnreadMarker(mark, chat.actions, {
        ...reading,
        lastReadTime: reading.lastReadTime === place.readTimeOfLine ? undefined : reading.lastReadTime,
        awayUntil: getAwayUntil(place, reading),
        isWatching: place.isSeen && isWatching(place, chat),
        hasOlderActions: chat.hasOlderActions,
    });
}

export function openPlace({at, isProvisional = false}: Opening, chat: Chat, readUntil: string, reading: Reading): Place {
    const isAtEnd = at === 'end' || isProvisional;
    const reader = {isNearEnd: isAtEnd, isCatchingUp: false, isSeen: chat.isFullyVisible, returnedAt: ''};
    const mark = moveMark({actions: chat.actions, time: readUntil}, reader, chat, reading);
    return {
        opensAt: at,
        isProvisional,
        isThere: false,
        isDrawnThere: false,
        firstActions: chat.actions,
        ...reader,
        isAtEnd,
        isFarFromEnd: false,
        isBeginningOnTop: at === 'start',
        mark,
        seenUntil: '',
        canFollow: !chat.hasNewerActions,
        isHeldAtStart: at === 'start',
        isEndInSight: false,
        hasLeftEnd: false,
        missedID: at === 'unread' ? mark.reportActionID : undefined,
        hasHistoryPlace: chat.isHistoryMissing,
        isHistoryChangePutOff: false,
        headerSize: 0,
        pageHeadIDs: [],
        settledID: chat.actions.at(-1)?.reportActionID,
    };
}

/** The unread line moves with the rows, and never because the chat has been marked read. */
function takeRows(place: Place, chat: Chat, reading: Reading): Pick<Place, 'mark'> & Partial<Place> {
    const {actions} = place.mark;
    if (actions === chat.actions) {
        return {mark: place.mark};
    }
    // A guess, until the list has been looked at.
    const isNearEnd = place.isNearEnd && (place.isAtEnd || countUnread(chat.actions, getNewestTime(actions)) <= MOST_SEEN_AT_ONCE);
    const mark = moveMark(place.mark, {...place, isNearEnd}, chat, reading);

    // After a long absence the last message comes before the others, so these need not be the newest.
    // A chat that was never read stays at its end when its history comes.
    const known = new Set(actions.map(({reportActionID}) => reportActionID));
    const unread = mark.time ? chat.actions.slice(0, findLine({mark}, chat) + 1) : [];
    const news = unread.findLast(({reportActionID}) => !known.has(reportActionID));
    if (!news) {
        return {mark, isNearEnd};
    }
    const isMissed = !place.isSeen || !chat.isFullyVisible || news.created <= getAwayUntil(place, reading);
    const missedID = news === unread.at(-1) ? news.reportActionID : place.missedID;
    return {mark, isNearEnd, isCatchingUp: isMissed, missedID: isMissed ? missedID : undefined};
}

/**
 * A list at its end follows what comes, also under another page, in a hidden window, or when the connection is back after a night. So it could
 * carry the unread line out of sight before anybody has seen it. Then it goes back to the line and is held there, as on a first visit, until the
 * reader comes to the end or goes elsewhere.
 */
function keepNewsInSight(place: Place, sight: Sight, chat: Chat): Partial<Place> {
    const {heldID, missedID, isCatchingUp} = place;
    const isAtEnd = sight.distanceFromEnd <= 1;
    if (heldID) {
        const hasLeftEnd = place.hasLeftEnd || !isAtEnd;
        return {hasLeftEnd, isCatchingUp: !hasLeftEnd, heldID: hasLeftEnd && isAtEnd ? undefined : heldID};
    }
    if (!isAtEnd) {
        // The list may still be on its way.
        return sight.isFollowingEnd ? {} : {isCatchingUp: false, missedID: undefined};
    }
    const index = isCatchingUp ? chat.actions.findIndex(({reportActionID}) => reportActionID === missedID) : -1;
    const isCarriedAway = index >= 0 && sight.scroll > 0 && turn(chat, index) <= sight.start;
    return isCarriedAway ? {heldID: missedID, missedID: undefined, hasLeftEnd: false} : {isCatchingUp: false};
}

/** The list doesn't make up for a change above its rows while that is in sight, so what is left to make up for is noted here. */
function changeHistoryPlace(place: Place, chat: Chat, sight: Sight | undefined): Partial<Place> {
    const {headerSize} = place;
    // Near the end a scroller gives way by itself when its content shrinks, and the list would make up for that a second time.
    // Out of sight the empty place does no harm, so it stays until the reader has left the end.
    if (!chat.isHistoryMissing && sight && sight.scroll >= headerSize && sight.distanceFromEnd < headerSize) {
        return {isHistoryChangePutOff: true};
    }
    const isInSight = !!sight && !sight.isFollowingEnd && sight.start <= 0;
    return {
        isHistoryChangePutOff: false,
        hasHistoryPlace: chat.isHistoryMissing,
        beforeHistoryChange: isInSight ? {scroll: sight.scroll, headerSize} : undefined,
    };
}

/** Where a report of one expense nearly fits, its last line is whole. Whoever sees its end then sees what comes there. */
function keepEndInSight(place: Place, {distanceFromEnd}: Sight, {actions, hasJustEdited, isLoading}: Chat): Move {
    if (!place.isHeldAtStart) {
        return {place, orders: []};
    }
    const newestID = actions[0]?.reportActionID;
    const hasNews = newestID !== place.newestID && !hasJustEdited;
    const isWithinReach = distanceFromEnd <= (place.isEndInSight ? ACTION_VISIBLE_THRESHOLD : SPARE_AT_START);
    const isEndInSight = !isLoading && (distanceFromEnd <= 1 || (hasNews ? isWithinReach : place.isEndInSight));
    const isDue = hasNews && isWithinReach && distanceFromEnd > 1;
    return {place: change(place, {newestID, isEndInSight}), orders: isDue ? [{do: 'scrollToEnd'}] : []};
}

function look(before: Place, sight: Sight, chat: Chat): Move {
    if (!before.isThere) {
        return {place: before, orders: []};
    }
    const {place, orders} = keepEndInSight(before, sight, chat);
    const offset = getOffset(sight, chat);
    const isNearEnd = offset < ACTION_VISIBLE_THRESHOLD;
    const news = keepNewsInSight(place, sight, chat);
    const isHistoryDue = place.isHistoryChangePutOff && place.hasHistoryPlace !== chat.isHistoryMissing;
    // Older rows come in where the reader looks. The list would hold on to the first of them while their heights are still guessed.
    const isHistoryInSight = place.hasHistoryPlace && !sight.isFollowingEnd && sight.scroll < place.headerSize;
    const lowest = place.opensAt === 'start' && place.mark.reportActionID ? chat.actions[turn(chat, getLowestSeen(sight))] : undefined;
    const fields = {
        ...news,
        seenUntil: lowest && lowest.created > place.seenUntil ? lowest.created : place.seenUntil,
        isNearEnd,
        isAtEnd: sight.isFollowingEnd || sight.distanceFromEnd <= 1,
        readTimeOfLine: isWatching({...place, ...news, isNearEnd}, chat) ? undefined : place.readTimeOfLine,
        isFarFromEnd: offset > LATEST_MESSAGES_PILL_SCROLL_OFFSET_THRESHOLD,
        isBeginningOnTop: sight.start === 0,
        isHeldAtStart: place.isHeldAtStart && (sight.scroll <= 0 || isNearEnd),
        ...(isHistoryDue ? changeHistoryPlace(place, chat, sight) : {isHistoryChangePutOff: false}),
    };
    return {
        place: change(place, fields),
        orders: [
            ...orders,
            ...(isHistoryInSight ? [{do: 'hold'} as const] : []),
            ...(sight.isNearStart && !chat.isLoading ? [{do: 'loadOlder'} as const] : []),
            ...(sight.isNearEnd && !chat.isLoading ? [{do: 'loadNewer'} as const] : []),
        ],
    };
}

function showEnd(place: Place, {hasNewerActions}: Chat): Move {
    return {
        place: change(place, {isHeldAtStart: false, heldID: undefined, missedID: undefined}),
        orders: [{do: 'showEnd', isMissing: hasNewerActions}],
    };
}

/** An expense that somebody has just added shows in the card of its report, wherever that stands. */
function showWritten(place: Place, chat: Chat, action: ReportAction | undefined): Move {
    const key = action && isReportPreviewAction(action) ? action.reportActionID : undefined;
    if (!key) {
        return showEnd(place, chat);
    }
    const isAboveEnd = chat.actions.findIndex(({reportActionID}) => reportActionID === key) > 0;
    const move: Move = isAboveEnd ? {place, orders: [{do: 'showRow', key, afterMs: CARD_DELAY_MS}]} : showEnd(place, chat);
    return {...move, orders: [...move.orders, {do: 'highlight', key}]};
}

/** All that decides on one's place in a chat. The list tells what happens and does what it is told. */
export function movePlace(place: Place, event: PlaceEvent, chat: Chat): Move {
    const stay = (fields: Partial<Place>, ...orders: Order[]): Move => ({place: change(place, fields), orders});
    switch (event.type) {
        case 'rows': {
            const pageHeadID = findPageHead(place, chat);
            const news = takeRows(place, chat, event.reading);
            return stay({
                ...news,
                // What the list went back to out of sight may have been read elsewhere meanwhile.
                heldID: place.heldID && !chat.isFullyVisible ? (news.mark.reportActionID ?? place.heldID) : place.heldID,
                pageHeadIDs: pageHeadID ? [...place.pageHeadIDs, pageHeadID] : place.pageHeadIDs,
            });
        }
        case 'marked':
            return stay({mark: moveMark({actions: chat.actions, time: event.time}, place, chat, event.reading)});
        case 'read':
            return stay({readTimeOfLine: chat.isFullyVisible && !isWatching(place, chat) ? event.time : undefined});
        case 'there': {
            const there = change(place, {isThere: true});
            return event.sight ? keepEndInSight(there, event.sight, chat) : {place: there, orders: []};
        }
        case 'thereDrawn':
            return stay({isDrawnThere: true});
        case 'scrolledByHand':
            return stay({isHeldAtStart: false});
        case 'looked':
            return look(place, event.sight, chat);
        case 'rested': {
            const rows = [event.sight.end, event.sight.start].flatMap((index) => chat.actions[turn(chat, index)]?.reportActionID ?? []);
            const isAtEnd = event.sight.isFollowingEnd && !chat.hasNewerActions;
            return rows.length > 0 ? stay({tabStopID: place.isNearEnd ? undefined : rows[0]}, {do: 'noteRows', rows: isAtEnd ? undefined : rows}) : stay({});
        }
        case 'reconnected':
            return stay({returnedAt: event.now});
        case 'sightChanged':
            // Whoever goes has seen what came before, and finds the list where they leave it.
            if (!chat.isFullyVisible) {
                return stay({isSeen: false, missedID: undefined, heldID: undefined});
            }
            return place.isSeen ? stay({}) : stay({isSeen: true, returnedAt: event.now});
        case 'answered':
            return place.isNearEnd ? stay({}, {do: 'openAnew'}) : stay({isProvisional: false});
        // Whoever waits at the foot of the loaded rows for the last page wants to read on, and not to be taken to the end of that page.
        case 'newestDrawn':
            return stay({canFollow: !chat.hasNewerActions}, {do: 'stopScrolling'});
        case 'historyDrawn':
            return stay(changeHistoryPlace(place, chat, event.sight));
        case 'headerMeasured': {
            const before = place.beforeHistoryChange;
            if (!before || before.headerSize === event.size) {
                return stay({headerSize: event.size});
            }
            const isSeen = before.scroll < before.headerSize || before.scroll === 0;
            const offset = Math.max(0, before.scroll + event.size - before.headerSize);
            return stay({headerSize: event.size, beforeHistoryChange: undefined}, ...(isSeen ? [{do: 'scrollTo', offset} as const] : []));
        }
        // A slow device measures the rows of a new page after the list has stopped making up for that. When it looks at them once more, it does.
        case 'olderDrawn':
            return stay({settledID: chat.actions.at(-1)?.reportActionID});
        // From then on the topmost row in sight stays where it is, and no longer the one that was on top before the page came.
        case 'olderSettled':
            return place.settledID && !event.sight.isFollowingEnd ? stay({}, {do: 'hold'}) : stay({});
        case 'endWanted':
            return showEnd(place, chat);
        case 'written':
            return showWritten(place, chat, event.action);
        // A row at an edge of the list may be cut off.
        case 'editing': {
            const {start, end, isFollowingEnd} = event.sight;
            const found = chat.actions.findIndex(({reportActionID}) => reportActionID === event.reportActionID);
            const index = turn(chat, found);
            const isCutOff = index <= start || (index >= end && !isFollowingEnd);
            return found >= 0 && isCutOff ? stay({}, {do: 'showRow', key: event.reportActionID}) : stay({});
        }
    }
}
