type Box = {left: number; top: number; width: number; height: number};

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export type TargetLocation = Box & {right: number; bottom: number};

/**
 * Where in the window a pressed element stands, for the menu that opens from it. An element that has gone stands nowhere.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function getClickedTargetLocation(target: {getBoundingClientRect: () => Box} | null | undefined): TargetLocation {
    const {left, top, width, height} = target?.getBoundingClientRect() ?? {left: 0, top: 0, width: 0, height: 0};
    return {left, top, width, height, right: left + width, bottom: top + height};
}
