import {useNavigation} from '@react-navigation/core';
import {useEffect, useEffectEvent, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {PrevNextButtons} from '@/components/kit/buttons/PrevNextButtons';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {isSearchRunning, search} from '@/libs/actions/Search';
import {getSections, getSortedSections, isTransactionReportGroupListItemType} from '@/libs/model/SearchUIUtils';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';

/** So many reports before the last one that is loaded, the next page is asked for. */
const REPORTS_AHEAD = 5;
const NONE: string[] = [];

/** The reports of the last search in the order of its list. None after a search for anything else. */
function useFoundReports() {
    const {translate, localeCompare, formatPhoneNumber} = useLocalize();
    return useComputed(() => {
        const queryJSON = Korund.get(KORUNDKEYS.REPORT_NAVIGATION_LAST_SEARCH_QUERY)?.queryJSON;
        const results = queryJSON && Korund.get(memberKey(KORUNDKEYS.COLLECTION.SNAPSHOT, queryJSON.hash));
        if (queryJSON?.type !== CONST.SEARCH.DATA_TYPES.EXPENSE_REPORT || !results) {
            return {reportIDs: NONE};
        }
        const {type, status, sortBy, sortOrder} = queryJSON;
        const viewer = {currentAccountID: getCurrentUserAccountID(), currentUserEmail: getCurrentUserEmail()};
        const [rows, count] = getSections({type, data: results.data, queryJSON, translate, formatPhoneNumber, ...viewer});
        const sorted = getSortedSections(type, status, rows, localeCompare, translate, sortBy, sortOrder);
        return {
            reportIDs: sorted.filter(isTransactionReportGroupListItemType).map(({reportID}) => reportID),
            nextPage: results.search.hasMoreResults ? {queryJSON, offset: count} : undefined,
        };
    }, [translate, localeCompare, formatPhoneNumber]);
}

/** Pages through the reports that a search has found. The page stays the same, so Back leads to the results. */
export function MoneyRequestReportNavigation({reportID}: {reportID: string}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const {isOffline} = useNetwork();
    const navigation = useNavigation();
    const found = useFoundReports();

    // A report that is approved leaves the list of those to approve, and its neighbours must still be reached from it.
    const [reportIDs, setReportIDs] = useState<readonly string[]>(found.reportIDs);
    if (reportIDs !== found.reportIDs && found.reportIDs.includes(reportID)) {
        setReportIDs(found.reportIDs);
    }
    const index = reportIDs.indexOf(reportID);

    const neededOffset = index >= 0 && index >= reportIDs.length - REPORTS_AHEAD && !isOffline ? found.nextPage?.offset : undefined;
    const loadMore = useEffectEvent(() => {
        if (found.nextPage) {
            search({...found.nextPage, prevReportsLength: reportIDs.length, isLoading: isSearchRunning(found.nextPage.queryJSON.hash)});
        }
    });
    useEffect(() => {
        if (neededOffset !== undefined) {
            loadMore();
        }
    }, [neededOffset]);

    if (index < 0 || reportIDs.length < 2) {
        return null;
    }
    const leadTo = (neighbourID: string | undefined) =>
        neighbourID ? () => navigation.dispatch({type: 'SET_PARAMS', payload: {params: {reportID: neighbourID}}}) : undefined;
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3, styles.mh2]}>
            {!isSmallScreenWidth && (
                <Text style={[styles.textLabelSupporting, styles.textTabular]}>
                    {translate('expenseTable.reportPosition', {position: index + 1, total: reportIDs.length})}
                </Text>
            )}
            <PrevNextButtons
                previousLabel={translate('expenseTable.previousReport')}
                nextLabel={translate('expenseTable.nextReport')}
                onPrevious={leadTo(reportIDs[index - 1])}
                onNext={leadTo(reportIDs[index + 1])}
            />
        </View>
    );
}
