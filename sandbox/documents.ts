import { createCipheriv, createHash, randomBytes } from 'node:crypto';
import { people } from './data/people';

/** Small PDF files: "/report/open.pdf", "/report/protected.pdf" and "/report/broken.pdf". */

const PAGES = [
  ['Annual health report', 'Blood pressure 118/76 mmHg', 'Pulse 72 per minute', 'Body mass index 22.4'],
  ['Laboratory', 'Fasting blood sugar 92 mg/dL', 'Cholesterol 187 mg/dL', 'Creatinine 0.8 mg/dL'],
  ['Advice of the doctor', 'Walk for half an hour on most days.', 'Come back in a year.'],
];

const sha256 = (...parts: Buffer[]) => createHash('sha256').update(Buffer.concat(parts)).digest();

const aes = (key: Buffer, iv: Buffer, content: Buffer, padded: boolean): Buffer => {
  const cipher = createCipheriv('aes-256-cbc', key, iv).setAutoPadding(padded);
  return Buffer.concat([cipher.update(content), cipher.final()]);
};

/** The record by which a reader knows the password, and the key that the password opens. */
const lock = (password: string) => {
  const key = randomBytes(32);
  const secret = Buffer.from(password);
  const nothing = Buffer.alloc(16);
  const entries = (letter: string, owned: Buffer): [string, Buffer] => {
    const [check, salt] = [randomBytes(8), randomBytes(8)];
    const proof = Buffer.concat([sha256(secret, check, owned), check, salt]);
    const wrapped = aes(sha256(secret, salt, owned), nothing, key, false);
    return [`/${letter} <${proof.toString('hex')}> /${letter}E <${wrapped.toString('hex')}>`, proof];
  };
  const [user, proof] = entries('U', Buffer.alloc(0));
  const [owner] = entries('O', proof);
  const record =
    `<< /Filter /Standard /V 5 /R 5 /Length 256 /P -4 ${user} ${owner} /Perms <${randomBytes(16).toString('hex')}> ` +
    '/CF << /StdCF << /CFM /AESV3 /AuthEvent /DocOpen /Length 32 >> >> /StmF /StdCF /StrF /StdCF >>';
  return { key, record };
};

const write = (pages: string[][], password?: string): Buffer => {
  const locked = password ? lock(password) : undefined;
  const kids = pages.map((_, index) => `${4 + index * 2} 0 R`);
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Count ${pages.length} /Kids [${kids.join(' ')}] >>`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ].map((text) => Buffer.from(text));
  for (const [title, ...lines] of pages) {
    const text = [
      `BT /F1 30 Tf 60 740 Td (${title}) Tj ET`,
      ...lines.map((line, index) => `BT /F1 18 Tf 60 ${690 - index * 34} Td (${line}) Tj ET`),
    ].join('\n');
    const iv = randomBytes(16);
    const plain = Buffer.from(text);
    const content = locked ? Buffer.concat([iv, aes(locked.key, iv, plain, true)]) : plain;
    objects.push(
      Buffer.from(
        `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Resources << /Font << /F1 3 0 R >> >> ` +
          `/Contents ${objects.length + 2} 0 R >>`,
      ),
      Buffer.concat([Buffer.from(`<< /Length ${content.length} >>\nstream\n`), content, Buffer.from('\nendstream')]),
    );
  }
  if (locked) objects.push(Buffer.from(locked.record));

  let file = Buffer.from('%PDF-1.7\n');
  const places = objects.map((content, index) => {
    const at = file.length;
    file = Buffer.concat([file, Buffer.from(`${index + 1} 0 obj\n`), content, Buffer.from('\nendobj\n')]);
    return `${String(at).padStart(10, '0')} 00000 n \n`;
  });
  const id = `<${randomBytes(16).toString('hex')}>`;
  const encrypt = locked ? `/Encrypt ${objects.length} 0 R ` : '';
  const end =
    `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${places.join('')}` +
    `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R ${encrypt}/ID [${id} ${id}] >>\nstartxref\n${file.length}\n%%EOF\n`;
  return Buffer.concat([file, Buffer.from(end)]);
};

/** The day of birth as eight digits, as the hospitals choose it. */
export const reportPassword = (): string => {
  const birth = people().find(({ name }) => name === 'adult')?.profile?.birth_date ?? '';
  return birth.slice(0, 10).split('-').reverse().join('');
};

const DOCUMENTS: Record<string, () => Buffer> = {
  open: () => write(PAGES),
  protected: () => write(PAGES, reportPassword()),
  broken: () => Buffer.from('<html>The report is being written.</html>'),
};

export const document = (path: string): Buffer | undefined => {
  const [, name = ''] = /^\/report\/(\w+)\.pdf$/.exec(path) ?? [];
  return Object.hasOwn(DOCUMENTS, name) ? DOCUMENTS[name]() : undefined;
};
