/*
 * Shows either a skeleton or an avatar with the account indicator on it, both inside one tooltip
 * and one container. The indicator belongs to the loaded branch, so it does not appear over a
 * skeleton. Which branch is drawn depends on isLoading alone, not on whether a source was given.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Avatar} from '@/components/kit/avatars/Avatar';
import {Tooltip} from '@/components/kit/overlays/Tooltip';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {type AvatarSource, getSmallSizeAvatar} from '@/libs/model/UserAvatarUtils';
import {type ImageAsset, LedgerraIcons} from '@/styles';
import {AvatarSkeleton} from './AvatarSkeleton';
import {Indicator} from './Indicator';

type AvatarWithIndicatorProps = {
    source?: AvatarSource;
    accountID?: number;
    tooltipText?: string;
    /**
     * An explicit undefined also takes the default icon, which lets a caller pass on a value it
     * may not have.
     */
    fallbackIcon?: ImageAsset;
    /**
     * Counts as true when left out, so a caller has to pass false before the picture is drawn.
     */
    isLoading?: boolean;
};

export function AvatarWithIndicator({
    source,
    accountID,
    tooltipText = '',
    fallbackIcon = LedgerraIcons.FallbackAvatar,
    isLoading = true,
}: AvatarWithIndicatorProps) {
    const styles = useThemeStyles();
    return (
        <Tooltip text={tooltipText}>
            <View style={styles.sidebarAvatar}>
                {isLoading ? (
                    <AvatarSkeleton />
                ) : (
                    <>
                        <Avatar
                            size={CONST.AVATAR_SIZE.SMALL}
                            source={getSmallSizeAvatar({avatarSource: source, accountID})}
                            fallbackIcon={fallbackIcon}
                            avatarID={accountID}
                            type={CONST.ICON_TYPE_AVATAR}
                        />
                        <Indicator />
                    </>
                )}
            </View>
        </Tooltip>
    );
}
