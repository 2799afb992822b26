import {isActionLoading} from '@/components/search/rows/actionLoading';
import type {LocaleContextValue} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {getSections, getSortedSections, isTransactionGroupListItemType, isTransactionListItemType, listEntries} from '@/libs/model/SearchUIUtils';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import type {SearchData, SearchKey, SearchListItem, SearchQueryJSON} from '@/types';

const {REPORT_METADATA, SHARED_NVP_PRIVATE_DOMAIN_MEMBER, SNAPSHOT} = KORUNDKEYS.COLLECTION;

type Texts = Pick<LocaleContextValue, 'translate' | 'localeCompare' | 'formatPhoneNumber'>;

export type RowSettings = Texts & {searchKey?: SearchKey; archivedReportsIDList?: ReadonlySet<string>};

export const getSnapshot = (hash: number) => Korund.get(memberKey(SNAPSHOT, hash));

/** The rows that wait for the server stay in the list, whatever their report has become meanwhile. */
function findWaitingReports(data: SearchData | undefined): Set<string> {
    return new Set(listEntries(data).reports.flatMap(({reportID}) => (isActionLoading(reportID) ? [memberKey(REPORT_METADATA, reportID)] : [])));
}

/** The sorted rows of some results, and how many results they stand for, which is where the next page begins. */
export function buildRows(queryJSON: SearchQueryJSON, data: SearchData | undefined, settings: RowSettings): {rows: SearchListItem[]; count: number} {
    const {type, status, groupBy, sortBy, sortOrder} = queryJSON;
    const {translate, localeCompare, formatPhoneNumber, searchKey, archivedReportsIDList} = settings;
    const [sections, count] = getSections({
        type,
        data,
        queryJSON,
        groupBy,
        translate,
        formatPhoneNumber,
        archivedReportsIDList,
        currentAccountID: getCurrentUserAccountID(),
        currentUserEmail: getCurrentUserEmail(),
        currentSearch: searchKey,
        isActionLoadingSet: findWaitingReports(data),
        cardFeeds: groupBy ? Korund.getAll(SHARED_NVP_PRIVATE_DOMAIN_MEMBER) : undefined,
    });
    const sorted = getSortedSections(type, status, sections, localeCompare, translate, sortBy, sortOrder, groupBy);
    return {rows: groupBy ? sorted.map((row) => withExpenses(row, settings)) : sorted, count};
}

/** A group holds what its own search has found so far, so that it is ticked like a report. */
function withExpenses(row: SearchListItem, settings: RowSettings): SearchListItem {
    const query = 'transactionsQueryJSON' in row ? row.transactionsQueryJSON : undefined;
    const data = query && getSnapshot(query.hash)?.data;
    if (!query || !data || !isTransactionGroupListItemType(row)) {
        return row;
    }
    return {...row, transactions: buildRows(query, data, settings).rows.filter(isTransactionListItemType)};
}
