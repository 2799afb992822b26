/*
 * Simplified Chinese texts for editing an avatar.
 */
import type {TranslationTable} from '../../types';

export const avatarPage: TranslationTable['avatarPage'] = {
    chooseLetter: '或选择字母',
    chooseCreature: '或选择小动物',
    // Here `number` tells the creatures apart.
    creature: ({number}) => `小动物 ${number}`,
    // Here `number` stands for the colour, not the letter.
    letter: ({letter, number}) => `字母 ${letter}，颜色 ${number}`,
    notSaved: '无法生成图片。请重试。',
    title: '编辑头像',
    uploadFailed: '无法保存您的图片。请重试。',
    uploadPhoto: '上传照片',
};
