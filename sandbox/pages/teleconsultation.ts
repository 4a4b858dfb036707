/*
 * Plays the portal, visit and meeting pages of a teleconsultation platform inside the app. Each
 * page starts with a bridge script that sends JSON messages to the native web view, or to the
 * parent window where there is none, and listens for JSON from the app. The meeting reports its
 * microphone and camera state once on loading and again after each audio or video command, so the
 * app learns the state from these events.
 */
import { person } from '../pictures';
import type { PageRequest } from '.';

/** The pages of the teleconsultation platform. They talk with the app that shows them. */

const BRIDGE = `<script>
  const app = window.ReactNativeWebView ?? { postMessage: (text) => window.parent.postMessage(text, '*') };
  const tell = (message) => app.postMessage(JSON.stringify(message));
  // An Android app speaks to the document, everybody else to the window.
  const hear = (listener) => [window, document].forEach((place) => place.addEventListener('message', ({ data }) => {
    try { listener(JSON.parse(data)); } catch {}
  }));
</script>`;

/**
 * Must come after the bridge in a page, because its script calls hear as soon as it is parsed. The
 * language stays blank until the app sends a message with i18n.
 */
const GO_BACK = `<p id="language"></p>
<p><button onclick="tell({ event: 'GO_BACK' })">Back to the app</button></p>
<script>
  hear(({ i18n }) => { if (i18n) language.textContent = 'Language of the app: ' + i18n; });
</script>`;

/**
 * The default covers query values that are absent, such as a meeting without a name, which would
 * otherwise throw on replace.
 */
const escaped = (text = ''): string => text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);

export const portal = ({ query }: PageRequest) => ({
  title: 'Ombrix',
  body: `${BRIDGE}<h1>Ombrix</h1><p>The teleconsultation portal.</p>
<p>${query.code || query.patient ? 'You are signed in.' : 'Nobody is signed in.'}</p>${GO_BACK}`,
});

/**
 * The last part of the path is the visit's number, so "/visits/42" shows "Visit 42". The token is
 * only tested for being there, and without it or the clinic the page says that the visit cannot be
 * shown.
 */
export const visitPage = ({ path, query }: PageRequest) => ({
  title: 'Visit',
  body: `${BRIDGE}<h1>Visit ${escaped(path.split('/').at(-1))}</h1>
<p>${query.token && query.clinic_id ? `At clinic ${escaped(query.clinic_id)}.` : 'This visit cannot be shown.'}</p>${GO_BACK}`,
});

/**
 * The class name ties the drawing to its place in the meeting's styles. Without a shirt colour the
 * person wears the doctor's coat. The square drawing fills its box and is cropped: in the
 * patient's 92 by 124 box it is scaled to 124 and loses 16 at each side.
 */
const seen = (className: string, number: number, shirt?: string): string =>
  `<svg class="${className}" viewBox="0 0 400 400" preserveAspectRatio="xMidYMax slice">${person(number, shirt)}</svg>`;

/** The doctor, and in the corner the patient, as long as the camera sees her. */
export const meeting = ({ path, query }: PageRequest) => ({
  title: 'Meeting',
  body: `${BRIDGE}<style>
  html { height: 100%; background: linear-gradient(#cbe3ef, #f1f7fa 85%, #b98c63 85%); }
  body { background: none; }
  main { padding: 44px 20px; font-size: 14px; }
  h1, p { margin: 0; font-size: inherit; font-weight: normal; color: #35556a; }
  svg { position: fixed; }
  .doctor { inset: auto 0 15%; width: 100%; height: 56%; z-index: -1; }
  .patient { top: 44px; right: 20px; width: 92px; height: 124px; border-radius: 14px; background: #fbe7d2; }
</style>
<h1>Room ${escaped(path.split('/').at(-1))}</h1><p>${escaped(query.name)}</p>
<p id="audio"></p><p id="video"></p><p id="side"></p>
${seen('doctor', 2)}${seen('patient', 4, '#00A59B')}
<script>
  const send = {
    audio: (isOff) => { audio.textContent = isOff ? 'Microphone muted' : ''; },
    video: (isOff) => {
      video.textContent = isOff ? 'Camera off' : '';
      document.querySelector('.patient').style.display = isOff ? 'none' : '';
    },
  };
  const change = (name, isOff) => {
    send[name](isOff);
    tell({ event: name.toUpperCase(), value: isOff });
  };
  change('audio', ${query.audio === 'muted'});
  change('video', ${query.video === 'off'});
  hear(({ command, value }) => {
    if (command in send) change(command, value);
    if (command === 'switch') side.textContent = side.textContent ? '' : 'Back camera';
  });
</script>`,
});
