/*
 * Words the subscription: its billing state, its size, the two plans and early cancellation.
 * Prices and dates arrive as finished text, so currency and date format are settled by the caller.
 * Where a value may be unknown or a room may not exist, the function itself picks the wording.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';

/**
 * Both plans list benefit1 to benefit8 in parallel, so a ninth benefit for one leaves a gap in the
 * other. The first benefit of Vorrant names the Tavrin plan, so renaming that plan affects both
 * lists.
 */
export const subscription = {
    mobileReducedFunctionalityMessage: "You can't make changes to your subscription in the mobile app.",
    billingBanner: {
        /** The date and the amount of the charge that failed, when they are known. */
        subtitle: (date: string, amount: string) =>
            date && amount
                ? `Your charge of ${amount} on ${date} didn't go through. Please add a payment card to settle the amount owed.`
                : 'Please add a payment card to settle the amount owed.',
    },
    cardSection: {
        // Takes the bare date string, not an object, and adds the closing full stop itself.
        cardNextPayment: (nextPaymentDate: string) => `Your next payment date is ${nextPaymentDate}.`,
        cardNotFound: 'No payment card added',
    },
    subscriptionSize: {
        youCantDowngrade: "You can't downgrade during your annual subscription.",
        // The date appears twice, as the end of the commitment and as the day when switching
        // becomes possible. The size is a number put in without grouping, so 1200 reads "1200".
        youAlreadyCommitted: ({size, date}: {size: number; date: string}) =>
            `You already committed to an annual subscription size of ${size} active members per month until ${date}. You can switch to a pay-per-use subscription on ${date} by disabling auto-renew.`,
    },
    yourPlan: {
        // Says "active member", while pricePerMemberMonth below says just "member". The two are
        // different offers and not interchangeable.
        asLowAs: ({price}: {price: string}) => `as low as ${price} per active member/month`,
        customPricing: 'Custom pricing',
        perMemberMonth: 'per member/month',
        pricePerMemberMonth: ({price}: {price: string}) => `${price} per member/month`,
        tavrin: {
            title: 'Tavrin',
            description: 'For small businesses that want simple expense management.',
            benefit1: 'Receipt scanning',
            benefit2: 'Reimbursements',
            benefit3: 'Corporate card management',
            benefit4: 'Expense and travel approvals',
            benefit5: 'Travel booking and rules',
            benefit6: 'QuickBooks and Xero integrations',
            benefit7: 'Chat on expenses, reports, and rooms',
            benefit8: 'Help from Dovetta and from people',
        },
        vorrant: {
            title: 'Vorrant',
            description: 'For companies with complex expense and approval needs.',
            benefit1: 'Everything in the Tavrin plan',
            benefit2: 'Multi-level approval workflows',
            benefit3: 'Custom expense rules',
            benefit4: 'Accounting by NetSuite, Sage Intacct and Oracle',
            benefit5: 'HR integrations',
            benefit6: 'SAML single sign-on',
            benefit7: 'Custom insights and reporting',
            benefit8: 'Budgets',
        },
    },
    details: {
        // With an admins room, the words #admins room become a link; without one they stay plain
        // text, so nobody is offered a link that leads nowhere. The href is the fixed word
        // adminsRoom rather than a route, so it must stay in step with whatever handles that link.
        learnMore: ({hasAdminsRoom}: {hasAdminsRoom: boolean}) =>
            `<muted-text>Learn more on our <a href="${CONST.PRICING}">pricing page</a> or chat with our team in your ${hasAdminsRoom ? '<a href="adminsRoom">#admins room.</a>' : '#admins room.'}</muted-text>`,
    },
    requestEarlyCancellation: {
        // The route is supplied by the caller and becomes the link target. The sentence also warns
        // that deleting a workspace still brings a charge for the current month.
        preventFutureActivity: ({workspacesListRoute}: {workspacesListRoute: string}) =>
            html`If you'd like to prevent future activity and charges, you must <a href="${workspacesListRoute}">delete your workspace(s)</a>. Note that when you delete your workspace(s), you'll be charged for any outstanding activity that was incurred during the current calendar month.`,
    },
};
