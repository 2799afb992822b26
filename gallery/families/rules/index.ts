import type {Family} from '../../types';
import {fieldsAndRates} from './FieldsAndRates';
import {workflows} from './Workflows';

export const ruleFamilies: readonly Family[] = [fieldsAndRates, workflows];
