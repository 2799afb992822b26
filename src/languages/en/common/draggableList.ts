export const draggableList = {
    dragHandle: ({name}: {name: string}) => `Move ${name}`,
    dragHint: 'Press space to pick up, the arrow keys to move, and space again to drop.',
};
