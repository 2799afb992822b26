/*
 * Makes a store state fit to leave the device. maskKorundState first has removePrivateKorundKeys
 * take out dropped keys and secrets, then sends what is left down one of two ways. A key with a
 * masking rule is rebuilt by that rule; the others, if masking is wanted, go through maskField and
 * maskFragileData, which call each other down the tree. On this second way parentKey carries a
 * marker from an outer key to the texts below it, and one email map serves the whole run.
 */
import {isRecord} from '@/common/isRecord';
import {maskSecrets} from '@/common/maskSecrets';
import {Str} from '@/common/Str';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {createSecretRemover} from '@/korund/secrets';
import {SECRETS} from '@/SECRETS';
import {type EmailMap, maskEmail, replaceEmailInString, stringContainsEmail} from './emails';
import {AMOUNT_KEYS, FULLY_MASKED_KEYS, OWN_NAMES, TEXT_MASKED_PARENT_KEYS} from './fields';
import {findMaskingRule, isDropped, isTyped, type MaskingRule} from './keyRules';
import {getCurrentDate, isDateValue, MASK_PLACEHOLDER, maskValuePreservingLength, randomizeAmount} from './values';

/** Every record of the store by its key, as it lies on disk. */
export type KorundState = Readonly<Record<string, unknown>>;

const {REPORT, REPORT_ACTIONS, TRANSACTION} = KORUNDKEYS.COLLECTION;

/** Of a page or a file. Most end with a name that somebody has given. */
const ADDRESS = /^(?:\/|blob:|[a-z][\w+.-]*:\/\/)/i;

/**
 * Arrays pass too, so callers still have to tell them from records. The null check is needed
 * because typeof null is 'object'.
 */
const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null;

/** Leaves out what never leaves the device. Secrets go wherever they stand, whether or not the rest is masked. */
export function removePrivateKorundKeys(state: KorundState): KorundState {
    const removeSecrets = createSecretRemover(SECRETS.SEALED_FIELDS);
    const kept: Record<string, unknown> = {};
    for (const [key, value] of Object.entries(state)) {
        // A key with a rule keeps its raw value here, because maskKorundState runs the rule on it
        // whether or not shouldMask is set. For the others, an undefined result leaves the key
        // out.
        const content = findMaskingRule(key) ? value : maskSecrets(removeSecrets(key, value));
        if (content !== undefined && !isDropped(key)) {
            kept[key] = content;
        }
    }
    return kept;
}

function maskFieldByRule(field: string, value: unknown, rule: MaskingRule): unknown {
    // The mask list is asked first, so a field on both lists is masked. A whole object on it
    // shrinks to the placeholder.
    if (rule.maskList.includes(field)) {
        return maskValuePreservingLength(value);
    }
    if (rule.allowList.includes(field)) {
        return value;
    }
    // Nested records keep the same rule, so both lists hold at every depth.
    if (isObject(value)) {
        return processKorundKeyWithRule(field, value, rule);
    }
    if (typeof value === 'number') {
        return randomizeAmount(value);
    }
    if (typeof value === 'string') {
        return isDateValue(value) ? getCurrentDate() : maskValuePreservingLength(value);
    }
    // Booleans and null end here: a field that the rule doesn't allow shows not even whether it
    // was set.
    return MASK_PLACEHOLDER;
}

export function processKorundKeyWithRule(key: string, value: unknown, rule: MaskingRule): unknown {
    if (Array.isArray(value)) {
        return value.map((item: unknown) => (isObject(item) ? processKorundKeyWithRule(key, item, rule) : item));
    }
    return isRecord(value) ? Object.fromEntries(Object.entries(value).map(([field, content]) => [field, maskFieldByRule(field, content, rule)])) : value;
}

/**
 * A date becomes today's date instead of a row of X, so that it can still be read as a date.
 */
const maskTypedText = (text: string): unknown => (isDateValue(text) ? getCurrentDate() : maskValuePreservingLength(text));

/** What every text is asked, whatever its field is called. */
function maskForeignText(text: string, emails: EmailMap): unknown {
    // The whole-address check comes before the search inside a text, and both before the phone and
    // address patterns, which would flatten the text to X.
    if (Str.isValidEmail(text)) {
        return maskEmail(text, emails);
    }
    if (stringContainsEmail(text)) {
        return replaceEmailInString(text, (email) => maskEmail(email, emails));
    }
    return Str.isValidE164Phone(text) || ADDRESS.test(text) ? maskValuePreservingLength(text) : text;
}

/** Marks everything below a record of which all texts are masked. */
const TYPED_PARENT = 'address';

