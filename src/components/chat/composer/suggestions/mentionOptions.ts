import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {StringUtils} from '@/common/StringUtils';
import {mergeSorted, sortByText} from '@/common/sortByText';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {runInSlices} from '@/korund/nextTask';
import {getDisplayNameOrDefault} from '@/libs/model/PersonalDetailsUtils';
import {getDisplayNameForParticipant, isChatRoom, isReportIDArchived, isReportParticipant, isThread} from '@/libs/model/ReportUtils';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {getPolicy} from '@/libs/records/policies';
import {getReport, getReportsOfPolicy} from '@/libs/records/reports';
import {formatPhoneNumber} from '@/libs/text/LocalePhoneNumber';
import {translateLocal} from '@/libs/text/Localize';
import {areEmailsFromSamePrivateDomain} from '@/libs/text/LoginUtils';
import type {PersonalDetails, PersonalDetailsList, Session} from '@/types';

const {HERE_TEXT, MAX_AMOUNT_OF_SUGGESTIONS} = CONST.AUTO_COMPLETE_SUGGESTER;
const RESTRICTED_EMAILS: readonly string[] = CONST.RESTRICTED_EMAILS;
const RESTRICTED_ACCOUNT_IDS: readonly number[] = CONST.RESTRICTED_ACCOUNT_IDS;

export type Mention = {
    text: string;
    alternateText: string;
    /** What picking it writes. */
    handle: string;
    person?: Pick<PersonalDetails, 'accountID' | 'avatar' | 'login'>;
};

/** Somebody who can be mentioned. */
type Person = {details: PersonalDetails; login: string; name: string; searched?: string};

type Compare = (first: string, second: string) => number;

/** By their names, and then by their age in the app. */
const compareByName =
    (compare: Compare) =>
    (a: Person, b: Person): number =>
        compare(a.name, b.name) || a.details.accountID - b.details.accountID;

function describePerson(details: PersonalDetails): Person | undefined {
    const {login, accountID} = details;
    if (!login || details.isOptimisticPersonalDetail || RESTRICTED_EMAILS.includes(login) || RESTRICTED_ACCOUNT_IDS.includes(Number(accountID))) {
        return undefined;
    }
    const shownName = getDisplayNameOrDefault(details);
    const isNamed = shownName !== Str.removeSMSDomain(login);
    return {details, login, name: isNamed ? shownName : getDisplayNameForParticipant({accountID}) || login};
}

/** Each of them is worked out once, as long as nothing about them changes. */
const people = new WeakMap<PersonalDetails, {person?: Person}>();

function preparePerson(details: PersonalDetails): Person | undefined {
    const known = people.get(details) ?? {person: describePerson(details)};
    people.set(details, known);
    return known.person;
}

/** What a typed word is looked for in. */
function getSearchedText(person: Person): string {
    const {details, login} = person;
    if (person.searched === undefined) {
        const shownName = getDisplayNameOrDefault(details);
        person.searched = StringUtils.normalize(shownName === formatPhoneNumber(login) ? shownName : `${shownName} ${login}`);
    }
    return person.searched;
}

type People = {
    list: PersonalDetailsList;
    compare: Compare;
    /** In their order. */
    sorted: readonly Person[];
    /** Of everybody who was looked at, also those who can't be mentioned. */
    known: ReadonlySet<PersonalDetails>;
};

/**
 * Names are slow to work out and to sort, and there may be thousands of people. So they are sorted once, and only who has changed finds a new place.
 * Nothing of them stays when the session has ended.
 */
const peopleOfSession = new WeakMap<Session, People>();

function getPeople(compare: Compare): readonly Person[] {
    const list = Korund.get(KORUNDKEYS.PERSONAL_DETAILS_LIST);
    const session = Korund.get(KORUNDKEYS.SESSION);
    if (!list || !session) {
        return [];
    }
    const lately = peopleOfSession.get(session);
    const before = lately?.compare === compare ? lately : undefined;
    if (before?.list === list) {
        return before.sorted;
    }
    const known = new Set(Object.values(list).filter((details) => !!details));
    const added = [...known].flatMap((details) => (before?.known.has(details) ? [] : (preparePerson(details) ?? [])));
    const sortedAdded = sortByText(added, ({name}) => name, compareByName(compare));
    const remaining = before?.sorted.filter(({details}) => known.has(details)) ?? [];
    const sorted = remaining.length > 0 ? mergeSorted(remaining, sortedAdded, compareByName(compare)) : sortedAdded;
    peopleOfSession.set(session, {list, compare, sorted, known});
    return sorted;
}

