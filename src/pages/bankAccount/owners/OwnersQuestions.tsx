/*
 * Runs the questions about who owns the company and draws them. The hook holds the position in the
 * flow and applies moves, while the caller supplies the rules for where to begin and how to go
 * back. The component shows a yes-or-no question for the current substep or, where there is none,
 * the children it was given. Answers go up through onAnswer, and the caller turns them into the
 * next state.
 */
import type {ReactNode} from 'react';
import {useEffect, useEffectEvent, useState} from 'react';
import {CONST} from '@/CONST';
import {InteractiveStepWrapper} from '@/components/kit/forms/InteractiveStepWrapper';
import {YesNoStep} from '@/components/kit/forms/SubStepForms';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useHandleBackButton} from '@/hooks/navigation/useHandleBackButton';
import {useSceneChange} from '@/hooks/navigation/useSceneChange';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {untracked, useKorund} from '@/korund';
import {clearErrors} from '@/libs/actions/FormActions';
import {ReimbursementAccountInputIDs} from '@/types/form';
import {SET_UP_FORM, useSetUp, useSubStepValues} from '../form/useSetUp';
import {findOwnerKey, type OwnersMove, type OwnersState, reviewOwner} from './ownersState';

const {OWNS_MORE_THAN_25_PERCENT, ANY_INDIVIDUAL_OWN_25_PERCENT_OR_MORE} = ReimbursementAccountInputIDs.ADDITIONAL_DATA.CORPAY;
const {IS_USER_UBO, IS_ANYONE_ELSE_UBO, ARE_THERE_MORE_UBOS, UBOS_LIST} = CONST.BANK_ACCOUNT.BENEFICIAL_OWNER_INFO_STEP.SUBSTEP;

/**
 * These are the parts that differ between kinds of account. findWayBack computes a move without
 * applying it, and onSubmit receives the final state as an argument.
 */
type OwnersFlowSettings = {
    begin: () => OwnersState;
    findWayBack: (state: OwnersState) => OwnersMove;
    onSubmit: (last: OwnersState) => void;
    onLeave: () => void;
};

/** Leads through the questions. An answer that the server has refused opens its owner, once. */
export function useOwnersFlow({begin, findWayBack, onSubmit, onLeave}: OwnersFlowSettings) {
    const [record] = useKorund(KORUNDKEYS.REIMBURSEMENT_ACCOUNT);
    // The initializer runs on the first render only, and untracked reads the store without
    // subscribing to it. Later changes in the store therefore do not restart the flow.
    const [state, setState] = useState(() => untracked(begin));
    // The key joins the substep and the owner, so going from one owner's form to another's counts
    // as a new scene even though the substep stays the same.
    useSceneChange(`${state.subStep} ${state.ownerBeingModifiedID}`);

    // Applies a move and then ends the step if the move says so. The callback gets next, because
    // state in this closure still holds the value from before the move.
    const follow = ({state: next, end}: OwnersMove) => {
        setState(next);
        if (end === 'submit') {
            onSubmit(next);
        } else if (end === 'leave') {
            onLeave();
        }
    };
    // Clears the form's errors first, so that a message about the current question does not follow
    // the user to the earlier one.
    const goBack = () => {
        clearErrors(SET_UP_FORM.formID);
        follow(findWayBack(state));
    };
    // The device's back button takes the same path as the header's. Returning true marks the press
    // as handled, so the screen is not closed as well.
    useHandleBackButton(() => {
        goBack();
        return true;
    });

    // Picks the first owner among the refused inputs. An input ID made of the prefix, "abc" and
    // "city" gives "abc"; IDs that belong to no owner give an empty array, which flatMap removes.
    // Without any such ID the result is undefined.
    const refusedOwner = Object.keys(record?.errorFields ?? {}).flatMap((inputID) => findOwnerKey(inputID) ?? [])[0];
    // As an effect event it sees the current state without making the effect depend on it.
    // Otherwise each later move would open the refused owner again and trap the user there.
    const openRefused = useEffectEvent(() => refusedOwner && setState(reviewOwner(state, refusedOwner)));
    // biome-ignore lint/correctness/useExhaustiveDependencies: each refusal opens its owner once
    useEffect(() => void openRefused(), [refusedOwner]);

    return {state, setState, follow, goBack};
}

