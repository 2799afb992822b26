import type {CONST} from '@/CONST';
import type {MccGroup} from '@/types';

type DefaultCategory = keyof typeof CONST.POLICY.DEFAULT_CATEGORIES;

/** The category that each kind of merchant gets in a new workspace. */
const DEFAULT_GROUPS: Readonly<Record<string, DefaultCategory>> = {
    airlines: 'TRAVEL',
    commuter: 'CAR',
    gas: 'CAR',
    goods: 'MATERIALS',
    groceries: 'MEALS_AND_ENTERTAINMENT',
    hotel: 'TRAVEL',
    mail: 'OFFICE_SUPPLIES',
    meals: 'MEALS_AND_ENTERTAINMENT',
    rental: 'TRAVEL',
    services: 'PROFESSIONAL_SERVICES',
    taxi: 'TRAVEL',
    uncategorized: 'OTHER',
    utilities: 'UTILITIES',
};

/** The groups of merchants of a new workspace, with the category that spending there gets. @param names what its categories are called */
export function buildDefaultSpendGroups(names: Readonly<Record<DefaultCategory, string>>): Record<string, MccGroup> {
    return Object.fromEntries(Object.entries(DEFAULT_GROUPS).map(([groupID, category]) => [groupID, {category: names[category], groupID}]));
}
