import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import type { PageViewProps, StreamViewProps } from './types';

const FILL = { width: '100%', height: '100%', border: 0 };

export function StreamView({ url, style }: StreamViewProps) {
  const picture = useRef<HTMLImageElement>(null);
  const [failedUrl, setFailedUrl] = useState<string>();
  // A picture that has left the page goes on reading its stream.
  useEffect(() => {
    const element = picture.current;
    element?.setAttribute('src', url);
    return () => element?.removeAttribute('src');
  }, [url]);

  return (
    <View style={style}>
      {/* Without a stream the box stays empty, instead of showing the browser's sign for a broken picture. */}
      <img
        ref={picture}
        alt="Camera stream"
        onError={() => setFailedUrl(url)}
        style={{ ...FILL, opacity: failedUrl === url ? 0 : 1 }}
      />
    </View>
  );
}

export const PageView = ({ html, runsScripts }: PageViewProps) => (
  <iframe title="Page" srcDoc={html} sandbox={runsScripts ? 'allow-scripts allow-forms' : ''} style={FILL} />
);