/**
 * The component is controlled: state says which question to show, and it changes only when the
 * parent reacts to onAnswer or onBack.
 */
type OwnersQuestionsProps = {
    testID: string;
    stages: {stepNames: readonly string[]; startStepIndex: number};
    state: OwnersState;
    companyName: string;
    isLoading: boolean;
    onAnswer: (isYes: boolean) => void;
    onBack: () => void;
    /** The list of all owners. */
    children: ReactNode;
};

/** Whether there are owners, and in the end all of them. */
export function OwnersQuestions({testID, stages, state, companyName, isLoading, onAnswer, onBack, children}: OwnersQuestionsProps) {
    const {translate} = useLocalize();
    const {error} = useSetUp();
    const {subStep, isUserOwner, isAnyoneElseOwner} = state;
    // Nobody tells a bank "no" by pressing on. Who goes back finds the answer that was given.
    const [given, setGiven] = useState<Partial<Record<OwnersState['subStep'], boolean>>>({});
    // The answers saved in the set-up, used when nothing has been answered since this component
    // was mounted.
    const stored = useSubStepValues({OWNS_MORE_THAN_25_PERCENT, ANY_INDIVIDUAL_OWN_25_PERCENT_OR_MORE});
    // A yes in the state wins, then what was pressed here, then a stored false. Without any of
    // these the result is undefined and nothing is preselected. For example, isYes false with
    // nothing given and a stored false yields false, but with nothing stored it yields undefined,
    // so the default false in the state is not mistaken for an answer.
    const getAnswer = (question: OwnersState['subStep'], isYes: boolean, known: unknown) => isYes || (given[question] ?? (known === false ? false : undefined));
    // The question about further owners has no default, as it can come up again after each owner
    // and an earlier answer would not fit.
    const questions: Partial<Record<OwnersState['subStep'], {title: string; defaultValue?: boolean}>> = {
        [IS_USER_UBO]: {
            title: translate('beneficialOwnerInfoStep.doYouOwn25percent', {companyName}),
            defaultValue: getAnswer(IS_USER_UBO, isUserOwner, stored[OWNS_MORE_THAN_25_PERCENT]),
        },
        [IS_ANYONE_ELSE_UBO]: {
            title: translate('beneficialOwnerInfoStep.doAnyIndividualOwn25percent', {companyName}),
            defaultValue: getAnswer(IS_ANYONE_ELSE_UBO, isAnyoneElseOwner, stored[ANY_INDIVIDUAL_OWN_25_PERCENT_OR_MORE]),
        },
        [ARE_THERE_MORE_UBOS]: {title: translate('beneficialOwnerInfoStep.areThereMoreIndividualsWhoOwn25percent', {companyName})},
    };
    // The list of owners has no question, and neither does the details form, so both end up
    // showing the children.
    const question = subStep === UBOS_LIST ? undefined : questions[subStep];
    return (
        <InteractiveStepWrapper
            {...stages}
            wrapperID={testID}
            headerTitle={translate('beneficialOwnerInfoStep.companyOwner')}
            handleBackButtonPress={onBack}
            shouldEnableMaxHeight
        >
            {question ? (
                <YesNoStep
                    {...question}
                    description={translate('beneficialOwnerInfoStep.regulationRequiresUsToVerifyTheIdentity')}
                    isLoading={isLoading}
                    error={error}
                    onSelectedValue={(isYes) => {
                        // Remembered under the substep being answered, before the parent moves on,
                        // so that coming back to this question finds a no as well as a yes.
                        setGiven({...given, [subStep]: isYes});
                        onAnswer(isYes);
                    }}
                />
            ) : (
                children
            )}
        </InteractiveStepWrapper>
    );
}
