/*
 * Shows the closing screen of the set-up, which holds no form and submits nothing. Of the step
 * props it uses just the back handler, which serves the header and the device's back button alike;
 * the other action opens a chat.
 */
import {InteractiveStepWrapper} from '@/components/kit/forms/InteractiveStepWrapper';
import {ConfirmationPage} from '@/components/kit/layout/ConfirmationPage';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useHandleBackButton} from '@/hooks/navigation/useHandleBackButton';
import {navigateToDovettaChat} from '@/libs/actions/Report';
import {LottieAnimations} from '@/styles';
import type {NonUSDStepProps} from './types';

/** All is sent, and the provider looks at it. */
export function Finish({onBackButtonPress}: NonUSDStepProps) {
    const {translate} = useLocalize();
    // Both ways back have to call the same handler, or the device's button would leave by another
    // route than the header.
    useHandleBackButton(() => {
        onBackButtonPress();
        // By React Native's convention true marks the press as handled, so the default back action
        // does not run on top.
        return true;
    });
    return (
        <InteractiveStepWrapper
            wrapperID="Finish"
            headerTitle={translate('connectBankAccountStep.connectBankAccount')}
            handleBackButtonPress={onBackButtonPress}
            shouldEnableMaxHeight
        >
            <ConfirmationPage
                illustration={LottieAnimations.ReviewingBankInfo}
                heading={translate('finishStep.reviewing')}
                description={translate('finishStep.reviewingDescription')}
                shouldShowButton
                buttonText={translate('finishStep.chat')}
                onButtonPress={() => navigateToDovettaChat(true)}
            />
        </InteractiveStepWrapper>
    );
}
