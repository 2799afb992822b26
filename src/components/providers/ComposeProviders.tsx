import type {ComponentType, ReactNode} from 'react';

type ComposeProvidersProps = {
    /** From the outermost to the innermost. */
    components: ReadonlyArray<ComponentType<{children: ReactNode}>>;
    children: ReactNode;
};

/** Wraps the children in every provider of a list, which reads better than a staircase of elements. */
export function ComposeProviders({components, children}: ComposeProvidersProps): ReactNode {
    let wrapped = children;
    for (const Provider of [...components].reverse()) {
        wrapped = <Provider>{wrapped}</Provider>;
    }
    return wrapped;
}
