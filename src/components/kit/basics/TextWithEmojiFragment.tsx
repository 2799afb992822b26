/*
 * Draws a message as one text in which each emoji run is a nested text with a style of its own.
 * The other runs pass through `convertToLTR` first, and `getProcessedText` then turns all runs
 * into children in their order.
 */
import type {StyleProp, TextStyle} from 'react-native';
import {convertToLTR} from '@/common/convertToLTR';
import {getProcessedText} from '@/components/kit/basics/getProcessedText';
import {Text} from '@/components/kit/basics/Text';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {splitTextWithEmojis} from '@/libs/text/EmojiUtils';

export type TextWithEmojiFragmentProps = {
    message?: string;
    style?: StyleProp<TextStyle>;
    /** The emojis have the size of the text. */
    alignCustomEmoji?: boolean;
};

/** A text whose emojis are a little larger than its letters. */
export function TextWithEmojiFragment({message = '', style, alignCustomEmoji = false}: TextWithEmojiFragmentProps) {
    const styles = useThemeStyles();
    const runs = splitTextWithEmojis(message).map((run) => (run.isEmoji ? run : {...run, text: convertToLTR(run.text)}));
    // Without any runs there is nothing to map, so the message itself is drawn.
    return (
        <Text style={style}>
            {runs.length === 0 ? convertToLTR(message) : getProcessedText(runs, alignCustomEmoji ? style : styles.emojisWithTextFontSize)}
        </Text>
    );
}
