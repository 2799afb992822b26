import {Text} from '@/components/kit/basics/Text';
import {type GenericPressableProps, PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

type EmojiPickerCellProps = Omit<GenericPressableProps, 'onPress' | 'children'> & {
    emoji: string;
    onPress: (emoji: string) => void;
    /** The emoji is the one in use. */
    isHighlighted?: boolean;
    /** Enter would choose it. */
    isKeyboardOn?: boolean;
};

export function EmojiPickerCell({emoji, onPress, isHighlighted = false, isKeyboardOn = false, ...props}: EmojiPickerCellProps) {
    const styles = useThemeStyles();
    return (
        <PressableWithoutFeedback
            {...props}
            style={[styles.emojiItem, isHighlighted && styles.emojiItemHighlighted, isKeyboardOn && styles.emojiItemKeyboardHighlighted]}
            hoverStyle={styles.emojiItemHighlighted}
            pressStyle={styles.emojiItemHighlighted}
            onPress={() => onPress(emoji)}
        >
            {/* An emoji that the device doesn't know yet may come apart into several. */}
            <Text allowFontScaling={false} numberOfLines={1} ellipsizeMode="clip" style={styles.emojiText}>
                {emoji}
            </Text>
        </PressableWithoutFeedback>
    );
}
