import {getDBTime} from '@/common/dbTime';

type Task = {due: number; work: () => void};

/** Timers stand still while the machine sleeps, so the time is looked at anew this often. */
const LONGEST_TIMER_MS = 60_000;

/** The server's time. Tests and the control page can move it forward: codes and tokens expire at once, and what was to happen meanwhile has happened. */
export class Clock {
    private offset = 0;
    private tasks: Task[] = [];
    private timer: NodeJS.Timeout | undefined;

    now(): number {
        return Date.now() + this.offset;
    }

    /** As the records hold times. */
    text(): string {
        return getDBTime(this.now());
    }

    /** Does something once so much time has passed by this clock. */
    after(milliseconds: number, work: () => void): void {
        this.tasks.push({due: this.now() + milliseconds, work});
        this.wait();
    }

    /** Each thing happens at its own time on the way, also what only comes about there. */
    moveForward(milliseconds: number): void {
        const end = this.now() + milliseconds;
        for (let next = this.takeDue(end); next; next = this.takeDue(end)) {
            this.offset += Math.max(0, next.due - this.now());
            next.work();
        }
        this.offset += Math.max(0, end - this.now());
        this.wait();
    }

    /** Back to the time of day. What waits goes on waiting for as long as it had to. */
    reset(): void {
        for (const task of this.tasks) {
            task.due -= this.offset;
        }
        this.offset = 0;
        this.wait();
    }

    /** Nothing that waits will happen. */
    clear(): void {
        this.tasks = [];
        clearTimeout(this.timer);
    }

    private takeDue(time: number): Task | undefined {
        const next = this.tasks.reduce<Task | undefined>((first, task) => (!first || task.due < first.due ? task : first), undefined);
        if (!next || next.due > time) {
            return undefined;
        }
        this.tasks = this.tasks.filter((task) => task !== next);
        return next;
    }

    private wait(): void {
        clearTimeout(this.timer);
        if (this.tasks.length > 0) {
            const first = Math.min(...this.tasks.map(({due}) => due));
            this.timer = setTimeout(() => this.moveForward(0), Math.min(Math.max(0, first - this.now()), LONGEST_TIMER_MS));
        }
    }
}
