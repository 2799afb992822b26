import {CONFIG} from '@/CONFIG';
import type {PlaceDetails, PlacePrediction} from './types';

export type * from './types';

type Answer = {status?: string; predictions?: PlacePrediction[]; result?: PlaceDetails};

export type PlaceQuery = {language?: string; locationBias?: string; countryCode?: string};

async function ask(path: string, parameters: Record<string, string | undefined>, signal?: AbortSignal): Promise<Answer> {
    const given = Object.entries({...parameters, key: CONFIG.GOOGLE_GEOLOCATION_API_KEY}).filter((entry): entry is [string, string] => !!entry[1]);
    const response = await fetch(`${CONFIG.PLACES_URL}${path}/json?${new URLSearchParams(given)}`, {signal});
    const answer: Answer = await response.json();
    if (answer.status !== 'OK' && answer.status !== 'ZERO_RESULTS') {
        throw new Error(`The search for places answered "${answer.status}".`);
    }
    return answer;
}

/** Places that a typed text may mean. Rejects when the service can't be reached. */
export async function searchPlaces(input: string, {language, locationBias, countryCode}: PlaceQuery, signal?: AbortSignal): Promise<PlacePrediction[]> {
    const parameters = {input, language, locationbias: locationBias, components: countryCode && `country:${countryCode}`};
    return (await ask('autocomplete', parameters, signal)).predictions ?? [];
}

export async function getPlaceDetails(placeID: string, {language}: PlaceQuery): Promise<PlaceDetails | undefined> {
    return (await ask('details', {place_id: placeID, language, fields: 'address_components,adr_address,formatted_address,geometry,name'})).result;
}
