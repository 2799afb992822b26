/*
 * Passes files dropped on a screen to one of the consumers inside it. Provider and consumers share
 * a set of handlers through context: each consumer adds its own while mounted, and the provider
 * calls the one added last. The set is changed in place, so registering renders nothing.
 */
import {createContext, type ReactNode, useContext, useEffect, useEffectEvent, useRef, useState} from 'react';
import {View, type ViewInstance} from 'react-native';
import {useDragAndDrop} from '@/hooks/input/useDragAndDrop';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

type DropHandler = (event: DragEvent) => void;

const DropZoneContext = createContext<{isDraggingOver: boolean; handlers?: Set<DropHandler>}>({isDraggingOver: false});

/** Lets files be dropped on a screen, for as long as a `DragAndDropConsumer` inside takes them. */
export function DragAndDropProvider({children, setIsDraggingOver}: {children: ReactNode; setIsDraggingOver?: (isDraggingOver: boolean) => void}) {
    const styles = useThemeStyles();
    const dropZone = useRef<ViewInstance>(null);
    const [handlers] = useState(() => new Set<DropHandler>());
    const {isDraggingOver} = useDragAndDrop({
        dropZone,
        // Drags of text or links are refused, and so are files while no consumer is mounted.
        shouldAcceptDrop: ({dataTransfer}) => handlers.size > 0 && !!dataTransfer?.types.includes('Files'),
        onDrop: (event) => [...handlers].at(-1)?.(event),
    });

    // Calls the latest callback without making it a dependency, so a new function from the parent
    // causes no extra report. The first report comes on mount.
    const report = useEffectEvent((isOver: boolean) => setIsDraggingOver?.(isOver));
    useEffect(() => {
        report(isDraggingOver);
    }, [isDraggingOver]);

    return (
        <View ref={dropZone} style={styles.flex1}>
            <DropZoneContext value={{isDraggingOver, handlers}}>{children}</DropZoneContext>
        </View>
    );
}

/** Takes the files, unless zones inside it do. Its children cover the view around it while one is dragged over the screen. */
export function DragAndDropConsumer({children, onDrop}: {children?: ReactNode; onDrop?: DropHandler}) {
    const styles = useThemeStyles();
    const {isDraggingOver, handlers} = useContext(DropZoneContext);
    const drop = useEffectEvent((event: DragEvent) => onDrop?.(event));

    useEffect(() => {
        // Calls the current onDrop, so a new one needs no fresh registration, which would move
        // this consumer to the end of the set and change who gets the drop.
        const handler: DropHandler = (event) => drop(event);
        handlers?.add(handler);
        return () => {
            handlers?.delete(handler);
        };
    }, [handlers]);

    return isDraggingOver ? <View style={[styles.dropWrapper, styles.pointerEventsNone]}>{children}</View> : null;
}
