import {CONST} from '@/CONST';
import type {MccGroup} from '@/types';

const CATEGORIES = CONST.POLICY.DEFAULT_CATEGORIES;

/** The category that each kind of merchant gets in a new workspace. */
const DEFAULT_GROUPS = {
    airlines: CATEGORIES.TRAVEL,
    commuter: CATEGORIES.CAR,
    gas: CATEGORIES.CAR,
    goods: CATEGORIES.MATERIALS,
    groceries: CATEGORIES.MEALS_AND_ENTERTAINMENT,
    hotel: CATEGORIES.TRAVEL,
    mail: CATEGORIES.OFFICE_SUPPLIES,
    meals: CATEGORIES.MEALS_AND_ENTERTAINMENT,
    rental: CATEGORIES.TRAVEL,
    services: CATEGORIES.PROFESSIONAL_SERVICES,
    taxi: CATEGORIES.TRAVEL,
    uncategorized: CATEGORIES.OTHER,
    utilities: CATEGORIES.UTILITIES,
};

/** The groups of merchants of a new workspace, with the category that spending there gets. */
export function buildDefaultSpendGroups(): Record<string, MccGroup> {
    return Object.fromEntries(Object.entries(DEFAULT_GROUPS).map(([groupID, category]) => [groupID, {category, groupID}]));
}
