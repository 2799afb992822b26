/*
 * Exports an empty list, which families/index.ts can spread like the others.
 */
import type {Family} from '../../types';

export const netsuiteAndSageIntacctFamilies: readonly Family[] = [];
