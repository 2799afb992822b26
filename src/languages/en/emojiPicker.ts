export const emojiPicker = {
    skinTonePickerLabel: 'Change default skin tone',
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
