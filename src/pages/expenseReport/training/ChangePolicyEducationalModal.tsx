import {CONST} from '@/CONST';
import {FeatureTrainingModal, type TrainingPoint, TrainingPoints} from '@/components/attachments/FeatureTrainingModal';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {dismissProductTraining} from '@/libs/actions/ProductTraining';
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
            onClose={() => dismissProductTraining(CONST.CHANGE_POLICY_TRAINING_MODAL)}
        >
            <ChangeWorkspaceMenuSectionList />
        </FeatureTrainingModal>
    );
}
