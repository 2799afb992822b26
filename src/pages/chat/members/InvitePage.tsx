import {useEffect, useEffectEvent, useState} from 'react';
import {READ_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {FormAlertWithSubmitButton} from '@/components/kit/forms/FormAlertWithSubmitButton';
import {SectionListInviteMemberListItem, SelectionListWithSections} from '@/components/kit/lists/SelectionList';
import {useReportHeading} from '@/components/messages/heading/useReportHeading';
import {useSearchSelector} from '@/hooks/chat/useSearchSelector';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {clearUserSearchPhrase, type InviteeAccountIDsByLogin, inviteToGroupChat, inviteToRoomAction} from '@/libs/actions/Report';
import type {Option} from '@/libs/model/OptionsListUtils';
import {getLoginsByAccountIDs} from '@/libs/model/PersonalDetailsUtils';
import {canInviteToChat, getParticipantsAccountIDsForDisplay} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {cancelPendingRequests} from '@/libs/network/HttpUtils';
import {addSMSDomainIfPhoneNumber} from '@/libs/text/LocalePhoneNumber';
import {PanelPage} from '@/pages/frames/PanelPage';
import {ROUTES} from '@/ROUTES';
import {type ChatPageProps, withChat} from '../withChat';
import {getMembersKind, MEMBER_ROUTES} from './memberKinds';

const tidyLogin = (login: string | null | undefined) => (login ?? '').trim().toLowerCase();

function toInvitees(options: readonly Option[]): InviteeAccountIDsByLogin {
    return Object.fromEntries(options.flatMap(({login, accountID}) => (tidyLogin(login) && accountID ? [[tidyLogin(login), accountID]] : [])));
}

function Invite({report, route}: ChatPageProps) {
    const {formatPhoneNumber, translate} = useLocalize();
    const {reportID} = report;
    const kind = getMembersKind(report);
    const {title} = useReportHeading(report);
    const isAllowed = useComputed(() => canInviteToChat(report), [report]);
    // Somebody who only reads along, or is being removed, can be invited.
    const memberLogins = useComputed(() => getLoginsByAccountIDs(getParticipantsAccountIDsForDisplay(report, kind === 'room', true)), [report, kind]);
    const {listProps, searchTerm, setSearchTerm, selectedOptions, sections} = useSearchSelector({
        selectionMode: CONST.SEARCH_SELECTOR.SELECTION_MODE_MULTI,
        includeRecentReports: false,
        excludeLogins: {...CONST.LEDGERRA_EMAILS_OBJECT, ...Object.fromEntries(memberLogins.map((login) => [login, true]))},
    });
    const [wasSubmittedEmpty, setWasSubmittedEmpty] = useState(false);

    const takeOverPhrase = useEffectEvent(() => setSearchTerm(Korund.get(KORUNDKEYS.ROOM_MEMBERS_USER_SEARCH_PHRASE) ?? ''));
    useEffect(() => takeOverPhrase(), []);

    const {backTo} = route.params;
    const goBack = () => Navigation.goBack(backTo ?? MEMBER_ROUTES[kind].list.getRoute(reportID));
    const submitGroupInvite = (invitees: InviteeAccountIDsByLogin) => {
        inviteToGroupChat(reportID, invitees, formatPhoneNumber);
        goBack();
    };
    const submitRoomInvite = (invitees: InviteeAccountIDsByLogin) => {
        inviteToRoomAction(reportID, invitees);
        Navigation.goBack(backTo ?? ROUTES.REPORT_WITH_ID.getRoute(reportID));
    };
    const submit = () => {
        cancelPendingRequests(READ_COMMANDS.SEARCH_FOR_REPORTS);
        const invitees = toInvitees(selectedOptions);
        if (Object.keys(invitees).length === 0) {
            setWasSubmittedEmpty(true);
            return;
        }
        clearUserSearchPhrase();
        (kind === 'group' ? submitGroupInvite : submitRoomInvite)(invitees);
    };

    const typedLogin = tidyLogin(searchTerm);
    const isMemberTyped = sections.length === 0 && memberLogins.includes(addSMSDomainIfPhoneNumber(typedLogin));
    return (
        <PanelPage
            testID={kind === 'room' ? 'RoomInvitePage' : 'InviteReportParticipantsPage'}
            title={translate('roomMembersPage.inviteMembers')}
            subtitle={title}
            isAllowed={isAllowed}
            onBackButtonPress={goBack}
        >
            <SelectionListWithSections
                {...listProps}
                ListItem={SectionListInviteMemberListItem}
                headerMessage={isMemberTyped ? translate('roomMembersPage.alreadyMember', {login: typedLogin, name: title}) : listProps.headerMessage}
                onSelectRow={(option) => {
                    listProps.onSelectRow(option);
                    setSearchTerm('');
                }}
                footerContent={
                    <FormAlertWithSubmitButton
                        buttonText={translate('common.invite')}
                        onSubmit={submit}
                        message={translate('roomMembersPage.chooseSomebody')}
                        isAlertVisible={wasSubmittedEmpty && selectedOptions.length === 0}
                        enabledWhenOffline
                    />
                }
            />
        </PanelPage>
    );
}

export const InvitePage = withChat(Invite);
