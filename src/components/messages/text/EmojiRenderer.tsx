/*
 * Draws emojis as text, in a size that flags on the element choose. The renderer works out the
 * size and leaves the font to the component that it shares with other callers.
 */
import type {StyleProp, TextStyle} from 'react-native';
import {getNodeText, hasFlag, type RendererProps} from '@/components/kit/basics/RenderHTML';
import {Text} from '@/components/kit/basics/Text';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {containsCustomEmoji} from '@/libs/text/EmojiUtils';

export function EmojiWithTooltip({emojiCode, style}: {emojiCode: string; style?: StyleProp<TextStyle>}) {
    const styles = useThemeStyles();
    // The custom font comes last so that it wins over a font in the given style.
    return <Text style={[style, containsCustomEmoji(emojiCode) && styles.customEmojiFont]}>{emojiCode}</Text>;
}

export function EmojiRenderer({node, style}: RendererProps) {
    const styles = useThemeStyles();
    const mediumStyle = hasFlag(node, 'ismedium') && [style, styles.emojisWithTextFontSize, styles.verticalAlignTopText];
    // If both flags are set, the large size wins over the medium one.
    const sizeStyle = hasFlag(node, 'islarge') ? [style, styles.onlyEmojisText] : mediumStyle;
    return <EmojiWithTooltip emojiCode={getNodeText(node)} style={[sizeStyle, styles.cursorDefault, styles.emojiDefaultStyles]} />;
}
