/*
 * Edits one stop of a trip, found by the page index, or adds one when the index is just past the
 * last stop. A place picked from the suggestions goes straight to choose, while typed text passes
 * validate and then submit. Saving, removing and going back all run through finish, which lets
 * only the first of them act. Changes use prepareStopsChange, so the stops of a saved expense are
 * changed beside it and not in it.
 */
import {useRef, useState} from 'react';
import {CONST} from '@/CONST';
import {useFocusWithScreen} from '@/components/expenses/entry';
import {Button} from '@/components/kit/buttons/Button';
import {type FormInputErrors, FormProvider, InputWrapper} from '@/components/kit/forms/Form';
import {AddressSearch, type PredefinedPlace, useLocationBias} from '@/components/kit/inputs/AddressSearch';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {removeWaypoint, saveWaypoint} from '@/libs/actions/Transaction';
import {isValidAddress} from '@/libs/text/ValidationUtils';
import type {RecentWaypoint, Waypoint} from '@/types';
import type {WaypointForm} from '@/types/form';
import {leaveStep, type StepProps, StepScreen, withStep} from '../frame';
import {prepareStopsChange, useChangedStops} from './saveStops';
import {MAX_WAYPOINTS} from './stops';

/**
 * The address search can fill many fields, but this form keeps only the address. The input's own
 * ID is put over these blanks further down.
 */
const UNUSED_FIELDS = {street: '', street2: '', city: '', state: '', zipCode: '', country: '', name: '', lat: '', lng: ''};

function recentWaypointsSelector(recent: RecentWaypoint[] | undefined): PredefinedPlace[] {
    // The list is cut before it is filtered, so an entry for the user's own location makes it
    // shorter and no later entry moves up. Entries without a key are kept.
    return (recent ?? [])
        .slice(0, CONST.RECENT_WAYPOINTS_NUMBER)
        .filter(({keyForList}) => !keyForList?.includes(CONST.YOUR_LOCATION_TEXT))
        .map(({name, address = '', lat = 0, lng = 0}) => ({name, description: address, geometry: {location: {lat, lng}}}));
}

/**
 * One lasting object, so that the hook is handed the same selector at each render.
 */
const RECENT = {selector: recentWaypointsSelector};

function WaypointStep({step: givenStep}: StepProps) {
    const step = useChangedStops(givenStep);
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const {inputRef} = useFocusWithScreen();
    const {transaction, transactionID} = step;
    // A missing page index becomes NaN here, which the integer check below turns into the
    // not-found page.
    const index = Number(step.pageIndex);
    const inputID = `waypoint${index}` as const;
    // The page keeps its looks while it leaves, also when its stop has gone.
    const [waypoints] = useState(transaction?.comment?.waypoints);
    const [recentPlaces] = useKorundWithSnapshot(KORUNDKEYS.NVP_RECENT_WAYPOINTS, RECENT);
    const [userLocation] = useKorundWithSnapshot(KORUNDKEYS.USER_LOCATION);
    const locationBias = useLocationBias(waypoints, userLocation);
    const count = Object.keys(waypoints ?? {}).length;
    const address = waypoints?.[inputID]?.address ?? '';
    // With two stops, index 0 and 1 edit them, 2 adds a third and 3 is not found. Once
    // MAX_WAYPOINTS stops exist, the index after the last is refused too, so no further one can be
    // added.
    const isKnown = !!waypoints && step.place !== 'splitDraft' && Number.isInteger(index) && index >= 0 && index <= count && index < MAX_WAYPOINTS;

    // A second press, or a position that arrives late, would change another stop or go back twice.
    const hasFinished = useRef(false);
    const finish = (change?: () => void) => {
        if (!hasFinished.current) {
            // Set before the change runs, so that anything arriving during it finds the page
            // already finished.
            hasFinished.current = true;
            change?.();
            leaveStep(step);
        }
    };
    const choose = ({lat = 0, lng = 0, address: chosen = '', name = ''}: Waypoint) => {
        // A typed address has no coordinates or name, so both coordinates become 0 and its key
        // begins with "waypoint_". The time in milliseconds tells apart two choices of the same
        // place.
        const waypoint = {lat, lng, address: chosen, name, keyForList: `${name || 'waypoint'}_${Date.now()}`};
        // The preparation stands inside the callback, so a press that comes too late does not even
        // prepare a change.
        finish(() => saveWaypoint({transactionID, index, waypoint, isDraft: prepareStopsChange(step)}));
    };
    const remove = () => finish(() => removeWaypoint(transaction, index, prepareStopsChange(step)));

    const validate = (values: WaypointForm): FormInputErrors<WaypointForm> => {
        const typed = values[inputID] ?? '';
        // Three entries pass: an empty one, which removes the stop, an unchanged one, and offline
        // any text that isValidAddress accepts. Online, changed text is refused, because a place
        // has to be picked from the suggestions.
        if (!typed || typed === address || (isOffline && isValidAddress(typed))) {
            return {};
        }
        return {[inputID]: translate(isOffline ? 'bankAccount.error.address' : 'distance.error.selectSuggestedAddress')};
    };
    const submit = (values: WaypointForm) => {
        const typed = values[inputID] ?? '';
        if (!typed) {
            remove();
        } else if (typed === address) {
            // Nothing has changed, so the page is left without writing, and the stop keeps its
            // coordinates and name.
            finish();
        } else {
            // Validation lets changed text through only offline, so this is the way a stop is
            // entered without suggestions.
            choose({address: typed});
        }
    };

    return (
        <StepScreen
            step={step}
            headerTitle={translate(index === 0 ? 'distance.waypointDescription.start' : 'distance.waypointDescription.stop')}
            testID="IOURequestStepWaypoint"
            shouldShowNotFoundPage={!isKnown}
        >
            <FormProvider
                formID={KORUNDKEYS.FORMS.WAYPOINT_FORM}
                validate={validate}
                onSubmit={submit}
                submitButtonText={translate('common.save')}
                shouldValidateOnChange={false}
                shouldValidateOnBlur={false}
                style={[styles.flexGrow1, styles.ph5]}
                footerContent={count > 2 && index < count && <Button large text={translate('distance.deleteWaypoint')} style={styles.mt3} onPress={remove} />}
                shouldHideFixErrorsAlert
                enabledWhenOffline
            >
                <InputWrapper
                    InputComponent={AddressSearch}
                    ref={inputRef}
                    inputID={inputID}
                    label={translate('distance.address')}
                    defaultValue={address}
                    addressFieldInputIDs={{...UNUSED_FIELDS, address: inputID}}
                    predefinedPlaces={recentPlaces}
                    locationBias={locationBias}
                    onPlaceChosen={choose}
                    canUseCurrentLocation
                    needsChoice
                    selectTextOnFocus
                    shouldSubmitForm
                />
            </FormProvider>
        </StepScreen>
    );
}

export const IOURequestStepWaypoint = withStep(WaypointStep);
