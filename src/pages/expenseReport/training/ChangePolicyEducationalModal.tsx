import {FeatureTrainingModal, type TrainingPoint, TrainingPoints} from '@/components/attachments/FeatureTrainingModal';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {dismissChangePolicyModal} from '@/libs/actions/ExpenseReport';
import {StyleVariables} from '@/styles';

const PICTURES = ['ReceiptUpload'] as const;

const POINTS: TrainingPoint[] = [
    {illustration: 'FolderOpen', textKey: 'iou.changePolicyEducational.reCategorize'},
    {illustration: 'Workflows', textKey: 'iou.changePolicyEducational.workflows'},
];

export function ChangeWorkspaceMenuSectionList() {
    return <TrainingPoints points={POINTS} />;
}

/** Shown once, after the first report that the user has moved to another workspace. */
export function ChangePolicyEducationalModal() {
    const {translate} = useLocalize();
    const {ReceiptUpload} = useMemoizedLazyIllustrations(PICTURES);
    return (
        <FeatureTrainingModal
            title={translate('reportHeader.movedTitle')}
            confirmText={translate('common.buttonConfirm')}
            image={ReceiptUpload ?? null}
            width={StyleVariables.holdEducationModalWidth}
            onClose={dismissChangePolicyModal}
        >
            <ChangeWorkspaceMenuSectionList />
        </FeatureTrainingModal>
    );
}
