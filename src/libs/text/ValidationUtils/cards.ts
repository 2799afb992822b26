import {addWeighted, hasLuhnCheckDigit} from './checkDigits';

/** The number of a payment card, without blanks. Its last digit tells most slips of the finger. */
export function isValidDebitCard(cardNumber: string): boolean {
    return /^\d{12,19}$/.test(cardNumber) && hasLuhnCheckDigit(cardNumber);
}

/** "MM/YY" or its four digits. A card is good until its month has ended. */
export function isValidExpirationDate(date: string): boolean {
    const [, month, year] = /^(0[1-9]|1[0-2])\/?(\d{2})$/.exec(date.trim()) ?? [];
    return month !== undefined && new Date(2000 + Number(year), Number(month), 1) > new Date();
}

/** On the back of most cards are three digits, on the front of some four. */
export function isValidSecurityCode(code: string): boolean {
    return /^\d{3,4}$/.test(code);
}

/** Nine digits that name an American bank. The first two say which office gave them. */
export function isValidRoutingNumber(routingNumber: string): boolean {
    const office = Number(routingNumber.slice(0, 2));
    const isOffice = office <= 12 || (office >= 21 && office <= 32) || (office >= 61 && office <= 72) || office === 80;
    return /^(?!0{9})\d{9}$/.test(routingNumber) && isOffice && addWeighted(routingNumber, [3, 7, 1, 3, 7, 1, 3, 7, 1]) % 10 === 0;
}
