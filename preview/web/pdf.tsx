import { useEffect, useState } from 'react';

interface PdfProps {
  source: { uri: string };
  onLoadComplete?: () => void;
  onError?: (error: unknown) => void;
}

/** The browser's own reader in a frame. */
export default function Pdf({ source: { uri }, onLoadComplete, onError }: PdfProps) {
  const [address, setAddress] = useState<string>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: once a document
  useEffect(() => {
    fetch(uri)
      .then(async (response) => {
        const content = await response.blob();
        if (!response.ok || content.type !== 'application/pdf') throw new Error('not a document');
        setAddress(URL.createObjectURL(content));
      })
      .catch(onError);
  }, [uri]);
  return address ? <iframe title="文档" src={address} onLoad={onLoadComplete} style={{ flex: 1, border: 0 }} /> : null;
}
