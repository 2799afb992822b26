import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {StringUtils} from '@/common/StringUtils';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getDisplayNameOrDefault} from '@/libs/model/PersonalDetailsUtils/relations/displayName';
import {parsePhoneNumber} from '@/libs/text/LocalePhoneNumber';
import {appendCountryCode} from '@/libs/text/LoginUtils';
import type {Maybe, OptionData, PersonalDetails} from '@/types';

type Terms = readonly string[];

/** Stands before each key of a row. No term holds it, so none is found across two keys. */
const KEY_START = '\n';

const NAME_MARKS = /['‘’‐‑-]/g;

export function getCountryCode(): number {
    return Korund.getSetting(KORUNDKEYS.COUNTRY_CODE) ?? CONST.DEFAULT_COUNTRY_CODE;
}

/** Reports are called by days, whose digits would make a number too. */
const DAY = /^(?:(?:19|20)\d\d([./-])\d{1,2}\1\d{1,2}|\d{1,2}([./-])\d{1,2}\2(?:19|20)\d\d)$/;

/** The number as logins hold it, when the text is one. */
export function parseTypedNumber(text: string, countryCode = getCountryCode()): string | undefined {
    // Parsing is slow, and most searches are for names.
    const parsed = /\d/.test(text) && !DAY.test(text.trim()) ? parsePhoneNumber(appendCountryCode(Str.removeSMSDomain(text), countryCode)) : undefined;
    return parsed?.possible ? parsed.number?.e164 : undefined;
}

/** What is typed, in the form in which it is compared with logins. */
export function getSearchValueForPhoneOrEmail(searchText: string, countryCode?: number): string {
    // Japanese keyboards have wide letters too
    const text = searchText.normalize('NFKC').trim();
    return parseTypedNumber(text, countryCode) ?? text.toLowerCase();
}

export function splitSearchValue(searchValue: string): string[] {
    return searchValue.split(/\s+/).filter(Boolean);
}

function joinKeys(keys: ReadonlyArray<Maybe<string>>): string {
    return StringUtils.normalize(['', ...new Set(keys.filter(Boolean))].join(KEY_START));
}

/** All by which a row is found, as one text without accents and capitals. The title comes first. */
export function buildSearchKey(option: Partial<OptionData>): string {
    const {text, login, isThread, isChatRoom, isPolicyExpenseChat} = option;
    const place = isThread ? option.alternateText : isChatRoom || isPolicyExpenseChat ? option.subtitle : undefined;
    return joinKeys([text, text?.replace(NAME_MARKS, ''), login, place]);
}

export const getSearchKey = (option: Partial<OptionData>): string => option.searchKey ?? buildSearchKey(option);

/** A term is found anywhere in a key. A whole address is found only at its start, or "joann@" would stand in the way of inviting "ann@". */
function toNeedle(term: string): string {
    const needle = StringUtils.normalize(term);
    return needle.includes('@') && Str.isValidEmail(needle) ? `${KEY_START}${needle}` : needle;
}

/** What was found last in a list, and by what. */
const lastMatches = new WeakMap<readonly unknown[], {needles: readonly string[]; matches: readonly unknown[]}>();

/** The rows in which every term is found, in their order. Whoever goes on typing finds nothing that was not found before, so only that is searched. */
export function filterReports<Row extends Partial<OptionData>>(rows: readonly Row[], terms: Terms): Row[] {
    const needles = terms.map(toNeedle);
    const last = lastMatches.get(rows);
    const isNarrower = last?.needles.every((known) => needles.some((needle) => needle.includes(known)));
    const candidates = isNarrower ? (last?.matches as readonly Row[]) : rows;
    const matches = candidates.filter((row) => {
        const key = getSearchKey(row);
        return needles.every((needle) => key.includes(needle));
    });
    lastMatches.set(rows, {needles, matches});
    return matches;
}

export const filterPersonalDetails = filterReports;

export const filterWorkspaceChats = filterReports;

export function filterSelfDMChat<Row extends OptionData>(row: Maybe<Row>, terms: Terms): Row | undefined {
    return row ? filterReports([row], terms)[0] : undefined;
}

export const filterCurrentUserOption = filterSelfDMChat;

export function getPersonalDetailSearchTerms({text, displayName, login, participantsList}: Partial<OptionData>): string[] {
    return [...new Set([text, displayName, participantsList?.[0]?.displayName, login])].filter((term): term is string => !!term);
}

/** Whether every word is in the text. Outside rooms a word may also be the name of a participant. */
export function isSearchStringMatch(searchText: string, text: Maybe<string>, participantNames: ReadonlySet<string> = new Set(), isChatRoom = false): boolean {
    const searched = (text ?? '').replaceAll('&nbsp;', '').toLowerCase();
    return searchText.split(/[\s,]+/).every((word) => searched.includes(word.toLowerCase()) || (!isChatRoom && participantNames.has(word)));
}

export function isSearchStringMatchUserDetails(person: PersonalDetails, searchText: string): boolean {
    const texts = [person.login, person.firstName, person.lastName, person.displayName && getDisplayNameOrDefault(person), person.phoneNumber];
    return isSearchStringMatch(searchText.trim(), texts.filter(Boolean).join(' '));
}
