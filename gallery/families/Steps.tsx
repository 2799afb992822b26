/*
 * Shows forms that are filled in step by step, first as a whole flow and then as single steps. In
 * Flow, useSubStep picks the current component from STEPS; the form steps submit through a hook
 * that is told to save a draft, and Confirmation reads that draft back for its summary. The single
 * steps have no flow around them, so they get fixed props and, where they collect answers, keep
 * them in their own state.
 */
import {type ReactNode, useState} from 'react';
import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {InteractiveStepWrapper} from '@/components/kit/forms/InteractiveStepWrapper';
import {
    AddressStep,
    ConfirmationStep,
    DateOfBirthStep,
    FullNameStep,
    PushRowFieldsStep,
    RegistrationNumberStep,
    YesNoStep,
} from '@/components/kit/forms/SubStepForms';
import {usePersonalDetailsFormSubmit} from '@/hooks/input/useStepFormSubmit';
import {type SubStepProps, useSubStep} from '@/hooks/input/useSubStep';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import type {Family} from '../types';

const formID = KORUNDKEYS.FORMS.PERSONAL_DETAILS_FORM;
/**
 * Each list goes both to the submit hook and to the step's stepFields, so the fields a step
 * handles and the fields it submits stay the same. The names are also the keys of the draft.
 */
const NAME_FIELDS = ['legalFirstName', 'legalLastName'] as const;
const BIRTH_FIELDS = ['dob'] as const;
const ADDRESS_FIELDS = ['addressLine1', 'city', 'state', 'zipPostCode'] as const;

function Name(props: SubStepProps) {
    // The draft may be undefined, hence the optional chaining and the empty defaults below. With a
    // draft, the name typed earlier is filled in again.
    const [draft] = useKorund(KORUNDKEYS.FORMS.PERSONAL_DETAILS_FORM_DRAFT);
    const onSubmit = usePersonalDetailsFormSubmit({fieldIds: NAME_FIELDS, onNext: props.onNext, shouldSaveDraft: true});
    return (
        <FullNameStep
            {...props}
            formID={formID}
            formTitle="What's your legal name?"
            onSubmit={onSubmit}
            stepFields={NAME_FIELDS}
            firstNameInputID="legalFirstName"
            lastNameInputID="legalLastName"
            defaultValues={{firstName: draft?.legalFirstName ?? '', lastName: draft?.legalLastName ?? ''}}
            shouldShowHelpLinks
        />
    );
}

function Birth(props: SubStepProps) {
    const onSubmit = usePersonalDetailsFormSubmit({fieldIds: BIRTH_FIELDS, onNext: props.onNext, shouldSaveDraft: true});
    return (
        <DateOfBirthStep
            {...props}
            formID={formID}
            formTitle="What's your date of birth?"
            onSubmit={onSubmit}
            stepFields={BIRTH_FIELDS}
            dobInputID="dob"
            dobDefaultValue="1990-04-12"
            shouldShowPatriotActLink
        />
    );
}

/**
 * The step speaks of street and zipCode, the form of addressLine1 and zipPostCode, and
 * inputFieldsIDs maps one to the other. defaultValues uses the step's names, not the form's.
 */
function Address(props: SubStepProps) {
    const onSubmit = usePersonalDetailsFormSubmit({fieldIds: ADDRESS_FIELDS, onNext: props.onNext, shouldSaveDraft: true});
    return (
        <AddressStep
            {...props}
            formID={formID}
            formTitle="What's your address?"
            formPOBoxDisclaimer="No post office boxes, please."
            onSubmit={onSubmit}
            stepFields={ADDRESS_FIELDS}
            inputFieldsIDs={{street: 'addressLine1', city: 'city', state: 'state', zipCode: 'zipPostCode'}}
            defaultValues={{street: '12 Harbour Lane', city: 'Portland', state: 'OR', zipCode: '97201'}}
        />
    );
}

/**
 * Each stepIndex is a position in STEPS: 0 is Name, 1 is Birth and 2 is Address. Reordering STEPS
 * without changing these numbers would send a summary row to the wrong step. Of the address only
 * the first line is shown.
 */
function Confirmation(props: SubStepProps) {
    const [draft] = useKorund(KORUNDKEYS.FORMS.PERSONAL_DETAILS_FORM_DRAFT);
    const summaryItems = [
        {description: 'Legal name', title: `${draft?.legalFirstName ?? ''} ${draft?.legalLastName ?? ''}`, stepIndex: 0},
        {description: 'Date of birth', title: draft?.dob ?? '', stepIndex: 1},
        {description: 'Address', title: draft?.addressLine1 ?? '', stepIndex: 2},
    ];
    return <ConfirmationStep {...props} pageTitle="Is everything right?" summaryItems={summaryItems} />;
}

/**
 * Confirmation comes last because it sums up the steps before it. Flow names four steps for the
 * header, so a step added here needs a name there too.
 */
