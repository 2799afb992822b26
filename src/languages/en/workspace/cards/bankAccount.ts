/*
 * Supplies the English texts for adding, resuming, restarting and disconnecting a workspace's bank
 * account, and for the case where its currency stands in the way. Most are plain strings;
 * yourWorkspace and disconnectYourBankAccount are markup made with the html tag. The first of
 * these is built once on load, since its link comes from CONST, the second on each call.
 */
import {CONST} from '@/CONST';
import {html} from '../../../html';

/** Setting up the bank account of a workspace. */
export const bankAccount = {
    accountDescriptionWithCards: 'This bank account will be used to issue company cards, reimburse expenses, collect invoices, and pay bills.',
    allSet: 'All set!',
    almostDone: 'Almost done...',
    areYouSure: 'Are you sure?',
    chooseAnExisting: 'Choose an existing bank account to pay expenses or add a new one.',
    clearProgress: "Starting over will clear the progress you've made so far.",
    connectBankAccountNote: "Please connect a business account. Personal accounts can't be used for the payments of a workspace.",
    continueWithSetup: 'Continue setup',
    disconnectBankAccount: 'Disconnect bank account',
    // The bank's name reaches the html tag as a separate value and lands inside the strong
    // element, so callers pass the bare name without markup of their own. The result is markup and
    // needs a renderer that understands it.
    disconnectYourBankAccount: (bankName: string) =>
        html`Disconnect your <strong>${bankName}</strong> bank account. Any outstanding transactions for this account will still complete.`,
    finishInChat: 'Finish in chat',
    letsFinishInChat: "Let's finish in chat!",
    oneMoreThing: 'One more thing!',
    startOver: 'Start over',
    streamlinePayments: 'Streamline payments',
    updateCurrencyPrompt: 'Your workspace uses another currency than USD. To continue, please update it to USD below.',
    updateDetails: 'Update details',
    updateToUSD: 'Update to USD',
    updateWorkspaceCurrency: 'Update workspace currency',
    workspaceCurrency: 'Workspace currency',
    workspaceCurrencyNotSupported: 'Workspace currency not supported',
    yesDisconnectMyBankAccount: 'Yes, disconnect my bank account',
    yesStartOver: 'Yes, start over',
    youAreAlmostDone:
        "You're almost done setting up your bank account, which will let you issue company cards, reimburse expenses, collect invoices, and pay bills.",
    yourWorkspace: html`Your workspace uses a currency that we don't support here yet. See the <a href="${CONST.CONNECT_A_BUSINESS_BANK_ACCOUNT_HELP_URL}">list of supported currencies</a>.`,
};
