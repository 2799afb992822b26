export const planTypePage = {
    planTypes: {
        team: {
            label: 'Tavrin',
            description: 'For teams looking to automate their processes.',
        },
        corporate: {
            label: 'Vorrant',
            description: 'For organizations with advanced requirements.',
        },
    },
    description: "Choose a plan that's right for you. For a detailed list of features and pricing, check out our",
    subscriptionLink: 'plan types and pricing help page',
    lockedPlanDescription: ({count, annualSubscriptionEndDate: date}: {count: number; annualSubscriptionEndDate: string}) => {
        const whatNow = `You can switch to pay-per-use subscription and downgrade to the Tavrin plan starting ${date} by disabling auto-renew in`;
        return {
            one: `You've committed to 1 active member on the Vorrant plan until your annual subscription ends on ${date}. ${whatNow}`,
            other: `You've committed to ${count} active members on the Vorrant plan until your annual subscription ends on ${date}. ${whatNow}`,
        };
    },
    subscriptions: 'Subscriptions',
    refused: "The plan couldn't be changed. Please try again.",
};
