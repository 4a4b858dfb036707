import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { type PageMessage, WebPage } from '../webPage';
import { originOf } from '../webPage/address';
import type { MeetingProps } from './types';

export type { MeetingCommands, MeetingProps } from './types';

type Send = (command: string, value?: unknown) => void;

const addressOf = ({ serverAddress, room, displayName }: MeetingProps): string =>
  `${serverAddress}/${encodeURIComponent(room)}?name=${encodeURIComponent(displayName)}`;

const eventOf = (text: string): unknown => {
  try {
    return JSON.parse(text)?.event;
  } catch {
    return undefined;
  }
};

/** The meeting server's own page, which takes commands as messages. */
export const Meeting = (props: MeetingProps) => {
  const { ref, config, switches, isMuted, isCameraOff, onReadyToClose, onFailure, style } = props;
  const [address] = useState(() => addressOf(props));
  const [settings] = useState({ config, switches });
  /** Nothing until the page can hear. */
  const [send, setSend] = useState<Send>();
  const latest = useRef(send);
  useEffect(() => {
    latest.current = send;
  }, [send]);

  // A page that loads anew starts with everything on: it is told again what the person has turned off.
  useEffect(() => send?.('settings', settings), [send, settings]);
  useEffect(() => send?.('audio', isMuted), [send, isMuted]);
  useEffect(() => send?.('video', isCameraOff), [send, isCameraOff]);

  useImperativeHandle(ref, () => ({
    switchCamera: () => latest.current?.('switch'),
    close: () => latest.current?.('close'),
  }));

  const hear = ({ text, origin }: PageMessage) => {
    if (origin === originOf(address) && eventOf(text) === 'READY_TO_CLOSE') onReadyToClose();
  };
  const arrive = (post: (text: string) => void) =>
    setSend(() => (command: string, value?: unknown) => post(JSON.stringify({ command, value })));

  return (
    <WebPage
      address={address}
      recording="trusted"
      onLoad={arrive}
      onMessage={hear}
      onFailure={onFailure}
      style={style}
    />
  );
};
