/*
 * Builds the addresses of the category pages for the place where the present page is open. The
 * screen name of the route picks one of two parallel tables, and each address gets the policyID
 * and backTo of that route, so that moving between pages stays in the same place.
 */
import {ROUTES} from '@/ROUTES';
import {SCREENS} from '@/SCREENS';

/**
 * Both tables need the same keys, because getCategoryRoad reads them by one page name whichever
 * table it has picked.
 */
const ROADS = {
    workspace: {
        list: ROUTES.WORKSPACE_CATEGORIES,
        settings: ROUTES.WORKSPACE_CATEGORIES_SETTINGS,
        create: ROUTES.WORKSPACE_CATEGORY_CREATE,
        importSheet: ROUTES.WORKSPACE_CATEGORIES_IMPORT,
        entry: ROUTES.WORKSPACE_CATEGORY_SETTINGS,
        name: ROUTES.WORKSPACE_CATEGORY_EDIT,
        glCode: ROUTES.WORKSPACE_CATEGORY_GL_CODE,
        payrollCode: ROUTES.WORKSPACE_CATEGORY_PAYROLL_CODE,
    },
    expense: {
        list: ROUTES.SETTINGS_CATEGORIES_ROOT,
        settings: ROUTES.SETTINGS_CATEGORIES_SETTINGS,
        create: ROUTES.SETTINGS_CATEGORY_CREATE,
        importSheet: ROUTES.SETTINGS_CATEGORIES_IMPORT,
        entry: ROUTES.SETTINGS_CATEGORY_SETTINGS,
        name: ROUTES.SETTINGS_CATEGORY_EDIT,
        glCode: ROUTES.SETTINGS_CATEGORY_GL_CODE,
        payrollCode: ROUTES.SETTINGS_CATEGORY_PAYROLL_CODE,
    },
};

/**
 * Typed to accept undefined, since a route may come without a name. Such a route falls to the
 * workspace table.
 */
const OF_EXPENSE: ReadonlySet<string | undefined> = new Set(Object.values(SCREENS.SETTINGS_CATEGORIES));

type CategoryRoute = {name?: string; params: {policyID: string; backTo?: string}};

/** The pages of categories lie in their workspace, and also above an expense that wants one. There they take along the way back to it. */
export function getCategoryRoad({name, params: {policyID, backTo}}: CategoryRoute) {
    const isFromExpense = OF_EXPENSE.has(name);
    const routes = ROADS[isFromExpense ? 'expense' : 'workspace'];
    return {
        isFromExpense,
        list: routes.list.getRoute(policyID, backTo),
        settings: routes.settings.getRoute(policyID, backTo),
        create: routes.create.getRoute(policyID, backTo),
        importSheet: routes.importSheet.getRoute(policyID, backTo),
        // Above an expense, with backTo "/create/1", the entry page of Food gets an address that
        // ends in "Food?backTo=%2Fcreate%2F1".
        to: (page: 'entry' | 'glCode' | 'name' | 'payrollCode', categoryName: string) => routes[page].getRoute(policyID, categoryName, backTo),
    };
}

export type CategoryRoad = ReturnType<typeof getCategoryRoad>;
