import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Avatar} from '@/components/kit/avatars/Avatar';
import {Text} from '@/components/kit/basics/Text';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {getAvatar} from '@/libs/model/UserAvatarUtils';

/** Whose settings these are. */
export function AccountHeader() {
    const styles = useThemeStyles();
    const {formatPhoneNumber} = useLocalize();
    const {avatar, accountID, displayName, login, email} = useCurrentUserPersonalDetails();
    const name = formatPhoneNumber(displayName || login || email || '');
    const description = formatPhoneNumber(login || email || '');
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3, styles.ph5, styles.pv4]}>
            <Avatar size={CONST.AVATAR_SIZE.DEFAULT} source={getAvatar({avatarSource: avatar, accountID})} />
            <View style={styles.flex1}>
                <Text role={CONST.ROLE.HEADER} aria-level={1} numberOfLines={1} style={styles.textHeadline}>
                    {name}
                </Text>
                {description !== name && (
                    <Text numberOfLines={1} style={styles.textLabelSupporting}>
                        {description}
                    </Text>
                )}
            </View>
        </View>
    );
}
