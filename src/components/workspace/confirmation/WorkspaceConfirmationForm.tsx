import {useEffect, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {AvatarWithImagePicker} from '@/components/kit/files/AvatarWithImagePicker';
import {FormProvider, InputWrapper} from '@/components/kit/forms/Form';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {CurrencySelector} from '@/components/kit/pickers/CurrencySelector';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {clearDraftValues} from '@/libs/actions/FormActions';
import {generateDefaultWorkspaceName, generatePolicyID} from '@/libs/actions/Policy';
import {getDefaultWorkspaceAvatar} from '@/libs/model/UserAvatarUtils';
import type {FileObject} from '@/types';
import {WorkspaceConfirmationFormInputIDs} from '@/types/form';
import {useWorkspaceConfirmationAvatar} from './useWorkspaceConfirmationAvatar';
import {getWorkspaceErrors} from './workspaceRules';

const FORM = KORUNDKEYS.FORMS.WORKSPACE_CONFIRMATION_FORM;

export type ConfirmedWorkspace = {name: string; currency: string; avatarFile: FileObject | undefined; policyID: string};

type WorkspaceConfirmationFormProps = {
    onSubmit: (workspace: ConfirmedWorkspace) => void;
    /** Whom the workspace is named after. The user unless it is given. */
    policyOwnerEmail?: string;
    onBackButtonPress?: () => void;
};

/** Name, currency and picture of a workspace that is about to be made. The page makes it. */
export function WorkspaceConfirmationForm({onSubmit, policyOwnerEmail, onBackButtonPress}: WorkspaceConfirmationFormProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {localCurrencyCode = CONST.CURRENCY.USD} = useCurrentUserPersonalDetails();
    const [policyID] = useState(generatePolicyID);
    const [defaultName] = useState(useComputed(() => generateDefaultWorkspaceName(policyOwnerEmail), [policyOwnerEmail]));
    const [name, setName] = useState(defaultName);
    const [avatarFile, setAvatarFile] = useState<FileObject>();
    const DefaultAvatar = useWorkspaceConfirmationAvatar({policyID, name, source: getDefaultWorkspaceAvatar(name)});
    useEffect(() => () => void clearDraftValues(FORM), []);

    return (
        <>
            <HeaderWithBackButton title={translate('confirmation.workspaceTitle')} onBackButtonPress={onBackButtonPress} />
            <FormProvider
                formID={FORM}
                validate={(values) => getWorkspaceErrors(values, translate)}
                onSubmit={(values) => onSubmit({name: values.name, currency: values.currency, avatarFile, policyID})}
                submitButtonText={translate('common.confirm')}
                style={[styles.flexGrow1, styles.ph5]}
                enabledWhenOffline
            >
                <Text style={styles.textSupportingNormal}>{translate('confirmation.workspaceDescription')}</Text>
                <View style={[styles.alignItemsCenter, styles.mv5]}>
                    <AvatarWithImagePicker
                        source={avatarFile?.uri}
                        DefaultAvatar={DefaultAvatar}
                        isUsingDefaultAvatar={!avatarFile}
                        size={CONST.AVATAR_SIZE.X_LARGE}
                        type={CONST.ICON_TYPE_WORKSPACE}
                        avatarID={policyID}
                        name={name}
                        onImageSelected={setAvatarFile}
                        onImageRemoved={() => setAvatarFile(undefined)}
                    />
                </View>
                <InputWrapper
                    InputComponent={TextInput}
                    inputID={WorkspaceConfirmationFormInputIDs.NAME}
                    label={translate('confirmation.workspaceName')}
                    defaultValue={defaultName}
                    onChangeText={setName}
                    shouldSaveDraft
                />
                <View style={[styles.mhn5, styles.mt4]}>
                    <InputWrapper
                        InputComponent={CurrencySelector}
                        inputID={WorkspaceConfirmationFormInputIDs.CURRENCY}
                        label={translate('confirmation.workspaceCurrency')}
                        defaultValue={localCurrencyCode}
                        shouldSaveDraft
                    />
                </View>
            </FormProvider>
        </>
    );
}
