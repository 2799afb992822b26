import {COMMON_CONST} from '@/CONST';

export const allStates = COMMON_CONST.STATES;
