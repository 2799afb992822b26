import {useRoute} from '@react-navigation/core';
import {getTextParam} from '@/libs/Navigation/helpers/state';
import {LastAccessedReport} from './LastAccessedReport';
import {OpenedReport} from './OpenedReport';

/** A chat, a thread, a task or an expense: beside the inbox, or in the right-hand panel. */
export function ReportScreen() {
    const route = useRoute();
    const reportID = getTextParam(route, 'reportID');
    if (!reportID) {
        return <LastAccessedReport />;
    }
    return (
        <OpenedReport
            key={reportID}
            reportID={reportID}
            linkedReportActionID={getTextParam(route, 'reportActionID') || undefined}
            backTo={getTextParam(route, 'backTo')}
        />
    );
}
