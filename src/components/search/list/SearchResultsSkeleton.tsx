import {View} from 'react-native';
import {Circle, Rect} from 'react-native-svg';
import {ItemListSkeletonView} from '@/components/kit/status/Skeletons';
import {useSkeletonSpan} from '@/hooks/app/useSkeletonSpan';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useWindowDimensions} from '@/hooks/layout/useWindowDimensions';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {StyleVariables} from '@/styles';

const BAR = {y: 24, height: 8};
const BAR_WIDTH = 120;
const ROW_HEIGHT = 56;
/** Where there is no room for columns: who and the button, the expense, its category. */
const CARD_HEIGHT = 130;
/** The titles of the columns, which come with the rows. */
const HEADS_HEIGHT = 38;
/** The page's padding on both sides, and the row's at its right. */
const INSETS = 52;
const END_WIDTH = 80;
const GAP = 12;

/** Stands for results that are on their way. */
export function SearchResultsSkeleton({fixedNumItems, hasHeads = false}: {fixedNumItems?: number; hasHeads?: boolean}) {
    const styles = useThemeStyles();
    const {isLargeScreenWidth, shouldUseNarrowLayout} = useResponsiveLayout();
    useSkeletonSpan('SearchResultsSkeleton');
    const {windowWidth} = useWindowDimensions();
    const buttonX = windowWidth - (shouldUseNarrowLayout ? 0 : StyleVariables.searchSideBarWithLHBWidth) - INSETS - END_WIDTH;
    const amountX = buttonX - GAP - END_WIDTH;
    return (
        <View
            testID="SearchResultsSkeleton"
            style={[!fixedNumItems && styles.flex1, styles.overflowHidden, hasHeads && isLargeScreenWidth && {paddingTop: HEADS_HEIGHT}]}
        >
            <ItemListSkeletonView
                fixedNumItems={fixedNumItems}
                gradientOpacityEnabled={!fixedNumItems}
                itemViewHeight={isLargeScreenWidth ? ROW_HEIGHT : CARD_HEIGHT}
                itemViewStyle={[styles.highlightBG, styles.mb2, styles.borderRadiusComponentNormal, styles.ml5]}
                renderSkeletonItem={() =>
                    isLargeScreenWidth ? (
                        <>
                            <Rect x={12} y={8} width={36} height={40} rx={5} />
                            <Rect {...BAR} x={60} width={30} />
                            <Rect {...BAR} x={102} width={Math.max(0, Math.min(BAR_WIDTH, amountX - GAP - 102))} />
                            <Rect {...BAR} x={234} width={BAR_WIDTH} />
                            <Rect {...BAR} x={366} width={60} />
                            <Rect {...BAR} x={amountX} width={END_WIDTH} />
                            <Rect x={buttonX} y={14} width={END_WIDTH} height={28} rx={15} />
                        </>
                    ) : (
                        <>
                            <Circle cx={21} cy={26} r={9} />
                            <Rect x={38} y={22} width={70} height={8} />
                            <Rect x={buttonX} y={12} width={END_WIDTH} height={28} rx={15} />
                            <Rect x={12} y={50} width={36} height={40} rx={5} />
                            <Rect x={60} y={56} width={BAR_WIDTH} height={8} />
                            <Rect x={60} y={76} width={80} height={8} />
                            <Rect x={buttonX + 20} y={66} width={END_WIDTH - 20} height={8} />
                            <Rect x={12} y={104} width={90} height={8} />
                        </>
                    )
                }
            />
        </View>
    );
}
