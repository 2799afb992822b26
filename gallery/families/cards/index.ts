import type {Family} from '../../types';
import {ledgerraCards} from './LedgerraCards';

export const cardFamilies: readonly Family[] = [ledgerraCards];
