/** For what is pressed while one writes: the caret stays in the text, and a keyboard on the screen stays up. */
export const keepFocus = {onMouseDown: (event: {preventDefault: () => void}) => event.preventDefault()};
