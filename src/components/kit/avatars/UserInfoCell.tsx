/*
 * Shows a person's avatar and name side by side, or nothing at all if the person can't be shown.
 * The caller hands over every detail, and nothing is looked up by accountID.
 */
import {type StyleProp, type TextStyle, View, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {Avatar, type AvatarProps} from '@/components/kit/avatars/Avatar';
import {Text} from '@/components/kit/basics/Text';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {isCorrectSearchUserName} from '@/libs/model/SearchUIUtils';

export type UserInfoCellProps = {
    accountID: number;
    displayName: string;
    avatar: AvatarProps['source'];
    avatarSize?: string;
    containerStyle?: StyleProp<ViewStyle>;
    avatarStyle?: StyleProp<ViewStyle>;
    textStyle?: StyleProp<TextStyle>;
};

/** A person in a row of search results. */
export function UserInfoCell({
    accountID,
    displayName,
    avatar,
    avatarSize = CONST.AVATAR_SIZE.MID_SUBSCRIPT,
    containerStyle,
    avatarStyle,
    textStyle,
}: UserInfoCellProps) {
    // Both hooks run before the early return, because React needs the same hooks in the same order
    // at each render.
    const styles = useThemeStyles();
    const {isLargeScreenWidth} = useResponsiveLayout();

    // An accountID of 0 counts as nobody, even with a usable name.
    if (!accountID || !isCorrectSearchUserName(displayName)) {
        return null;
    }
    // The name may shrink and is cut after one line, so a long one doesn't push the row wider.
    // textStyle comes last and wins over the style chosen for the screen's width.
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, containerStyle]}>
            <Avatar
                source={avatar}
                name={displayName}
                avatarID={accountID}
                type={CONST.ICON_TYPE_AVATAR}
                size={avatarSize}
                imageStyles={styles.alignSelfCenter}
                containerStyles={[styles.pr2, avatarStyle]}
            />
            <Text numberOfLines={1} style={[isLargeScreenWidth ? styles.themeTextColor : styles.textMicroSupporting, styles.flexShrink1, textStyle]}>
                {displayName}
            </Text>
        </View>
    );
}
