/*
 * Asks for the card network of a commercial feed and stores it as the feed type, on which the
 * instructions and the details form later depend. The choices come from one table, narrowed by
 * whether the Plaid beta is on.
 */
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {usePermissions} from '@/hooks/account/usePermissions';
import {useCompanyCardBankIcons} from '@/hooks/cards/useCompanyCardIcons';
import {useLocalize} from '@/hooks/look/useLocalize';
import {setAddNewCompanyCardStepAndData} from '@/libs/actions/Card';
import {StyleVariables} from '@/styles';
import {ChoiceStep} from '../ChoiceStep';
import type {AddFeedStepProps} from './types';

const {BANKS, STEP} = CONST.COMPANY_CARDS;
const {AMEX, MASTER_CARD, VISA} = CONST.COMPANY_CARD.FEED_BANK_NAME;
const ICON_SIZE = StyleVariables.iconSizeExtraLarge;

/**
 * Each row holds the stored feed type, the last part of the translation keys for name and
 * description, and the key of the icon. The constant assertion keeps the literal types, so that
 * the keys built from a row can be checked by the compiler. Without Plaid the first row drops out
 * and two choices are left, Mastercard and Visa.
 */
const CARD_TYPES = [
    [AMEX, 'gl1025', 'AmexCardCompanyCardDetail'],
    [MASTER_CARD, 'cdf', 'MasterCardCompanyCardDetail'],
    [VISA, 'vcf', 'VisaCompanyCardDetail'],
] as const;

/** American Express has a way of its own where banks can't be linked. */
export const getAvailableCompanyCardTypes = (hasPlaid: boolean) => CARD_TYPES.filter(([feedType]) => hasPlaid || feedType !== AMEX);

/**
 * The stored type is looked up in the table, so a type that has no row, such as Stripe, leaves
 * nothing chosen at first. The way back depends on the bank: "other" leads to the list of banks,
 * and any other value, also none, to the feed type.
 */
export function CardTypeStep({data}: AddFeedStepProps) {
    const {translate} = useLocalize();
    const bankIcons = useCompanyCardBankIcons();
    const {isBetaEnabled} = usePermissions();
    const {feedType: chosen, selectedBank} = data;
    return (
        <ChoiceStep
            testID="CardTypeStep"
            title={translate('workspace.companyCards.addNewCard.title')}
            question={translate('workspace.companyCards.addNewCard.cardType')}
            choices={getAvailableCompanyCardTypes(isBetaEnabled(CONST.BETAS.PLAID_COMPANY_CARDS)).map(([value, name, icon]) => ({
                value,
                text: translate(`workspace.companyCards.addNewCard.cardProviders.${name}`),
                description: translate(`workspace.companyCards.addNewCard.cardProviderDescriptions.${name}`),
                leftElement: <Icon src={bankIcons[icon]} width={ICON_SIZE} height={ICON_SIZE} />,
            }))}
            initialValue={CARD_TYPES.find(([feedType]) => feedType === chosen)?.[0]}
            onNext={(feedType) => setAddNewCompanyCardStepAndData({step: STEP.CARD_INSTRUCTIONS, data: {feedType}})}
            onBackButtonPress={() => setAddNewCompanyCardStepAndData({step: selectedBank === BANKS.OTHER ? STEP.SELECT_BANK : STEP.SELECT_FEED_TYPE})}
        />
    );
}
