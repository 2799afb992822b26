import type {ReactNode} from 'react';
import type {StyleProp, TextStyle} from 'react-native';
import {StringUtils} from '@/common/StringUtils';
import {Text} from '@/components/kit/basics/Text';
import {TextWithEmojiFragment} from '@/components/kit/basics/TextWithEmojiFragment';
import {useLocalize} from '@/hooks/look/useLocalize';
import {containsCustomEmoji, containsOnlyCustomEmoji} from '@/libs/text/EmojiUtils';
import {Parser} from '@/libs/text/Parser';

export type DisplayNamesProps = {
    /** Names of people or of a chat, perhaps with markup. */
    fullTitle: string;
    shouldParseFullTitle?: boolean;
    textStyles?: StyleProp<TextStyle>;
    numberOfLines?: number;
    /** Follows the names in the same line. */
    renderAdditionalText?: () => ReactNode;
    accessibilityLabel?: string;
    testID?: string;
    /** How recordings of a session treat the names. */
    forwardedFSClass?: string;
};

/** Who takes part in a chat, in one line. */
export function DisplayNames({
    fullTitle,
    shouldParseFullTitle = true,
    textStyles,
    numberOfLines = 1,
    renderAdditionalText,
    accessibilityLabel,
    testID,
    forwardedFSClass,
}: DisplayNamesProps) {
    const {translate} = useLocalize();
    const title = StringUtils.lineBreaksToSpaces(shouldParseFullTitle ? Parser.htmlToText(fullTitle) : fullTitle) || translate('common.hidden');

    return (
        <Text
            accessibilityLabel={accessibilityLabel}
            style={textStyles}
            numberOfLines={numberOfLines}
            fsClass={forwardedFSClass}
            testID={testID ? `DisplayNames-${testID}` : 'DisplayNames'}
        >
            {containsCustomEmoji(fullTitle) && !containsOnlyCustomEmoji(fullTitle) ? <TextWithEmojiFragment message={title} style={textStyles} /> : title}
            {renderAdditionalText?.()}
        </Text>
    );
}
