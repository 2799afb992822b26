/**
 * Node keeps a file's timers running after its last test. The app that the file started would go on in the worker for good,
 * knocking at a server that is gone, and the worker could not end. Here its timers end with the file, as those of a closed window do.
 */
module.exports = (Environment) =>
    class extends Environment {
        #timers = new Set();
        #isOver = false;

        async setup() {
            await super.setup();
            for (const name of ['setTimeout', 'setInterval']) {
                const start = this.global[name];
                this.global[name] = (...given) => this.#keep(start(...given));
            }
        }

        #keep(timer) {
            if (this.#isOver) {
                clearTimeout(timer);
            } else {
                this.#timers.add(new WeakRef(timer));
            }
            return timer;
        }

        async teardown() {
            this.#isOver = true;
            for (const timer of this.#timers) {
                clearTimeout(timer.deref());
            }
            await super.teardown();
        }
    };
