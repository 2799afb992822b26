import {View} from 'react-native';
import {Rect} from 'react-native-svg';
import {ContentLoader} from '@/components/kit/status/ContentLoader';
import {useSkeletonSpan} from '@/hooks/app/useSkeletonSpan';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

/** Stands for a bar of two tabs. */
export function TabNavigatorSkeleton() {
    const styles = useThemeStyles();
    useSkeletonSpan('TabNavigatorSkeleton');
    const label = (
        <ContentLoader height={40}>
            <Rect x="20%" y={13} width="60%" height={14} />
        </ContentLoader>
    );
    return (
        <View style={[styles.flexRow, styles.w100, styles.justifyContentBetween, styles.h10]}>
            <View style={[styles.flex1, styles.br4, styles.highlightBG, styles.ml4]}>{label}</View>
            <View style={[styles.flex1, styles.br4, styles.appBG, styles.mr4]}>{label}</View>
        </View>
    );
}
