/** The folder of the app to measure: the one that APP_FOLDER names, else a fresh build. */
export async function getAppFolder(): Promise<string> {
    if (process.env.APP_FOLDER) {
        return process.env.APP_FOLDER;
    }
    const folder = `${process.env.BENCH_FOLDER ?? 'dist'}/web`;
    const {buildWebApp} = await import('../scripts/lib/project.mjs');
    const {code, output} = await buildWebApp({folder});
    if (code !== 0) {
        throw new Error(output);
    }
    return folder;
}
