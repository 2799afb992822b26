/*
 * Lists groups of expense views built by the helper from expenseExamples; the last repeats the
 * "broken" case with true as second argument for read-only.
 */
import {show, views} from '../expenseExamples';
import type {Family} from '../types';

export const expenseViews: Family = {
    name: 'ExpenseViews',
    examples: [
        show('A refund, in yen, a card charge', views(['refund', 'foreign', 'card'])),
        show('Scanning, unreadable, waiting for its route', views(['scanning', 'unread', 'route'])),
        show('Against the rules with a refused edit, upload failed, paid', views(['broken', 'upload', 'paid'])),
        show('Read-only', views(['broken'], true)),
    ],
};
