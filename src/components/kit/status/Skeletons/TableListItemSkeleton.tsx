/*
 * Fills ItemListSkeletonView with cards that hold two bars of fixed width and, unless hasPictures
 * is false, a circle before them. Row height and row count are left to the list.
 */
import {Circle, Rect} from 'react-native-svg';
import {useSkeletonSpan} from '@/hooks/app/useSkeletonSpan';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {ItemListSkeletonView, type ItemListSkeletonViewProps} from './ItemListSkeletonView';

export type TableListItemSkeletonProps = Pick<ItemListSkeletonViewProps, 'shouldAnimate' | 'gradientOpacityEnabled' | 'fixedNumItems'> & {
    /** The rows begin with somebody's picture. */
    hasPictures?: boolean;
};

/** Stands for the rows of a table. */
export function TableListItemSkeleton({hasPictures = true, ...props}: TableListItemSkeletonProps) {
    const styles = useThemeStyles();
    useSkeletonSpan('TableRowSkeleton');
    // The circle ends at x = 60, so the text begins 20 after it; without a circle it moves left to
    // 16.
    const textX = hasPictures ? 80 : 16;
    // Both bars together span y = 20 to 44, which centres them on the circle's middle at 32.
    return (
        <ItemListSkeletonView
            {...props}
            itemViewStyle={[styles.highlightBG, styles.mb2, styles.br3, styles.ml5]}
            renderSkeletonItem={() => (
                <>
                    {hasPictures && <Circle cx={40} cy={32} r={20} />}
                    <Rect x={textX} y={20} width={124} height={8} />
                    <Rect x={textX} y={36} width={60} height={8} />
                </>
            )}
        />
    );
}
