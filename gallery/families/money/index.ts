import type {Family} from '../../types';

export const moneyFamilies: readonly Family[] = [];
