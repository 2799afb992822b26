/*
 * Describes features that need a plan upgrade and states their price. A shared factory takes the
 * opening of a price sentence when the module loads and returns a function that adds the price and
 * billing unit when called. Each feature entry pairs its title and description with such a
 * function. Nothing is remembered between calls, so the caller supplies the price every time.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';

/**
 * The price arrives ready for display, currency included. Leaving out the flag has the same effect
 * as passing false.
 */
type Price = {formattedPrice: string; hasTeam2025Pricing?: boolean};

/**
 * Ends with a full stop because it closes the price sentence.
 */
const PER_MEMBER = 'per member per month.';
/**
 * Used when the 2025 pricing flag is false or missing. It is also exposed under `pricing`, so an
 * edit here changes both places.
 */
const PER_ACTIVE_MEMBER = 'per active member per month.';

/** Says which plan has a feature, and what it costs. */
const onlyAvailableOnPlan = (sentenceHead: string) => {
    // The opening is already fixed by the outer call; only price and unit vary here. With "Travel
    // is available on the Tavrin plan, starting at", "$5" and the flag set, the words read "...
    // starting at $5 per member per month." Each opening must therefore end where a price can
    // follow.
    return ({formattedPrice, hasTeam2025Pricing}: Price) =>
        html`<muted-text>${sentenceHead} <strong>${formattedPrice}</strong> ${hasTeam2025Pricing ? PER_MEMBER : PER_ACTIVE_MEMBER}</muted-text>`;
};

/**
 * Keys identify features. One of them is computed from a shared constant, so that entry follows
 * the constant's id if it changes and must be looked up through it.
 */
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
    pricing: {
        perActiveMember: PER_ACTIVE_MEMBER,
        perMember: PER_MEMBER,
    },
    // The link becomes the target of "learn more"; the rest of the note is the same for every
    // feature.
    note: ({subscriptionLink}: {subscriptionLink: string}) =>
        html`<muted-text>Upgrade to access this feature, or <a href="${subscriptionLink}">learn more</a> about our plans and pricing.</muted-text>`,
    upgradeToUnlock: 'Unlock this feature',
};
