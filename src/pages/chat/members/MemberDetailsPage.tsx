/*
 * Contains two pages about one member of a chat: the details, with removal, role and profile, and
 * the choice between admin and member. Both find the member by the account ID in the route among
 * the rows from useMembers, so they share its view of who belongs to the chat and what the user
 * may do. If the member isn't among them, the pages count as not allowed. The details lead to the
 * role page, which returns to them.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Button} from '@/components/kit/buttons/Button';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {updateGroupChatMemberRoles} from '@/libs/actions/Report';
import {isGroupChat} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {PanelPage} from '@/pages/frames/PanelPage';
import {SelectionScreen} from '@/pages/frames/SelectionScreen';
import {SettingRow} from '@/pages/frames/SettingRow';
import {ROUTES} from '@/ROUTES';
import {PersonHeading} from '../profile/PersonHeading';
import {type ChatPageProps, withChat} from '../withChat';
import {useMembers} from './useMembers';

const {ADMIN, MEMBER} = CONST.REPORT.ROLE;
const ICONS = ['Info', 'RemoveMembers'] as const;

/**
 * Route parameters are strings, so the account ID is typed as one here, while the actions on
 * members work with numbers.
 */
type MemberPageProps = ChatPageProps<{accountID: string}>;

/**
 * Shows the person and what can be done with them. A member whose checkbox is disabled in the list
 * can't be removed here either, and their role row gets false instead of a route.
 */
function MemberDetails({report, route}: MemberPageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const {reportID} = report;
    const {accountID, backTo} = route.params;
    const {kind, routes, members, canRemove, canChangeRoles, askAndRemove} = useMembers(report);
    // Compares as strings, because the row's list key is a string: the ID 12 matches the key '12'.
    // The result is undefined if nobody matches, for instance once the member has been removed,
    // and the content is then left out.
    const member = members.find(({keyForList}) => keyForList === String(accountID));
    // Names the member list as the target and hands it the original backTo, so that the list in
    // turn knows where to return to.
    const goBack = () => Navigation.goBack(routes.list.getRoute(reportID, backTo));

    // The role row needs a real group chat besides the kind 'group', since that kind alone doesn't
    // settle it. A role change still under way shows through the participant's pending field.
    return (
        <PanelPage
            testID={kind === 'room' ? 'RoomMemberDetailsPage' : 'ReportParticipantDetails'}
            title={translate('common.member')}
            isAllowed={!!member}
            onBackButtonPress={goBack}
        >
            {!!member && (
                <ScrollView>
                    <PersonHeading person={member.person} />
                    {canRemove && !member.isDisabledCheckbox && (
                        <View style={[styles.alignItemsCenter, styles.mb5]}>
                            <Button
                                icon={icons.RemoveMembers}
                                text={translate(
                                    kind === 'room' ? 'workspace.people.removeRoomMemberButtonTitle' : 'workspace.people.removeGroupMemberButtonTitle',
                                )}
                                onPress={async () => {
                                    // Waits for the answer and goes back only if askAndRemove
                                    // reports a removal. If the user declines, the page stays as
                                    // it was.
                                    if (await askAndRemove([member])) {
                                        goBack();
                                    }
                                }}
                            />
                        </View>
                    )}
                    {kind === 'group' && isGroupChat(report) && (
                        <SettingRow
                            description={translate('common.role')}
                            title={translate(member.isAdmin ? 'common.admin' : 'common.member')}
                            pendingAction={report.participants?.[accountID]?.pendingFields?.role}
                            route={canChangeRoles && !member.isDisabledCheckbox && ROUTES.REPORT_PARTICIPANTS_ROLE.getRoute(reportID, accountID, backTo)}
                        />
                    )}
                    <MenuItem
                        title={translate('common.profile')}
                        icon={icons.Info}
                        shouldShowRightIcon
                        onPress={() => Navigation.navigate(ROUTES.PROFILE.getRoute(accountID, Navigation.getActiveRoute()))}
                    />
                </ScrollView>
            )}
        </PanelPage>
    );
}

/**
 * Offers admin and member as the two choices for one person. The access conditions are checked
 * again and not left to the details page, because a route can be opened directly.
 */
function MemberRole({report, route}: MemberPageProps) {
    const {translate} = useLocalize();
    const {accountID, backTo} = route.params;
    const {members, canChangeRoles} = useMembers(report);
    // May be undefined. The value below then falls back to MEMBER, which does no harm because
    // isAllowed is false in that case.
    const member = members.find(({keyForList}) => keyForList === String(accountID));
    // The chosen role goes out as a list with a single ID, as the action also serves the bulk
    // change on the members page. Number turns the route's '12' into 12 for it.
    return (
        <SelectionScreen
            testID="ReportParticipantRolePage"
            title={translate('common.role')}
            subtitle={member?.text}
            isAllowed={canChangeRoles && !!member && !member.isDisabledCheckbox}
            choices={[
                {value: ADMIN, label: translate('common.admin')},
                {value: MEMBER, label: translate('common.member')},
            ]}
            value={member?.isAdmin ? ADMIN : MEMBER}
            backTo={ROUTES.REPORT_PARTICIPANTS_DETAILS.getRoute(report.reportID, accountID, backTo)}
            onChoose={(role) => updateGroupChatMemberRoles(report.reportID, [Number(accountID)], role)}
        />
    );
}

/**
 * The wrapped versions are the ones to use for routes, as both inner components need a report from
 * the start.
 */
export const MemberDetailsPage = withChat(MemberDetails);
export const ReportParticipantRolePage = withChat(MemberRole);
