/** The languages that the user chose in the browser's settings, the most wanted first: "pt-BR", "zh-TW". */
export function getDeviceLanguageTags(): string[] {
    return typeof navigator === 'undefined' ? [] : [...(navigator.languages ?? [])];
}
