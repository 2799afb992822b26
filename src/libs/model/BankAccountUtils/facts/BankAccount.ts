/*
 * Wraps one bank account record and answers questions about it. Many answers come from accountData
 * or from the additionalData inside it, and both may be missing: simple getters then give
 * undefined, while those for country, currency and bank name give a default. toACHData gathers the
 * answers into one flat object for the set-up pages.
 */
import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import type {BankAccountAdditionalData, BankAccountListItem, PendingAction} from '@/types';

const {STATE} = CONST.BANK_ACCOUNT;

const FIELDS_TYPE = {LOCAL: 'local', INTERNATIONAL: 'international'} as const;

/** Answers questions about one bank account. It keeps the record as it is. */
export class BankAccount {
    constructor(private readonly account: BankAccountListItem) {}

    /**
     * May be undefined, which is why every reader here uses an optional access.
     */
    private get data() {
        return this.account.accountData;
    }

    getID(): number | undefined {
        return this.account.methodID;
    }

    getMaskedAccountNumber(): string | undefined {
        return this.data?.accountNumber;
    }

    getAddressName(): string | undefined {
        return this.data?.addressName;
    }

    getProcessor(): string | undefined {
        return this.data?.processor;
    }

    getRoutingNumber(): string | undefined {
        return this.data?.routingNumber;
    }

    getSharees(): string[] | undefined {
        return this.data?.sharees;
    }

    getState() {
        return this.data?.state;
    }

    isOpen(): boolean {
        return this.getState() === STATE.OPEN;
    }

    isVerified(): boolean {
        return !this.isPending();
    }

    /** Waits for somebody to tell the amounts of the test deposits. */
    isPending(): boolean {
        return this.getState() === STATE.PENDING;
    }

    isVerifying(): boolean {
        return this.getState() === STATE.VERIFYING;
    }

    isInSetup(): boolean {
        return this.getState() === STATE.SETUP;
    }

    isLocked(): boolean {
        return this.getState() === STATE.LOCKED;
    }

    isDefaultCredit(): boolean {
        return this.data?.defaultCredit === true;
    }

    isWithdrawal(): boolean {
        // Only a real true counts, so getTransactionType takes a record without the flag for a
        // direct deposit.
        return this.data?.allowDebit === true;
    }

    getType(): string | undefined {
        return this.data?.type;
    }

    /** Tells accounts apart that have no ID yet. */
    getClientID(): string {
        // Missing parts become empty texts: number XXXX1111, name Studio, no routing number and
        // allowed debits give "xxxx1111studiowithdrawal". Accounts alike in all of these get the
        // same ID.
        const parts = [this.getMaskedAccountNumber(), this.getAddressName(), this.getRoutingNumber()];
        return `${parts.map((part) => Str.makeID(part ?? '')).join('')}${this.getTransactionType()}`;
    }

    getTransactionType(): 'direct-deposit' | 'withdrawal' {
        return this.isWithdrawal() ? 'withdrawal' : 'direct-deposit';
    }

    getJSON(): BankAccountListItem {
        // Hands out the record itself, not a copy, so a change to it shows in this object too.
        return this.account;
    }

    isRiskChecked(): boolean {
        return !!this.data?.riskChecked;
    }

    getValidateCodeExpectedDate(): string {
        return this.account.validateCodeExpectedDate ?? '';
    }

    getCountry(): string {
        return this.getAdditionalData().country ?? CONST.COUNTRY.US;
    }

    getCurrency(): string {
        return this.getAdditionalData().currency ?? CONST.CURRENCY.USD;
    }

    getBankName(): string {
        return this.getAdditionalData().bankName ?? '';
    }

    hasInternationalWireDetails(): boolean {
        return (this.getAdditionalData().fieldsType ?? FIELDS_TYPE.LOCAL) === FIELDS_TYPE.INTERNATIONAL;
    }

    getAdditionalData(): BankAccountAdditionalData {
        // An empty object stands in for missing data, so callers can read its fields without a
        // check.
        return this.data?.additionalData ?? {};
    }

    getPendingAction(): PendingAction | '' {
        return this.account.pendingAction ?? '';
    }

    /** As the pages of the set-up hold it. */
    toACHData() {
        // The additional data is spread last, so its fields replace those of the same name above.
        // Country and currency appear only if that data holds them; the defaults of getCountry and
        // getCurrency are not added.
        return {
            routingNumber: this.getRoutingNumber(),
            accountNumber: this.getMaskedAccountNumber(),
            addressName: this.getAddressName(),
            isSavings: this.account.isSavings,
            bankAccountID: this.getID(),
            state: this.getState(),
            validateCodeExpectedDate: this.getValidateCodeExpectedDate(),
            needsToUpgrade: this.needsToUpgrade(),
            ...this.getAdditionalData(),
        };
    }

    /** Older accounts were opened before owners had to be named. */
    needsToUpgrade(): boolean {
        // An account in set-up never needs it. Otherwise only a missing list counts; an empty one
        // gives false.
        return !this.isInSetup() && this.getAdditionalData().beneficialOwners === undefined;
    }
}
