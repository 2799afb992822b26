/*
 * Drives getCurrentPosition through a replaced navigator and compares what its callbacks receive
 * for several permission states and answers.
 */
import {getCurrentPosition} from '.';

const PLACE = {coords: {latitude: 1, longitude: 2}};

test.each([
    ['prompt', PLACE, {position: PLACE}],
    ['denied', PLACE, {error: {code: 1, message: 'User denied access to location.'}}],
    ['granted', {code: 3, message: 'Too slow'}, {error: {code: 3, message: 'Too slow'}}],
    ['granted', new Error('No signal'), {error: {code: 2, message: 'No signal'}}],
    ['granted', undefined, {error: {code: 2, message: 'Geolocation call failed'}}],
])('with the permission "%s" and the answer %j', async (state, answer, expected) => {
    const geolocation = {
        // PLACE is recognised by identity and goes to the success callback; the other answers
        // count as failures.
        getCurrentPosition: (succeed: (value: unknown) => void, fail: (value: unknown) => void) => (answer === PLACE ? succeed : fail)(answer),
    };
    Object.assign(navigator, {geolocation, permissions: {query: async () => ({state})}});
    const calls: object[] = [];
    await getCurrentPosition(
        (position) => calls.push({position}),
        (error) => calls.push({error}),
    );
    // The whole list is compared, so a second callback would fail the test.
    expect(calls).toEqual([expected]);
});
