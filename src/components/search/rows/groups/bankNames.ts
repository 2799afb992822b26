import {CONST} from '@/CONST';

const BANK = CONST.BANK_NAMES;
const {BANKS} = CONST.COMPANY_CARDS;

/** The banks whose names take more than capitals. */
const NAMES: Readonly<Record<string, string>> = {
    [BANK.AMERICAN_EXPRESS]: BANKS.AMEX,
    [BANK.BANK_OF_AMERICA]: BANKS.BANK_OF_AMERICA,
    [BANK.BB_T]: 'BB&T',
    [BANK.CAPITAL_ONE]: BANKS.CAPITAL_ONE,
    [BANK.CITIZENS_BANK]: 'Citizens Bank',
    [BANK.PNC]: 'PNC',
    [BANK.REGIONS_BANK]: 'Regions Bank',
    [BANK.TD_BANK]: 'TD Bank',
    [BANK.US_BANK]: 'US Bank',
    [BANK.USAA]: 'USAA',
};

/** The server names a bank by its key. */
export const formatBankName = (bank: string) => NAMES[bank] ?? bank.replace(/\b[a-z]/g, (letter) => letter.toUpperCase());
