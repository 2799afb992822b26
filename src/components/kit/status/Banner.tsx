import {type StyleProp, type TextStyle, View, type ViewStyle} from 'react-native';
import {Icon} from '@/components/kit/basics/Icon';
import {MessageText} from '@/components/kit/basics/MessageText';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

const ICONS = ['Exclamation'] as const;

export type BannerProps = {
    text: string;
    /** Links and emphasis in the text work. */
    shouldRenderHTML?: boolean;
    shouldShowIcon?: boolean;
    containerStyles?: StyleProp<ViewStyle>;
    textStyles?: StyleProp<TextStyle>;
};

/** A notice that stays for as long as it is true. */
export function Banner({text, shouldRenderHTML = false, shouldShowIcon = false, containerStyles, textStyles}: BannerProps) {
    const styles = useThemeStyles();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3, styles.p4, styles.br3, styles.hoveredComponentBG, containerStyles]}>
            {shouldShowIcon && <Icon src={icons.Exclamation} />}
            <MessageText message={text} isHTML={shouldRenderHTML} style={[styles.flex1, textStyles]} />
        </View>
    );
}
