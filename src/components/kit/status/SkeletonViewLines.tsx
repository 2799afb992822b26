/*
 * Draws the placeholder of one chat message: a circle beside a short bar and a full-width one,
 * with one more half-width bar for each row above the first. The row count also picks the height
 * from a table in CONST, so that has to leave room for the bars.
 */
import {Circle, Rect} from 'react-native-svg';
import {CONST} from '@/CONST';
import {ContentLoader} from '@/components/kit/status/ContentLoader';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

type SkeletonViewLinesProps = {
    /** Lines of the message. */
    numberOfRows: 1 | 2 | 3;
    shouldAnimate?: boolean;
};

/** Stands for one message of a chat while it loads. */
export function SkeletonViewLines({numberOfRows, shouldAnimate = true}: SkeletonViewLinesProps) {
    const styles = useThemeStyles();
    // The bars lie 20 apart and are 8 high, so with three rows the lowest one spans 71 to 79.
    return (
        <ContentLoader animate={shouldAnimate} height={CONST.CHAT_SKELETON_VIEW.HEIGHT_FOR_ROW_COUNT[numberOfRows]} width="auto" style={styles.mr5}>
            <Circle cx={40} cy={26} r={20} />
            <Rect x={72} y={11} width="20%" height={8} />
            <Rect x={72} y={31} width="100%" height={8} />
            {numberOfRows > 1 && <Rect x={72} y={51} width="50%" height={8} />}
            {numberOfRows > 2 && <Rect x={72} y={71} width="50%" height={8} />}
        </ContentLoader>
    );
}
