import {useEffect} from 'react';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';

/** What was only in memory has not survived a reload: the viewer gives way to its chat. */
export function useNavigateToReportOnRefresh({source, file, reportID}: {source?: string; file?: object; reportID?: string}): void {
    const isEmpty = !source && !file;
    useEffect(() => {
        if (isEmpty) {
            Navigation.isNavigationReady().then(() => Navigation.goBack(reportID ? ROUTES.REPORT_WITH_ID.getRoute(reportID) : ROUTES.HOME));
        }
    }, [isEmpty, reportID]);
}
