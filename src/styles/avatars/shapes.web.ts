// The browser's own elements. A list of people has hundreds of these, and a component around each would take longer than drawing them.
export const Circle = 'circle';
export const Path = 'path';
export const Rect = 'rect';
