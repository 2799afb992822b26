import {runAfterInteractions} from '@/common/runAfterInteractions';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {deleteAppReport} from '@/libs/actions/ExpenseReport';
import {getCreationReportErrors} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import type {Report} from '@/types';

/** Why the server has not made this report. An empty one goes when that is closed; with expenses on it, deleting it is asked about in its menu. */
export function RefusedReport({report, isEmpty}: {report: Report; isEmpty: boolean}) {
    const styles = useThemeStyles();
    const leave = () => {
        Navigation.goBack(ROUTES.REPORT_WITH_ID.getRoute(report.chatReportID));
        runAfterInteractions(() => deleteAppReport(report.reportID));
    };
    return (
        <OfflineWithFeedback
            errors={getCreationReportErrors(report)}
            errorRowStyles={[styles.mh5, styles.mt0, styles.mb2]}
            onClose={isEmpty ? leave : undefined}
        />
    );
}
