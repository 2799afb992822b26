import {View} from 'react-native';
import Animated, {FadeIn} from 'react-native-reanimated';
import {useSkeletonSpan} from '@/hooks/app/useSkeletonSpan';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {ReportActionsSkeletonView} from './ReportActionsSkeletonView';

/** In place of the list while there is none. It fades in, so that a short wait shows nothing at all. */
export function ReportActionsListLoadingSkeleton() {
    const styles = useThemeStyles();
    useSkeletonSpan('ReportActionsListLoadingSkeleton');
    return (
        <View style={[styles.flex1, styles.justifyContentEnd, styles.overflowHidden, styles.pb4]}>
            <Animated.View entering={FadeIn}>
                <ReportActionsSkeletonView />
            </Animated.View>
        </View>
    );
}
