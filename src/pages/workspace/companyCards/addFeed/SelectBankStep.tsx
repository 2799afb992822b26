/*
 * Offers the known banks and "other", stores the chosen bank with what follows from it, and lets a
 * helper name the next step. The Plaid beta changes the page's place in the flow: without it this
 * is where back leaves the flow, with it the feed type page comes before. That is why both
 * directions ask for the beta.
 */
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {usePermissions} from '@/hooks/account/usePermissions';
import {useCompanyCardBankIcons} from '@/hooks/cards/useCompanyCardIcons';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeIllustrations} from '@/hooks/look/useThemeIllustrations';
import {clearAddNewCardFlow, setAddNewCompanyCardStepAndData} from '@/libs/actions/Card';
import {getBankCardDetailsImage, getCorrectStepForPlaidSelectedBank, getCorrectStepForSelectedBank} from '@/libs/model/CardUtils';
import {Navigation} from '@/libs/Navigation';
import {StyleVariables} from '@/styles';
import {ChoiceStep} from '../ChoiceStep';
import type {AddFeedStepProps} from './types';

const {BANKS, STEP} = CONST.COMPANY_CARDS;
const ICON_SIZE = StyleVariables.iconSizeExtraLarge;

export function SelectBankStep({data, backTo}: AddFeedStepProps) {
    const {translate} = useLocalize();
    const illustrations = useThemeIllustrations();
    const bankIcons = useCompanyCardBankIcons();
    const {isBetaEnabled} = usePermissions();
    const hasPlaid = isBetaEnabled(CONST.BETAS.PLAID_COMPANY_CARDS);

    const goOn = (bank: string) => {
        // Answers given for another bank must not carry over to the new one. The clearing has to
        // come before the write below, or it would take the new choice with it. With Plaid the
        // country and the feed type were answered before this page, so nothing is cleared.
        if (!hasPlaid && bank !== data.selectedBank) {
            clearAddNewCardFlow();
        }
        // The bank's name doubles as the card title, except for "other", whose title CardNameStep
        // asks for later. Stripe gets its feed type here because it never passes the card type
        // page; for the rest null takes away an earlier type.
        setAddNewCompanyCardStepAndData({
            step: hasPlaid ? getCorrectStepForPlaidSelectedBank(bank) : getCorrectStepForSelectedBank(bank),
            data: {
                selectedBank: bank,
                cardTitle: bank === BANKS.OTHER ? null : bank,
                feedType: bank === BANKS.STRIPE ? CONST.COMPANY_CARD.FEED_BANK_NAME.STRIPE : null,
            },
            isEditing: false,
        });
    };
    // A given backTo wins even with Plaid. Otherwise, with Plaid, the step goes back to the feed
    // type and the bank is dropped.
    const goBack = () => {
        if (backTo || !hasPlaid) {
            Navigation.goBack(backTo);
        } else {
            setAddNewCompanyCardStepAndData({step: STEP.SELECT_FEED_TYPE, data: {selectedBank: null}});
        }
    };
    return (
        <ChoiceStep
            testID="SelectBankStep"
            title={translate('workspace.companyCards.addNewCard.title')}
            question={translate('workspace.companyCards.addNewCard.bank')}
            choices={Object.values(BANKS).map((bank) => ({
                value: bank,
                text: bank === BANKS.OTHER ? translate('workspace.companyCards.addNewCard.otherBank') : bank,
                leftElement: <Icon src={getBankCardDetailsImage(bank, illustrations, bankIcons)} width={ICON_SIZE} height={ICON_SIZE} />,
            }))}
            initialValue={Object.values(BANKS).find((bank) => bank === data.selectedBank)}
            onNext={goOn}
            onBackButtonPress={goBack}
        />
    );
}
