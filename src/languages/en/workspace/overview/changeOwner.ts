/*
 * Supplies the English texts for taking over a workspace and its billing, from the opening
 * question through the payment card to success or failure. Each obstacle on the way, such as an
 * outstanding balance or a duplicate subscription, has a group of three entries sharing a stem and
 * ending in Title, Text and ButtonText. Some Text entries are plain strings and others are
 * functions, because only certain cases mention an email, an amount or a count.
 */
import {CONST} from '@/CONST';

/**
 * The payment card texts with links are finished markup, filled from CONST when the module loads.
 * In errorDescription the dovetta-link tag carries no target, so whatever renders it has to supply
 * the action.
 */
export const changeOwner = {
    changeOwnerPageTitle: 'Transfer owner',
    addPaymentCardTitle: 'Enter your payment card to transfer ownership',
    addPaymentCardButtonText: 'Accept terms & add payment card',
    addPaymentCardReadAndAcceptText: `<muted-text-micro>Read and accept <a href="${CONST.VETUS_PUBLIC_URLS.TERMS_URL}">terms</a> & <a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">privacy</a> policy to add your card.</muted-text-micro>`,
    addPaymentCardPciCompliant: 'PCI-DSS compliant',
    addPaymentCardBankLevelEncrypt: 'Bank level encryption',
    addPaymentCardRedundant: 'Redundant infrastructure',
    addPaymentCardLearnMore: `<muted-text>Learn more about our <a href="${CONST.PERSONAL_DATA_PROTECTION_INFO_URL}">security</a>.</muted-text>`,
    amountOwedTitle: 'Outstanding balance',
    amountOwedButtonText: 'OK',
    amountOwedText:
        'This account has an outstanding balance from a previous month.\n\nDo you want to clear the balance and take over billing of this workspace?',
    ownerOwesAmountTitle: 'Outstanding balance',
    ownerOwesAmountButtonText: 'Transfer balance',
    // The amount is inserted as a string, so the caller must format it with its currency
    // beforehand. The double newline separates the explanation from the question.
    ownerOwesAmountText: ({email, amount}: {email: string; amount: string}) =>
        `The account owning this workspace (${email}) has an outstanding balance from a previous month.\n\nDo you want to transfer this amount (${amount}) in order to take over billing for this workspace? Your payment card will be charged immediately.`,
    subscriptionTitle: 'Take over annual subscription',
    subscriptionButtonText: 'Transfer subscription',
    // Nothing is added up here: the caller passes both the increase and the resulting total. With
    // 3 and 8 the text says the size grows by 3 members to 8. Both are numbers, so the compiler
    // won't notice if they are swapped.
    subscriptionText: (usersCount: number, finalCount: number) =>
        `Taking over this workspace will merge its annual subscription with your current subscription. This will increase your subscription size by ${usersCount} members making your new subscription size ${finalCount}. Would you like to continue?`,
    duplicateSubscriptionTitle: 'Duplicate subscription alert',
    duplicateSubscriptionButtonText: 'Continue',
    // The three paragraphs are joined with blank lines. Defaults turn an omitted argument into an
    // empty string, so the word "undefined" doesn't show up in the message.
    duplicateSubscriptionText: (email = '', workspaceName = '') =>
        [
            `It looks like you may be trying to take over billing for ${email}'s workspaces, but to do that, you need to be an admin on all their workspaces first.`,
            `Click "Continue" if you only want to take over billing for the workspace ${workspaceName}.`,
            'If you want to take over billing for their entire subscription, please have them add you as an admin to all their workspaces first before taking over billing.',
        ].join('\n\n'),
    hasFailedSettlementsTitle: 'Cannot transfer ownership',
    hasFailedSettlementsButtonText: 'Got it',
    // Uses the same default for a missing email; the contact address comes from CONST.
    hasFailedSettlementsText: (email = '') =>
        `You can't take over billing because ${email} has an overdue Ledgerra Card settlement. Please ask them to reach out to ${CONST.EMAIL.DOVETTA} to resolve the issue. Then, you can take over billing for this workspace.`,
    failedToClearBalanceTitle: 'Failed to clear balance',
    failedToClearBalanceButtonText: 'OK',
    failedToClearBalanceText: 'We were unable to clear the balance. Please try again later.',
    // Takes an object, unlike the positional functions above: {workspaceName: 'Acme'} gives "Take
    // over Acme".
    beginTitle: ({workspaceName}: {workspaceName: string}) => `Take over ${workspaceName}`,
    beginText: 'You become its owner, and your payment card is charged for it from now on.',
    confirmCardTitle: 'Confirm your card',
    confirmCardText: 'Your bank asks you to confirm the new card before it can be charged. Go on here once you have done that.',
    confirmCardButtonText: "I've confirmed it",
    tryAgain: 'Try again',
    successTitle: 'Woohoo! All set.',
    successDescription: "You're now the owner of this workspace.",
    errorTitle: 'Ownership not transferred',
    errorDescription:
        '<muted-text><centered-text>There was a problem transferring ownership of this workspace. Try again, or <dovetta-link>reach out to Dovetta</dovetta-link> for help.</centered-text></muted-text>',
};
