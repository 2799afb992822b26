// As the place-search service names things.

export type PlacePrediction = {
    place_id: string;
    description?: string;
    /** From the most exact to the country. */
    terms?: Array<{value: string}>;
    structured_formatting?: {main_text?: string; secondary_text?: string};
};

export type AddressComponent = {long_name: string; short_name: string; types: string[]};

export type PlaceDetails = {
    name?: string;
    formatted_address?: string;
    /** The address as markup. */
    adr_address?: string;
    address_components?: AddressComponent[];
    geometry?: {location?: {lat?: number; lng?: number}};
};
