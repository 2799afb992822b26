import {useEffect, useState} from 'react';
import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {DelegateNoAccessWrapper} from '@/components/account/DelegateNoAccessWrapper';
import {ConfirmationPage} from '@/components/kit/layout/ConfirmationPage';
import {LoadingPage} from '@/components/kit/layout/LoadingPage';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {setPersonalDetailsAndRevealLedgerraCard, updatePersonalDetailsAndShipLedgerraCards} from '@/libs/actions/Card/cardHolder';
import {resetValidateActionCodeSent} from '@/libs/actions/User';
import {openPersonalDetails} from '@/libs/actions/User/profile';
import {isCardPendingIssue, listCards} from '@/libs/model/CardUtils';
import {Navigation} from '@/libs/Navigation';
import {PanelPage} from '@/pages/frames/PanelPage';
import {StepsPage} from '@/pages/frames/StepsPage';
import {ROUTES} from '@/ROUTES';
import type {CardList, Maybe} from '@/types';
import {CardCodePage} from '../CardCodePage';
import type {OwnCardRoute} from '../useOwnCard';
import {useRevealCard} from '../useRevealCard';
import {AddressStep, Confirmation, DateOfBirth, LegalName, PhoneNumberStep} from './steps';
import {getInitialSubstep, getSubstepValues} from './values';

const STEPS = [LegalName, DateOfBirth, AddressStep, PhoneNumberStep, Confirmation] as const;
const STEP_NAMES = STEPS.map((_step, index) => String(index + 1));
const DENIED = [CONST.DELEGATE.DENIED_ACCESS_VARIANTS.DELEGATE];
const {PERSONAL_DETAILS_FORM, PERSONAL_DETAILS_FORM_DRAFT} = KORUNDKEYS.FORMS;

/** What is known and typed about the holder of a card. */
function useHolderValues() {
    const [details, {status}] = useKorundWithSnapshot(KORUNDKEYS.PRIVATE_PERSONAL_DETAILS);
    const [draft, {status: draftStatus}] = useKorundWithSnapshot(PERSONAL_DETAILS_FORM_DRAFT);
    const [countryCode = CONST.DEFAULT_COUNTRY_CODE] = useKorundWithSnapshot(KORUNDKEYS.COUNTRY_CODE);
    const [isLoadingApp = true] = useKorundWithSnapshot(KORUNDKEYS.IS_LOADING_APP);
    const isLoading = status !== 'loaded' || draftStatus !== 'loaded' || (!details && isLoadingApp);
    return {values: getSubstepValues(details, draft), countryCode, isLoading};
}

type ContentProps = {headerTitle: string; onComplete: () => void; onLeave?: () => void};

function Questions({headerTitle, onComplete, onLeave, values}: ContentProps & {values: ReturnType<typeof getSubstepValues>}) {
    const [startFrom] = useState(() => getInitialSubstep(values));
    return (
        <StepsPage
            testID="MissingPersonalDetails"
            title={headerTitle}
            formID={PERSONAL_DETAILS_FORM}
            stepNames={STEP_NAMES}
            steps={STEPS}
            stepProps={{personalDetailsValues: values}}
            startFrom={startFrom}
            onFinish={onComplete}
            onLeave={onLeave}
        />
    );
}

/** Asks for what is missing about the holder of a card, beginning with the first open question. */
function MissingPersonalDetailsContent(props: ContentProps) {
    const {values, isLoading} = useHolderValues();
    useEffect(() => openPersonalDetails(), []);
    return (
        <DelegateNoAccessWrapper accessDeniedVariants={DENIED}>
            {isLoading ? <LoadingPage title={props.headerTitle} /> : <Questions {...props} values={values} />}
        </DelegateNoAccessWrapper>
    );
}

/** Before the cards of somebody can be sent. */
export function MissingPersonalDetails() {
    const {translate} = useLocalize();
    return (
        <MissingPersonalDetailsContent
            headerTitle={translate('cardHolderPage.title')}
            onComplete={() => {
                resetValidateActionCodeSent();
                Korund.set(PERSONAL_DETAILS_FORM, null);
                Navigation.navigate(ROUTES.MISSING_PERSONAL_DETAILS_CONFIRM_MAGIC_CODE);
            }}
        />
    );
}

/** Before a virtual card can be shown. */
export function LedgerraCardMissingDetailsPage({route}: OwnCardRoute) {
    const {translate} = useLocalize();
    const cardID = route.params.cardID ?? '';
    return (
        <MissingPersonalDetailsContent
            headerTitle={translate('cardPage.cardDetails.revealDetails')}
            onComplete={() => {
                resetValidateActionCodeSent();
                Navigation.navigate(ROUTES.SETTINGS_WALLET_CARD_MISSING_DETAILS_CONFIRM_MAGIC_CODE.getRoute(cardID));
            }}
        />
    );
}

/** Whether no card waits for its holder's address. */
export const areAllCardsShippedSelector = (cards: Maybe<CardList>): boolean => !listCards(cards).some(isCardPendingIssue);

/** Has the cards sent. It says so only when none of them waits any more. */
export function MissingPersonalDetailsMagicCodePage() {
    const {translate} = useLocalize();
    const {countryCode, values} = useHolderValues();
    const [form] = useKorundWithSnapshot(PERSONAL_DETAILS_FORM);
    const [areAllShipped] = useKorundWithSnapshot(KORUNDKEYS.CARD_LIST, {selector: areAllCardsShippedSelector});
    const leave = () => Navigation.dismissModal();
    // Nothing is said before there was an answer.
    if (areAllShipped && form?.isLoading === false && isEmptyObject(form.errors)) {
        return (
            <PanelPage testID="CardsShipped" title={translate('cardHolderPage.title')} onBackButtonPress={leave}>
                <ConfirmationPage
                    heading={translate('cardHolderPage.shipped.title')}
                    description={translate('cardHolderPage.shipped.text')}
                    shouldShowButton
                    buttonText={translate('cardHolderPage.shipped.button')}
                    onButtonPress={leave}
                />
            </PanelPage>
        );
    }
    return (
        <CardCodePage
            textKey="cardHolderPage.enterMagicCode"
            validateCodeActionErrorField="personalDetails"
            validateError={form?.errors}
            isLoading={!!form?.isLoading}
            backTo={ROUTES.MISSING_PERSONAL_DETAILS}
            handleSubmitForm={(validateCode) => updatePersonalDetailsAndShipLedgerraCards(values, validateCode, countryCode)}
            clearError={() => Korund.merge(PERSONAL_DETAILS_FORM, {errors: null})}
        />
    );
}

export function LedgerraCardMissingDetailsMagicCodePage({route}: OwnCardRoute) {
    const {cardID} = route.params;
    const {countryCode, values} = useHolderValues();
    const {reveal, ...state} = useRevealCard(cardID, ROUTES.SETTINGS_WALLET_DOMAIN_CARD.getRoute(cardID));
    return (
        <CardCodePage
            {...state}
            textKey="cardHolderPage.enterMagicCode"
            validateCodeActionErrorField="revealLedgerraCardDetails"
            backTo={ROUTES.SETTINGS_WALLET_CARD_MISSING_DETAILS.getRoute(cardID)}
            handleSubmitForm={(validateCode) =>
                void reveal(() => setPersonalDetailsAndRevealLedgerraCard(values, validateCode, countryCode, Number.parseInt(cardID, 10)))
            }
        />
    );
}
