/*
 * Lets the user type an address and choose a place from rows beneath the field. The rows merge the
 * current location, predefined places and suggestions from the places service. Typing feeds both
 * the caller and the search. Choosing a suggestion first fetches its details, while a predefined
 * place brings them along; both then end in take, which reports the address fields and stops the
 * search. The current location goes straight to onPlaceChosen. Keyboard and pointer share the
 * rows, as each row carries its own choose function.
 */
import {useEffect, useRef, useState} from 'react';
import {type TextInputKeyPressEvent, View} from 'react-native';
import {tokenizedSearch} from '@/common/tokenizedSearch';
import {Text} from '@/components/kit/basics/Text';
import {TextInput, type TextInputProps} from '@/components/kit/inputs/TextInput';
import {MenuItem, type MenuItemProps} from '@/components/kit/menus/MenuItem';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useSceneChange} from '@/hooks/navigation/useSceneChange';
import {useNetwork} from '@/hooks/store/useNetwork';
import {getPlaceDetails, type PlaceDetails, type PlacePrediction} from '@/platform/places';
import {LedgerraIcons} from '@/styles';
import {type AddressFieldInputIDs, type AddressSearchValues, type ShortPlace, toAddressValues, toShortPlace} from './addressValues';
import {LocationErrorMessage} from './LocationErrorMessage';
import {useCurrentLocation} from './useCurrentLocation';
import {usePlaceSuggestions} from './usePlaceSuggestions';

/** Offered without asking the service, such as a place that was chosen before. */
export type PredefinedPlace = Pick<PlaceDetails, 'geometry' | 'name'> & {description: string};

export type AddressSearchProps = Omit<TextInputProps, 'onInputChange' | 'onPress'> & {
    /** With an `inputID` it gets the typed text, and each field of a chosen place with its input's ID. Without one it gets the fields at once. */
    onInputChange?(value: Partial<AddressSearchValues> | number | string, inputID?: string): void;
    /**
     * Maps an address field to the ID of its input. A field that isn't mentioned keeps its own
     * name, and one mapped to an empty ID is not reported.
     */
    addressFieldInputIDs?: AddressFieldInputIDs;
    onCountryChange?: (country: string) => void;
    /** A place was chosen. */
    onPlaceChosen?: (place: AddressSearchValues | ShortPlace) => void;
    /**
     * Their descriptions must be distinct, as they serve as row IDs.
     */
    predefinedPlaces?: readonly PredefinedPlace[];
    canUseCurrentLocation?: boolean;
    locationBias?: string;
    /** Only places of this country are offered. */
    countryCode?: string;
    /** What is typed doesn't do without a place that was chosen for it. */
    needsChoice?: boolean;
};

/**
 * The id is the React key and also what the keyboard mark refers to.
 */
type Row = Pick<MenuItemProps, 'description' | 'icon' | 'shouldShowLoadingSpinnerIcon' | 'title'> & {id: string; choose: () => void};

/**
 * A row needs a title, so without one the subtitle moves up: undefined and 1 Mill Lane give the
 * title 1 Mill Lane and no description.
 */
const describe = (title: string | undefined, subtitle: string | undefined) => (title ? {title, description: subtitle} : {title: subtitle});

