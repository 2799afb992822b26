import {type RefObject, useEffect, useEffectEvent, useState} from 'react';
import {Platform} from 'react-native';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';

type DragAndDropOptions = {
    dropZone: RefObject<unknown>;
    onDrop?: (event: DragEvent) => void;
    shouldAcceptDrop?: (event: DragEvent) => boolean;
    /** False: a zone around this one hears of the drag too. */
    shouldStopPropagation?: boolean;
    /** False: the pointer keeps the look that the browser or a zone around this one gives it. */
    shouldHandleDragEvent?: boolean;
};

const EVENTS = ['dragenter', 'dragover', 'dragleave', 'drop'] as const;

/** Makes a view a place where things can be dropped. Nothing is ever dragged over the phone app. */
export function useDragAndDrop({
    dropZone,
    onDrop,
    shouldAcceptDrop = () => true,
    shouldStopPropagation = true,
    shouldHandleDragEvent = true,
}: DragAndDropOptions) {
    const isScreenFocused = useIsScreenFocused();
    const [isDraggingOver, setIsDraggingOver] = useState(false);

    const follow = useEffectEvent((zone: HTMLElement, event: DragEvent) => {
        if (!shouldAcceptDrop(event)) {
            return;
        }
        // Without this a browser allows no drop.
        event.preventDefault();
        if (shouldStopPropagation) {
            event.stopPropagation();
        }
        if (event.type === 'drop') {
            setIsDraggingOver(false);
            onDrop?.(event);
        } else if (event.type === 'dragleave') {
            // A drag also leaves each element inside the zone for the next one.
            setIsDraggingOver(event.relatedTarget instanceof Node && zone.contains(event.relatedTarget));
        } else {
            setIsDraggingOver(true);
            if (shouldHandleDragEvent && event.dataTransfer) {
                event.dataTransfer.dropEffect = 'copy';
            }
        }
    });

    useEffect(() => {
        const zone = dropZone.current;
        if (Platform.OS !== 'web' || !isScreenFocused || !(zone instanceof HTMLElement)) {
            return;
        }
        const listener = (event: DragEvent) => follow(zone, event);
        for (const type of EVENTS) {
            zone.addEventListener(type, listener);
        }
        return () => {
            for (const type of EVENTS) {
                zone.removeEventListener(type, listener);
            }
            setIsDraggingOver(false);
        };
    }, [dropZone, isScreenFocused]);

    return {isDraggingOver};
}
