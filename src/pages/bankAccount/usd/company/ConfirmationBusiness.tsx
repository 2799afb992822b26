/*
 * Sums up the answers about the company and asks for one last declaration before they are
 * confirmed. Each row shows a stored answer in readable form and, when pressed, moves to the
 * question it came from. The checkbox at the end is the only input, and the form is refused until
 * it is ticked.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {endSentence, getGap, joinTexts} from '@/common/joinTexts';
import {Text} from '@/components/kit/basics/Text';
import {TextLink} from '@/components/kit/basics/TextLink';
import {CheckboxWithLabel} from '@/components/kit/buttons/CheckboxWithLabel';
import {InputWrapper} from '@/components/kit/forms/Form';
import {StepForm} from '@/components/kit/forms/SubStepForms';
import {MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {getStateName} from '@/components/kit/pickers/PlaceSelector';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {findIndustry} from '@/libs/model/IndustryCodes';
import {formatWithUTCTimeZone} from '@/libs/text/DateUtils';
import {type ReimbursementAccountForm, ReimbursementAccountInputIDs} from '@/types/form';
import {SET_UP_FORM, type SetUpStepProps as StepProps, useSaveAnswers as useSave, useSetUp, useSubStepValues} from '../../form/useSetUp';
import {FIELDS} from './answers';

const {BUSINESS_INFO_STEP} = ReimbursementAccountInputIDs;
/**
 * These IDs are also the keys under which the answers are stored, so the address row can look its
 * four parts up with them.
 */
const {STREET, CITY, STATE, ZIP_CODE, HAS_NO_CONNECTION_TO_CANNABIS} = BUSINESS_INFO_STEP;
/**
 * Positions handed to onMove. They have to agree with the order of STEPS in BusinessInfo, or a row
 * would open another question than its own.
 */
const {BUSINESS_INFO} = CONST.REIMBURSEMENT_ACCOUNT.SUBSTEP_INDEX;

/**
 * Declared outside the summary because it is passed on as a component: a function made anew on
 * each render would count as a new type to React and be mounted again.
 */
function ConfirmCompanyLabel() {
    const {translate} = useLocalize();
    // Two separate texts, since only the second becomes the link. The gap between them and the end
    // of the sentence are added by helpers, and the checkbox joins the same two for its
    // accessibility label.
    const [claim, list] = [translate('businessInfoStep.confirmCompanyIsNot'), translate('businessInfoStep.listOfRestrictedBusinesses')];
    return (
        <Text>
            {claim + getGap(claim, list)}
            <TextLink href={CONST.LIST_OF_RESTRICTED_BUSINESSES}>{endSentence(list)}</TextLink>
        </Text>
    );
}

export function ConfirmationBusiness(step: StepProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // While a request runs the rows are disabled as well, without being greyed out, so nobody
    // moves to another question in the middle of it.
    const {isLoading, error} = useSetUp();
    const values = useSubStepValues(BUSINESS_INFO_STEP);
    // The stored answer is plain text. Looking it up among the known types leaves undefined for an
    // empty or unknown one, and its row then stays blank instead of asking for a translation that
    // does not exist.
    const type = Object.keys(CONST.INCORPORATION_TYPES).find((key) => key === values.incorporationType) as keyof typeof CONST.INCORPORATION_TYPES | undefined;
    // Each row is a label, a title and the position of its question; the position is also the
    // React key, so no two rows may share one. The address "1 Main St", "Austin", "TX", "78701"
    // becomes "1 Main St, Austin, TX 78701". An empty date is passed over and not formatted. An
    // industry code without a known name is shown alone, with no dash.
    const rows = [
        [translate('businessInfoStep.businessName'), values.companyName, BUSINESS_INFO.BUSINESS_NAME],
        [translate('businessInfoStep.taxIDNumber'), values.companyTaxID, BUSINESS_INFO.TAX_ID_NUMBER],
        [translate('businessInfoStep.companyWebsite'), values.website, BUSINESS_INFO.COMPANY_WEBSITE],
        [translate('common.phoneNumber'), values.companyPhone, BUSINESS_INFO.PHONE_NUMBER],
        [
            translate('businessInfoStep.businessAddress'),
            `${values[STREET]}, ${values[CITY]}, ${values[STATE]} ${values[ZIP_CODE]}`,
            BUSINESS_INFO.COMPANY_ADDRESS,
        ],
        [translate('businessInfoStep.businessType'), type ? translate(`businessInfoStep.incorporationType.${type}`) : '', BUSINESS_INFO.COMPANY_TYPE],
        [
            translate('businessInfoStep.incorporationDate'),
            values.incorporationDate && formatWithUTCTimeZone(values.incorporationDate, CONST.DATE.MONTH_DAY_YEAR_ABBR_FORMAT),
            BUSINESS_INFO.INCORPORATION_DATE,
        ],
        [translate('businessInfoStep.incorporationState'), getStateName(values.incorporationState, translate), BUSINESS_INFO.INCORPORATION_STATE],
        [
            translate('businessInfoStep.industry'),
            [values.industryCode, findIndustry(values.industryCode)?.value].filter(Boolean).join(' - '),
            BUSINESS_INFO.INCORPORATION_CODE,
        ],
    ] as const;

    // An unticked box and an unanswered one are refused alike. The stored value can be an empty
    // text before the first answer, so it is compared with true to give the checkbox a real
    // boolean.
    return (
        <StepForm<Partial<ReimbursementAccountForm>>
            formID={SET_UP_FORM.formID}
            isEditing={false}
            title={translate('personalInfoStep.isThisRight')}
            validate={({hasNoConnectionToCannabis}, translateText) =>
                hasNoConnectionToCannabis ? {} : {hasNoConnectionToCannabis: translateText('bankAccount.error.restrictedBusiness')}
            }
            onSubmit={useSave(step, FIELDS.confirmation, true)}
            submitButtonText={translate('common.confirm')}
            isLoading={isLoading}
            error={error}
            enabledWhenOffline={false}
        >
            <View style={styles.mhn5}>
                {rows.map(([description, title, stepIndex]) => (
                    <MenuItemWithTopDescription
                        key={stepIndex}
                        description={description}
                        title={title}
                        numberOfLinesTitle={0}
                        shouldShowRightIcon
                        disabled={isLoading}
                        shouldGreyOutWhenDisabled={false}
                        onPress={() => step.onMove(stepIndex)}
                        forwardedFSClass={SET_UP_FORM.forwardedFSClass}
                    />
                ))}
            </View>
            <InputWrapper
                InputComponent={CheckboxWithLabel}
                inputID={HAS_NO_CONNECTION_TO_CANNABIS}
                valueType="boolean"
                LabelComponent={ConfirmCompanyLabel}
                accessibilityLabel={joinTexts(translate('businessInfoStep.confirmCompanyIsNot'), translate('businessInfoStep.listOfRestrictedBusinesses'))}
                defaultValue={values.hasNoConnectionToCannabis === true}
                style={styles.mt4}
                shouldSaveDraft
            />
        </StepForm>
    );
}
