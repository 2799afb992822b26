/*
 * Builds the entries for adding an expense, changing workspace or approver, viewing details and
 * choosing the layout, keyed by secondary action. Three of them share open, which turns a route
 * into a press handler that carries the report's ID and the way back. Adding an expense has a
 * submenu instead of a handler of its own.
 */
import {CONST} from '@/CONST';
import {useDecisionAccess} from '@/hooks/account/useDecisionAccess';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {getAddExpenseDropdownOptions} from '@/libs/actions/IOU';
import {navigateToDetailsPage} from '@/libs/actions/Report';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {LedgerraIcons} from '@/styles';
import type {Report} from '@/types';
import type {ReportOffers} from '../useReportOffers';
import type {MenuEntry} from './types';

const {ADD_EXPENSE, CHANGE_APPROVER, CHANGE_WORKSPACE, REPORT_LAYOUT, VIEW_DETAILS} = CONST.REPORT.SECONDARY_ACTIONS;
/**
 * Kept outside the hook, so that each render passes the same array to the memoized icon loader.
 */
const ICONS = ['Location', 'ReceiptPlus'] as const;

/** The entries that only open a page. */
export function usePageEntries(report: Report, {policy}: ReportOffers): Record<string, MenuEntry> {
    const {translate} = useLocalize();
    const {Location, ReceiptPlus} = useMemoizedLazyLedgerraIcons(ICONS);
    const mayDecide = useDecisionAccess();
    // Read on the press, because the active route may have changed since the menu was rendered. An
    // empty route becomes undefined, so no way back is passed.
    const getBackTo = () => Navigation.getReportRHPActiveRoute() || undefined;
    // Takes a route and returns the handler; nothing is navigated until that handler is called.
    const open = (route: {getRoute: (reportID: string, backTo?: string) => string}) => () => Navigation.navigate(route.getRoute(report.reportID, getBackTo()));

    // The handler from open is called at once here, but only after the access check has passed.
    const changeApprover = () => mayDecide() && open(ROUTES.REPORT_CHANGE_APPROVER)();

    // The submenu of ADD_EXPENSE drops the value of each dropdown option, and the rest of the
    // option becomes the menu entry.
    return {
        [ADD_EXPENSE]: {
            text: translate('iou.addExpense'),
            backButtonText: translate('iou.addExpense'),
            icon: LedgerraIcons.Plus,
            subMenuItems: getAddExpenseDropdownOptions({Location, ReceiptPlus, Plus: LedgerraIcons.Plus}, report.reportID, policy).map(
                ({value, ...entry}) => entry,
            ),
        },
        [CHANGE_WORKSPACE]: {text: translate('iou.changeWorkspace'), icon: 'Building', onSelected: open(ROUTES.REPORT_WITH_ID_CHANGE_WORKSPACE)},
        [CHANGE_APPROVER]: {text: translate('iou.changeApprover.title'), icon: 'Workflows', onSelected: changeApprover},
        [VIEW_DETAILS]: {text: translate('iou.viewDetails'), icon: 'Info', onSelected: () => navigateToDetailsPage(report, getBackTo())},
        [REPORT_LAYOUT]: {text: translate('reportLayout.reportLayout'), icon: 'List', onSelected: open(ROUTES.REPORT_SETTINGS_REPORT_LAYOUT)},
    };
}
