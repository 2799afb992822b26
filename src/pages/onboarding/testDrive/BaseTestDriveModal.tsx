/*
 * Draws the window that offers the test drive and fixes the order in which it closes. Both buttons
 * end in closeAndThen, which keeps the follow-up in a ref and closes the top window; onClose then
 * records the dismissal and runs the follow-up. Confirming does not close by itself: the caller
 * receives closeAndThen and decides when to call it, or not at all.
 */
import {type ReactNode, useRef} from 'react';
import {FeatureTrainingModal} from '@/components/attachments/FeatureTrainingModal';
import {RenderHTML} from '@/components/kit/basics/RenderHTML';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useBeforeRemove} from '@/hooks/navigation/useBeforeRemove';
import {closeTop} from '@/libs/actions/Modal';
import {dismissTestDriveModal} from '@/libs/actions/OnboardingFlow/answers';

const PICTURES = ['Car'] as const;
const PICTURE_SIZE = 140;
const PICTURE_RATIO = 2;

/** Closes the window, and does the rest once it has gone. */
export type CloseAndThen = (afterwards?: () => void) => void;

type BaseTestDriveModalProps = {
    description: string;
    isConfirmLoading?: boolean;
    /**
     * May take its time, for example to check an input first. The window stays open until
     * closeAndThen is called.
     */
    onConfirm: (closeAndThen: CloseAndThen) => void;
    /** Declines. */
    onHelp?: () => void;
    children?: ReactNode;
};

/** Offers to show the app. However it is closed, it has been answered. */
export function BaseTestDriveModal({description, isConfirmLoading, onConfirm, onHelp, children}: BaseTestDriveModalProps) {
    const {translate} = useLocalize();
    const {Car} = useMemoizedLazyIllustrations(PICTURES);
    // A ref, as it has to outlive renders and nothing on the screen depends on it.
    const afterwards = useRef<() => void>(undefined);
    // The browser's way back takes the page away before the window can tell that it closes.
    useBeforeRemove(dismissTestDriveModal);
    const closeAndThen: CloseAndThen = (next) => {
        // Stored before closing, since onClose reads it. A call without an argument leaves
        // undefined here, and then nothing follows.
        afterwards.current = next;
        closeTop();
    };
    return (
        <FeatureTrainingModal
            title={translate('testDrive.modal.title')}
            confirmText={translate('testDrive.modal.confirmText')}
            isConfirmLoading={isConfirmLoading}
            helpText={translate('testDrive.modal.helpText')}
            image={Car ?? null}
            imageWidth={PICTURE_SIZE}
            imageHeight={PICTURE_SIZE}
            illustrationAspectRatio={PICTURE_RATIO}
            shouldCloseOnConfirm={false}
            onConfirm={() => onConfirm(closeAndThen)}
            onHelp={() => closeAndThen(onHelp)}
            onClose={() => {
                // The dismissal comes before the follow-up, which may navigate to another page.
                // When the window is closed by other means than the buttons, no follow-up is set
                // and only the dismissal happens.
                dismissTestDriveModal();
                afterwards.current?.();
            }}
        >
            <RenderHTML html={`<centered-text>${description}</centered-text>`} />
            {children}
        </FeatureTrainingModal>
    );
}
