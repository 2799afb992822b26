import {CONST} from '@/CONST';
import {getDBTime} from '@/common/dbTime';
import {buildUserMentionOptions, getMentionCandidates, prepareMentions} from '@/components/chat/composer/suggestions/mentionOptions';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {createMemoryStorage} from '@/korund/storage/memory';
import {IntlStore} from '@/languages';
import {initDerivedValues} from '@/libs/KorundDerived';
import {createOptionList, filterOptions, getSearchOptions, prepareOptionList} from '@/libs/model/OptionsListUtils';
import type {PersonalDetailsList, Report} from '@/types';
import {measureLongestPiece} from '../pieces';
import {countRounds, formatMs, median, printTable} from '../table';

const {REPORT} = KORUNDKEYS.COLLECTION;

const COUNT = 5000;
const ROUNDS = countRounds(200);
const ROWS = 40;
const OWN_ID = 1_000_000;
const FIRST_ID = 1000;
/** One that is in nearly every row, a common one, a rare one, and one that is in none. */
const LETTERS = ['a', 'r', 'z', 'j'];

const FIRST_NAMES = ['Maya', 'Tomas', 'Priya', 'Leo', 'Zo\u00EB', 'Ben', 'Ingrid', 'Chen', 'Omar', 'Ruth', 'Felix'];
const LAST_NAMES = ['Lindqvist', 'Okafor', 'Raman', 'Marchetti', "O'Neill", 'Novak', 'Reyes', 'Webb', 'Kim', 'Haddad', 'Silva', 'Dubois', 'Ito'];

function aChat(index: number): Report {
    const member = {notificationPreference: CONST.REPORT.NOTIFICATION_PREFERENCE.ALWAYS};
    const others = index % 10 < 2 ? [index, (index + 1) % COUNT, (index + 7) % COUNT] : [index];
    return {
        reportID: String(index + 1),
        type: CONST.REPORT.TYPE.CHAT,
        reportName: '',
        participants: Object.fromEntries([OWN_ID, ...others.map((other) => FIRST_ID + other)].map((accountID) => [accountID, member])),
        lastMessageText: 'Hello',
        lastVisibleActionCreated: getDBTime(Date.UTC(2025, 0, 1) + ((index * 7919) % COUNT) * 60_000),
        ...(index % 10 === 0 && {chatType: CONST.REPORT.CHAT_TYPE.GROUP}),
        ...(index % 10 === 1 && {chatType: CONST.REPORT.CHAT_TYPE.POLICY_ROOM, reportName: `#topic-${index}`, policyName: 'Studio', policyID: '1'}),
    };
}

async function fill(): Promise<void> {
    const people: PersonalDetailsList = {};
    const records: Record<string, unknown> = {[KORUNDKEYS.SESSION]: {accountID: OWN_ID, email: 'me@example.com'}, [KORUNDKEYS.PERSONAL_DETAILS_LIST]: people};
    for (let index = 0; index < COUNT; index++) {
        const [firstName, lastName] = [FIRST_NAMES[index % FIRST_NAMES.length], LAST_NAMES[index % LAST_NAMES.length]];
        const accountID = FIRST_ID + index;
        people[accountID] = {accountID, firstName, lastName, login: `person${index}@example.com`, displayName: `${firstName} ${lastName} ${index}`};
        records[memberKey(REPORT, index + 1)] = aChat(index);
    }
    await Korund.multiSet(records);
}

function time(work: () => unknown): number {
    const start = performance.now();
    work();
    return performance.now() - start;
}

/** The contestants take turns, so that a busy moment of the machine hits all of them. */
function race(contestants: ReadonlyArray<() => unknown>): number[] {
    const rounds = Array.from({length: ROUNDS}, () => contestants.map(time));
    return contestants.map((_work, index) => median(rounds.map((round) => round[index] ?? Number.NaN)));
}

async function main(): Promise<void> {
    Korund.init({keys: KORUNDKEYS, storage: createMemoryStorage()});
    await IntlStore.load('en');
    initDerivedValues();
    await fill();

    const compare = new Intl.Collator('en').compare;
    const opening = await measureLongestPiece(() => new Promise<void>((resolve) => void prepareOptionList(resolve)));
    const firstTime = time(createOptionList);
    const mentioning = await measureLongestPiece(() => new Promise<void>((resolve) => void prepareMentions(compare, resolve)));
    const nobody = time(() => buildUserMentionOptions(getMentionCandidates('1', compare), 'nobody has it'));
    const options = createOptionList();
    const all = {recentReports: [...options.reports], personalDetails: [...options.personalDetails], userToInvite: null};
    const names = [...options.reports, ...options.personalDetails].map(({text = ''}) => text.toLowerCase());

    const rows = LETTERS.map((letter) => {
        const [plain = 0, filter = 0, whole = 0] = race([
            () => names.filter((name) => name.includes(letter)),
            () => filterOptions(all, letter),
            () => getSearchOptions({options, searchQuery: letter, maxResults: ROWS, includeUserToInvite: true}),
        ]);
        return {name: `"${letter}"`, values: [formatMs(plain), formatMs(filter), (filter / plain).toFixed(1), formatMs(whole)]};
    });

    const firstMention = time(() => getMentionCandidates('1', compare));
    const nextChats = race([() => getMentionCandidates('2', compare)]);
    const candidates = getMentionCandidates('1', compare);
    const mentions = LETTERS.map((letter) => ({name: `"@${letter}"`, values: race([() => buildUserMentionOptions(candidates, letter)]).map(formatMs)}));

    const afterMessage: number[] = [];
    for (let count = 1; count <= 50; count++) {
        await Korund.merge(memberKey(REPORT, count), {lastVisibleActionCreated: getDBTime(Date.UTC(2026, 0, 1) + count)});
        afterMessage.push(time(createOptionList));
    }
    await Korund.close();

    printTable({
        title: `A letter typed into a picker of ${COUNT} chats and ${COUNT} people (medians of ${ROUNDS} rounds)`,
        columns: ['plain includes', 'filterOptions', 'times', `with order, checks and ${ROWS} whole rows`],
        rows,
        notes: [
            'Goal: at most five times. The plain names are in lower case beforehand; the filter also looks at logins and subtitles.',
            `The first picker prepares its entries in pieces of at most ${formatMs(opening)} and orders them in ${formatMs(firstTime)}. After a message while one is open that takes ${formatMs(median(afterMessage))}.`,
        ],
    });
    printTable({
        title: `A letter of a mention, among ${COUNT} people`,
        columns: ['until the list is full'],
        rows: mentions,
        notes: [
            `The first "@" prepares the names in pieces of at most ${formatMs(mentioning)}; a word that nobody has then takes ${formatMs(nobody)}. Later ones take ${formatMs(firstMention)}, and in other chats ${formatMs(nextChats[0] ?? Number.NaN)}. A phone's engine needs many times as long.`,
        ],
    });
}

void main();
