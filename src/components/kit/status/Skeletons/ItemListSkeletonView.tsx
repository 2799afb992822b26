/*
 * Draws a column of equal loading rows and leaves the shapes in each to the caller's
 * renderSkeletonItem. The number of rows is either given or worked out from the measured height of
 * the outer view, and it also decides how steeply the rows fade. Row height and margins enter that
 * count, so they have to match what is really drawn.
 */
import {type ReactNode, useState} from 'react';
import {type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {ContentLoader} from '@/components/kit/status/ContentLoader';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

export type ItemListSkeletonViewProps = {
    /** Draws the shapes of one row. */
    renderSkeletonItem: (row: {itemIndex: number}) => ReactNode;
    shouldAnimate?: boolean;
    /** Without it the rows fill the height. */
    fixedNumItems?: number;
    /** The rows fade out towards the end. */
    gradientOpacityEnabled?: boolean;
    itemViewStyle?: StyleProp<ViewStyle>;
    itemViewHeight?: number;
    speed?: number;
    style?: StyleProp<ViewStyle>;
};

/**
 * Only numeric margins count: a percentage string or a missing style adds 0.
 */
function getVerticalMargin(style: StyleProp<ViewStyle>): number {
    const {marginVertical, marginTop, marginBottom} = StyleSheet.flatten(style) ?? {};
    return [marginVertical, marginTop, marginBottom].reduce<number>((sum, margin) => sum + (typeof margin === 'number' ? margin : 0), 0);
}

/**
 * Opacity falls in equal steps from 1 in the first row to 0 in the last: four rows get 1, 2/3, 1/3
 * and 0. A single row stays at 1, as the division would be 0 / 0.
 */
function getOpacity(index: number, rowCount: number, isFading: boolean): number {
    return isFading && rowCount > 1 ? 1 - index / (rowCount - 1) : 1;
}

/** Stands for a list that is on its way. */
export function ItemListSkeletonView({
    renderSkeletonItem,
    shouldAnimate = true,
    fixedNumItems,
    gradientOpacityEnabled = false,
    itemViewStyle,
    itemViewHeight = CONST.LHN_SKELETON_VIEW_ITEM_HEIGHT,
    speed,
    style,
}: ItemListSkeletonViewProps) {
    const styles = useThemeStyles();
    // Stays 0 until the first layout, so a list without fixedNumItems draws no rows before it has
    // been measured.
    const [filledCount, setFilledCount] = useState(0);
    const rowCount = fixedNumItems ?? filledCount;

    // Rounds up so that no gap is left at the bottom: a height of 300 with rows of 64 and a margin
    // of 8 gives 300 / 72, hence 5 rows, the last reaching past the edge.
    const fillHeight = ({nativeEvent}: LayoutChangeEvent) => {
        setFilledCount(Math.ceil(nativeEvent.layout.height / (itemViewHeight + getVerticalMargin(itemViewStyle))));
    };

    return (
        <View style={[styles.flex1, style]} onLayout={fixedNumItems === undefined ? fillHeight : undefined}>
            {Array.from({length: rowCount}, (_, itemIndex) => (
                <ContentLoader
                    // biome-ignore lint/suspicious/noArrayIndexKey: the rows differ by their place only
                    key={itemIndex}
                    animate={shouldAnimate}
                    speed={speed}
                    height={itemViewHeight}
                    // The width is left to the margins of the row.
                    width="auto"
                    style={[styles.mr5, itemViewStyle, {opacity: getOpacity(itemIndex, rowCount, gradientOpacityEnabled), minHeight: itemViewHeight}]}
                >
                    {renderSkeletonItem({itemIndex})}
                </ContentLoader>
            ))}
        </View>
    );
}
