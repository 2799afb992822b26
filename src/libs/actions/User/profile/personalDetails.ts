/*
 * Changes the signed-in person's own details. Names, pronouns and time zone go into the record
 * kept under the account ID, legal name, birth date, phone and addresses into the private one.
 * Each update sends one write command together with the lists that buildFieldUpdates makes for
 * that place. The legal name can touch both records, and the address needs the stored list first,
 * since the new list is made from it.
 */
import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {createDisplayName} from '@/libs/model/PersonalDetailsUtils/facts/names';
import {getFormattedStreet} from '@/libs/model/PersonalDetailsUtils/facts/privateDetails';
import {read, write} from '@/libs/network/API';
import {getPersonalDetail} from '@/libs/records/people';
import {getSession} from '@/libs/records/SessionUtils';
import {formatPhoneNumber} from '@/libs/text/LocalePhoneNumber';
import type {HomeAddressForm} from '@/types/form';
import {inPersonalDetails, inPrivatePersonalDetails} from '../../settings/accountPlaces';
import {buildFieldUpdates} from '../../settings/buildFieldUpdates';

/**
 * Read at each call, so it follows the session of that moment. Without a session it gives the
 * default ID, and the writers that test the ID send nothing when it is falsy.
 */
const getOwnID = () => getSession()?.accountID ?? CONST.DEFAULT_NUMBER_ID;

/** A person without names goes by their login. */
const withDisplayName = (firstName: string, lastName: string) => ({
    firstName,
    lastName,
    displayName: createDisplayName(getSession()?.email ?? '', {firstName, lastName}, formatPhoneNumber),
});

/** Brings what only the person and their payers know. */
export function openPersonalDetails(): void {
    read(READ_COMMANDS.OPEN_PERSONAL_DETAILS, null);
}

export function updateDisplayName(firstName: string, lastName: string): void {
    const accountID = getOwnID();
    if (accountID) {
        // The server gets the two names, while the display name is worked out here for the local
        // record. The marks put the state of the change under displayName, where a refusal's error
        // is expected too.
        write(
            WRITE_COMMANDS.UPDATE_DISPLAY_NAME,
            {firstName, lastName},
            buildFieldUpdates(inPersonalDetails(accountID), withDisplayName(firstName, lastName), {marks: ['displayName']}),
        );
    }
}

/** Who has told nobody their name yet goes by the legal one. */
export function updateLegalName(legalFirstName: string, legalLastName: string): void {
    const accountID = getOwnID();
    const details = getPersonalDetail(accountID);
    // A record that isn't loaded counts as named, so a name that is merely unknown here isn't
    // replaced. Two empty names give true, a first name of "Ada" alone gives false.
    const isNameless = !!details && !details.firstName && !details.lastName;
    // Only the legal names are sent. The change to the shown name travels in alsoShownBy, as part
    // of the same request's updates.
    write(
        WRITE_COMMANDS.UPDATE_LEGAL_NAME,
        {legalFirstName, legalLastName},
        buildFieldUpdates(
            inPrivatePersonalDetails(),
            {legalFirstName, legalLastName},
            {alsoShownBy: isNameless ? inPersonalDetails(accountID)(withDisplayName(legalFirstName, legalLastName)) : []},
        ),
    );
}

export function updatePronouns(pronouns: string): void {
    const accountID = getOwnID();
    if (accountID) {
        write(WRITE_COMMANDS.UPDATE_PRONOUNS, {pronouns}, buildFieldUpdates(inPersonalDetails(accountID), {pronouns}));
    }
}

export function updateDateOfBirth(dob: string): void {
    write(WRITE_COMMANDS.UPDATE_DATE_OF_BIRTH, {dob}, buildFieldUpdates(inPrivatePersonalDetails(), {dob}));
}

export function updatePhoneNumber(phoneNumber: string): void {
    // The number goes out as it was given, and a refusal gets its own message instead of the
    // general one.
    write(
        WRITE_COMMANDS.UPDATE_PHONE_NUMBER,
        {phoneNumber},
        buildFieldUpdates(inPrivatePersonalDetails(), {phoneNumber}, {error: 'privatePersonalDetails.error.invalidPhoneNumber'}),
    );
}

/** The address is the one in use from now on. Those before it are kept. */
export function updateAddress(form: HomeAddressForm): void {
    const {addressLine1 = '', addressLine2 = '', city = '', state = '', zipPostCode = '', country = ''} = form;
    const earlier = Korund.get(KORUNDKEYS.PRIVATE_PERSONAL_DETAILS)?.addresses ?? [];
    // The record keeps both address lines joined as one street, whereas the command below sends
    // them apart.
    const address = {street: getFormattedStreet(addressLine1, addressLine2), city, state, zip: zipPostCode, country, current: true};
    // Outside the US the state goes out twice: GB with "Leeds" sends it as addressState and as
    // addressStateLong. The local list is rebuilt from copies, so [A current] becomes [A not
    // current, B current] and just one entry is in use.
    write(
        WRITE_COMMANDS.UPDATE_HOME_ADDRESS,
        {
            homeAddressStreet: addressLine1,
            addressStreet2: addressLine2,
            homeAddressCity: city,
            addressState: state,
            addressZipCode: zipPostCode,
            addressCountry: country,
            ...(country !== CONST.COUNTRY.US && {addressStateLong: state}),
        },
        buildFieldUpdates(inPrivatePersonalDetails(), {addresses: [...earlier.map((old) => ({...old, current: false})), address]}),
    );
}

/** A zone that was chosen. Whether the device's own is followed stays as it is. */
export function updateSelectedTimezone(selected: string): void {
    const accountID = getOwnID();
    if (accountID) {
        // The server takes the zone as JSON text, such as {"selected":"Asia/Tokyo"}, while the
        // local record gets it as an object.
        write(
            WRITE_COMMANDS.UPDATE_SELECTED_TIMEZONE,
            {timezone: JSON.stringify({selected})},
            buildFieldUpdates(inPersonalDetails(accountID), {timezone: {selected}}),
        );
    }
}
