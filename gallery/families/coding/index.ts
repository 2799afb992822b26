import type {Family} from '../../types';

export const codingFamilies: readonly Family[] = [];
