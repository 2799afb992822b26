import type {Family} from '../../types';

export const cardFamilies: readonly Family[] = [];
