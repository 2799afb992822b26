import {useEffect, useState} from 'react';
import {View} from 'react-native';
import {isEmptyObject} from '@/common/isEmptyObject';
import {Text} from '@/components/kit/basics/Text';
import {SingleOptionSelector} from '@/components/kit/buttons/SingleOptionSelector';
import {FormAlertWithSubmitButton} from '@/components/kit/forms/FormAlertWithSubmitButton';
import {ConfirmationPage} from '@/components/kit/layout/ConfirmationPage';
import {MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {clearReportPhysicalCardForm, requestReplacementLedgerraCard} from '@/libs/actions/Card/ownCards';
import {resetValidateActionCodeSent} from '@/libs/actions/User';
import {openPersonalDetails} from '@/libs/actions/User/profile';
import {isCardPendingReplace} from '@/libs/model/CardUtils';
import {Navigation} from '@/libs/Navigation';
import {PanelPage} from '@/pages/frames/PanelPage';
import {ROUTES} from '@/ROUTES';
import {CardCodePage} from '../CardCodePage';
import {describeHomeAddress} from '../describeHomeAddress';
import {type OwnCardRoute, useOwnCard} from '../useOwnCard';

const REASONS = [
    {key: 'damaged', label: 'reportCardLostOrDamaged.cardDamaged'},
    {key: 'stolen', label: 'reportCardLostOrDamaged.cardLostOrStolen'},
] as const;

/** Why somebody needs another card, and where it is sent. */
export function ReportCardLostPage({route}: OwnCardRoute) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {cardID} = route.params;
    const {card, isLoading} = useOwnCard(cardID);
    const [details] = useKorundWithSnapshot(KORUNDKEYS.PRIVATE_PERSONAL_DETAILS);
    const [reason, setReason] = useState<string>();
    const [wasTried, setWasTried] = useState(false);
    const address = describeHomeAddress(details, translate);
    const error = reason ? 'reportCardLostOrDamaged.error.address' : 'reportCardLostOrDamaged.error.reason';
    const isComplete = !!reason && !!address;
    useEffect(() => {
        openPersonalDetails();
        clearReportPhysicalCardForm();
    }, []);
    return (
        <PanelPage
            testID="ReportCardLostPage"
            title={translate('reportCardLostOrDamaged.title')}
            subtitle={card?.nameValuePairs?.cardTitle}
            isAllowed={isLoading || (!!card && !card.nameValuePairs?.isVirtual)}
            needsConnection
            backTo={ROUTES.SETTINGS_WALLET_DOMAIN_CARD.getRoute(cardID)}
        >
            <View style={[styles.flex1, styles.justifyContentBetween]}>
                <View>
                    <View style={[styles.ph5, styles.pb5]}>
                        <Text style={styles.textHeadlineLineHeightXXL}>{translate('reportCardLostOrDamaged.reasonTitle')}</Text>
                        <SingleOptionSelector options={REASONS} selectedOptionKey={reason} onSelectOption={({key}) => setReason(key)} />
                    </View>
                    <MenuItemWithTopDescription
                        description={translate('reportCardLostOrDamaged.address')}
                        title={address}
                        numberOfLinesTitle={0}
                        shouldShowRightIcon
                        onPress={() => Navigation.navigate(ROUTES.SETTINGS_ADDRESS)}
                    />
                </View>
                <FormAlertWithSubmitButton
                    buttonText={translate('common.next')}
                    message={translate(error)}
                    isAlertVisible={wasTried && !isComplete}
                    containerStyles={[styles.ph5, styles.pb5]}
                    onSubmit={() => {
                        setWasTried(true);
                        if (isComplete) {
                            resetValidateActionCodeSent();
                            Navigation.navigate(ROUTES.SETTINGS_WALLET_REPORT_CARD_LOST_OR_DAMAGED_CONFIRM_MAGIC_CODE.getRoute(cardID, reason));
                        }
                    }}
                />
            </View>
        </PanelPage>
    );
}

function SuccessReportCardLost({cardID, isStolen}: {cardID: string; isStolen: boolean}) {
    const {translate} = useLocalize();
    const leave = () => {
        Navigation.goBack(ROUTES.SETTINGS_WALLET_DOMAIN_CARD.getRoute(cardID));
        clearReportPhysicalCardForm();
    };
    return (
        <PanelPage testID="SuccessReportCardLost" title={translate('reportCardLostOrDamaged.title')} onBackButtonPress={leave}>
            <ConfirmationPage
                heading={translate('reportCardLostOrDamaged.success.title')}
                description={translate(isStolen ? 'reportCardLostOrDamaged.success.stolen' : 'reportCardLostOrDamaged.success.damaged')}
                shouldShowButton
                buttonText={translate('reportCardLostOrDamaged.success.button')}
                onButtonPress={leave}
            />
        </PanelPage>
    );
}

/** Orders the new card. It says so only when the server has: the card itself tells that it is to be replaced. */
export function ReportCardLostConfirmMagicCodePage({route}: OwnCardRoute<{reason: string}>) {
    const {cardID, reason} = route.params;
    const {card, isLoading} = useOwnCard(cardID);
    const [form] = useKorundWithSnapshot(KORUNDKEYS.FORMS.REPORT_PHYSICAL_CARD_FORM);
    if (card && isCardPendingReplace(card) && !form?.isLoading && isEmptyObject(form?.errors)) {
        return <SuccessReportCardLost cardID={cardID} isStolen={reason === 'stolen'} />;
    }
    return (
        <CardCodePage
            textKey="reportCardLostOrDamaged.enterMagicCode"
            isGone={!card && !isLoading}
            validateCodeActionErrorField="replaceCard"
            validateError={form?.errors}
            isLoading={!!form?.isLoading}
            backTo={ROUTES.SETTINGS_WALLET_REPORT_CARD_LOST_OR_DAMAGED.getRoute(cardID)}
            handleSubmitForm={(validateCode) => card && requestReplacementLedgerraCard(card.cardID, reason, validateCode)}
            clearError={clearReportPhysicalCardForm}
        />
    );
}
