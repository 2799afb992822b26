/*
 * Groups the coding families into one list for families/index.ts to spread.
 */
import type {Family} from '../../types';
import {codingRows} from './CodingRows';
import {importColumns} from './ImportColumns';

export const codingFamilies: readonly Family[] = [codingRows, importColumns];
