/*
 * Groups the money families into one list for families/index.ts to spread.
 */
import type {Family} from '../../types';
import {paymentMethods} from './PaymentMethods';

export const moneyFamilies: readonly Family[] = [paymentMethods];
