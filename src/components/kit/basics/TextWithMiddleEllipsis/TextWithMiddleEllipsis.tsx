import type {StyleProp, TextStyle} from 'react-native';
import {Text} from '@/components/kit/basics/Text';

export type TextWithMiddleEllipsisProps = {text: string; style?: StyleProp<TextStyle>; textStyle?: StyleProp<TextStyle>};

/** Keeps the beginning and the end of a text, such as the extension of a file. */
export function TextWithMiddleEllipsis({text, style, textStyle}: TextWithMiddleEllipsisProps) {
    return (
        <Text style={[style, textStyle]} numberOfLines={1} ellipsizeMode="middle">
            {text}
        </Text>
    );
}
