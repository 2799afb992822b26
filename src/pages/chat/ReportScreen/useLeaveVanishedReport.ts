import {useEffect, useEffectEvent, useRef} from 'react';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {setShouldShowComposeInput} from '@/libs/actions/Composer';
import {navigateToDovettaChat, staysReadable} from '@/libs/actions/Report';
import {isAnonymousUser} from '@/libs/actions/Session';
import {isMoneyRequestReportPendingDeletion} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getFocusedReportID} from '@/libs/records/place';
import {ROUTES} from '@/ROUTES';
import type {Report} from '@/types';

async function leave({reportID, parentReportID}: Report): Promise<void> {
    Navigation.dismissModal();
    await Navigation.isNavigationReady();
    if (Navigation.getTopmostReportId() === reportID) {
        Navigation.popToSidebar();
    }
    if (!parentReportID) {
        navigateToDovettaChat();
    } else if (!isMoneyRequestReportPendingDeletion(parentReportID)) {
        Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(parentReportID));
    }
}

/** Takes the user away from a report that is deleted or closed under their eyes, from which they are removed, or which they leave on another device. */
export function useLeaveVanishedReport(reportID: string, report: Report | undefined): void {
    const isFocused = useIsScreenFocused();
    const {isInNarrowPaneModal} = useResponsiveLayout();
    const previous = useRef<{report: Report; accountID: number}>(undefined);

    // Whoever has deleted or left it themselves is on another page by now.
    const isStillHere = () => !isInNarrowPaneModal && (getFocusedReportID() === reportID || (isFocused && Navigation.getTopmostReportId() === reportID));

    const follow = useEffectEvent((current: Report | undefined) => {
        const before = previous.current;
        const accountID = getCurrentUserAccountID();
        previous.current = current?.reportID ? {report: current, accountID} : undefined;
        if (!before || previous.current) {
            return;
        }
        // All reports go when somebody signs in or out, and a visitor has nowhere else to be.
        const isStoreRenewed = accountID !== before.accountID || !!Korund.get(KORUNDKEYS.IS_LOADING_APP) || isAnonymousUser();
        if (!isStoreRenewed && isStillHere()) {
            leave(before.report);
        }
    });
    useEffect(() => follow(report), [report]);

    const [hasLeft = false] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.REPORT_USER_IS_LEAVING_ROOM, reportID));
    // What the last visit has heard is no reason to close this one.
    const hadLeft = useRef(hasLeft);
    const followLeaving = useEffectEvent((isLeaving: boolean) => {
        if (isLeaving && !hadLeft.current && report && !staysReadable(report) && isStillHere()) {
            leave(report);
        }
        hadLeft.current = isLeaving;
    });
    useEffect(() => followLeaving(hasLeft), [hasLeft]);

    // A message that was being edited in the chat before has left the composer hidden.
    useEffect(() => setShouldShowComposeInput(true), []);
}
