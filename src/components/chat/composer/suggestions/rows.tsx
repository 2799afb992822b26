/*
 * Turns an emoji or a mention into an entry of the suggestion list: what picking it inserts, a
 * label in plain text, and the row to draw. The typed prefix goes down with each entry, so that
 * the row can mark where it matches. The label is more than a description: findWordEnd compares
 * such a label with what was typed.
 */
import {Text as NestedText, View} from 'react-native';
import {CONST} from '@/CONST';
import {Avatar} from '@/components/kit/avatars/Avatar';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {type Emoji, getEmojiCodeWithSkinColor} from '@/libs/text/EmojiUtils';
import type {Suggestion} from './AutoCompleteSuggestions';
import {getStyledTextArray} from './getStyledTextArray';
import type {Mention} from './mentionOptions';

/**
 * At most one run is coloured, so the fixed key cannot occur twice, and plain strings need none.
 * An empty prefix gives the whole text back unmarked.
 */
function Marked({text, prefix}: {text: string; prefix: string}) {
    const styles = useThemeStyles();
    return getStyledTextArray(text, prefix).map((run) =>
        run.isColored ? (
            <NestedText key="match" style={styles.suggestionMatch}>
                {run.text}
            </NestedText>
        ) : (
            run.text
        ),
    );
}

function EmojiRow({code, name, prefix}: {code: string; name: string; prefix: string}) {
    const styles = useThemeStyles();
    return (
        <>
            <Text style={styles.emojiSuggestionsEmoji}>{code}</Text>
            <Text numberOfLines={2} style={styles.emojiSuggestionsText}>
                :<Marked text={name} prefix={prefix} />:
            </Text>
        </>
    );
}

/**
 * An "@" without a person is the mention of everybody, which gets an icon in place of an avatar.
 * Its second text is a translated explanation, so nothing is marked there. Rooms have the same
 * text twice and show it once.
 */
function MentionRow({mention: {text, alternateText, handle, person}, prefix}: {mention: Mention; prefix: string}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    return (
        <>
            {handle.startsWith('@') && (
                <View style={styles.mentionSuggestionsAvatarContainer}>
                    {person ? (
                        <Avatar source={person.avatar} name={person.login} avatarID={person.accountID} size={CONST.AVATAR_SIZE.SMALLER} />
                    ) : (
                        <Icon src="Megaphone" fill={theme.success} />
                    )}
                </View>
            )}
            <Text numberOfLines={1} style={[styles.mentionSuggestionsText, styles.mentionSuggestionsDisplayName, styles.flexShrink1]}>
                <Marked text={text} prefix={prefix} />
            </Text>
            {alternateText !== text && (
                <Text numberOfLines={1} style={[styles.mentionSuggestionsText, styles.mentionSuggestionsHandle, styles.flex1]}>
                    <Marked text={alternateText} prefix={person ? prefix : ''} />
                </Text>
            )}
        </>
    );
}

/**
 * The label has blanks for underscores, but the row keeps the name as it is typed: "heart_e" would
 * not be found in "heart eyes".
 */
export function toEmojiSuggestion(emoji: Emoji, prefix: string, skinTone: number): Suggestion {
    const code = getEmojiCodeWithSkinColor(emoji, skinTone);
    return {insertion: code, label: emoji.name.replaceAll('_', ' '), content: <EmojiRow code={code} name={emoji.name} prefix={prefix} />};
}

export function toMentionSuggestion(mention: Mention, prefix: string): Suggestion {
    const {text, alternateText, handle} = mention;
    return {insertion: handle, label: text === alternateText ? text : `${text}, ${alternateText}`, content: <MentionRow mention={mention} prefix={prefix} />};
}
