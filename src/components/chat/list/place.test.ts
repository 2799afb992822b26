import {CONST} from '@/CONST';
import {aComment, anAction, BEN, MAYA} from '../../../../tests/builders';
import type {Opening} from './opening';
import {type Chat, getShownActions, isFollowing, isReading, movePlace, type Order, openPlace, type PlaceEvent, type Sight} from './place';

/** Minutes of one day. Maya opens the chat in the tenth, and has read all that Ben had written until then. */
const at = (minute: number) => `2024-03-01 10:${String(minute).padStart(2, '0')}:00.000`;
const reading = {accountID: MAYA.accountID, lastReadTime: at(9), awayUntil: at(9)};
const say = (minute: number, fields = {}) => aComment('Hi', {reportActionID: `${minute}`, created: at(minute), actorAccountID: BEN.accountID, ...fields});
const until = (last: number) => ({actions: Array.from({length: last}, (_, index) => say(last - index))});

const CHAT: Chat = {
    ...until(9),
    hasOlderActions: false,
    hasNewerActions: false,
    isHistoryMissing: false,
    isLoading: false,
    isOffline: false,
    isFullyVisible: true,
    hasJustEdited: false,
};
const END: Sight = {scroll: 3000, distanceFromEnd: 0, start: 5, end: 8, isFollowingEnd: true, isNearStart: false, isNearEnd: false};
const UP: Sight = {...END, scroll: 1000, distanceFromEnd: 1500, start: 2, end: 5, isFollowingEnd: false};
const TOP: Sight = {...UP, scroll: 0, distanceFromEnd: 3000, start: 0, end: 3};

const THERE: PlaceEvent = {type: 'there'};
const CHANGED: PlaceEvent = {type: 'sightChanged', now: at(40)};
const RECONNECTED: PlaceEvent = {type: 'reconnected', now: at(40)};
const look = (sight: Sight, fields?: Partial<Sight>): PlaceEvent => ({type: 'looked', sight: {...sight, ...fields}});
const write = (minute: number, action = say(minute, {actorAccountID: MAYA.accountID})): PlaceEvent => ({type: 'written', action});
const CARD = anAction(CONST.REPORT.ACTIONS.TYPE.REPORT_PREVIEW, undefined, {reportActionID: '3', created: at(3)});

type Happening = PlaceEvent | Partial<Chat>;

/** Lets one thing after another happen: events, and changes of what there is to see. Tells what came of the last one. */
function live(opening: Opening, happenings: readonly Happening[], first?: Partial<Chat>, readUntil = at(9)) {
    let chat = {...CHAT, ...first};
    let place = openPlace(opening, chat, readUntil, reading);
    let orders: readonly Order[] = [];
    for (const happening of happenings) {
        const event: PlaceEvent = 'type' in happening ? happening : {type: 'rows', reading};
        chat = 'type' in happening ? chat : {...chat, ...happening};
        ({place, orders} = movePlace(place, event, {...chat, actions: getShownActions(place, chat.actions)}));
        place = event.type === 'there' ? movePlace(place, {type: 'thereDrawn'}, chat).place : place;
    }
    return {place, orders, line: place.mark.reportActionID, heldAt: place.heldID, follows: isFollowing(place, chat), reads: isReading(place, chat)};
}

type Outcome = Partial<Omit<ReturnType<typeof live>, 'place'>>;

/** Twenty messages have carried the list on while another page lay over it. */
const CARRIED_ON: readonly Happening[] = [THERE, look(END), {isFullyVisible: false}, until(30), look(END, {start: 25, end: 29})];
const HELD = {line: '10', heldAt: '10', follows: false};
const LEFT_END = look(UP);

