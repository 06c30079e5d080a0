/*
 * Keeps the captured photos and the upload flag in React state and shares them, with the functions
 * that change them, through a context. A capture gets its id here and goes to the end of the list.
 */
import { createContext, type ReactNode, use, useState } from 'react';
import type { CaptureResult } from '@/platform/photos/types';

export interface CameraImageRecord extends CaptureResult {
  id: string;
}

interface Images {
  /** The oldest first. */
  images: CameraImageRecord[];
  addImage: (capture: CaptureResult) => void;
  removeImage: (id: string) => void;
  clearAllImages: () => void;
  /** The list must stay as it is meanwhile: it is emptied afterwards. */
  isUploading: boolean;
  setUploading: (isUploading: boolean) => void;
}

const ImagesContext = createContext<Images | undefined>(undefined);

export function ImageProvider({ children }: { children: ReactNode }) {
  const [images, setImages] = useState<CameraImageRecord[]>([]);
  const [isUploading, setUploading] = useState(false);
  const value: Images = {
    images,
    addImage: (capture) => {
      const record = { ...capture, id: `camera-image-${Date.now()}` };
      // Works on the latest list, so two captures added before the next render both stay.
      setImages((before) => [...before, record]);
    },
    removeImage: (id) => setImages((before) => before.filter((image) => image.id !== id)),
    clearAllImages: () => setImages([]),
    isUploading,
    setUploading,
  };
  return <ImagesContext value={value}>{children}</ImagesContext>;
}

export function useImages(): Images {
  const images = use(ImagesContext);
  // The context has no default, so a component outside the provider fails here and not later on a
  // missing list.
  if (!images) throw new Error('useImages must be used within an ImageProvider');
  return images;
}
