import {useEffect, useEffectEvent, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {DelegateNoAccessWrapper} from '@/components/account/DelegateNoAccessWrapper';
import {Text} from '@/components/kit/basics/Text';
import {FormAlertWithSubmitButton} from '@/components/kit/forms/FormAlertWithSubmitButton';
import {ConfirmationPage} from '@/components/kit/layout/ConfirmationPage';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {clearCardListErrors, clearReportVirtualCardFraudForm, reportVirtualLedgerraCardFraud} from '@/libs/actions/Card/ownCards';
import {clearValidateCodeActionError, resetValidateActionCodeSent} from '@/libs/actions/User';
import {isCardActive, isLedgerraCard, listCards} from '@/libs/model/CardUtils';
import {Navigation} from '@/libs/Navigation';
import {getLatestErrorFieldForAnyField, getLatestErrorMessageField} from '@/libs/text/ErrorUtils';
import {PanelPage} from '@/pages/frames/PanelPage';
import {ROUTES} from '@/ROUTES';
import {SCREENS} from '@/SCREENS';
import type {CardList, Maybe} from '@/types';
import {CardCodePage} from '../CardCodePage';
import {type OwnCardRoute, useOwnCard} from '../useOwnCard';

const DENIED = [CONST.DELEGATE.DENIED_ACCESS_VARIANTS.DELEGATE];
/** Where the errors of the report stand among those of codes. */
const ERROR_FIELD = 'reportVirtualCard';
const {REPORT_VIRTUAL_CARD_FRAUD} = KORUNDKEYS.FORMS;

/** What happens when a card is reported, before it does. */
export function ReportVirtualCardFraudPage({route}: OwnCardRoute) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {cardID} = route.params;
    const {card, isLoading} = useOwnCard(cardID);
    const isInChat = route.name === SCREENS.DOMAIN_CARD.DOMAIN_CARD_REPORT_FRAUD;
    // Nothing of an earlier report counts for this one.
    useEffect(() => clearReportVirtualCardFraudForm(), []);
    return (
        <DelegateNoAccessWrapper accessDeniedVariants={DENIED}>
            <PanelPage
                testID="ReportVirtualCardFraudPage"
                title={translate('reportFraudPage.title')}
                subtitle={card?.nameValuePairs?.cardTitle}
                isAllowed={!!card || isLoading}
                needsConnection
                backTo={(isInChat ? ROUTES.SETTINGS_DOMAIN_CARD_DETAIL : ROUTES.SETTINGS_WALLET_DOMAIN_CARD).getRoute(cardID)}
            >
                <View style={[styles.flex1, styles.justifyContentBetween, styles.ph5, styles.pb5]}>
                    <Text style={styles.textSupportingNormal}>{translate('reportFraudPage.text')}</Text>
                    <FormAlertWithSubmitButton
                        isSubmitActionDangerous
                        buttonText={translate('reportFraudPage.button')}
                        onSubmit={() => {
                            resetValidateActionCodeSent();
                            Navigation.navigate(ROUTES.SETTINGS_REPORT_FRAUD_VERIFY_ACCOUNT.getRoute(cardID));
                        }}
                    />
                </View>
            </PanelPage>
        </DelegateNoAccessWrapper>
    );
}

/** The card that has come in place of a reported one: numbers rise. */
export function findReplacement(cards: Maybe<CardList>, reportedID: number): number | undefined {
    const newest = Math.max(
        0,
        ...listCards(cards)
            .filter((card) => isLedgerraCard(card) && isCardActive(card))
            .map(({cardID}) => cardID),
    );
    return newest > reportedID ? newest : undefined;
}

/**
 * Reports a card. It goes on only when the server has put another card in its place, also after a reload: whoever believes that a stolen card
 * is off doesn't look again.
 */
export function ReportVirtualCardFraudVerifyAccountPage({route}: OwnCardRoute) {
    const cardID = route.params.cardID ?? '';
    const {card, cards, isLoading: isLoadingCards} = useOwnCard(cardID);
    const isFocused = useIsScreenFocused();
    const [form] = useKorundWithSnapshot(REPORT_VIRTUAL_CARD_FRAUD);
    const [actionCode] = useKorundWithSnapshot(KORUNDKEYS.VALIDATE_ACTION_CODE);
    const errors = {
        ...getLatestErrorMessageField(form),
        ...getLatestErrorFieldForAnyField(card),
        ...getLatestErrorFieldForAnyField(actionCode),
    };
    const wasReported = form?.cardID === Number(cardID) && !form.isLoading && isEmptyObject(errors);
    const replacementID = wasReported && !card && !isLoadingCards ? findReplacement(cards, Number(cardID)) : undefined;

    const [isFinished, setIsFinished] = useState(false);
    const finish = useEffectEvent((newCardID: number) => {
        setIsFinished(true);
        clearReportVirtualCardFraudForm();
        // The page of a card that is no more.
        Navigation.removeScreenFromNavigationState(SCREENS.SETTINGS.WALLET.DOMAIN_CARD);
        Navigation.goBack(ROUTES.SETTINGS_REPORT_FRAUD_CONFIRMATION.getRoute(newCardID));
    });
    useEffect(() => {
        if (replacementID && isFocused) {
            finish(replacementID);
        }
    }, [replacementID, isFocused]);
    if (replacementID || isFinished) {
        return <FullScreenLoadingIndicator />;
    }
    return (
        <CardCodePage
            textKey="reportFraudPage.enterMagicCode"
            isGone={!card && !isLoadingCards && form?.cardID !== Number(cardID)}
            validateCodeActionErrorField={ERROR_FIELD}
            validateError={isEmptyObject(errors) ? undefined : errors}
            isLoading={!!form?.isLoading}
            backTo={ROUTES.SETTINGS_REPORT_FRAUD.getRoute(cardID)}
            handleSubmitForm={(validateCode) => card && reportVirtualLedgerraCardFraud(card, validateCode)}
            clearError={() => {
                clearReportVirtualCardFraudForm();
                clearValidateCodeActionError(ERROR_FIELD);
                if (card) {
                    clearCardListErrors(card.cardID);
                }
            }}
        />
    );
}

export function ReportVirtualCardFraudConfirmationPage({route}: OwnCardRoute) {
    const {translate} = useLocalize();
    const showCard = () => Navigation.goBack(ROUTES.SETTINGS_WALLET_DOMAIN_CARD.getRoute(route.params.cardID));
    return (
        <PanelPage testID="ReportVirtualCardFraudConfirmationPage" title={translate('reportFraudPage.title')} backTo={ROUTES.SETTINGS_WALLET}>
            <ConfirmationPage
                heading={translate('reportFraudPage.replacement.title')}
                description={translate('reportFraudPage.replacement.text')}
                shouldShowButton
                buttonText={translate('reportFraudPage.replacement.button')}
                onButtonPress={showCard}
            />
        </PanelPage>
    );
}
