/** Writes down which screens are still to come, after one of them has been built. */
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';

const indexes = readdirSync('src/screens', { recursive: true }).filter((file) =>
  /(^|\/)(index|others)\.tsx?$/.test(file),
);
const missing = indexes.flatMap((file) =>
  [...readFileSync(`src/screens/${file}`, 'utf8').matchAll(/notBuilt\('(\w+)'\)/g)].map(([, screen]) => screen),
);
writeFileSync('src/app/stillMissing.json', `${JSON.stringify(missing.sort(), null, 2)}\n`);
console.log(`${missing.length} screens are still to come.`);
