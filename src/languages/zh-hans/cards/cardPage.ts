/*
 * Supplies the Simplified Chinese texts around a card: its details, limits, delivery, wallet and
 * fraud alerts. Fixed wording is stored as strings, while texts with changing values are functions
 * that insert what they are given. The one text with a link goes through the html tag.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const cardPage: TranslationTable['cardPage'] = {
    addToWallet: ({platform}) => `添加到 ${platform} Wallet`,
    availableSpend: '可用额度',
    cardAddedToWallet: ({platform}) => `已添加到 ${platform} Wallet`,
    cardDetails: {
        address: '地址',
        cardNumber: '卡号',
        cvv: 'CVV',
        expiration: '有效期',
        revealCvv: '显示 CVV',
        revealDetails: '显示详情',
        updateAddress: '更新地址',
    },
    cardDetailsLoadingFailure: '加载卡片详情时出错。请检查网络连接后重试。',
    cardFraudAlert: {
        // Values are passed by name because Chinese puts them in another order: date, merchant,
        // then amount. With 5月1日, Cafe and ¥50 the middle reads "5月1日 在 Cafe 消费 ¥50".
        alertMessage: ({cardLastFour, amount, merchant, date}) =>
            `我们注意到您尾号为 ${cardLastFour} 的卡片有一笔异常消费：${date} 在 ${merchant} 消费 ${amount}。这是您本人的消费吗？`,
        clearedMessage: ({cardLastFour}) => `已确认异常活动。您尾号为 ${cardLastFour} 的卡片可以继续使用。`,
        // Has no subject of its own, unlike clearedMessage, which addresses the cardholder.
        deactivatedMessage: ({cardLastFour}) => `停用了尾号为 ${cardLastFour} 的卡片`,
        notRecognized: '不是我消费的',
        recognized: '是我消费的',
    },
    enterMagicCode: ({contactMethod}) => `请输入发送到 ${contactMethod} 的验证码以查看卡片详情。验证码应会在一两分钟内送达。`,
    expenses: '查看费用',
    fraudHold: {
        title: '您的卡片已暂停使用',
        text: '我们注意到异常活动。Dovetta 已向您询问，确认后卡片即可恢复使用。',
    },
    fixedLimit: {
        name: '固定限额',
        // The three limit texts promise different things: this one ends with the card deactivated,
        // the monthly one resets, and the smart one recovers with approvals. Keep them distinct
        // when rewording.
        title: ({formattedLimit}) => `此卡最多可消费 ${formattedLimit}，之后将停用。`,
    },
    missingPrivateDetails: ({missingDetailsLink}) => html`请先<a href="${missingDetailsLink}">添加您的个人信息</a>，然后重试。`,
    monthlyLimit: {
        name: '每月限额',
        title: ({formattedLimit}) => `此卡每月最多可消费 ${formattedLimit}。限额在每个日历月的第 1 天重置。`,
    },
    physicalCard: {
        activate: '激活卡片',
        addShippingDetails: '添加收货信息',
        number: '实体卡卡号',
        onItsWay: '您的卡片已寄出，应会在 2-3 个工作日内送达。收到后请激活。',
        replace: '报告卡片丢失或损坏',
        showPIN: '显示您的 PIN 码',
        waitingForDetails: '我们需要知道将卡片寄往何处。',
    },
    reportFraud: '举报虚拟卡欺诈',
    reportTravelFraud: '举报差旅卡欺诈',
    smartLimit: {
        name: '智能限额',
        title: ({formattedLimit}) => `此卡最多可消费 ${formattedLimit}。您提交的费用获批后，限额会随之恢复。`,
    },
    travelCardCvv: '差旅卡 CVV',
    unexpectedError: '获取您的 Ledgerra Card 详情时出错。请重试。',
    validateCardTitle: '请确认是您本人',
    virtualCardNumber: '虚拟卡卡号',
};
