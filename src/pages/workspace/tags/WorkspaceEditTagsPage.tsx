/*
 * Lets the name of one tag list be changed in a form with a single field. ValuePage runs the form,
 * while this page supplies the cleaned name to start from, checks the input against the
 * workspace's lists, and saves by sending the stored old name, the new name and the level.
 */
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {clearPolicyTagListErrors, renamePolicyTagList} from '@/libs/actions/Policy/coding';
import {getCleanedTagName, isMultiLevelTags} from '@/libs/model/PolicyUtils';
import {ValuePage} from '@/pages/frames/ValuePage';
import {PolicyTagNameFormInputIDs} from '@/types/form';
import {findTagListNameError} from './tagNames';
import {type TagListPageProps, withTagList} from './withTags';

/** The name of a list of tags, by which members are asked for one. */
function EditTagList({policy, lists, list, listName, level, road, backTo}: TagListPageProps) {
    const {translate} = useLocalize();
    // With several lists the way back is the list's own page, with one it is the tag settings. The
    // backTo of the route wins only above an expense, and if it is missing there, this opener is
    // used after all.
    const opener = isMultiLevelTags(lists) ? road.toList('list', list.orderWeight) : road.settings;
    return (
        <ValuePage
            testID="WorkspaceEditTagsPage"
            title={translate('workspace.tags.customTagName')}
            errors={list.errors ?? undefined}
            onCloseError={() => clearPolicyTagListErrors({policyID: policy.id, tagListIndex: level})}
            formID={KORUNDKEYS.FORMS.POLICY_TAG_NAME_FORM}
            inputID={PolicyTagNameFormInputIDs.POLICY_TAGS_NAME}
            label={translate('workspace.tags.customTagName')}
            value={getCleanedTagName(listName)}
            inputProps={{role: CONST.ROLE.PRESENTATION}}
            findError={(name, translateError) => findTagListNameError(translateError, lists, name, listName)}
            backTo={(road.isFromExpense && backTo) || opener}
            onSave={(newName) => renamePolicyTagList(policy.id, {oldName: listName, newName}, level)}
        />
    );
}

export const WorkspaceEditTagsPage = withTagList(EditTagList);
