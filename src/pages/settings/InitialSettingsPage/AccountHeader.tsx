import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Avatar} from '@/components/kit/avatars/Avatar';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {Tooltip} from '@/components/kit/overlays/Tooltip';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {getAvatar} from '@/libs/model/UserAvatarUtils';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {LedgerraIcons} from '@/styles';

/** Whose settings these are. */
export function AccountHeader() {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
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
            <Tooltip text={translate('qrCodes.shareCode')}>
                <PressableWithoutFeedback
                    role={CONST.ROLE.BUTTON}
                    accessibilityLabel={translate('qrCodes.shareCode')}
                    style={styles.headerIconButton}
                    hoverStyle={styles.buttonHoveredBG}
                    onPress={() => Navigation.navigate(ROUTES.SETTINGS_SHARE_CODE)}
                >
                    <Icon src={LedgerraIcons.QrCode} />
                </PressableWithoutFeedback>
            </Tooltip>
        </View>
    );
}
