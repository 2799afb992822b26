import type {ReactNode} from 'react';
import type {StyleProp, TextStyle} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import type {TextRun} from '@/libs/text/EmojiUtils';

/** The content of a text whose emoji have a look of their own. */
export function getProcessedText(runs: readonly TextRun[], emojiStyle: StyleProp<TextStyle>): ReactNode[] {
    return runs.map(({text, isEmoji}, index) =>
        isEmoji ? (
            // biome-ignore lint/suspicious/noArrayIndexKey: a run is known by its place
            <Text key={index} style={emojiStyle}>
                {text}
            </Text>
        ) : (
            text
        ),
    );
}
