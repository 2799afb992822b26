import type {DragEvent, ReactNode} from 'react';

/** Without this a browser opens the file in place of the app, and the drop zone of the page beneath would offer to take it. */
function refuse(event: DragEvent): void {
    event.preventDefault();
    event.stopPropagation();
    event.dataTransfer.dropEffect = 'none';
}

/** A place over which no file can be dropped. */
export function NoDropZone({children}: {children: ReactNode}) {
    return (
        // biome-ignore lint/a11y/noStaticElementInteractions: it only turns files away
        <div style={{display: 'contents'}} onDragEnter={refuse} onDragOver={refuse} onDrop={refuse}>
            {children}
        </div>
    );
}
