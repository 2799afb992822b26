import {useState} from 'react';
import {View} from 'react-native';
import {Rect} from 'react-native-svg';
import {ItemListSkeletonView} from '@/components/kit/status/Skeletons';
import {useSkeletonSpan} from '@/hooks/app/useSkeletonSpan';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

const ROW_HEIGHT = 64;
const MARGINS = 24;
const BAR_HEIGHT = 7;

export function MergeExpensesSkeleton({fixedNumItems, speed}: {fixedNumItems?: number; speed?: number}) {
    const styles = useThemeStyles();
    const [width, setWidth] = useState(0);
    useSkeletonSpan('MergeExpensesSkeleton');
    return (
        <View style={styles.flex1} testID="MergeExpensesSkeleton" onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width - MARGINS)}>
            <ItemListSkeletonView
                fixedNumItems={fixedNumItems}
                speed={speed}
                itemViewHeight={ROW_HEIGHT}
                itemViewStyle={[styles.highlightBG, styles.mb2, styles.br2, styles.ml3, styles.mr3]}
                renderSkeletonItem={() => (
                    <>
                        <Rect x={12} y={12} width={36} height={40} rx={4} />
                        <Rect x={66} y={22} width={120} height={BAR_HEIGHT} />
                        <Rect x={66} y={36} width={60} height={BAR_HEIGHT} />
                        <Rect x={width - 12 - 60} y={22} width={60} height={BAR_HEIGHT} />
                        <Rect x={width - 12 - 40} y={36} width={40} height={BAR_HEIGHT} />
                    </>
                )}
            />
        </View>
    );
}
