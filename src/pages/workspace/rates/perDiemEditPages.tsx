/*
 * Lets an admin change one per diem amount, on a separate page for the destination's name, the
 * amount's name, the amount itself and the currency. Each page finds its record through
 * describeSubRatePage, which also gives the frame whether the page may open and where it leads
 * back to. Three pages check and save typed text through ValuePage, while the currency is picked
 * from a list and saved at once. The destination and currency belong to the whole rate, so their
 * actions take only the rateID, and the other two also take the subRateID.
 */
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {AmountForm} from '@/components/kit/inputs/AmountForm';
import {CurrencySelectionList} from '@/components/kit/pickers/CurrencySelectionList';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {Translate} from '@/languages';
import {editPerDiemRateAmount, editPerDiemRateCurrency, editPerDiemRateDestination, editPerDiemRateSubrate} from '@/libs/actions/Policy/rules';
import {convertToFrontendAmountAsString} from '@/libs/text/CurrencyUtils';
import {PanelPage} from '@/pages/frames/PanelPage';
import {useLeaveAfter} from '@/pages/frames/useLeaveAfter';
import {ValuePage} from '@/pages/frames/ValuePage';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import {type WorkspacePerDiemForm, WorkspacePerDiemFormInputIDs} from '@/types/form';
import {toStoredRate} from './distanceRates';
import {findSubRate} from './perDiemRates';

const {AMOUNT, DESTINATION, SUBRATE} = WorkspacePerDiemFormInputIDs;
/**
 * The three pages with a text field share this form, and each writes to its own input ID in it.
 */
const FORM = KORUNDKEYS.FORMS.WORKSPACE_PER_DIEM_FORM;
/**
 * One condition for the four pages, so that they can't differ in which feature they need.
 */
const RULES = {feature: CONST.POLICY.MORE_FEATURES.ARE_PER_DIEM_RATES_ENABLED} as const;

type SubRatePage = WorkspacePageProps<{rateID: string; subRateID: string}>;

/** The rate that a page changes, and what all these pages have in common. */
function describeSubRatePage({policy, route}: SubRatePage) {
    const {rateID, subRateID} = route.params;
    // Both can be missing: unit when the workspace has no per diem unit, and subRate when an ID in
    // the route matches nothing, for example after a deletion.
    const {unit, subRate} = findSubRate(policy, rateID, subRateID);
    const backTo = ROUTES.WORKSPACE_PER_DIEM_DETAILS.getRoute(policy.id, rateID, subRateID);
    // The page is allowed only while the amount exists. The hooks and the markup of a page are
    // still evaluated without it, which is why they read subRate with a fallback.
    return {id: policy.id, rateID, subRateID, unit, subRate, page: {isAllowed: !!subRate, backTo}};
}

/**
 * Expects a name that is already trimmed, so that one of spaces counts as empty. A name of exactly
 * the limit passes and one character more fails. The length is in UTF-16 units, so an emoji can
 * count as two or more.
 */
function findNameError(name: string, translate: Translate): string | undefined {
    const limit = CONST.MAX_LENGTH_256;
    if (!name) {
        return translate('common.error.fieldRequired');
    }
    return name.length > limit ? translate('common.error.characterLimitExceedCounter', name.length, limit) : undefined;
}

/**
 * The name is stored once for the destination, so a new one shows on all its amounts. It is
 * trimmed both for the check and for saving, otherwise the saved text could differ from the one
 * that was checked.
 */
function PerDiemDestination(props: SubRatePage) {
    const {translate} = useLocalize();
    const {id, rateID, unit, subRate, page} = describeSubRatePage(props);
    return (
        <ValuePage<WorkspacePerDiemForm>
            {...page}
            testID="EditPerDiemDestinationPage"
            title={translate('workspace.perDiem.destination')}
            text={translate('workspace.perDiem.nameOfDestination')}
            formID={FORM}
            inputID={DESTINATION}
            label={translate('workspace.perDiem.destination')}
            value={subRate?.destination ?? ''}
            findError={(name) => findNameError(name.trim(), translate)}
            onSave={(name) => unit && editPerDiemRateDestination(id, rateID, unit, name.trim())}
        />
    );
}

