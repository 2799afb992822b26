import {StackView} from '@react-navigation/stack';
import {type ComponentProps, useMemo} from 'react';
import type {PlatformStackDescriptor, PlatformStackScreenOptions, PlatformStackViewProps} from './types';

type CardDescriptor = ComponentProps<typeof StackView>['descriptors'][string];

const TRANSPARENT = {presentation: 'transparentModal', detachPreviousScreen: false, cardOverlayEnabled: false} as const;

function toCardOptions({isTransparent, besideStackStyle: _, native: _native, web, ...shared}: PlatformStackScreenOptions): CardDescriptor['options'] {
    return {...shared, ...(isTransparent && TRANSPARENT), ...web};
}

function toCardDescriptor(descriptor: PlatformStackDescriptor): CardDescriptor {
    return {...descriptor, options: toCardOptions(descriptor.options)};
}

/** Draws the screens of a stack as cards. */
export function PlatformStackView({state, navigation, descriptors, describe}: PlatformStackViewProps) {
    const cardDescriptors = useMemo(
        () => Object.fromEntries(Object.entries(descriptors).map(([key, descriptor]) => [key, toCardDescriptor(descriptor)])),
        [descriptors],
    );
    return (
        <StackView
            direction="ltr"
            state={state}
            navigation={navigation}
            descriptors={cardDescriptors}
            describe={(route, isPlaceholder) => toCardDescriptor(describe(route, isPlaceholder))}
        />
    );
}
