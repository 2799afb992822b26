import {useEffect, useRef} from 'react';
import {Navigation} from '@/libs/Navigation';
import {getFocusedReportID} from '@/libs/records/place';
import {getReport} from '@/libs/records/reports';
import type {Account} from '@/types';

/** Leaves a chat of the person before, in every window, once the app has the data of somebody else: when a copilot begins or ends to act for them. */
export function useLeaveChatsOfOthers(account: Account | undefined): void {
    // Nobody is known while the data are on their way.
    const actor = account?.primaryLogin ? (account.delegatedAccess?.delegate ?? '') : undefined;
    const lastActor = useRef<string>(undefined);

    useEffect(() => {
        if (actor === undefined) {
            return;
        }
        const hasChanged = lastActor.current !== undefined && lastActor.current !== actor;
        lastActor.current = actor;
        const reportID = hasChanged ? getFocusedReportID() : undefined;
        if (reportID && !getReport(reportID)?.reportID) {
            Navigation.resetToHome();
        }
    }, [actor]);
}
