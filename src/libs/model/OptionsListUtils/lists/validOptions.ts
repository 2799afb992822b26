/*
 * Turns the entries of chats and people into the rows that a picker offers, and narrows or
 * reorders rows that are made already. The main path runs through getValidOptions: it gathers the
 * logins to withhold, matches what is typed, orders the matching chats, checks them up to the
 * limit and writes out those it keeps. Chats are settled before people, because people get the
 * room that the chats leave and skip the logins those chats stand for. The invitation is worked
 * out last, from the finished lists.
 */
import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getReportsOfType} from '@/libs/records/reports';
import type {LoginList, Maybe} from '@/types';
import {getLastIOUCreationDate, isLiveWorkspaceChat, prepareReportOptionsForDisplay} from './display';
import {completePersonOption} from './entries';
import {filterUserToInvite} from './invitation';
import {
    filterCurrentUserOption,
    filterPersonalDetails,
    filterReports,
    filterSelfDMChat,
    filterWorkspaceChats,
    getSearchValueForPhoneOrEmail,
    splitSearchValue,
} from './matching';
import {
    type CombineConfig,
    combineOrderingOfReportsAndPersonalDetails,
    getRepresentedLogins,
    orderReportOptions,
    orderReportOptionsWithSearch,
    takeFirst,
} from './ordering';
import {isReportSelected} from './selection';
import type {GetOptionsConfig, InviteConfig, LoginMarks, Option, OptionList, Options} from './types';
import {getRestrictedLogins, isValidReport} from './validity';

const {EXPENSE, INVOICE, IOU} = CONST.REPORT.TYPE;

// The steps go from cheap to dear, and each hands on fewer rows: match all, order the matches, check until there are enough, write those out.

function joinMarks(...lists: ReadonlyArray<Maybe<LoginMarks>>): LoginMarks {
    // False marks are dropped before the lists are merged, so a later list can't undo an earlier
    // one: {a: true} joined with {a: false} still gives {a: true}.
    return Object.fromEntries(lists.flatMap((marks) => Object.entries(marks ?? {}).filter(([, isMarked]) => isMarked)));
}

const isLeftOutAsSelected = (option: Option, config: GetOptionsConfig) => !config.includeSelectedOptions && isReportSelected(option, config.selectedOptions);

const isOfferedReport = (option: Option, config: GetOptionsConfig) => !isLeftOutAsSelected(option, config) && isValidReport(option, config);

/** Only these have a latest expense. To ask all of thousands of chats for theirs would take longer than all the rest. */
function getChatsWithReports(): Set<string | undefined> {
    return new Set([EXPENSE, INVOICE, IOU].flatMap((type) => getReportsOfType(type)).map(({chatReportID}) => chatReportID));
}

function orderReports(entries: readonly Option[], searchValue: string, config: GetOptionsConfig): Option[] {
    const isRanked = !!searchValue || config.preferPolicyExpenseChat || config.preferRecentExpenseReports || config.preferChatRoomsOverThreads;
    if (!isRanked) {
        return orderReportOptions(entries);
    }
    // The latest expense is looked up only for the action CREATE. For another action the
    // preference is still passed on, but no dates are added here.
    if (!config.preferRecentExpenseReports || config.action !== CONST.IOU.ACTION.CREATE) {
        return orderReportOptionsWithSearch(entries, searchValue, config);
    }
    const chats = getChatsWithReports();
    // The date goes on a copy, because the entries belong to the caller's list and are gone
    // through again for the separate lists.
    const dated = entries.map((entry) => (chats.has(entry.reportID) ? {...entry, lastIOUCreationDate: getLastIOUCreationDate(entry.reportID)} : entry));
    return orderReportOptionsWithSearch(dated, searchValue, config);
}

