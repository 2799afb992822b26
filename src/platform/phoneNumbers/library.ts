import {type ParsedPhoneNumber, type PhoneNumberParseOptions, parsePhoneNumber as parse} from 'awesome-phonenumber';

/** The library runs at the first call. Its tables take a megabyte of memory, and most people never need them. */
export function parsePhoneNumber(text: string, options?: PhoneNumberParseOptions): ParsedPhoneNumber {
    return parse(text, options);
}
