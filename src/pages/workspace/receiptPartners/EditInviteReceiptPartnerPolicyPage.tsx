/*
 * Shows how far the members of a workspace have come with Uber, in three tabs that filter the same
 * list by status. A tab builds its rows from the policy, narrows them by the search text and puts
 * a control on the right: a badge for a settled status, a button where an invitation can be sent.
 * Pressing the button calls the action for one login, and the row follows once the policy that is
 * passed down changes.
 */
import {CONST} from '@/CONST';
import {tokenizedSearch} from '@/common/tokenizedSearch';
import {Badge} from '@/components/kit/basics/Badge';
import {BlockingView} from '@/components/kit/layout/BlockingViews';
import {KorundTabNavigator, TabScreenWithFocusTrapWrapper, TopTab} from '@/components/kit/layout/KorundTabNavigator';
import {TabSelector} from '@/components/kit/layout/TabSelector';
import {SelectionList, UserListItem} from '@/components/kit/lists/SelectionList';
import {PressableWithDelayToggle} from '@/components/kit/wrappers/Pressable';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useDebouncedState} from '@/hooks/react/useDebouncedState';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {Korund} from '@/korund';
import {inviteWorkspaceEmployeesToUber} from '@/libs/actions/Policy/rules';
import {inUber} from '@/libs/actions/settings';
import {PanelPage} from '@/pages/frames/PanelPage';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import {LedgerraIcons, StyleVariables} from '@/styles';
import type {Policy} from '@/types';
import {isInTab, listPartnerMembers, type PartnerMember, type PartnerTab} from './partnerMembers';

const {ALL, LINKED, NAVIGATOR_ID, OUTSTANDING} = CONST.TAB.RECEIPT_PARTNERS;
const {UBER_EMPLOYEE_STATUS} = CONST.POLICY.RECEIPT_PARTNERS;
/**
 * The order here is the order of the tabs on the screen.
 */
const TABS: readonly PartnerTab[] = [ALL, LINKED, OUTSTANDING];
/**
 * Kept outside the component so that the hook gets the same array in every render.
 */
const PICTURES = ['EmptyShelf'] as const;
const PICTURE_SIZE = 120;

/** The state of somebody, or the button that invites them. */
function PartnerStatusControl({policyID, login, status}: {policyID: string; login: string; status: PartnerMember['status']}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Somebody who was removed counts as new and can be invited again.
    const isNew = status === UBER_EMPLOYEE_STATUS.NONE || status === UBER_EMPLOYEE_STATUS.DELETED;
    // What is left after these exclusions gets a badge, green only for a linked member. Created
    // and invited members fall through to the button, as their invitation can be sent again.
    if (!isNew && status !== UBER_EMPLOYEE_STATUS.CREATED && status !== UBER_EMPLOYEE_STATUS.INVITED) {
        return <Badge text={translate(`workspace.receiptPartners.uber.status.${status}`)} success={status === UBER_EMPLOYEE_STATUS.LINKED} />;
    }
    // Also the text that a new member's button takes after the press: it goes from invite to
    // resend at once, without waiting for the status to change.
    const resend = translate('workspace.receiptPartners.uber.status.resend');
    return (
        <PressableWithDelayToggle
            text={isNew ? translate('workspace.receiptPartners.uber.status.invite') : resend}
            textChecked={resend}
            iconChecked={LedgerraIcons.Checkmark}
            tooltipText=""
            tooltipTextChecked=""
            inline={false}
            styles={[styles.button, styles.buttonSmall, styles.ml3, {minWidth: StyleVariables.uberEmployeeInviteButtonWidth}, isNew && styles.buttonSuccess]}
            textStyles={[styles.buttonSmallText, isNew && styles.buttonSuccessText]}
            onPress={() => inviteWorkspaceEmployeesToUber(policyID, [login])}
        />
    );
}

/**
 * Each tab has its own instance and so its own search text, and typing in one doesn't filter the
 * others.
 */
