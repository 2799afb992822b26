/*
 * Lays a small status view with an emoji over the profile avatar. Loading, selection ring and
 * indicator are left to the avatar component inside; this one adds the container and the badge.
 */
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {ProfileAvatarWithIndicator} from './ProfileAvatarWithIndicator';

type AvatarWithOptionalStatusProps = {
    emojiStatus?: string;
    isSelected?: boolean;
    /**
     * Comes after the container's own style, so it wins where both set the same property.
     */
    containerStyle?: StyleProp<ViewStyle>;
};

/** The signed-in person's picture, with the emoji of their status on it. */
export function AvatarWithOptionalStatus({emojiStatus = '', isSelected = false, containerStyle}: AvatarWithOptionalStatusProps) {
    const styles = useThemeStyles();
    return (
        <View style={[styles.sidebarStatusAvatarContainer, containerStyle]}>
            <ProfileAvatarWithIndicator isSelected={isSelected} />
            <View style={styles.sidebarStatusAvatar}>
                <Text style={styles.emojiStatusLHN} numberOfLines={1}>
                    {emojiStatus}
                </Text>
            </View>
        </View>
    );
}
