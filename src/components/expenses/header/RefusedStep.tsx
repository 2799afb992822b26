import type {StyleProp, ViewStyle} from 'react-native';
import {ErrorMessageRow} from '@/components/kit/status/ErrorMessageRow';
import {useComputed} from '@/hooks/store/useComputed';
import {clearAllRelatedReportActionErrors} from '@/libs/actions/Report';
import {findRefusedStep} from '@/libs/model/ReportActionsUtils';
import type {Report} from '@/types';

type RefusedStepProps = {report: Report; style?: StyleProp<ViewStyle>};

/** Says beside a report's buttons why the last press came to nothing. Its entry in the history may be far below, and goes when this is closed. */
export function RefusedStep({report: {reportID}, style}: RefusedStepProps) {
    const refused = useComputed(() => findRefusedStep(reportID), [reportID]);
    return <ErrorMessageRow errors={refused?.errors} errorRowStyles={style} onDismiss={() => clearAllRelatedReportActionErrors(reportID, refused)} />;
}