const STEPS = [Name, Birth, Address, Confirmation];

function Flow() {
    const [isFinished, setIsFinished] = useState(false);
    const {
        componentToRender: Step,
        isEditing,
        screenIndex,
        prevScreen,
        nextScreen,
        moveTo,
        goToTheLastStep,
    } = useSubStep({
        bodyContent: STEPS,
        onFinished: () => setIsFinished(true),
    });
    // A step opened for editing goes back to the last step, the summary, and not to the step
    // before it in the order.
    const goBack = () => {
        if (isEditing) {
            goToTheLastStep();
        } else {
            prevScreen();
        }
    };
    // This return has to stay below the hooks, since React needs the same hooks to run on each
    // render.
    if (isFinished) {
        return <Text>All done</Text>;
    }
    // The key mounts a new component whenever the screen changes, so no local state is carried
    // from one step to the next. The check on Step covers the case where there is no component to
    // draw.
    return (
        <View style={{height: 640, margin: -20, borderRadius: 16, overflow: 'hidden'}}>
            <InteractiveStepWrapper
                wrapperID="PersonalInfo"
                headerTitle="Personal info"
                handleBackButtonPress={goBack}
                stepNames={['1', '2', '3', '4']}
                startStepIndex={1}
            >
                {!!Step && <Step key={screenIndex} isEditing={isEditing} onNext={nextScreen} onMove={moveTo} />}
            </InteractiveStepWrapper>
        </View>
    );
}

const nothing = () => {};
/**
 * The props a step would otherwise get from useSubStep: it is not being edited, and moving on does
 * nothing.
 */
const ALONE = {isEditing: false, onNext: nothing, onMove: nothing};

const Frame = ({children}: {children: ReactNode}) => <View style={{height: 400, marginHorizontal: -20, marginBottom: -20}}>{children}</View>;

function Registration() {
    return (
        <Frame>
            <RegistrationNumberStep
                {...ALONE}
                formID={KORUNDKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM}
                inputID="accountNumber"
                defaultValue=""
                country="AU"
                onSubmit={nothing}
            />
        </Frame>
    );
}

/**
 * An empty answer means that nothing has been submitted yet. The submitted text always contains a
 * comma, so it is never empty, and 'corp, food', for example, replaces the form. The default
 * 'corp' is a key of optionsList, not its label.
 */
function BusinessType() {
    const [answer, setAnswer] = useState('');
    if (answer) {
        return <Text>{answer}</Text>;
    }
    return (
        <Frame>
            <PushRowFieldsStep
                {...ALONE}
                formID={KORUNDKEYS.FORMS.ENABLE_GLOBAL_REIMBURSEMENTS}
                formTitle="What type of business is it?"
                onSubmit={({applicantTypeId, natureOfBusiness}) => setAnswer(`${applicantTypeId}, ${natureOfBusiness}`)}
                pushRowFields={[
                    {
                        inputID: 'applicantTypeId',
                        description: 'Business type',
                        optionsList: {corp: 'Corporation', partners: 'Partnership'},
                        defaultValue: 'corp',
                    },
                    {inputID: 'natureOfBusiness', description: 'Business category', optionsList: {food: 'Food and drink', retail: 'Retail'}},
                ]}
            />
        </Frame>
    );
}

const QUESTIONS = ['Do you own 25% or more of Orchard Lane?', 'Does anybody else own 25% or more?'];

/**
 * The number of answers is also the index of the next question. With none the first is asked and
 * with [true] the second; after [true, false] the index is 2, title is undefined and the text
 * reads 'true, false'.
 */
function Questions() {
    const [answers, setAnswers] = useState<boolean[]>([]);
    const title = QUESTIONS[answers.length];
    if (!title) {
        return <Text>{answers.join(', ')}</Text>;
    }
    return (
        <Frame>
            <YesNoStep title={title} description="The bank needs to know who owns the business." onSelectedValue={(isYes) => setAnswers([...answers, isYes])} />
        </Frame>
    );
}

/**
 * Only the first row has a stepIndex. onMove comes from ALONE, so moving from there does nothing.
 */
function Refused() {
    const summaryItems = [
        {description: 'Legal name', title: 'Amara Osei', stepIndex: 0},
        {description: 'Country', title: 'United States'},
    ];
    return (
        <Frame>
            <ConfirmationStep {...ALONE} pageTitle="Is everything right?" summaryItems={summaryItems} error="We couldn't verify these details." />
        </Frame>
    );
}

/**
 * Each render returns an element, so the hooks and state belong to the component inside it and not
 * to the caller of render.
 */
export const steps: Family = {
    name: 'Steps',
    examples: [
        {name: 'A form in steps', render: () => <Flow />},
        {name: 'Registration number', render: () => <Registration />},
        {name: 'Choices', render: () => <BusinessType />},
        {name: 'Yes or no', render: () => <Questions />},
        {name: 'Refused at the end', render: () => <Refused />},
    ],
};
