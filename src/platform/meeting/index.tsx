import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { type PageMessage, WebPage } from '../webPage';
import { originOf } from '../webPage/address';
import type { MeetingProps } from './types';

export type { MeetingCommands, MeetingProps, Sending } from './types';

type Send = (command: string, value?: unknown) => void;

/** The state goes with the address: nobody is heard or seen for a moment who has turned that off. */
const addressOf = ({ serverAddress, room, displayName, isMuted, isCameraOff }: MeetingProps): string =>
  `${serverAddress}/${encodeURIComponent(room)}?name=${encodeURIComponent(displayName)}` +
  `&audio=${isMuted ? 'muted' : 'on'}&video=${isCameraOff ? 'off' : 'on'}`;

const readMessage = (text: string): { event?: unknown; value?: unknown } => {
  try {
    return JSON.parse(text) ?? {};
  } catch {
    return {};
  }
};

/** The meeting server's own page, which takes commands as messages, and answers each with the state that it led to. */
export const Meeting = (props: MeetingProps) => {
  const { ref, config, switches, isMuted, isCameraOff, onSending, onReadyToClose, onFailure, style } = props;
  const [address] = useState(() => addressOf(props));
  const [settings] = useState({ config, switches });
  /** Nothing until the page can hear. */
  const [send, setSend] = useState<Send>();
  const latest = useRef(send);
  useEffect(() => {
    latest.current = send;
  }, [send]);

  // A page that loads anew is told again what the person has turned off.
  useEffect(() => send?.('settings', settings), [send, settings]);
  useEffect(() => send?.('audio', isMuted), [send, isMuted]);
  useEffect(() => send?.('video', isCameraOff), [send, isCameraOff]);

  useImperativeHandle(ref, () => ({
    switchCamera: () => latest.current?.('switch'),
    close: () => latest.current?.('close'),
  }));

  const hear = ({ text, origin }: PageMessage) => {
    if (origin !== originOf(address)) return;
    const { event, value } = readMessage(text);
    if (event === 'READY_TO_CLOSE') onReadyToClose();
    if (event === 'AUDIO') onSending('isMuted', value === true);
    if (event === 'VIDEO') onSending('isCameraOff', value === true);
  };
  const arrive = (post: (text: string) => void) => {
    // What the page before this one had confirmed holds no longer.
    onSending('isMuted');
    onSending('isCameraOff');
    setSend(() => (command: string, value?: unknown) => post(JSON.stringify({ command, value })));
  };

  return (
    <WebPage
      address={address}
      recording="trusted"
      isWebOnly
      onLoad={arrive}
      onMessage={hear}
      onFailure={onFailure}
      style={style}
    />
  );
};
