import {type Ref, useImperativeHandle, useRef} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {runAfterInteractions} from '@/common/runAfterInteractions';
import {FormProvider, InputWrapper} from '@/components/kit/forms/Form';
import {RoomNameInput} from '@/components/kit/inputs/RoomNameInput';
import {TextInput, type TextInputRef} from '@/components/kit/inputs/TextInput';
import {ValuePicker} from '@/components/kit/pickers/ValuePicker';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, useKorund} from '@/korund';
import {addPolicyReport, setNewRoomFormLoading} from '@/libs/actions/Report';
import {getActivePolicies, isPersonalPolicy, isPolicyAdmin} from '@/libs/model/PolicyUtils';
import {buildOptimisticChatReport, getParsedComment} from '@/libs/model/ReportUtils';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {getAllPolicies, getPolicy} from '@/libs/records/policies';
import {type NewRoomForm, NewRoomFormInputIDs} from '@/types/form';
import {getVisibilityChoices, getWriteCapabilityChoices} from '../settings/roomRules';
import {EmptyWorkspaceView} from './EmptyWorkspaceView';
import {validateRoom} from './validateRoom';

const {POLICY_ID, REPORT_DESCRIPTION, ROOM_NAME, VISIBILITY, WRITE_CAPABILITY} = NewRoomFormInputIDs;
const {REPORT} = CONST;

const DESCRIPTION_MAX_HEIGHT = 160;

function listWorkspaces() {
    return getActivePolicies(getAllPolicies(), getCurrentUserEmail())
        .filter((policy) => !isPersonalPolicy(policy))
        .map((policy) => ({value: policy.id, label: policy.name, isAdmin: isPolicyAdmin(policy)}));
}

function submitRoom({roomName, reportDescription, policyID, visibility, writeCapability}: NewRoomForm): void {
    setNewRoomFormLoading();
    const room = buildOptimisticChatReport({
        participantList: [getCurrentUserAccountID()],
        reportName: roomName,
        chatType: REPORT.CHAT_TYPE.POLICY_ROOM,
        policyID,
        ownerAccountID: REPORT.OWNER_ACCOUNT_ID_FAKE,
        visibility,
        // The choice may be left over from a workspace in which the user is an admin.
        writeCapability: (isPolicyAdmin(getPolicy(policyID)) && writeCapability) || REPORT.WRITE_CAPABILITIES.ALL,
        notificationPreference: REPORT.NOTIFICATION_PREFERENCE.DAILY,
        description: getParsedComment(reportDescription, {policyID}),
    });
    runAfterInteractions(() => requestAnimationFrame(() => addPolicyReport(room)));
}

/** Once the room is on its way, its own name would count as taken. */
const validate: typeof validateRoom = (values, translate) => (Korund.get(KORUNDKEYS.FORMS.NEW_ROOM_FORM)?.isLoading ? {} : validateRoom(values, translate));

/** The second tab of the page on which a conversation begins. */
export function WorkspaceNewRoomPage({ref}: {ref?: Ref<{focus: () => void}>}) {
    const styles = useThemeStyles();
    const {localeCompare, translate} = useLocalize();
    const nameInput = useRef<TextInputRef>(null);
    const [activePolicyID] = useKorund(KORUNDKEYS.NVP_ACTIVE_POLICY_ID);
    const workspaces = useComputed(() => listWorkspaces().sort((a, b) => localeCompare(a.label ?? '', b.label ?? '')), [localeCompare]);
    useImperativeHandle(ref, () => ({focus: () => nameInput.current?.focus()}));

    if (workspaces.length === 0) {
        return <EmptyWorkspaceView />;
    }
    const firstPolicyID = workspaces.find(({value}) => workspaces.length === 1 || value === activePolicyID)?.value;

    return (
        <FormProvider
            formID={KORUNDKEYS.FORMS.NEW_ROOM_FORM}
            submitButtonText={translate('newRoomPage.createRoom')}
            style={[styles.flexGrow1, styles.ph5]}
            validate={validate}
            onSubmit={submitRoom}
            enabledWhenOffline
            allowHTML
            shouldHideFixErrorsAlert
            addBottomSafeAreaPadding
        >
            {({inputValues: {policyID = firstPolicyID, visibility = REPORT.VISIBILITY.RESTRICTED}}) => (
                <>
                    <View style={styles.mb4}>
                        <InputWrapper InputComponent={RoomNameInput} inputID={ROOM_NAME} ref={nameInput} />
                    </View>
                    <InputWrapper
                        InputComponent={TextInput}
                        inputID={REPORT_DESCRIPTION}
                        label={translate('reportSettingsPage.roomDescriptionOptional')}
                        type="markdown"
                        autoGrowHeight
                        maxAutoGrowHeight={DESCRIPTION_MAX_HEIGHT}
                        shouldSubmitForm
                    />
                    <View style={[styles.mhn5, styles.mt3]}>
                        <InputWrapper
                            InputComponent={ValuePicker}
                            inputID={POLICY_ID}
                            label={translate('workspace.common.workspace')}
                            items={workspaces}
                            defaultValue={firstPolicyID}
                        />
                        {workspaces.some(({value, isAdmin}) => isAdmin && value === policyID) && (
                            <InputWrapper
                                InputComponent={ValuePicker}
                                inputID={WRITE_CAPABILITY}
                                label={translate('reportSettingsPage.whoCanPost')}
                                items={getWriteCapabilityChoices(translate)}
                                defaultValue={REPORT.WRITE_CAPABILITIES.ALL}
                            />
                        )}
                        <InputWrapper
                            InputComponent={ValuePicker}
                            inputID={VISIBILITY}
                            label={translate('newRoomPage.visibility')}
                            items={getVisibilityChoices(translate)}
                            defaultValue={REPORT.VISIBILITY.RESTRICTED}
                            furtherDetails={translate(`newRoomPage.${visibility}Description`)}
                        />
                    </View>
                </>
            )}
        </FormProvider>
    );
}
