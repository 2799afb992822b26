/*
 * Lists the workspace's members who aren't linked at the receipt partner yet, all ticked to begin
 * with, and invites those still ticked. The rows come from listPartnerMembers; the page itself
 * only remembers who was unticked, what was searched for and whether the invitations have gone
 * out. The visible rows, the count on the button and the logins to send are worked out from these
 * on each render. After sending, the list gives way to a confirmation whose button leads back to
 * the receipt partners page.
 */
import {useMemo, useState} from 'react';
import {CONST} from '@/CONST';
import {createTextSearch} from '@/common/createTextSearch';
import {Text} from '@/components/kit/basics/Text';
import {ConfirmationPage} from '@/components/kit/layout/ConfirmationPage';
import {InviteMemberListItem, SelectionList} from '@/components/kit/lists/SelectionList';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {inviteWorkspaceEmployeesToUber} from '@/libs/actions/Policy/rules';
import {Navigation} from '@/libs/Navigation';
import {PanelPage} from '@/pages/frames/PanelPage';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import {isInTab, listPartnerMembers} from './partnerMembers';

const {LINKED} = CONST.TAB.RECEIPT_PARTNERS;

/** Comes after a partner has been connected. Everybody is ticked who isn't there yet. */
function InviteReceiptPartner({policy}: WorkspacePageProps) {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber, localeCompare} = useLocalize();
    const {isOffline} = useNetwork();
    // Holds the logins that were unticked, not the ticked ones, so a member who turns up while the
    // page is open is ticked from the start. With members A, B and C and B left out, chosen is [A,
    // C].
    const [leftOut, setLeftOut] = useState<ReadonlySet<string>>(new Set());
    const [searchText, setSearchText] = useState('');
    const [isSent, setIsSent] = useState(false);
    const backTo = ROUTES.WORKSPACE_RECEIPT_PARTNERS.getRoute(policy.id);

    // What isn't in the LINKED tab stays, so somebody who has been invited but hasn't linked yet
    // is listed again and can be invited once more.
    const members = useComputed(
        () => listPartnerMembers(policy, isOffline, {formatPhoneNumber, localeCompare}).filter(({status}) => !isInTab(status, LINKED)),
        [policy, isOffline, formatPhoneNumber, localeCompare],
    );
    // Built anew only when the members change; a keystroke just runs the lookup. Name and login
    // are joined so that either of them can match.
    const find = useMemo(() => createTextSearch(members, ({text, alternateText}) => `${text} ${alternateText}`), [members]);
    const found = find(searchText);
    // Taken from members and not from found: a search narrows what is seen, but whoever it hides
    // is still invited unless they were unticked.
    const chosen = members.flatMap(({login}) => (leftOut.has(login) ? [] : [login]));
    const toggle = (login: string) => setLeftOut(new Set(leftOut.has(login) ? [...leftOut].filter((other) => other !== login) : [...leftOut, login]));
    // The confirmation comes as soon as the action has been called; nothing here waits for its
    // outcome.
    const send = () => {
        inviteWorkspaceEmployeesToUber(policy.id, chosen);
        setIsSent(true);
    };

    return (
        <PanelPage testID="InviteReceiptPartnerPolicyPage" title={translate('workspace.receiptPartners.uber.inviteMembers')} backTo={backTo}>
            {isSent ? (
                <ConfirmationPage
                    heading={translate('workspace.receiptPartners.uber.invited')}
                    description={translate('workspace.receiptPartners.uber.invitedDescription')}
                    shouldShowButton
                    buttonText={translate('common.buttonConfirm')}
                    onButtonPress={() => Navigation.goBack(backTo)}
                />
            ) : (
                <>
                    <Text style={[styles.textSupportingNormal, styles.ph5, styles.pb3]}>
                        {translate('workspace.receiptPartners.uber.inviteMembersDescription')}
                    </Text>
                    <SelectionList
                        data={found.map((member) => ({...member, errors: undefined, isSelected: !leftOut.has(member.login)}))}
                        ListItem={InviteMemberListItem}
                        canSelectMultiple
                        onSelectRow={({login}) => toggle(login)}
                        textInputOptions={
                            members.length >= CONST.STANDARD_LIST_ITEM_LIMIT
                                ? {
                                      label: translate('common.search'),
                                      value: searchText,
                                      onChangeText: setSearchText,
                                      headerMessage: found.length === 0 ? translate('common.noResultsFound') : undefined,
                                  }
                                : undefined
                        }
                        confirmButtonOptions={{
                            showButton: true,
                            text: translate('workspace.receiptPartners.uber.sendInvitations', {count: chosen.length}),
                            isDisabled: chosen.length === 0,
                            onConfirm: send,
                        }}
                        addBottomSafeAreaPadding
                    />
                </>
            )}
        </PanelPage>
    );
}

export const InviteReceiptPartnerPolicyPage = withWorkspace(InviteReceiptPartner, {feature: CONST.POLICY.MORE_FEATURES.ARE_RECEIPT_PARTNERS_ENABLED});
