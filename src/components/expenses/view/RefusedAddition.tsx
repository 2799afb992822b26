/*
 * Shows the errors that a report holds under ADDED_EXPENSES, with no content of its own inside the
 * wrapper, and clears that same key on closing, so that what was read is what goes away.
 */
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {ADDED_EXPENSES} from '@/libs/actions/IOU';
import {clearReportFieldKeyErrors} from '@/libs/actions/Report';
import type {Report} from '@/types';

/** Why expenses that were added to a report are not on it. */
export function RefusedAddition({report: {reportID, errorFields}}: {report: Report}) {
    const styles = useThemeStyles();
    return (
        <OfflineWithFeedback
            errors={errorFields?.[ADDED_EXPENSES]}
            errorRowStyles={[styles.mh5, styles.mt0, styles.mb2]}
            onClose={() => clearReportFieldKeyErrors(reportID, ADDED_EXPENSES)}
        />
    );
}
