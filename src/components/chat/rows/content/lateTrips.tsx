import {View} from 'react-native';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {createLateModule, useLateModule} from '@/hooks/react/useLateModule';
import type {ReportAction} from '@/types';
import {OneLineCard} from './OneLineCard';

const trips = createLateModule(() => import('@/components/travel'));

/** A trip in a chat. One whose room this device doesn't know is only named. */
export function LateTripCard({action, reportID}: {action: ReportAction; reportID: string}) {
    const styles = useThemeStyles();
    const loaded = useLateModule(trips);
    if (!action.childReportID) {
        return <OneLineCard action={action} reportID={reportID} />;
    }
    return loaded ? <loaded.TripRoomPreview action={action} /> : <View style={styles.reportCard} />;
}

export function LateTripSummary({reportID}: {reportID: string}) {
    const loaded = useLateModule(trips);
    return !!loaded && <loaded.TripSummary reportID={reportID} />;
}
