/*
 * Turns one list of tags into table rows and ties switches, bulk actions and row presses to the
 * policy actions. useTagRows builds the sorted rows, and TagTable adds what may be done with them
 * before handing all to TablePage. The row keys link the two: TablePage gives them back to the
 * callbacks, which use them as stored tag names. Dependent lists get no switches, no deletion and
 * no opening.
 */
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {clearPolicyTagErrors, deletePolicyTags, setWorkspaceTagEnabled} from '@/libs/actions/Policy/coding';
import {isDisablingOrDeletingLastEnabledTag} from '@/libs/model/OptionsListUtils';
import {getCleanedTagName, getCountOfEnabledTagsOfList, hasAccountingConnections, isImportedEntry} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {readRowMarks} from '@/pages/frames/readMarks';
import {type BulkAction, TablePage, type TablePageProps, type TableRow} from '@/pages/frames/TablePage';
import type {Policy, PolicyTag, PolicyTagList} from '@/types';
import {toNotice} from '../coding/toNotice';
import {useOrigin} from '../coding/useOrigin';
import type {TagsPageProps} from './withTags';

const {DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/**
 * The first group feeds the rows and actions here. The props picked from TablePage are passed on
 * as they come, so the calling page decides on title, empty state and menu.
 */
type TagTableProps = Pick<TagsPageProps, 'areDependent' | 'policy' | 'road'> &
    Pick<TablePageProps<TableRow>, 'add' | 'backTo' | 'empty' | 'icon' | 'more' | 'settings' | 'testID' | 'text' | 'title'> & {
        /** Nothing while it loads. */
        list: PolicyTagList | undefined;
        /**
         * Sent to the actions as the index of the list, and compared with 0 to decide on deletion.
         * Routes use the list's orderWeight instead.
         */
        level: number;
    };

/** Two tags that depend on others may have the same name. */
function getRowKey(key: string, {name, rules}: PolicyTag, areDependent: boolean): string {
    // Two entries called Portland with the filters ^East$ and ^West$ get the keys Portland-^East$
    // and Portland-^West$. An independent tag keeps its record key, because findObstacle looks
    // tags up by it.
    return areDependent ? `${name}-${rules?.parentTagsFilter ?? ''}` : key;
}

function useTagRows(policy: Policy, list: PolicyTagList | undefined, areDependent: boolean, hasCodes: boolean): TableRow[] | undefined {
    const {localeCompare} = useLocalize();
    // Hooks cannot be skipped while the list loads, so an absent list counts as one without tags
    // here.
    const {nameOrigin} = useOrigin(policy, Object.values(list?.tags ?? {}), isImportedEntry);
    // With only Shop enabled in a required list the count is 1, so Shop's switch is locked while
    // the disabled tags stay free to be switched on. A list that is not required locks nothing
    // here.
    const isLastLocked = !!list?.required && getCountOfEnabledTagsOfList(list.tags) === 1;
    // An absent list yields undefined, which means loading, whereas a list without tags yields an
    // empty array. The sort works on the new array that map returns, so the stored tags keep their
    // order.
    return (
        list &&
        Object.entries(list.tags ?? {})
            .map(([key, tag]) => ({
                ...readRowMarks(tag),
                keyForList: getRowKey(key, tag, areDependent),
                previousKey: tag.previousTagName,
                text: areDependent ? tag.name : getCleanedTagName(tag.name),
                alternateText: nameOrigin(tag),
                values: hasCodes ? [tag['GL Code'] ?? ''] : undefined,
                isOn: areDependent ? undefined : tag.enabled,
                isSwitchLocked: isLastLocked && tag.enabled,
                isDisabled: tag.pendingAction === DELETE,
            }))
            .sort((a, b) => localeCompare(a.text, b.text))
    );
}

/** The tags of one list. Those that depend on other levels can only be looked at. */
export function TagTable({policy, list, level, areDependent, road, ...page}: TagTableProps) {
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    const {id} = policy;
    // One tag with a code gives the whole table the column; the tags without one show an empty
    // cell.
    const hasCodes = Object.values(list?.tags ?? {}).some((tag) => tag['GL Code']);
    const rows = useTagRows(policy, list, areDependent, hasCodes);
    const notice = toNotice(
        translate,
        translate('workspace.tags.cannotDeleteOrDisableAllTags.title'),
        translate('workspace.tags.cannotDeleteOrDisableAllTags.description'),
    );
    // Serves both bulk deletion and bulk switching off. The names must be keys of list.tags.
    const findObstacle = (names: string[]) => {
        const selected = names.map((name) => list?.tags[name]);
        return isDisablingOrDeletingLastEnabledTag(list, selected) ? notice : undefined;
    };
    // The obstacle is worked out once for the selection and takes the place of the question, so
    // the user reads why it is refused instead of being asked to confirm.
    const listDeletions = (names: string[]): BulkAction[] => {
        const isSingle = names.length === 1;
        const title = translate(isSingle ? 'workspace.tags.deleteTag' : 'workspace.tags.deleteTags');
        const prompt = translate(isSingle ? 'workspace.tags.deleteTagConfirmation' : 'workspace.tags.deleteTagsConfirmation');
        const obstacle = findObstacle(names);
        return [
            {
                text: title,
                icon: 'Trashcan',
                question: obstacle ?? {title, prompt, confirmText: translate('common.delete'), danger: true},
                // Guards the action itself: with an obstacle nothing is deleted, even if the
                // notice is confirmed.
                onSelect: () => (obstacle ? false : deletePolicyTags(id, names)),
            },
        ];
    };
    // The server takes tags from the first list only.
    const canDelete = level === 0 && !areDependent && !hasAccountingConnections(policy);

    return (
        <TablePage
            {...page}
            rows={rows}
            columns={hasCodes ? [{title: translate('workspace.categories.glCode')}] : undefined}
            searchLabel={translate('workspace.tags.findTag')}
            switches={
                areDependent
                    ? undefined
                    : {
                          label: translate('workspace.tags.enableTag'),
                          // Builds the translation key from two choices: switching off 2 tags
                          // gives workspace.tags.disableTags, and switching on 1 gives
                          // workspace.tags.enableTag.
                          getText: (isOn, count) => {
                              const verb = isOn ? 'enable' : 'disable';
                              return translate(count === 1 ? `workspace.tags.${verb}Tag` : `workspace.tags.${verb}Tags`);
                          },
                          // The whole selection goes out in one call. Carpentry and Masonry
                          // switched off become a record with two entries, each repeating its name
                          // beside enabled: false.
                          onChange: (names, enabled) => setWorkspaceTagEnabled(id, Object.fromEntries(names.map((name) => [name, {name, enabled}])), level),
                          onLocked: () => void showConfirmModal(notice),
                          // Only switching off can take away the last enabled tag, so switching on
                          // is not checked.
                          findObstacle: (names, isOn) => (isOn ? undefined : findObstacle(names)),
                      }
            }
            listBulkActions={canDelete ? (selected) => listDeletions(selected.map(({keyForList}) => keyForList)) : undefined}
            onOpen={areDependent ? undefined : ({keyForList}) => Navigation.navigate(road.toTag('entry', list?.orderWeight ?? 0, keyForList))}
            onCloseError={({keyForList}) => clearPolicyTagErrors({policyID: id, tagName: keyForList, tagListIndex: level})}
        />
    );
}
