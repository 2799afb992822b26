/*
 * Lets the user pick people to add to their new workspace and then completes onboarding with that
 * workspace's IDs. The search hook feeds the list and holds the selection, and both footers,
 * invite and skip, end in the same finish step. The workspace is looked up when that step runs
 * rather than when the page renders, so one that has become unusable meanwhile leads back instead
 * of on.
 */
import {CONST} from '@/CONST';
import {SectionListInviteMemberListItem, SelectionListWithSections} from '@/components/kit/lists/SelectionList';
import {useSearchSelector} from '@/hooks/chat/useSearchSelector';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {finishOnboarding} from '@/libs/actions/OnboardingFlow/leave';
import {addMembersToWorkspace} from '@/libs/actions/Policy/people/invite';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {OnboardingButtons, OnboardingPage} from './OnboardingPage';
import {findOwnWorkspace, readOwnNames} from './onwards';

/** After a restart other steps lie beneath this one than before. */
function goBack(): void {
    // Read from the store at the moment of the press, so the target rests on the stored answer and
    // not on the navigation history. A missing purpose counts as not being PERSONAL_SPEND and
    // leads to the workspace step.
    const isFromOffer = Korund.get(KORUNDKEYS.ONBOARDING_PURPOSE_SELECTED) === CONST.ONBOARDING_CHOICES.PERSONAL_SPEND;
    Navigation.goBack((isFromOffer ? ROUTES.ONBOARDING_WORKSPACE_CONFIRMATION : ROUTES.ONBOARDING_WORKSPACE).getRoute(), {compareParams: false});
}

/** Who else belongs to the new workspace. */
export function OnboardingWorkspaceInvite() {
    const {translate} = useLocalize();
    const {listProps, selectedOptions, setSearchTerm} = useSearchSelector({
        selectionMode: CONST.SEARCH_SELECTOR.SELECTION_MODE_MULTI,
        includeRecentReports: false,
        excludeLogins: CONST.LEDGERRA_EMAILS_OBJECT,
    });

    const finish = () => {
        const workspace = findOwnWorkspace();
        if (!workspace) {
            // It was refused, or deleted on another device.
            goBack();
            return;
        }
        // An option without a login or account ID is dropped, since the map needs both. Of three
        // selected options with one lacking an account ID, two invitees remain; a repeated login
        // keeps its last account ID.
        const invitees = Object.fromEntries(selectedOptions.flatMap(({login, accountID}) => (login && accountID ? [[login, accountID]] : [])));
        // Skipping arrives here with an empty map, so no invitation is sent and onboarding still
        // finishes below.
        if (Object.keys(invitees).length > 0) {
            addMembersToWorkspace(invitees, '', workspace.id, CONST.POLICY.ROLE.USER);
        }
        finishOnboarding({
            ...readOwnNames(),
            engagementChoice: CONST.ONBOARDING_CHOICES.TRACK_WORKSPACE,
            policyID: workspace.id,
            adminsChatReportID: workspace.chatReportIDAdmins?.toString(),
        });
    };

    const count = selectedOptions.length;
    return (
        <OnboardingPage
            testID="OnboardingWorkspaceInvite"
            title={translate('onboarding.invite.title')}
            text={translate('onboarding.invite.text')}
            onBackButtonPress={goBack}
        >
            <SelectionListWithSections
                {...listProps}
                ListItem={SectionListInviteMemberListItem}
                onSelectRow={(option) => {
                    listProps.onSelectRow(option);
                    // Clearing the text after each choice brings back the unfiltered list for the
                    // next person.
                    setSearchTerm('');
                }}
            />
            {count > 0 ? (
                <OnboardingButtons continueText={translate('onboarding.invite.invite', {count})} onContinue={finish} />
            ) : (
                <OnboardingButtons onSkip={finish} />
            )}
        </OnboardingPage>
    );
}
