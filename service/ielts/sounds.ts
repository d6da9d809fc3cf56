import { Hono } from 'hono';
import { sendBytes } from '../content/sendBytes.ts';
import { dice } from '../data/dice.ts';
import { contentUrl } from '../hosts.ts';

const RATE = 8000;
const NOTE = RATE / 4;
/** A pentatonic scale, so that any order sounds friendly. */
const PITCHES = [262, 294, 330, 392, 440, 523];
const LONGEST = 200;

/** The address of a sound that lasts so many seconds. */
export const soundUrl = (name: string, seconds: number) =>
  contentUrl(`ielts/voice/${name}-${seconds}s.wav`);

/** A melody in place of a voice, as WAV: one channel of 16 bits. */
function melody(name: string, seconds: number) {
  const samples = Math.round(seconds * RATE);
  const wav = Buffer.alloc(44 + 2 * samples);
  wav.write('RIFF');
  wav.writeUInt32LE(wav.length - 8, 4);
  wav.write('WAVEfmt ', 8);
  // The size of this part, plain samples on one channel, samples and bytes a second, bytes and bits a sample.
  [16, 0x1_0001, RATE, 2 * RATE, 0x10_0002].forEach((field, index) => {
    wav.writeUInt32LE(field, 16 + 4 * index);
  });
  wav.write('data', 36);
  wav.writeUInt32LE(2 * samples, 40);

  const { pick } = dice(name);
  let pitch = 0;
  for (let sample = 0; sample < samples; sample += 1) {
    const age = sample % NOTE;
    if (age === 0) pitch = pick(PITCHES);
    const volume = 6000 * Math.min(1, age / 40) * (1 - age / NOTE);
    wav.writeInt16LE(
      Math.round(volume * Math.sin((2 * Math.PI * pitch * age) / RATE)),
      44 + 2 * sample,
    );
  }
  return wav;
}

/** Any name has a sound; the examiner's prompts name no length. */
export const soundRoutes = new Hono().get('/:name', (context) => {
  const name = context.req.param('name');
  const seconds = Math.min(LONGEST, Number(/-(\d+)s\./.exec(name)?.[1] ?? 2));
  return sendBytes(context, melody(name, seconds), 'audio/wav');
});
