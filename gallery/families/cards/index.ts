/*
 * Groups the card families into one list for families/index.ts to spread.
 */
import type {Family} from '../../types';
import {cardRows} from './CardRows';
import {ledgerraCards} from './LedgerraCards';

export const cardFamilies: readonly Family[] = [ledgerraCards, cardRows];
