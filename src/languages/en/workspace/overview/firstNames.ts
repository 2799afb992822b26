import {CONST} from '@/CONST';

const {CUSTOM_UNITS, DEFAULT_TAX, POLICY} = CONST;

/** What a new workspace calls its things, until somebody gives them other names. */
export const firstNames = {
    categories: POLICY.DEFAULT_CATEGORIES,
    distanceRate: CUSTOM_UNITS.DEFAULT_RATE,
    newDistanceRate: CUSTOM_UNITS.NEW_RATE,
    /** The braces are filled in for each report. */
    reportTitle: POLICY.DEFAULT_REPORT_NAME_PATTERN,
    tax: DEFAULT_TAX.name,
    taxExempt: DEFAULT_TAX.taxes.id_TAX_EXEMPT.name,
    taxRate: DEFAULT_TAX.taxes.id_TAX_RATE_1.name,
};
