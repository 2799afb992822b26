/*
 * Shows the fields for NetSuite's credentials and connects the workspace with what was typed. The
 * form checks that no field is empty before it submits, and the submit hands the connecting to
 * `leaveAfter`. That was set up with `onNext`, so the way out of this step is the callback of the
 * surrounding steps and not a route.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {FormProvider, InputWrapper} from '@/components/kit/forms/Form';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {useAutoFocusInput} from '@/hooks/input/useAutoFocusInput';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {connectPolicyToNetSuite} from '@/libs/actions/connections/netsuite';
import {getFieldRequiredErrors} from '@/libs/text/ValidationUtils';
import {useLeaveAfter} from '@/pages/frames/useLeaveAfter';
import {NetSuiteTokenInputFormInputIDs, type NetsuiteTokenInputForm} from '@/types/form';
import {Instructions} from '../Instructions';

const {NETSUITE_ACCOUNT_ID, NETSUITE_TOKEN_SECRET} = NetSuiteTokenInputFormInputIDs;
/**
 * One list drives the fields, their labels and the check for empty values. An ID added to it is
 * shown and required at once, but is sent only if `onSubmit` picks it out too. The order of the
 * list is the order of the fields.
 */
const INPUT_IDS = Object.values(NetSuiteTokenInputFormInputIDs);

type NetSuiteTokenInputFormProps = {policyID: string | undefined; onNext: () => void};

/** Takes the token, which lies in no draft, and is sent as it was typed. */
export function NetSuiteTokenInputForm({policyID, onNext}: NetSuiteTokenInputFormProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {inputCallbackRef} = useAutoFocusInput();
    const leaveAfter = useLeaveAfter({onBackButtonPress: onNext});
    return (
        <FormProvider<NetsuiteTokenInputForm>
            formID={KORUNDKEYS.FORMS.NETSUITE_TOKEN_INPUT_FORM}
            style={[styles.mh5, styles.flexGrow1]}
            submitButtonText={translate('common.confirm')}
            shouldTrimValues={false}
            allowHTML
            validate={(values) => getFieldRequiredErrors(values, INPUT_IDS)}
            onSubmit={({netSuiteAccountID, netSuiteTokenID, netSuiteTokenSecret}) => {
                // Without a policy ID there is nothing to connect, so the submit does nothing and
                // the step is not left.
                if (policyID) {
                    leaveAfter(() => connectPolicyToNetSuite(policyID, {netSuiteAccountID, netSuiteTokenID, netSuiteTokenSecret}));
                }
            }}
        >
            <Text role={CONST.ROLE.HEADER} aria-level={2} style={[styles.textHeadlineLineHeightXXL, styles.mb6]}>
                {translate('workspace.netsuite.tokenInput.formSteps.enterCredentials.title')}
            </Text>
            {INPUT_IDS.map((inputID, index) => {
                // The input ID is part of the key of the text, so each ID in the list needs a text
                // of its own under `formInputs`.
                const label = translate(`workspace.netsuite.tokenInput.formSteps.enterCredentials.formInputs.${inputID}`);
                // Only the first field, at index 0, gets the ref for the focus, since one field
                // alone can hold it. The secret is masked, and the account ID has its instructions
                // right below it.
                return (
                    <View key={inputID} style={styles.mb4}>
                        <InputWrapper
                            InputComponent={TextInput}
                            inputID={inputID}
                            label={label}
                            accessibilityLabel={label}
                            role={CONST.ROLE.PRESENTATION}
                            spellCheck={false}
                            autoCorrect={false}
                            autoComplete="off"
                            secureTextEntry={inputID === NETSUITE_TOKEN_SECRET}
                            ref={index === 0 ? inputCallbackRef : undefined}
                        />
                        {inputID === NETSUITE_ACCOUNT_ID && (
                            <Instructions text={translate('workspace.netsuite.tokenInput.formSteps.enterCredentials.netSuiteAccountIDDescription')} />
                        )}
                    </View>
                );
            })}
        </FormProvider>
    );
}
