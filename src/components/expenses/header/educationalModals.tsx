/*
 * Explains holding, alone or together with rejecting, in a training modal. The two exported modals
 * differ in their title, description and points, and share HoldExplanation for picture, size and
 * behaviour. They hold no state: the owner decides when to show them and what happens on
 * confirming and closing.
 */
import type {ReactNode} from 'react';
import {CONST} from '@/CONST';
import {FeatureTrainingModal, type TrainingPoint, TrainingPoints} from '@/components/attachments/FeatureTrainingModal';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {StyleVariables} from '@/styles';

/**
 * Outside the component, so that each render passes the same array to the memoized loader.
 */
const PICTURES = ['HoldExpense'] as const;

/**
 * The points hold translation keys and not texts, so they can be declared once, outside any
 * component and its hooks.
 */
const HOLD_POINTS: TrainingPoint[] = [
    {illustration: 'Stopwatch', textKey: 'iou.holdIsLeftBehind'},
    {illustration: 'RealtimeReport', textKey: 'iou.unholdWhenReady'},
];

const HOLD_OR_REJECT_POINTS: TrainingPoint[] = [
    {illustration: 'Stopwatch', textKey: 'reportHeader.holdOrReject.hold'},
    {illustration: 'RealtimeReport', textKey: 'reportHeader.holdOrReject.leftBehind'},
    {illustration: 'Rules', textKey: 'reportHeader.holdOrReject.reject'},
];

/** Confirming does not close it: its owner does. */
type EducationalModalProps = {onClose: () => void; onConfirm: () => void};

/**
 * The spread hands on the callbacks together with title, description and children, which is why
 * the children do not appear in the markup. The fixed props stand after it and so cannot be
 * overridden by a caller.
 */
function HoldExplanation(props: EducationalModalProps & {title: string; description: string; children: ReactNode}) {
    const {translate} = useLocalize();
    // May be undefined, and is then passed to the modal as null.
    const {HoldExpense} = useMemoizedLazyIllustrations(PICTURES);
    return (
        <FeatureTrainingModal
            {...props}
            confirmText={translate('common.buttonConfirm')}
            image={HoldExpense ?? null}
            contentFitImage="cover"
            width={StyleVariables.holdEducationModalWidth}
            illustrationAspectRatio={CONST.ILLUSTRATION_ASPECT_RATIO}
            shouldCloseOnConfirm={false}
            shouldGoBack={false}
        />
    );
}

/**
 * A component of its own, so the points about holding can also be shown outside the modal.
 */
export function HoldMenuSectionList() {
    return <TrainingPoints points={HOLD_POINTS} />;
}

export function HoldSubmitterEducationalModal(props: EducationalModalProps) {
    const {translate} = useLocalize();
    return (
        <HoldExplanation {...props} title={translate('iou.holdEducationalTitle')} description={translate('iou.whatIsHoldExplain')}>
            <HoldMenuSectionList />
        </HoldExplanation>
    );
}

/**
 * Has its own list of three points, because here the user has to tell holding and rejecting apart.
 */
export function HoldOrRejectEducationalModal(props: EducationalModalProps) {
    const {translate} = useLocalize();
    return (
        <HoldExplanation {...props} title={translate('reportHeader.holdOrReject.title')} description={translate('reportHeader.holdOrReject.description')}>
            <TrainingPoints points={HOLD_OR_REJECT_POINTS} />
        </HoldExplanation>
    );
}
