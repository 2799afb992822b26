import {useLocalize} from '@/hooks/look/useLocalize';
import {StepsPage} from '@/pages/frames/StepsPage';
import {SET_UP_FORM} from '../form/useSetUp';
import {Confirmation} from './Confirmation';

export type CountryFullStepProps = {
    policyID: string;
    stepNames: readonly string[];
    /** The account shall settle the app's own cards, which only some countries can. */
    isComingFromLedgerraCard?: boolean;
    onBackButtonPress: () => void;
    onSubmit: () => void;
};

const STEPS = [Confirmation];

/** The beginning of both ways: in which currency and country the account is. */
export function CountryFullStep({policyID, stepNames, isComingFromLedgerraCard = false, onBackButtonPress, onSubmit}: CountryFullStepProps) {
    const {translate} = useLocalize();
    return (
        <StepsPage
            testID="CountryFullStep"
            title={translate('countryStep.confirmCurrency')}
            formID={SET_UP_FORM.formID}
            stepNames={stepNames}
            startStepIndex={0}
            steps={STEPS}
            stepProps={{policyID, isComingFromLedgerraCard}}
            onFinish={onSubmit}
            onLeave={onBackButtonPress}
        />
    );
}
