import {useState} from 'react';
import {View} from 'react-native';
import {Rect} from 'react-native-svg';
import {ItemListSkeletonView} from '@/components/kit/status/Skeletons';
import {useSkeletonSpan} from '@/hooks/app/useSkeletonSpan';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

const ROW_HEIGHT = 64;
const MARGINS = 40;
const TEXT_WIDTHS = [120, 90, 70];
const AMOUNT_WIDTHS = [45, 36, 24];

export function UnreportedExpensesSkeleton({fixedNumberOfItems}: {fixedNumberOfItems?: number}) {
    const styles = useThemeStyles();
    const [width, setWidth] = useState(0);
    useSkeletonSpan('UnreportedExpensesSkeleton');

    const drawRow = ({itemIndex}: {itemIndex: number}) => {
        const amountWidth = AMOUNT_WIDTHS[itemIndex % AMOUNT_WIDTHS.length] ?? 0;
        return (
            <>
                <Rect x={12} y={22} width={20} height={20} rx={4} />
                <Rect x={44} y={12} width={36} height={40} rx={4} />
                <Rect x={92} y={26} width={TEXT_WIDTHS[itemIndex % TEXT_WIDTHS.length]} height={12} />
                <Rect x={width - 12 - amountWidth} y={26} width={amountWidth} height={12} />
            </>
        );
    };
    return (
        <View style={styles.flex1} testID="UnreportedExpensesSkeleton" onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width - MARGINS)}>
            <ItemListSkeletonView
                fixedNumItems={fixedNumberOfItems}
                itemViewHeight={ROW_HEIGHT}
                itemViewStyle={[styles.highlightBG, styles.mb2, styles.br2, styles.ml5]}
                renderSkeletonItem={drawRow}
            />
        </View>
    );
}
