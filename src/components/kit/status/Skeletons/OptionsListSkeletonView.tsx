/*
 * Fills ItemListSkeletonView with rows of one circle and two bars, either plain or each on a card.
 * The caller's props are passed through, while the styles and the shapes are set here.
 */
import {Circle, Rect} from 'react-native-svg';
import {useSkeletonSpan} from '@/hooks/app/useSkeletonSpan';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {ItemListSkeletonView, type ItemListSkeletonViewProps} from './ItemListSkeletonView';

/**
 * Taken in turn by row index, so that plain rows look uneven: row 4 gets 4 % 3 = 1, which is 50%.
 * Cards use 10% throughout.
 */
const LOWER_BAR_WIDTHS = ['100%', '50%', '25%'] as const;

export type OptionsListSkeletonViewProps = Pick<ItemListSkeletonViewProps, 'shouldAnimate' | 'gradientOpacityEnabled' | 'fixedNumItems' | 'speed'> & {
    /** Each row on a card of its own. */
    shouldStyleAsTable?: boolean;
};

/** Stands for a list of people, chats or other choices. */
export function OptionsListSkeletonView({shouldStyleAsTable = false, ...props}: OptionsListSkeletonViewProps) {
    const styles = useThemeStyles();
    useSkeletonSpan('OptionsListSkeletonView');

    const avatarX = shouldStyleAsTable ? 36 : 40;
    const textX = shouldStyleAsTable ? 68 : 72;
    // Hiding the overflow cuts off the last row, since the row count is rounded up when it comes
    // from the height.
    return (
        <ItemListSkeletonView
            {...props}
            style={styles.overflowHidden}
            itemViewStyle={shouldStyleAsTable && [styles.highlightBG, styles.mb2, styles.ml5, styles.br2]}
            renderSkeletonItem={({itemIndex}) => (
                <>
                    <Circle cx={avatarX} cy={32} r={20} />
                    <Rect x={textX} y={18} width="20%" height={8} />
                    <Rect x={textX} y={38} width={shouldStyleAsTable ? '10%' : LOWER_BAR_WIDTHS[itemIndex % LOWER_BAR_WIDTHS.length]} height={8} />
                </>
            )}
        />
    );
}
