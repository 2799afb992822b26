import type {ReactNode} from 'react';
import {type StyleProp, type TextStyle, Text as ToolkitText, View, type ViewStyle} from 'react-native';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {webStyle} from '@/styles';

export type GrowingFieldProps = {
    text: string;
    /** The look of the text in the field. */
    textStyle: StyleProp<TextStyle>;
    isMultiline: boolean;
    style?: StyleProp<ViewStyle>;
    /** The field, which fills this box. */
    children: ReactNode;
};

/** A box of the size of a text: a field does not grow by itself, but an invisible copy of its text does. */
export function GrowingField({text, textStyle, isMultiline, style, children}: GrowingFieldProps) {
    const styles = useThemeStyles();
    // An empty last line has no height of its own.
    const measuredText = text === '' || text.endsWith('\n') ? `${text} ` : text;
    return (
        <View style={style}>
            <ToolkitText
                aria-hidden
                numberOfLines={isMultiline ? undefined : 1}
                style={[textStyle, styles.opacity0, styles.pointerEventsNone, webStyle({whiteSpace: isMultiline ? 'pre-wrap' : 'pre'})]}
            >
                {measuredText}
            </ToolkitText>
            {children}
        </View>
    );
}
