import type {ComponentType} from 'react';
import {type CurrentUserPersonalDetails, useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export type WithCurrentUserPersonalDetailsProps = {currentUserPersonalDetails: CurrentUserPersonalDetails};

/**
 * Hands a component the signed-in person's details as a prop. New components call `useCurrentUserPersonalDetails` themselves.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function withCurrentUserPersonalDetails<Props extends WithCurrentUserPersonalDetailsProps>(
    WrappedComponent: ComponentType<Props>,
): ComponentType<Omit<Props, keyof WithCurrentUserPersonalDetailsProps>> {
    function WithCurrentUserPersonalDetails(props: Omit<Props, keyof WithCurrentUserPersonalDetailsProps>) {
        const currentUserPersonalDetails = useCurrentUserPersonalDetails();
        // Both parts together are the props, which the compiler can't see of a type that it doesn't know yet.
        const allProps = {...props, currentUserPersonalDetails} as Props;
        return <WrappedComponent {...allProps} />;
    }
    WithCurrentUserPersonalDetails.displayName = `WithCurrentUserPersonalDetails(${WrappedComponent.displayName ?? (WrappedComponent.name || 'Component')})`;
    return WithCurrentUserPersonalDetails;
}
