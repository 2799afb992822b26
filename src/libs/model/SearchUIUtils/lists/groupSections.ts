/** The rows of a grouped search. Each names the search that lists its expenses. */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {Collection} from '@/korund';
import {getCardDescription, getCustomOrFormattedFeedName} from '@/libs/model/CardUtils/texts/names';
import {buildSearchQueryJSON} from '@/libs/model/SearchQueryUtils/facts/queryJSON';
import {buildSearchQueryString} from '@/libs/model/SearchQueryUtils/facts/queryText';
import type {
    DomainMember,
    Maybe,
    SearchCardGroup,
    SearchData,
    SearchMemberGroup,
    SearchQueryJSON,
    SearchWithdrawalIDGroup,
    TransactionCardGroupListItemType,
    TransactionMemberGroupListItemType,
    TransactionWithdrawalIDGroupListItemType,
} from '@/types';
import {GROUP_KEY_PREFIX, listEntries, readEntry} from '../facts/entries';
import {findPerson} from '../relations/recipient';
import {type FormatPhoneNumber, formatSender} from '../texts/formattedProperties';

const {GROUP_BY, SYNTAX_FILTER_KEYS: FILTER, SYNTAX_OPERATORS, TABLE_COLUMNS, SORT_ORDER} = CONST.SEARCH;

function listGroups<Group>(data: Maybe<SearchData>): Group[] {
    // The server sends the groups that the query has asked for.
    return listEntries(data).groups as Group[];
}

/** A feed beside a card would find all cards of the feed. */
const isReplaced = (known: string, key: string) => known === key || (key === FILTER.CARD_ID && known === FILTER.FEED);

function describeGroup(query: Maybe<SearchQueryJSON>, key: string, value: number | string | undefined) {
    const row = {keyForList: `${GROUP_KEY_PREFIX}${value}`, transactions: []};
    if (!query || !value) {
        return row;
    }
    const flatFilters = [...query.flatFilters.filter((filter) => !isReplaced(filter.key, key)), {key, filters: [{operator: SYNTAX_OPERATORS.EQUAL_TO, value}]}];
    // Expenses have none of the groups' columns.
    const order = query.sortBy.startsWith('group') && {sortBy: TABLE_COLUMNS.DATE, sortOrder: SORT_ORDER.DESC};
    return {...row, transactionsQueryJSON: buildSearchQueryJSON(buildSearchQueryString({...query, ...order, flatFilters, groupBy: undefined}))};
}

export function getMemberSections(
    data: Maybe<SearchData>,
    queryJSON: Maybe<SearchQueryJSON>,
    formatPhoneNumber: FormatPhoneNumber,
): [TransactionMemberGroupListItemType[], number] {
    const people = readEntry(data, KORUNDKEYS.PERSONAL_DETAILS_LIST);
    const rows = listGroups<SearchMemberGroup>(data).map((group) => {
        const member = findPerson(people, group.accountID);
        const formattedFrom = formatSender(member, formatPhoneNumber);
        return {groupedBy: GROUP_BY.FROM, ...describeGroup(queryJSON, FILTER.FROM, group.accountID), ...member, ...group, formattedFrom};
    });
    return [rows, rows.length];
}

export function getCardSections(
    data: Maybe<SearchData>,
    queryJSON: Maybe<SearchQueryJSON>,
    cardFeeds?: Maybe<Collection<DomainMember>>,
): [TransactionCardGroupListItemType[], number] {
    const people = readEntry(data, KORUNDKEYS.PERSONAL_DETAILS_LIST);
    const nicknames = Object.values(cardFeeds ?? {}).map((feeds) => feeds?.settings?.companyCardNicknames);
    const rows = listGroups<SearchCardGroup>(data)
        .filter(({cardID}) => cardID)
        .map((group) => ({
            groupedBy: GROUP_BY.CARD,
            ...describeGroup(queryJSON, FILTER.CARD_ID, group.cardID),
            ...findPerson(people, group.accountID),
            ...group,
            formattedCardName: getCardDescription(group),
            formattedFeedName: getCustomOrFormattedFeedName(group.bank, nicknames.find((names) => names?.[group.bank])?.[group.bank]) ?? '',
        }));
    return [rows, rows.length];
}

export function getWithdrawalIDSections(data: Maybe<SearchData>, queryJSON: Maybe<SearchQueryJSON>): [TransactionWithdrawalIDGroupListItemType[], number] {
    const rows = listGroups<SearchWithdrawalIDGroup>(data)
        .filter(({accountNumber}) => accountNumber)
        .map((group) => ({
            groupedBy: GROUP_BY.WITHDRAWAL_ID,
            ...describeGroup(queryJSON, FILTER.WITHDRAWAL_ID, group.entryID),
            ...group,
            formattedWithdrawalID: String(group.entryID),
        }));
    return [rows, rows.length];
}
