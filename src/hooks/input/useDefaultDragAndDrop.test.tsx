import {fireEvent, renderHook} from '@testing-library/react';
import {useDefaultDragAndDrop} from './useDefaultDragAndDrop';

test.each([
    ['a file that misses its place does not replace the app', ['Files'], false],
    ['a text can be dropped anywhere', ['text/plain'], true],
])('%s', (_title, types, isLeftToTheBrowser) => {
    renderHook(() => useDefaultDragAndDrop());
    expect(fireEvent.drop(document.body, {dataTransfer: {types}})).toBe(isLeftToTheBrowser);
});
