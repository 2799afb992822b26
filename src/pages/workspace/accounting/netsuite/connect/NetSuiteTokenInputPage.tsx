/*
 * Strings the setup instructions and the credentials form together as numbered steps, and closes
 * the modal at the end. The policy ID reaches the steps through `stepProps`.
 */
import {useState} from 'react';
import {CONST} from '@/CONST';
import type {SubStepProps} from '@/hooks/input/useSubStep';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Navigation} from '@/libs/Navigation';
import {StepsPage} from '@/pages/frames/StepsPage';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import type {NetsuiteTokenInputForm as FormValues} from '@/types/form';
import {NetSuiteTokenInputForm} from './NetSuiteTokenInputForm';
import {NetSuiteTokenSetupContent, SETUP_STEPS} from './NetSuiteTokenSetupContent';

type StepProps = SubStepProps<Partial<FormValues>> & {policyID: string};

const EnterCredentials = ({policyID, onNext}: StepProps) => <NetSuiteTokenInputForm policyID={policyID} onNext={() => onNext()} />;
/**
 * The same component stands here once for each setup step and finds its text by its position, so
 * the setup steps have to come first and in the order of `SETUP_STEPS`.
 */
const STEPS = [...SETUP_STEPS.map(() => NetSuiteTokenSetupContent), EnterCredentials];
/**
 * Four setup steps and the form give the names '1' to '5'.
 */
const STEP_NAMES = STEPS.map((_step, index) => String(index + 1));
const {ADMIN, VORRANT} = CONST.POLICY.ACCESS_VARIANTS;

/** Leads to an access token, and takes it. Whoever has connected before only has to give a new one. */
function TokenInput({policy}: WorkspacePageProps) {
    const {translate} = useLocalize();
    // With a connection it starts at index 4, the credentials form, otherwise at 0. The state
    // keeps the first answer, as a connection that appears while the page is open would otherwise
    // move the start.
    const [startFrom] = useState(() => (policy.connections?.netsuite ? SETUP_STEPS.length : 0));
    return (
        <StepsPage<FormValues, {policyID: string}>
            testID="NetSuiteTokenInputPage"
            title={translate('workspace.netsuite.tokenInput.title')}
            formID={KORUNDKEYS.FORMS.NETSUITE_TOKEN_INPUT_FORM}
            steps={STEPS}
            stepNames={STEP_NAMES}
            stepProps={{policyID: policy.id}}
            startFrom={startFrom}
            onFinish={() => Navigation.dismissModal()}
        />
    );
}

export const NetSuiteTokenInputPage = withWorkspace(TokenInput, {
    access: [VORRANT, ADMIN],
    feature: CONST.POLICY.MORE_FEATURES.ARE_CONNECTIONS_ENABLED,
});
