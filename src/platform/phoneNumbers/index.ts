export {type ParsedPhoneNumber, parsePhoneNumber} from 'awesome-phonenumber';

/** A phone has the numbering plans from the start. */
export async function loadPhoneNumbers(): Promise<void> {}

export function havePhoneNumbersComeLate(): boolean {
    return false;
}
