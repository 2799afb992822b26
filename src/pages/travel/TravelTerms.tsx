/*
 * Has the user accept the travel terms, asks the server to set the company up and opens the travel
 * site with the token it returns. The outcome can arrive in two ways, as the answer to the request
 * and as a change of the stored provisioning record. Either may close the page, and a shared flag
 * sees to it that this happens once. Two known errors lead elsewhere: to a page about permission,
 * or to a dialog that offers to write to a chat.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {ImageSVG} from '@/components/kit/basics/ImageSVG';
import {RenderHTML} from '@/components/kit/basics/RenderHTML';
import {Text} from '@/components/kit/basics/Text';
import {CheckboxWithLabel} from '@/components/kit/buttons/CheckboxWithLabel';
import {FormAlertWithSubmitButton} from '@/components/kit/forms/FormAlertWithSubmitButton';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {usePolicy} from '@/hooks/workspace/usePolicy';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, useKorund} from '@/korund';
import {buildVoyaroURL} from '@/libs/actions/Link';
import {addComment} from '@/libs/actions/Report';
import {acceptSpotnanaTerms, cleanupTravelProvisioningSession} from '@/libs/actions/Travel';
import {Navigation, type ScreenRoute} from '@/libs/Navigation';
import {getLatestErrorMessage} from '@/libs/text/ErrorUtils';
import {PanelPage} from '@/pages/frames/PanelPage';
import {openWindow} from '@/platform/outsideLinks';
import {ROUTES} from '@/ROUTES';
import type {SCREENS} from '@/SCREENS';
import type {ApiResponse} from '@/types';

const {ERROR_ADDITIONAL_VERIFICATION_REQUIRED, ERROR_PERMISSION_DENIED} = CONST.TRAVEL.PROVISIONING;
const PICTURES = ['PendingTravel'] as const;
const PICTURE_SIZE = 96;

/** The address that signs the person in on the travel site. Fails when the company was not set up there. */
function readSiteAddress({isTestAccount, jsonCode, spotnanaToken}: ApiResponse): string {
    // A success code is not enough, since the address is built from the token. Throwing here
    // rejects the promise in accept, so the page is not left on that road.
    if (jsonCode !== CONST.JSON_CODE.SUCCESS || typeof spotnanaToken !== 'string' || !spotnanaToken) {
        throw new Error('The company was not set up on the travel site.');
    }
    // Only a literal true counts as a test account; a missing flag is passed as false.
    return buildVoyaroURL(spotnanaToken, isTestAccount === true);
}

/** Has somebody accept the travel site's terms, and opens the site when the company has been set up there. */
export function TravelTerms({route}: {route: ScreenRoute<typeof SCREENS.TRAVEL.TCS>}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    const {PendingTravel} = useMemoizedLazyIllustrations(PICTURES);
    const {backTo, domain = CONST.TRAVEL.DEFAULT_DOMAIN, policyID} = route.params;
    const policy = usePolicy(policyID);
    const [provisioning] = useKorund(KORUNDKEYS.TRAVEL_PROVISIONING);
    const [isAccepted, setIsAccepted] = useState(false);
    // A ref changes at once, without waiting for a render, so the second of two outcomes already
    // sees that the page was left.
    const isLeft = useRef(false);
    // A record with an error code shows no message here, as the known codes are handled in
    // followOutcome. Other failures are read from the record by getLatestErrorMessage.
    const message = provisioning?.error ? '' : getLatestErrorMessage(provisioning);

    const askForVerification = async () => {
        const {action} = await showConfirmModal({
            title: translate('travel.verifyCompany.title'),
            prompt: translate('travel.verifyCompany.prompt'),
            confirmText: translate('travel.verifyCompany.confirm'),
            cancelText: translate('common.cancel'),
        });
        // Read after the dialog has been answered, so a report ID that arrived while it was open
        // is used.
        const reportID = Korund.get(KORUNDKEYS.DOVETTA_REPORT_ID);
        // Without a confirmation or a chat to write to, the user stays on the terms.
        if (action !== ModalActions.CONFIRM || !reportID) {
            return;
        }
        const login = Korund.get(KORUNDKEYS.ACCOUNT)?.primaryLogin ?? '';
        addComment(reportID, reportID, [], translate('travel.verifyCompany.dovettaMessage', {domain: Str.extractEmailDomain(login)}), CONST.DEFAULT_TIME_ZONE);
        Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(reportID));
    };
    // Both the stored token and the answer to the request lead here. The flag is set before
    // anything else, so whichever comes second does nothing.
    const leave = () => {
        if (!isLeft.current) {
            isLeft.current = true;
            Navigation.dismissModal();
            cleanupTravelProvisioningSession();
        }
    };
    // As an effect event this sees the latest domain and callbacks without making them
    // dependencies. The effect below therefore runs on mount and when the error or the token
    // changes, not on each tick of the checkbox.
    const followOutcome = useEffectEvent(() => {
        // The two known errors come before the token, so a record that holds one of them as well
        // as a token follows the error. Any other error falls through to the token check.
        if (provisioning?.error === ERROR_PERMISSION_DENIED) {
            // The terms are replaced in the navigation, so that going back does not lead to them
            // again.
            Navigation.navigate(ROUTES.TRAVEL_DOMAIN_PERMISSION_INFO.getRoute(domain), {forceReplace: true});
            cleanupTravelProvisioningSession();
        } else if (provisioning?.error === ERROR_ADDITIONAL_VERIFICATION_REQUIRED) {
            askForVerification();
        } else if (provisioning?.spotnanaToken) {
            leave();
        }
    });
    // biome-ignore lint/correctness/useExhaustiveDependencies: each of these is an outcome
    useEffect(() => followOutcome(), [provisioning?.error, provisioning?.spotnanaToken]);

    // The window is requested during the press itself, with a promise in place of the finished
    // address, because browsers may block a window that is opened after a wait. The same promise
    // then closes this page if it succeeds; if it fails, the page stays open.
    const accept = () => {
        const address = acceptSpotnanaTerms(domain, policyID ?? '').then(readSiteAddress);
        openWindow(address);
        // The record may never have the token: news from the server can overtake the answer that carries it. What went wrong stands on the page.
        address.then(leave, () => {});
    };

    // Nothing is allowed until the policy is found. The button needs the ticked box, and it shows
    // as loading while the record says that a request is under way.
    return (
        <PanelPage testID="TravelTerms" title={translate('travel.header')} backTo={backTo} isAllowed={!!policy} needsConnection>
            <ScrollView contentContainerStyle={[styles.ph5, styles.gap4]}>
                <ImageSVG src={PendingTravel} width={PICTURE_SIZE} height={PICTURE_SIZE} />
                <Text role="heading" aria-level={2} style={styles.textHeadlineH1}>
                    {translate('travel.termsAndConditions.title')}
                </Text>
                <RenderHTML html={translate('travel.termsAndConditions.subtitle')} />
                <View>
                    <CheckboxWithLabel label={translate('travel.termsAndConditions.label')} value={isAccepted} onInputChange={setIsAccepted} />
                </View>
            </ScrollView>
            <FixedFooter>
                <FormAlertWithSubmitButton
                    buttonText={translate('common.continue')}
                    message={message}
                    isDisabled={!isAccepted}
                    isLoading={!!provisioning?.isLoading}
                    onSubmit={accept}
                />
            </FixedFooter>
        </PanelPage>
    );
}
