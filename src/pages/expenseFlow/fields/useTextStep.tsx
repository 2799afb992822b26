import {useEffect, useEffectEvent, useState} from 'react';
import {DiscardChangesConfirmation} from '@/components/kit/overlays/DiscardChangesConfirmation';
import {leaveStep, type Step, useRestartOnReceiptFailure} from '../frame';

/** What the steps with one text share: leaving asks first while there is a change that has not been saved. */
export function useTextStep(step: Step, currentText: string, saveText: (text: string) => void) {
    const [isChanged, setIsChanged] = useState(false);
    const [isSaved, setIsSaved] = useState(false);
    useRestartOnReceiptFailure(step.transaction, step.reportID, step.iouType, step.action);

    // Only a page that no longer holds on can be left
    const leave = useEffectEvent(() => leaveStep(step));
    useEffect(() => {
        if (isSaved) {
            leave();
        }
    }, [isSaved]);

    return {
        noteText: (text: unknown) => setIsChanged(text !== currentText),
        submitText: (typed: string) => {
            const text = typed.trim();
            if (!isSaved && text !== currentText) {
                saveText(text);
            }
            setIsSaved(true);
        },
        discardQuestion: <DiscardChangesConfirmation getHasUnsavedChanges={() => isChanged && !isSaved} />,
    };
}
