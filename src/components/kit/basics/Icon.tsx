import {Image, type StyleProp, View, type ViewStyle} from 'react-native';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {useTheme} from '@/hooks/look/useTheme';
import {type ImageAsset, isVectorAsset, StyleVariables} from '@/styles';

export type IconProps = {
    /** Absent while it is loading: its place is kept. */
    src: ImageAsset | undefined;
    fill?: string;
    width?: number;
    height?: number;
    extraSmall?: boolean;
    small?: boolean;
    medium?: boolean;
    large?: boolean;
    /** Inside a button icons are one size smaller. */
    isButtonIcon?: boolean;
    additionalStyles?: StyleProp<ViewStyle>;
    testID?: string;
};

/** One icon. It is decoration: the control or the text around it says what it means. */
export function Icon({
    src,
    fill,
    width = StyleVariables.iconSizeNormal,
    height = StyleVariables.iconSizeNormal,
    extraSmall = false,
    small = false,
    medium = false,
    large = false,
    isButtonIcon = false,
    additionalStyles,
    testID,
}: IconProps) {
    const theme = useTheme();
    const StyleUtils = useStyleUtils();
    const size = StyleUtils.getIconWidthAndHeightStyle(extraSmall, small, medium, large, width, height, isButtonIcon);

    if (isVectorAsset(src)) {
        const Drawing = src;
        return (
            <View aria-hidden style={[size, additionalStyles]} testID={testID}>
                <Drawing {...size} fill={fill ?? theme.icon} />
            </View>
        );
    }
    return (
        <View aria-hidden style={[size, additionalStyles]} testID={testID}>
            {!!src && <Image source={src} style={size} tintColor={fill} />}
        </View>
    );
}
