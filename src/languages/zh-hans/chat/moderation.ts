/*
 * Supplies the Simplified Chinese texts for reporting a message and for hiding or revealing it.
 * The severities and severityDescriptions use the same keys, so a new severity needs an entry in
 * both. The levels state what happens to the message.
 */
import type {TranslationTable} from '../../types';

export const moderation: TranslationTable['moderation'] = {
    flaggedContent: '此消息已被举报为冒犯性内容，因此已隐藏。',
    hideMessage: '隐藏消息',
    revealMessage: '显示消息',
    flagTitle: '举报为冒犯性内容',
    flagDescription: '请选择此消息的问题。审核员将进行审查。',
    flagged: '谢谢。审核员会查看此消息。',
    levels: {
        warns: '审核期间，消息仍会保留',
        hides: '审核期间，消息会被隐藏',
        removes: '消息会立即移除',
    },
    severities: {
        spam: '垃圾信息',
        inconsiderate: '不体谅他人',
        intimidation: '恐吓',
        bullying: '欺凌',
        harassment: '骚扰',
        assault: '攻击',
    },
    severityDescriptions: {
        spam: '未经请求的广告',
        inconsiderate: '粗鲁或不尊重的言辞',
        intimidation: '为达到目的而施压或威胁',
        bullying: '针对某个人',
        harassment: '仇恨或歧视性言论',
        assault: '意图造成伤害的攻击',
    },
};