describe('whoever has read a chat to its end', () => {
    test.each<[string, readonly Happening[], Outcome]>([
        ['sees what others write, without a line', [THERE, until(11), look(END)], {line: undefined, heldAt: undefined, follows: true, orders: []}],
        ['stays where they read further up, and gets a line', [THERE, look(UP), until(11), look(UP)], {line: '10', orders: []}],
        ['finds what came unseen, from its first message on', CARRIED_ON, HELD],
        ['stays there when one more comes', [...CARRIED_ON, {isFullyVisible: true}, LEFT_END, until(31), look(UP)], {...HELD, orders: []}],
        ['follows again from the end', [...CARRIED_ON, {isFullyVisible: true}, LEFT_END, look(END)], {line: '10', heldAt: undefined, follows: true}],
        ['follows again when they write', [...CARRIED_ON, write(31)], {heldAt: undefined, follows: true, orders: [{do: 'showEnd', isMissing: false}]}],
        [
            'finds what was written before the connection came back, also when it arrives afterwards',
            [THERE, look(END), RECONNECTED, until(30), look(END, {start: 25, end: 29})],
            HELD,
        ],
        [
            'finds what comes in the moment of their return',
            [THERE, look(END), {isFullyVisible: false}, CHANGED, {...until(30), isFullyVisible: true}, CHANGED, look(END, {start: 25, end: 29})],
            HELD,
        ],
        [
            'also when the list has yet to get there',
            [THERE, look(END), RECONNECTED, until(30), look(END, {distanceFromEnd: 900}), look(END, {start: 25, end: 29})],
            HELD,
        ],
        [
            'also when the last message comes before the others',
            [THERE, look(END), RECONNECTED, {actions: [say(30), ...CHAT.actions]}, look(END, {end: 9}), until(30), look(END, {start: 25, end: 29})],
            HELD,
        ],
        [
            'and what they see of it at once may go when the list gets shorter',
            [THERE, look(END), RECONNECTED, until(12), look(END, {start: 8, end: 11}), look(END, {start: 10, end: 11})],
            {line: '10', heldAt: undefined, follows: true},
        ],
        ['keeps what they have just changed of an expense where it was', [THERE, {hasJustEdited: true}], {follows: false}],
    ])('%s', (_, happenings, outcome) => {
        expect(live({at: 'end'}, happenings)).toMatchObject(outcome);
    });
});

test('a chat that was never read stays at its end when its history comes', () => {
    const happenings: readonly Happening[] = [THERE, look(END), until(30), look(END, {start: 25, end: 29})];
    expect(live({at: 'end'}, happenings, {actions: [say(30)]}, '')).toMatchObject({line: '1', heldAt: undefined, follows: true});
});

describe('pages and places', () => {
    const LINK: Opening = {at: 'link', reportActionID: '5'};
    const HISTORY: readonly Happening[] = [THERE, {type: 'headerMeasured', size: 200}, {hasOlderActions: false, isHistoryMissing: false}];

    test.each<[string, Opening, Partial<Chat>, readonly Happening[], Outcome]>([
        ['nothing is asked for before the list is there', LINK, {}, [look(TOP, {isNearStart: true})], {orders: []}],
        ['older messages are fetched near the top', LINK, {}, [THERE, look(TOP, {isNearStart: true})], {orders: [{do: 'loadOlder'}]}],
        ['but not while the chat is being opened', LINK, {isLoading: true}, [THERE, look(TOP, {isNearStart: true})], {orders: []}],
        ['the last page takes nobody along who has waited for it', LINK, {hasNewerActions: true}, [THERE, {hasNewerActions: false}], {follows: false}],
        [
            'once it is drawn the list follows again',
            ...([LINK, {hasNewerActions: true}, [THERE, {hasNewerActions: false}, {type: 'newestDrawn'}]] as const),
            {follows: true, orders: [{do: 'stopScrolling'}]},
        ],
        ['an end that is not loaded is drawn anew', LINK, {hasNewerActions: true}, [THERE, {type: 'endWanted'}], {orders: [{do: 'showEnd', isMissing: true}]}],
        [
            'a new expense shows in its card further up',
            ...([LINK, {actions: [say(9), CARD, say(1)]}, [THERE, write(3, CARD)]] as const),
            {
                orders: [
                    {do: 'showRow', key: '3', afterMs: 100},
                    {do: 'highlight', key: '3'},
                ],
            },
        ],
        [
            'whoever still waits at the end when the right place is known is taken there',
            ...([{at: 'end', isProvisional: true}, {}, [THERE, look(END), {type: 'answered'}]] as const),
            {orders: [{do: 'openAnew'}]},
        ],
        ['whoever has gone on reading is not', {at: 'end', isProvisional: true}, {}, [THERE, look(UP), {type: 'answered'}], {orders: []}],
        [
            'the rows in sight are noted, the lowest first',
            ...([LINK, {}, [THERE, {type: 'rested', sight: UP}]] as const),
            {orders: [{do: 'noteRows', rows: ['6', '3']}]},
        ],
        ['the end of the chat needs no rows', LINK, {}, [THERE, {type: 'rested', sight: END}], {orders: [{do: 'noteRows', rows: undefined}]}],
        [
            'a message that is edited comes into sight if it is cut off',
            ...([LINK, {}, [THERE, {type: 'editing', reportActionID: '3', sight: UP}]] as const),
            {orders: [{do: 'showRow', key: '3'}]},
        ],
        ['and stays where it is otherwise', LINK, {}, [THERE, {type: 'editing', reportActionID: '4', sight: UP}], {orders: []}],
        [
            'what stood for missing history goes without moving the rows beneath it',
            LINK,
            {hasOlderActions: true, isHistoryMissing: true},
            [...HISTORY, {type: 'historyDrawn', sight: {...TOP, scroll: 150}}, {type: 'headerMeasured', size: 0}],
            {orders: [{do: 'scrollTo', offset: 0}]},
        ],
        [
            'near the end it goes only when the reader has left that',
            LINK,
            {hasOlderActions: true, isHistoryMissing: true},
            [...HISTORY, {type: 'historyDrawn', sight: {...UP, distanceFromEnd: 100}}, {type: 'headerMeasured', size: 0}],
            {orders: []},
        ],
    ])('%s', (_, opening, first, happenings, outcome) => {
        expect(live(opening, happenings, first)).toMatchObject(outcome);
    });

    test('the list keeps its rows until it has found its place, and is not drawn again for nothing', () => {
        const {place} = live(LINK, [until(11)]);
        expect(getShownActions(place, until(11).actions)).toBe(CHAT.actions);
        const there = live(LINK, [THERE, look(UP)]).place;
        expect(movePlace(there, look(UP, {scroll: 990, distanceFromEnd: 1510}), CHAT).place).toBe(there);
    });
});

