import type {TranslationTable} from '../../../types';

/** The switches of what a workspace can do. */
export const moreFeatures: TranslationTable['workspace']['moreFeatures'] = {
    title: 'その他の機能',
    subtitle: '会社に必要な機能をオンにしてください。機能ごとのページがメニューに追加されます。',
    spendSection: {title: '支出', subtitle: 'メンバーの支払い方法と精算方法です。'},
    organizeSection: {title: '整理', subtitle: '帳簿で経費を区別するためのものです。'},
    manageSection: {title: '管理', subtitle: '誰が承認して支払い、何を確認するかを決めます。'},
    integrateSection: {title: '連携', subtitle: 'このワークスペースと連携するサービスです。'},
    needsPlan: ({plan}) => `${plan} プラン`,
    categories: {
        title: 'カテゴリ',
        subtitle: '支出を用途ごとに分類します。',
        disablePrompt: 'すべてのカテゴリが無効になります。再びオンにすると、個別に無効にしていたものも含めて、すべて有効になります。',
    },
    companyCards: {
        title: '会社カード',
        subtitle: '会社ですでに使っているカードの利用明細をインポートします。',
        error: {feedNameRequired: 'カードフィードの名前を入力してください。'},
    },
    connections: {title: '会計', subtitle: '会計システムを常に最新の状態に保ちます。'},
    distanceRates: {
        title: '距離レート',
        subtitle: '1マイルまたは1キロメートルあたりの支払額を設定します。',
        disablePrompt: '最初のレートだけが有効なまま残ります。別のレートを使っている経費には警告が表示されます。',
    },
    invoices: {title: '請求書', subtitle: '請求書を送信して支払いを受け取ります。'},
    ledgerraCard: {title: 'Ledgerra Card', subtitle: 'カードごとに上限を設定して発行します。'},
    perDiem: {title: '日当', subtitle: '出張1日ごとに定額を支払います。'},
    receiptPartners: {title: 'レシートパートナー', subtitle: 'メンバーが使うサービスから領収書を受け取ります。'},
    reportFields: {title: 'レポートフィールド', subtitle: '各レポートで経費以外の情報も入力してもらいます。'},
    rules: {
        title: 'ルール',
        subtitle: '上限を設定し、経費を自動でチェックします。',
        disablePrompt:
            '金額、領収書、経費の経過日数に関する上限が削除されます。自己承認ができるようになり、新しい現金経費は精算され、レポートはカテゴリの承認者に送られなくなります。',
    },
    tags: {
        title: 'タグ',
        subtitle: '支出をプロジェクト、顧客、場所に割り当てます。',
        disablePrompt: 'すべてのタグが無効になります。再び必要になったら、タグのページで有効にしてください。',
    },
    taxes: {title: '税金', subtitle: '還付を受けられる税金を追跡します。'},
    travel: {
        title: '出張',
        subtitle: 'メンバーがここで出張を予約できるようにします。',
        getStarted: {
            title: 'Ledgerra で出張',
            subtitle: '会社について簡単に入力すると、メンバーがここで出張を予約できるようになります。',
            ctaText: '始める',
        },
        reviewingRequest: {
            title: 'お申し込みを受け付けました',
            subtitle: '会社の情報を確認しています。予約できるようになったらお知らせします。',
            ctaText: '申し込み済み',
        },
    },
    workflows: {
        title: 'ワークフロー',
        subtitle: 'レポートの提出、承認、支払いの方法を決めます。',
        disablePrompt: 'レポートの自動提出と、ここでの承認や支払いができなくなります。関連する設定は削除されます。',
    },
    disableTitle: ({feature}) => `${feature}を無効にしますか？`,
    disable: '無効にする',
    /** Why a feature can't be switched off now, and where that can be changed. */
    locked: {
        title: 'まだ使用中です',
        connected: ({connectionName}) => `このワークスペースは ${connectionName} に接続されています。先に接続を解除してください。`,
        imported: ({connectionName}) =>
            `これらは ${connectionName} からインポートされています。インポートする内容をそちらで変更するか、先に接続を解除してください。`,
        companyCards: 'このワークスペースは会社カードをインポートしています。先にフィードを削除してください。',
        ledgerraCard: '使用中のカードがあります。先に無効化してください。',
        receiptPartners: 'このワークスペースはレシートパートナーに接続されています。先に接続を解除してください。',
        manage: '設定を管理',
    },
};
