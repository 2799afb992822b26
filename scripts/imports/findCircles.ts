/** Groups of files that reach one another, each a circle at load time. */
export function findCircles(graph: ReadonlyMap<string, readonly string[]>): string[][] {
    // A file's number is the count of files met before it, so this map also tells which files have
    // been visited.
    const order = new Map<string, number>();
    const lowest = new Map<string, number>();
    const stack: string[] = [];
    const onStack = new Set<string>();
    const circles: string[][] = [];
    const visit = (file: string) => {
        const index = order.size;
        order.set(file, index);
        lowest.set(file, index);
        stack.push(file);
        onStack.add(file);
        for (const next of graph.get(file) ?? []) {
            if (!order.has(next)) {
                visit(next);
                lowest.set(file, Math.min(lowest.get(file) ?? 0, lowest.get(next) ?? 0));
            } else if (onStack.has(next)) {
                // A file that is off the stack belongs to a finished group, so an import of it
                // changes nothing here.
                lowest.set(file, Math.min(lowest.get(file) ?? 0, order.get(next) ?? 0));
            }
        }
        // With a → b → a, a has 0 and b has 1. The way back lowers b to 0, so b stays on the stack
        // until a takes both off.
        if (lowest.get(file) === order.get(file)) {
            const circle = stack.splice(stack.indexOf(file));
            for (const member of circle) {
                onStack.delete(member);
            }
            // A file that imports only itself is a group of one and is not reported.
            if (circle.length > 1) {
                circles.push(circle);
            }
        }
    };
    for (const file of graph.keys()) {
        if (!order.has(file)) {
            visit(file);
        }
    }
    return circles;
}
