import {useEffect, useEffectEvent, useState} from 'react';
import {CONST} from '@/CONST';
import {InteractiveStepWrapper} from '@/components/kit/forms/InteractiveStepWrapper';
import {YesNoStep} from '@/components/kit/forms/SubStepForms';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useHandleBackButton} from '@/hooks/navigation/useHandleBackButton';
import {useSceneChange} from '@/hooks/navigation/useSceneChange';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, useKorund} from '@/korund';
import {updateBeneficialOwnersForBankAccount, updateReimbursementAccountDraft} from '@/libs/actions/BankAccounts';
import {setDraftValues} from '@/libs/actions/FormActions';
import {StepsPage} from '@/pages/frames/StepsPage';
import {ReimbursementAccountInputIDs} from '@/types/form';
import {SET_UP_FORM, useRefusedStep, useSetUp, useSubStepValues} from '../../form/useSetUp';
import {AddressUBO, ConfirmationUBO, DateOfBirthUBO, LegalNameUBO, SocialSecurityNumberUBO} from './detailSteps';
import {OwnersList} from './OwnersList';
import {answerOwnerQuestion, confirmOwner, goBackInOwners, listOwnerKeys, type OwnersMove, type OwnersState, removeOwner, reviewOwner} from './ownersFlow';
import {buildForgottenOwner, createOwnerKey, findOwnerKey, getInitialOwnersState, getOwnerQuestions, getValuesForBeneficialOwner} from './ownerValues';

const {SUBSTEP} = CONST.BANK_ACCOUNT.BENEFICIAL_OWNER_INFO_STEP;
const DETAILS = [LegalNameUBO, DateOfBirthUBO, SocialSecurityNumberUBO, AddressUBO, ConfirmationUBO];
const ALL_QUESTIONS = [0, 1, 2, 3];
const REVIEW = ALL_QUESTIONS.length;
const STAGES = {stepNames: CONST.BANK_ACCOUNT.STEP_NAMES, startStepIndex: 4};

const readDraft = () => Korund.get(KORUNDKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM_DRAFT);

type OwnerDetailsProps = {
    state: OwnersState;
    onConfirm: () => void;
    onRemove: () => void;
    onLeave: () => void;
};

/** The questions about one owner. Whoever is in the list already is shown as a whole. */
function OwnerDetails({state, onConfirm, onRemove, onLeave}: OwnerDetailsProps) {
    const {translate} = useLocalize();
    const {beneficialOwnerBeingModifiedID, beneficialOwnerKeys, isReview} = state;
    const questions = getOwnerQuestions(beneficialOwnerBeingModifiedID);
    const [startFrom] = useState(() => {
        const draft = readDraft();
        const firstOpen = questions.findIndex((inputIDs) => inputIDs.some((inputID) => !draft?.[inputID]));
        return firstOpen < 0 ? REVIEW : firstOpen;
    });
    return (
        <StepsPage
            {...STAGES}
            testID="BeneficialOwnerDetails"
            title={translate('beneficialOwnerInfoStep.companyOwner')}
            formID={SET_UP_FORM.formID}
            steps={DETAILS}
            stepProps={{beneficialOwnerBeingModifiedID, onRemove: beneficialOwnerKeys.includes(beneficialOwnerBeingModifiedID) ? onRemove : undefined}}
            startFrom={startFrom}
            // From the list one looks at the whole, and goes back to the list.
            skipSteps={isReview ? ALL_QUESTIONS : undefined}
            refusedStep={useRefusedStep(questions)}
            onFinish={onConfirm}
            onLeave={onLeave}
        />
    );
}

