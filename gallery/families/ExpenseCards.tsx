/*
 * Lists groups of expense and report cards, each built by the helpers from expenseExamples, with
 * the cards in the order in which the title names them; the number given to reportCards comes
 * before its reports.
 */
import {cards, DEBT, EMPTY, OPEN, PAID, reportCards, show, UNLOADED} from '../expenseExamples';
import type {Family} from '../types';

export const expenseCards: Family = {
    name: 'ExpenseCards',
    examples: [
        show('Plain, a refund, in yen', cards('plain', 'refund', 'foreign')),
        show('Scanning, unreadable, waiting for its route', cards('scanning', 'unread', 'route')),
        show('A pending charge, on hold, against the rules, upload failed', cards('card', 'held', 'broken', 'upload')),
        show('Many expenses', reportCards(680, OPEN)),
        show('Paid, a debt to pay, empty, its expenses not loaded', reportCards(400, PAID, DEBT, EMPTY, UNLOADED)),
    ],
};
