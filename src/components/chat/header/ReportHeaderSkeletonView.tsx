/*
 * Draws grey shapes in place of the chat header until the report is there, with a working back
 * button on narrow screens.
 */
import {View} from 'react-native';
import {Circle, Rect} from 'react-native-svg';
import {BackButton} from '@/components/kit/buttons/BackButton';
import {ContentLoader} from '@/components/kit/status/ContentLoader';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

/** The header of a report that isn't on the device yet. The way back works already. */
export function ReportHeaderSkeletonView({onBackButtonPress}: {onBackButtonPress: () => void}) {
    const styles = useThemeStyles();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    // The shapes fill a height of 40. The circle spans 0 to 40, and the bars begin at 52, leaving
    // a gap of 12. They cover 7 to 15 and 25 to 33, so 7 remains above and below. A change to one
    // number needs the others to follow.
    return (
        <View testID="ReportHeaderSkeletonView" style={[styles.headerBar, styles.borderBottom, !shouldUseNarrowLayout && styles.pl5]}>
            {shouldUseNarrowLayout && <BackButton onPress={onBackButtonPress} />}
            <View style={styles.flex1} aria-hidden>
                <ContentLoader height={40}>
                    <Circle cx={20} cy={20} r={20} />
                    <Rect x={52} y={7} width={160} height={8} />
                    <Rect x={52} y={25} width={110} height={8} />
                </ContentLoader>
            </View>
        </View>
    );
}
