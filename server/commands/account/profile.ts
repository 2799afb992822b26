/*
 * Lets people change what others see of them, such as name, time zone, status and picture, and
 * what is kept private, such as legal name and addresses. The visible part is written with
 * mergePerson, the private part with mergeOwn under one key that holds all the private details.
 * The two meet in the legal name, which also fills the visible name while that is blank. Most
 * commands check and write at once, but a status with an end also leaves a task behind that clears
 * it later.
 */
import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {parseStoredTime} from '@/common/dbTime';
import {Str} from '@/common/Str';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {mergeUpdate} from '@/korund/types';
import {getAvatarURL} from '@/libs/model/UserAvatarUtils/facts/defaultAvatars';
import {describePeople} from '../../records/views';
import {type Call, command} from '../command';
import {anyText, file, flag, id, number, optional, type ParametersOf, personName, record, text, withExample} from '../parameters';
import {Refusal} from '../Refusal';

/**
 * Blank parts are dropped, so " Ana " and "" give "Ana". When nothing is left, the login stands
 * in, without the domain that marks a phone number. The trimming concerns only the display name;
 * callers store the single names as they were sent.
 */
function buildDisplayName(call: Call, names: string[]): string {
    return (
        names
            .map((name) => name.trim())
            .filter(Boolean)
            .join(' ') || Str.removeSMSDomain(call.account.login)
    );
}

/** Titles of reports are written by the clock of their owner, so an unknown zone would stop everybody who changes one. */
function isKnownZone(name: string): boolean {
    // The constructor of Intl.DateTimeFormat throws a RangeError for a zone it doesn't know, and
    // that is the whole test.
    try {
        return !!new Intl.DateTimeFormat('en', {timeZone: name});
    } catch {
        return false;
    }
}

const zone = record({selected: withExample(text, 'Europe/Stockholm'), automatic: optional(flag)});

function updateTimezone({accountID, records}: Call, {timezone}: ParametersOf<{timezone: typeof zone}>): void {
    // Both time zone commands pass through here, so neither can store a zone that hasn't been
    // tried.
    if (!isKnownZone(timezone.selected)) {
        throw new Refusal(`There is no time zone "${timezone.selected}".`);
    }
    records.mergePerson(accountID, {timezone});
}

