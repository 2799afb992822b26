/*
 * Supplies the Japanese texts of the guided setup, from the first questions about email, company
 * size and purpose to the messages and tasks that follow. Texts that belong to a choice or a task
 * type are keyed by values from CONST, so those keys change with the constants. Each task pairs a
 * title with a description, which is a function where it needs a link and a fixed string
 * otherwise. Multi-line templates are indented like the code around them and passed through
 * dedent. No state is kept.
 */
import {CONST} from '@/CONST';
import {dedent} from '../../dedent';
import type {TranslationTable} from '../../types';

/**
 * The wider type lets any integration name serve as a key and tells the compiler that the result
 * may be undefined, so code that reads a path has to handle a missing one.
 */
const integrationVideos: Readonly<Record<string, string | undefined>> = CONST.connectionsVideoPaths;
/**
 * True for the catch-all accounting choice. The title and description of the accounting task use
 * it to choose the words placed before the integration's name.
 */
const isOther = (integrationName: string) => integrationName === CONST.ONBOARDING_ACCOUNTING_MAPPING.other;
/** Texts of the guided set-up. They become chat messages and task descriptions, so they are written in the chat's markdown. */
export const onboarding: TranslationTable['onboarding'] = {
    error: {
        requiredFirstName: '続けるには名を入力してください。',
    },
    errorSelection: '先に進むには選択肢を選んでください。',
    explanationModal: {
        title: 'Ledgerra へようこそ',
        description: '仕事の支出も個人の支出も1つのアプリで管理し、経費についてその場で話し合えます。',
        secondaryDescription: 'Ledgerra Classic に戻るには、プロフィール画像を押して「Ledgerra Classic に切り替える」を選択してください。',
    },
    messages: {
        onboardingChatSplitMessage: '割り勘はメッセージを送るのと同じくらい簡単です。下のタスクで方法をご案内します。',
        onboardingEmployerOrSubmitMessage: '精算を受けるのは、メッセージを送るのと同じくらい簡単です。下のタスクから始めるか、何でも私に聞いてください。',
        onboardingLookingAroundMessage: 'ようこそ！Ledgerra では、経費、出張、会社カードを管理し、その場で話し合えます。まず何をしますか？',
        onboardingPersonalSpendMessage: '領収書をスキャンするか金額を入力するだけで記録できます。下のタスクで方法をご案内します。',
        onboardingTestDriveReceiverMessage: '*Ledgerra で経費を送りたいという人がいます。* 始め方は次のとおりです。',
        onboardingTrackWorkspaceMessage: '# ワークスペースの準備ができました\n👋 領収書と経費をまとめて管理できます。次の手順で自分好みに設定しましょう。',
        // Both the argument and the flag have defaults, so a bare call gives the wording that
        // tells the user to create a workspace first. Passing true says that a workspace has
        // already been created and points to the remaining steps. Each variant is a one-line
        // string inside the template, so it adds no line breaks of its own.
        onboardingManageTeamMessage: ({isOnboardingFlow = false} = {}) =>
            dedent(`
                # 無料トライアルが始まりました！設定を進めましょう。
                👋 こんにちは、Ledgerra の設定担当です。${
                    isOnboardingFlow
                        ? 'チームの領収書と経費を管理するワークスペースを作成しておきました。30日間の無料トライアルを最大限に活用するために、下の残りの設定手順に沿って進めてください！'
                        : 'ワークスペースを作成したら、下の手順に沿って30日間の無料トライアルを最大限に活用しましょう！'
                }
            `),
    },
    skip: 'スキップ',
    referralBanner: 'この機能を気に入りそうな人はいませんか？<strong>紹介する</strong>',
    workEmail: {
        title: '仕事用のメールアドレスを入力してください',
        text: '登録すると、同僚のワークスペースへの参加や出張の予約ができます。',
        label: '仕事用のメールアドレス',
        blockedTitle: 'このメールアドレスを追加できませんでした',
        blockedText: '後でプロフィールの「連絡方法」から追加できます。',
    },
    workEmailValidation: {
        title: 'メールを確認してください',
        // Names the address so that the user knows which inbox holds the code.
        text: ({email}) => `${email} に送信されたマジックコードを入力してください。`,
    },
    personalDetails: {
        title: 'お名前を教えてください',
        text: '誰からのメッセージか、相手にわかるようにするためです。',
    },
    privateDomain: {
        title: '同僚を見つける',
        // domain and email are separate parameters, and nothing here checks that the address
        // belongs to the domain; the caller has to pass a matching pair.
        text: ({domain, email}) =>
            `${domain} の同僚がすでにワークスペースを持っているかもしれません。確認するには、${email} に送信されたマジックコードを入力してください。`,
        // Worded for a search that is still running; joinWorkspaces has the texts for its outcome.
        looking: ({domain}) => `${domain} のワークスペースを検索中`,
    },
    joinWorkspaces: {
        title: 'ワークスペースに参加',
        // Assumes that there is at least one workspace to list. nothingFound is the wording for an
        // empty result.
        text: ({domain}) => `${domain} の人が参加できるワークスペースです。`,
        members: ({owner}) => ({one: `メンバー1人 •\u00a0${owner}`, other: (count: number) => `メンバー${count}人 •\u00a0${owner}`}),
        nothingFound: '現在参加できるワークスペースはありません。',
    },
    employees: {
        title: '一緒に働いている人は何人ですか？',
        text: 'チームの規模に合ったワークスペースを用意します。',
        [CONST.ONBOARDING_COMPANY_SIZE.MICRO]: '1～10人',
        [CONST.ONBOARDING_COMPANY_SIZE.SMALL]: '11～50人',
        [CONST.ONBOARDING_COMPANY_SIZE.MEDIUM_SMALL]: '51～100人',
        [CONST.ONBOARDING_COMPANY_SIZE.MEDIUM]: '101～1,000人',
        [CONST.ONBOARDING_COMPANY_SIZE.LARGE]: '1,000人超',
    },
    accounting: {
        title: '会計ソフトを使っていますか？',
        text: '経費を自動で会計ソフトに送れます。',
        other: 'その他',
        none: 'なし',
        software: '会計ソフト',
    },
    interestedFeatures: {
        title: 'どの機能を使いたいですか？',
        text: '後でワークスペースから変更できます。',
    },
    workspace: {
        optionalTitle: 'ワークスペースを作成しますか？',
        optionalText: '領収書と経費をまとめて整理し、いつでもエクスポートできる状態にします。',
        create: 'ワークスペースを作成',
        notNow: '今はしない',
        title: 'ワークスペースに名前を付ける',
        text: '領収書と経費がここに保存されます。名前は後で変更できます。',
    },
    invite: {
        title: 'メンバーを招待',
        text: '一緒に経費を提出または管理する人を招待しましょう。後で招待することもできます。',
        // Zero has no wording of its own: a count of 0 gives 招待（0）.
        invite: ({count}) => `招待（${count}）`,
    },
    purpose: {
        errorBackButton: 'アプリを使い始めるには、設定を完了してください。',
        title: '今日は何をしますか？',
        [CONST.ONBOARDING_CHOICES.EMPLOYER]: '会社に経費を精算してもらう',
        [CONST.ONBOARDING_CHOICES.MANAGE_TEAM]: 'チームの経費を管理する',
        [CONST.ONBOARDING_CHOICES.TRACK_WORKSPACE]: '経費を記録して予算を管理する',
        [CONST.ONBOARDING_CHOICES.PERSONAL_SPEND]: '個人の支出を記録する',
        [CONST.ONBOARDING_CHOICES.CHAT_SPLIT]: '友だちとチャットして割り勘する',
        [CONST.ONBOARDING_CHOICES.LOOKING_AROUND]: 'その他',
    },
    tasks: {
        [CONST.ONBOARDING_TASK_TYPE.ADD_ACCOUNTING_INTEGRATION]: {
            title: ({integrationName, workspaceAccountingLink}) =>
                `接続${isOther(integrationName) ? '' : 'に'} [${isOther(integrationName) ? 'あなたの' : ''} ${integrationName}](${workspaceAccountingLink})`,
            // Builds the numbered steps first and then adds an ending. The steps do not depend on
            // whether a video exists; only the ending does.
            description: ({integrationName, workspaceAccountingLink}) => {
                // Kept in a variable because both endings below start with it. The template refers
                // to the integration twice, in the opening sentence and in step 4, where the user
                // has to find it by that name.
                const steps = dedent(`
                    ${isOther(integrationName) ? 'あなたの' : '宛先'} ${integrationName} に接続すると、経費の自動分類と同期により、月末の締め処理が簡単になります。

                    1. *ワークスペース* をクリックします。
                    2. ワークスペースを選択します。
                    3. *会計* をクリックします。
                    4. ${integrationName} を探します。
                    5. *接続* をクリックします。
                `);
                // integrationName is display text in the steps and a lookup key here, so renaming
                // an integration without changing the path table would lose its video.
                const video = integrationVideos[integrationName];
                // With a path, the ending is a link followed by an embedded video; with no path or
                // an empty one, it is a link alone. The path is joined after a slash, so it should
                // not begin with one. Both endings are added after dedent has run and bring their
                // blank lines as \n\n.
                return video
                    ? `${steps}\n\n[会計に移動](${workspaceAccountingLink})。\n\n![${integrationName} に接続](${CONST.CLOUDFRONT_URL}/${video})`
                    : `${steps}\n\n[会計ページを開く](${workspaceAccountingLink})`;
            },
        },
        [CONST.ONBOARDING_TASK_TYPE.CONNECT_CORPORATE_CARD]: {
            title: '会社カードを接続',
            // Menu names stand in Japanese with the English name in brackets, so a renamed menu
            // item means changing both. The link jumps to the page that steps 1 to 3 reach by
            // hand.
            description: ({corporateCardLink}) =>
                dedent(`
                    すでにお持ちのカードを接続すると、取引のインポート、領収書の照合、突き合わせが自動で行われます。

                    1. *ワークスペース* (*Workspaces*) をクリックします。
                    2. ワークスペースを選択します。
                    3. *会社カード* (*Company cards*) をクリックします。
                    4. 画面の案内に沿ってカードを接続します。

                    [会社カードに移動](${corporateCardLink})。
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.CREATE_WORKSPACE]: {
            title: 'ワークスペースを作成',
            // The last line announces a workspace that is already there, so workspaceSettingsLink
            // must point to an existing one when this text is produced.
            description: ({workspaceSettingsLink}) =>
                dedent(`
                    経費の記録、領収書のスキャン、チャットなどを行うには、 *ワークスペースを作成* しましょう。

                    1. *ワークスペース* をクリックし、 *新しいワークスペース* を選択します。

                    *新しいワークスペースの準備ができました！* [確認する](${workspaceSettingsLink})。
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.INVITE_ACCOUNTANT]: {
            title: '会計士を招待',
            // Takes the same parameter as the team invitation below, since both tasks end on the
            // members page. The steps here ask for one email address, the accountant's.
            description: ({workspaceMembersLink}) =>
                dedent(`
                    *会計士を招待* して、ワークスペースで一緒に作業し、事業の経費を管理してもらいましょう。

                    1. *ワークスペース* をクリックします。
                    2. ワークスペースを選択します。
                    3. *メンバー* をクリックします。
                    4. *メンバーを招待* をクリックします。
                    5. 会計士のメールアドレスを入力します。

                    [今すぐ会計士を招待](${workspaceMembersLink})。
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.INVITE_TEAM]: {
            title: 'チームを招待',
            // Two targets are combined: the members link is passed in, while the video has a fixed
            // path under CLOUDFRONT_URL. Replacing the video file under another name means editing
            // this text.
            description: ({workspaceMembersLink}) =>
                dedent(`
                    *チームを Ledgerra に招待* して、今日から経費の記録を始めてもらいましょう。

                    1. *ワークスペース* をクリックします。
                    2. ワークスペースを選択します。
                    3. *メンバー* > *メンバーを招待* をクリックします。
                    4. メールアドレスまたは電話番号を入力します。
                    5. 必要に応じて、招待メッセージを追加します！

                    [ワークスペースのメンバーに移動](${workspaceMembersLink})。

                    ![チームを招待](${CONST.CLOUDFRONT_URL}/videos/walkthrough-invite_members-v2.mp4)
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.REVIEW_WORKSPACE_SETTINGS]: {
            title: 'ワークスペースの設定を確認',
            // Uses workspaceSettingsLink like the task for creating a workspace, but here the user
            // is asked to check and update the settings behind it.
            description: ({workspaceSettingsLink}) =>
                dedent(`
                    ワークスペースの設定を確認、更新する方法は次のとおりです：
                    1. 「Workspaces」をクリックします。
                    2. ワークスペースを選択します。
                    3. 設定を確認し、更新します。
                    [ワークスペースに移動](${workspaceSettingsLink})
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SETUP_CATEGORIES]: {
            title: 'カテゴリを設定',
            // Steps 1 to 3 lead to the categories page and steps 4 and 5 say what to do there, so
            // the link has to open that same page for the last two steps to make sense.
            description: ({workspaceCategoriesLink}) =>
                dedent(`
                    チームが経費を分類し、簡単にレポートを作成できるように、 *カテゴリを設定* しましょう。

                    1. *ワークスペース* をクリックします。
                    2. ワークスペースを選択します。
                    3. *カテゴリ* をクリックします。
                    4. 不要なカテゴリを無効にします。
                    5. 右上から独自のカテゴリを追加します。

                    [ワークスペースのカテゴリ設定に移動](${workspaceCategoriesLink})。

                    ![カテゴリを設定](${CONST.CLOUDFRONT_URL}/videos/walkthrough-categories-v2.mp4)
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SETUP_CATEGORIES_AND_TAGS]: {
            title: 'カテゴリとタグを設定',
            // Offers two ways and therefore needs two links: workspaceAccountingLink for an
            // automatic import and workspaceCategoriesLink for setting up by hand. Tags have no
            // link of their own here.
            description: ({workspaceAccountingLink, workspaceCategoriesLink}) =>
                dedent(`
                    *カテゴリとタグを設定* して、チームが経費を分類し、簡単にレポートを作成できるようにしましょう。

                    [会計ソフトに接続](${workspaceAccountingLink})して自動的にインポートするか、[ワークスペース設定](${workspaceCategoriesLink})で手動で設定してください。
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SETUP_TAGS]: {
            title: 'タグを設定',
            // The order of the steps matters: tags are switched on under the additional features
            // in steps 3 and 4, and only then does step 5 open them in the workspace editor. That
            // is why the link leads to the features page and not to the tags.
            description: ({workspaceMoreFeaturesLink}) =>
                dedent(`
                    タグを使うと、プロジェクト、顧客、場所、部門などの詳細を追加できます。複数階層のタグが必要な場合は、Vorrantプランにアップグレードできます。

                    1. *ワークスペース* (*Workspaces*) をクリックします。
                    2. ワークスペースを選択します。
                    3. *その他の機能* (*More features*) をクリックします。
                    4. *タグ* (*Tags*) を有効にします。
                    5. ワークスペースエディターで *タグ* (*Tags*) に移動します。
                    6. *タグを追加* (*+ Add tag*) をクリックして、独自のタグを作成します。

                    [More features に移動](${workspaceMoreFeaturesLink})。

                    ![タグを設定](${CONST.CLOUDFRONT_URL}/videos/walkthrough-tags-v2.mp4)
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SETUP_WORKSPACE_RULES]: {
            title: '経費の承認を追加',
            // Follows the same pattern as tags: steps 3 and 4 enable workflows, step 5 opens them,
            // and step 6 turns on approvals there. Step 7 tells the user about a side effect,
            // namely that they become the approver until another admin is chosen.
            description: ({workspaceMoreFeaturesLink}) =>
                dedent(`
                    チームの支出を確認し、管理するには、 *経費の承認を追加* しましょう。

                    手順は次のとおりです：

                    1. *ワークスペース* (*Workspaces*) に移動します。
                    2. ワークスペースを選択します。
                    3. *その他の機能* (*More features*) をクリックします。
                    4. *ワークフロー* (*Workflows*) を有効にします。
                    5. ワークスペースエディターで *ワークフロー* (*Workflows*) に移動します。
                    6. *承認を追加* (*Add approvals*) を有効にします。
                    7. あなたが経費の承認者に設定されます。チームを招待した後は、任意の管理者に変更できます。

                    [More features に移動](${workspaceMoreFeaturesLink})。
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SPLIT_EXPENSE]: {
            title: '経費を分割',
            description: dedent(`
                1人または複数の人と *経費を分割* しましょう。

                1. *+* ボタンをクリックします。
                2. *経費を分割* を選択します。
                3. 金額を入力するか、領収書をスキャンします。
                4. 分割する相手を選択します。
            `),
        },
        [CONST.ONBOARDING_TASK_TYPE.START_CHAT]: {
            title: 'チャットを開始',
            description: dedent(`
                メールアドレスまたは電話番号を使って、誰とでも *チャットを開始* できます。

                1. *+* ボタンをクリックします。
                2. *チャットを開始* を選択します。
                3. メールアドレスまたは電話番号を入力します。
            `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SUBMIT_EXPENSE]: {
            title: '経費を提出',
            description: dedent(`
                金額を入力するか領収書をスキャンして、 *経費を提出* しましょう。

                1. *+* ボタンをクリックします。
                2. *経費を作成* を選択します。
                3. 金額を入力するか、領収書をスキャンします。
                4. ワークスペースを選択するか、上司のメールアドレスまたは電話番号を入力します。
            `),
        },
        [CONST.ONBOARDING_TASK_TYPE.TRACK_EXPENSE]: {
            title: '経費を記録',
            description: dedent(`
                どの通貨でも、領収書の有無にかかわらず *経費を記録* できます。

                1. *+* ボタンをクリックします。
                2. *経費を作成* を選択します。
                3. 金額を入力するか、領収書をスキャンします。
                4. 自分を選択します。
            `),
        },
        [CONST.ONBOARDING_TASK_TYPE.VIEW_TOUR]: {
            title: '2分間で試してみる',
            // A single line, so it does not go through dedent. It is still a function because the
            // tour's address comes from the caller.
            description: ({testDriveURL}) => `[クイックツアー](${testDriveURL})で Ledgerra の使い方を見てみましょう。`,
        },
    },
    testDrive: {
        fakeReceiptDescription: 'お試し用の領収書',
    },
    workEmailValidationError: {
        offline: 'オフラインのようです。仕事用のメールアドレスを追加できません。オンラインに戻ってから、もう一度お試しください。',
        publicEmail: '会社のドメインの有効な仕事用メールアドレスを入力してください（例：mary@company.com）。',
    },
};
