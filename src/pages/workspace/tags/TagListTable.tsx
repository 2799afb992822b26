/*
 * Shows the tag lists of a workspace that has several levels, one row for each list, and lets
 * people decide which lists are required. Rows, switches and notices are all worked out from the
 * lists on each render; the one thing remembered is which empty lists were already made optional.
 * Independent lists get a switch, while dependent ones show only their number of tags. Changes go
 * out through policy actions, and the new state comes back through the lists.
 */
import {useEffect, useEffectEvent, useRef} from 'react';
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {clearPolicyTagListErrorField, clearPolicyTagListErrors, setPolicyTagsRequired, setWorkspaceTagRequired} from '@/libs/actions/Policy/coding';
import {isMakingLastRequiredTagListOptional} from '@/libs/model/OptionsListUtils';
import {getCleanedTagName, getSortedTagKeys, hasEnabledTags, isImportedEntry, isImportedList} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {readRowMarks} from '@/pages/frames/readMarks';
import {TablePage, type TablePageProps, type TableRow} from '@/pages/frames/TablePage';
import type {PolicyTagLists} from '@/types';
import {toNotice} from '../coding/toNotice';
import {useOrigin} from '../coding/useOrigin';
import type {TagsPageProps} from './withTags';

/**
 * What is picked from TablePageProps is passed on to the table untouched; the other props are used
 * here to build the rows and handlers.
 */
type TagListTableProps = Pick<TagsPageProps, 'areDependent' | 'policy' | 'road'> &
    Pick<TablePageProps<TableRow>, 'backTo' | 'empty' | 'icon' | 'more' | 'settings' | 'testID' | 'text' | 'title'> & {lists: PolicyTagLists};

/** Nobody can choose from a list without a tag to choose, so none may be required of it. Each list is put right once: a refusal would ask for it again. */
function useOptionalWhereEmpty(policyID: string, lists: PolicyTagLists): void {
    // A ref, so that noting a name causes no render and the set lasts as long as the page is
    // mounted. Names are noted and not positions, since positions can shift.
    const handled = useRef(new Set<string>());
    // As an effect event it sees the latest policyID and lists without making the effect run for
    // them.
    const putRight = useEffectEvent(() => {
        // The level is the position among the sorted names, which is what setPolicyTagsRequired
        // expects as its last argument.
        for (const [level, name] of getSortedTagKeys(lists).entries()) {
            const list = lists[name];
            // The name is noted before the action runs, because the action changes the lists and
            // so brings the effect back here.
            if (list?.required && !hasEnabledTags([list]) && !handled.current.has(name)) {
                handled.current.add(name);
                setPolicyTagsRequired(policyID, false, level);
            }
        }
    });
    // biome-ignore lint/correctness/useExhaustiveDependencies: a change of them is what to look at
    useEffect(() => putRight(), [lists]);
}

/** The lists of a workspace with several levels of tags, in their order. */
export function TagListTable({policy, lists, areDependent, road, ...page}: TagListTableProps) {
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    const {id} = policy;
    // Positions in this array serve as list indexes below. They must come from here and not from
    // the rows, where a missing list is left out and would shift those after it.
    const names = getSortedTagKeys(lists);
    // Looks at the tags of all levels together, so the origin is judged for the workspace as a
    // whole.
    const {nameOrigin} = useOrigin(
        policy,
        Object.values(lists).flatMap(({tags}) => Object.values(tags ?? {})),
        isImportedEntry,
    );
    useOptionalWhereEmpty(id, lists);

    // Shown in two places: when a locked switch is pressed and when a selection would leave no
    // list required.
    const notice = toNotice(
        translate,
        translate('workspace.tags.cannotMakeAllListsOptional.title'),
        translate('workspace.tags.cannotMakeAllListsOptional.description'),
    );
    // Takes several names because a selection can make lists optional together: with two required
    // lists, either may be made optional alone, but not both at once.
    const isLastRequired = (...listNames: string[]) =>
        isMakingLastRequiredTagListOptional(
            policy,
            lists,
            listNames.map((name) => lists[name]),
        );
    const rows = names.flatMap((name): TableRow[] => {
        const list = lists[name];
        if (!list) {
            return [];
        }
        // Counts each tag in the list, including disabled ones, so a list can show a number and
        // still have nothing to choose from.
        const count = translate('workspace.tags.tagCount', {count: Object.keys(list.tags ?? {}).length});
        // The first tag speaks for the whole list when its origin is named. An empty list has
        // none, and its row then shows just the count.
        const [tag] = Object.values(list.tags ?? {});
        const origin = tag && isImportedList(policy, list) && nameOrigin(tag);
        // A list that is already required stays changeable even when its tags are all disabled, so
        // it can still be made optional. Its switch shows off in that case, because isOn also asks
        // for an enabled tag.
        const canBeRequired = list.required || hasEnabledTags([list]);
        return [
            {
                ...readRowMarks(list),
                keyForList: name,
                text: getCleanedTagName(name),
                ...(areDependent
                    ? {badge: count}
                    : {
                          alternateText: [count, origin].filter(Boolean).join(` ${CONST.DOT_SEPARATOR} `),
                          isOn: list.required && hasEnabledTags([list]),
                          isSwitchDisabled: !canBeRequired,
                          isSwitchLocked: list.required && isLastRequired(name),
                          isDisabledCheckbox: !canBeRequired,
                      }),
            },
        ];
    });

    return (
        <TablePage
            {...page}
            rows={rows}
            searchLabel={translate('workspace.tags.findTag')}
            switches={
                areDependent
                    ? undefined
                    : {
                          label: translate('workspace.tags.requiresTag'),
                          // isOn is the state that the selected lists would be given, so true
                          // offers to require them.
                          getText: (isOn) => translate(isOn ? 'workspace.tags.requireLists' : 'workspace.tags.makeListsOptional'),
                          // Serves a single switch and a selection alike, and the number of keys
                          // decides which action is called.
                          onChange: (keys, isRequired) => {
                              const [key = ''] = keys;
                              if (keys.length === 1) {
                                  // One list is addressed by its position among the sorted names.
                                  setPolicyTagsRequired(id, isRequired, names.indexOf(key));
                              } else {
                                  // Several lists go out in one request and are addressed by
                                  // orderWeight. A list without a weight drops out through the
                                  // empty array, while a weight of 0 is kept, because ?? replaces
                                  // only null and undefined.
                                  setWorkspaceTagRequired(
                                      id,
                                      keys.flatMap((name) => lists[name]?.orderWeight ?? []),
                                      isRequired,
                                  );
                              }
                          },
                          // A locked switch changes nothing and explains itself instead; void
                          // marks that the answer to the dialog isn't awaited.
                          onLocked: () => void showConfirmModal(notice),
                          // Only making lists optional can be held back; requiring them is never
                          // refused here.
                          findObstacle: (keys, isRequired) => (!isRequired && isLastRequired(...keys) ? notice : undefined),
                      }
            }
            onOpen={({keyForList}) => Navigation.navigate(road.toList('list', lists[keyForList]?.orderWeight ?? 0))}
            onCloseError={({keyForList}) => {
                // The same pair names the list in all three calls. A row gathers its errors from
                // several places, so the general ones and those of "required" and "name" are
                // cleared together when the message is closed.
                const list = {policyID: id, tagListIndex: names.indexOf(keyForList)};
                clearPolicyTagListErrors(list);
                clearPolicyTagListErrorField({...list, errorField: 'required'});
                clearPolicyTagListErrorField({...list, errorField: 'name'});
            }}
        />
    );
}
