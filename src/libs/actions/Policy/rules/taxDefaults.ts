import {WRITE_COMMANDS} from '@/COMMANDS';
import {buildFieldUpdates} from '@/libs/actions/settings/buildFieldUpdates';
import {inTaxSettings} from '@/libs/actions/settings/workspacePlaces';
import {write} from '@/libs/network/API';

/** The tax that expenses in the workspace's currency begin with. */
export function setWorkspaceCurrencyDefault(policyID: string, taxCode: string): void {
    const lists = buildFieldUpdates(inTaxSettings(policyID), {defaultExternalID: taxCode});
    write(WRITE_COMMANDS.SET_POLICY_TAXES_CURRENCY_DEFAULT, {policyID, taxCode}, lists);
}

/** The tax that expenses in other currencies begin with. */
export function setForeignCurrencyDefault(policyID: string, taxCode: string): void {
    const lists = buildFieldUpdates(inTaxSettings(policyID), {foreignTaxDefault: taxCode});
    write(WRITE_COMMANDS.SET_POLICY_TAXES_FOREIGN_CURRENCY_DEFAULT, {policyID, taxCode}, lists);
}

/** What the workspace calls its tax, such as "VAT". */
export function setPolicyCustomTaxName(policyID: string, customTaxName: string): void {
    write(WRITE_COMMANDS.SET_POLICY_CUSTOM_TAX_NAME, {policyID, customTaxName}, buildFieldUpdates(inTaxSettings(policyID), {name: customTaxName}));
}
