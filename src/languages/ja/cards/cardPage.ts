/*
 * Supplies the Japanese wording for a card's page: its details, limits, delivery, wallet and fraud
 * alerts. An alert asks whether the user knows a charge, and the answer leads to either the
 * cleared or the deactivated message.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const cardPage: TranslationTable['cardPage'] = {
    // The platform is the wallet's name prefix; cardAddedToWallet uses the same value once the
    // card is there.
    addToWallet: ({platform}) => `${platform} ウォレットに追加`,
    availableSpend: '利用可能額',
    cardAddedToWallet: ({platform}) => `${platform} ウォレットに追加済み`,
    cardDetails: {
        address: '住所',
        cardNumber: 'カード番号',
        cvv: 'CVV',
        expiration: '有効期限',
        revealCvv: 'CVV を表示',
        revealDetails: '詳細を表示',
        updateAddress: '住所を更新',
    },
    cardDetailsLoadingFailure: 'カードの詳細を読み込み中にエラーが発生しました。インターネット接続を確認して、もう一度お試しください。',
    cardFraudAlert: {
        // All four values are needed for the user to recognise the charge; there is no shorter
        // wording for a missing one.
        alertMessage: ({cardLastFour, amount, merchant, date}) =>
            `末尾 ${cardLastFour} のカードで不審な利用が見つかりました：${date}、${merchant}、${amount}。心当たりはありますか？`,
        // Follows the "recognized" answer, and tells the user the card works again.
        clearedMessage: ({cardLastFour}) => `不審なアクティビティを確認済みにしました。末尾 ${cardLastFour} のカードは再び使用できます。`,
        deactivatedMessage: ({cardLastFour}) => `末尾 ${cardLastFour} のカードを無効化しました`,
        notRecognized: '心当たりがありません',
        recognized: '自分で利用しました',
    },
    // The contactMethod must be the one the code was sent to, as the user will look there.
    enterMagicCode: ({contactMethod}) => `カードの詳細を表示するには、${contactMethod} に送信されたマジックコードを入力してください。1～2分で届きます。`,
    expenses: '経費を表示',
    fraudHold: {
        title: 'カードは一時停止中です',
        text: '不審なアクティビティが見つかりました。Dovetta から確認のご連絡をしています。問題がないとわかりしだい、カードは再び使えるようになります。',
    },
    fixedLimit: {
        name: '固定上限',
        // A limit that never refills: once formattedLimit is spent, the card stops working.
        title: ({formattedLimit}) => `このカードは ${formattedLimit} まで利用でき、その後は無効になります。`,
    },
    // The link leads to the missing details, which have to be added before trying again.
    missingPrivateDetails: ({missingDetailsLink}) => html`先に<a href="${missingDetailsLink}">個人情報を追加</a>してから、もう一度お試しください。`,
    monthlyLimit: {
        name: '月間上限',
        // Unlike the fixed limit, this one starts over on the first of each month.
        title: ({formattedLimit}) => `このカードは月に ${formattedLimit} まで利用できます。上限は毎月1日にリセットされます。`,
    },
    physicalCard: {
        activate: 'カードを有効化',
        addShippingDetails: '配送先を追加',
        number: '物理カードの番号',
        onItsWay: 'カードは配送中で、2～3営業日で届きます。お手元に届いたら、カードを有効化してください。',
        replace: 'カードの紛失・破損を報告',
        showPIN: '暗証番号を表示',
        waitingForDetails: 'カードの送付先を入力してください。',
    },
    reportFraud: 'バーチャルカードの不正利用を報告',
    reportTravelFraud: '出張カードの不正利用を報告',
    smartLimit: {
        name: 'スマート上限',
        // Resets through approval and not by date: approving submitted expenses frees the limit
        // again.
        title: ({formattedLimit}) => `このカードは ${formattedLimit} まで利用できます。提出した経費が承認されると、上限がリセットされます。`,
    },
    travelCardCvv: '出張カードの CVV',
    unexpectedError: 'Ledgerra Card の詳細の取得中にエラーが発生しました。もう一度お試しください。',
    validateCardTitle: 'ご本人であることを確認します',
    virtualCardNumber: 'バーチャルカードの番号',
};
