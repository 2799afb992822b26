/*
 * Draws placeholder rows while workspaces are loading, and also behind the empty state. Each row
 * has one avatar block and, per column, two text bars. The column positions come from the window
 * width, so wide windows get three columns and the narrow layout gets one.
 */
import {Rect} from 'react-native-svg';
import {ItemListSkeletonView, type ItemListSkeletonViewProps} from '@/components/kit/status/Skeletons';
import {useSkeletonSpan} from '@/hooks/app/useSkeletonSpan';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useWindowDimensions} from '@/hooks/layout/useWindowDimensions';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {StyleVariables} from '@/styles';

const TEXT_X = 66;
const MARGIN = 24;

/** Stands for the rows of the workspaces list. */
export function WorkspaceRowSkeleton(props: Pick<ItemListSkeletonViewProps, 'fixedNumItems' | 'gradientOpacityEnabled' | 'shouldAnimate'>) {
    const styles = useThemeStyles();
    const {windowWidth} = useWindowDimensions();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    useSkeletonSpan('WorkspaceRowSkeleton');
    // A third of the width left after the tab bar, the margin and the avatar area. With 920 left,
    // step is 306 and the columns start at 66, 372 and 678. The narrow layout ignores step.
    const step = Math.floor((windowWidth - StyleVariables.navigationTabBarSize - MARGIN - TEXT_X) / 3);
    const columns = shouldUseNarrowLayout ? [TEXT_X] : [TEXT_X, TEXT_X + step, TEXT_X + 2 * step];
    return (
        <ItemListSkeletonView
            {...props}
            itemViewStyle={[styles.highlightBG, styles.mb2, styles.br3, styles.ml5]}
            renderSkeletonItem={() => (
                <>
                    <Rect x={12} y={12} width={36} height={40} rx={5} ry={5} />
                    {columns.flatMap((x) => [
                        <Rect key={`${x} name`} x={x} y={22} width={120} height={7} />,
                        <Rect key={`${x} more`} x={x} y={36} width={60} height={7} />,
                    ])}
                </>
            )}
        />
    );
}
