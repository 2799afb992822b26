/*
 * Supplies the Japanese names of emoji categories and skin tones, plus the message for emojis that
 * failed to load. Categories and tones are found by key, so only the texts may be reworded freely.
 */
import type {TranslationTable} from '../../types';

export const emojiPicker: TranslationTable['emojiPicker'] = {
    skinTonePickerLabel: 'デフォルトの肌の色を変更',
    skinTones: {
        none: '肌の色なし',
        light: '明るい肌の色',
        mediumLight: 'やや明るい肌の色',
        medium: '中間の肌の色',
        mediumDark: 'やや濃い肌の色',
        dark: '濃い肌の色',
    },
    notLoaded: '絵文字を読み込めませんでした。接続を確認して、もう一度お試しください。',
    headers: {
        frequentlyUsed: 'よく使う絵文字',
        smileysAndEmotion: 'スマイリーと感情',
        peopleAndBody: '人と体',
        animalsAndNature: '動物と自然',
        foodAndDrink: '食べ物と飲み物',
        travelAndPlaces: '旅行と場所',
        activities: 'アクティビティ',
        objects: '物',
        symbols: '記号',
        flags: '旗',
    },
};
