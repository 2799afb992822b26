/*
 * Asks which American Express program the cards belong to and writes the answer into the stored
 * data of the flow, where the other steps read it. Nothing is kept here: the choice comes in
 * through data and goes out together with the next step.
 */
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {setAddNewCompanyCardStepAndData} from '@/libs/actions/Card';
import {ChoiceStep} from '../ChoiceStep';
import type {AddFeedStepProps} from './types';

const {AMEX_CUSTOM_FEED, STEP} = CONST.COMPANY_CARDS;
/**
 * Pairs of a stored value and the translation key of its description. The value itself is also the
 * visible name of the choice, so it is shown untranslated.
 */
const PROGRAMS = [
    [AMEX_CUSTOM_FEED.CORPORATE, 'workspace.companyCards.addNewCard.amex.corporate'],
    [AMEX_CUSTOM_FEED.BUSINESS, 'workspace.companyCards.addNewCard.amex.business'],
    [AMEX_CUSTOM_FEED.PERSONAL, 'workspace.companyCards.addNewCard.amex.personal'],
] as const;

/**
 * The feed type is stored along with the program, since CardInstructionsStep picks its text and
 * its way back by it. Only the corporate program goes to the instructions; the others go to the
 * bank connection.
 */
export function AmexCustomFeed({data}: AddFeedStepProps) {
    const {translate} = useLocalize();
    return (
        <ChoiceStep
            testID="AmexCustomFeed"
            title={translate('workspace.companyCards.addNewCard.title')}
            question={translate('workspace.companyCards.addNewCard.amex.title')}
            choices={PROGRAMS.map(([value, description]) => ({value, text: value, description: translate(description)}))}
            initialValue={Object.values(AMEX_CUSTOM_FEED).find((program) => program === data.selectedAmexCustomFeed)}
            onNext={(selectedAmexCustomFeed) =>
                setAddNewCompanyCardStepAndData({
                    step: selectedAmexCustomFeed === AMEX_CUSTOM_FEED.CORPORATE ? STEP.CARD_INSTRUCTIONS : STEP.BANK_CONNECTION,
                    data: {feedType: CONST.COMPANY_CARD.FEED_BANK_NAME.AMEX, selectedAmexCustomFeed},
                })
            }
            onBackButtonPress={() => setAddNewCompanyCardStepAndData({step: STEP.SELECT_BANK})}
        />
    );
}
