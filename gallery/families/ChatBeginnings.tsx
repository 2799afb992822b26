/*
 * Shows how chats begin, by running sample chats, a room, a task and an expense report through
 * beginningOf.
 */
import {BEGINNINGS, beginningOf, EXPENSE_REPORT, example, ROOM, TASK} from '../chatExamples';
import type {Family} from '../types';

export const chatBeginnings: Family = {
    name: 'ChatBeginnings',
    examples: [example('Chats', [...BEGINNINGS, ROOM].map(beginningOf)), example('Task and expense report', [TASK, EXPENSE_REPORT].map(beginningOf))],
};
