import {getDBTime} from '@/common/dbTime';

/** The server's time. Tests and the control page can move it forward, so that codes and tokens expire at once. */
export class Clock {
    private offset = 0;

    now(): number {
        return Date.now() + this.offset;
    }

    /** As the records hold times. */
    text(): string {
        return getDBTime(this.now());
    }

    moveForward(milliseconds: number): void {
        this.offset += milliseconds;
    }

    reset(): void {
        this.offset = 0;
    }
}
