import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {InputWrapper} from '@/components/kit/forms/Form';
import {ConfirmationStep, StepForm} from '@/components/kit/forms/SubStepForms';
import {AmountForm} from '@/components/kit/inputs/AmountForm';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {useAutoFocusInput} from '@/hooks/input/useAutoFocusInput';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {setIssueNewCardStepAndData} from '@/libs/actions/Card/issuing';
import {resetValidateActionCodeSent} from '@/libs/actions/User';
import {Navigation} from '@/libs/Navigation';
import {convertToDisplayString, convertToFrontendAmountAsString} from '@/libs/text/CurrencyUtils';
import {ChoiceQuestion} from '@/pages/workspace/companyCards/ChoiceStep';
import {findCardNameError} from '@/pages/workspace/companyCards/card/findNameError';
import {ROUTES} from '@/ROUTES';
import type {IssueNewCard, Policy} from '@/types';
import {IssueNewCardFormInputIDs, type IssueNewLedgerraCardForm} from '@/types/form';
import {findLimitError, toStoredLimit} from '../limits';
import {listLimitTypes} from '../limitTypes';
import {getHolderName, getNameForHolder} from './holderName';
import {goOn, STEPS} from './stepOrder';

const {CARD_TYPE, STEP} = CONST.LEDGERRA_CARD;
const {ISSUE_NEW_LEDGERRA_CARD_FORM} = KORUNDKEYS.FORMS;
const {CARD_TITLE, LIMIT} = IssueNewCardFormInputIDs;

export type IssueStepProps = {policy: Policy; flow: IssueNewCard; backTo?: string};

export function CardTypeStep({policy, flow}: IssueStepProps) {
    const {translate} = useLocalize();
    return (
        <ChoiceQuestion
            question={translate('workspace.card.issueNewCard.chooseCardType')}
            choices={[
                {
                    value: CARD_TYPE.VIRTUAL,
                    text: translate('workspace.card.issueNewCard.virtualCard'),
                    description: translate('workspace.card.issueNewCard.virtualCardDescription'),
                },
                {
                    value: CARD_TYPE.PHYSICAL,
                    text: translate('workspace.card.issueNewCard.physicalCard'),
                    description: translate('workspace.card.issueNewCard.physicalCardDescription'),
                },
            ]}
            initialValue={flow.data?.cardType ?? CARD_TYPE.VIRTUAL}
            onNext={(cardType) => goOn(policy.id, flow, STEP.CARD_TYPE, {cardType})}
        />
    );
}

export function LimitTypeStep({policy, flow}: IssueStepProps) {
    const {translate} = useLocalize();
    const choices = listLimitTypes(policy, translate);
    return (
        <ChoiceQuestion
            question={translate('workspace.card.issueNewCard.chooseLimitType')}
            choices={choices}
            initialValue={flow.data?.limitType ?? choices.find(({isDisabled}) => !isDisabled)?.value}
            onNext={(limitType) => goOn(policy.id, flow, STEP.LIMIT_TYPE, {limitType})}
        />
    );
}

export function LimitStep({policy, flow}: IssueStepProps) {
    const {translate} = useLocalize();
    const {inputCallbackRef} = useAutoFocusInput();
    const {currency, limit} = flow.data ?? {};
    return (
        <StepForm<IssueNewLedgerraCardForm>
            formID={ISSUE_NEW_LEDGERRA_CARD_FORM}
            isEditing={!!flow.isEditing}
            title={translate('workspace.card.issueNewCard.setLimit')}
            validate={({limit: typed}, translateText) => {
                const error = findLimitError(typed, translateText);
                return error ? {[LIMIT]: error} : {};
            }}
            onSubmit={({limit: typed}) => goOn(policy.id, flow, STEP.LIMIT, {limit: toStoredLimit(typed)})}
        >
            <InputWrapper
                InputComponent={AmountForm}
                inputID={LIMIT}
                ref={inputCallbackRef}
                label={translate('workspace.card.issueNewCard.limit')}
                currency={currency}
                isCurrencyPressable={false}
                defaultValue={limit ? convertToFrontendAmountAsString(limit, currency, false) : ''}
                shouldSaveDraft
            />
        </StepForm>
    );
}

