import {StackView} from '@react-navigation/stack';
import {type ComponentProps, useMemo} from 'react';
import {Navigation} from '@/libs/Navigation';
import type {PlatformStackDescriptor, PlatformStackScreenOptions, PlatformStackViewProps} from './types';

type CardDescriptor = ComponentProps<typeof StackView>['descriptors'][string];

const TRANSPARENT = {presentation: 'transparentModal', detachPreviousScreen: false, cardOverlayEnabled: false} as const;

/** For people whom sliding pages make dizzy. Without any animation a page would be gone before the browser's history has followed. */
const FADING: CardDescriptor['options'] = {cardStyleInterpolator: ({current}) => ({cardStyle: {opacity: current.progress}})};

function toCardOptions({
    isTransparent,
    coversWindow: _covers,
    besideStackStyle: _,
    native: _native,
    web,
    ...shared
}: PlatformStackScreenOptions): CardDescriptor['options'] {
    const isMotionless = matchMedia('(prefers-reduced-motion: reduce)').matches;
    return {...shared, ...(isTransparent && TRANSPARENT), ...web, ...(isMotionless && FADING)};
}

function toCardDescriptor(descriptor: PlatformStackDescriptor): CardDescriptor {
    return {...descriptor, options: toCardOptions(descriptor.options)};
}

class CardStackView extends StackView {
    static override getDerivedStateFromProps(...[props, state]: Parameters<typeof StackView.getDerivedStateFromProps>) {
        const next = StackView.getDerivedStateFromProps(props, state);
        // The library moves a closing card beneath the page in front when an area is drawn ahead meanwhile, as when the pointer comes to lie on a tab. Its
        // animation would stop there for good, and the card would stay.
        const closingKeys = next.closingRouteKeys ?? state.closingRouteKeys;
        const isClosing = ({key}: {key: string}) => closingKeys.includes(key);
        const routes = [...next.routes.filter((route) => !isClosing(route)), ...next.routes.filter(isClosing)];
        // A report that a panel makes room for lies in its place already when the panel slides away.
        return next.openingRouteKeys && Navigation.hasReportJustOpened() ? {...next, routes, openingRouteKeys: []} : {...next, routes};
    }
}

/** Draws the screens of a stack as cards. */
export function PlatformStackView({state, navigation, descriptors, describe}: PlatformStackViewProps) {
    const cardDescriptors = useMemo(
        () => Object.fromEntries(Object.entries(descriptors).map(([key, descriptor]) => [key, toCardDescriptor(descriptor)])),
        [descriptors],
    );
    return (
        <CardStackView
            direction="ltr"
            state={state}
            navigation={navigation}
            descriptors={cardDescriptors}
            describe={(route, isPlaceholder) => toCardDescriptor(describe(route, isPlaceholder))}
        />
    );
}
