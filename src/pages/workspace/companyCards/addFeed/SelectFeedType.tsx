/*
 * Asks whether the feed comes by a direct connection or as a commercial feed, and works out the
 * step that follows. The answer is stored together with that step, so the step is computed from
 * the value just chosen and not from the stored one.
 */
import {CONST} from '@/CONST';
import {usePermissions} from '@/hooks/account/usePermissions';
import {useLocalize} from '@/hooks/look/useLocalize';
import {setAddNewCompanyCardStepAndData} from '@/libs/actions/Card';
import {ChoiceStep} from '../ChoiceStep';
import type {AddFeedStepProps} from './types';

const {FEED_TYPE, STEP} = CONST.COMPANY_CARDS;

export function SelectFeedType({data}: AddFeedStepProps) {
    const {translate} = useLocalize();
    const {isBetaEnabled} = usePermissions();
    const hasPlaid = isBetaEnabled(CONST.BETAS.PLAID_COMPANY_CARDS);

    // A commercial feed needs the card network next, whatever the country or the beta. For a
    // direct one with Plaid, a stored country of US leads to the list of banks, and any other
    // country, also none, to the Plaid connection.
    const getNextStep = (feedType: string) => {
        if (feedType !== FEED_TYPE.DIRECT) {
            return STEP.CARD_TYPE;
        }
        // Without Plaid the bank was chosen before this page, so the sign-in can follow at once.
        // The way back is split the same way: to the country with Plaid, to the banks without.
        if (!hasPlaid) {
            return STEP.BANK_CONNECTION;
        }
        // The banks of the list are in the United States.
        return data.selectedCountry === CONST.COUNTRY.US ? STEP.SELECT_BANK : STEP.PLAID_CONNECTION;
    };
    return (
        <ChoiceStep
            testID="SelectFeedType"
            title={translate('workspace.companyCards.addNewCard.title')}
            question={translate('workspace.companyCards.addNewCard.feedType.title')}
            choices={[
                {
                    value: FEED_TYPE.DIRECT,
                    text: translate('workspace.companyCards.addNewCard.feedType.direct'),
                    description: translate('workspace.companyCards.addNewCard.feedType.directDescription'),
                },
                {
                    value: FEED_TYPE.CUSTOM,
                    text: translate('workspace.companyCards.addNewCard.feedType.commercial'),
                    description: translate('workspace.companyCards.addNewCard.feedType.commercialDescription'),
                },
            ]}
            initialValue={Object.values(FEED_TYPE).find((feedType) => feedType === data.selectedFeedType)}
            onNext={(selectedFeedType) => setAddNewCompanyCardStepAndData({step: getNextStep(selectedFeedType), data: {selectedFeedType}})}
            onBackButtonPress={() => setAddNewCompanyCardStepAndData({step: hasPlaid ? STEP.SELECT_COUNTRY : STEP.SELECT_BANK})}
        />
    );
}
