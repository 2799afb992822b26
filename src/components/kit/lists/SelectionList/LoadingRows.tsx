import {Rect} from 'react-native-svg';
import {ItemListSkeletonView, OptionsListSkeletonView} from '@/components/kit/status/Skeletons';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {StyleVariables} from '@/styles';

const TEXT_WIDTHS = ['44%', '32%', '38%'] as const;

/** Stands for the rows of a list while they load: people with their pictures, or plain texts. */
export function LoadingRows({hasAvatars = true}: {hasAvatars?: boolean}) {
    const styles = useThemeStyles();
    if (hasAvatars) {
        return <OptionsListSkeletonView />;
    }
    return (
        <ItemListSkeletonView
            style={styles.overflowHidden}
            itemViewHeight={StyleVariables.optionRowHeightCompact}
            renderSkeletonItem={({itemIndex}) => <Rect x={20} y={22} width={TEXT_WIDTHS[itemIndex % TEXT_WIDTHS.length]} height={8} />}
        />
    );
}
