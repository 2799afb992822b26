/*
 * Shows the waiting and leaving sample rows while offline.
 */
import {example, rowsOf} from '../chatExamples';
import type {Family} from '../types';

export const chatRowsOffline: Family = {name: 'ChatRowsOffline', isOffline: true, examples: [example('Waiting', rowsOf('waiting', 'leaving'))]};
