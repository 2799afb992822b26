/** Saves a text where the browser puts what it downloads. */
export async function saveTextFile(fileName: string, text: string): Promise<void> {
    const address = URL.createObjectURL(new Blob([text], {type: 'text/plain;charset=utf-8'}));
    const link = document.createElement('a');
    link.href = address;
    link.download = fileName;
    link.click();
    URL.revokeObjectURL(address);
}