function MemberTab({policy, tab}: {policy: Policy; tab: PartnerTab}) {
    const {translate, formatPhoneNumber, localeCompare} = useLocalize();
    const {isOffline} = useNetwork();
    const {EmptyShelf} = useMemoizedLazyIllustrations(PICTURES);
    // The first value follows every key and belongs in the field, the second lags behind and
    // drives the search. Filtering by the first would search on each key, and showing the second
    // would make the typing seem slow.
    const [searchText, searchValue, setSearchText] = useDebouncedState('');
    const {id} = policy;
    // The status filter is part of the computation, so the tab has to be among the dependencies
    // along with what the list is built from.
    const members = useComputed(
        () => listPartnerMembers(policy, isOffline, {formatPhoneNumber, localeCompare}).filter(({status}) => isInTab(status, tab)),
        [policy, isOffline, formatPhoneNumber, localeCompare, tab],
    );
    // Trimmed before the test, so that a search of spaces shows everybody instead of looking for
    // nothing.
    const term = searchValue.trim().toLowerCase();
    const found = term ? tokenizedSearch(members, term, ({text, alternateText}) => [text, alternateText]) : members;
    // Asks for members and not for found: a search without a hit must keep the list with its
    // field, or the text could no longer be cleared. It stands below the hooks because React needs
    // them to run in the same order in every render.
    if (members.length === 0) {
        return (
            <BlockingView
                icon={EmptyShelf}
                iconWidth={PICTURE_SIZE}
                iconHeight={PICTURE_SIZE}
                title={translate('workspace.receiptPartners.uber.emptyTab.title')}
                subtitle={translate('workspace.receiptPartners.uber.emptyTab.subtitle')}
            />
        );
    }
    // The rows themselves do nothing, only the control on the right acts, hence isInteractive
    // false and the empty onSelectRow. The search field appears from STANDARD_LIST_ITEM_LIMIT
    // members on, counted before the search, so it doesn't vanish while somebody types and fewer
    // rows match. Dismissing an error clears it under the login of that row in the store, which is
    // also the key by which employees are kept.
    return (
        <SelectionList
            data={found.map((member) => ({
                ...member,
                isInteractive: false,
                rightElement: <PartnerStatusControl policyID={id} login={member.login} status={member.status} />,
            }))}
            ListItem={UserListItem}
            hasControlsInRows
            onSelectRow={() => {}}
            onDismissError={({login}) => Korund.update(inUber(id)({employees: {[login]: {errors: null}}}))}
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
            addBottomSafeAreaPadding
        />
    );
}

/** How far everybody has come with the partner. */
function EditInvites({policy}: WorkspacePageProps) {
    const {translate} = useLocalize();
    // The tab's name is both the key of its screen and the filter given to MemberTab, so the
    // values in TABS must be ones that isInTab knows.
    return (
        <PanelPage
            testID="EditInviteReceiptPartnerPolicyPage"
            title={translate('workspace.receiptPartners.uber.invitations')}
            backTo={ROUTES.WORKSPACE_RECEIPT_PARTNERS.getRoute(policy.id)}
        >
            <KorundTabNavigator id={NAVIGATOR_ID} defaultSelectedTab={ALL} tabBar={TabSelector} lazyLoadEnabled>
                {TABS.map((tab) => (
                    <TopTab.Screen key={tab} name={tab}>
                        {() => (
                            <TabScreenWithFocusTrapWrapper>
                                <MemberTab policy={policy} tab={tab} />
                            </TabScreenWithFocusTrapWrapper>
                        )}
                    </TopTab.Screen>
                ))}
            </KorundTabNavigator>
        </PanelPage>
    );
}

export const EditInviteReceiptPartnerPolicyPage = withWorkspace(EditInvites, {feature: CONST.POLICY.MORE_FEATURES.ARE_RECEIPT_PARTNERS_ENABLED});
