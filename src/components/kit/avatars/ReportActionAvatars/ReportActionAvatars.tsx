import type {StyleProp, ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {ReportActionAvatar} from './pieces';
import {type AvatarIcon, type AvatarSubject, useReportActionAvatars} from './useReportActionAvatars';

type AvatarLayoutProps = {
    size?: string;
    /** Around one picture. Without it there is a margin at the right, but not beside a message. */
    singleAvatarContainerStyle?: StyleProp<ViewStyle>;
    /** Takes that margin from a pair of pictures. */
    noRightMarginOnSubscriptContainer?: boolean;
    isInReportAction?: boolean;
    /** Around a picture that overlaps another: the colour of the row behind both. */
    secondaryAvatarContainerStyle?: StyleProp<ViewStyle>;
    subscriptAvatarBorderColor?: string;
    /** All pictures in a row, at full size. */
    horizontalStacking?: boolean | {maxAvatarsInRow?: number};
    shouldShowTooltip?: boolean;
    /** Who acted for the person, for the tooltip. */
    delegateAccountID?: number;
    useProfileNavigationWrapper?: boolean;
    fallbackDisplayName?: string;
    reportID?: string;
};

type AvatarGroupProps = AvatarLayoutProps & {icons: readonly AvatarIcon[]; isSubscript?: boolean};

function AvatarLayout({
    icons,
    isSubscript,
    size = CONST.AVATAR_SIZE.DEFAULT,
    singleAvatarContainerStyle,
    noRightMarginOnSubscriptContainer,
    isInReportAction,
    secondaryAvatarContainerStyle,
    subscriptAvatarBorderColor,
    horizontalStacking,
    delegateAccountID,
    ...picture
}: AvatarGroupProps) {
    const StyleUtils = useStyleUtils();
    const [first, second] = icons;
    if (!first) {
        return null;
    }
    const layout = {...picture, icons, size, ringColor: subscriptAvatarBorderColor, ringStyle: secondaryAvatarContainerStyle};
    if (horizontalStacking && !(isSubscript && second)) {
        return <ReportActionAvatar.Multiple.Horizontal {...layout} {...(horizontalStacking !== true && horizontalStacking)} />;
    }
    if (!second) {
        return (
            <ReportActionAvatar.Single
                {...picture}
                avatar={first}
                size={size}
                containerStyles={singleAvatarContainerStyle}
                isInReportAction={isInReportAction}
                delegateAccountID={delegateAccountID}
            />
        );
    }
    const Pair = isSubscript ? ReportActionAvatar.Subscript : ReportActionAvatar.Multiple.Diagonal;
    return <Pair {...layout} containerStyles={noRightMarginOnSubscriptContainer ? undefined : StyleUtils.getContainerStyles(size, isInReportAction)} />;
}

/** The pictures that somebody has found already, without a margin. Two of different kinds are a person and their workspace. */
export function AvatarGroup({icons, isSubscript = icons.length === 2 && icons[0]?.type !== icons[1]?.type, ...layout}: AvatarGroupProps) {
    return <AvatarLayout singleAvatarContainerStyle={[]} noRightMarginOnSubscriptContainer {...layout} icons={icons} isSubscript={isSubscript} />;
}

export type ReportActionAvatarsProps = AvatarLayoutProps & AvatarSubject;

/** The picture or pictures of a report, of people or of a workspace. */
export function ReportActionAvatars({accountIDs, policyID, invitedEmailsToAccountIDs, ...layout}: ReportActionAvatarsProps) {
    const {reportID, fallbackDisplayName} = layout;
    const avatars = useReportActionAvatars({reportID, accountIDs, policyID, fallbackDisplayName, invitedEmailsToAccountIDs});
    return <AvatarLayout {...layout} {...avatars} />;
}
