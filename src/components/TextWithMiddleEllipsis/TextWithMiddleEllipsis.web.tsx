import {type StyleProp, StyleSheet, type TextStyle, View} from 'react-native';
import {Text} from '@/components/Text';
import {useThemeStyles} from '@/hooks/useThemeStyles';

export type TextWithMiddleEllipsisProps = {text: string; style?: StyleProp<TextStyle>; textStyle?: StyleProp<TextStyle>};

/** Characters at the end that always show: an extension and a little of the name. */
const END_LENGTH = 10;

/** Keeps the beginning and the end of a text. Browsers cut only at the end, so the text stands there in two parts. */
export function TextWithMiddleEllipsis({text, style, textStyle}: TextWithMiddleEllipsisProps) {
    const styles = useThemeStyles();
    const look = StyleSheet.flatten([style, textStyle]);
    const cut = Math.max(0, text.length - END_LENGTH);
    return (
        <View style={[styles.flexRow, styles.flexShrink1, styles.mnw0]} aria-label={text} role="img">
            <Text numberOfLines={1} style={[look, styles.flexShrink1]}>
                {text.slice(0, cut)}
            </Text>
            <Text numberOfLines={1} style={[look, styles.flexShrink0]}>
                {text.slice(cut)}
            </Text>
        </View>
    );
}
