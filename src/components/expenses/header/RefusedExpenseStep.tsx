import {ErrorMessageRow} from '@/components/kit/status/ErrorMessageRow';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {dismissStepErrors, getStepErrors} from '@/libs/actions/IOU';
import type {Transaction} from '@/types';

/** Says beside an expense's buttons why the last press came to nothing. The expense itself may be scrolled away. */
export function RefusedExpenseStep({transaction}: {transaction: Transaction}) {
    const styles = useThemeStyles();
    return <ErrorMessageRow errors={getStepErrors(transaction)} errorRowStyles={[styles.ph5, styles.pb2]} onDismiss={() => dismissStepErrors(transaction)} />;
}
