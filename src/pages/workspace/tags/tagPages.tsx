/*
 * Puts together the pages for adding a tag, renaming it, giving it a GL code and choosing its
 * approver. The two that take a name share TagForm, which hands findTagNameError to ValuePage as
 * its check; each page turns the result into one call of a policy action. withTags and withTag
 * supply the workspace, the lists and the tag, so the components keep no state of their own. The
 * pages of an existing tag go back through goToTag, the one for a new tag to road.all.
 */
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {createPolicyTag, renamePolicyTag, setPolicyTagApprover, setPolicyTagGLCode} from '@/libs/actions/Policy/coding';
import {getCleanedTagName, getTagApproverRule, getTagLists, isImportedEntry, isImportedList} from '@/libs/model/PolicyUtils';
import type {PanelPageProps} from '@/pages/frames/PanelPage';
import {ValuePage} from '@/pages/frames/ValuePage';
import type {PolicyTags} from '@/types';
import {WorkspaceTagFormInputIDs} from '@/types/form';
import {ApproverChoice} from '../coding/ApproverChoice';
import {findTagNameError} from './tagNames';
import {type TagPageProps, type TagsPageProps, withTag, withTags} from './withTags';

/**
 * A new tag has no ownName: the field then starts empty, and a name that the list already holds is
 * refused without exception.
 */
type TagFormProps = Omit<PanelPageProps, 'children'> & {tags: PolicyTags | undefined; ownName?: string; onSave: (name: string) => void};

/** Takes the name of a tag. */
function TagForm({tags, ownName, ...page}: TagFormProps) {
    const {translate} = useLocalize();
    return (
        <ValuePage
            {...page}
            formID={KORUNDKEYS.FORMS.WORKSPACE_TAG_FORM}
            inputID={WorkspaceTagFormInputIDs.TAG_NAME}
            label={translate('common.name')}
            value={ownName ?? ''}
            findError={(name, translateError) => findTagNameError(translateError, tags, name, ownName)}
        />
    );
}

function CreateTag({policy, lists, road}: TagsPageProps) {
    const {translate} = useLocalize();
    // The name is compared with the tags of the first list alone, and createPolicyTag gets no
    // level. Without a list, tags is undefined and no name counts as taken.
    const [firstList] = getTagLists(lists);
    return (
        <TagForm
            testID="WorkspaceCreateTagPage"
            title={translate('workspace.tags.addTag')}
            isAllowed={!isImportedList(policy, firstList)}
            tags={firstList?.tags}
            backTo={road.all}
            onSave={(name) => createPolicyTag(policy.id, name)}
        />
    );
}

export const WorkspaceCreateTagPage = withTags(CreateTag);

/**
 * The user sees and types the cleaned name, while oldName must be the stored tag.name. Passing the
 * cleaned form as ownName too lets an unchanged name through, although the list already has it.
 */
function EditTag({policy, tag, list, level, areDependent, goToTag}: TagPageProps) {
    const {translate} = useLocalize();
    return (
        <TagForm
            testID="EditTagPage"
            title={translate('workspace.tags.editTag')}
            isAllowed={!areDependent && !isImportedEntry(policy, tag)}
            tags={list.tags}
            ownName={getCleanedTagName(tag.name)}
            onBackButtonPress={goToTag}
            onSave={(newName) => renamePolicyTag(policy.id, {oldName: tag.name, newName}, level)}
        />
    );
}

export const EditTagPage = withTag(EditTag);

/**
 * A tag without a code starts with an empty field. No findError is given, so this page itself sets
 * no rule but the maximum length.
 */
function TagGLCode({policy, tag, level, goToTag}: TagPageProps) {
    const {translate} = useLocalize();
    const label = translate('workspace.categories.glCode');
    return (
        <ValuePage
            testID="TagGLCodePage"
            title={label}
            formID={KORUNDKEYS.FORMS.WORKSPACE_TAG_FORM}
            inputID={WorkspaceTagFormInputIDs.TAG_GL_CODE}
            label={label}
            value={tag['GL Code'] ?? ''}
            inputProps={{maxLength: CONST.MAX_LENGTH_256}}
            onBackButtonPress={goToTag}
            onSave={(glCode) => setPolicyTagGLCode({policyID: policy.id, tagName: tag.name, tagListIndex: level, glCode})}
        />
    );
}

const {ADMIN, VORRANT} = CONST.POLICY.ACCESS_VARIANTS;

export const TagGLCodePage = withTag(TagGLCode, {access: [VORRANT, ADMIN]});

/**
 * The approver is not a field of the tag: it comes from a rule of the policy, looked up by the
 * tag's name. Without such a rule the approver is undefined.
 */
function TagApprover({policy, tag: {name}, goToTag}: TagPageProps) {
    return (
        <ApproverChoice
            testID="TagApproverPage"
            policy={policy}
            approver={getTagApproverRule(policy, name)?.approver}
            onBackButtonPress={goToTag}
            onChoose={(login) => setPolicyTagApprover(policy.id, name, login)}
        />
    );
}

export const TagApproverPage = withTag(TagApprover, {isDecision: true});
