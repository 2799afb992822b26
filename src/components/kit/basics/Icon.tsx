import {useMemo} from 'react';
import {Image, type StyleProp, View, type ViewStyle} from 'react-native';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {useTheme} from '@/hooks/look/useTheme';
import {getLedgerraIconsChunk, type ImageAsset, isVectorAsset, type LazyLedgerraIconName, LedgerraIcons, StyleVariables} from '@/styles';

export type IconProps = {
    /** The name of an icon, or a picture. Absent while it is loading: its place is kept. */
    src: ImageAsset | LazyLedgerraIconName | undefined;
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

const EARLY_ICONS: Readonly<Partial<Record<string, ImageAsset>>> = LedgerraIcons;

/** An icon that is there already, which is all of them once their file has come. */
const findIcon = (name: LazyLedgerraIconName) => (Object.hasOwn(EARLY_ICONS, name) ? EARLY_ICONS[name] : getLedgerraIconsChunk()?.getLedgerraIcon(name));

function ComingIcon({name, ...props}: Omit<IconProps, 'src'> & {name: LazyLedgerraIconName}) {
    const icons = useMemoizedLazyLedgerraIcons(useMemo(() => [name], [name]));
    return <Icon {...props} src={icons[name]} />;
}

/** One icon. It is decoration: the control or the text around it says what it means. */
export function Icon({src: given, ...props}: IconProps) {
    const {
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
    } = props;
    const theme = useTheme();
    const StyleUtils = useStyleUtils();
    const size = StyleUtils.getIconWidthAndHeightStyle(extraSmall, small, medium, large, width, height, isButtonIcon);

    const src = typeof given === 'string' ? findIcon(given) : given;
    if (typeof given === 'string' && !src) {
        return <ComingIcon {...props} name={given} />;
    }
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
