import {Image, View} from 'react-native';
import {CONST} from '@/CONST';
import {Avatar} from '@/components/kit/avatars/Avatar';
import {Icon, type IconProps} from '@/components/kit/basics/Icon';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {ButtonState} from '@/libs/ui/getButtonState';
import {StyleVariables} from '@/styles';
import type {MenuItemProps} from './types';

type MenuItemIconProps = Pick<
    MenuItemProps,
    | 'title'
    | 'icon'
    | 'iconType'
    | 'avatarID'
    | 'avatarSize'
    | 'fallbackIcon'
    | 'plaidUrl'
    | 'iconWidth'
    | 'iconHeight'
    | 'iconStyles'
    | 'additionalIconStyles'
    | 'iconFill'
    | 'displayInDefaultIconColor'
    | 'shouldIconUseAutoWidthStyle'
    | 'secondaryIcon'
    | 'secondaryIconFill'
    | 'shouldStackHorizontally'
    | 'isPaneMenu'
> & {isHovered: boolean; state: ButtonState};

/** Icons in a stack cover this part of the one before. */
const OVERLAP = 3;

/** The picture at the start of a row: an icon, a drawing with its own colours, or the avatar of a person or a workspace. */
export function MenuItemIcon({
    title,
    icon,
    iconType,
    avatarID,
    avatarSize = CONST.AVATAR_SIZE.DEFAULT,
    fallbackIcon,
    plaidUrl,
    iconWidth = StyleVariables.iconSizeNormal,
    iconHeight = StyleVariables.iconSizeNormal,
    iconStyles,
    additionalIconStyles,
    iconFill,
    displayInDefaultIconColor = false,
    shouldIconUseAutoWidthStyle = false,
    secondaryIcon,
    secondaryIconFill,
    shouldStackHorizontally = false,
    isPaneMenu = false,
    isHovered,
    state,
}: MenuItemIconProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();

    const isAvatar = iconType === CONST.ICON_TYPE_AVATAR || iconType === CONST.ICON_TYPE_WORKSPACE;
    const ownFill = typeof iconFill === 'function' ? iconFill(isHovered) : iconFill;
    // Rows of a list keep their texts in line, whatever the width of each icon.
    const box = !isAvatar && !shouldIconUseAutoWidthStyle && {minWidth: StyleVariables.iconSizeMedium};

    const renderIcon = () => {
        if (plaidUrl) {
            return <Image source={{uri: plaidUrl}} style={{width: iconWidth, height: iconHeight}} accessibilityIgnoresInvertColors />;
        }
        if (isAvatar) {
            return (
                <Avatar
                    source={icon}
                    type={iconType}
                    avatarID={avatarID}
                    name={title}
                    size={avatarSize}
                    fallbackIcon={fallbackIcon}
                    imageStyles={additionalIconStyles}
                />
            );
        }
        if (!icon) {
            return null;
        }
        const fill = displayInDefaultIconColor ? undefined : (ownFill ?? StyleUtils.getIconFillColor(state, true, isPaneMenu));
        // A row takes any text, for the addresses of avatars. Here it is a name, and one that no icon has draws nothing.
        return <Icon src={icon as IconProps['src']} width={iconWidth} height={iconHeight} fill={fill} additionalStyles={additionalIconStyles} />;
    };

    return (
        <View style={[styles.flexRow, !shouldStackHorizontally && styles.gap2, styles.alignItemsCenter]}>
            {(!!icon || !!plaidUrl) && <View style={[styles.alignItemsCenter, box, iconStyles]}>{renderIcon()}</View>}
            {!!secondaryIcon && (
                <Icon
                    src={secondaryIcon}
                    width={iconWidth}
                    height={iconHeight}
                    fill={secondaryIconFill ?? theme.icon}
                    additionalStyles={shouldStackHorizontally && {marginLeft: -iconWidth / OVERLAP}}
                />
            )}
        </View>
    );
}
