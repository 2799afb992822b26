/*
 * Takes the shared state list and gives California its German name.
 */
import {COMMON_CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * The spread must come first, because a later key wins: CA is replaced, while the other states
 * keep the names from the constant.
 */
export const allStates: TranslationTable['allStates'] = {
    ...COMMON_CONST.STATES,
    CA: {stateISO: 'CA', stateName: 'Kalifornien'},
};
