/*
 * Lets content written deep in the tree be drawn by a host further up. A portal draws nothing in
 * its own place: its effects hand the children to the nearest host and take them back on unmount.
 * The host draws them after its own children, so they lie on top.
 */
import {createContext, type ReactNode, useContext, useEffect, useId, useMemo, useState} from 'react';
import {StyleSheet, View} from 'react-native';

type HostContextValue = {
    show: (id: string, content: ReactNode) => void;
    remove: (id: string) => void;
};

const HostContext = createContext<HostContextValue | undefined>(undefined);

/** Draws what portals inside of it send up, above everything else in it. */
export function PortalHost({children}: {children: ReactNode}) {
    const [contents, setContents] = useState<ReadonlyMap<string, ReactNode>>(new Map());

    // Has to stay the same object: the portals' effects depend on it, and a new one per render
    // would set them off again without end.
    const host = useMemo<HostContextValue>(
        () => ({
            show: (id, content) => setContents((previous) => new Map(previous).set(id, content)),
            remove: (id) =>
                setContents((previous) => {
                    const next = new Map(previous);
                    next.delete(id);
                    return next;
                }),
        }),
        [],
    );

    return (
        <HostContext value={host}>
            {children}
            {[...contents].map(([id, content]) => (
                <View key={id} pointerEvents="box-none" style={StyleSheet.absoluteFill}>
                    {content}
                </View>
            ))}
        </HostContext>
    );
}

/** The portal's content stands above the screen, or above the modal around it. */
export function Portal({children}: {children: ReactNode; isAboveModals?: boolean}) {
    const host = useContext(HostContext);
    const id = useId();

    useEffect(() => {
        host?.show(id, children);
    }, [host, id, children]);
    // Stands apart from the effect above, so that new children replace the entry in place instead
    // of moving it to the end.
    useEffect(() => () => host?.remove(id), [host, id]);
    return null;
}
