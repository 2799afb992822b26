import {Circle, Rect} from 'react-native-svg';
import {useSkeletonSpan} from '@/hooks/app/useSkeletonSpan';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {ItemListSkeletonView, type ItemListSkeletonViewProps} from './ItemListSkeletonView';

export type TableListItemSkeletonProps = Pick<ItemListSkeletonViewProps, 'shouldAnimate' | 'gradientOpacityEnabled' | 'fixedNumItems'>;

/** Stands for the rows of a table. */
export function TableListItemSkeleton(props: TableListItemSkeletonProps) {
    const styles = useThemeStyles();
    useSkeletonSpan('TableRowSkeleton');
    return (
        <ItemListSkeletonView
            {...props}
            itemViewStyle={[styles.highlightBG, styles.mb2, styles.br3, styles.ml5]}
            renderSkeletonItem={() => (
                <>
                    <Circle cx={40} cy={32} r={20} />
                    <Rect x={80} y={20} width={124} height={8} />
                    <Rect x={80} y={36} width={60} height={8} />
                </>
            )}
        />
    );
}
