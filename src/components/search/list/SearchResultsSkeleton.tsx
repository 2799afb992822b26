import {View} from 'react-native';
import {Rect} from 'react-native-svg';
import {ItemListSkeletonView} from '@/components/kit/status/Skeletons';
import {useSkeletonSpan} from '@/hooks/app/useSkeletonSpan';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useWindowDimensions} from '@/hooks/layout/useWindowDimensions';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {StyleVariables} from '@/styles';

const BAR = {y: 28, height: 8};
const BAR_WIDTH = 120;
const ROW_HEIGHT = 64;
/** The page's padding on both sides, and the row's at its right. */
const INSETS = 52;
const END_WIDTH = 80;
const GAP = 12;

/** Stands for results that are on their way. */
export function SearchResultsSkeleton({fixedNumItems}: {fixedNumItems?: number}) {
    const styles = useThemeStyles();
    const {isLargeScreenWidth, shouldUseNarrowLayout} = useResponsiveLayout();
    useSkeletonSpan('SearchResultsSkeleton');
    const {windowWidth} = useWindowDimensions();
    const buttonX = windowWidth - (shouldUseNarrowLayout ? 0 : StyleVariables.sideBarWithLHBWidth) - INSETS - END_WIDTH;
    const amountX = buttonX - GAP - END_WIDTH;
    return (
        <View testID="SearchResultsSkeleton" style={[!fixedNumItems && styles.flex1, styles.overflowHidden]}>
            <ItemListSkeletonView
                fixedNumItems={fixedNumItems}
                gradientOpacityEnabled={!fixedNumItems}
                itemViewHeight={ROW_HEIGHT}
                itemViewStyle={[styles.highlightBG, styles.mb2, styles.borderRadiusComponentNormal, styles.ml5]}
                renderSkeletonItem={() => (
                    <>
                        <Rect x={12} y={12} width={36} height={40} rx={5} />
                        <Rect {...BAR} x={60} width={30} />
                        <Rect {...BAR} x={102} width={Math.max(0, Math.min(BAR_WIDTH, amountX - GAP - 102))} />
                        {isLargeScreenWidth && <Rect {...BAR} x={234} width={BAR_WIDTH} />}
                        {isLargeScreenWidth && <Rect {...BAR} x={366} width={60} />}
                        <Rect {...BAR} x={amountX} width={END_WIDTH} />
                        <Rect x={buttonX} y={18} width={END_WIDTH} height={28} rx={15} />
                    </>
                )}
            />
        </View>
    );
}
