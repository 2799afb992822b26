/**
 * Words the closing of an account: the warning, the confirmation by typing one's login, and the
 * reasons that stand in the way. Those reasons are functions that put a ready-made amount or name
 * into a sentence.
 */
export const closeAccountPage = {
    areYouSure: 'Close your account for good?',
    aboutToClose: ({login}: {login: string}) => `You're about to close ${login}.`,
    closeAccount: 'Close account',
    consequences: "This can't be undone. You'll lose your chats, expenses and workspaces.",
    defaultContactMethod: 'Your email address or phone number',
    enterYourDefaultContactMethod: 'Please type your email address or phone number as it stands above.',
    offline: 'An account can only be closed while you have a connection.',
    reason: 'Why are you leaving? (optional)',
    // The amount arrives as finished text with its currency, since nothing is formatted here:
    // "$20.00" gives "There's $20.00 in your wallet."
    inWallet: ({amount}: {amount: string}) => `There's ${amount} in your wallet. Please transfer it to your bank account first.`,
    onlyYouRun: ({name}: {name: string}) => `Nobody else can run ${name}. Please make somebody else an admin there, or delete it first.`,
    owedByYou: ({amount}: {amount: string}) => `You still owe ${amount}.`,
    owedToYou: ({amount}: {amount: string}) => `You haven't been paid ${amount} yet.`,
    unpaidBill: ({amount}: {amount: string}) => `You still owe ${amount} for your subscription.`,
    // Unlike owedToYou, this text asks the user to act first, by adding a bank account or enabling
    // the wallet.
    waitingForYou: ({amount}: {amount: string}) =>
        `${amount} is waiting for you. Please add a bank account or enable your wallet first, so that you can receive it.`,
};
