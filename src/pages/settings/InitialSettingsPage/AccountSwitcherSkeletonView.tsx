import type {StyleProp, ViewStyle} from 'react-native';
import {Circle, Rect} from 'react-native-svg';
import {CONST} from '@/CONST';
import {ContentLoader} from '@/components/kit/status/ContentLoader';
import {useSkeletonSpan} from '@/hooks/app/useSkeletonSpan';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {useTheme} from '@/hooks/look/useTheme';

type AccountSwitcherSkeletonViewProps = {
    shouldAnimate?: boolean;
    avatarSize?: string;
    width?: number;
    style?: StyleProp<ViewStyle>;
};

const GAP = 12;

/** Stands for the name and picture of somebody who has just signed in. */
export function AccountSwitcherSkeletonView({shouldAnimate = true, avatarSize = CONST.AVATAR_SIZE.DEFAULT, width, style}: AccountSwitcherSkeletonViewProps) {
    const theme = useTheme();
    const StyleUtils = useStyleUtils();
    useSkeletonSpan('AccountSwitcherSkeletonView');
    const diameter = StyleUtils.getAvatarSize(avatarSize);
    const textX = diameter + GAP;
    return (
        <ContentLoader
            animate={shouldAnimate}
            height={diameter}
            width={width}
            backgroundColor={theme.skeletonLHNIn}
            foregroundColor={theme.skeletonLHNOut}
            style={style}
        >
            <Circle cx={diameter / 2} cy={diameter / 2} r={diameter / 2} />
            <Rect x={textX} y={6} width="45%" height={8} />
            <Rect x={textX} y={26} width="55%" height={8} />
        </ContentLoader>
    );
}
