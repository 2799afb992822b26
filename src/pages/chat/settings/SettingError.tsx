import {ErrorMessageRow} from '@/components/kit/status/ErrorMessageRow';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {inReport} from '@/libs/actions/Report';
import {readMarks} from '@/pages/frames/readMarks';
import type {Report} from '@/types';

/** Why the last change of a chat's setting was refused, above its form. */
export function SettingError({report, field}: {report: Report; field: 'description' | 'reportName'}) {
    const styles = useThemeStyles();
    const {errors, onCloseError} = readMarks(report, inReport(report.reportID))(field);
    return <ErrorMessageRow errors={errors} onDismiss={onCloseError} errorRowStyles={[styles.ph5, styles.pb3]} />;
}
