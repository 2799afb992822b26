/** A browser gets the newest version with the page. */
export async function openAppUpdate(): Promise<void> {
    document.location.reload();
}