/**
 * Names are slow on phones, and a word that nobody has is looked for in all of them. So they are worked out before the first list, in slices
 * between which the app draws. Returns what calls it off.
 */
export function prepareMentions(compare: Compare, onPrepared: () => void): () => void {
    const steps: Array<() => void> = [];
    const prepare = (details: PersonalDetails | null | undefined) => {
        const person = details && preparePerson(details);
        if (person) {
            getSearchedText(person);
        }
    };
    const sort = () => void steps.push(runInSlices([compare], (order) => void getPeople(order), onPrepared));
    steps.push(runInSlices(Object.values(Korund.get(KORUNDKEYS.PERSONAL_DETAILS_LIST) ?? {}), prepare, sort));
    return () => {
        for (const stop of steps) {
            stop();
        }
    };
}

/** People in the chat, then the members of its workspace, then everybody else. Few mention themselves. */
export function getMentionCandidates(reportID: string, compare: Compare): readonly Person[] {
    const report = getReport(reportID);
    const members = getPolicy(report?.policyID)?.employeeList;
    const ownAccountID = getCurrentUserAccountID();
    const groups = {inChat: [] as Person[], inWorkspace: [] as Person[], others: [] as Person[], self: [] as Person[]};
    const findGroup = ({details: {accountID}, login}: Person) => {
        if (accountID === ownAccountID) {
            return groups.self;
        }
        if (isReportParticipant(accountID, report)) {
            return groups.inChat;
        }
        return members?.[login] ? groups.inWorkspace : groups.others;
    };
    for (const person of getPeople(compare)) {
        findGroup(person).push(person);
    }
    return [...groups.inChat, ...groups.inWorkspace, ...groups.others, ...groups.self];
}

/** In a message these end a name: "_@ada_" is in italics, and "@ada." ends a sentence. */
const ENDS_LIKE_PUNCTUATION = /[_.'-]$/;

/** Colleagues are mentioned without their domain, unless that would notify everybody or nobody. */
function getHandle(login: string): string {
    const short = `@${login.split('@', 1)[0]}`;
    const isClear = short !== HERE_TEXT && !ENDS_LIKE_PUNCTUATION.test(short);
    return isClear && areEmailsFromSamePrivateDomain(login, getCurrentUserEmail()) ? short : `@${Str.removeSMSDomain(login)}`;
}

/** @param candidates in their order: the search ends when the list is full */
export function buildUserMentionOptions(candidates: readonly Person[], searchText: string): Mention[] {
    const wanted = StringUtils.normalize(searchText);
    const options: Mention[] = HERE_TEXT.includes(wanted)
        ? [{text: HERE_TEXT, alternateText: translateLocal('mentionSuggestions.hereAlternateText'), handle: HERE_TEXT}]
        : [];
    const logins = new Set<string>();
    for (const person of candidates) {
        const {details, login} = person;
        if (options.length >= MAX_AMOUNT_OF_SUGGESTIONS) {
            break;
        }
        if ((!wanted || getSearchedText(person).includes(wanted)) && !logins.has(login)) {
            logins.add(login);
            const handle = getHandle(login);
            const {accountID, avatar} = details;
            const text = getDisplayNameOrDefault(details);
            // Somebody without a name is called by their address already.
            options.push({text, alternateText: text === login ? text : handle, handle, person: {accountID, avatar, login}});
        }
    }
    return options;
}

export function buildRoomMentionOptions(policyID: string | undefined, searchText: string, compare: Compare): Mention[] {
    const wanted = searchText.toLowerCase();
    const names = getReportsOfPolicy(policyID)
        .filter((report) => isChatRoom(report) && !isThread(report) && !isReportIDArchived(report.reportID))
        .map(({reportName = ''}) => reportName)
        .filter((name) => name.startsWith(CONST.POLICY.ROOM_PREFIX) && name.toLowerCase().includes(wanted));
    return [...new Set(names)]
        .sort(compare)
        .slice(0, MAX_AMOUNT_OF_SUGGESTIONS)
        .map((name) => ({text: name, alternateText: name, handle: name}));
}
