import {Dimensions, View} from 'react-native';
import {CONST} from '@/CONST';
import {SkeletonViewLines} from '@/components/kit/status/SkeletonViewLines';

type ReportActionsSkeletonViewProps = {
    shouldAnimate?: boolean;
    /** The number of messages; 0 for as many as fill the screen. */
    possibleVisibleContentItems?: number;
};

const RHYTHM = [1, 2, 1, 3] as const;

/** Stands for messages that have not been loaded. */
export function ReportActionsSkeletonView({shouldAnimate = true, possibleVisibleContentItems = 0}: ReportActionsSkeletonViewProps) {
    const length = possibleVisibleContentItems || Math.ceil(Dimensions.get('screen').height / CONST.CHAT_SKELETON_VIEW.AVERAGE_ROW_HEIGHT);
    const rows = Array.from({length}, (_, index) => ({key: `skeletonViewLines${index}`, lines: RHYTHM[index % RHYTHM.length] ?? 1}));
    return (
        <View testID="ReportActionsSkeletonView" aria-hidden>
            {rows.map(({key, lines}) => (
                <SkeletonViewLines key={key} numberOfRows={lines} shouldAnimate={shouldAnimate} />
            ))}
        </View>
    );
}
