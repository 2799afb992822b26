/*
 * Draws a small bar and a long one as a fixed-size placeholder for one status line, in the theme's
 * skeleton colours.
 */
import {View} from 'react-native';
import {Rect} from 'react-native-svg';
import {ContentLoader} from '@/components/kit/status/ContentLoader';
import {useSkeletonSpan} from '@/hooks/app/useSkeletonSpan';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

const HEIGHT = 28;
/**
 * The right edge of the second bar: it starts at 24 and is 120 wide, which makes 144. A wider bar
 * needs a larger value here, or its end is cut off.
 */
const WIDTH = 144;

/** Keeps the place of a next step that is still on its way. */
export function MoneyReportHeaderStatusBarSkeleton() {
    const theme = useTheme();
    const styles = useThemeStyles();
    useSkeletonSpan('MoneyReportHeaderStatusBarSkeleton');
    return (
        <View testID="MoneyReportHeaderStatusBarSkeleton" style={[styles.flexRow, styles.w100, styles.overflowHidden, {height: HEIGHT}]}>
            <ContentLoader animate width={WIDTH} height={HEIGHT} backgroundColor={theme.skeletonLHNIn} foregroundColor={theme.skeletonLHNOut}>
                <Rect y={12} width={16} height={8} />
                <Rect x={24} y={12} width={120} height={8} />
            </ContentLoader>
        </View>
    );
}
