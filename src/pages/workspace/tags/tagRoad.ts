/*
 * Turns the current route into the addresses that the tag pages link to and go back to. The
 * route's name decides once between two parallel tables, and all addresses are then built from the
 * chosen one, so that somebody who came from an expense stays on its pages. Addresses that need
 * just the workspace are ready at once; those of a list or a tag are functions, as they also need
 * a weight or a name.
 */
import {ROUTES} from '@/ROUTES';
import {SCREENS} from '@/SCREENS';

/**
 * Both halves need the same keys with the same order of arguments, because getTagRoad picks a half
 * at run time and reads it without knowing which it got.
 */
const ROADS = {
    workspace: {
        all: ROUTES.WORKSPACE_TAGS,
        settings: ROUTES.WORKSPACE_TAGS_SETTINGS,
        create: ROUTES.WORKSPACE_TAG_CREATE,
        importSheet: ROUTES.WORKSPACE_TAGS_IMPORT_CHOICE,
        list: ROUTES.WORKSPACE_TAG_LIST_VIEW,
        listName: ROUTES.WORKSPACE_EDIT_TAGS,
        entry: ROUTES.WORKSPACE_TAG_SETTINGS,
        name: ROUTES.WORKSPACE_TAG_EDIT,
        glCode: ROUTES.WORKSPACE_TAG_GL_CODE,
        approver: ROUTES.WORKSPACE_TAG_APPROVER,
    },
    expense: {
        all: ROUTES.SETTINGS_TAGS_ROOT,
        settings: ROUTES.SETTINGS_TAGS_SETTINGS,
        create: ROUTES.SETTINGS_TAG_CREATE,
        importSheet: ROUTES.SETTINGS_TAGS_IMPORT_CHOICE,
        list: ROUTES.SETTINGS_TAG_LIST_VIEW,
        listName: ROUTES.SETTINGS_TAGS_EDIT,
        entry: ROUTES.SETTINGS_TAG_SETTINGS,
        name: ROUTES.SETTINGS_TAG_EDIT,
        glCode: ROUTES.SETTINGS_TAG_GL_CODE,
        approver: ROUTES.SETTINGS_TAG_APPROVER,
    },
};

const OF_EXPENSE: ReadonlySet<string | undefined> = new Set(Object.values(SCREENS.SETTINGS_TAGS));

type TagRoute = {name?: string; params: {policyID: string; backTo?: string}};

/** The pages of tags lie in their workspace, and also above an expense that wants one. There they take along the way back to it. */
export function getTagRoad({name, params}: TagRoute) {
    const {policyID} = params;
    const isFromExpense = OF_EXPENSE.has(name);
    // On a workspace page a backTo among the params is dropped here, so it does not travel on into
    // the next address.
    const backTo = isFromExpense ? params.backTo : undefined;
    const routes = ROADS[isFromExpense ? 'expense' : 'workspace'];
    const all = routes.all.getRoute(policyID, backTo);
    return {
        isFromExpense,
        all,
        settings: routes.settings.getRoute(policyID, backTo),
        create: routes.create.getRoute(policyID, backTo),
        importSheet: routes.importSheet.getRoute(policyID, backTo),
        toList: (page: 'list' | 'listName', orderWeight: number) => routes[page].getRoute(policyID, orderWeight, backTo),
        // The tag's name is part of the address, so after a renaming the address has to be built
        // again from the current name.
        toTag: (page: 'approver' | 'entry' | 'glCode' | 'name', orderWeight: number, tagName: string) =>
            routes[page].getRoute(policyID, orderWeight, tagName, backTo),
    };
}

export type TagRoad = ReturnType<typeof getTagRoad>;
