/*
 * Shows three numbered instructions for the issuer at hand and then sends the user on. The stored
 * feed type picks the texts, while the stored bank decides what the button does. For Stripe this
 * is the end of the flow, so the button selects the feed and closes the page. For other banks the
 * flow goes on to the card's name or to the feed's details.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {usePermissions} from '@/hooks/account/usePermissions';
import {useWorkspaceAccountID} from '@/hooks/cards/useWorkspaceAccountID';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {setAddNewCompanyCardStepAndData, updateSelectedFeed} from '@/libs/actions/Card';
import {getCompanyCardFeedWithDomainID} from '@/libs/model/CardUtils';
import {Navigation} from '@/libs/Navigation';
import {PanelPage} from '@/pages/frames/PanelPage';
import type {AddFeedStepProps} from './types';

const {BANKS, STEP} = CONST.COMPANY_CARDS;
const {AMEX, MASTER_CARD, STRIPE, VISA} = CONST.COMPANY_CARD.FEED_BANK_NAME;
/**
 * The part of the translation key that belongs to each feed type. It is partial on purpose: a type
 * without an entry gets the Visa instructions where the key is put together.
 */
const INSTRUCTIONS: Readonly<Partial<Record<string, 'amex' | 'mastercard' | 'stripe' | 'visa'>>> = {
    [AMEX]: 'amex',
    [MASTER_CARD]: 'mastercard',
    [STRIPE]: 'stripe',
    [VISA]: 'visa',
};
/**
 * The order matters, since the visible number is the index plus one: 'first' has index 0 and is
 * shown as "1.".
 */
const STEPS = ['first', 'second', 'third'] as const;

/**
 * Only Visa and Mastercard have a heading of their own. American Express, Stripe and an unknown
 * type share the general one, although the first two do have their own instructions.
 */
function getCardInstructionHeader(feedType: string | undefined) {
    switch (feedType) {
        case VISA:
            return 'workspace.companyCards.addNewCard.enableFeed.visa';
        case MASTER_CARD:
            return 'workspace.companyCards.addNewCard.enableFeed.mastercard';
        default:
            return 'workspace.companyCards.addNewCard.enableFeed.heading';
    }
}

/** What has to be asked of the issuer before its cards can come in. */
export function CardInstructionsStep({policyID, data}: AddFeedStepProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isBetaEnabled} = usePermissions();
    const workspaceAccountID = useWorkspaceAccountID(policyID);
    // With no type stored, the whole page acts as for Visa: heading, instructions and the way
    // back.
    const {feedType = VISA, selectedBank} = data;
    const isStripe = selectedBank === BANKS.STRIPE;

    const goOn = () => {
        if (isStripe) {
            // The feed's key is made of its type and the workspace's account, and it is selected
            // before the page closes, so that the choice is already under way when the page below
            // shows again.
            updateSelectedFeed(getCompanyCardFeedWithDomainID(feedType, workspaceAccountID), policyID);
            Navigation.goBack();
        } else {
            // Only for the "other" bank must the name be asked, because SelectBankStep has already
            // stored the bank's own name as the title for the rest.
            setAddNewCompanyCardStepAndData({step: selectedBank === BANKS.OTHER ? STEP.CARD_NAME : STEP.CARD_DETAILS});
        }
    };
    // Goes back along the way the user came. Without the Plaid beta, American Express is not among
    // the card types, so its way here leads through its own program page. Stripe skips the card
    // type and returns to the banks.
    const goBack = () => {
        if (feedType === AMEX && !isBetaEnabled(CONST.BETAS.PLAID_COMPANY_CARDS)) {
            setAddNewCompanyCardStepAndData({step: STEP.AMEX_CUSTOM_FEED});
        } else {
            setAddNewCompanyCardStepAndData({step: isStripe ? STEP.SELECT_BANK : STEP.CARD_TYPE});
        }
    };
    return (
        <PanelPage testID="CardInstructionsStep" title={translate('workspace.companyCards.addNewCard.title')} onBackButtonPress={goBack}>
            <ScrollView style={styles.flex1} contentContainerStyle={[styles.ph5, styles.gap4]}>
                <Text role={CONST.ROLE.HEADER} aria-level={2} style={styles.textHeadlineLineHeightXXL}>
                    {translate(getCardInstructionHeader(feedType))}
                </Text>
                {STEPS.map((step, index) => (
                    <View key={step} style={[styles.flexRow, styles.gap3]}>
                        <Text style={[styles.textStrong, styles.textTabular]}>{`${index + 1}.`}</Text>
                        <Text style={styles.flex1}>
                            {translate(`workspace.companyCards.addNewCard.instructions.${INSTRUCTIONS[feedType] ?? 'visa'}.${step}`)}
                        </Text>
                    </View>
                ))}
            </ScrollView>
            <FixedFooter style={styles.pt3}>
                <Button success large pressOnEnter text={translate(isStripe ? 'common.done' : 'common.next')} onPress={goOn} />
            </FixedFooter>
        </PanelPage>
    );
}
