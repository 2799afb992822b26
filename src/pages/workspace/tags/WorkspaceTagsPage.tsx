/*
 * Decides what the root page for tags shows: a table of lists where there are several levels,
 * otherwise the tags of the first list. Both tables receive the same page object with text,
 * errors, empty state, menu and way back, so what they share is set in one place. The tags are
 * requested when the page mounts and again when the policy id changes. Until the lists arrive, the
 * single table is drawn in its loading state.
 */
import {useEffect} from 'react';
import {ErrorMessageRow} from '@/components/kit/status/ErrorMessageRow';
import {ImportedNote} from '@/components/workspace/ImportedNote';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {downloadMultiLevelTagsCSV, downloadTagsCSV, openPolicyTagsPage} from '@/libs/actions/Policy/coding';
import {closeFieldErrors, inWorkspace} from '@/libs/actions/settings';
import {getTagLists, hasAccountingConnections, isImportedEntry, isImportedList, isMultiLevelTags} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {useOrigin} from '../coding/useOrigin';
import {useSheetActions} from '../coding/useSheetActions';
import {TagListTable} from './TagListTable';
import {TagTable} from './TagTable';
import {type TagsPageProps, withTags} from './withTags';

/**
 * Stands outside the component so that the hook receives the same array on every render.
 */
const PICTURES = ['Tag'] as const;

/** The tags of a workspace, or its lists of tags where it has several. */
function Tags({policy, route, lists, areDependent, road}: TagsPageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {Tag} = useMemoizedLazyIllustrations(PICTURES);
    const getSheetActions = useSheetActions();
    const {id} = policy;
    const isConnected = hasAccountingConnections(policy);
    const isMultiLevel = isMultiLevelTags(lists);
    const sorted = getTagLists(lists);
    // Undefined while loading and also in a workspace without a list; the checks on lists below
    // tell these two apart.
    const [firstList] = sorted;
    const {areAllImported} = useOrigin(
        policy,
        sorted.flatMap(({tags}) => Object.values(tags ?? {})),
        isImportedEntry,
    );
    // Undefined lists give false, so nothing can be added while loading. An empty record gives
    // true, because there is no first list that could be imported.
    const canAdd = !!lists && !(firstList && isImportedList(policy, firstList));
    // Depends on the id alone, so the render that follows the arrival of the tags does not request
    // them again.
    useEffect(() => openPolicyTagsPage(id), [id]);

    const download = (onFailed: () => void) =>
        isMultiLevel ? downloadMultiLevelTagsCSV(id, onFailed, areDependent, translate) : downloadTagsCSV(id, onFailed, translate);
    // Several levels count as having tags without a look inside them, while a single list needs at
    // least one entry. Otherwise the menu is given no download.
    const hasTags = isMultiLevel || Object.keys(firstList?.tags ?? {}).length > 0;
    // A workspace connected to accounting gets no import route, though it may still download. The
    // way back is the route's backTo only above an expense, and the workspace's first page
    // otherwise.
    const page = {
        testID: 'WorkspaceTagsPage',
        title: translate('workspace.common.tags'),
        icon: Tag,
        text: areAllImported ? (
            <ImportedNote policy={policy} text={translate('workspace.tags.importedFromAccountingSoftware')} />
        ) : (
            translate(areDependent ? 'workspace.tags.dependentSubtitle' : 'workspace.tags.subtitle')
        ),
        // Of an import that was to replace them.
        settings: (
            <ErrorMessageRow
                errors={policy.errorFields?.tags}
                errorRowStyles={[styles.ph5, styles.pb3]}
                onDismiss={() => closeFieldErrors(inWorkspace(id), 'tags')}
            />
        ),
        empty: {
            title: translate('workspace.tags.emptyTags.title'),
            subtitle: translate(isConnected && !canAdd ? 'workspace.tags.emptyTags.subtitleWithAccounting' : 'workspace.tags.emptyTags.subtitle'),
        },
        more: [
            {text: translate('common.settings'), icon: 'Gear', onSelect: () => Navigation.navigate(road.settings)} as const,
            ...getSheetActions({
                importRoute: isConnected ? undefined : road.importSheet,
                download: hasTags ? download : undefined,
            }),
        ],
        backTo: road.isFromExpense ? route.params.backTo : ROUTES.WORKSPACE_INITIAL.getRoute(id),
    };
    if (lists && isMultiLevel) {
        return <TagListTable {...page} policy={policy} lists={lists} areDependent={areDependent} road={road} />;
    }
    // A workspace that has loaded but has no list gets an empty one, so that the table shows its
    // empty state; passing undefined would look like loading. The level is 0 because only the
    // first list is shown here.
    return (
        <TagTable
            {...page}
            policy={policy}
            areDependent={areDependent}
            road={road}
            list={lists && (firstList ?? {name: '', orderWeight: 0, required: false, tags: {}})}
            level={0}
            add={!canAdd ? undefined : {text: translate('workspace.tags.addTag'), route: road.create}}
        />
    );
}

export const WorkspaceTagsPage = withTags(Tags);
