/*
 * Renders the button that starts travel booking, with an error message above it. A press gathers
 * the current account, workspace and travel state, lets getBookTravelStep decide on one next step,
 * and carries that step out. The step may navigate to a page, open the travel site, request
 * access, show a dialog or set an error. Errors reach the message from three places: this
 * component's own state, the useTravelSite hook and the stored travel settings.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Button} from '@/components/kit/buttons/Button';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {usePermissions} from '@/hooks/account/usePermissions';
import {useEnvironment} from '@/hooks/app/useEnvironment';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {cleanupTravelProvisioningSession, requestTravelAccess, setTravelProvisioningNextStep} from '@/libs/actions/Travel';
import {isPaidGroupPolicy} from '@/libs/model/PolicyUtils';
import {isUserValidatedSelector} from '@/libs/model/selectors';
import {Navigation} from '@/libs/Navigation';
import {getCurrentUserEmail} from '@/libs/records/currentUser';
import {getAllPolicies, getPolicy} from '@/libs/records/policies';
import {getLatestErrorMessage} from '@/libs/text/ErrorUtils';
import {ROUTES} from '@/ROUTES';
import {getBookTravelStep} from './bookTravelRules';
import {useTravelSite} from './useTravelSite';

type BookTravelButtonProps = {
    text: string;
    activePolicyID: string | undefined;
    /** Whoever asks for access is told that we have their request. A page that says so itself doesn't need it. */
    shouldShowVerifyAccountModal?: boolean;
};

/** Opens the travel site, or whatever has to be done before somebody can book there. */
export function BookTravelButton({text, activePolicyID, shouldShowVerifyAccountModal = true}: BookTravelButtonProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isBetaEnabled} = usePermissions();
    const {environmentURL} = useEnvironment();
    const [travelSettings] = useKorundWithSnapshot(KORUNDKEYS.NVP_TRAVEL_SETTINGS);
    const {problem, forgetProblem, openSite} = useTravelSite();
    const {showConfirmModal} = useConfirmModal();
    /** HTML. */
    const [error, setError] = useState('');
    // The order sets the priority: an error from the last press hides a problem with opening the
    // site, and that hides the latest error in the stored settings. One message is shown at a
    // time.
    const shownError = error || (problem ? translate(problem) : getLatestErrorMessage(travelSettings));

    // The translation keys are built from the argument, so 'requested' reads
    // travel.requested.title and travel.requested.prompt. A further value needs both keys.
    const tell = (about: 'blocked' | 'requested') =>
        showConfirmModal({
            title: translate(`travel.${about}.title`),
            prompt: translate(`travel.${about}.prompt`),
            confirmText: translate('common.buttonConfirm'),
            shouldShowCancelButton: false,
        });

    // Everything is read at the press: another device may have taken a step meanwhile.
    const press = () => {
        // Messages of the previous press go first. Otherwise an old error would stay on screen
        // next to a step that now succeeds.
        setError('');
        forgetProblem();
        // The rules get plain values and return a description of the step; the side effects happen
        // in the switch below. The active workspace is passed by itself, while hasPaidWorkspace
        // looks through all policies, so it can be true even if the active one is not a paid
        // group. Travel settings come straight from the store here; the copy held by the hook
        // above serves the error text.
        const step = getBookTravelStep({
            policy: getPolicy(activePolicyID),
            hasPaidWorkspace: Object.values(getAllPolicies()).some((policy) => isPaidGroupPolicy(policy)),
            travelSettings: Korund.get(KORUNDKEYS.NVP_TRAVEL_SETTINGS),
            login: getCurrentUserEmail(),
            isValidated: !!isUserValidatedSelector(Korund.get(KORUNDKEYS.ACCOUNT)),
            isBlocked: isBetaEnabled(CONST.BETAS.PREVENT_SPOTNANA_TRAVEL),
            isTravelVerified: isBetaEnabled(CONST.BETAS.IS_TRAVEL_VERIFIED),
            currentRoute: Navigation.getActiveRoute(),
        });
        switch (step.kind) {
            case 'go':
                // Cleaning up comes before the next step is stored. The other way round, the
                // cleanup could take away what this press has just set.
                if (step.isNewAttempt) {
                    cleanupTravelProvisioningSession();
                }
                // A step without a follow-up leaves the stored value as it is.
                if (step.next) {
                    setTravelProvisioningNextStep(step.next);
                }
                // Navigation comes last, so the next step is already stored when the target page
                // opens.
                Navigation.navigate(step.route);
                return;
            case 'openSite':
                openSite(activePolicyID);
                return;
            case 'requestAccess':
                // A recorded request time means access was asked for before, so no second request
                // is sent. The dialog below doesn't depend on this: somebody who presses again is
                // still told that the request is there.
                if (!Korund.get(KORUNDKEYS.NVP_TRAVEL_SETTINGS)?.lastTravelSignupRequestTime) {
                    requestTravelAccess();
                }
                if (shouldShowVerifyAccountModal) {
                    tell('requested');
                }
                return;
            case 'addEmail':
                // The message links to the contact methods page. The environment's URL is put in
                // front of the route because the link needs a full address, and the text is
                // rendered as HTML.
                setError(translate('travel.phoneError', {phoneErrorMethodsRoute: `${environmentURL}/${ROUTES.SETTINGS_CONTACT_METHODS.getRoute()}`}));
                return;
            case 'needsPaidWorkspace':
                setError(translate('travel.termsAndConditions.defaultWorkspaceError'));
                return;
            default:
                // Takes whatever kind is not handled above and shows the blocked dialog, so a kind
                // added to the rules ends up here until it gets its own case.
                tell('blocked');
        }
    };

    return (
        <View style={styles.w100}>
            {/* Below the button it would often lie under the edge of a phone's screen. */}
            <FormHelpMessage shouldRenderMessageAsHTML message={shownError} style={styles.mb3} />
            <Button large success text={text} onPress={press} />
        </View>
    );
}