/** Who owns the company. Banks have to know everybody who holds a quarter of it. */
export function BeneficialOwnersStep({onBackButtonPress}: {onBackButtonPress: () => void}) {
    const {translate} = useLocalize();
    const {achData, isLoading, error} = useSetUp();
    const [record] = useKorund(KORUNDKEYS.REIMBURSEMENT_ACCOUNT);
    const companyName =
        useSubStepValues(ReimbursementAccountInputIDs.BUSINESS_INFO_STEP).companyName || translate('beneficialOwnerInfoStep.companyOwnerFallback');
    const [state, setState] = useState(() => getInitialOwnersState(readDraft(), achData));
    const {subStep, beneficialOwnerBeingModifiedID} = state;
    useSceneChange(`${subStep} ${beneficialOwnerBeingModifiedID}`);

    const submit = (last: OwnersState) => {
        if (!achData?.policyID) {
            return;
        }
        const beneficialOwnerKeys = [...listOwnerKeys(last)];
        const draft = readDraft();
        const owners = beneficialOwnerKeys.map((ownerKey) => getValuesForBeneficialOwner(ownerKey, draft));
        const {ownsMoreThan25Percent} = last;
        const answers = {ownsMoreThan25Percent, beneficialOwners: JSON.stringify(owners), beneficialOwnerKeys};
        updateBeneficialOwnersForBankAccount(Number(achData.bankAccountID ?? CONST.DEFAULT_NUMBER_ID), answers, achData.policyID);
    };

    const follow = ({state: next, end}: OwnersMove) => {
        setState(next);
        if (end === 'submit') {
            submit(next);
        } else if (end === 'leave') {
            onBackButtonPress();
        }
    };
    const answer = (isYes: boolean) => {
        const move = answerOwnerQuestion(state, isYes, createOwnerKey(readDraft(), state.beneficialOwnerKeys));
        if (subStep === SUBSTEP.IS_USER_UBO) {
            updateReimbursementAccountDraft({ownsMoreThan25Percent: isYes});
        } else if (subStep === SUBSTEP.IS_ANYONE_ELSE_UBO) {
            updateReimbursementAccountDraft({anyIndividualOwn25PercentOrMore: isYes});
        }
        follow(move);
    };
    const goBack = () => follow(goBackInOwners(state));
    useHandleBackButton(() => {
        goBack();
        return true;
    });

    const refusedOwner = Object.keys(record?.errorFields ?? {}).flatMap((inputID) => findOwnerKey(inputID) ?? [])[0];
    const openRefused = useEffectEvent(() => refusedOwner && setState(reviewOwner(state, refusedOwner)));
    // biome-ignore lint/correctness/useExhaustiveDependencies: each refusal opens its owner once
    useEffect(() => void openRefused(), [refusedOwner]);

    if (subStep === SUBSTEP.UBO_DETAILS_FORM) {
        return (
            <OwnerDetails
                key={`${beneficialOwnerBeingModifiedID} ${state.isReview}`}
                state={state}
                onConfirm={() => setState(confirmOwner(state))}
                onRemove={() => {
                    setDraftValues(SET_UP_FORM.formID, buildForgottenOwner(beneficialOwnerBeingModifiedID));
                    setState(removeOwner(state, beneficialOwnerBeingModifiedID));
                }}
                onLeave={goBack}
            />
        );
    }

    const questions = {
        [SUBSTEP.IS_USER_UBO]: {title: translate('beneficialOwnerInfoStep.doYouOwn25percent', {companyName}), defaultValue: state.ownsMoreThan25Percent},
        [SUBSTEP.IS_ANYONE_ELSE_UBO]: {
            title: translate('beneficialOwnerInfoStep.doAnyIndividualOwn25percent', {companyName}),
            defaultValue: state.isAnyoneElseUBO,
        },
        [SUBSTEP.ARE_THERE_MORE_UBOS]: {title: translate('beneficialOwnerInfoStep.areThereMoreIndividualsWhoOwn25percent', {companyName}), defaultValue: false},
    };
    return (
        <InteractiveStepWrapper
            {...STAGES}
            wrapperID="BeneficialOwnersStep"
            headerTitle={translate('beneficialOwnerInfoStep.companyOwner')}
            handleBackButtonPress={goBack}
            shouldEnableMaxHeight
        >
            {subStep === SUBSTEP.UBOS_LIST ? (
                <OwnersList
                    companyName={companyName}
                    ownerKeys={listOwnerKeys(state)}
                    isUserOwner={state.ownsMoreThan25Percent}
                    onOpen={(ownerKey) => setState(reviewOwner(state, ownerKey))}
                    onSubmit={() => submit(state)}
                />
            ) : (
                <YesNoStep
                    {...questions[subStep]}
                    description={translate('beneficialOwnerInfoStep.regulationRequiresUsToVerifyTheIdentity')}
                    isLoading={isLoading}
                    error={error}
                    onSelectedValue={answer}
                />
            )}
        </InteractiveStepWrapper>
    );
}
