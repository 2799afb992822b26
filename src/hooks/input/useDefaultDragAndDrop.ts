/** No files are dragged over a phone. */
export function useDefaultDragAndDrop(): void {}
