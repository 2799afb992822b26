/** Names a component that is wrapped by another. */
export function getComponentDisplayName(component: {displayName?: string; name?: string}): string {
    return component.displayName || component.name || 'Component';
}
