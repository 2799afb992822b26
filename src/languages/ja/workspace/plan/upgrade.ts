import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

type Price = {formattedPrice: string; hasTeam2025Pricing?: boolean};
const PER_MEMBER = 'メンバーごと、1か月あたり';
const PER_ACTIVE_MEMBER = 'アクティブメンバー1人あたり月額';
const nameUnit = ({hasTeam2025Pricing}: Price) => (hasTeam2025Pricing ? PER_MEMBER : PER_ACTIVE_MEMBER);
/** Says which plan has a feature, and what it costs. */
const onlyOnVorrant = (feature: string) => {
    return (price: Price) =>
        html`<muted-text>${feature}は、<strong>${price.formattedPrice}</strong> ${nameUnit(price)} からの Vorrant プランでのみご利用いただけます。</muted-text>`;
};
const onTavrin = (feature: string) => {
    return (price: Price) =>
        html`<muted-text>${feature}は、<strong>${price.formattedPrice}</strong> ${nameUnit(price)} からの Tavrin プランでご利用いただけます。</muted-text>`;
};
const connectionOnVorrant = (connection: string) => {
    return (price: Price) =>
        html`<muted-text>${connection}との連携は、Vorrant プランでのみご利用いただけます。料金は <strong>${price.formattedPrice}</strong> ${nameUnit(price)} からです。</muted-text>`;
};
export const upgrade: TranslationTable['workspace']['upgrade'] = {
    perDiem: {
        title: '日当',
        description:
            '日当を使うと、従業員の出張時の1日あたりの費用を、規定に沿った予測しやすいものにできます。カスタムレート、デフォルトカテゴリ、目的地やサブレートなどの詳細な設定も利用できます。',
        onlyAvailableOnPlan: onlyOnVorrant('日当'),
    },
    travel: {
        title: '出張',
        description: 'Ledgerra Travel は、メンバーが宿泊施設、航空券、交通機関などを予約できる、新しい法人向け出張予約・管理プラットフォームです。',
        onlyAvailableOnPlan: onTavrin('出張機能'),
    },
    categories: {
        title: 'カテゴリ',
        description: 'カテゴリを使うと、お金の使い道がわかります。ワークスペースに用意されているものを使うか、独自のカテゴリを追加できます。',
        onlyAvailableOnPlan: onTavrin('カテゴリ'),
    },
    reports: {
        title: 'レポート',
        description: 'レポートを使うと、経費をまとめて簡単に追跡、整理できます。',
        onlyAvailableOnPlan: onTavrin('レポート'),
    },
    multiLevelTags: {
        title: '複数階層のタグ',
        description:
            '複数階層のタグを使うと、経費をより正確に追跡できます。部門、顧客、コストセンターなど、明細ごとに複数のタグを割り当てて、各経費の背景を漏れなく記録できます。これにより、より詳細なレポート作成、承認ワークフロー、会計エクスポートが可能になります。',
        onlyAvailableOnPlan: onlyOnVorrant('複数階層のタグ'),
    },
    distanceRates: {
        title: '距離レート',
        description: '独自のレートを作成、管理し、マイルまたはキロメートルで記録して、距離経費のデフォルトカテゴリを設定できます。',
        onlyAvailableOnPlan: onTavrin('距離レート'),
    },
    auditor: {
        title: '監査担当者',
        description: '監査担当者はすべてのレポートを閲覧専用で確認できるため、支出の全体像を把握し、規定の遵守を監視できます。',
        onlyAvailableOnPlan: onlyOnVorrant('監査担当者'),
    },
    [CONST.UPGRADE_FEATURE_INTRO_MAPPING.multiApprovalLevels.id]: {
        title: '複数の承認レベル',
        description: '複数の承認レベルは、レポートを精算する前に複数人の承認が必要な会社向けのワークフロー機能です。',
        onlyAvailableOnPlan: onlyOnVorrant('複数の承認レベル'),
    },
    reportFields: {
        title: 'レポートフィールド',
        description:
            'レポートフィールドを使うと、個々の経費に付けるタグとは別に、レポート全体の情報を指定できます。プロジェクト名、出張、場所などを入力できます。',
        onlyAvailableOnPlan: onlyOnVorrant('レポートフィールド'),
    },
    policyPreventMemberChangingTitle: {
        title: 'レポートタイトルの固定',
        description: 'レポートのタイトルを設定した形式に保ち、メンバーが変更できないようにします。',
        onlyAvailableOnPlan: onlyOnVorrant('レポートタイトルの固定'),
    },
    preventSelfApproval: {
        title: '自己承認の防止',
        description: 'すべてのレポートを、支払い前に別の人が必ず確認するようにします。',
        onlyAvailableOnPlan: onlyOnVorrant('自己承認の防止'),
    },
    autoApproveCompliantReports: {
        title: '自動承認',
        description: 'すべてのルールを守っているレポートを、設定した金額まで自動で承認します。',
        onlyAvailableOnPlan: onlyOnVorrant('自動承認'),
    },
    autoPayApprovedReports: {
        title: '自動支払い',
        description: '承認済みのレポートを、設定した金額まで自動で支払います。',
        onlyAvailableOnPlan: onlyOnVorrant('自動支払い'),
    },
    rules: {
        title: 'ルール',
        description: 'ルールはバックグラウンドで動作し、支出を管理します。細かいことはルールに任せられます。',
        onlyAvailableOnPlan: onlyOnVorrant('ルール'),
    },
    approvals: {
        title: '承認',
        description: '承認の段階を増やしたい場合や、高額な経費を別の人にも確認してもらいたい場合は、承認機能が役立ちます。',
        onlyAvailableOnPlan: ({formattedPrice, hasTeam2025Pricing}) =>
            html`<muted-text>承認は、<strong>${formattedPrice}</strong> ${nameUnit({formattedPrice, hasTeam2025Pricing})} からの Tavrin プランでのみご利用いただけます。</muted-text>`,
    },
    glCodes: {
        title: 'GL コード',
        description: 'カテゴリとタグに GL コードを追加すると、経費を会計システムや給与システムに簡単にエクスポートできます。',
        onlyAvailableOnPlan: onlyOnVorrant('GL コード'),
    },
    glAndPayrollCodes: {
        title: 'GL コードと給与コード',
        description: 'カテゴリに GL コードと給与コードを追加すると、経費を会計システムや給与システムに簡単にエクスポートできます。',
        onlyAvailableOnPlan: (price) =>
            html`<muted-text>GL &amp; 給与コードは、<strong>${price.formattedPrice}</strong> ${nameUnit(price)} からの Vorrant プランでのみご利用いただけます。</muted-text>`,
    },
    taxCodes: {
        title: '税コード',
        description: '税金に税コードを追加すると、経費を会計システムや給与システムに簡単にエクスポートできます。',
        onlyAvailableOnPlan: (price) =>
            html`<muted-text>税コードは、${nameUnit(price)}<strong>${price.formattedPrice}</strong>からの Vorrant プランでのみご利用いただけます。</muted-text>`,
    },
    companyCards: {
        title: '無制限の会社カード',
        description: 'カードフィードをさらに追加したいですか？会社カードが無制限になり、主要なカード発行会社すべての取引を同期できます。',
        onlyAvailableOnPlan: onlyOnVorrant('無制限の会社カード'),
    },
    quickbooksDesktop: {
        title: 'QuickBooks Desktop',
        description: 'QuickBooks Desktop との連携で、自動同期を利用し、手入力を減らせます。',
        onlyAvailableOnPlan: connectionOnVorrant('QuickBooks Desktop '),
    },
    netsuite: {
        title: 'NetSuite',
        description: 'NetSuite との連携で、自動同期を利用し、手入力を減らせます。プロジェクトや顧客を含む詳細な財務情報をリアルタイムで把握できます。',
        onlyAvailableOnPlan: onlyOnVorrant('NetSuite との連携'),
    },
    intacct: {
        title: 'Sage Intacct',
        description: 'Sage Intacct との連携で、自動同期を利用し、手入力を減らせます。独自のディメンションで詳細な財務情報をリアルタイムに把握できます。',
        onlyAvailableOnPlan: connectionOnVorrant('Sage Intacct '),
    },
    completed: {
        headline: 'ワークスペースをアップグレードしました！',
        successMessage: ({policyName, subscriptionLink}) =>
            html`<centered-text>${policyName} を Vorrant プランにアップグレードしました！詳細は<a href="${subscriptionLink}">サブスクリプションを表示</a>してご確認ください。</centered-text>`,
        categorizeMessage: 'Tavrin プランにアップグレードしました。これで経費を分類できます！',
        travelMessage: 'Tavrin プランにアップグレードしました。これで出張の予約と管理を始められます！',
        distanceRateMessage: 'Tavrin プランにアップグレードしました。これで距離レートを変更できます！',
        gotIt: 'OK',
        createdWorkspace: 'ワークスペースを作成しました！',
    },
    commonFeatures: {
        title: 'Vorrant プランにアップグレード',
        note: '次のような強力な機能をすべて利用できます：',
        benefits: {
            startsAtFull: ({formattedPrice, hasTeam2025Pricing, learnMoreMethodsRoute}) =>
                html`<muted-text>Vorrant プランは <strong>${formattedPrice}</strong> ${nameUnit({formattedPrice, hasTeam2025Pricing})} からご利用いただけます。プランと料金の詳細は <a href="${learnMoreMethodsRoute}">こちら</a> をご覧ください。</muted-text>`,
            benefit1: '高度な会計連携（NetSuite、Sage Intacct など）',
            benefit2: 'スマート経費ルール',
            benefit3: '多段階の承認ワークフロー',
            benefit4: '強化されたセキュリティ管理',
            toUpgrade: 'アップグレードするには、次をクリックします：',
            selectWorkspace: '次に、ワークスペースを選択し、プランの種類を次に変更します：',
        },
        upgradeWorkspaceWarning: 'ワークスペースをアップグレードできません',
        upgradeWorkspaceWarningForRestrictedPolicyCreationPrompt: '会社がワークスペースの作成を制限しています。管理者にお問い合わせください。',
    },
    pricing: {
        perActiveMember: PER_ACTIVE_MEMBER,
        perMember: PER_MEMBER,
    },
    note: ({subscriptionLink}) =>
        html`<muted-text>この機能を利用するにはアップグレードしてください。プランと料金については<a href="${subscriptionLink}">詳細をご覧ください</a>。</muted-text>`,
    upgradeToUnlock: 'この機能を利用する',
    nextBill: (date) => `新しい料金は、${date}の次回請求から適用されます。`,
};
