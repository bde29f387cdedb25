import { Image, type ImageProps } from 'expo-image';
import { useEffect, useState } from 'react';

import { createLog } from '@/log';
import { files } from '@/platform/files/files';

const log = createLog('StoredImage');

interface StoredImageProps extends Omit<ImageProps, 'source'> {
  uri: string;
}

/** A picture by its location on the device, which not every device can show as it stands. */
export function StoredImage({ uri, ...props }: StoredImageProps) {
  const [shown, setShown] = useState({ uri: '', address: '' });
  useEffect(() => {
    let isGone = false;
    files.toPlayable(uri).then(
      (address) => {
        if (!isGone) setShown({ uri, address });
      },
      (error: unknown) => log.warn('the picture can not be shown:', error),
    );
    return () => {
      isGone = true;
    };
  }, [uri]);
  return <Image {...props} source={shown.uri === uri ? shown.address : null} recyclingKey={uri} />;
}
