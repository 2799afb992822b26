import {NativeStackView} from '@react-navigation/native-stack';
import {type ComponentProps, useMemo, useState} from 'react';
import type {PlatformStackDescriptor, PlatformStackScreenOptions, PlatformStackViewProps} from './types';

type SystemDescriptor = ComponentProps<typeof NativeStackView>['descriptors'][string];
type Presentation = 'card' | 'containedTransparentModal' | 'fullScreenModal';
type Presentations = ReadonlyMap<string, Presentation>;

/** On iPhones a modal comes up from below and takes no swipe back, so only what leaves the page beneath in sight is one. */
const isPanel = ({isTransparent, coversWindow}: PlatformStackScreenOptions = {}) => !!isTransparent && !coversWindow;

/** The drawn routes, and how each is shown. */
function presentRoutes({state, allRoutes, descriptors}: PlatformStackViewProps, known: Presentations) {
    // A modal needs the ordinary page that it came from, also when another page covers both.
    const lowest = allRoutes.findIndex(({key}) => key === state.routes[0]?.key);
    let ground = lowest;
    for (let key = allRoutes[ground]?.key; ground > 0 && key; key = allRoutes[ground]?.key) {
        const isModal = known.has(key) ? known.get(key) !== 'card' : isPanel(descriptors[key]?.options);
        if (!isModal) {
            break;
        }
        ground -= 1;
    }
    const routes = ground < lowest ? [...allRoutes.slice(ground, lowest), ...state.routes] : state.routes;

    // Above a modal only modals can be seen, and one that isn't said to fill the screen would be a sheet.
    const presentations = new Map<string, Presentation>();
    let ordinary: Presentation = 'card';
    for (const {key} of routes) {
        const presentation = known.get(key) ?? (isPanel(descriptors[key]?.options) ? 'containedTransparentModal' : ordinary);
        presentations.set(key, presentation);
        if (presentation !== 'card') {
            ordinary = 'fullScreenModal';
        }
    }
    return {routes, presentations};
}

/** A route stays what it came as: iOS can't make a modal of an open page, as turning the phone would ask of it. */
function usePresentedRoutes(props: PlatformStackViewProps) {
    const [known, setKnown] = useState<Presentations>(() => new Map());
    const presented = presentRoutes(props, known);
    if (presented.routes.some(({key}) => !known.has(key))) {
        setKnown(presented.presentations);
    }
    return {...presented, presentations: known};
}

function toSystemDescriptor(descriptor: PlatformStackDescriptor, presentation: Presentation = 'card'): SystemDescriptor {
    const {
        isTransparent: _,
        coversWindow: _covers,
        besideStackStyle: _beside,
        keyboardHandlingEnabled: _keyboard,
        native,
        web: _web,
        ...shared
    } = descriptor.options;
    return {...descriptor, options: {...shared, presentation, ...native}};
}

/** Leaves it to the system to draw the screens of a stack. */
export function PlatformStackView(props: PlatformStackViewProps) {
    const {state, navigation, descriptors, describe} = props;
    const {routes, presentations} = usePresentedRoutes(props);
    const systemDescriptors = useMemo(
        () => Object.fromEntries(Object.entries(descriptors).map(([key, descriptor]) => [key, toSystemDescriptor(descriptor, presentations.get(key))])),
        [descriptors, presentations],
    );
    return (
        <NativeStackView
            state={{...state, routes, index: state.index + routes.length - state.routes.length}}
            navigation={navigation}
            descriptors={systemDescriptors}
            describe={(route, isPlaceholder) => toSystemDescriptor(describe(route, isPlaceholder))}
        />
    );
}
