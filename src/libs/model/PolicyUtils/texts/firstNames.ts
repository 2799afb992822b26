import {CONST} from '@/CONST';
import {translateLocal} from '@/libs/text/Localize';
import type {FirstNames} from '../facts/newWorkspace';

type Category = keyof FirstNames['categories'];

/** What a workspace that the user makes now calls its things. The server gives it the same names. */
export function getFirstNames(): FirstNames {
    const keys = Object.keys(CONST.POLICY.DEFAULT_CATEGORIES) as Category[];
    const categories = keys.map((key) => [key, translateLocal(`workspace.firstNames.categories.${key}`)]);
    return {
        // All keys are there.
        categories: Object.fromEntries(categories) as FirstNames['categories'],
        distanceRate: translateLocal('workspace.firstNames.distanceRate'),
        newDistanceRate: translateLocal('workspace.firstNames.newDistanceRate'),
        reportTitle: translateLocal('workspace.firstNames.reportTitle'),
        tax: translateLocal('workspace.firstNames.tax'),
        taxExempt: translateLocal('workspace.firstNames.taxExempt'),
        taxRate: translateLocal('workspace.firstNames.taxRate'),
    };
}
