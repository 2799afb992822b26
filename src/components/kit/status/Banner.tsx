/*
 * Draws a padded, rounded row with a message and, on request, an icon before it. It keeps no state
 * of its own and offers no way to close it, so the parent decides when it is rendered.
 */
import {type StyleProp, type TextStyle, View, type ViewStyle} from 'react-native';
import {Icon} from '@/components/kit/basics/Icon';
import {MessageText} from '@/components/kit/basics/MessageText';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

export type BannerProps = {
    text: string;
    /** Links and emphasis in the text work. */
    shouldRenderHTML?: boolean;
    shouldShowIcon?: boolean;
    /**
     * Comes last in the row's style list, so it overrides the padding, radius and background set
     * there.
     */
    containerStyles?: StyleProp<ViewStyle>;
    textStyles?: StyleProp<TextStyle>;
};

/** A notice that stays for as long as it is true. */
export function Banner({text, shouldRenderHTML = false, shouldShowIcon = false, containerStyles, textStyles}: BannerProps) {
    const styles = useThemeStyles();
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3, styles.p4, styles.br3, styles.hoveredComponentBG, containerStyles]}>
            {shouldShowIcon && <Icon src="Exclamation" />}
            <MessageText message={text} isHTML={shouldRenderHTML} style={[styles.flex1, textStyles]} />
        </View>
    );
}
