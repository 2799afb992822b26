/** Throws when a command lacks a parameter that it can't do without. */
export function requireParameters(names: readonly string[], parameters: Readonly<Record<string, unknown>>, command: string): void {
    const missing = names.find((name) => parameters[name] === undefined || parameters[name] === null || parameters[name] === '');
    if (missing) {
        throw new Error(`The command ${command} needs the parameter "${missing}". Given were: ${Object.keys(parameters).join(', ')}.`);
    }
}
