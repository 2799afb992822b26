import {memo} from 'react';
import type {StyleProp, TextStyle} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {splitIntoWords} from './splitIntoWords';

export type TextBlockProps = {
    text: string;
    color?: string;
    textStyles?: StyleProp<TextStyle>;
};

/** A text as single words, which flow with whatever else stands in their row. */
export const TextBlock = memo(function TextBlock({text, color, textStyles}: TextBlockProps) {
    return splitIntoWords(text).map((word, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a word is known by its place
        <Text key={index} color={color} style={textStyles}>
            {word}
        </Text>
    ));
});
