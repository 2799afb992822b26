import {View} from 'react-native';
import {CONST} from '@/CONST';
import {ProfileAvatar} from '@/components/kit/avatars/ReportActionAvatars';
import {Text} from '@/components/kit/basics/Text';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {getDisplayNameOrDefault} from '@/libs/model/PersonalDetailsUtils';
import type {PersonalDetails} from '@/types';

/** A person's large picture, name and status. */
export function PersonHeading({person}: {person: PersonalDetails}) {
    const styles = useThemeStyles();
    const {formatPhoneNumber} = useLocalize();
    const name = useComputed(() => formatPhoneNumber(getDisplayNameOrDefault(person)), [person, formatPhoneNumber]);
    const status = [person.status?.emojiCode, person.status?.text].filter(Boolean).join(' ');
    return (
        <View style={styles.avatarSectionWrapper}>
            <ProfileAvatar
                source={person.avatar}
                avatarID={person.accountID}
                name={name}
                type={CONST.ICON_TYPE_AVATAR}
                size={CONST.AVATAR_SIZE.X_LARGE}
                useProfileNavigationWrapper
            />
            <Text style={[styles.textHeadline, styles.textAlignCenter, styles.mt3, styles.w100]}>{name}</Text>
            {!!status && <Text style={[styles.textSupporting, styles.textAlignCenter, styles.mt1, styles.w100]}>{status}</Text>}
        </View>
    );
}
