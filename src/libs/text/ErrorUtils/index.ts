import type {PlainTranslationKey} from '@/languages';
import type {ApiResponse, ErrorFields, Errors, ReceiptError} from '@/types';

const TOO_MANY_REQUESTS = 429;

let lastErrorTime = 0;

/** The key of a new error: the time in microseconds. No two are the same, so that the newest of them is always known. */
export function createErrorKey(): string {
    lastErrorTime = Math.max(Date.now() * 1000, lastErrorTime + 1);
    return String(lastErrorTime);
}

/** Errors of a record that hold the translation key of their text, so that it is shown in the language of the moment. */
export function getMicroSecondKorundErrorWithTranslationKey(key: PlainTranslationKey, errorKey: number | string = createErrorKey()): Errors {
    return {[errorKey]: key};
}

/** Errors of a record that hold more than a text, such as a receipt that could not be sent. */
export function getMicroSecondKorundErrorObject<Details extends object>(error: Details, errorKey: number | string = createErrorKey()): Errors<Details> {
    return {[errorKey]: error};
}

/** Errors of a record with a text that nobody translates, such as one from the server. */
export function getMicroSecondKorundErrorWithMessage(message: string): Errors {
    return {[createErrorKey()]: message};
}

/** Errors that have been cleared leave a key without a message behind. */
function getLatestKey(errors: Errors<unknown> | null | undefined): string | undefined {
    return Object.keys(errors ?? {})
        .filter((key) => errors?.[key])
        .sort()
        .at(-1);
}

/** The newest of a record's errors; the empty text when it has none. */
export function getLatestErrorMessage(record: {errors?: Errors | null} | null | undefined): string {
    const key = getLatestKey(record?.errors);
    return (key !== undefined && record?.errors?.[key]) || '';
}

/** As `getMicroSecondKorundErrorWithTranslationKey`, for records whose errors are always translated. */
export function getMicroSecondTranslationErrorWithTranslationKey(key: PlainTranslationKey): Errors {
    return getMicroSecondKorundErrorWithTranslationKey(key);
}

/** Only the newest of some errors. */
export function getLatestError<Message>(errors: Errors<Message> | null | undefined): Errors<Message> {
    const key = getLatestKey(errors);
    const message = key === undefined ? undefined : errors?.[key];
    return key === undefined || !message ? {} : {[key]: message};
}

/** Only the newest error of a record. */
export function getLatestErrorMessageField<Message>(record: {errors?: Errors<Message> | null} | null | undefined): Errors<Message> {
    return getLatestError(record?.errors);
}

/** Only the newest error of one field of a record. */
export function getLatestErrorField<Field extends string>(record: {errorFields?: ErrorFields<Field> | null} | null | undefined, field: Field): Errors {
    return getLatestError(record?.errorFields?.[field]);
}

/** Only the newest error of all fields of a record. */
export function getLatestErrorFieldForAnyField(record: {errorFields?: ErrorFields | null} | null | undefined): Errors {
    return getLatestError(Object.assign({}, ...Object.values(record?.errorFields ?? {})));
}

/** Whether an error is a receipt that could not be sent, rather than a text. */
export function isReceiptError(error: unknown): error is ReceiptError {
    return typeof error === 'object' && error !== null && 'source' in error && 'filename' in error;
}

/** What a receipt that could not be sent is told by: the reason that the server gives, or that it didn't get through. */
export const getReceiptErrorKey = ({reason}: ReceiptError): PlainTranslationKey => (reason ? `refusals.${reason}` : 'iou.error.receiptFailureMessageShort');

/** Adds what is wrong with an input to the errors of a form. An input may have several faults, a line for each. */
export function addErrorMessage<InputID extends string>(errors: Partial<Record<InputID, string>>, inputID: InputID, message: string | undefined): void {
    if (message) {
        errors[inputID] = errors[inputID] ? `${errors[inputID]}\n${message}` : message;
    }
}

/** What somebody is told whose device could not sign itself in again. */
export function getAuthenticateErrorMessage({jsonCode}: ApiResponse): PlainTranslationKey {
    return jsonCode === TOO_MANY_REQUESTS ? 'session.tooManyAttempts' : 'session.expired';
}