/** A field for an address, with places to choose beneath it. */
export function AddressSearch({
    onInputChange,
    addressFieldInputIDs,
    onCountryChange,
    onPlaceChosen,
    predefinedPlaces = [],
    canUseCurrentLocation = false,
    locationBias,
    countryCode,
    needsChoice,
    onSubmitEditing,
    ...inputProps
}: AddressSearchProps) {
    const styles = useThemeStyles();
    const {translate, preferredLocale: language} = useLocalize();
    const {isOffline} = useNetwork();
    /** What the field began with, or got from a choice, is not searched for. */
    const [typed, setTyped] = useState('');
    // An ID rather than an index, so the mark stays on its row when new suggestions shift the
    // list.
    const [markedID, setMarkedID] = useState<string>();
    const [hasChoiceFailed, setHasChoiceFailed] = useState(false);
    // Offline the search gets an empty text in place of the typed one, while the predefined places
    // below still match what was typed.
    const {predictions, hasFailed, isSearching} = usePlaceSuggestions(isOffline ? '' : typed, {language, locationBias, countryCode});
    const {locate, isLocating, errorCode, clearError} = useCurrentLocation((place) => onPlaceChosen?.(place));
    /** Only the place that was pressed last counts, and none once the control has gone. */
    const wanted = useRef<PlacePrediction>(undefined);
    useEffect(
        () => () => {
            // A details request that is still running then fails its comparison in
            // choosePrediction and reports nothing.
            wanted.current = undefined;
        },
        [],
    );

    const take = (chosen: PlacePrediction | PredefinedPlace, details: PlaceDetails) => {
        // Drops a details request still under way, for instance when a predefined place is pressed
        // while a suggestion is loading.
        wanted.current = undefined;
        const values = toAddressValues(chosen, details, addressFieldInputIDs);
        if (values && inputProps.inputID) {
            const renamed: Partial<Record<string, string>> = addressFieldInputIDs ?? {};
            // With street mapped to addressStreet and country mapped to an empty ID, the street is
            // sent as addressStreet, the country is skipped and the others go out under their own
            // names. Each field is a call of its own.
            for (const [field, value] of Object.entries(values).filter(([name]) => renamed[name] !== '')) {
                onInputChange?.(value, renamed[field] ?? field);
            }
        } else if (values) {
            onInputChange?.(values);
        }
        if (values) {
            // Gets the country even if the loop above has skipped that field.
            onCountryChange?.(values.country);
        }
        // Clears the search text, not the field, so the chosen address isn't searched for again.
        setTyped('');
        // Where no address values could be made of the place, the caller gets the short form of
        // it.
        onPlaceChosen?.(values ?? toShortPlace(chosen, details));
    };
    // A failed request becomes undefined, so it shows the failure message and leaves the field as
    // it was.
    const choosePrediction = async (prediction: PlacePrediction) => {
        wanted.current = prediction;
        const details = await getPlaceDetails(prediction.place_id, {language}).catch(() => undefined);
        // Checked after the wait: if A is pressed and then B, A's late answer finds B in wanted
        // and is ignored.
        if (wanted.current === prediction) {
            setHasChoiceFailed(!details);
            if (details) {
                take(prediction, details);
            }
        }
    };

    const known = tokenizedSearch(predefinedPlaces, typed, ({name = '', description}) => [name, description]);
    const here = {id: 'here', title: translate('location.useCurrent'), icon: LedgerraIcons.Crosshair, shouldShowLoadingSpinnerIcon: isLocating, choose: locate};
    // The order is the order on screen and of the arrow keys. The current location is offered
    // while nothing is typed, and a suggestion with the same description as a matching predefined
    // place is dropped.
    const rows: Row[] = [
        ...(canUseCurrentLocation && !typed ? [here] : []),
        ...known.map((place) => ({id: place.description, ...describe(place.name, place.description), choose: () => take(place, place)})),
        ...predictions
            .filter(({description}) => !known.some((place) => place.description === description))
            .map((prediction) => ({
                id: prediction.place_id,
                ...describe(prediction.structured_formatting?.main_text, prediction.structured_formatting?.secondary_text ?? prediction.description),
                choose: () => choosePrediction(prediction),
            })),
    ];
    // The form moves up when they go.
    useSceneChange(rows.length > 0);
    // Is -1 when nothing is marked or the marked row has gone; marked is then undefined and Enter
    // submits the field as usual.
    const markedIndex = rows.findIndex(({id}) => id === markedID);
    const marked = rows[markedIndex];

    const changeText = (text: string) => {
        // Trimmed for the search alone; the caller gets the text exactly as typed.
        setTyped(text.trim());
        setMarkedID(undefined);
        setHasChoiceFailed(false);
        onInputChange?.(inputProps.inputID ? text : {street: text});
    };
    const moveMark = (event: TextInputKeyPressEvent) => {
        const step = {ArrowDown: 1, ArrowUp: -1}[event.nativeEvent.key];
        if (step && rows.length > 0) {
            // Keeps the arrow keys from also moving the cursor in the text.
            event.preventDefault();
            // With three rows, the down key goes from -1 to 0 and stays at 2 at the end. The up
            // key on the first row reads index -1, finds no row and so removes the mark.
            setMarkedID(rows[Math.min(markedIndex + step, rows.length - 1)]?.id);
        }
    };
    // A failure comes before the offline notice. Having no results is mentioned only when the
    // search is over and a place is really expected.
    const getStatus = () => {
        if (hasFailed || hasChoiceFailed) {
            return translate('location.searchFailed');
        }
        if (isOffline) {
            return translate('location.searchOffline');
        }
        // Most forms take any address. Beneath one that is finished this would look like an error.
        const isPlaceWanted = needsChoice || !inputProps.inputID;
        return typed && isPlaceWanted && !isSearching && rows.length === 0 ? translate('common.noResultsFound') : '';
    };
    // Shares one live region with the marked row: a status is shown to everybody, otherwise the
    // marked place is there for screen readers.
    const status = getStatus();

    // The caller's props are spread before the control's own handlers, so those can't be replaced,
    // while autoCorrect and autoComplete can. Enter chooses the marked row if there is one; the
    // submit behavior keeps the focus in the field.
    return (
        <View>
            <TextInput
                autoCorrect={false}
                autoComplete="off"
                {...inputProps}
                isLoading={isSearching}
                onInputChange={changeText}
                onKeyPress={moveMark}
                onSubmitEditing={(event) => (marked ? marked.choose() : onSubmitEditing?.(event))}
                submitBehavior="submit"
            />
            <LocationErrorMessage locationErrorCode={errorCode} onClose={clearError} />
            <Text aria-live="polite" style={status ? [styles.textLabelSupporting, styles.mt3] : styles.forScreenReaderOnly}>
                {status || [marked?.title, marked?.description].filter(Boolean).join(', ')}
            </Text>
            <View style={[styles.mhn5, rows.length > 0 && styles.mt3]}>
                {rows.map(({id, choose, ...row}) => (
                    <MenuItem key={id} {...row} focused={id === markedID} onPress={choose} />
                ))}
            </View>
        </View>
    );
}
