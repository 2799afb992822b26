/*
 * Adds an event about a card to the expense chat of a workspace member, then refreshes the chat's
 * last message, which has to wait until the event is stored.
 */
import type {ReportActionName} from '@/types';
import {buildEvent} from '../../records/builders';
import {readOwnMessage, updateLastMessage} from '../../records/chats/chats';
import {findExpenseChat} from '../../records/reports/reportPlaces';
import type {Call} from '../command';

type CardNews = {policyID: string; chatOwnerID?: number; assigneeAccountID: number; cardID: number; reportActionID?: string; hadMissingAddress?: boolean};

/** Tells of a card in the chat in which somebody hands in expenses: its holder, unless another one is named. */
export function tellOfCard(
    {accountID, now, records, store}: Call,
    actionName: ReportActionName,
    words: string,
    {policyID, assigneeAccountID, cardID, chatOwnerID = assigneeAccountID, reportActionID, ...more}: CardNews,
): void {
    // Without such a chat nothing is written and the caller gets no error.
    const chat = findExpenseChat(store, policyID, chatOwnerID);
    if (chat) {
        // policyID and chatOwnerID only pick the chat and stay out of the event.
        const news = buildEvent(now, accountID, actionName, words, {assigneeAccountID, cardID, ...more}, reportActionID);
        records.addAction(chat.reportID, news, {shouldNotify: true});
        updateLastMessage(records, chat.reportID);
        readOwnMessage(records, chat.reportID, news);
    }
}