/**
 * Unlike the destination's name, this one belongs to a single amount, hence the subRateID in the
 * action. Another amount with the same name is not refused here.
 */
function PerDiemSubrate(props: SubRatePage) {
    const {translate} = useLocalize();
    const {id, rateID, subRateID, unit, subRate, page} = describeSubRatePage(props);
    return (
        <ValuePage<WorkspacePerDiemForm>
            {...page}
            testID="EditPerDiemSubratePage"
            title={translate('workspace.perDiem.subrate')}
            formID={FORM}
            inputID={SUBRATE}
            label={translate('workspace.perDiem.subrate')}
            value={subRate?.subRateName ?? ''}
            findError={(name) => findNameError(name.trim(), translate)}
            onSave={(name) => unit && editPerDiemRateSubrate(id, rateID, subRateID, unit, name.trim())}
        />
    );
}

/**
 * Converts the text in the same way for the check and for saving: 850,5 is stored as 85050.
 * Because the check looks at the rounded result, an entry that rounds down to zero is refused like
 * a plain 0, and so is text that gives NaN, since NaN > 0 is false.
 */
function PerDiemAmount(props: SubRatePage) {
    const {translate} = useLocalize();
    const {id, rateID, subRateID, unit, subRate, page} = describeSubRatePage(props);
    // Without an amount the field is still given a value, made from 0 and no currency.
    const {rate = 0, currency} = subRate ?? {};
    return (
        <ValuePage<WorkspacePerDiemForm, typeof AmountForm>
            {...page}
            testID="EditPerDiemAmountPage"
            title={translate('workspace.perDiem.amount')}
            formID={FORM}
            inputID={AMOUNT}
            label={translate('workspace.perDiem.amount')}
            value={convertToFrontendAmountAsString(rate, currency)}
            InputComponent={AmountForm}
            inputProps={{currency, isCurrencyPressable: false}}
            findError={(typed) => (toStoredRate(typed) > 0 ? undefined : translate('common.error.lowRateError'))}
            onSave={(typed) => unit && editPerDiemRateAmount(id, rateID, subRateID, unit, toStoredRate(typed))}
        />
    );
}

/**
 * Saves on the choice itself, without a button. Choosing the current currency leaves the page
 * without calling the action. A rate stored without a currency is read as USD, so choosing USD
 * there sends nothing either.
 */
function PerDiemCurrency(props: SubRatePage) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {id, rateID, unit, subRate, page} = describeSubRatePage(props);
    // Takes the same isAllowed and backTo as the frame, so leaving after a choice leads to the
    // same details page.
    const leaveAfter = useLeaveAfter(page);
    return (
        <PanelPage {...page} testID="EditPerDiemCurrencyPage" title={translate('common.currency')}>
            <Text style={[styles.textSupportingNormal, styles.ph5, styles.pb3]}>{translate('workspace.perDiem.currencyOfDestination')}</Text>
            <CurrencySelectionList
                searchInputLabel={translate('common.search')}
                initiallySelectedCurrencyCode={subRate?.currency}
                onSelect={({currencyCode}) =>
                    leaveAfter(() => (unit && currencyCode !== subRate?.currency ? editPerDiemRateCurrency(id, rateID, unit, currencyCode) : undefined))
                }
            />
        </PanelPage>
    );
}

export const EditPerDiemDestinationPage = withWorkspace(PerDiemDestination, RULES);
export const EditPerDiemSubratePage = withWorkspace(PerDiemSubrate, RULES);
export const EditPerDiemAmountPage = withWorkspace(PerDiemAmount, RULES);
export const EditPerDiemCurrencyPage = withWorkspace(PerDiemCurrency, RULES);
