/*
 * Supplies the Simplified Chinese names of the emoji groups and skin tones. Their keys identify
 * groups and tones, so only the values are translated; none stands for an emoji without a skin
 * tone.
 */
import type {TranslationTable} from '../../types';

export const emojiPicker: TranslationTable['emojiPicker'] = {
    skinTonePickerLabel: '更改默认肤色',
    skinTones: {
        none: '无肤色',
        light: '浅肤色',
        mediumLight: '中浅肤色',
        medium: '中等肤色',
        mediumDark: '中深肤色',
        dark: '深肤色',
    },
    notLoaded: '无法加载表情符号。请检查网络连接后重试。',
    headers: {
        frequentlyUsed: '常用',
        smileysAndEmotion: '笑脸与情感',
        peopleAndBody: '人物与身体',
        animalsAndNature: '动物与自然',
        foodAndDrink: '食物与饮料',
        travelAndPlaces: '旅行与地点',
        activities: '活动',
        objects: '物品',
        symbols: '符号',
        flags: '旗帜',
    },
};
