import {useRoute} from '@react-navigation/core';
import {MoneyReportHeader, type MoneyReportHeaderProps} from '@/components/expenses/header/MoneyReportHeader';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useSearchActions, useSearchState} from '@/hooks/search/useSearchContext';
import {useComputed} from '@/hooks/store/useComputed';
import {Navigation} from '@/libs/Navigation';
import {getTextParam} from '@/libs/Navigation/helpers/state';
import {ROUTES} from '@/ROUTES';
import {SCREENS} from '@/SCREENS';
import {MoneyRequestReportNavigation} from './MoneyRequestReportNavigation';
import {SelectionMenu} from './selection/SelectionMenu';
import {findSelectedExpenses} from './selection/useSelection';

const SEARCH_SCREENS: readonly string[] = [SCREENS.RIGHT_MODAL.SEARCH_MONEY_REQUEST_REPORT, SCREENS.SEARCH.MONEY_REQUEST_REPORT];

/** A report's header with what its screen adds: the menu of ticked expenses, and the way to the other reports of a search. */
export function ReportViewHeader({report, onBackButtonPress, children}: Pick<MoneyReportHeaderProps, 'report' | 'onBackButtonPress' | 'children'>) {
    const {reportID, chatReportID} = report;
    const route = useRoute();
    const backTo = getTextParam(route, 'backTo');
    const {isSmallScreenWidth, isInNarrowPaneModal} = useResponsiveLayout();
    const {clearSelectedTransactions} = useSearchActions();
    // All ticks belong to one report, so the first one tells which.
    const firstID = useSearchState(({selectedTransactionIDs}) => selectedTransactionIDs[0]);
    const isSelecting = useComputed(() => !!firstID && findSelectedExpenses(reportID, [firstID]).length > 0, [reportID, firstID]);

    const leave = () => Navigation.goBack(backTo ?? (isInNarrowPaneModal ? undefined : ROUTES.REPORT_WITH_ID.getRoute(chatReportID)));
    return (
        <MoneyReportHeader
            report={report}
            backTo={backTo}
            // There the report takes the place of the results, also in a wide window.
            shouldDisplayBackButton={route.name === SCREENS.SEARCH.MONEY_REQUEST_REPORT || undefined}
            onBackButtonPress={isSelecting && isSmallScreenWidth ? () => clearSelectedTransactions(true) : onBackButtonPress}
            selectionMenu={isSelecting && <SelectionMenu report={report} onLeave={leave} />}
        >
            {SEARCH_SCREENS.includes(route.name) && <MoneyRequestReportNavigation reportID={reportID} />}
            {children}
        </MoneyReportHeader>
    );
}
