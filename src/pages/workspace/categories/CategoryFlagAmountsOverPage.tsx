/*
 * Lets a workspace set the amount above which expenses in one category are flagged, and what that
 * amount applies to. The amount lives in the form under its input ID, while the limit type lives
 * in component state because its selector is not a form input. Both meet in the submit handler,
 * which stores them together in one action and only when at least one has changed. Leaving the
 * page goes through the same callback as the back button, so a save and a plain return both end at
 * the category.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {InputWrapper} from '@/components/kit/forms/Form';
import {AmountForm} from '@/components/kit/inputs/AmountForm';
import {useAutoFocusInput} from '@/hooks/input/useAutoFocusInput';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useFollowedState} from '@/hooks/react/useFollowedState';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {setPolicyCategoryMaxAmount} from '@/libs/actions/Policy/coding';
import {convertToFrontendAmountAsString} from '@/libs/text/CurrencyUtils';
import {EditForm} from '@/pages/frames/EditForm';
import {PanelPage} from '@/pages/frames/PanelPage';
import {useLeaveAfter} from '@/pages/frames/useLeaveAfter';
import {type WorkspaceCategoryFlagAmountsOverForm, WorkspaceCategoryFlagAmountsOverFormInputIDs} from '@/types/form';
import {ExpenseLimitTypeSelector} from './ExpenseLimitTypeSelector';
import {getLimitType, hasLimit} from './expenseLimit';
import {type CategoryPageProps, withCategory} from './withCategory';

const {DAILY} = CONST.POLICY.EXPENSE_LIMIT_TYPES;

function FlagAmountsOver({policy, category, goToCategory}: CategoryPageProps) {
    const {translate} = useLocalize();
    const styles = useThemeStyles();
    const {inputCallbackRef} = useAutoFocusInput();
    const leaveAfter = useLeaveAfter({onBackButtonPress: goToCategory});
    // Serves twice: it fills the field at first and is the text that the submitted amount is
    // compared with. Both uses need the same format, or an untouched form would count as changed.
    // A category without a limit gives an empty field rather than a zero.
    const storedLimit = hasLimit(category) ? convertToFrontendAmountAsString(category.maxExpenseAmount, policy.outputCurrency) : '';
    // Starts from the type stored on the category. It also picks the explanation above the field,
    // so choosing the daily type changes that text before anything is saved.
    const [limitType, setLimitType] = useFollowedState(getLimitType(category));
    const title = translate('workspace.categories.rules.flagAmountsOver');
    return (
        <PanelPage testID="CategoryFlagAmountsOverPage" title={title} onBackButtonPress={goToCategory}>
            <EditForm<WorkspaceCategoryFlagAmountsOverForm>
                formID={KORUNDKEYS.FORMS.WORKSPACE_CATEGORY_FLAG_AMOUNTS_OVER_FORM}
                onSubmit={({maxExpenseAmount = ''}) =>
                    leaveAfter(() => {
                        // Either difference is enough to write. With no limit stored and the field
                        // left empty, a new type alone still saves, with an empty amount. Clearing
                        // a stored amount also differs, so the empty text reaches the action.
                        if (maxExpenseAmount !== storedLimit || limitType !== getLimitType(category)) {
                            setPolicyCategoryMaxAmount(policy.id, category.name, maxExpenseAmount, limitType);
                        }
                    })
                }
            >
                <Text style={[styles.textSupportingNormal, styles.pb5]}>
                    {translate(`workspace.categories.rules.${limitType === DAILY ? 'flagAmountsPerDayDescription' : 'flagAmountsOverDescription'}`)}
                </Text>
                <InputWrapper
                    InputComponent={AmountForm}
                    inputID={WorkspaceCategoryFlagAmountsOverFormInputIDs.MAX_EXPENSE_AMOUNT}
                    label={translate('iou.amount')}
                    hint={translate('workspace.categories.rules.flagAmountsOverHint')}
                    currency={policy.outputCurrency}
                    isCurrencyPressable={false}
                    defaultValue={storedLimit}
                    ref={inputCallbackRef}
                />
                <View style={[styles.mhn5, styles.mt3]}>
                    <ExpenseLimitTypeSelector
                        defaultValue={limitType}
                        label={translate('workspace.categories.rules.expenseLimitType')}
                        setNewExpenseLimitType={setLimitType}
                    />
                </View>
            </EditForm>
        </PanelPage>
    );
}

export const CategoryFlagAmountsOverPage = withCategory(FlagAmountsOver);
