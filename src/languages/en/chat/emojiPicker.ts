/**
 * Supplies the English texts for picking emoji, with the names of skin tones and the headers of
 * emoji groups nested under their own keys. A caller can look up one tone or group by key, so
 * renaming a key breaks that lookup.
 */
export const emojiPicker = {
    skinTonePickerLabel: 'Change default skin tone',
    skinTones: {
        none: 'No skin tone',
        light: 'Light skin tone',
        mediumLight: 'Medium-light skin tone',
        medium: 'Medium skin tone',
        mediumDark: 'Medium-dark skin tone',
        dark: 'Dark skin tone',
    },
    notLoaded: "Emoji couldn't be loaded. Check your connection and try again.",
    headers: {
        frequentlyUsed: 'Frequently Used',
        smileysAndEmotion: 'Smileys & Emotion',
        peopleAndBody: 'People & Body',
        animalsAndNature: 'Animals & Nature',
        foodAndDrink: 'Food & Drinks',
        travelAndPlaces: 'Travel & Places',
        activities: 'Activities',
        objects: 'Objects',
        symbols: 'Symbols',
        flags: 'Flags',
    },
};
