import {View} from 'react-native';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {createLateModule, useLateModule} from '@/hooks/react/useLateModule';
import type {ReportAction} from '@/types';

// Until their code has come, an empty card keeps their place.
const cards = createLateModule(() => import('@/components/expenses/previews'));

export function LateExpenseCard({action, reportID}: {action: ReportAction; reportID: string}) {
    const styles = useThemeStyles();
    const loaded = useLateModule(cards);
    return loaded ? <loaded.MoneyRequestAction action={action} chatReportID={reportID} /> : <View style={[styles.expenseCard, styles.expenseCardAlone]} />;
}

export function LateReportCard({action}: {action: ReportAction}) {
    const styles = useThemeStyles();
    const loaded = useLateModule(cards);
    if (loaded) {
        return <loaded.MoneyRequestReportPreview action={action} />;
    }
    return <View style={[styles.reportCard, (action.childMoneyRequestCount ?? 0) > 1 && styles.reportCardWide]} />;
}
