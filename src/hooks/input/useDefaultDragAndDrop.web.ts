import {useEffect} from 'react';

/** Texts may be dropped into any field. A place that takes files has said so by the time that the event comes up here. */
function refuseFiles(event: DragEvent): void {
    if (event.defaultPrevented || !event.dataTransfer?.types.includes('Files')) {
        return;
    }
    event.preventDefault();
    event.dataTransfer.dropEffect = 'none';
}

/** A file that is dropped beside its place would otherwise open in place of the app. */
export function useDefaultDragAndDrop(): void {
    useEffect(() => {
        document.addEventListener('dragover', refuseFiles);
        document.addEventListener('drop', refuseFiles);
        return () => {
            document.removeEventListener('dragover', refuseFiles);
            document.removeEventListener('drop', refuseFiles);
        };
    }, []);
}
