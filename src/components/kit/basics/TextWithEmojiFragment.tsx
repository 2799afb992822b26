import type {StyleProp, TextStyle} from 'react-native';
import {convertToLTR} from '@/common/convertToLTR';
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
    const runs = splitTextWithEmojis(message);
    return (
        <Text style={style}>
            {runs.length === 0
                ? convertToLTR(message)
                : runs.map(({text, isEmoji}, index) =>
                      isEmoji ? (
                          // biome-ignore lint/suspicious/noArrayIndexKey: a run is known by its place
                          <Text key={index} style={alignCustomEmoji ? style : styles.emojisWithTextFontSize}>
                              {text}
                          </Text>
                      ) : (
                          convertToLTR(text)
                      ),
                  )}
        </Text>
    );
}
