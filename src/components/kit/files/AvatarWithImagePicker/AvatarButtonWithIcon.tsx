/*
 * Draws an avatar as a button with an edit badge on it. The text serves both as tooltip and as
 * accessibility label, and what a press does is left to the parent. The pressable tells its
 * children whether it is hovered, which changes the badge's background. Disabling takes away the
 * tooltip and the badge along with the press.
 */
import type {ComponentType, Ref} from 'react';
import {type PressableInstance, type StyleProp, View, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {Avatar, type AvatarProps} from '@/components/kit/avatars/Avatar';
import {Icon} from '@/components/kit/basics/Icon';
import {Tooltip} from '@/components/kit/overlays/Tooltip';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {ImageAsset} from '@/styles';
import type {PendingAction} from '@/types';

export type AvatarButtonWithIconProps = Pick<AvatarProps, 'source' | 'avatarID' | 'fallbackIcon' | 'size' | 'type' | 'name'> & {
    /** What a press does. */
    text: string;
    onPress: () => void;
    /**
     * Goes on the pressable, not on the picture. It comes last there, so it wins over the round
     * corners that the avatar type gets.
     */
    avatarStyle?: StyleProp<ViewStyle>;
    /**
     * Reaches only the feedback wrapper around the picture; the badge lies outside it.
     */
    pendingAction?: PendingAction | null;
    /** Drawn while there is no picture. */
    DefaultAvatar?: ComponentType;
    editIcon?: ImageAsset;
    /**
     * Comes after the hover style, so a background set here hides that change.
     */
    editIconStyle?: StyleProp<ViewStyle>;
    disabled?: boolean;
    disabledStyle?: StyleProp<ViewStyle>;
    /**
     * Points at the pressable, which lets a parent measure the button or anchor a menu to it.
     */
    ref?: Ref<PressableInstance>;
};

/** A picture that can be changed, as the badge on it says. */
export function AvatarButtonWithIcon({
    text,
    onPress,
    source,
    avatarID,
    avatarStyle,
    pendingAction,
    fallbackIcon,
    DefaultAvatar,
    editIcon,
    editIconStyle,
    size = CONST.AVATAR_SIZE.DEFAULT,
    type = CONST.ICON_TYPE_AVATAR,
    name = '',
    disabled = false,
    disabledStyle,
    ref,
}: AvatarButtonWithIconProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    // DefaultAvatar is drawn only when it is given and source is empty. Without either of them
    // Avatar is still drawn, and gets fallbackIcon and name to work with.
    return (
        <Tooltip text={text} shouldRender={!disabled}>
            <PressableWithoutFeedback
                ref={ref}
                role="button"
                accessibilityLabel={text}
                disabled={disabled}
                disabledStyle={disabledStyle}
                onPress={onPress}
                style={[styles.pRelative, styles.alignSelfCenter, type === CONST.ICON_TYPE_AVATAR && {borderRadius: 999}, avatarStyle]}
                testID="avatar-button"
            >
                {({hovered}) => (
                    <>
                        <OfflineWithFeedback pendingAction={pendingAction}>
                            {source || !DefaultAvatar ? (
                                <Avatar source={source} avatarID={avatarID} fallbackIcon={fallbackIcon} size={size} type={type} name={name} />
                            ) : (
                                <DefaultAvatar />
                            )}
                        </OfflineWithFeedback>
                        {!disabled && (
                            <View style={[styles.avatarEditBadge, hovered && styles.buttonHoveredBG, editIconStyle]}>
                                <Icon src={editIcon} fill={theme.icon} width={14} height={14} />
                            </View>
                        )}
                    </>
                )}
            </PressableWithoutFeedback>
        </Tooltip>
    );
}
