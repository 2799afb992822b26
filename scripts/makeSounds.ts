/** Makes the app's short sounds: `tsx scripts/makeSounds.ts` writes assets/sounds. Each is a few soft bell tones, one after another. */
import {mkdirSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';

const SAMPLE_RATE = 16_000;
const VOLUME = 0.35;

/** A tone starts at `at` and fades over `length`, both in seconds. */
type Tone = {frequency: number; at: number; length: number};

const SOUNDS: Record<string, Tone[]> = {
    done: [{frequency: 880, at: 0, length: 0.14}],
    receive: [
        {frequency: 659.3, at: 0, length: 0.16},
        {frequency: 987.8, at: 0.07, length: 0.22},
    ],
    attention: [
        {frequency: 987.8, at: 0, length: 0.14},
        {frequency: 987.8, at: 0.13, length: 0.14},
        {frequency: 1318.5, at: 0.26, length: 0.28},
    ],
    success: [
        {frequency: 523.3, at: 0, length: 0.2},
        {frequency: 659.3, at: 0.09, length: 0.2},
        {frequency: 784, at: 0.18, length: 0.2},
        {frequency: 1046.5, at: 0.27, length: 0.34},
    ],
};

function sampleAt(tones: readonly Tone[], time: number): number {
    return tones.reduce((sum, {frequency, at, length}) => {
        const age = time - at;
        if (age < 0 || age > length) {
            return sum;
        }
        // A short rise and a fall to nothing: a tone that starts or ends abruptly clicks.
        const loudness = Math.min(1, age / 0.004) * (1 - age / length) ** 2;
        const angle = 2 * Math.PI * frequency * age;
        return sum + loudness * (Math.sin(angle) + 0.25 * Math.sin(2 * angle));
    }, 0);
}

/** A WAV file with one channel of 16 bits. */
function createWaveFile(tones: readonly Tone[]): Buffer {
    const seconds = Math.max(...tones.map(({at, length}) => at + length));
    const samples = Math.ceil(seconds * SAMPLE_RATE);
    const file = Buffer.alloc(44 + samples * 2);
    file.write('RIFF', 0);
    file.writeUInt32LE(file.length - 8, 4);
    file.write('WAVEfmt ', 8);
    file.writeUInt32LE(16, 16);
    file.writeUInt16LE(1, 20);
    file.writeUInt16LE(1, 22);
    file.writeUInt32LE(SAMPLE_RATE, 24);
    file.writeUInt32LE(SAMPLE_RATE * 2, 28);
    file.writeUInt16LE(2, 32);
    file.writeUInt16LE(16, 34);
    file.write('data', 36);
    file.writeUInt32LE(samples * 2, 40);
    for (let index = 0; index < samples; index++) {
        const value = Math.max(-1, Math.min(1, VOLUME * sampleAt(tones, index / SAMPLE_RATE)));
        file.writeInt16LE(Math.round(value * 32_767), 44 + index * 2);
    }
    return file;
}

const folder = join(import.meta.dirname, '..', 'assets', 'sounds');
mkdirSync(folder, {recursive: true});
for (const [name, tones] of Object.entries(SOUNDS)) {
    writeFileSync(join(folder, `${name}.wav`), createWaveFile(tones));
}
