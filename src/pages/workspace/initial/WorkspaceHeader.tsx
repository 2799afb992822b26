import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Avatar} from '@/components/kit/avatars/Avatar';
import {Text} from '@/components/kit/basics/Text';
import {BackButton} from '@/components/kit/buttons/BackButton';
import {getPlanTranslationKey} from '@/components/workspace/getPlanTranslationKey';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {usePageTitle} from '@/hooks/navigation/usePageTitle';
import {getDefaultWorkspaceAvatar} from '@/libs/model/UserAvatarUtils';
import type {Policy} from '@/types';

/** Which workspace the menu is about, and the way back to the others. */
export function WorkspaceHeader({policy, onBackButtonPress}: {policy: Policy; onBackButtonPress: () => void}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {id, name, avatarURL, type} = policy;
    usePageTitle(name);
    return (
        <View style={[styles.headerBar, styles.pr5, styles.pv2]}>
            <BackButton onPress={onBackButtonPress} />
            <Avatar
                type={CONST.ICON_TYPE_WORKSPACE}
                size={CONST.AVATAR_SIZE.DEFAULT}
                source={avatarURL || getDefaultWorkspaceAvatar(name)}
                name={name}
                avatarID={id}
                containerStyles={styles.mr3}
            />
            <View style={styles.flex1}>
                <Text role={CONST.ROLE.HEADER} aria-level={1} numberOfLines={1} style={styles.textHeadline}>
                    {name}
                </Text>
                <Text numberOfLines={1} style={styles.textLabelSupporting}>
                    {translate(getPlanTranslationKey(type))}
                </Text>
            </View>
        </View>
    );
}
