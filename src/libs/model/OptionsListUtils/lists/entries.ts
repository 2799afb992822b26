import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Computation, Korund} from '@/korund';
import {runInSlices} from '@/korund/nextTask';
import {isChatRoom} from '@/libs/model/ReportUtils/facts/kinds';
import {getChatByParticipants} from '@/libs/model/ReportUtils/relations/chatKinds';
import {getReportOrDraftReport} from '@/libs/model/ReportUtils/relations/lookups';
import {getParticipantsAccountIDsForDisplay} from '@/libs/model/ReportUtils/relations/participants';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getPersonalDetail} from '@/libs/records/people';
import {translateLocal} from '@/libs/text/Localize';
import type {Maybe, OptionData, PersonalDetails, PersonalDetailsList, Report} from '@/types';
import {createOption, createOptionFromReport, outlineOption} from './createOption';
import {buildSearchKey, getCountryCode} from './matching';
import {optionsOrderBy, orderPersonalDetailsOptions, orderReportOptions} from './ordering';
import type {Option, OptionList} from './types';

// An entry is a row without what only a drawn row needs: second line, pictures, dots. It is told from a whole row by its `searchKey`.

export const DEFAULT_MAX_RECENT_REPORTS = 500;

function toEntry(outline: Option, item: PersonalDetails | Report): Option {
    const alternateText = outline.isThread ? translateLocal('threads.thread') : undefined;
    return {...outline, item, searchKey: buildSearchKey({...outline, alternateText})};
}

const reportEntries = Korund.computeEach(KORUNDKEYS.COLLECTION.REPORT, (report) => {
    const accountIDs = getParticipantsAccountIDsForDisplay(report);
    return report.reportID && (accountIDs.length > 0 || isChatRoom(report)) ? toEntry(outlineOption(accountIDs, undefined, report), report) : undefined;
});

const orderedReports = new Computation(() => orderReportOptions(Object.values(reportEntries.getAll())));

/** All people are one record, so their entries are kept by the person's own part of it. */
const personEntries = new WeakMap<PersonalDetails, {basis: string; entry: Option}>();

const getPeople = (): PersonalDetailsList => Korund.get(KORUNDKEYS.PERSONAL_DETAILS_LIST) ?? {};

/** What a name depends on beside the person: how phone numbers are written, and the word for somebody hidden. */
const getBasisOfNames = () => `${getCountryCode()} ${translateLocal('common.hidden')}`;

function getPersonEntry(person: Maybe<PersonalDetails>, people: PersonalDetailsList, basis: string): Option | undefined {
    if (!person?.accountID) {
        return undefined;
    }
    let known = personEntries.get(person);
    if (known?.basis !== basis) {
        known = {basis, entry: toEntry(outlineOption([person.accountID], people, undefined, true), person)};
        personEntries.set(person, known);
    }
    return known.entry;
}

const orderedPeople = new Computation(() => {
    const people = getPeople();
    const basis = getBasisOfNames();
    return orderPersonalDetailsOptions(Object.values(people).flatMap((person) => getPersonEntry(person, people, basis) ?? []));
});

/** An entry for every report and every person, in their base order. Only the entries of what has changed since the last call are made anew. */
export function createOptionList(): OptionList {
    return {reports: orderedReports.get(), personalDetails: orderedPeople.get()};
}

/** Makes the entries that are due in slices, so that the app draws meanwhile. Returns what calls it off. */
export function prepareOptionList(onPrepared: () => void): () => void {
    const steps: Array<() => void> = [];
    const order = () => void steps.push(runInSlices([orderedReports, orderedPeople], (list) => void list.get(), onPrepared));
    const preparePeople = () => {
        const people = getPeople();
        const basis = getBasisOfNames();
        steps.push(runInSlices(Object.values(people), (person) => void getPersonEntry(person, people, basis), order));
    };
    const stopReports = reportEntries.subscribe(() => {
        stopReports();
        // A person's row has the ID of the chat with them. The first one would wait until all chats are indexed for that.
        steps.push(runInSlices([getCurrentUserAccountID()], (accountID) => void getChatByParticipants([accountID]), preparePeople));
    });
    steps.push(stopReports);
    return () => {
        for (const stop of steps) {
            stop();
        }
    };
}

/** All people, and only the latest reports. The others cost nothing, and the people in them are still found. */
export function createFilteredOptionList({maxRecentReports = DEFAULT_MAX_RECENT_REPORTS, includeP2P = true} = {}): OptionList {
    const reports = Object.values(Korund.getAll(KORUNDKEYS.COLLECTION.REPORT));
    const latest = optionsOrderBy(reports, (report) => report.lastVisibleActionCreated ?? '', maxRecentReports);
    return {reports: latest.flatMap(({reportID}) => reportEntries.get(reportID) ?? []), personalDetails: includeP2P ? orderedPeople.get() : []};
}

/** The report as it is now, which may be newer than the one that the row was made from. */
export function getReportOfOption({reportID, item}: OptionData): Report | undefined {
    return getReportOrDraftReport(reportID) ?? (item && 'reportID' in item ? item : undefined);
}

/** The whole row of a report's entry. */
export function completeReportOption(option: Option): Option {
    const report = option.searchKey === undefined ? undefined : getReportOfOption(option);
    return report ? createOptionFromReport(report) : option;
}

/** The whole row of a person's entry. It has the ID of the user's chat with them, where there is one. */
export function completePersonOption(option: Option): Option {
    const person = option.searchKey === undefined ? undefined : getPersonalDetail(option.accountID);
    if (!person) {
        return option;
    }
    const chat = getChatByParticipants([person.accountID, getCurrentUserAccountID()]);
    return {...createOption([person.accountID], undefined, chat, {showPersonalDetails: true}), item: person};
}

/** Whether two lists hold the same reports and the same people in the same order. */
export function shallowOptionsListCompare(left: Maybe<OptionList>, right: Maybe<OptionList>): boolean {
    return (
        !!left &&
        !!right &&
        left.reports.length === right.reports.length &&
        left.personalDetails.length === right.personalDetails.length &&
        left.reports.every(({reportID}, index) => reportID === right.reports[index]?.reportID) &&
        left.personalDetails.every(({login}, index) => login === right.personalDetails[index]?.login)
    );
}
