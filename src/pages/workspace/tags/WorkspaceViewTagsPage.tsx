/*
 * Shows one list of a workspace that has several. TagTable draws the tags, and this page fills its
 * settings slot with a row for the list's name and, for independent lists, a switch that makes a
 * choice from it required. It passes no add action, and the way back is the table of all lists.
 */
import {View} from 'react-native';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {setPolicyTagsRequired} from '@/libs/actions/Policy/coding';
import {inTagList} from '@/libs/actions/settings';
import {isMakingLastRequiredTagListOptional} from '@/libs/model/OptionsListUtils';
import {getCleanedTagName, hasEnabledTags} from '@/libs/model/PolicyUtils';
import {readMarks} from '@/pages/frames/readMarks';
import {SettingRow} from '@/pages/frames/SettingRow';
import {SettingSwitch} from '@/pages/frames/SettingSwitch';
import {toNotice} from '../coding/toNotice';
import {TagTable} from './TagTable';
import {type TagListPageProps, withTagList} from './withTags';

/** One of several lists of tags. */
function ViewTags({policy, lists, list, listName, level, areDependent, road}: TagListPageProps) {
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    // Looked up by the stored name; the cleaned one below is only for display. In the name row,
    // pendingAction and errors follow the spread, so the list's own values replace those from
    // these marks.
    const marks = readMarks(list, inTagList(policy.id, listName));
    // An optional list is never locked, since the first condition already fails. While locked, a
    // toggle opens the notice and setPolicyTagsRequired is not called.
    const isLocked = list.required && isMakingLastRequiredTagListOptional(policy, lists, [list]);
    const notice = toNotice(
        translate,
        translate('workspace.tags.cannotMakeAllListsOptional.title'),
        translate('workspace.tags.cannotMakeAllListsOptional.description'),
    );
    const name = getCleanedTagName(listName);
    // The switch shows as on only if the list is required and has an enabled tag. A required list
    // with all its tags off therefore shows as off but can still be pressed, while an optional
    // list in that state is disabled.
    return (
        <TagTable
            policy={policy}
            list={list}
            level={level}
            areDependent={areDependent}
            road={road}
            testID="WorkspaceViewTagsPage"
            title={name}
            backTo={road.all}
            empty={{title: translate('workspace.tags.emptyTags.title')}}
            settings={
                <View>
                    <SettingRow
                        {...marks('name')}
                        pendingAction={list.pendingAction}
                        errors={list.errors ?? undefined}
                        description={translate('workspace.tags.customTagName')}
                        title={name}
                        route={road.toList('listName', list.orderWeight)}
                    />
                    {!areDependent && (
                        <SettingSwitch
                            {...marks('required')}
                            title={translate('workspace.tags.requireList')}
                            isActive={list.required && hasEnabledTags([list])}
                            disabled={!list.required && !hasEnabledTags([list])}
                            showLockIcon={isLocked}
                            onToggle={(isRequired) => (isLocked ? void showConfirmModal(notice) : setPolicyTagsRequired(policy.id, isRequired, level))}
                        />
                    )}
                </View>
            }
        />
    );
}

export const WorkspaceViewTagsPage = withTagList(ViewTags);
