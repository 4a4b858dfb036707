import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import Document from 'react-native-pdf';
import { fetchFile, type LocalFile } from '../files/fetchFile';
import type { PdfProps } from './types';
import { Waiting } from './Waiting';

const FIT_WIDTH = 0;

/** One copy serves every password that is tried; it goes with the view, for what it holds is nobody else's business. */
const useCopy = (address: string, whenFailed: () => void) => {
  const [copy, setCopy] = useState<LocalFile>();
  const fail = useRef(whenFailed);
  useEffect(() => {
    fail.current = whenFailed;
  });

  useEffect(() => {
    let isOver = false;
    let file: LocalFile | undefined;
    const end = () => {
      if (file?.exists) file.delete();
    };
    fetchFile(address, `shown-${Date.now()}.pdf`).then(
      (fetched) => {
        file = fetched;
        if (isOver) end();
        else setCopy(fetched);
      },
      () => !isOver && fail.current(),
    );
    return () => {
      isOver = true;
      end();
    };
  }, [address]);

  return copy;
};

export const Pdf = ({ address, password, onFailure, style }: PdfProps) => {
  const copy = useCopy(address, () => onFailure('unreadable'));
  return (
    <View style={style}>
      {copy ? (
        <Document
          // The view opens a document once and looks at no later password.
          key={password}
          source={{ uri: copy.uri }}
          password={password}
          fitPolicy={FIT_WIDTH}
          maxScale={5}
          trustAllCerts={false}
          onError={(error) => onFailure(/password/i.test(error.message) ? 'password' : 'unreadable')}
          style={{ flex: 1 }}
        />
      ) : (
        <Waiting />
      )}
    </View>
  );
};