export function CardNameStep({policy, flow}: IssueStepProps) {
    const {translate} = useLocalize();
    const {inputCallbackRef} = useAutoFocusInput();
    const {assigneeEmail, cardTitle} = flow.data ?? {};
    const defaultName = useComputed(() => getNameForHolder(assigneeEmail), [assigneeEmail]);
    return (
        <StepForm<IssueNewLedgerraCardForm>
            formID={ISSUE_NEW_LEDGERRA_CARD_FORM}
            isEditing={!!flow.isEditing}
            title={translate('workspace.card.issueNewCard.giveItName')}
            disclaimer={translate('workspace.card.issueNewCard.giveItNameInstruction')}
            validate={({cardTitle: typed}, translateText) => {
                const error = findCardNameError(typed.trim(), translateText);
                return error ? {[CARD_TITLE]: error} : {};
            }}
            onSubmit={({cardTitle: typed}) => goOn(policy.id, flow, STEP.CARD_NAME, {cardTitle: typed.trim()})}
        >
            <InputWrapper
                InputComponent={TextInput}
                inputID={CARD_TITLE}
                ref={inputCallbackRef}
                label={translate('workspace.card.issueNewCard.cardName')}
                defaultValue={cardTitle ?? defaultName}
                shouldUseDefaultValue
            />
        </StepForm>
    );
}

/** All answers. The card is issued once the administrator has shown that it is them. */
export function IssueConfirmationStep({policy, flow, backTo}: IssueStepProps) {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    const {assigneeEmail, cardTitle = '', cardType, currency, limit, limitType} = flow.data ?? {};
    const holder = useComputed(() => formatPhoneNumber(getHolderName(assigneeEmail)), [assigneeEmail, formatPhoneNumber]);
    const isVirtual = cardType !== CARD_TYPE.PHYSICAL;
    const limitTypeName = listLimitTypes(policy, translate).find(({value}) => value === limitType)?.text ?? '';
    const firstStep = flow.isChangeAssigneeDisabled ? undefined : STEPS.indexOf(STEP.ASSIGNEE);
    return (
        <ConfirmationStep
            pageTitle={translate('workspace.card.issueNewCard.letsDoubleCheck')}
            summaryItems={[
                {
                    description: translate('workspace.card.issueNewCard.cardholder'),
                    title: holder,
                    stepIndex: firstStep,
                },
                {
                    description: translate('workspace.card.issueNewCard.cardType'),
                    title: translate(isVirtual ? 'workspace.card.issueNewCard.virtualCard' : 'workspace.card.issueNewCard.physicalCard'),
                    stepIndex: STEPS.indexOf(STEP.CARD_TYPE),
                },
                {description: translate('workspace.card.issueNewCard.limitType'), title: limitTypeName, stepIndex: STEPS.indexOf(STEP.LIMIT_TYPE)},
                {
                    description: translate('workspace.card.issueNewCard.limit'),
                    title: convertToDisplayString(limit, currency),
                    stepIndex: STEPS.indexOf(STEP.LIMIT),
                },
                {description: translate('workspace.card.issueNewCard.cardName'), title: cardTitle, stepIndex: STEPS.indexOf(STEP.CARD_NAME)},
            ]}
            isLoading={!!flow.isLoading}
            onMove={(stepIndex) => setIssueNewCardStepAndData({policyID: policy.id, step: STEPS[stepIndex], isEditing: true})}
            onNext={() => {
                resetValidateActionCodeSent();
                Navigation.navigate(ROUTES.WORKSPACE_LEDGERRA_CARD_ISSUE_NEW_CONFIRM_MAGIC_CODE.getRoute(policy.id, backTo));
            }}
        >
            {isVirtual && <Text style={[styles.textSupportingNormal, styles.ph5, styles.pv3]}>{translate('workspace.card.issueNewCard.willBeReady')}</Text>}
        </ConfirmationStep>
    );
}
