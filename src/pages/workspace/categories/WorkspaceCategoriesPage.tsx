/*
 * Lists the categories of a workspace in a table with search, switches, bulk deletion, and import
 * and export of sheets. The stored categories are turned into rows keyed by their stored names,
 * and the table hands those keys back to the handlers, which pass them to the policy actions. One
 * obstacle check guards switching off and deleting, so that the last category a workspace needs
 * cannot go. An accounting connection takes away bulk deletion and sheet import and changes the
 * text of the empty table.
 */
import {useEffect} from 'react';
import {CONST} from '@/CONST';
import {RenderHTML} from '@/components/kit/basics/RenderHTML';
import {ImportedNote} from '@/components/workspace/ImportedNote';
import {useEnvironment} from '@/hooks/app/useEnvironment';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {
    clearCategoryErrors,
    deleteWorkspaceCategories,
    downloadCategoriesCSV,
    openPolicyCategoriesPage,
    setWorkspaceCategoryEnabled,
} from '@/libs/actions/Policy/coding';
import {getDecodedCategoryName, getEnabledCategoriesCount} from '@/libs/model/CategoryUtils';
import {isDisablingOrDeletingLastEnabledCategory} from '@/libs/model/OptionsListUtils';
import {hasAccountingConnections, isImportedEntry} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {readRowMarks} from '@/pages/frames/readMarks';
import {TablePage, type TableRow} from '@/pages/frames/TablePage';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import type {Policy, PolicyCategories, PolicyCategory} from '@/types';
import {toNotice} from '../coding/toNotice';
import {useOrigin} from '../coding/useOrigin';
import {useSheetActions} from '../coding/useSheetActions';
import {getCategoryRoad} from './categoryRoad';

const PICTURES = ['FolderOpen'] as const;
/**
 * Marks a category whose deletion has not been confirmed yet. Offline such a row stays in the
 * table, disabled; online it is filtered out.
 */
