/*
 * Lists workspaces that the user could join and lets them join one, ask for access or skip to the
 * questions. On mount the page requests the accessible policies, then renders from stored state:
 * the joinable policies and the loading flag of the search. Pressing a row's button passes its
 * policy to the join step, which either joins or sends a request and then finishes onboarding in
 * both cases. Skipping does not finish onboarding but moves on to the first open question.
 */
import {useEffect} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Avatar} from '@/components/kit/avatars/Avatar';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {setOnboardingPolicyID} from '@/libs/actions/OnboardingFlow/answers';
import {finishOnboarding} from '@/libs/actions/OnboardingFlow/leave';
import {getAccessiblePolicies} from '@/libs/actions/Policy/openWorkspace';
import {askToJoinPolicy, joinAccessiblePolicy} from '@/libs/actions/Policy/people/joining';
import {getDefaultWorkspaceAvatar} from '@/libs/model/UserAvatarUtils';
import type {JoinablePolicy} from '@/types';
import {OnboardingButtons, OnboardingPage} from './OnboardingPage';
import {findWorkLogin} from './OnboardingPrivateDomain';
import {goToQuestions, type OnboardingStepProps, readOwnNames} from './onwards';

/**
 * Takes one of two ways in, chosen by the workspace's own setting, and then finishes onboarding
 * without waiting for a result from either call.
 */
function join({policyID, automaticJoiningEnabled}: JoinablePolicy): void {
    if (automaticJoiningEnabled) {
        joinAccessiblePolicy(policyID);
    } else {
        askToJoinPolicy(policyID);
    }
    // The joined ID is passed on just for an immediate join. With automatic joining off,
    // joinedPolicyID is undefined, because a request alone does not make the user a member.
    finishOnboarding({
        ...readOwnNames(),
        engagementChoice: CONST.ONBOARDING_CHOICES.LOOKING_AROUND,
        // The test drive is for those who have to wait.
        joinedPolicyID: automaticJoiningEnabled ? policyID : undefined,
    });
    // Unlike joinedPolicyID above, this receives the ID in both cases, so a workspace that was
    // merely asked for is recorded too.
    setOnboardingPolicyID(policyID);
}

/**
 * One workspace with its avatar, owner, member count and button. A pending request disables the
 * button, which keeps the user from asking twice.
 */
function WorkspaceRow({workspace}: {workspace: JoinablePolicy}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {policyID, policyName, policyOwner, employeeCount, automaticJoiningEnabled, hasPendingAccess} = workspace;
    // What the button would do if no request were pending; it follows the same flag as the branch
    // in join, so the label and the action must change together.
    const buttonKey = automaticJoiningEnabled ? 'joinNow' : 'askToJoin';
    // A pending request wins over the joining mode. With automatic joining off and access pending,
    // the key becomes workspace.workspaceList.requested instead of askToJoin.
    const buttonText = translate(`workspace.workspaceList.${hasPendingAccess ? 'requested' : buttonKey}`);
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3, styles.pv3]}>
            <Avatar type={CONST.ICON_TYPE_WORKSPACE} source={getDefaultWorkspaceAvatar(policyName)} name={policyName} avatarID={policyID} />
            <View style={styles.flex1}>
                <Text numberOfLines={2} style={styles.textStrong}>
                    {policyName}
                </Text>
                <Text numberOfLines={2} style={styles.textLabelSupporting}>
                    {translate('onboarding.joinWorkspaces.members', {owner: policyOwner, count: employeeCount})}
                </Text>
            </View>
            <Button
                success={!hasPendingAccess}
                isDisabled={hasPendingAccess}
                text={buttonText}
                accessibilityLabel={`${buttonText}, ${policyName}`}
                onPress={() => join(workspace)}
            />
        </View>
    );
}

/** Workspaces of colleagues. */
export function OnboardingWorkspaces({route}: OnboardingStepProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [joinable] = useKorund(KORUNDKEYS.JOINABLE_POLICIES);
    // The loading indicator needs both an empty list and a running search, so workspaces that are
    // already stored stay visible during a new search. Once loading ends with an empty list, the
    // text about nothing being found takes its place.
    const [search] = useKorund(KORUNDKEYS.VALIDATE_USER_AND_GET_ACCESSIBLE_POLICIES);
    const [loginList] = useKorund(KORUNDKEYS.LOGIN_LIST);
    const [session] = useKorund(KORUNDKEYS.SESSION);
    // The domain is used just for the introductory text; it does not filter the rows.
    const {domain} = findWorkLogin(loginList, session?.email);
    // A list that has not arrived yet is treated like an empty one, which lets the search state
    // decide between indicator and message.
    const workspaces = Object.values(joinable ?? {});
    // The empty dependency list requests the policies once per mount and not again on each render.
    useEffect(() => getAccessiblePolicies(), []);

    return (
        <OnboardingPage
            testID="OnboardingWorkspaces"
            title={translate('onboarding.joinWorkspaces.title')}
            text={translate('onboarding.joinWorkspaces.text', {domain})}
        >
            {workspaces.length === 0 && search?.loading ? (
                <View style={styles.flex1}>
                    <FullScreenLoadingIndicator />
                </View>
            ) : (
                <ScrollView contentContainerStyle={styles.ph5}>
                    {workspaces.length === 0 && <Text style={styles.textSupporting}>{translate('onboarding.joinWorkspaces.nothingFound')}</Text>}
                    {workspaces.map((workspace) => (
                        <WorkspaceRow key={workspace.policyID} workspace={workspace} />
                    ))}
                </ScrollView>
            )}
            <OnboardingButtons onSkip={() => goToQuestions(route.params?.backTo)} />
        </OnboardingPage>
    );
}
