import type {StyleProp, ViewStyle} from 'react-native';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Avatar} from '@/components/kit/avatars/Avatar';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {useTheme} from '@/hooks/look/useTheme';
import {type AvatarIcon, useReportActionAvatars} from './useReportActionAvatars';

type AvatarLayoutProps = {
    size?: string;
    singleAvatarContainerStyle?: StyleProp<ViewStyle>;
    /** Around the second picture, which overlaps the first: the colour of the row behind both. */
    secondaryAvatarContainerStyle?: StyleProp<ViewStyle>;
    subscriptAvatarBorderColor?: string;
};

/** The pictures that somebody has found already. Two of them overlap within the place of one. */
export function AvatarGroup({
    icons,
    size = CONST.AVATAR_SIZE.DEFAULT,
    singleAvatarContainerStyle,
    secondaryAvatarContainerStyle,
    subscriptAvatarBorderColor,
}: AvatarLayoutProps & {icons: readonly AvatarIcon[]}) {
    const theme = useTheme();
    const StyleUtils = useStyleUtils();
    const [first, second] = icons;
    if (!first) {
        return null;
    }
    const draw = (icon: AvatarIcon, iconSize: string) => (
        <Avatar
            source={icon.source}
            type={icon.type}
            name={icon.name}
            avatarID={icon.id}
            fill={icon.fill}
            size={iconSize}
            testID="ReportActionAvatars-SingleAvatar"
        />
    );
    if (!second) {
        return <View style={singleAvatarContainerStyle}>{draw(first, size)}</View>;
    }
    const side = StyleUtils.getAvatarSize(size);
    return (
        <View style={[{width: side, height: side}, singleAvatarContainerStyle]}>
            {draw(first, CONST.AVATAR_SIZE.SMALLER)}
            <View
                style={[
                    {
                        position: 'absolute',
                        right: -2,
                        bottom: -2,
                        borderRadius: 999,
                        borderWidth: 2,
                        borderColor: subscriptAvatarBorderColor ?? theme.sidebar,
                        backgroundColor: theme.sidebar,
                    },
                    secondaryAvatarContainerStyle,
                ]}
            >
                {draw(second, CONST.AVATAR_SIZE.SMALLER)}
            </View>
        </View>
    );
}

export type ReportActionAvatarsProps = AvatarLayoutProps & {
    reportID?: string;
    accountIDs?: readonly number[];
    policyID?: string;
    fallbackDisplayName?: string;
    shouldShowTooltip?: boolean;
};

/** The picture or pictures of a report, of people or of a workspace. */
export function ReportActionAvatars({
    reportID,
    accountIDs,
    policyID,
    fallbackDisplayName,
    shouldShowTooltip: _shouldShowTooltip,
    ...layout
}: ReportActionAvatarsProps) {
    const icons = useReportActionAvatars({reportID, accountIDs, policyID, fallbackDisplayName});
    return <AvatarGroup {...layout} icons={icons} />;
}