export const profileCommands = [
    command({
        name: WRITE_COMMANDS.UPDATE_DISPLAY_NAME,
        parameters: {firstName: personName, lastName: personName},
        run: (call, {firstName, lastName}) =>
            call.records.mergePerson(call.accountID, {firstName, lastName, displayName: buildDisplayName(call, [firstName, lastName])}),
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_PRONOUNS,
        parameters: {pronouns: anyText},
        run: ({accountID, records}, {pronouns}) => records.mergePerson(accountID, {pronouns}),
    }),

    command({name: WRITE_COMMANDS.UPDATE_AUTOMATIC_TIMEZONE, parameters: {timezone: zone}, run: updateTimezone}),
    command({name: WRITE_COMMANDS.UPDATE_SELECTED_TIMEZONE, parameters: {timezone: zone}, run: updateTimezone}),

    command({
        name: WRITE_COMMANDS.UPDATE_STATUS,
        parameters: {text: optional(anyText), emojiCode: optional(anyText), clearAfter: optional(anyText)},
        run: ({accountID, clock, later, records}, status) => {
            const {clearAfter, emojiCode, text: message} = status;
            // A status needs a text or an emoji; an end alone clears what was there. The object is
            // stored with its clearAfter, which the timer below compares.
            records.mergePerson(accountID, {status: message || emojiCode ? status : null});
            // The person's devices may all be off when the time comes
            const end = clearAfter ? parseStoredTime(clearAfter).getTime() : Number.NaN;
            // Without an end this is NaN, and every comparison with NaN is false, so no timer is
            // set. The same goes for an end that has already passed.
            if (end > clock.now()) {
                // The task runs after this call is over, so it gets its records anew and doesn't
                // use those of the call.
                later(end - clock.now(), (recordsOf) => {
                    const own = recordsOf(accountID);
                    // The timer of an earlier status isn't cancelled when a new one is set. If the
                    // first was to end at 13:00 and the present one ends at 13:30, the ends differ
                    // at 13:00 and the status stays.
                    if (own.store.getDetails(accountID).status?.clearAfter === clearAfter) {
                        own.mergePerson(accountID, {status: null});
                    }
                });
            }
        },
    }),

    command({name: WRITE_COMMANDS.CLEAR_STATUS, parameters: {}, run: ({accountID, records}) => records.mergePerson(accountID, {status: null})}),

    command({
        name: WRITE_COMMANDS.UPDATE_USER_AVATAR,
        parameters: {file: optional(file), customLedgerraAvatarID: optional(id)},
        run: (call, {file: picture, customLedgerraAvatarID}) => {
            if (!picture && !customLedgerraAvatarID) {
                throw new Refusal('UpdateUserAvatar needs a picture as "file" or the name of one as "customLedgerraAvatarID".');
            }
            // The old picture has to be read from the details before the merge below overwrites
            // its address.
            call.files.removePicture(call.store.getDetails(call.accountID).avatar);
            // If both are sent, the uploaded file wins and the ID is ignored.
            const avatar = picture ? `/${call.files.save(picture, call.accountID, 'everybody')}` : getAvatarURL(customLedgerraAvatarID ?? '');
            // An avatar chosen by ID has no file name, so null takes away the name of an earlier
            // upload.
            call.records.mergePerson(call.accountID, {avatar, avatarThumbnail: avatar, originalFileName: picture?.name ?? null});
        },
    }),

    command({
        name: WRITE_COMMANDS.DELETE_USER_AVATAR,
        parameters: {},
        run: ({accountID, files, records, store}) => {
            // Here too the address is needed before the next line empties it.
            files.removePicture(store.getDetails(accountID).avatar);
            records.mergePerson(accountID, {avatar: '', avatarThumbnail: null, originalFileName: null});
        },
    }),

    command({
        name: READ_COMMANDS.OPEN_PUBLIC_PROFILE_PAGE,
        parameters: {accountID: number},
        // Two accounts are in play: `accountID` is the person asked about, and call.accountID is
        // the one who asks.
        run: (call, {accountID}) => {
            // Account numbers can be counted up, so strangers stay unknown.
            if (!call.store.isAcquaintance(call.accountID, accountID)) {
                throw Refusal.notFound('person', accountID);
            }
            return {korundData: [describePeople(call.store, [accountID])]};
        },
    }),

    // What only the person and their payers know. The answer to somebody who acts for them holds nothing of it

    command({
        name: READ_COMMANDS.OPEN_PERSONAL_DETAILS,
        parameters: {},
        // Somebody who has stored no details yet gets an empty object, so the answer has the same
        // shape for everybody.
        run: ({accountID, store}) => ({
            korundData: [mergeUpdate(KORUNDKEYS.PRIVATE_PERSONAL_DETAILS, store.getOwn(accountID, KORUNDKEYS.PRIVATE_PERSONAL_DETAILS) ?? {})],
        }),
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_LEGAL_NAME,
        isForOwnerOnly: true,
        parameters: {legalFirstName: personName, legalLastName: personName},
        run: (call, {legalFirstName, legalLastName}) => {
            call.records.mergeOwn(KORUNDKEYS.PRIVATE_PERSONAL_DETAILS, {legalFirstName, legalLastName});
            const {firstName, lastName} = call.store.getDetails(call.accountID);
            // One visible name is enough to leave the profile alone. Only when both are missing
            // does the legal name become the one that others see.
            if (!firstName && !lastName) {
                call.records.mergePerson(call.accountID, {
                    firstName: legalFirstName,
                    lastName: legalLastName,
                    displayName: buildDisplayName(call, [legalFirstName, legalLastName]),
                });
            }
        },
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_DATE_OF_BIRTH,
        isForOwnerOnly: true,
        parameters: {dob: text},
        run: ({records}, {dob}) => records.mergeOwn(KORUNDKEYS.PRIVATE_PERSONAL_DETAILS, {dob}),
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_PHONE_NUMBER,
        isForOwnerOnly: true,
        parameters: {phoneNumber: anyText},
        run: ({records}, {phoneNumber}) => records.mergeOwn(KORUNDKEYS.PRIVATE_PERSONAL_DETAILS, {phoneNumber}),
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_HOME_ADDRESS,
        isForOwnerOnly: true,
        parameters: {
            homeAddressStreet: text,
            addressStreet2: optional(anyText),
            homeAddressCity: text,
            addressState: optional(anyText),
            addressZipCode: optional(anyText),
            addressCountry: text,
        },
        run: ({accountID, records, store}, sent) => {
            // Addresses are kept as a history, and somebody without any starts with an empty list.
            const earlier = store.getOwn(accountID, KORUNDKEYS.PRIVATE_PERSONAL_DETAILS)?.addresses ?? [];
            // The street holds up to two lines, parted by a line break. When the second is
            // missing, filter drops it and no break is left at the end.
            const address = {
                street: [sent.homeAddressStreet, sent.addressStreet2].filter(Boolean).join('\n'),
                city: sent.homeAddressCity,
                state: sent.addressState ?? '',
                zip: sent.addressZipCode ?? '',
                country: sent.addressCountry,
                current: true,
            };
            // The whole list is written anew: earlier addresses lose their mark and the new one
            // goes last. After two moves there are three entries, and only the third is current.
            records.mergeOwn(KORUNDKEYS.PRIVATE_PERSONAL_DETAILS, {addresses: [...earlier.map((old) => ({...old, current: false})), address]});
        },
    }),
];
