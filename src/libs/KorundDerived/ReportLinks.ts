/** Knows which reports depend on another record, so that a change reaches them without a look at all reports. */
export class ReportLinks {
    private readonly targets = new Map<string, readonly string[]>();
    private readonly dependents = new Map<string, Set<string>>();

    /** Replaces what the report depends on, given by store keys. */
    set(reportKey: string, targets: readonly string[]) {
        for (const target of this.targets.get(reportKey) ?? []) {
            this.dependents.get(target)?.delete(reportKey);
        }
        if (targets.length === 0) {
            this.targets.delete(reportKey);
            return;
        }
        this.targets.set(reportKey, targets);
        for (const target of targets) {
            const dependents = this.dependents.get(target) ?? new Set<string>();
            this.dependents.set(target, dependents.add(reportKey));
        }
    }

    clear() {
        this.targets.clear();
        this.dependents.clear();
    }

    getTargets(reportKey: string): readonly string[] {
        return this.targets.get(reportKey) ?? [];
    }

    getDependents(key: string): Iterable<string> {
        return this.dependents.get(key) ?? [];
    }
}
