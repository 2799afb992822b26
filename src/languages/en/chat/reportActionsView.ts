/*
 * Supplies the English texts at the start of a conversation and around its messages, with a
 * separate introduction for each kind of room. Introductions with bold names or links go through
 * the html template tag, which receives the names apart from the markup. The iouTypes entries are
 * keyed by the constants for expense types, so a type's own value finds its verb.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';

export const reportActionsView = {
    askDovetta: ' Ask anything you like, Dovetta is here to help.',
    // Takes the visible name first and the link's address second, as
    // beginningOfChatHistoryUserRoom does. Both are strings, so a swap compiles.
    beginningOfArchivedRoom: (reportName: string, reportDetailsLink: string) =>
        html`<strong><a href="${reportDetailsLink}">${reportName}</a></strong> is archived. You can still read everything that was said here.`,
    /** The names come as markup. */
    beginningOfChatHistory: (users: string) => `This chat is with ${users}.`,
    beginningOfChatHistoryAdminRoom: (workspaceName: string) =>
        html`Only the admins of <strong>${workspaceName}</strong> can see this room. Use it to talk about setting up and running the workspace.`,
    beginningOfChatHistoryAnnounceRoom: (workspaceName: string) =>
        html`Everyone in <strong>${workspaceName}</strong> can see this room. Use it for news that all of them should know.`,
    beginningOfChatHistoryDomainRoom: (domainRoom: string) =>
        html`This room is for all members of <strong>${domainRoom}</strong>. Use it to ask questions and share tips with your colleagues.`,
    beginningOfChatHistoryInvoiceRoom: (invoicePayer: string, invoiceReceiver: string) =>
        html`This room is for invoices between <strong>${invoicePayer}</strong> and <strong>${invoiceReceiver}</strong>. Press the + button to send one.`,
    // The workspace is the first argument although the submitter comes first in the sentence, so
    // keep to the order of the parameters.
    beginningOfChatHistoryPolicyExpenseChat: (workspaceName: string, submitterDisplayName: string) =>
        html`Here <strong>${submitterDisplayName}</strong> submits expenses to <strong>${workspaceName}</strong>.`,
    beginningOfChatHistorySelfDM: 'Only you can see this chat. Use it for notes, tasks, drafts, and reminders.',
    beginningOfChatHistorySystemDM: 'Welcome to Ledgerra! Here we help you get started.',
    beginningOfChatHistoryUserRoom: (reportName: string, reportDetailsLink: string) =>
        html`This room is about everything to do with <strong><a href="${reportDetailsLink}">${reportName}</a></strong>.`,
    create: 'create',
    dovettaSupport: 'Dovetta support',
    iouTypes: {
        [CONST.IOU.TYPE.PAY]: 'pay',
        [CONST.IOU.TYPE.SPLIT]: 'split',
        [CONST.IOU.TYPE.TRACK]: 'track',
    },
    latestMessages: 'Latest messages',
    linkedMessageIsGone: 'The message that this link leads to is no longer here.',
    messages: 'Messages',
    newMessages: 'New messages',
    sayHello: 'Say hello!',
    // Starts with a space so that it can follow another sentence directly. The inserted text must
    // be a verb: "split" gives "Use the + button to split an expense."
    usePlusButton: ({additionalText}: {additionalText: string}) => ` Use the + button to ${additionalText} an expense.`,
    welcomeToRoom: ({roomName}: {roomName: string}) => `Welcome to ${roomName}!`,
    yourSpace: 'Your space',
};
