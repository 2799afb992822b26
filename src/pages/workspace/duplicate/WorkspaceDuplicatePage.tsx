/*
 * Collects the name and picture for a copy of a workspace and stores them as a draft, without
 * duplicating anything yet. The draft is cleared when the page mounts and filled when the form is
 * submitted. The page for choosing parts then reads it, and sends the user back here if it finds
 * no policy ID in it. The ID of the copy is generated here, so the avatar preview and the later
 * duplication work with the same one.
 */
import {useEffect, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {AvatarWithImagePicker} from '@/components/kit/files/AvatarWithImagePicker';
import {InputWrapper} from '@/components/kit/forms/Form';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {getWorkspaceNameError, useWorkspaceConfirmationAvatar} from '@/components/workspace/confirmation';
import {useAutoFocusInput} from '@/hooks/input/useAutoFocusInput';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {generatePolicyID} from '@/libs/actions/Policy';
import {clearDuplicateWorkspace, setDuplicateWorkspaceData} from '@/libs/actions/Policy/duplicateWorkspace';
import {getDefaultWorkspaceAvatar} from '@/libs/model/UserAvatarUtils';
import {Navigation} from '@/libs/Navigation';
import {EditForm} from '@/pages/frames/EditForm';
import {PanelPage} from '@/pages/frames/PanelPage';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import type {FileObject, Policy} from '@/types';
import {type WorkspaceDuplicateForm as FormValues, WorkspaceDuplicateFormInputIDs} from '@/types/form';

/** Name and picture of the copy. Its parts are chosen on the next page. */
function WorkspaceDuplicateForm({policy}: {policy: Policy}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {inputCallbackRef} = useAutoFocusInput();
    // The generator is passed uncalled, so React keeps its first result and the ID stays the same
    // through every render. The default avatar, the picker and the draft all use it.
    const [policyID] = useState(generatePolicyID);
    // Fixed at mount: a later change of the policy's name or of the language does not alter the
    // suggestion while somebody is typing.
    const [firstName] = useState(() => translate('workspace.duplicateWorkspace.copyName', {name: policy.name}));
    // Follows the input for the sake of the avatar only; the name that is stored comes from the
    // form's values.
    const [name, setName] = useState(firstName);
    const [picture, setPicture] = useState<FileObject>();
    const DefaultAvatar = useWorkspaceConfirmationAvatar({policyID, name, source: getDefaultWorkspaceAvatar(name)});
    const goOn = (values: FormValues) => {
        // A typed ' Atelier ' is stored as 'Atelier'. Without a picture the spread adds nothing,
        // so the three file fields are absent rather than undefined.
        setDuplicateWorkspaceData({
            policyID,
            name: values.name.trim(),
            ...(picture && {fileURI: picture.uri, fileName: picture.name, fileType: picture.type}),
        });
        // Comes after the draft is stored, because the next page takes the ID and name from there.
        Navigation.navigate(ROUTES.WORKSPACE_DUPLICATE_SELECT_FEATURES.getRoute(policy.id));
    };
    return (
        <EditForm<FormValues>
            formID={KORUNDKEYS.FORMS.WORKSPACE_DUPLICATE_FORM}
            submitButtonText={translate('common.next')}
            validate={(values) => {
                // An empty object means no errors and lets the form submit; a name of mere spaces
                // is stopped here.
                const error = getWorkspaceNameError(values.name, translate);
                return error ? {name: error} : {};
            }}
            onSubmit={goOn}
        >
            <View style={[styles.alignItemsCenter, styles.mv5]}>
                <AvatarWithImagePicker
                    source={picture?.uri}
                    DefaultAvatar={DefaultAvatar}
                    isUsingDefaultAvatar={!picture}
                    size={CONST.AVATAR_SIZE.X_LARGE}
                    type={CONST.ICON_TYPE_WORKSPACE}
                    avatarID={policyID}
                    name={name}
                    onImageSelected={setPicture}
                    onImageRemoved={() => setPicture(undefined)}
                />
            </View>
            <InputWrapper
                InputComponent={TextInput}
                inputID={WorkspaceDuplicateFormInputIDs.NAME}
                label={translate('workspace.common.workspaceName')}
                defaultValue={firstName}
                onChangeText={setName}
                ref={inputCallbackRef}
            />
        </EditForm>
    );
}

function WorkspaceDuplicate({policy}: WorkspacePageProps) {
    const {translate} = useLocalize();
    // The empty dependency list limits this to the mount. Run on later renders, it would wipe the
    // draft that goOn has just stored.
    useEffect(clearDuplicateWorkspace, []);
    return (
        <PanelPage testID="WorkspaceDuplicatePage" title={translate('workspace.duplicateWorkspace.title')}>
            <WorkspaceDuplicateForm policy={policy} />
        </PanelPage>
    );
}

export const WorkspaceDuplicatePage = withWorkspace(WorkspaceDuplicate, {access: [CONST.POLICY.ACCESS_VARIANTS.ADMIN]});