function maskText(field: string, text: string, emails: EmailMap, parentKey: string | undefined): unknown {
    if (text === MASK_PLACEHOLDER || OWN_NAMES.has(text)) {
        return text;
    }
    // Without the check for an empty text, Number('') would turn it into "0". "12.50" is read as
    // 12.5, which has one decimal, so the result lies between "0.1" and "12.4".
    if (AMOUNT_KEYS.has(field) && text !== '' && Number.isFinite(Number(text))) {
        return String(randomizeAmount(Number(text)));
    }
    // parentKey is the full key of the report's actions, handed down by maskField. The placeholder
    // hides even the length of a message, so this has to come before the checks that keep it.
    if (parentKey?.includes(REPORT_ACTIONS) && (field === 'text' || field === 'html')) {
        return Str.isValidEmail(text) ? maskEmail(text, emails) : MASK_PLACEHOLDER;
    }
    if (parentKey !== undefined && TEXT_MASKED_PARENT_KEYS.has(parentKey)) {
        return maskTypedText(text);
    }
    if (FULLY_MASKED_KEYS.has(field) || TEXT_MASKED_PARENT_KEYS.has(field) || field === 'message' || isTyped(field, parentKey === undefined)) {
        return maskValuePreservingLength(text);
    }
    return maskForeignText(text, emails);
}

function maskField(field: string, value: unknown, emails: EmailMap, parentKey: string | undefined): unknown {
    if (typeof value === 'string') {
        return maskText(field, value, emails, parentKey);
    }
    // Other numbers fall through unchanged, which is how IDs and times survive.
    if (typeof value === 'number' && AMOUNT_KEYS.has(field)) {
        return randomizeAmount(value);
    }
    if (!isObject(value)) {
        return FULLY_MASKED_KEYS.has(field) ? maskValuePreservingLength(value) : value;
    }
    // From here on the key itself is the marker. maskText needs it to recognise the text and html
    // of a message, however deep they lie.
    if ([REPORT_ACTIONS, REPORT, TRANSACTION].some((prefix) => field.startsWith(prefix))) {
        return maskFragileData(value, emails, field);
    }
    if (TEXT_MASKED_PARENT_KEYS.has(field) || isTyped(field, parentKey === undefined)) {
        // The marker replaces the one from further out. It works only while
        // TEXT_MASKED_PARENT_KEYS holds this word, since the texts below are looked up there.
        return maskFragileData(value, emails, TYPED_PARENT);
    }
    if (FULLY_MASKED_KEYS.has(field) && Array.isArray(value)) {
        return value.map(() => MASK_PLACEHOLDER);
    }
    return maskFragileData(value, emails, parentKey);
}

/** Tags and categories stand under their own names. */
function maskFieldName(name: string, value: unknown, emails: EmailMap, takenNames: Readonly<Record<string, unknown>>): string {
    if (Str.isValidEmail(name)) {
        return maskEmail(name, emails);
    }
    if (!isRecord(value) || value.name !== name || OWN_NAMES.has(name)) {
        return name;
    }
    // Names of equal length get the same mask, and the later record would overwrite the earlier
    // one. "Travel" becomes "XXXXXX", and "Hotels" beside it "XXXXXX2".
    const masked = String(maskValuePreservingLength(name));
    let free = masked;
    for (let number = 2; free in takenNames; number++) {
        free = `${masked}${number}`;
    }
    return free;
}

/** A copy without what people have written, who they are and what they have spent. IDs, times and states stay. */
export function maskFragileData(value: unknown, emails: EmailMap, parentKey?: string): unknown {
    if (Array.isArray(value)) {
        return value.map((item: unknown) => {
            // A text in a list has no field name, so only the marker from above or its own content
            // can decide.
            if (typeof item === 'string') {
                return parentKey !== undefined && TEXT_MASKED_PARENT_KEYS.has(parentKey) ? maskTypedText(item) : maskForeignText(item, emails);
            }
            return isObject(item) ? maskFragileData(item, emails, parentKey) : item;
        });
    }
    if (!isRecord(value)) {
        return value;
    }
    const masked: Record<string, unknown> = {};
    for (const [field, content] of Object.entries(value)) {
        // The half-filled copy is passed along as the names already taken, so fields must be added
        // one after another.
        masked[maskFieldName(field, content, emails, masked)] = maskField(field, content, emails, parentKey);
    }
    return masked;
}

/**
 * A state that may leave the device.
 * @param shouldMask False: people's names, messages and amounts stay. Secrets are taken out all the same.
 */
export function maskKorundState(state: KorundState, shouldMask: boolean): KorundState {
    // Made anew for each call, so nothing about emails carries over from one export to the next.
    const emails: EmailMap = new Map();
    const masked: Record<string, unknown> = {};
    for (const [key, value] of Object.entries(removePrivateKorundKeys(state))) {
        const rule = findMaskingRule(key);
        if (rule) {
            masked[key] = processKorundKeyWithRule(key, value, rule);
        } else {
            // An undefined parentKey tells maskField that no marked key lies above.
            masked[key] = shouldMask ? maskField(key, value, emails, undefined) : value;
        }
    }
    return masked;
}
