import type {Family} from '../../types';

export const accountFamilies: readonly Family[] = [];
