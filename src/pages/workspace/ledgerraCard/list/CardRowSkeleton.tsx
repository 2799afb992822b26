import {Circle, Rect} from 'react-native-svg';
import {ItemListSkeletonView, type ItemListSkeletonViewProps} from '@/components/kit/status/Skeletons';
import {useSkeletonSpan} from '@/hooks/app/useSkeletonSpan';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useWindowDimensions} from '@/hooks/layout/useWindowDimensions';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {StyleVariables} from '@/styles';

const BAR = {height: 7, rx: 3.5};

/** Stands for cards that are on their way, or still to be issued. */
export function CardRowSkeleton(props: Pick<ItemListSkeletonViewProps, 'fixedNumItems' | 'gradientOpacityEnabled' | 'shouldAnimate'>) {
    const styles = useThemeStyles();
    const {windowWidth} = useWindowDimensions();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const edge = windowWidth - StyleVariables.sideBarWithLHBWidth;
    useSkeletonSpan('CardRowSkeleton');
    return (
        <ItemListSkeletonView
            {...props}
            itemViewStyle={[styles.highlightBG, styles.br3, styles.mb2, styles.ml5]}
            renderSkeletonItem={() => (
                <>
                    <Circle cx={36} cy={32} r={20} />
                    <Rect x={66} y={22} width={120} {...BAR} />
                    <Rect x={66} y={36} width={60} {...BAR} />
                    {!shouldUseNarrowLayout && (
                        <>
                            <Rect x={edge - 144} y={28} width={20} {...BAR} />
                            <Rect x={edge - 112} y={28} width={50} {...BAR} />
                        </>
                    )}
                </>
            )}
        />
    );
}
