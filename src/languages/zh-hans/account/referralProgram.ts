/*
 * Supplies the Simplified Chinese invitation texts, with one explanation for each way of referring
 * somebody.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * The texts are keyed by these shared constants, so their keys follow CONST if its values change.
 */
const {PAY_SOMEONE, REFER_FRIEND, SHARE_CODE, START_CHAT, SUBMIT_EXPENSE} = CONST.REFERRAL_PROGRAM.CONTENT_TYPES;

export const referralProgram: TranslationTable['referralProgram'] = {
    copyLink: '复制您的邀请链接',
    title: '向他人推荐 Ledgerra',
    texts: {
        [SUBMIT_EXPENSE]: '向还没用过 Ledgerra 的人（例如您的上司）提交费用，对方会同时收到邀请。',
        [START_CHAT]: '与还没用过 Ledgerra 的人开始聊天。您的第一条消息就是邀请。',
        [PAY_SOMEONE]: '向还没用过 Ledgerra 的人付款。对方注册后即可收款。',
        [REFER_FRIEND]: '认识还在用鞋盒收集收据的人吗？把您的链接发给他们吧。',
        [SHARE_CODE]: '出示您的二维码或发送链接，对方首先看到的就是与您的聊天。',
    },
};
