import {Keyboard, View} from 'react-native';
import {CONST} from '@/CONST';
import {FormProvider, InputWrapper} from '@/components/kit/forms/Form';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {useFullAccess} from '@/hooks/account/useFullAccess';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {clearDraftValues} from '@/libs/actions/FormActions';
import {addMembersToWorkspace, setWorkspaceInviteMessageDraft} from '@/libs/actions/Policy/people';
import {getDisplayNameOrDefault} from '@/libs/model/PersonalDetailsUtils';
import {Navigation} from '@/libs/Navigation';
import {getPersonalDetail} from '@/libs/records/people';
import {formatList} from '@/libs/text/Localize';
import {ROUTES} from '@/ROUTES';
import type {InvitedEmailsToAccountIDs, PersonalDetails, Policy} from '@/types';
import {type WorkspaceInviteMessageForm, WorkspaceInviteMessageFormInputIDs} from '@/types/form';
import {listRoleChoices} from './listRoleChoices';

const {WORKSPACE_INVITE_MESSAGE_FORM, WORKSPACE_INVITE_MESSAGE_FORM_DRAFT} = KORUNDKEYS.FORMS;
const {WORKSPACE_INVITE_MEMBERS_DRAFT, WORKSPACE_INVITE_MESSAGE_DRAFT} = KORUNDKEYS.COLLECTION;
const NOBODY: InvitedEmailsToAccountIDs = {};
const MESSAGE_HEIGHT = 240;
const MOST_LINES = 4;

type WorkspaceInviteMessageComponentProps = {
    policy: Policy | undefined;
    policyID: string;
    /** The page that the invitation came from. */
    backTo?: string;
    currentUserPersonalDetails: PersonalDetails;
    /** In the middle of another flow, which goes on once the invitation has been sent. */
    goToNextStep?: () => void;
};

/** The role and the words with which the chosen people are invited to a workspace. */
export function WorkspaceInviteMessageComponent({policy, policyID, backTo, currentUserPersonalDetails, goToNextStep}: WorkspaceInviteMessageComponentProps) {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const hasFullAccess = useFullAccess();
    const [invitees = NOBODY] = useKorundWithSnapshot(memberKey(WORKSPACE_INVITE_MEMBERS_DRAFT, policyID));
    const [lastMessage = ''] = useKorundWithSnapshot(memberKey(WORKSPACE_INVITE_MESSAGE_DRAFT, policyID));
    const [draft] = useKorundWithSnapshot(WORKSPACE_INVITE_MESSAGE_FORM_DRAFT);
    const names = useComputed(
        () => Object.entries(invitees).map(([login, accountID]) => formatPhoneNumber(getDisplayNameOrDefault(getPersonalDetail(accountID), login))),
        [invitees, formatPhoneNumber],
    );
    const {value: role, label} = listRoleChoices(translate, policy).find(({value}) => value === draft?.role) ?? {
        value: CONST.POLICY.ROLE.USER,
        label: translate('common.member'),
    };

    const leave = () => {
        if (goToNextStep) {
            goToNextStep();
        } else if (backTo?.endsWith('members')) {
            Navigation.setNavigationActionToMicrotaskQueue(() => Navigation.dismissModal());
        } else if (shouldUseNarrowLayout) {
            Navigation.navigate(ROUTES.WORKSPACE_MEMBERS.getRoute(policyID), {forceReplace: true});
        } else {
            const showMembers = () => Navigation.navigate(ROUTES.WORKSPACE_MEMBERS.getRoute(policyID));
            Navigation.setNavigationActionToMicrotaskQueue(() => Navigation.dismissModal({callback: showMembers}));
        }
    };
    const send = ({welcomeMessage = ''}: Partial<WorkspaceInviteMessageForm>) => {
        if (!hasFullAccess()) {
            return;
        }
        Keyboard.dismiss();
        const heading = translate('workspace.inviteMessage.heading', {
            inviterName: getDisplayNameOrDefault(currentUserPersonalDetails),
            workspaceName: policy?.name ?? '',
        });
        addMembersToWorkspace(invitees, [heading, welcomeMessage].filter(Boolean).join('\n\n'), policyID, role);
        setWorkspaceInviteMessageDraft(policyID, welcomeMessage || null);
        clearDraftValues(WORKSPACE_INVITE_MESSAGE_FORM);
        leave();
    };

    return (
        <FormProvider<WorkspaceInviteMessageForm>
            formID={WORKSPACE_INVITE_MESSAGE_FORM}
            submitButtonText={translate('workspace.inviteMessage.send')}
            style={[styles.flexGrow1, styles.ph5]}
            enabledWhenOffline
            shouldHideFixErrorsAlert
            allowHTML
            onSubmit={send}
        >
            <View style={styles.mhn5}>
                <MenuItemWithTopDescription
                    description={translate('workspace.inviteMessage.invited', {count: names.length})}
                    title={formatList(names)}
                    numberOfLinesTitle={MOST_LINES}
                    interactive={false}
                />
                <MenuItemWithTopDescription
                    description={translate('common.role')}
                    title={label}
                    shouldShowRightIcon
                    onPress={() => Navigation.navigate(ROUTES.WORKSPACE_INVITE_MESSAGE_ROLE.getRoute(policyID, Navigation.getActiveRoute()))}
                />
            </View>
            <InputWrapper
                InputComponent={TextInput}
                inputID={WorkspaceInviteMessageFormInputIDs.WELCOME_MESSAGE}
                label={translate('workspace.inviteMessage.message')}
                hint={translate('workspace.inviteMessage.messageHint')}
                defaultValue={lastMessage}
                type="markdown"
                maxAutoGrowHeight={MESSAGE_HEIGHT}
                containerStyles={styles.pt3}
                shouldSaveDraft
            />
        </FormProvider>
    );
}
