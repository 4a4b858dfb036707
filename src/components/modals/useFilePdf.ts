import { useEffect, useState } from 'react';
import { files } from '@/platform/files';
import type { PdfFailure } from '@/platform/pdf';
import { useAppDispatch } from '@/store';
import { tellFailure } from '@/store/modal';

const WRONG_MS = 2000;

/** What the viewer shows: the document, the question for its password, or that it can't be read. */
export const usePassword = () => {
  const [typed, setTyped] = useState('');
  const [password, setPassword] = useState('');
  const [isProtected, setProtected] = useState(false);
  const [isWrong, setWrong] = useState(false);
  const [isUnreadable, setUnreadable] = useState(false);

  useEffect(() => {
    if (!isWrong) return undefined;
    const timer = setTimeout(() => setWrong(false), WRONG_MS);
    return () => clearTimeout(timer);
  }, [isWrong]);

  return {
    typed,
    setTyped,
    password,
    isWrong,
    isUnreadable,
    isAsking: isProtected && !password,
    /** Without a text the question stays. */
    submit: (text = typed) => setPassword(text),
    fail: (failure: PdfFailure) => {
      if (failure === 'unreadable') return setUnreadable(true);
      setProtected(true);
      if (!password) return;
      setWrong(true);
      setPassword('');
      setTyped('');
    },
  };
};

/** Saves one copy at a time. `share` tells how much has come, from 0 to 1, while it comes. */
export const useDownload = (address: string, name?: string | null) => {
  const [share, setShare] = useState<number>();
  const dispatch = useAppDispatch();

  const download = async () => {
    if (share !== undefined) return;
    setShare(0);
    const outcome = await files.save({ address, name, type: 'application/pdf', onProgress: setShare });
    setShare(undefined);
    if (outcome === 'done') return;
    dispatch(tellFailure());
  };

  return { share, download };
};
