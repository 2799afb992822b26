/*
 * Checks the order in which modals are closed and the waiting callback runs. The list of open
 * modals and the callback are shared by the whole module, so each test plays the screen's part by
 * calling `onModalDidClose` itself, and what it leaves open is cleared afterwards.
 */
import {type CloseModalFunction, close, closeTop, onModalDidClose, setCloseModal} from './Modal';

/** Open modals by name, the topmost last. Each writes down when it is asked to close, and with what. */
function openModals(...names: string[]) {
    const log: string[] = [];
    for (const name of names) {
        const closeModal: CloseModalFunction = (...given) => log.push([name, ...given].join(' '));
        setCloseModal(closeModal);
    }
    return log;
}

afterEach(() => {
    // Closing all with a callback empties the list: each report below closes the next modal, until
    // the callback is taken out. Three reports are enough for the three modals that a test opens
    // at most.
    close(() => {}, true, true);
    for (let open = 0; open < 3; open++) {
        onModalDidClose();
    }
    onModalDidClose();
});

test('with nothing open the callback runs at once', () => {
    const callback = jest.fn();
    close(callback);
    expect(callback).toHaveBeenCalledTimes(1);
});

test('the callback runs after the first modal that has gone, and the others stay', () => {
    const log = openModals('lower', 'upper');
    close(() => log.push('callback'));
    expect(log).toEqual(['upper true']);
    onModalDidClose();
    // The callback went with the first report, so this one finds nothing waiting and leaves the
    // lower modal open.
    onModalDidClose();
    expect(log).toEqual(['upper true', 'callback']);
    closeTop();
    expect(log.at(-1)).toMatch(/^lower/);
});

test('closing all goes on from the top, one after the other, before the callback', () => {
    const log = openModals('lower', 'upper');
    close(() => log.push('callback'), false, true);
    onModalDidClose();
    expect(log).toEqual(['upper false', 'lower false']);
    onModalDidClose();
    expect(log).toEqual(['upper false', 'lower false', 'callback']);
});

test('a later callback takes the place of one that waits', () => {
    const log = openModals('lower', 'upper');
    close(() => log.push('first'));
    // The second call also closes the next modal at once, without waiting for the upper one to be
    // gone.
    close(() => log.push('second'));
    onModalDidClose();
    onModalDidClose();
    expect(log).toEqual(['upper true', 'lower true', 'second']);
});

test('a callback may ask for the next closing, and a failing one does not run again', () => {
    const log = openModals('lowest', 'lower', 'upper');
    // The inner call sets a new callback while the outer one runs, which works only because the
    // outer one has been taken out before.
    close(() => close(() => log.push('after both')));
    onModalDidClose();
    onModalDidClose();
    expect(log).toEqual(['upper true', 'lower true', 'after both']);

    close(() => {
        throw new Error('failed');
    });
    expect(onModalDidClose).toThrow('failed');
    expect(onModalDidClose).not.toThrow();
});

// Positions count down from the top and are held within the list: of three modals, 7 becomes 2 and
// gives index 0, the lowest, while -2 becomes 0 and gives index 2.
test.each([
    [0, 'upper'],
    [1, 'middle'],
    [7, 'lower'],
    [-2, 'upper'],
])('position %i closes the %s one', (position, name) => {
    const log = openModals('lower', 'middle', 'upper');
    close(undefined, undefined, undefined, position);
    expect(log).toEqual([name]);
});

test('a modal is held once, and taking it out twice does no harm', () => {
    const closeModal = jest.fn();
    const remove = setCloseModal(closeModal);
    setCloseModal(closeModal);
    closeTop();
    // `closeTop` has already taken the modal out, so there is nothing left to remove here.
    remove();
    closeTop();
    expect(closeModal).toHaveBeenCalledTimes(1);
    expect(closeModal).toHaveBeenCalledWith();
});
