import {type ComponentType, useEffect} from 'react';
import {CONST} from '@/CONST';
import {DelegateNoAccessWrapper} from '@/components/account/DelegateNoAccessWrapper';
import {InteractiveStepWrapper} from '@/components/kit/forms/InteractiveStepWrapper';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useHandleBackButton} from '@/hooks/navigation/useHandleBackButton';
import {useSceneChange} from '@/hooks/navigation/useSceneChange';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {startIssueNewCardFlow} from '@/libs/actions/Card/issuing';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import type {IssueNewCard} from '@/types';
import {AssigneeStep, InviteNewMemberStep} from './assigneeSteps';
import {getStartStepIndex, goBackFrom, type IssueStep, STEPS} from './stepOrder';
import {CardNameStep, CardTypeStep, IssueConfirmationStep, type IssueStepProps, LimitStep, LimitTypeStep} from './steps';
import {leaveIssuing, useFinishIssuing} from './useFinishIssuing';

const {STEP} = CONST.LEDGERRA_CARD;
const DENIED = [CONST.DELEGATE.DENIED_ACCESS_VARIANTS.DELEGATE];
const NEW_FLOW: IssueNewCard = {};

const QUESTIONS: Readonly<Record<IssueStep, ComponentType<IssueStepProps>>> = {
    [STEP.ASSIGNEE]: AssigneeStep,
    [STEP.INVITE_NEW_MEMBER]: InviteNewMemberStep,
    [STEP.CARD_TYPE]: CardTypeStep,
    [STEP.LIMIT_TYPE]: LimitTypeStep,
    [STEP.LIMIT]: LimitStep,
    [STEP.CARD_NAME]: CardNameStep,
    [STEP.CONFIRMATION]: IssueConfirmationStep,
};

/** Issues a card to a member, question after question. The record of the flow says which one is asked. */
function IssueNewCardFlow({policy, route}: WorkspacePageProps) {
    const {translate} = useLocalize();
    const {backTo} = route.params;
    const [flow = NEW_FLOW, {status}] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.ISSUE_NEW_LEDGERRA_CARD, policy.id));
    const {currentStep = STEP.ASSIGNEE, isChangeAssigneeDisabled = false} = flow;
    const Question = QUESTIONS[currentStep];
    useSceneChange(currentStep);
    useEffect(() => startIssueNewCardFlow(policy.id), [policy.id]);
    useFinishIssuing(policy.id, flow, backTo);

    const goBack = () => {
        if (!goBackFrom(policy.id, flow, currentStep)) {
            leaveIssuing(policy.id, backTo);
        }
    };
    useHandleBackButton(() => {
        goBack();
        return true;
    });
    if (status !== 'loaded') {
        return <FullScreenLoadingIndicator />;
    }
    return (
        <InteractiveStepWrapper
            wrapperID="IssueNewCardPage"
            headerTitle={translate('workspace.card.issueCard')}
            headerSubtitle={
                currentStep === STEP.ASSIGNEE
                    ? translate('workspace.card.issueNewCard.whoNeedsCard')
                    : currentStep === STEP.INVITE_NEW_MEMBER
                      ? translate('workspace.card.issueNewCard.inviteNewMember')
                      : undefined
            }
            stepNames={STEPS.slice(Number(isChangeAssigneeDisabled)).map((_step, index) => String(index + 1))}
            startStepIndex={getStartStepIndex({...flow, currentStep})}
            handleBackButtonPress={goBack}
            shouldEnableMaxHeight
        >
            <Question key={currentStep} policy={policy} flow={flow} backTo={backTo} />
        </InteractiveStepWrapper>
    );
}

function GuardedIssueNewCard(props: WorkspacePageProps) {
    return (
        <DelegateNoAccessWrapper accessDeniedVariants={DENIED}>
            <IssueNewCardFlow {...props} />
        </DelegateNoAccessWrapper>
    );
}

export const IssueNewCardPage = withWorkspace(GuardedIssueNewCard, {feature: CONST.POLICY.MORE_FEATURES.ARE_LEDGERRA_CARDS_ENABLED});
