// The other rows under a search field.
import {CONST} from '@/CONST';
import {joinTexts} from '@/common/joinTexts';
import {StringUtils} from '@/common/StringUtils';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {createOptionFromReport} from '@/libs/model/OptionsListUtils/lists/createOption';
import {combineOrderingOfReportsAndPersonalDetails} from '@/libs/model/OptionsListUtils/lists/ordering';
import type {Option, OptionList} from '@/libs/model/OptionsListUtils/lists/types';
import {getSearchOptions} from '@/libs/model/OptionsListUtils/lists/validOptions';
import {buildSearchQueryJSON} from '@/libs/model/SearchQueryUtils/facts/queryJSON';
import {buildReadableQuery} from '@/libs/model/SearchQueryUtils/texts/displayText';
import {getReport} from '@/libs/records/reports';
import {translateLocal} from '@/libs/text/Localize';
import type {SearchQueryItem} from '@/types';

const {DATA_TYPES, SEARCH_ROUTER_ITEM_TYPE: ITEM_TYPE} = CONST.SEARCH;
/**
 * Limits the search itself and, once more, the joined list of chats and people.
 */
const MAX_OPTIONS = 20;

export type SearchRouterRow = SearchQueryItem | Option;

/**
 * The property's presence alone decides. An `Option` that gained a `searchItemType` would be taken
 * for a query item.
 */
export const isSearchQueryItem = (row: SearchRouterRow): row is SearchQueryItem => 'searchItemType' in row;

/** The recent chats, or the chats and people that match the text. */
export function findChatsAndPeople(options: OptionList, text: string): Option[] {
    const searchQuery = text.trim();
    const config = {searchQuery, maxResults: MAX_OPTIONS, includeReadOnly: true, includeUserToInvite: true, shouldShowGBR: false, shouldUnreadBeBold: true};
    const found = getSearchOptions({options, ...config});
    // Without text there is nothing to rank by, so the recent chats go out as found, and people
    // are left out.
    if (!searchQuery) {
        return found.recentReports;
    }
    const ordered = combineOrderingOfReportsAndPersonalDetails(found, searchQuery, {sortByReportTypeInSearch: true, preferChatRoomsOverThreads: true});
    // Chats come before people, and the person to invite comes last, so the cut hits that row
    // first. With 15 chats and 8 people, 5 people remain and the invitation is dropped.
    return [...ordered.recentReports, ...ordered.personalDetails, ...(found.userToInvite ? [found.userToInvite] : [])].slice(0, MAX_OPTIONS);
}

/** The newest first. */
export function getRecentSearchItems(): SearchQueryItem[] {
    // `Object.entries` makes a new array, so sorting in place leaves the stored record alone. A
    // missing record gives an empty list.
    const searches = Object.entries(Korund.get(KORUNDKEYS.RECENT_SEARCHES) ?? {}).sort(([, a], [, b]) => Date.parse(b.timestamp) - Date.parse(a.timestamp));
    return searches.flatMap(([hash, {query}]) => {
        const queryJSON = buildSearchQueryJSON(query, query);
        // A stored query that can't be parsed is left out and doesn't spoil the rest of the list.
        if (!queryJSON) {
            return [];
        }
        const {text, substitutions} = buildReadableQuery(queryJSON);
        // The text shows names, so the substitutions must travel with it: they lead from those
        // names back to the IDs of the stored query.
        return {keyForList: `recent${hash}`, searchItemType: ITEM_TYPE.SEARCH, singleIcon: 'History', text, searchQuery: text, substitutions};
    });
}

/** Offers to search the open chat: the expenses of a workspace chat, the invoices of an invoice room, the messages of any other. */
export function getContextualSearchItem(reportID: string | undefined): SearchQueryItem | undefined {
    const report = getReport(reportID);
    // Of a chat that is gone only the refusal is known.
    if (!report?.reportID) {
        return undefined;
    }
    const {text, alternateText, isInvoiceRoom, isPolicyExpenseChat} = createOptionFromReport(report, undefined, {showPersonalDetails: true});
    const {policyID, invoiceReceiver} = report;
    // The chat's name is preferred, then its alternate text, then its ID, so the row has something
    // to show for a chat without a name.
    const searchQuery = StringUtils.lineBreaksToSpaces(text || alternateText || report.reportID);
    // Only an individual receiver has an account ID to search by. For others this is empty, and
    // `getContextualSearchQuery` then passes no receiver's name on.
    const receiverID = invoiceReceiver?.type === CONST.REPORT.INVOICE_RECEIVER_TYPE.INDIVIDUAL ? String(invoiceReceiver.accountID) : '';
    // The order of the properties counts: the chat values are defaults, and the spreads at the end
    // overwrite them for an invoice room or a workspace chat. Spreading `false` adds nothing.
    return {
        keyForList: 'contextualSearch',
        searchItemType: ITEM_TYPE.CONTEXTUAL_SUGGESTION,
        singleIcon: 'MagnifyingGlass',
        text: joinTexts(translateLocal('search.searchIn'), searchQuery),
        searchQuery,
        policyID,
        roomType: DATA_TYPES.CHAT,
        autocompleteID: report.reportID,
        ...(isInvoiceRoom && {roomType: DATA_TYPES.INVOICE, autocompleteID: receiverID}),
        ...(isPolicyExpenseChat && {roomType: DATA_TYPES.EXPENSE, autocompleteID: policyID ?? ''}),
    };
}
