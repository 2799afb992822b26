/*
 * Draws an encoded message as one muted text, with optional children beneath it. The text is
 * decoded first, and the decoded form decides which text component draws it.
 */
import type {ReactNode} from 'react';
import {View} from 'react-native';
import {Str} from '@/common/Str';
import {Text} from '@/components/kit/basics/Text';
import {TextWithEmojiFragment} from '@/components/kit/basics/TextWithEmojiFragment';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {containsCustomEmoji, containsOnlyCustomEmoji} from '@/libs/text/EmojiUtils';

type ReportActionItemBasicMessageProps = {
    /** Encoded as for markup, without tags. */
    message: string;
    children?: ReactNode;
};

/** One muted sentence. */
export function ReportActionItemBasicMessage({message, children}: ReportActionItemBasicMessageProps) {
    const styles = useThemeStyles();
    // The result goes into text components, so a decoded "&lt;" shows as a character and isn't
    // read as markup.
    const text = Str.htmlDecode(message);
    const style = [styles.webViewStyles.baseFontStyle, styles.colorMuted, styles.breakWord];
    // Only custom emoji mixed with other text need the fragment; a message of nothing but custom
    // emoji takes the plain path.
    const hasOwnEmoji = containsCustomEmoji(text) && !containsOnlyCustomEmoji(text);
    return (
        <View>
            {!!text && (hasOwnEmoji ? <TextWithEmojiFragment message={text} style={style} alignCustomEmoji /> : <Text style={style}>{text}</Text>)}
            {children}
        </View>
    );
}
