import {CONST} from '@/CONST';
import type {Collection} from '@/korund';
import type {DomainMember, Maybe, SearchDataType, SearchGroupBy, SearchListItem} from '@/types';
import {getReportActionsSections, getTaskSections} from './chatSections';
import {getReportSections, getTransactionsSections, type ReportSectionsInput} from './expenseSections';
import {getCardSections, getMemberSections, getWithdrawalIDSections} from './groupSections';

const {DATA_TYPES, GROUP_BY} = CONST.SEARCH;

export type SectionsInput = ReportSectionsInput & {
    type: SearchDataType;
    groupBy?: SearchGroupBy;
    archivedReportsIDList?: ReadonlySet<string>;
    cardFeeds?: Maybe<Collection<DomainMember>>;
};

/** The rows of a search's results, unsorted, and how many results they stand for. */
export function getSections({type, groupBy, archivedReportsIDList, cardFeeds, ...input}: SectionsInput): [rows: SearchListItem[], count: number] {
    const {data, formatPhoneNumber, queryJSON} = input;
    if (type === DATA_TYPES.CHAT) {
        return getReportActionsSections(data);
    }
    if (type === DATA_TYPES.TASK) {
        return getTaskSections(data, formatPhoneNumber, archivedReportsIDList);
    }
    if (type === DATA_TYPES.EXPENSE_REPORT) {
        return getReportSections(input);
    }
    switch (groupBy) {
        case GROUP_BY.FROM:
            return getMemberSections(data, queryJSON, formatPhoneNumber);
        case GROUP_BY.CARD:
            return getCardSections(data, queryJSON, cardFeeds);
        case GROUP_BY.WITHDRAWAL_ID:
            return getWithdrawalIDSections(data, queryJSON);
        default:
            return getTransactionsSections(input);
    }
}
