import {CONST} from '@/CONST';

/** How the percentage of a rate is typed. */
export const PERCENTAGE_PROPS = {symbol: '%', symbolPosition: 'suffix', isSymbolPressable: false, decimals: CONST.MAX_TAX_RATE_DECIMAL_PLACES} as const;
