import {StackActions} from '@react-navigation/core';
import {CONST} from '@/CONST';
import {runAfterInteractions} from '@/common/runAfterInteractions';
import {startTimer} from '@/common/timers';
import {getIsNarrowLayout} from '@/libs/ui/getIsNarrowLayout';
import {getPlatform} from '@/platform/appInfo';
import {ROUTES} from '@/ROUTES';
import {NAVIGATORS} from '@/SCREENS';
import {getTopmostReportIDOfState} from '../helpers/reportRoutes';
import type {ReadableState, StateRoute} from '../helpers/state';
import {onceModalClosed} from '../modalClosedEvent';
import {navigationRef} from '../navigationRef';
import {ALL_WIDE_RIGHT_MODALS, isFullScreenName, SUPER_WIDE_RIGHT_MODALS} from '../relations';
import {dispatchTo, getRootState, navigate, runWhenReady} from './navigate';

const {ACTION_TYPE} = CONST.NAVIGATION;

type ContainerRef = typeof navigationRef;

function getPanelState(): ReadableState | undefined {
    return getRootState()?.routes.findLast(({name}) => name === NAVIGATORS.RIGHT_MODAL_NAVIGATOR)?.state;
}

/** Closes the panel pages down to the last one that fits, or the whole panel when that would close nothing. */
function dismissToPanelPage(isWanted: (route: StateRoute, isOnTop: boolean) => boolean): void {
    const panelState = getPanelState();
    if (!panelState) {
        return;
    }
    const lastMatch = panelState.routes.findLastIndex((route, index) => isWanted(route, index + 1 >= panelState.routes.length));
    const distance = panelState.routes.length - lastMatch - 1;
    if (lastMatch === -1 || distance <= 0) {
        dismissModal();
        return;
    }
    dispatchTo(panelState, StackActions.pop(distance));
}

export function dismissToModalStack(screenNames: ReadonlySet<string>): void {
    dismissToPanelPage(({name}) => screenNames.has(name));
}

/** The page on top may be a report too: a chat over the expense that it was opened from. */
export function dismissToPreviousRHP(): void {
    dismissToPanelPage(({name}, isOnTop) => !isOnTop && ALL_WIDE_RIGHT_MODALS.has(name));
}

export function dismissToSuperWideRHP(): void {
    dismissToModalStack(SUPER_WIDE_RIGHT_MODALS);
}

/** Closes the modal on top with all its pages, and runs the callback when it has closed. */
export function dismissModal({ref = navigationRef, callback}: {ref?: ContainerRef; callback?: () => void} = {}): void {
    runWhenReady(() => {
        if (isFullScreenName(ref.getRootState()?.routes.at(-1)?.name)) {
            // Nothing is open. A callback that waited would run when some other panel closes.
            callback?.();
            return;
        }
        if (callback) {
            onceModalClosed(callback);
        }
        ref.dispatch({type: ACTION_TYPE.DISMISS_MODAL});
    });
}

type ReportTarget = {reportID?: string; reportActionID?: string; referrer?: string; backTo?: string};

let reportsOnTheirWay = 0;

/** A panel is closing over the chat that was open before, and another one is about to take that chat's place. */
export function isAnotherReportComing(): boolean {
    return reportsOnTheirWay > 0;
}

let panelsJustLeft = 0;

/** A panel has just made room for a report. */
export function hasReportJustOpened(): boolean {
    return panelsJustLeft > 0;
}

function leavePanelFor(openReport: () => void): void {
    panelsJustLeft += 1;
    openReport();
    runAfterInteractions(() => {
        panelsJustLeft -= 1;
    });
}

/** Closes the modal and shows a report. */
export function dismissModalWithReport({reportID, reportActionID, referrer, backTo}: ReportTarget, ref: ContainerRef = navigationRef): void {
    runWhenReady(() => {
        const topmostFullScreen = getRootState()?.routes.findLast(({name}) => isFullScreenName(name))?.name;
        if (reportID && reportID === getTopmostReportIDOfState(getRootState()) && topmostFullScreen === NAVIGATORS.REPORTS_SPLIT_NAVIGATOR) {
            leavePanelFor(() => dismissModal({ref}));
            return;
        }
        const reportRoute = ROUTES.REPORT_WITH_ID.getRoute(reportID, reportActionID, referrer, backTo);
        if (getIsNarrowLayout() && getPlatform() !== CONST.PLATFORM.WEB) {
            // One change instead of two. There is no browser's history in which the panel's steps would stay.
            leavePanelFor(() => navigate(reportRoute, {forceReplace: true}));
            return;
        }
        const getTopKey = () => ref.getRootState()?.routes.at(-1)?.key;
        const topKey = getTopKey();
        dismissModal({ref});
        if (getTopKey() === topKey) {
            // Nothing has closed
            navigate(reportRoute);
            return;
        }
        // The panel slides away over the new chat. But the browser's history must hear of the closing first, or the steps of the panel would stay in it
        // and the new chat would take the place of the one before.
        reportsOnTheirWay += 1;
        const stopListening = ref.addListener('state', () => {
            stopListening();
            startTimer(() => {
                reportsOnTheirWay -= 1;
                leavePanelFor(() => navigate(reportRoute));
            }, 0);
        });
    });
}
