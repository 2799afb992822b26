import type {Family} from '../../types';

export const quickbooksAndXeroFamilies: readonly Family[] = [];