function getRecentReports(entries: readonly Option[], searchValue: string, config: GetOptionsConfig): Option[] {
    // Chats with a list of their own are turned away here, or they would stand in the picker twice
    // and use up the limit.
    const hasOwnList = (entry: Option) =>
        (config.shouldSeparateSelfDMChat && entry.isSelfDM) || (config.shouldSeparateWorkspaceChat && isLiveWorkspaceChat(entry));
    // The smaller limit wins: 20 rows in all and 5 chats give 5, and without either there is no
    // limit.
    const limit = Math.min(config.maxElements ?? Number.POSITIVE_INFINITY, config.maxRecentReportsToShow ?? Number.POSITIVE_INFINITY);
    // Ordering has to come before the cut; otherwise the limit would keep whichever chats happen
    // to stand first in the list.
    const ordered = orderReports(filterReports(entries, splitSearchValue(searchValue)), searchValue, config);
    return prepareReportOptionsForDisplay(
        takeFirst(ordered, limit, (entry) => !hasOwnList(entry) && isOfferedReport(entry, config)),
        config,
    );
}

/** The few chats that stand apart are written out before they are searched, since a workspace's chat is found by the name that it gets there. */
function getSeparateChats(entries: readonly Option[], isWanted: (entry: Option) => boolean | undefined, config: GetOptionsConfig): Option[] {
    const offered = entries.filter((entry) => isWanted(entry) && isOfferedReport(entry, config));
    // The empty search value leaves the order to the preferences in the config; what is typed is
    // applied by the caller.
    return prepareReportOptionsForDisplay(orderReports(offered, '', config), config);
}

function isOfferedPerson(option: Option, config: GetOptionsConfig): boolean {
    const {login, accountID, item} = option;
    return (
        !!login &&
        config.loginsToExclude?.[login] !== true &&
        !(item && 'isOptimisticPersonalDetail' in item && item.isOptimisticPersonalDetail) &&
        (!!config.includeCurrentUser || accountID !== getCurrentUserAccountID()) &&
        (!!config.includeDomainEmail || !Str.isDomainEmail(login)) &&
        !isLeftOutAsSelected(option, config)
    );
}

function preparePerson(entry: Option, {selectedOptions, shouldBoldTitleByDefault = true}: GetOptionsConfig): Option {
    return {...completePersonOption(entry), isSelected: isReportSelected(entry, selectedOptions), isBold: shouldBoldTitleByDefault};
}

/** Passes each login once. */
function takeNewLogins(known = new Set<string>()): (option: Option) => boolean {
    // Set.add returns the set, which is truthy, so the first row with a login passes and is
    // remembered in the same step. Rows without a login share the key '' and count as one. The
    // given set is changed, so each pass over a list needs a fresh one.
    return ({login}) => !known.has(login ?? '') && !!known.add(login ?? '');
}

function getPeople(matches: readonly Option[], recentReports: readonly Option[], config: GetOptionsConfig): Option[] {
    // With 20 rows wanted and 8 chats found, 12 people fit. Without maxElements there is no limit.
    const limit = config.maxElements === undefined ? undefined : config.maxElements - recentReports.length;
    const isNew = takeNewLogins(getRepresentedLogins(recentReports));
    // The order of the two checks matters: isNew remembers the login, so a row that is not offered
    // must not reach it, or a later row with the same login would be dropped.
    return takeFirst(matches, limit, (entry) => isOfferedPerson(entry, config) && isNew(entry)).map((entry) => preparePerson(entry, config));
}

export function getEmptyOptions(): Options {
    return {recentReports: [], personalDetails: [], userToInvite: null, currentUserOption: null, workspaceChats: []};
}

