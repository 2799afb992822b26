/*
 * Provides the pages on which an import begins, one for each kind of data. Each of them hands the
 * same upload component a way back, a next step and the columns to look for, with the routes built
 * from the policy and, for categories and tags, from where the user came. Categories and tags are
 * refused while the policy has accounting connections.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {hasAccountingConnections} from '@/libs/model/PolicyUtils';
import type {WorkspacePageProps} from '@/pages/guards';
import {NotFoundPage} from '@/pages/NotFoundPage';
import {getCategoryRoad} from '@/pages/workspace/categories/categoryRoad';
import {ROUTES} from '@/ROUTES';
import {CATEGORIES, TAGS} from './codingKinds';
import {ImportSpreadsheet} from './ImportSpreadsheet';
import {MEMBERS} from './membersKind';
import {PER_DIEM} from './perDiemKind';
import type {ImportRoute} from './types';

type EntryPageProps = WorkspacePageProps & {route: ImportRoute};

/** Categories that come from an accounting system are changed there. */
export function ImportCategories({policy, route}: EntryPageProps) {
    // The same route gives both the list to return to and whether the user came from an expense,
    // so the way back and the next step agree.
    const {isFromExpense, list} = getCategoryRoad(route);
    const {id} = policy;
    return hasAccountingConnections(policy) ? (
        <NotFoundPage />
    ) : (
        <ImportSpreadsheet
            backTo={list}
            options={CATEGORIES.options}
            goTo={isFromExpense ? ROUTES.SETTINGS_CATEGORIES_IMPORTED.getRoute(id, route.params.backTo) : ROUTES.WORKSPACE_CATEGORIES_IMPORTED.getRoute(id)}
        />
    );
}

/** Tags that come from an accounting system are changed there. */
export function ImportTags({policy, route: {params}}: EntryPageProps) {
    const {id} = policy;
    // The default covers the time in which nothing is stored yet, so tags count as single-level
    // until the stored flag says otherwise.
    const [isMultiLevel = false] = useKorund(KORUNDKEYS.IMPORTED_SPREADSHEET, {selector: (spreadsheet) => spreadsheet?.isImportingMultiLevelTags});
    // Applies to single-level tags only. Tags of several levels go to their own settings page
    // instead, and get no column options.
    const nextStep = params.backTo ? ROUTES.SETTINGS_TAGS_IMPORTED.getRoute(id, params.backTo) : ROUTES.WORKSPACE_TAGS_IMPORTED.getRoute(id);
    return hasAccountingConnections(policy) ? (
        <NotFoundPage />
    ) : (
        <ImportSpreadsheet
            backTo={params.backTo ?? ROUTES.WORKSPACE_TAGS.getRoute(id)}
            goTo={isMultiLevel ? ROUTES.WORKSPACE_MULTI_LEVEL_TAGS_IMPORT_SETTINGS.getRoute(id) : nextStep}
            isImportingMultiLevelTags={isMultiLevel}
            options={isMultiLevel ? undefined : TAGS.options}
        />
    );
}

export function ImportPerDiem({policy: {id}}: EntryPageProps) {
    return (
        <ImportSpreadsheet backTo={ROUTES.WORKSPACE_PER_DIEM.getRoute(id)} goTo={ROUTES.WORKSPACE_PER_DIEM_IMPORTED.getRoute(id)} options={PER_DIEM.options} />
    );
}

export function ImportMembers({policy: {id}}: EntryPageProps) {
    return <ImportSpreadsheet backTo={ROUTES.WORKSPACE_MEMBERS.getRoute(id)} goTo={ROUTES.WORKSPACE_MEMBERS_IMPORTED.getRoute(id)} options={MEMBERS.options} />;
}
