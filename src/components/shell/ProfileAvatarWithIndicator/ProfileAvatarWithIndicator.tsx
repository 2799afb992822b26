/*
 * Feeds the current user's details and the app's loading state into the avatar, and wraps it to
 * show a change of picture that is still pending. A ring is laid over the whole picture and takes
 * on a further border style when selected. It ignores pointer events, so presses reach what lies
 * beneath.
 */
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {AvatarWithIndicator} from './AvatarWithIndicator';

type ProfileAvatarWithIndicatorProps = {
    isSelected?: boolean;
    containerStyles?: StyleProp<ViewStyle>;
};

/** The signed-in person's picture, as the account tab shows it. */
export function ProfileAvatarWithIndicator({isSelected = false, containerStyles}: ProfileAvatarWithIndicatorProps) {
    const styles = useThemeStyles();
    // The fallback icon arrives as an address, so it is wrapped as an image source below. Without
    // one, undefined is passed and the avatar's own default applies.
    const {avatar, accountID, fallbackIcon, pendingFields} = useCurrentUserPersonalDetails();
    // Counts as loading until the store has a value. The skeleton also needs the avatar to be
    // missing: while the app loads, a picture already known is shown right away.
    const [isLoadingApp = true] = useKorundWithSnapshot(KORUNDKEYS.IS_LOADING_APP);
    return (
        <OfflineWithFeedback pendingAction={pendingFields?.avatar} style={containerStyles}>
            <View>
                <AvatarWithIndicator
                    source={avatar}
                    accountID={accountID}
                    fallbackIcon={fallbackIcon ? {uri: fallbackIcon} : undefined}
                    isLoading={isLoadingApp && !avatar}
                />
                <View
                    testID="avatar-ring"
                    style={[StyleSheet.absoluteFill, styles.pointerEventsNone, styles.avatarRing, isSelected && styles.selectedAvatarBorder]}
                />
            </View>
        </OfflineWithFeedback>
    );
}
