import {createFileAddress} from '@/platform/localFiles';

/** Saves a text where the browser puts what it downloads. */
export async function saveTextFile(fileName: string, text: string): Promise<void> {
    const address = URL.createObjectURL(new Blob([text], {type: 'text/plain;charset=utf-8'}));
    const link = document.createElement('a');
    link.href = address;
    link.download = fileName;
    link.click();
    URL.revokeObjectURL(address);
}

/** Puts a text into a file that is there until the page is closed. Gives its address and how many bytes it has. */
export async function createTextFile(fileName: string, text: string): Promise<{path: string; size: number}> {
    const file = new File([text], fileName, {type: 'text/plain'});
    return {path: createFileAddress(file), size: file.size};
}

/** Of a file that was picked. Its address ends with the page. */
export async function readTextFile(address: string): Promise<string> {
    const answer = await fetch(address).catch((error: unknown) => {
        throw new Error('File does not exist', {cause: error});
    });
    return answer.text();
}
