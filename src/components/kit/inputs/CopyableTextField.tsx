/*
 * Shows a value in a bordered row with a button that copies it. The text can be selected by hand
 * too, and it may break at any character, so a long token without spaces wraps within the row.
 */
import {type StyleProp, type TextStyle, View, type ViewStyle} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {CopyTextToClipboard} from '@/components/kit/buttons/CopyTextToClipboard';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

/**
 * Both styles are applied last, so they win over the built-in ones.
 */
export type CopyableTextFieldProps = {value: string; textStyle?: StyleProp<TextStyle>; style?: StyleProp<ViewStyle>};

/** A code or a token that is to be pasted elsewhere, shown in full. */
export function CopyableTextField({value, textStyle, style}: CopyableTextFieldProps) {
    const styles = useThemeStyles();
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3, styles.border, styles.p4, style]}>
            <Text selectable style={[styles.flex1, styles.breakAll, textStyle]}>
                {value}
            </Text>
            <CopyTextToClipboard urlToCopy={value} styles={styles.alignSelfCenter} />
        </View>
    );
}
