import {act} from '@testing-library/react';
import {pause} from './pause';

const ROUNDS = 4;

/** Lets everything that is drawn take in what it reads, and what follows from that. */
export async function settle(milliseconds = 20): Promise<void> {
    for (let round = 0; round < ROUNDS; round++) {
        await act(() => pause(milliseconds / ROUNDS));
    }
}
