/*
 * Closes the exit survey and sends the person to the classic app. It reads the answer from the
 * same stored form that the reason page fills in, and chooses its wording by whether there is one.
 * Pressing the button passes the answer on, closes the modal and opens the classic inbox. Without
 * a connection the offline notice takes the place of all this, button included.
 */
import {CONST} from '@/CONST';
import {BulletList} from '@/components/kit/basics/BulletList';
import {Text} from '@/components/kit/basics/Text';
import {ConfirmationPage} from '@/components/kit/layout/ConfirmationPage';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {openVetusLink} from '@/libs/actions/Link';
import {switchToVetus} from '@/libs/actions/User/profile';
import {Navigation, type ScreenRoute} from '@/libs/Navigation';
import {PanelPage} from '@/pages/frames/PanelPage';
import type {SCREENS} from '@/SCREENS';
import {ExitSurveyFormInputIDs as INPUT_IDS} from '@/types/form';
import {ExitSurveyOffline} from './ExitSurveyOffline';

/**
 * A constant list, so the illustration hook gets the same array on each render.
 */
const PICTURES = ['MushroomTopHat'] as const;

/** The last page before the classic app: what one will miss there. */
export function ExitSurveyConfirmPage({route}: {route: ScreenRoute<typeof SCREENS.SETTINGS.EXIT_SURVEY.CONFIRM>}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const {MushroomTopHat} = useMemoizedLazyIllustrations(PICTURES);
    const [form] = useKorund(KORUNDKEYS.FORMS.EXIT_SURVEY_RESPONSE_FORM);
    const response = form?.[INPUT_IDS.RESPONSE];
    // The answer is handed over first, then the modal is dismissed, and the link opens last. Only
    // the link is awaited, so the first two calls must not be relied on to have finished any work
    // they do in the background.
    const leave = async () => {
        switchToVetus(response);
        Navigation.dismissModal();
        await openVetusLink(CONST.VETUS_URLS.INBOX);
    };
    // The network state is read on each render, so losing the connection while the page is open
    // removes the button, and getting it back restores it.
    return (
        <PanelPage testID="ExitSurveyConfirmPage" title={translate('exitSurvey.header')} backTo={route.params?.backTo}>
            {isOffline ? (
                <ExitSurveyOffline />
            ) : (
                <ConfirmationPage
                    illustration={MushroomTopHat}
                    heading={translate(response ? 'exitSurvey.thankYou' : 'exitSurvey.quickTip')}
                    description={
                        <>
                            <Text style={styles.textAlignCenter}>{translate(response ? 'exitSurvey.thankYouSubtitle' : 'exitSurvey.quickTipSubTitle')}</Text>
                            <BulletList
                                header={<Text style={[styles.textStrong, styles.pt5, styles.pb2]}>{translate('exitSurvey.bookACallTextTop')}</Text>}
                                items={Object.values(CONST.EXIT_SURVEY.BENEFIT).map((benefit) => translate(`exitSurvey.benefits.${benefit}`))}
                            />
                        </>
                    }
                    shouldShowButton
                    buttonText={translate('exitSurvey.takeMeToLedgerraClassic')}
                    onButtonPress={leave}
                />
            )}
        </PanelPage>
    );
}
