import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import type {Translate} from '@/languages';
import type {AccountingEntry, Maybe, NetSuiteCustomList, NetSuiteCustomSegment, NetSuiteData, Policy} from '@/types';

export type AccountOption = {value: string; text: string; keyForList: string; isSelected: boolean};

type Accounts = readonly AccountingEntry[] | undefined;
type TaxAccount = NonNullable<NetSuiteData['taxAccountsList']>[number];

const {ACCOUNTS_PAYABLE, BANK, CREDIT_CARD} = CONST.NETSUITE_ACCOUNT_TYPE;

const isCountry = (country: string | undefined, code: string) => country?.toUpperCase() === code;
const getData = (policy: Maybe<Policy>) => policy?.connections?.netsuite?.options?.data;
const getSyncOptions = (policy: Maybe<Policy>) => policy?.connections?.netsuite?.options?.config?.syncOptions;
const ofTypes = (accounts: Accounts, ...types: Array<string | undefined>) => accounts?.filter(({type}) => types.includes(type)) ?? [];

export function getFilteredReimbursableAccountOptions(accounts: Accounts): AccountingEntry[] {
    return ofTypes(accounts, BANK, CREDIT_CARD);
}

export function getFilteredCollectionAccountOptions(accounts: Accounts): AccountingEntry[] {
    return ofTypes(accounts, BANK);
}

export function getFilteredApprovalAccountOptions(accounts: Accounts): AccountingEntry[] {
    return ofTypes(accounts, ACCOUNTS_PAYABLE);
}

/** The first account stands in until one has been chosen. */
export function findSelectedBankAccountWithDefaultSelect(accounts: Accounts, selectedID: string | undefined): AccountingEntry | undefined {
    return accounts?.find(({id}) => id === selectedID) ?? accounts?.[0];
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function findSelectedTaxAccountWithDefaultSelect(accounts: readonly TaxAccount[] | undefined, selectedID: string | undefined): TaxAccount | undefined {
    return accounts?.find(({externalID}) => externalID === selectedID) ?? accounts?.[0];
}

function toOptions(accounts: Accounts, selectedID: string | undefined): AccountOption[] {
    const selected = findSelectedBankAccountWithDefaultSelect(accounts, selectedID);
    return accounts?.map((account) => ({value: account.id, text: account.name, keyForList: account.id, isSelected: account === selected})) ?? [];
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function getNetSuitePayableAccountOptions(policy: Maybe<Policy>, selectedID: string | undefined): AccountOption[] {
    return toOptions(getData(policy)?.payableList, selectedID);
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function getNetSuiteReceivableAccountOptions(policy: Maybe<Policy>, selectedID: string | undefined): AccountOption[] {
    return toOptions(getData(policy)?.receivableList, selectedID);
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function getNetSuiteReimbursableAccountOptions(policy: Maybe<Policy>, selectedID: string | undefined): AccountOption[] {
    return toOptions(getFilteredReimbursableAccountOptions(getData(policy)?.payableList), selectedID);
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function getNetSuiteCollectionAccountOptions(policy: Maybe<Policy>, selectedID: string | undefined): AccountOption[] {
    return toOptions(getFilteredCollectionAccountOptions(getData(policy)?.payableList), selectedID);
}

export function getNetSuiteApprovalAccountOptions(policy: Maybe<Policy>, selectedID: string | undefined, translate: Translate): AccountOption[] {
    const name = translate('workspace.netsuite.advancedConfig.defaultApprovalAccount');
    const defaultEntry = {id: CONST.NETSUITE_APPROVAL_ACCOUNT_DEFAULT, name, type: ACCOUNTS_PAYABLE};
    return toOptions(getFilteredApprovalAccountOptions([defaultEntry, ...(getData(policy)?.payableList ?? [])]), selectedID);
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function getNetSuiteTaxAccountOptions(policy: Maybe<Policy>, country: string | undefined, selectedID: string | undefined): AccountOption[] {
    const accounts = getData(policy)?.taxAccountsList?.filter((account) => account.country === country);
    return toOptions(
        accounts?.map(({externalID, name}) => ({id: externalID, name})),
        selectedID,
    );
}

/** Sales tax in the United States is no part of an expense's record there, unless the company has asked for it. */
export function canUseTaxNetSuite(canUseUnitedStatesTax: boolean | undefined, subsidiaryCountry: string | undefined): boolean {
    return !!subsidiaryCountry && (!!canUseUnitedStatesTax || !isCountry(subsidiaryCountry, 'US'));
}

export function canUseProvincialTaxNetSuite(subsidiaryCountry: string | undefined): boolean {
    return isCountry(subsidiaryCountry, 'CA');
}

export function isNetSuiteCustomSegmentRecord(entry: NetSuiteCustomList | NetSuiteCustomSegment): entry is NetSuiteCustomSegment {
    return 'segmentName' in entry;
}

/** "Customers and projects, imported as tags". Nothing when neither is imported. */
export function getCustomersOrJobsLabelNetSuite(policy: Maybe<Policy>, translate: Translate): string | undefined {
    const mapping = getSyncOptions(policy)?.mapping;
    const imported = (['customers', 'jobs'] as const).flatMap((field) => {
        const type = mapping?.[field];
        return type && type !== CONST.INTEGRATION_ENTITY_MAP_TYPES.NETSUITE_DEFAULT ? [{field, type}] : [];
    });
    if (!imported[0]) {
        return undefined;
    }
    const importFields = imported.map(({field}) => translate(`workspace.netsuite.import.customersOrJobs.${field}`));
    const importType = translate(`workspace.accounting.importTypes.${imported[0].type}`).toLowerCase();
    return Str.UCFirst(translate('workspace.netsuite.import.customersOrJobs.label', {importFields, importType}));
}

export function getNetSuiteImportCustomFieldLabel(
    policy: Maybe<Policy>,
    importField: 'customLists' | 'customSegments',
    translate: Translate,
    localeCompare: (first: string, second: string) => number,
): string | undefined {
    const {NETSUITE_DEFAULT, REPORT_FIELD, TAG} = CONST.INTEGRATION_ENTITY_MAP_TYPES;
    const mappings = new Set(
        getSyncOptions(policy)?.[importField]?.map(({mapping}) => (mapping === REPORT_FIELD || mapping === NETSUITE_DEFAULT ? mapping : TAG)),
    );
    const importedTypes = [...mappings]
        .sort((first, second) => localeCompare(second, first))
        .map((mapping) => translate(`workspace.netsuite.import.importTypes.${mapping}.label`).toLowerCase());
    return importedTypes.length > 0 ? translate('workspace.netsuite.import.importCustomFields.label', {importedTypes}) : undefined;
}
