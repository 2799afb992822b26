/*
 * Shows the travel page of a workspace at the step it has reached: an invitation to start, a
 * notice that a request is under review, or the managing of trips. The step is worked out from the
 * workspace, the travel settings, a beta, the policies and the login, and renderStep picks the
 * view for it. Travel itself leaves this module only inside withWorkspace, which is told the
 * feature that the page belongs to.
 */
import {CONST} from '@/CONST';
import {Button} from '@/components/kit/buttons/Button';
import {FeatureList} from '@/components/kit/layout/FeatureList';
import {BookTravelButton} from '@/components/travel';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {usePermissions} from '@/hooks/account/usePermissions';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {getTravelStep} from '@/libs/model/PolicyUtils';
import {getAllPolicies} from '@/libs/records/policies';
import {WorkspacePageWithSections} from '@/pages/frames/WorkspacePageWithSections';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ManageTrips} from './ManageTrips';

const {BOOK_OR_MANAGE_YOUR_TRIP, REVIEWING_REQUEST} = CONST.TRAVEL.STEPS;
const PICTURES = ['PendingTravel'] as const;

/**
 * FeatureList serves only as a frame for picture, title and button here, hence the empty
 * menuItems. The workspace's own ID goes to the button, so that booking starts for the workspace
 * on this page.
 */
function GetStartedTravel({policyID}: {policyID: string}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {PendingTravel} = useMemoizedLazyIllustrations(PICTURES);
    return (
        <FeatureList
            menuItems={[]}
            illustration={PendingTravel}
            title={translate('workspace.moreFeatures.travel.getStarted.title')}
            subtitle={translate('workspace.moreFeatures.travel.getStarted.subtitle')}
            titleStyles={styles.textHeadlineH1}
            footer={
                <BookTravelButton
                    text={translate('workspace.moreFeatures.travel.getStarted.ctaText')}
                    activePolicyID={policyID}
                    shouldShowVerifyAccountModal={false}
                />
            }
        />
    );
}

/**
 * Keeps the layout of GetStartedTravel, so the page changes little when a request has been sent.
 * The button is disabled and has no handler: there is nothing to do but wait.
 */
function ReviewingRequest() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {PendingTravel} = useMemoizedLazyIllustrations(PICTURES);
    return (
        <FeatureList
            menuItems={[]}
            illustration={PendingTravel}
            title={translate('workspace.moreFeatures.travel.reviewingRequest.title')}
            subtitle={translate('workspace.moreFeatures.travel.reviewingRequest.subtitle')}
            titleStyles={styles.textHeadlineH1}
            footer={<Button large isDisabled text={translate('workspace.moreFeatures.travel.reviewingRequest.ctaText')} style={styles.w100} />}
        />
    );
}

/** How far a workspace has come with travel. */
function Travel({policy}: WorkspacePageProps) {
    const {translate} = useLocalize();
    const {login} = useCurrentUserPersonalDetails();
    const {isBetaEnabled} = usePermissions();
    const {PendingTravel} = useMemoizedLazyIllustrations(PICTURES);
    const [travelSettings] = useKorund(KORUNDKEYS.NVP_TRAVEL_SETTINGS);
    // Nobody has to review those who can set up travel themselves.
    const shouldStayAtStart = isBetaEnabled(CONST.BETAS.IS_TRAVEL_VERIFIED);
    // The step is derived and not stored, so the page moves on when the settings change. In the
    // tests, adding a lastTravelSignupRequestTime of 1 is enough to turn the invitation into the
    // notice "Request sent".
    const step = useComputed(
        () => getTravelStep(policy, travelSettings, shouldStayAtStart, getAllPolicies(), login),
        [policy, travelSettings, shouldStayAtStart, login],
    );
    const renderStep = () => {
        if (step === BOOK_OR_MANAGE_YOUR_TRIP) {
            return <ManageTrips policyID={policy.id} />;
        }
        // Whatever step isn't named here ends at the invitation. A step added to the constants
        // later would show that too, until it gets a branch of its own.
        return step === REVIEWING_REQUEST ? <ReviewingRequest /> : <GetStartedTravel policyID={policy.id} />;
    };
    return (
        <WorkspacePageWithSections
            testID="WorkspaceTravelPage"
            policyID={policy.id}
            title={translate('workspace.moreFeatures.travel.title')}
            icon={PendingTravel}
            shouldSkipBankAccount
        >
            {renderStep()}
        </WorkspacePageWithSections>
    );
}

/**
 * Wrapped once, when the module loads. Doing it during a render would make a new component type
 * each time, and React would throw away the state of the page.
 */
export const WorkspaceTravelPage = withWorkspace(Travel, {feature: CONST.POLICY.MORE_FEATURES.IS_TRAVEL_ENABLED});
