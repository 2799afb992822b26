/*
 * Switches between a button that shows the preferred skin tone and a radio group of all tones.
 * Opening and closing replace one set of controls with the other, so an effect moves the focus to
 * the new one after each change. A choice is stored through usePreferredEmojiSkinTone, and the
 * tone read back from there decides both the button's picture and the checked radio.
 */
import {useEffect, useRef, useState} from 'react';
import {type PressableInstance, View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {usePreferredEmojiSkinTone} from '@/hooks/chat/usePreferredEmojiSkinTone';
import {useControlGroupKeys} from '@/hooks/input/useControlGroupKeys';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {getSkinToneEmojiFromIndex, skinTones} from '@/libs/text/EmojiUtils';
import {EmojiPickerCell} from './EmojiPickerCell';

/** In the order of `skinTones`. */
const TONE_NAMES = ['none', 'light', 'mediumLight', 'medium', 'mediumDark', 'dark'] as const;

/** The hand without a tone is a plain sign unless it asks for its picture. */
const asPicture = (hand: string) => (hand === skinTones[0]?.code ? `${hand}\uFE0F` : hand);

/** The foot of the picker: the user's skin tone, and after a press the six to choose from. */
export function EmojiSkinToneList() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [preferredSkinTone, setPreferredSkinTone] = usePreferredEmojiSkinTone();
    // Three states: undefined until the first press, then true or false. The first one keeps the
    // effect from taking the focus when the picker has just appeared.
    const [isOpen, setIsOpen] = useState<boolean>();
    const button = useRef<PressableInstance>(null);
    // The count must match the controls rendered below, and place in getControlProps is the same
    // index that focusControl takes.
    const {getControlProps, focusControl} = useControlGroupKeys({count: skinTones.length});
    const current = getSkinToneEmojiFromIndex(preferredSkinTone);
    const label = translate('emojiPicker.skinTonePickerLabel');

    // The control that had the keyboard is gone, so the one in its place takes it.
    useEffect(() => {
        // indexOf compares by identity, so current has to be an entry of skinTones itself, not a
        // copy.
        if (isOpen) {
            focusControl(skinTones.indexOf(current));
        } else if (isOpen === false) {
            // Reached after a close, not on mount, where isOpen is still undefined.
            button.current?.focus();
        }
    }, [isOpen, current, focusControl]);

    if (!isOpen) {
        return (
            <View style={styles.emojiSkinToneRow}>
                <PressableWithoutFeedback
                    ref={button}
                    role={CONST.ROLE.BUTTON}
                    accessibilityLabel={label}
                    style={styles.emojiSkinToneButton}
                    hoverStyle={styles.emojiItemHighlighted}
                    onPress={() => setIsOpen(true)}
                >
                    <Text allowFontScaling={false} style={styles.emojiText}>
                        {asPicture(current.code)}
                    </Text>
                    <Text style={styles.textLabelSupporting}>{label}</Text>
                </PressableWithoutFeedback>
            </View>
        );
    }
    // The checked tone alone has tabIndex 0, so Tab enters the group there and passes the others
    // by.
    return (
        <View role="radiogroup" aria-label={label} style={styles.emojiSkinToneRow}>
            {skinTones.map(({code, skinTone}, place) => (
                <EmojiPickerCell
                    key={skinTone}
                    {...getControlProps(place)}
                    role="radio"
                    accessibilityLabel={translate(`emojiPicker.skinTones.${TONE_NAMES[place] ?? 'none'}`)}
                    aria-checked={skinTone === current.skinTone}
                    tabIndex={skinTone === current.skinTone ? 0 : -1}
                    emoji={asPicture(code)}
                    isHighlighted={skinTone === current.skinTone}
                    onPress={() => {
                        setPreferredSkinTone(skinTone);
                        // Choosing the tone that is already set closes the group as well.
                        setIsOpen(false);
                    }}
                />
            ))}
        </View>
    );
}
