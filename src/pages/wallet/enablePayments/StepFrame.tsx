import type {ReactNode} from 'react';
import {CONST} from '@/CONST';
import {InteractiveStepWrapper} from '@/components/kit/forms/InteractiveStepWrapper';
import {useHandleBackButton} from '@/hooks/navigation/useHandleBackButton';

/** Stages on the way to a wallet, by their places in the header. */
export const STAGE = {BANK: 0, PERSON: 1, IDENTITY: 2, TERMS: 3} as const;

type StepFrameProps = {
    testID: string;
    title: string;
    stage?: (typeof STAGE)[keyof typeof STAGE];
    onBack: () => void;
    children: ReactNode;
};

/** One page on the way to a wallet. */
export function StepFrame({testID, title, stage, onBack, children}: StepFrameProps) {
    useHandleBackButton(() => {
        onBack();
        return true;
    });
    return (
        <InteractiveStepWrapper
            wrapperID={testID}
            headerTitle={title}
            handleBackButtonPress={onBack}
            stepNames={stage === undefined ? undefined : CONST.WALLET.STEP_NAMES}
            startStepIndex={stage}
            shouldEnableMaxHeight
        >
            {children}
        </InteractiveStepWrapper>
    );
}
