/*
 * Groups these accounting families into one list for families/index.ts to spread.
 */
import type {Family} from '../../types';
import {accountingPage} from './AccountingPage';

export const quickbooksAndXeroFamilies: readonly Family[] = [accountingPage];
