/**
 * Keeps the troubles that are ordered, and counts one down each time take finds it: with times at
 * 1 the second take is false, while the default never runs out before clear.
 */
type Order = {system: string; trouble: string; times: number};

/** What tests have ordered to go wrong in the outside systems. */
export class Troubles {
    private orders: Order[] = [];

    order(system: string, trouble: string, times = Number.POSITIVE_INFINITY): void {
        this.orders.push({system, trouble, times});
    }

    clear(): void {
        this.orders = [];
    }

    take(system: string, trouble: string): boolean {
        const order = this.orders.find((one) => one.system === system && one.trouble === trouble && one.times > 0);
        if (order) {
            order.times -= 1;
        }
        return order !== undefined;
    }
}