describe('a report of one expense opens at its beginning', () => {
    const opened = (missing: number): PlaceEvent => ({type: 'there', sight: {...TOP, distanceFromEnd: missing}});
    const SHOWS_END: readonly Order[] = [{do: 'scrollToEnd'}];
    const WHOLE: readonly Happening[] = [opened(0), look(TOP, {distanceFromEnd: 0})];

    test.each<[string, readonly Happening[], Outcome]>([
        ['and shows its last line whole if little is missing', [opened(50)], {orders: SHOWS_END}],
        ['but not its end for the price of its beginning', [opened(90)], {orders: []}],
        ['and what happens then comes into sight', [...WHOLE, until(11), look(TOP, {distanceFromEnd: 90})], {orders: SHOWS_END, follows: false}],
        ['a whole conversation that comes later does not', [...WHOLE, until(30), look(TOP, {distanceFromEnd: 900})], {orders: [], follows: false}],
        ['details that grow stay in place', [...WHOLE, look(TOP, {distanceFromEnd: 60})], {orders: [], follows: false}],
        [
            'and so does what the reader changes',
            [...WHOLE, {...until(11), hasJustEdited: true}, look(TOP, {distanceFromEnd: 60})],
            {orders: [], follows: false},
        ],
        [
            'but what comes after that is seen again',
            [
                ...WHOLE,
                {...until(11), hasJustEdited: true},
                look(TOP, {distanceFromEnd: 30}),
                {...until(12), hasJustEdited: false},
                look(TOP, {distanceFromEnd: 90}),
            ],
            {orders: SHOWS_END},
        ],
        ['and counts as read there', [opened(900), look(TOP)], {reads: true}],
        ['but not before all of it has come', [opened(900), {isLoading: true}, look(TOP)], {reads: false}],
        ['nor while something new has been said out of sight', [opened(900), until(30), look(TOP)], {line: '10', reads: false}],
        ['until all of it has been in sight', [opened(900), until(30), look(TOP), look(END, {start: 25, end: 29}), look(TOP)], {line: '10', reads: true}],
        [
            'what is said after that is out of sight again',
            [opened(900), until(12), look(END, {end: 11}), look(TOP), until(13), look(TOP)],
            {line: '10', reads: false},
        ],
        ['until the reader scrolls', [...WHOLE, {type: 'scrolledByHand'}, until(11), look(END)], {orders: [], follows: true}],
    ])('%s', (_, happenings, outcome) => {
        expect(live({at: 'start'}, happenings)).toMatchObject(outcome);
    });
});
