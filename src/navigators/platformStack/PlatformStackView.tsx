import {NativeStackView} from '@react-navigation/native-stack';
import {type ComponentProps, useMemo} from 'react';
import type {PlatformStackDescriptor, PlatformStackScreenOptions, PlatformStackViewProps} from './types';

type SystemDescriptor = ComponentProps<typeof NativeStackView>['descriptors'][string];

function toSystemOptions({
    isTransparent,
    besideStackStyle: _,
    keyboardHandlingEnabled: _keyboard,
    native,
    web: _web,
    ...shared
}: PlatformStackScreenOptions): SystemDescriptor['options'] {
    return {...shared, ...(isTransparent && {presentation: 'containedTransparentModal'}), ...native};
}

function toSystemDescriptor(descriptor: PlatformStackDescriptor): SystemDescriptor {
    return {...descriptor, options: toSystemOptions(descriptor.options)};
}

/** Leaves it to the system to draw the screens of a stack. */
export function PlatformStackView({state, navigation, descriptors, describe}: PlatformStackViewProps) {
    const systemDescriptors = useMemo(
        () => Object.fromEntries(Object.entries(descriptors).map(([key, descriptor]) => [key, toSystemDescriptor(descriptor)])),
        [descriptors],
    );
    return (
        <NativeStackView
            state={state}
            navigation={navigation}
            descriptors={systemDescriptors}
            describe={(route, isPlaceholder) => toSystemDescriptor(describe(route, isPlaceholder))}
        />
    );
}
