import {NAVIGATORS} from '@/SCREENS';
import {StyleVariables} from '@/styles/StyleVariables';
import {isFullScreenName, SUPER_WIDE_RIGHT_MODALS, WIDE_RIGHT_MODALS} from '../relations';
import {getTextParam, type ReadableState, type StateRoute} from './state';

/** What stays visible of the page beneath the widest panel. */
const SUPER_WIDE_MARGIN = StyleVariables.navigationTabBarSize + StyleVariables.gutterWidth * 2;
const SUPER_WIDE_MAX_WIDTH = 1260;

/** How much wider than others a panel is that shows a receipt beside its page. */
export function calculateReceiptPaneRHPWidth(windowWidth: number): number {
    const freeWidth = windowWidth - StyleVariables.sideBarWidth - SUPER_WIDE_MARGIN;
    return Math.max(0, Math.min(StyleVariables.receiptPaneRHPMaxWidth, freeWidth));
}

export function getWideRHPWidth(windowWidth: number): number {
    return StyleVariables.sideBarWidth + calculateReceiptPaneRHPWidth(windowWidth);
}

/** The width of a panel that shows a whole expense report. It is never narrower than a wide one. */
export function calculateSuperWideRHPWidth(windowWidth: number): number {
    return Math.max(getWideRHPWidth(windowWidth), Math.min(SUPER_WIDE_MAX_WIDTH, windowWidth - SUPER_WIDE_MARGIN));
}

export type PanelWidth = 'single' | 'wide' | 'superWide';

/** An expense shows its receipt beside it. Any other report that was opened from the search is a chat and needs no more room than other pages. */
function getPanelWidth(route: StateRoute, expenseReportIDs: ReadonlySet<string>): PanelWidth {
    if (SUPER_WIDE_RIGHT_MODALS.has(route.name)) {
        return 'superWide';
    }
    return WIDE_RIGHT_MODALS.has(route.name) && expenseReportIDs.has(getTextParam(route, 'reportID') ?? '') ? 'wide' : 'single';
}

/** The pages of the right-hand panel from bottom to top; none while another area lies over the panel. */
export function getOpenPanelPages(rootState: ReadableState | undefined, expenseReportIDs: ReadonlySet<string>): Array<{key: string; width: PanelWidth}> {
    const panel = rootState?.routes.findLast(({name}) => name === NAVIGATORS.RIGHT_MODAL_NAVIGATOR);
    if (!panel?.state || isFullScreenName(rootState?.routes.at(-1)?.name)) {
        return [];
    }
    return panel.state.routes.map((route) => ({key: route.key ?? '', width: getPanelWidth(route, expenseReportIDs)}));
}
