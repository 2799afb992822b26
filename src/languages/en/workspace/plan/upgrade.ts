import {CONST} from '@/CONST';
import {html} from '../../../html';

type Price = {formattedPrice: string; hasTeam2025Pricing?: boolean};

const PER_MEMBER = 'per member per month.';
const PER_ACTIVE_MEMBER = 'per active member per month.';

/** Says which plan has a feature, and what it costs. */
const onlyAvailableOnPlan = (sentenceHead: string) => {
    return ({formattedPrice, hasTeam2025Pricing}: Price) =>
        html`<muted-text>${sentenceHead} <strong>${formattedPrice}</strong> ${hasTeam2025Pricing ? PER_MEMBER : PER_ACTIVE_MEMBER}</muted-text>`;
};

export const upgrade = {
    perDiem: {
        title: 'Per diem',
        description:
            'Per diem is a great way to keep your daily costs compliant and predictable whenever your employees travel. Enjoy features like custom rates, default categories, and more granular details like destinations and subrates.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Per diem are only available on the Vorrant plan, starting at'),
    },
    travel: {
        title: 'Travel',
        description:
            'Ledgerra Travel is a new corporate travel booking and management platform that allows members to book accommodations, flights, transportation, and more.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Travel is available on the Tavrin plan, starting at'),
    },
    categories: {
        title: 'Categories',
        description: 'Categories show where your money goes. Use the ones that come with a workspace, or add your own.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Categories are available on the Tavrin plan, starting at'),
    },
    reports: {
        title: 'Reports',
        description: 'Reports allow you to group expenses for easier tracking and organization.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Reports are available on the Tavrin plan, starting at'),
    },
    multiLevelTags: {
        title: 'Multi-level tags',
        description:
            'Multi-Level Tags help you track expenses with greater precision. Assign multiple tags to each line item—such as department, client, or cost center—to capture the full context of every expense. This enables more detailed reporting, approval workflows, and accounting exports.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Multi-level tags are only available on the Vorrant plan, starting at'),
    },
    distanceRates: {
        title: 'Distance rates',
        description: 'Create and manage your own rates, track in miles or kilometers, and set default categories for distance expenses.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Distance rates are available on the Tavrin plan, starting at'),
    },
    auditor: {
        title: 'Auditor',
        description: 'Auditors get read-only access to all reports for full visibility and compliance monitoring.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Auditors are only available on the Vorrant plan, starting at'),
    },
    [CONST.UPGRADE_FEATURE_INTRO_MAPPING.multiApprovalLevels.id]: {
        title: 'Multiple approval levels',
        description:
            'Multiple approval levels is a workflow tool for companies that require more than one person to approve a report before it can be reimbursed.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Multiple approval levels are only available on the Vorrant plan, starting at'),
    },
    reportFields: {
        title: 'Report fields',
        description:
            'Report fields let you specify header-level details, distinct from tags that belong to single expenses. These details can hold specific project names, business trips, locations, and more.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Report fields are only available on the Vorrant plan, starting at'),
    },
    policyPreventMemberChangingTitle: {
        title: 'Locked report titles',
        description: 'Keep report titles in the form that you set, so that members cannot change them.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Locked report titles are only available on the Vorrant plan, starting at'),
    },
    preventSelfApproval: {
        title: 'No self-approval',
        description: 'Make sure that somebody else looks at every report before it is paid.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Preventing self-approval is only available on the Vorrant plan, starting at'),
    },
    autoApproveCompliantReports: {
        title: 'Automatic approval',
        description: 'Approve reports that keep to all rules without lifting a finger, up to an amount that you choose.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Automatic approval is only available on the Vorrant plan, starting at'),
    },
    autoPayApprovedReports: {
        title: 'Automatic payment',
        description: 'Pay approved reports without lifting a finger, up to an amount that you choose.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Automatic payment is only available on the Vorrant plan, starting at'),
    },
    rules: {
        title: 'Rules',
        description: 'Rules run in the background and keep your spend under control, so you can leave the small stuff to them.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Rules are only available on the Vorrant plan, starting at'),
    },
    approvals: {
        title: 'Approvals',
        description:
            'If you want to add an extra layer of approval to the mix, or just make sure that the largest expenses get another set of eyes, approvals have you covered.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Approvals are only available on the Tavrin plan, starting at'),
    },
    glCodes: {
        title: 'GL codes',
        description: 'Add GL codes to your categories and tags for an easy export of expenses to your accounting and payroll systems.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('GL codes are only available on the Vorrant plan, starting at'),
    },
    glAndPayrollCodes: {
        title: 'GL and payroll codes',
        description: 'Add GL and payroll codes to your categories for an easy export of expenses to your accounting and payroll systems.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('GL and payroll codes are only available on the Vorrant plan, starting at'),
    },
    taxCodes: {
        title: 'Tax codes',
        description: 'Add tax codes to your taxes for an easy export of expenses to your accounting and payroll systems.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Tax codes are only available on the Vorrant plan, starting at'),
    },
    companyCards: {
        title: 'Unlimited company cards',
        description: 'Need to add more card feeds? Unlock unlimited company cards to sync transactions from all major card issuers.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Unlimited company cards are only available on the Vorrant plan, starting at'),
    },
    quickbooksDesktop: {
        title: 'QuickBooks Desktop',
        description: 'Enjoy automated syncing and less manual entry with the QuickBooks Desktop integration.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('QuickBooks Desktop is only available on the Vorrant plan, starting at'),
    },
    netsuite: {
        title: 'NetSuite',
        description:
            'Enjoy automated syncing and less manual entry with the NetSuite integration. Get deep, real-time financial insights, including projects and customers.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('NetSuite is only available on the Vorrant plan, starting at'),
    },
    intacct: {
        title: 'Sage Intacct',
        description:
            'Enjoy automated syncing and less manual entry with the Sage Intacct integration. Get deep, real-time financial insights with dimensions of your own.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Sage Intacct is only available on the Vorrant plan, starting at'),
    },
    completed: {
        headline: "You've upgraded your workspace!",
        successMessage: ({policyName, subscriptionLink}: {policyName: string; subscriptionLink: string}) =>
            html`<centered-text>You've successfully upgraded ${policyName} to the Vorrant plan! <a href="${subscriptionLink}">View your subscription</a> for more details.</centered-text>`,
        categorizeMessage: "You've successfully upgraded to the Tavrin plan. Now you can categorize your expenses!",
        travelMessage: "You've successfully upgraded to the Tavrin plan. Now you can start booking and managing travel!",
        distanceRateMessage: "You've successfully upgraded to the Tavrin plan. Now you can change the distance rate!",
        gotIt: 'Got it, thanks',
        createdWorkspace: "You've created a workspace!",
    },
    commonFeatures: {
        title: 'Upgrade to the Vorrant plan',
        note: 'Unlock our most powerful features, including:',
        benefits: {
            startsAtFull: ({formattedPrice, hasTeam2025Pricing, learnMoreMethodsRoute}: Price & {learnMoreMethodsRoute: string}) =>
                html`<muted-text>The Vorrant plan starts at <strong>${formattedPrice}</strong> ${hasTeam2025Pricing ? PER_MEMBER : PER_ACTIVE_MEMBER} <a href="${learnMoreMethodsRoute}">Learn more</a> about our plans and pricing.</muted-text>`,
            benefit1: 'Advanced accounting connections (NetSuite, Sage Intacct, and more)',
            benefit2: 'Smart expense rules',
            benefit3: 'Multi-level approval workflows',
            benefit4: 'Enhanced security controls',
            toUpgrade: 'To upgrade, click',
            selectWorkspace: 'select a workspace, and change the plan type to',
        },
        upgradeWorkspaceWarning: "Can't upgrade workspace",
        upgradeWorkspaceWarningForRestrictedPolicyCreationPrompt: 'Your company has restricted workspace creation. Please reach out to an admin for help.',
    },
    pricing: {
        perActiveMember: PER_ACTIVE_MEMBER,
        perMember: PER_MEMBER,
    },
    note: ({subscriptionLink}: {subscriptionLink: string}) =>
        html`<muted-text>Upgrade to access this feature, or <a href="${subscriptionLink}">learn more</a> about our plans and pricing.</muted-text>`,
    upgradeToUnlock: 'Unlock this feature',
    nextBill: (date: string) => `The new price counts from your next bill on ${date}.`,
};
