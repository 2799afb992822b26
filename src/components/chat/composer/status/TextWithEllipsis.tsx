/*
 * Sets two texts side by side in a row in which only the first may shrink. When space is short,
 * the leading text is cut to one line and the trailing text keeps its full width.
 */
import {type StyleProp, type TextStyle, View, type ViewStyle} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

type TextWithEllipsisProps = {
    leadingText: string;
    trailingText: string;
    /**
     * Applied to both texts, so that they read as one.
     */
    textStyle?: StyleProp<TextStyle>;
    /**
     * Comes after the shrinking style of the leading text's box and can therefore override it.
     */
    leadingTextParentStyle?: StyleProp<ViewStyle>;
    wrapperStyle?: StyleProp<ViewStyle>;
};

/** One line whose beginning gives way, so that its end stays whole. */
export function TextWithEllipsis({leadingText, trailingText, textStyle, leadingTextParentStyle, wrapperStyle}: TextWithEllipsisProps) {
    const styles = useThemeStyles();
    return (
        <View style={[styles.flexRow, wrapperStyle]}>
            <View style={[styles.flexShrink1, leadingTextParentStyle]}>
                <Text numberOfLines={1} style={textStyle}>
                    {leadingText}
                </Text>
            </View>
            <View style={styles.flexShrink0}>
                <Text style={textStyle}>{trailingText}</Text>
            </View>
        </View>
    );
}
