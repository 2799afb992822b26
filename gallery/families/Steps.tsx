import {useState} from 'react';
import {View} from 'react-native';
import {Button} from '@/components/Button';
import {InteractiveStepWrapper} from '@/components/InteractiveStepWrapper';
import {MenuItemWithTopDescription} from '@/components/MenuItem';
import {AddressStep, DateOfBirthStep, FullNameStep, RegistrationNumberStep} from '@/components/SubStepForms';
import {Text} from '@/components/Text';
import {usePersonalDetailsFormSubmit} from '@/hooks/useStepFormSubmit';
import {type SubStepProps, useSubStep} from '@/hooks/useSubStep';
import {useThemeStyles} from '@/hooks/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import type {Family} from '../types';

const formID = KORUNDKEYS.FORMS.PERSONAL_DETAILS_FORM;
const NAME_FIELDS = ['legalFirstName', 'legalLastName'] as const;
const BIRTH_FIELDS = ['dob'] as const;
const ADDRESS_FIELDS = ['addressLine1', 'city', 'state', 'zipPostCode'] as const;

function Name(props: SubStepProps) {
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

function Confirmation({onNext, onMove}: SubStepProps) {
    const styles = useThemeStyles();
    const [draft] = useKorund(KORUNDKEYS.FORMS.PERSONAL_DETAILS_FORM_DRAFT);
    return (
        <View style={[styles.flex1, styles.justifyContentBetween]}>
            <View>
                <Text style={[styles.textHeadlineLineHeightXXL, styles.ph5, styles.mb3]}>Is everything right?</Text>
                <MenuItemWithTopDescription
                    description="Legal name"
                    title={`${draft?.legalFirstName ?? ''} ${draft?.legalLastName ?? ''}`}
                    shouldShowRightIcon
                    onPress={() => onMove(0)}
                />
                <MenuItemWithTopDescription description="Date of birth" title={draft?.dob} shouldShowRightIcon onPress={() => onMove(1)} />
                <MenuItemWithTopDescription description="Address" title={draft?.addressLine1} shouldShowRightIcon onPress={() => onMove(2)} />
            </View>
            <Button success large text="Finish" style={styles.m5} onPress={() => onNext()} />
        </View>
    );
}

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
    const goBack = () => {
        if (isEditing) {
            goToTheLastStep();
        } else {
            prevScreen();
        }
    };
    if (isFinished) {
        return <Text>All done</Text>;
    }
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

function Registration() {
    return (
        <View style={{height: 480, marginHorizontal: -20}}>
            <RegistrationNumberStep
                formID={KORUNDKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM}
                inputID="accountNumber"
                defaultValue=""
                country="AU"
                isEditing={false}
                onNext={() => {}}
                onMove={() => {}}
                onSubmit={() => {}}
            />
        </View>
    );
}

export const steps: Family = {
    name: 'Steps',
    examples: [
        {name: 'A form in steps', render: () => <Flow />},
        {name: 'Registration number', render: () => <Registration />},
    ],
};