const {DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/** The categories by name. While there is a connection, a deleted one goes at once. */
function useCategoryRows(
    policy: Policy,
    categories: PolicyCategories | undefined,
    hasCodes: boolean,
    nameOrigin: (category: PolicyCategory) => string | undefined,
): TableRow[] | undefined {
    // Sorting happens after mapping and by the decoded text, so the order follows what the user
    // reads and not the stored key.
    const {localeCompare} = useLocalize();
    const {isOffline} = useNetwork();
    // True only when the workspace requires a category and exactly one is enabled. With five
    // categories of which one is on, that one's switch is locked and the other four can still be
    // switched on.
    const isLastLocked = !!policy.requiresCategory && getEnabledCategoriesCount(categories) === 1;
    // Categories that are not there yet give undefined, while a loaded but empty list gives an
    // empty array. Keep the two apart, as the table receives the result as it is.
    return (
        categories &&
        Object.entries(categories)
            .filter(([, {pendingAction}]) => isOffline || pendingAction !== DELETE)
            .map(([name, category]) => ({
                ...readRowMarks(category),
                keyForList: name,
                text: getDecodedCategoryName(name),
                alternateText: nameOrigin(category),
                values: hasCodes ? [category['GL Code'] ?? ''] : undefined,
                isOn: category.enabled,
                isSwitchLocked: isLastLocked && category.enabled,
                isDisabled: category.pendingAction === DELETE,
            }))
            .sort((a, b) => localeCompare(a.text, b.text))
    );
}

function Categories({policy, route}: WorkspacePageProps) {
    const {translate} = useLocalize();
    const {FolderOpen} = useMemoizedLazyIllustrations(PICTURES);
    const {environmentURL} = useEnvironment();
    const {showConfirmModal} = useConfirmModal();
    const getSheetActions = useSheetActions();
    const {id} = policy;
    const road = getCategoryRoad(route);
    const [categories] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.POLICY_CATEGORIES, id));
    // One category with a GL code is enough to add the column for all; rows without a code then
    // hold an empty text, so each row still matches the single column.
    const hasCodes = Object.values(categories ?? {}).some((category) => category['GL Code']);
    // Takes the import check as a function and yields two things: whether to show the import note
    // in place of the subtitle, and the line under each row that names its origin.
    const {areAllImported, nameOrigin} = useOrigin(policy, Object.values(categories ?? {}), isImportedEntry);
    const rows = useCategoryRows(policy, categories, hasCodes, nameOrigin);
    const isConnected = hasAccountingConnections(policy);
    // Runs on opening and again if the page is given another policy ID.
    useEffect(() => openPolicyCategoriesPage(id), [id]);

    const notice = toNotice(
        translate,
        translate('workspace.categories.cannotDeleteOrDisableAllCategories.title'),
        translate('workspace.categories.cannotDeleteOrDisableAllCategories.description'),
    );
    // Judges the whole selection at once, because categories that could each go alone may together
    // be the last enabled ones. A name that is no longer stored is passed on as undefined.
    const findObstacle = (names: string[]) => {
        const selected = names.map((name) => categories?.[name]);
        return isDisablingOrDeletingLastEnabledCategory(policy, categories, selected) ? notice : undefined;
    };

    return (
        <TablePage
            testID="WorkspaceCategoriesPage"
            title={translate('workspace.common.categories')}
            icon={FolderOpen}
            text={
                areAllImported ? (
                    <ImportedNote policy={policy} text={translate('workspace.categories.importedFromAccountingSoftware')} />
                ) : (
                    translate('workspace.categories.subtitle')
                )
            }
            rows={rows}
            columns={hasCodes ? [{title: translate('workspace.categories.glCode')}] : undefined}
            searchLabel={translate('workspace.categories.findCategory')}
            empty={{
                title: translate('workspace.categories.emptyCategories.title'),
                subtitle: isConnected ? undefined : translate('workspace.categories.emptyCategories.subtitle'),
                children: isConnected && (
                    <RenderHTML
                        html={translate('workspace.categories.emptyCategories.subtitleWithAccounting', {
                            accountingPageURL: `${environmentURL}/${ROUTES.POLICY_ACCOUNTING.getRoute(id)}`,
                        })}
                    />
                ),
            }}
            switches={{
                label: translate('workspace.categories.enableCategory'),
                // The verb and the count form the translation key: switching on one gives
                // "enableCategory", switching off three gives "disableCategories". Both forms need
                // a translation for either verb.
                getText: (isOn, count) => {
                    const verb = isOn ? 'enable' : 'disable';
                    return translate(count === 1 ? `workspace.categories.${verb}Category` : `workspace.categories.${verb}Categories`);
                },
                // Sends the selection as one update keyed by name: A and B switched off become {A:
                // {name: A, enabled: false}, B: {name: B, enabled: false}}.
                onChange: (names, enabled) => setWorkspaceCategoryEnabled(id, Object.fromEntries(names.map((name) => [name, {name, enabled}]))),
                onLocked: () => void showConfirmModal(notice),
                // Switching on cannot leave the workspace without an enabled category, so only
                // switching off is checked.
                findObstacle: (names, isOn) => (isOn ? undefined : findObstacle(names)),
            }}
            listBulkActions={(selected) => {
                // The row key is the stored name, as the obstacle check and the deletion need it;
                // the row's text is decoded and would not do.
                const names = selected.map(({keyForList}) => keyForList);
                const isSingle = names.length === 1;
                const title = translate(isSingle ? 'workspace.categories.deleteCategory' : 'workspace.categories.deleteCategories');
                const prompt = translate(isSingle ? 'workspace.categories.deleteCategoryPrompt' : 'workspace.categories.deleteCategoriesPrompt');
                // Found before the action is built, since it decides both the question and the
                // effect. With an obstacle the notice replaces the delete question, and selecting
                // returns false without deleting.
                const obstacle = findObstacle(names);
                return isConnected
                    ? []
                    : [
                          {
                              text: title,
                              icon: 'Trashcan',
                              question: obstacle ?? {title, prompt, confirmText: translate('common.delete'), danger: true},
                              onSelect: () => (obstacle ? false : deleteWorkspaceCategories(id, names)),
                          },
                      ];
            }}
            add={{text: translate('workspace.categories.addCategory'), route: road.create}}
            more={[
                {text: translate('common.settings'), icon: 'Gear', onSelect: () => Navigation.navigate(road.settings)},
                ...getSheetActions({
                    importRoute: isConnected ? undefined : road.importSheet,
                    download: rows?.length ? (onFailed) => downloadCategoriesCSV(id, onFailed, translate) : undefined,
                }),
            ]}
            onOpen={({keyForList}) => Navigation.navigate(road.to('entry', keyForList))}
            onCloseError={({keyForList}) => clearCategoryErrors(id, keyForList)}
            backTo={road.isFromExpense ? route.params.backTo : ROUTES.WORKSPACE_INITIAL.getRoute(id)}
        />
    );
}

/**
 * Ties the page to the categories feature of the workspace; the settings page is wrapped with the
 * same feature.
 */
export const WorkspaceCategoriesPage = withWorkspace(Categories, {feature: CONST.POLICY.MORE_FEATURES.ARE_CATEGORIES_ENABLED});
