import type {StyleProp, TextStyle} from 'react-native';
import {getProcessedText} from '@/components/kit/basics/getProcessedText';
import {Text} from '@/components/kit/basics/Text';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {splitTextWithEmojis} from '@/libs/text/EmojiUtils';

/** Looking for emojis is slow, and most texts cannot hold any. */
const BEYOND_ASCII = /[^ -~]/;

export type TextWithTooltipProps = {
    text: string;
    style?: StyleProp<TextStyle>;
    numberOfLines?: number;
    /** Taken for the sake of the rows that pass it on; the text is shown as it is. */
    shouldShowTooltip?: boolean;
    testID?: string;
    /** How recordings of a session treat the text. */
    forwardedFSClass?: string;
};

/** One line of text that is cut where its place ends. */
export function TextWithTooltip({text, style, numberOfLines = 1, testID, forwardedFSClass}: TextWithTooltipProps) {
    const styles = useThemeStyles();
    const runs = BEYOND_ASCII.test(text) ? splitTextWithEmojis(text) : [];
    return (
        <Text style={style} numberOfLines={numberOfLines} testID={testID} fsClass={forwardedFSClass}>
            {runs.length > 0 ? getProcessedText(runs, [style, styles.emojisFontFamily]) : text}
        </Text>
    );
}
