/*
 * Follows a suggestion from the typed word to the place of the list: which word the caret ends,
 * who or what is offered for it, which letters are marked, and where the list stands. The tests of
 * people and rooms fill the store through signInWith and read it through the real functions. The
 * others call pure functions with plain values.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {ADA, aDM, aRoom, aWorkspace, signInWith} from '../../../../../tests/builders';
import {startTestApp} from '../../../../../tests/setup/renderInApp';
import {getStyledTextArray} from './getStyledTextArray';
import {buildRoomMentionOptions, buildUserMentionOptions, getMentionCandidates} from './mentionOptions';
import {placeSuggestions} from './placeSuggestions';
import {findTypedWord, findWordEnd} from './typedWord';

beforeEach(startTestApp);

/**
 * It must stay one function: getPeople takes up its earlier sorted list only for the same compare,
 * and a new one at each call would sort from the beginning.
 */
const compare = (first: string, second: string) => first.localeCompare(second);
/**
 * Nothing is prepared in slices here; names and searched texts are worked out when they are first
 * needed.
 */
const offer = (typed: string) => buildUserMentionOptions(getMentionCandidates('1', compare), typed).map(({handle}) => handle);

test.each([
    ['hi @', '@', 3, ''],
    ['a\n@ben ok', '@', 2, 'ben ok'],
    ['😀#des', '#', 2, 'des'],
    ['(:wa', ':', 1, 'wa'],
    ['@ben :wa', ':', 5, 'wa'],
])('the word at the end of %j', (text, prefixType, index, prefix) => {
    expect(findTypedWord(text, {start: text.length, end: text.length})).toEqual({prefixType, index, prefix});
});

test.each([':w', ':wave:', 'at 10:30', 'ben@example', '@ ben', '@ben\nok', '@ben ok then', '@ben😀'])('%j asks for nothing', (text) => {
    expect(findTypedWord(text, {start: text.length, end: text.length})).toBeUndefined();
});

// The bar is the caret, and the underscore is what gets replaced. In the last case "priabout" is
// not in the label, so "about" stays as a word of its own.
test.each([
    ['Ask @priy|a about it', 'Priya Raman, @priya', 'Ask _ about it'],
    ['@priya@exa|mple.com, hi', 'Priya Raman, @priya@example.com', '_, hi'],
    [':smi|le: ok', 'smile', '_ ok'],
    [':heart_eye|s ok', 'heart eyes', '_ ok'],
    ['Ask @pri|about it', 'Priya Raman, @priya', 'Ask _about it'],
])('what is picked at the caret in %j takes the place of the whole word, and of no other', (marked, label, expected) => {
    const caret = marked.indexOf('|');
    const text = marked.replace('|', '');
    const word = findTypedWord(text, {start: caret, end: caret});
    expect(word && `${text.slice(0, word.index)}_${text.slice(findWordEnd(text, caret, word, label))}`).toBe(expected);
});

test('people of the chat come first, and those who cannot be mentioned never', async () => {
    await signInWith({
        reports: [aDM()],
        people: [
            {accountID: 201, login: 'emilie@other.org', displayName: 'Émilie Roy'},
            {accountID: 202, login: `+14155552671${CONST.SMS.DOMAIN}`, displayName: 'Zoe'},
            {accountID: 203, login: 'here@example.com', displayName: 'Zed'},
            {accountID: 207, login: 'lee_@example.com', displayName: 'Zeb'},
            {accountID: 204, login: 'new@example.com', isOptimisticPersonalDetail: true},
            {accountID: 205, login: CONST.RESTRICTED_EMAILS[0]},
            {...ADA, accountID: 206},
        ],
    });
    expect(offer('')).toEqual(['@here', '@ben', '@ada', '@emilie@other.org', '@tom', '@lee_@example.com', '@here@example.com', '@+14155552671', '@maya']);
    expect(offer('Emilie r')).toEqual(['@emilie@other.org']);
});

test('whoever comes, goes or gets another name finds their place', async () => {
    const person = (accountID: number, name: string) => ({accountID, login: `${name.toLowerCase()}@example.com`, displayName: name});
    await signInWith({people: [person(301, 'Alma'), person(302, 'Cem'), person(303, 'Dora')]});
    const offerOthers = () => offer('').filter((handle) => ['@alma', '@cem', '@cleo', '@dora'].includes(handle));
    expect(offerOthers()).toEqual(['@alma', '@cem', '@dora']);
    // Alma gets a new name and so a new details object: she leaves the sorted list and is merged
    // in again behind Dora. Her handle comes from the login and stays. The call of offerOthers
    // before this is needed, as it builds the list that is changed here.
    await Korund.merge(KORUNDKEYS.PERSONAL_DETAILS_LIST, {301: {displayName: 'Zelma'}, 302: null, 304: person(304, 'Cleo')});
    expect(offerOthers()).toEqual(['@cleo', '@dora', '@alma']);
});

test('the mention of everybody takes one of the places', async () => {
    await signInWith({people: Array.from({length: 30}, (_, index) => ({accountID: 300 + index, login: `p${index}@example.com`}))});
    expect(offer('')).toHaveLength(CONST.AUTO_COMPLETE_SUGGESTER.MAX_AMOUNT_OF_SUGGESTIONS);
});

test('rooms are the open ones of the workspace', async () => {
    const room = (reportID: string, reportName: string) => aRoom({reportID, reportName});
    await signInWith({
        reports: [room('1', '#web-design'), room('2', '#sales'), {...room('3', '#design'), policyID: 'other'}],
        archived: [room('4', '#old-design')],
    });
    // "Des" matches inside a name and in either case. "#design" belongs to another workspace, and
    // "#old-design" is archived.
    expect(buildRoomMentionOptions(aWorkspace().id, 'Des', compare).map(({handle}) => handle)).toEqual(['#web-design']);
});

test.each([
    ['em', '[Ém]ilie'],
    ['li', 'Émi[li]e'],
    ['.', 'Émilie'],
])('%j is marked in a name', (prefix, expected) => {
    const runs = getStyledTextArray('Émilie', prefix).map(({text, isColored}) => (isColored ? `[${text}]` : text));
    expect(runs.join('')).toBe(expected);
});

// With nine entries the list is 216 high, or 116 when short. At 700 the full one fits: 700 - 6 -
// 216 = 478. At 200 it would need 270 with gap and margin, so the short one stands at 200 - 6 -
// 116 = 78. At 90 neither fits, and it goes below: 90 + 50 + 6 = 146. In the tall box the caret's
// line ends at 120, which gives 126.
test.each([
    ['above the box', {top: 700, height: 50}, {top: 478, height: 216}],
    ['shorter where there is little room', {top: 200, height: 50}, {top: 78, height: 116}],
    ['below a box at the top', {top: 90, height: 50}, {top: 146, height: 116}],
    ["below the caret's line in a box of full size", {top: 90, height: 600}, {top: 126, height: 216}],
])('the list stands %s', (_name, box, expected) => {
    expect(placeSuggestions({left: 20, width: 350, ...box}, {x: 300, y: box.top + 10, height: 20}, 9)).toEqual({left: 20, width: 350, ...expected});
});