/** What a picker offers for what is typed: in order, and ready to be drawn. People keep the order of the list, which is that of their names. */
export function getValidOptions(options: OptionList, givenConfig: GetOptionsConfig = {}): Options {
    // includePeople follows includeP2P unless it is given, so a picker that turns off chats with
    // people lists no people either.
    const {
        excludeLogins,
        loginsToExclude,
        canShowProbewick,
        searchString = '',
        includeRecentReports = true,
        includeP2P = true,
        includePeople = includeP2P,
    } = givenConfig;
    // From here on the config carries the joined marks, so that chats, people and the invitation
    // work from the same list.
    const withheld = joinMarks({[CONST.EMAIL.NOTIFICATIONS]: true}, excludeLogins, loginsToExclude, getRestrictedLogins(givenConfig, canShowProbewick));
    const config = {...givenConfig, loginsToExclude: withheld};
    const searchValue = getSearchValueForPhoneOrEmail(searchString);
    const terms = splitSearchValue(searchValue);

    const reports = includeRecentReports ? options.reports : [];
    const recentReports = getRecentReports(reports, searchValue, config);
    const workspaceChats = config.shouldSeparateWorkspaceChat ? filterWorkspaceChats(getSeparateChats(reports, isLiveWorkspaceChat, config), terms) : [];
    const [selfDM] = config.shouldSeparateSelfDMChat ? getSeparateChats(reports, (entry) => entry.isSelfDM, config) : [];

    const people = includePeople ? filterPersonalDetails(options.personalDetails, terms) : [];
    const personalDetails = getPeople(people, recentReports, config);
    const ownAccountID = getCurrentUserAccountID();
    // The user is sought among the matches, since the offered people leave them out by default.
    // They get a row of their own only when they match the search.
    const user = people.find(({accountID}) => accountID === ownAccountID);

    const found = {
        recentReports,
        personalDetails,
        workspaceChats,
        selfDMChat: filterSelfDMChat(selfDM, terms),
        currentUserOption: user && preparePerson(user, config),
    };
    return {...found, userToInvite: config.includeUserToInvite && includePeople ? filterUserToInvite(found, searchValue, undefined, undefined, config) : null};
}

/** Narrows down what a picker offers. */
export function filterOptions(options: Options, searchText: string, countryCode?: number, loginList?: Maybe<LoginList>, config?: InviteConfig): Options {
    const searchValue = getSearchValueForPhoneOrEmail(searchText, countryCode);
    const terms = splitSearchValue(searchValue);
    const found = {
        recentReports: filterReports(options.recentReports, terms),
        personalDetails: filterPersonalDetails(options.personalDetails, terms),
        currentUserOption: filterCurrentUserOption(options.currentUserOption, terms),
        workspaceChats: filterWorkspaceChats(options.workspaceChats ?? [], terms),
        selfDMChat: filterSelfDMChat(options.selfDMChat, terms),
    };
    return {...found, userToInvite: filterUserToInvite(found, searchValue, loginList, countryCode, config)};
}

export function filterAndOrderOptions(
    options: Options,
    searchText: string,
    countryCode?: number,
    loginList?: Maybe<LoginList>,
    config: CombineConfig & InviteConfig = {},
): Options {
    // Blank text keeps the options as they are, with the invitation they hold; the ordering below
    // runs either way.
    const found = searchText.trim() ? filterOptions(options, searchText, countryCode, loginList, config) : options;
    const {recentReports, personalDetails} = combineOrderingOfReportsAndPersonalDetails(found, searchText, config);
    return {...found, recentReports, personalDetails: personalDetails.filter(takeNewLogins())};
}

type SearchOptionsInput = Pick<
    GetOptionsConfig,
    'betas' | 'includeCurrentUser' | 'includeReadOnly' | 'includeRecentReports' | 'includeUserToInvite' | 'shouldShowGBR' | 'shouldUnreadBeBold'
> & {options: OptionList; isUsedInChatFinder?: boolean; searchQuery?: string; maxResults?: number};

/** Everything that the user can go to. */
export function getSearchOptions({options, isUsedInChatFinder = true, searchQuery, maxResults, ...config}: SearchOptionsInput): Options {
    // The caller's settings are spread first, so the fixed ones below win. In the chat finder rows
    // show the last message and aren't bold by default; elsewhere it is the other way round.
    return getValidOptions(options, {
        ...config,
        includeMultipleParticipantReports: true,
        includeOwnedWorkspaceChats: true,
        includeThreads: true,
        includeMoneyRequests: true,
        includeTasks: true,
        includeSelfDM: true,
        excludeHiddenThreads: true,
        showChatPreviewLine: isUsedInChatFinder,
        shouldBoldTitleByDefault: !isUsedInChatFinder,
        maxElements: maxResults,
        searchString: searchQuery,
    });
}

/**
 * Neither the user nor an invitation is asked for, so the list of people lacks the user and
 * userToInvite is null.
 */
export function getMemberInviteOptions(personalDetails: readonly Option[], excludeLogins?: LoginMarks, includeSelectedOptions = false): Options {
    return getValidOptions({reports: [], personalDetails}, {excludeLogins, includeSelectedOptions, includeRecentReports: false});
}
