/*
 * Lays out an optional drawing against the right edge of a flex row, at the menu icon size unless
 * told otherwise.
 */
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {Icon} from '@/components/kit/basics/Icon';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {type ImageAsset, StyleVariables} from '@/styles';

export type IconSectionProps = {
    icon?: ImageAsset;
    iconContainerStyles?: StyleProp<ViewStyle>;
    width?: number;
    height?: number;
};

/** A drawing at the right end of a section. */
export function IconSection({icon, iconContainerStyles, width = StyleVariables.menuIconSize, height = StyleVariables.menuIconSize}: IconSectionProps) {
    const styles = useThemeStyles();
    // The container is drawn even without an icon, so it still grows into the free space of its
    // parent.
    return (
        <View style={[styles.flexGrow1, styles.flexRow, styles.justifyContentEnd, iconContainerStyles]}>
            {!!icon && <Icon src={icon} width={width} height={height} />}
        </View>
    );
}
