/*
 * Supplies the Japanese wording for the subscription pages: the payment card, payment status,
 * plans, size and renewal. Dates, prices and amounts are inserted as passed, so callers format
 * them first. The billing banner needs both date and amount to name the failed charge; if either
 * is missing or empty, it falls back to a general request to add a card.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const subscription: TranslationTable['subscription'] = {
    mobileReducedFunctionalityMessage: 'モバイルアプリでは支払いカードを変更できません。',
    billingBanner: {
        /** The date and the amount of the charge that failed, when they are known. */
        subtitle: (date, amount) =>
            date && amount
                ? `${date}の ${amount} の請求を処理できませんでした。未払い額を清算するには、支払いカードを追加してください。`
                : '未払い額を清算するには、支払いカードを追加してください。',
    },
    cardSection: {
        // States when the card will be charged next, while nextPayment under status gives a due
        // date.
        cardNextPayment: (nextPaymentDate) => `次回の支払日は${nextPaymentDate}です。`,
        cardNotFound: '支払いカードが追加されていません',
        onlyShown: 'ここでは支払いカードを確認できますが、追加や変更はできません。',
        paidByCompany: 'このサブスクリプションの料金は会社が支払います。',
        title: '支払い',
        // Inserts its argument unshortened, so pass just the last four digits: "4242" reads "末尾
        // 4242 のカード".
        card: (lastFour) => `末尾 ${lastFour} のカード`,
        expires: (month) => `有効期限 ${month}`,
        history: '支払い履歴',
        requestTaxExempt: '免税を申請',
        taxExempt: '請求に売上税は含まれません。',
        pending: 'カードでもう一度支払いを試みています…',
    },
    /** Something that a workspace can't take until it is paid for. */
    restricted: {
        // The owner is named because this button sends them a message; ownerButton is the version
        // for when the reader is the owner.
        button: (owner) => `${owner} さんにメッセージを送る`,
        ownerButton: 'サブスクリプションへ移動',
        ownerTitle: 'サブスクリプションの確認が必要です',
        text: (owner) => `${owner} さんにご確認ください。`,
        title: (workspace) => `${workspace} では現在この操作を行えません`,
    },
    /** What is up with the payment. */
    status: {
        // A title for a known amount; openInvoice is the one that names no figure.
        amountOwed: (amount) => `${amount} の未払いがあります`,
        openInvoice: '未払いの請求書があります',
        // For a due date still ahead. Once it has passed, wasDue says so in the past tense.
        payBy: (date) => `${date}までにお支払いください。`,
        wasDue: (date) => `支払期限は${date}でした。`,
        disputed: '請求に異議を申し立てています',
        disputedText: '銀行からの回答を待っています。',
        authentication: '支払いには銀行での確認が必要です',
        authenticationText: '確認が済むまで、支払いは処理されません。',
        failed: '支払いを処理できませんでした',
        failedText: '銀行に確認してから、もう一度お試しください。',
        cardExpired: 'カードの有効期限が切れています',
        cardExpiresSoon: 'カードの有効期限がまもなく切れます',
        nextPayment: (date) => `次回の支払期限は${date}です。`,
        successful: '支払いが完了しました',
        thankYou: 'ありがとうございます！',
        payNow: '今すぐ支払う',
        tryAgain: '再試行',
        ask: 'Dovetta に質問',
    },
    subscriptionSize: {
        youCantDowngrade: '年間サブスクリプションの期間中はダウングレードできません。',
        // The date is used twice, as the end of the commitment and as the day the plan can change
        // to pay-per-use, so both must be the same day.
        youAlreadyCommitted: ({size, date}) =>
            `${date}まで、月あたりアクティブメンバー ${size} 人の年間サブスクリプションをすでに契約しています。自動更新をオフにすると、${date}に従量課金制のサブスクリプションに切り替えられます。`,
    },
    yourPlan: {
        heading: 'ご利用のプラン',
        isCurrent: '現在のプラン',
        compare: 'プランを比較',
        compareText: 'ワークスペースに合ったプランを選択してください。新しい料金は次回の請求から適用されます。',
        upgrade: 'アップグレード',
        downgrade: 'ダウングレード',
        settings: 'サブスクリプション設定',
        addMembers: 'メンバーを追加',
        saveWithLedgerra: '節約できる金額を見る',
        // A starting price ("から"), unlike pricePerMemberMonth, which states a fixed one.
        asLowAs: ({price}) => `アクティブメンバー1人あたり月額 ${price} から`,
        customPricing: 'カスタム料金',
        perMemberMonth: 'メンバー1人あたり/月',
        pricePerMemberMonth: ({price}) => `メンバー1人あたり月額 ${price}`,
        tavrin: {
            title: 'Tavrin',
            description: 'シンプルな経費管理を求める小規模企業向けです。',
            benefit1: '領収書のスキャン',
            benefit2: '精算',
            benefit3: '法人カードの管理',
            benefit4: '経費と出張の承認',
            benefit5: '出張の予約とルール',
            benefit6: 'QuickBooks、Xero との連携',
            benefit7: '経費、レポート、ルームでのチャット',
            benefit8: 'Dovetta と担当者によるサポート',
        },
        vorrant: {
            title: 'Vorrant',
            description: '経費と承認の要件が複雑な会社向けです。',
            benefit1: 'Tavrin プランのすべての機能',
            benefit2: '多段階の承認ワークフロー',
            benefit3: 'カスタム経費ルール',
            benefit4: 'NetSuite、Sage Intacct、Oracle との会計連携',
            benefit5: '人事システムとの連携',
            benefit6: 'SAML シングルサインオン',
            benefit7: 'カスタム分析とレポート作成',
            benefit8: '予算',
        },
    },
    details: {
        type: 'サブスクリプションの種類',
        annual: '年間',
        payPerUse: '従量課金制',
        invoicing: '請求書払い',
        // Commits the reader to one year, whereas payPerUsePrice says there is no fixed term. The
        // price is per member and month in both.
        annualPrice: (price) => `年間：メンバー1人あたり月額 ${price}、1年間の契約です。`,
        payPerUsePrice: (price) => `従量課金制：メンバー1人あたり月額 ${price}、期間の縛りはありません。`,
        invoicingText: 'サブスクリプションは請求書払いです。変更をご希望の場合は、Dovetta にご相談ください。',
        // The change depends on auto-renewal being turned off first, so the date is when the
        // current term runs out.
        payPerUseFrom: (date) => `自動更新をオフにすると、${date}に従量課金制へ変更できます。`,
        size: 'サブスクリプションの人数',
        // Returns both plural forms and leaves the choice to the caller. For a count of 12, other
        // reads "月あたりアクティブメンバー12人"; the form for one has its number written in.
        sizeValue: ({count}) => ({one: '月あたりアクティブメンバー1人', other: `月あたりアクティブメンバー${count}人`}),
        autoRenew: '自動更新',
        // Pairs with endsOn: this one fits while auto-renewal is on, the other once it is off.
        renewsOn: (date) => `サブスクリプションは${date}に更新されます。`,
        endsOn: (date) => `年間サブスクリプションは${date}に終了します。`,
        addMembers: '新しいメンバーを自動的に追加',
        addMembersText: '契約した人数よりアクティブな人が増えると、サブスクリプションの人数も増えます。',
        stopRenewal: '自動更新をオフにしますか？',
        // Shown before auto-renewal is turned off, so it names the end date and the higher price
        // per member that follows.
        stopRenewalText: (date) => `年間サブスクリプションは${date}に終了します。その後は従量課金制となり、メンバー1人あたりの料金が高くなります。`,
        stopRenewalConfirm: 'オフにする',
        commit: '1年間の契約にしますか？',
        // The date marks the end of a commitment that sets a minimum monthly payment and rules out
        // downgrading.
        commitText: (date) => `${date}まで、少なくとも現在のメンバー数分の料金を毎月支払い、ダウングレードはできません。`,
        commitConfirm: '契約する',
        // The admins room is a link only when hasAdminsRoom is true; otherwise the same name
        // appears as plain text, so nobody gets a link to a room they lack.
        learnMore: ({hasAdminsRoom}) =>
            `<muted-text>詳細は<a href="${CONST.PRICING}">料金ページ</a>をご覧いただくか、${hasAdminsRoom ? '<a href="adminsRoom">#admins ルーム</a>' : '#admins ルーム'}で担当チームとチャットしてください</muted-text>`,
    },
    requestEarlyCancellation: {
        // Deleting workspaces is what stops future charges, so the link target is the workspace
        // list. The text also warns that this month's unbilled activity is still charged.
        preventFutureActivity: ({workspacesListRoute}) =>
            html`今後のアクティビティと請求を防ぐには、<a href="${workspacesListRoute}">ワークスペースを削除</a>する必要があります。ワークスペースを削除すると、当月中に発生した未請求のアクティビティの料金が請求されますのでご注意ください。`,
    },
};
