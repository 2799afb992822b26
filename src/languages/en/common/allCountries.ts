import {CONST} from '@/CONST';

export const allCountries = CONST.ALL_COUNTRIES;
