/*
 * Words the guided set-up: the questions it asks, the answers it offers and the tasks it hands
 * out. Company sizes, purposes and tasks are keyed by values from CONST, so a text is found by the
 * same value that stands for the choice. A task's title or description is a function where a name
 * or link has to be filled in and a plain string where nothing varies, so code that reads the
 * tasks must handle both. The accounting task also relies on the two constants at the top, one for
 * its video and one for its wording.
 */
import {CONST} from '@/CONST';
import {dedent} from '../../dedent';

/**
 * The wider type lets a name that is known only at run time be used as a key. It also makes
 * undefined a possible result, so the compiler holds readers to the case of an integration without
 * a video.
 */
const integrationVideos: Readonly<Record<string, string | undefined>> = CONST.connectionsVideoPaths;

/**
 * Picks the word that joins "Connect" to the name. A named product takes "to", so "Abc" gives "to
 * Abc", while the catch-all entry takes "your", since it is a description and not a name. The
 * result already holds the name, so callers must not add it again.
 */
const nameConnection = (integrationName: string) => `${integrationName === CONST.ONBOARDING_ACCOUNTING_MAPPING.other ? 'your' : 'to'} ${integrationName}`;

/** Texts of the guided set-up. They become chat messages and task descriptions, so they are written in the chat's markdown. */
export const onboarding = {
    error: {
        requiredFirstName: 'Please enter your first name to continue.',
    },
    errorSelection: 'Select an option to move forward.',
    explanationModal: {
        title: 'Welcome to Ledgerra',
        description: 'One app for your business and personal spend, where you talk about an expense right where it is.',
        secondaryDescription: 'To switch back to Ledgerra Classic, press your profile picture and choose “Switch to Ledgerra Classic”.',
    },
    messages: {
        onboardingChatSplitMessage: 'Splitting a bill is as easy as sending a message. The tasks below show you how.',
        onboardingEmployerOrSubmitMessage: 'Getting paid back is as easy as sending a message. Start with the tasks below, or ask me anything.',
        onboardingLookingAroundMessage:
            'Welcome! Ledgerra is for expenses, travel and company cards, and for talking about them right where they are. What would you like to do first?',
        onboardingPersonalSpendMessage: "Scan a receipt or type an amount, and it's on record. The tasks below show you how.",
        onboardingTestDriveReceiverMessage: "*Somebody would like to send you their expenses with Ledgerra.* Here's how to get started.",
        onboardingTrackWorkspaceMessage: '# Your workspace is ready\n👋 It keeps your receipts and expenses together. These steps make it yours.',
        // Both defaults matter: the function can be called with no argument at all, or with an
        // empty object, and then takes the wording for a member who made the workspace. With
        // isOnboardingFlow true it says that the workspace was made for them. Each of the two
        // variants is a single line without a break, so the greeting stays one paragraph under the
        // heading. The 30 days are written out in both variants and must be changed in both.
        onboardingManageTeamMessage: ({isOnboardingFlow = false}: {isOnboardingFlow?: boolean} = {}) =>
            dedent(`
                # Your free trial has started! Let's get you set up.
                👋 Hey there, I'm your Ledgerra setup specialist. ${
                    isOnboardingFlow
                        ? "I've already created a workspace to help manage your team's receipts and expenses. To make the most of your 30-day free trial, just follow the remaining setup steps below!"
                        : "Now that you've created a workspace, make the most of your 30-day free trial by following the steps below!"
                }
            `),
    },
    skip: 'Skip',
    referralBanner: "Know somebody who'd like this? <strong>Tell them about it</strong>",
    workEmail: {
        title: "What's your work email?",
        text: 'With it you can join your colleagues and book travel.',
        label: 'Work email',
        blockedTitle: "We couldn't add this email",
        blockedText: 'You can add it later in your profile, under Contact methods.',
    },
    workEmailValidation: {
        title: 'Check your email',
        // The email is the one the code went to, so that a mistyped address can be noticed here.
        text: ({email}: {email: string}) => `Enter the magic code that we sent to ${email}.`,
    },
    personalDetails: {
        title: "What's your name?",
        text: 'So that people know who is writing.',
    },
    privateDomain: {
        title: 'Find your colleagues',
        // Domain and email are passed separately and nothing here derives one from the other, so
        // the caller has to keep them in step.
        text: ({domain, email}: {domain: string; email: string}) =>
            `Somebody at ${domain} may have a workspace here. Enter the magic code that we sent to ${email} to see it.`,
        // Stands in while the search runs; it takes the domain alone, as no code is mentioned.
        looking: ({domain}: {domain: string}) => `Looking for workspaces at ${domain}`,
    },
    joinWorkspaces: {
        title: 'Join a workspace',
        // Introduces the list of workspaces, so it suits a list with entries; nothingFound covers
        // the empty one.
        text: ({domain}: {domain: string}) => `These are open to people at ${domain}.`,
        // Returns both plural forms and leaves the choice to the caller. The singular is a
        // finished string with a fixed 1, while the plural is a function that still needs the
        // count: 3 gives "3 members" and 0 would give "0 members". The owner is bound in both
        // beforehand. The no-break space keeps the bullet from being parted from the start of the
        // owner's name at a line end.
        members: ({owner}: {owner: string}) => ({one: `1 member •\u00a0${owner}`, other: (count: number) => `${count} members •\u00a0${owner}`}),
        nothingFound: 'There are no workspaces to join right now.',
    },
    employees: {
        title: 'How many people work with you?',
        text: 'Your workspace will fit the size of your team.',
        [CONST.ONBOARDING_COMPANY_SIZE.MICRO]: '1 to 10',
        [CONST.ONBOARDING_COMPANY_SIZE.SMALL]: '11 to 50',
        [CONST.ONBOARDING_COMPANY_SIZE.MEDIUM_SMALL]: '51 to 100',
        [CONST.ONBOARDING_COMPANY_SIZE.MEDIUM]: '101 to 1,000',
        [CONST.ONBOARDING_COMPANY_SIZE.LARGE]: 'More than 1,000',
    },
    accounting: {
        title: 'Do you use accounting software?',
        text: 'Your expenses can go there automatically.',
        other: 'Something else',
        none: 'None',
        software: 'accounting software',
    },
    interestedFeatures: {
        title: 'What would you like to use?',
        text: 'You can change this later in your workspace.',
    },
    workspace: {
        optionalTitle: 'Would you like a workspace?',
        optionalText: 'It keeps receipts and expenses together, sorted and ready to export.',
        create: 'Create a workspace',
        notNow: 'Not now',
        title: 'Name your workspace',
        text: 'Your receipts and expenses go there. You can change this later.',
    },
    invite: {
        title: 'Invite people',
        text: 'Whoever should submit or look after expenses with you. You can do that later too.',
        // The count is shown as it is, so 0 gives "Invite (0)"; the wording needs no plural.
        invite: ({count}: {count: number}) => `Invite (${count})`,
    },
    purpose: {
        errorBackButton: 'Please finish setting up to start using the app.',
        title: 'What do you want to do today?',
        [CONST.ONBOARDING_CHOICES.EMPLOYER]: 'Get paid back by my employer',
        [CONST.ONBOARDING_CHOICES.MANAGE_TEAM]: "Manage my team's expenses",
        [CONST.ONBOARDING_CHOICES.TRACK_WORKSPACE]: 'Track and budget expenses',
        [CONST.ONBOARDING_CHOICES.PERSONAL_SPEND]: 'Track my personal spend',
        [CONST.ONBOARDING_CHOICES.CHAT_SPLIT]: 'Chat and split expenses with friends',
        [CONST.ONBOARDING_CHOICES.LOOKING_AROUND]: 'Something else',
    },
    tasks: {
        [CONST.ONBOARDING_TASK_TYPE.ADD_ACCOUNTING_INTEGRATION]: {
            // The one task title that is a function, because the link sits in the title itself.
            // "Abc" with the link L gives "Connect [to Abc](L)"; the joining word falls inside the
            // link text.
            title: ({integrationName, workspaceAccountingLink}: {integrationName: string; workspaceAccountingLink: string}) =>
                `Connect [${nameConnection(integrationName)}](${workspaceAccountingLink})`,
            // Builds the steps first and then decides whether a video follows, which is why it has
            // a body where the other descriptions are single expressions. It takes the same two
            // values as the title, so one set of arguments serves both.
            description: ({integrationName, workspaceAccountingLink}: {integrationName: string; workspaceAccountingLink: string}) => {
                // The first sentence uses nameConnection, but step 4 takes the bare name, as "Find
                // to Abc" would not read. The link at the end leads to the place that steps 1 to 3
                // reach by hand.
                const steps = dedent(`
                    Connect ${nameConnection(integrationName)} for automatic expense coding and syncing that makes month-end close a breeze.

                    1. Click *Workspaces*.
                    2. Select your workspace.
                    3. Click *Accounting*.
                    4. Find ${integrationName}.
                    5. Click *Connect*.

                    [Take me to accounting](${workspaceAccountingLink}).
                `);
                // Looked up by the very name shown in the text, so the keys of the table have to
                // match those names exactly, or the video is silently left out.
                const video = integrationVideos[integrationName];
                // The video is joined on after dedent has run, with a blank line to set it apart.
                // Without a path the steps are returned alone; otherwise the text would hold a
                // link ending in "undefined".
                return video ? `${steps}\n\n![Connect to ${integrationName}](${CONST.CLOUDFRONT_URL}/${video})` : steps;
            },
        },
        [CONST.ONBOARDING_TASK_TYPE.CONNECT_CORPORATE_CARD]: {
            title: 'Connect company cards',
            // The link is a shortcut past steps 1 to 3, so the steps and the link must keep
            // pointing at the same page.
            description: ({corporateCardLink}: {corporateCardLink: string}) =>
                dedent(`
                    Connect the cards you already have to import transactions, match receipts, and reconcile automatically.

                    1. Click *Workspaces*.
                    2. Select your workspace.
                    3. Click *Company cards*.
                    4. Follow the prompts to connect your cards.

                    [Take me to company cards](${corporateCardLink}).
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.CREATE_WORKSPACE]: {
            title: 'Create a workspace',
            // The closing line speaks of a workspace that is ready, so the link has to belong to a
            // workspace that exists already.
            description: ({workspaceSettingsLink}: {workspaceSettingsLink: string}) =>
                dedent(`
                    *Create a workspace* to track expenses, scan receipts, chat, and more.

                    1. Click *Workspaces* > *New workspace*.

                    *Your new workspace is ready!* [Check it out](${workspaceSettingsLink}).
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.INVITE_ACCOUNTANT]: {
            title: 'Invite your accountant',
            // Takes the same members link as the team invitation below, but asks for one person by
            // email only.
            description: ({workspaceMembersLink}: {workspaceMembersLink: string}) =>
                dedent(`
                    *Invite your accountant* to work with you in your workspace and look after your business expenses.

                    1. Click *Workspaces*.
                    2. Select your workspace.
                    3. Click *Members*.
                    4. Click *Invite member*.
                    5. Enter your accountant's email address.

                    [Invite your accountant now](${workspaceMembersLink}).
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.INVITE_TEAM]: {
            title: 'Invite your team',
            // The video uses the image form with an exclamation mark. Its path is fixed in the
            // text, unlike those of the accounting videos, and only the host comes from CONST.
            description: ({workspaceMembersLink}: {workspaceMembersLink: string}) =>
                dedent(`
                    *Invite your team* to Ledgerra so they can start tracking expenses today.

                    1. Click *Workspaces*.
                    2. Select your workspace.
                    3. Click *Members* > *Invite member*.
                    4. Enter emails or phone numbers.
                    5. Add a custom invite message if you'd like!

                    [Take me to workspace members](${workspaceMembersLink}).

                    ![Invite your team](${CONST.CLOUDFRONT_URL}/videos/walkthrough-invite_members-v2.mp4)
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.REVIEW_WORKSPACE_SETTINGS]: {
            title: 'Review your workspace settings',
            // Intro, steps and link follow each other without blank lines, where the other step
            // lists are set apart by them.
            description: ({workspaceSettingsLink}: {workspaceSettingsLink: string}) =>
                dedent(`
                    Here's how to review and update your workspace settings:
                    1. Click Workspaces.
                    2. Select your workspace.
                    3. Review and update your settings.
                    [Go to your workspace.](${workspaceSettingsLink})
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SETUP_CATEGORIES]: {
            title: 'Set up categories',
            // The link opens the categories page directly, which is where steps 1 to 3 lead.
            description: ({workspaceCategoriesLink}: {workspaceCategoriesLink: string}) =>
                dedent(`
                    *Set up categories* so your team can code expenses for easy reporting.

                    1. Click *Workspaces*.
                    2. Select your workspace.
                    3. Click *Categories*.
                    4. Disable any categories you don't need.
                    5. Add your own categories in the top right.

                    [Take me to workspace category settings](${workspaceCategoriesLink}).

                    ![Set up categories](${CONST.CLOUDFRONT_URL}/videos/walkthrough-categories-v2.mp4)
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SETUP_CATEGORIES_AND_TAGS]: {
            title: 'Set up categories and tags',
            // Offers two routes, each with its own link: the import leads to accounting, the
            // manual way to categories. Both are plain strings, so the type check won't notice if
            // a caller swaps them.
            description: ({workspaceAccountingLink, workspaceCategoriesLink}: {workspaceAccountingLink: string; workspaceCategoriesLink: string}) =>
                dedent(`
                    *Set up categories and tags* so your team can code expenses for easy reporting.

                    Import them automatically by [connecting your accounting software](${workspaceAccountingLink}), or set them up manually in your [workspace settings](${workspaceCategoriesLink}).
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SETUP_TAGS]: {
            title: 'Set up tags',
            // Links to the page of features and not to tags, because step 4 has to turn tags on
            // before step 5 goes to them.
            description: ({workspaceMoreFeaturesLink}: {workspaceMoreFeaturesLink: string}) =>
                dedent(`
                    Use tags to add details such as projects, clients, locations, and departments. If you need several levels of tags, you can upgrade to the Vorrant plan.

                    1. Click *Workspaces*.
                    2. Select your workspace.
                    3. Click *More features*.
                    4. Enable *Tags*.
                    5. Go to *Tags* in the workspace editor.
                    6. Click *+ Add tag* to make your own.

                    [Take me to more features](${workspaceMoreFeaturesLink}).

                    ![Set up tags](${CONST.CLOUDFRONT_URL}/videos/walkthrough-tags-v2.mp4)
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SETUP_WORKSPACE_RULES]: {
            title: 'Add expense approvals',
            // The key speaks of rules, but the text sets up approvals. Workflows are enabled in
            // step 4 before step 5 opens them, so the link leads to the page of features, and the
            // order of the steps matters.
            description: ({workspaceMoreFeaturesLink}: {workspaceMoreFeaturesLink: string}) =>
                dedent(`
                    *Add expense approvals* to review your team's spend and keep it under control.

                    Here's how:

                    1. Go to *Workspaces*.
                    2. Select your workspace.
                    3. Click *More features*.
                    4. Enable *Workflows*.
                    5. Go to *Workflows* in the workspace editor.
                    6. Enable *Add approvals*.
                    7. You'll be set as the expense approver. You can change this to any admin once you invite your team.

                    [Take me to more features](${workspaceMoreFeaturesLink}).
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SPLIT_EXPENSE]: {
            title: 'Split an expense',
            description: dedent(`
                *Split an expense* with one person or more.

                1. Click the *+* button.
                2. Choose *Split expense*.
                3. Enter an amount or scan a receipt.
                4. Pick the people who share it.
            `),
        },
        [CONST.ONBOARDING_TASK_TYPE.START_CHAT]: {
            title: 'Start a chat',
            description: dedent(`
                *Start a chat* with anyone by their email or phone number.

                1. Click the *+* button.
                2. Choose *Start chat*.
                3. Enter an email or phone number.
            `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SUBMIT_EXPENSE]: {
            title: 'Submit an expense',
            description: dedent(`
                *Submit an expense* by entering an amount or scanning a receipt.

                1. Click the *+* button.
                2. Choose *Create expense*.
                3. Enter an amount or scan a receipt.
                4. Choose your workspace, or enter your boss's email or phone number.
            `),
        },
        [CONST.ONBOARDING_TASK_TYPE.TRACK_EXPENSE]: {
            title: 'Track an expense',
            description: dedent(`
                *Track an expense* in any currency, with a receipt or without.

                1. Click the *+* button.
                2. Choose *Create expense*.
                3. Enter an amount or scan a receipt.
                4. Choose yourself.
            `),
        },
        [CONST.ONBOARDING_TASK_TYPE.VIEW_TOUR]: {
            title: 'Take a 2-minute test drive',
            // A single line, so it needs no dedent; the address is the only part that varies.
            description: ({testDriveURL}: {testDriveURL: string}) => `[Take a quick tour](${testDriveURL}) to see how Ledgerra works.`,
        },
    },
    testDrive: {
        fakeReceiptDescription: 'My test drive receipt',
    },
    workEmailValidationError: {
        offline: "You appear to be offline, so we can't add your work email. Please try again when you're back online.",
        publicEmail: 'Please enter a valid work email from a private domain, e.g. mary@company.com.',
    },
};
