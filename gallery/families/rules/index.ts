import type {Family} from '../../types';

export const ruleFamilies: readonly Family[] = [];
