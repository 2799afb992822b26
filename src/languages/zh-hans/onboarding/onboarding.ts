/*
 * Supplies the Chinese texts for the guided set-up, from the first questions to the task list.
 * Answers and tasks are keyed by constants, so a choice or task type leads straight to its text.
 * Task texts that need a link are functions taking it in an object, and descriptions without one
 * are strings built once at module load. Long texts are written indented and passed through
 * dedent; the accounting task goes a step further and adds a video when one is known for the
 * chosen software.
 */
import {CONST} from '@/CONST';
import {dedent} from '../../dedent';
import type {TranslationTable} from '../../types';

/**
 * The wider type lets any name be looked up and makes the result possibly undefined, so the
 * accounting task below has to check it before building a video address.
 */
const integrationVideos: Readonly<Record<string, string | undefined>> = CONST.connectionsVideoPaths;

/**
 * The name is compared with the mapping's value for other, not with the key, and the same name is
 * then shown. A product called X gives 到 X, while the generic entry gives 您的 followed by its name.
 */
const nameConnection = (integrationName: string) => `${integrationName === CONST.ONBOARDING_ACCOUNTING_MAPPING.other ? '您的' : '到'} ${integrationName}`;

/** Texts of the guided set-up. They become chat messages and task descriptions, so they are written in the chat's markdown. */
export const onboarding: TranslationTable['onboarding'] = {
    error: {
        requiredFirstName: '请输入您的名字以继续。',
    },
    errorSelection: '请选择一个选项以继续。',
    explanationModal: {
        title: '欢迎使用 Ledgerra',
        description: '一个应用即可管理企业和个人支出，并可直接在费用中沟通。',
        secondaryDescription: '要切换回 Ledgerra Classic，请点击您的头像，然后选择“切换到 Ledgerra 经典版”。',
    },
    messages: {
        onboardingChatSplitMessage: '分摊账单就像发送消息一样简单。请按照以下任务操作。',
        onboardingEmployerOrSubmitMessage: '获得报销就像发送消息一样简单。请从以下任务开始，或随时向我提问。',
        onboardingLookingAroundMessage: '欢迎！Ledgerra 可用于管理费用、差旅和公司卡，并直接在其中沟通。您想先做什么？',
        onboardingPersonalSpendMessage: '扫描收据或输入金额，即可完成记录。请按照以下任务操作。',
        onboardingTestDriveReceiverMessage: '*有人想通过 Ledgerra 向您提交费用。* 请按以下步骤开始使用。',
        onboardingTrackWorkspaceMessage: '# 您的工作区已准备就绪\n👋 它会将您的收据和费用集中在一起。按照以下步骤进行个性化设置。',
        // The whole argument may be left out, and isOnboardingFlow then counts as false, giving
        // the sentence for a workspace the user made. The choice is spliced in before dedent runs;
        // both sentences are a single line, so they bring no indentation of their own.
        onboardingManageTeamMessage: ({isOnboardingFlow = false} = {}) =>
            dedent(`
                # 您的免费试用已开始！让我们完成设置吧。
                👋 您好，我是您的 Ledgerra 设置专员。${
                    isOnboardingFlow
                        ? '我已经创建了一个工作区，帮助管理您团队的收据和费用。要充分利用 30 天免费试用，只需按照以下步骤完成剩余设置！'
                        : '您已创建工作区，现在请按照以下步骤充分利用 30 天免费试用！'
                }
            `),
    },
    skip: '跳过',
    referralBanner: '有朋友会喜欢 Ledgerra 吗？<strong>告诉他们吧</strong>',
    workEmail: {
        title: '您的工作邮箱是？',
        text: '使用工作邮箱，您可以加入同事的工作区并预订差旅。',
        label: '工作邮箱',
        blockedTitle: '无法添加此邮箱',
        blockedText: '您可以稍后在个人资料的“联系方式”中添加。',
    },
    workEmailValidation: {
        title: '请查收邮件',
        text: ({email}) => `请输入我们发送到 ${email} 的验证码。`,
    },
    personalDetails: {
        title: '您叫什么名字？',
        text: '以便大家知道是谁在发消息。',
    },
    privateDomain: {
        title: '查找您的同事',
        // The domain and the address are separate arguments, and nothing here checks that they
        // belong together.
        text: ({domain, email}) => `${domain} 的同事可能已在这里创建工作区。请输入我们发送到 ${email} 的验证码以查看。`,
        looking: ({domain}) => `正在查找 ${domain} 的工作区`,
    },
    joinWorkspaces: {
        title: '加入工作区',
        text: ({domain}) => `以下工作区对 ${domain} 的成员开放。`,
        members: ({owner}) => ({one: `1 名成员 •\u00a0${owner}`, other: (count: number) => `${count} 名成员 •\u00a0${owner}`}),
        nothingFound: '目前没有可加入的工作区。',
    },
    employees: {
        title: '您的团队有多少人？',
        text: '您的工作区将适合您的团队规模。',
        [CONST.ONBOARDING_COMPANY_SIZE.MICRO]: '1 至 10 人',
        [CONST.ONBOARDING_COMPANY_SIZE.SMALL]: '11 至 50 人',
        [CONST.ONBOARDING_COMPANY_SIZE.MEDIUM_SMALL]: '51 至 100 人',
        [CONST.ONBOARDING_COMPANY_SIZE.MEDIUM]: '101 至 1,000 人',
        [CONST.ONBOARDING_COMPANY_SIZE.LARGE]: '超过 1,000 人',
    },
    accounting: {
        title: '您使用会计软件吗？',
        text: '您的费用可以自动同步到其中。',
        other: '其他软件',
        none: '不使用',
        software: '会计软件',
    },
    interestedFeatures: {
        title: '您想使用哪些功能？',
        text: '您可以稍后在工作区中更改。',
    },
    workspace: {
        optionalTitle: '您想创建工作区吗？',
        optionalText: '它会将收据和费用集中在一起，分类整理，随时可以导出。',
        create: '创建工作区',
        notNow: '以后再说',
        title: '为您的工作区命名',
        text: '您的收据和费用会存放在这里。您可以稍后更改。',
    },
    invite: {
        title: '邀请他人',
        text: '邀请与您一起提交或管理费用的人。您也可以稍后再邀请。',
        // The count is shown even when it is 0, giving 邀请（0）.
        invite: ({count}) => `邀请（${count}）`,
    },
    purpose: {
        errorBackButton: '请先完成设置，然后开始使用应用。',
        title: '您今天想做什么？',
        [CONST.ONBOARDING_CHOICES.EMPLOYER]: '向雇主报销',
        [CONST.ONBOARDING_CHOICES.MANAGE_TEAM]: '管理团队的费用',
        [CONST.ONBOARDING_CHOICES.TRACK_WORKSPACE]: '记录费用并制定预算',
        [CONST.ONBOARDING_CHOICES.PERSONAL_SPEND]: '记录我的个人支出',
        [CONST.ONBOARDING_CHOICES.CHAT_SPLIT]: '与朋友聊天并分摊费用',
        [CONST.ONBOARDING_CHOICES.LOOKING_AROUND]: '其他',
    },
    tasks: {
        [CONST.ONBOARDING_TASK_TYPE.ADD_ACCOUNTING_INTEGRATION]: {
            // The result of nameConnection becomes the markdown link text, so for X the reader
            // sees 连接 followed by a link reading 到 X.
            title: ({integrationName, workspaceAccountingLink}) => `连接[${nameConnection(integrationName)}](${workspaceAccountingLink})`,
            description: ({integrationName, workspaceAccountingLink}) => {
                // The steps are finished on their own first, so they can be returned as they are
                // when there is no video.
                const steps = dedent(`
                    连接 ${nameConnection(integrationName)}，自动为费用编码并同步，让月末结账轻松完成。

                    1. 点击 *工作区* (*Workspaces*)。
                    2. 选择您的工作区。
                    3. 点击 *会计* (*Accounting*)。
                    4. 找到 ${integrationName}。
                    5. 点击 *连接* (*Connect*)。

                    [带我前往会计](${workspaceAccountingLink}).
                `);
                // The lookup uses the same name the user sees, so a name spelled differently from
                // the key in CONST finds no video.
                const video = integrationVideos[integrationName];
                // The two line breaks leave a blank line between the steps and the video. The
                // slash is added here, so a path of videos/a.mp4 is joined to the base address
                // correctly without one of its own.
                return video ? `${steps}\n\n![连接到 ${integrationName}](${CONST.CLOUDFRONT_URL}/${video})` : steps;
            },
        },
        [CONST.ONBOARDING_TASK_TYPE.CONNECT_CORPORATE_CARD]: {
            title: '连接公司卡',
            // The link is filled in before dedent sees the text; being one line, it leaves the
            // indentation even.
            description: ({corporateCardLink}) =>
                dedent(`
                    连接您已有的卡片，即可自动导入交易、匹配收据并对账。

                    1. 点击 *工作区* (*Workspaces*)。
                    2. 选择您的工作区。
                    3. 点击 *公司卡* (*Company cards*)。
                    4. 按照提示连接您的卡片。

                    [带我前往公司卡](${corporateCardLink})。
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.CREATE_WORKSPACE]: {
            title: '创建工作区',
            // The link opens the settings of a workspace that exists already, which fits the
            // closing words that the new one is ready.
            description: ({workspaceSettingsLink}) =>
                dedent(`
                    *创建工作区*，即可记录费用、扫描收据、聊天等。

                    1. 点击 *工作区* > *新建工作区*。

                    *您的新工作区已准备就绪！* [去看看](${workspaceSettingsLink})。
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.INVITE_ACCOUNTANT]: {
            title: '邀请您的会计',
            // Takes the same link as the team invitation below; that one also mentions phone
            // numbers and ends with a video.
            description: ({workspaceMembersLink}) =>
                dedent(`
                    *邀请您的会计* 加入工作区，与您协作管理企业费用。

                    1. 点击 *工作区*。
                    2. 选择您的工作区。
                    3. 点击 *成员*。
                    4. 点击 *邀请成员*。
                    5. 输入会计的电子邮箱地址。

                    [立即邀请您的会计](${workspaceMembersLink})。
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.INVITE_TEAM]: {
            title: '邀请您的团队',
            // The video's file name is fixed here, so it is part of the text on every call, unlike
            // the accounting video that depends on the software.
            description: ({workspaceMembersLink}) =>
                dedent(`
                    *邀请您的团队* 使用 Ledgerra，让他们从今天开始记录费用。

                    1. 点击 *工作区* (*Workspaces*)。
                    2. 选择您的 workspace。
                    3. 点击 *成员* > *邀请成员* (*Members* > *Invite member*)。
                    4. 输入电子邮箱或电话号码。
                    5. 您还可以添加自定义邀请消息！

                    [带我前往 Workspace 成员](${workspaceMembersLink})。

                    ![邀请您的团队](${CONST.CLOUDFRONT_URL}/videos/walkthrough-invite_members-v2.mp4)
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.REVIEW_WORKSPACE_SETTINGS]: {
            title: '检查工作区设置',
            description: ({workspaceSettingsLink}) =>
                dedent(`
                    按以下步骤检查并更新您的工作区设置：
                    1. 点击“工作区”。
                    2. 选择您的工作区。
                    3. 检查并更新您的设置。
                    [前往您的工作区。](${workspaceSettingsLink})
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SETUP_CATEGORIES]: {
            title: '设置类别',
            // The link goes straight to the categories page, since these steps, unlike those for
            // tags, switch no feature on first.
            description: ({workspaceCategoriesLink}) =>
                dedent(`
                    *设置类别*，让您的团队为费用编码，轻松生成报表。

                    1. 点击 *工作区* (*Workspaces*)。
                    2. 选择您的工作区。
                    3. 点击 *类别* (*Categories*)。
                    4. 禁用不需要的类别。
                    5. 在右上角添加您自己的类别。

                    [带我前往工作区类别设置](${workspaceCategoriesLink})。

                    ![设置类别](${CONST.CLOUDFRONT_URL}/videos/walkthrough-categories-v2.mp4)
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SETUP_CATEGORIES_AND_TAGS]: {
            title: '设置类别和标签',
            // Takes two links because it offers two ways: importing through accounting software,
            // or setting up by hand from the categories page.
            description: ({workspaceAccountingLink, workspaceCategoriesLink}) =>
                dedent(`
                    *设置类别和标签*，让您的团队为费用编码，轻松生成报表。

                    您可以[连接会计软件](${workspaceAccountingLink})自动导入，或在[工作区设置](${workspaceCategoriesLink})中手动设置。
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SETUP_TAGS]: {
            title: '设置标签',
            // The steps switch tags on before opening them, so the link leads to the page with
            // that switch and not to the tags themselves.
            description: ({workspaceMoreFeaturesLink}) =>
                dedent(`
                    使用标签添加项目、客户、地点和部门等详细信息。如果需要多级标签，您可以升级到 Vorrant 方案。

                    1. 点击 *工作区* (*Workspaces*)。
                    2. 选择您的工作区。
                    3. 点击 *更多功能* (*More features*)。
                    4. 启用 *标签* (*Tags*)。
                    5. 在工作区编辑器中前往 *标签* (*Tags*)。
                    6. 点击 *添加标签* (*+ Add tag*) 创建您自己的标签。

                    [带我前往更多功能](${workspaceMoreFeaturesLink})。

                    ![设置标签](${CONST.CLOUDFRONT_URL}/videos/walkthrough-tags-v2.mp4)
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SETUP_WORKSPACE_RULES]: {
            title: '添加费用审批',
            // Keeps the same order as the tags task: workflows are enabled under more features
            // first, and only then opened in the editor to add approvals. The link therefore leads
            // to more features.
            description: ({workspaceMoreFeaturesLink}) =>
                dedent(`
                    *添加费用审批*，以审核团队支出并加以控制。

                    操作步骤如下：

                    1. 前往 *工作区*。
                    2. 选择您的工作区。
                    3. 点击 *更多功能*。
                    4. 启用 *工作流*。
                    5. 在工作区编辑器中前往 *工作流*。
                    6. 启用 *添加审批*。
                    7. 您将被设为费用审批人。邀请团队后，您可以将其更改为任意管理员。

                    [带我前往更多功能](${workspaceMoreFeaturesLink})。
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SPLIT_EXPENSE]: {
            title: '拆分费用',
            description: dedent(`
                *拆分费用*，由一人或多人共同分摊。

                1. 点击 *+* 按钮。
                2. 选择 *拆分费用*。
                3. 输入金额或扫描收据。
                4. 选择分摊费用的人。
            `),
        },
        [CONST.ONBOARDING_TASK_TYPE.START_CHAT]: {
            title: '开始聊天',
            description: dedent(`
                *开始聊天*：通过电子邮箱或电话号码即可联系任何人。

                1. 点击 *+* 按钮。
                2. 选择 *开始聊天*。
                3. 输入电子邮箱或电话号码。
            `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SUBMIT_EXPENSE]: {
            title: '提交费用',
            description: dedent(`
                *提交费用*，只需输入金额或扫描收据。

                1. 点击 *+* 按钮。
                2. 选择 *创建费用*。
                3. 输入金额或扫描收据。
                4. 选择您的工作区，或输入上司的电子邮箱或电话号码。
            `),
        },
        [CONST.ONBOARDING_TASK_TYPE.TRACK_EXPENSE]: {
            title: '记录费用',
            description: dedent(`
                *记录费用*，支持任何货币，有无收据均可。

                1. 点击 *+* 按钮。
                2. 选择 *创建费用*。
                3. 输入金额或扫描收据。
                4. 选择您自己。
            `),
        },
        [CONST.ONBOARDING_TASK_TYPE.VIEW_TOUR]: {
            title: '进行 2 分钟试用',
            // A single line has no indentation to strip, so dedent is not needed.
            description: ({testDriveURL}) => `[快速浏览](${testDriveURL})，了解 Ledgerra 的使用方式。`,
        },
    },
    testDrive: {
        fakeReceiptDescription: '我的试用收据',
    },
    workEmailValidationError: {
        offline: '您似乎已离线，因此无法添加工作邮箱。请在恢复联网后重试。',
        publicEmail: '请输入使用私有域名的有效工作邮箱，例如 mary@company.com。',
    },
};
