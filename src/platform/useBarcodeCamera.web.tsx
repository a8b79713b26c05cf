import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type * as phone from './useBarcodeCamera';

// The phones' package is not used here: in a browser it would fetch its reader from a foreign host.
declare const BarcodeDetector:
  | (new () => { detect(video: HTMLVideoElement): Promise<{ rawValue: string }[]> })
  | undefined;

type Access = phone.BarcodeCamera['access'];

const LOOK_EVERY_MS = 150;
/** Sharp enough for the thin bars of a card. */
const BACK_CAMERA = { facingMode: 'environment', width: { ideal: 1280 } };
/** What is no fault of the camera, by the name of the browser's error. */
const NO_FAULTS: Record<string, Access> = {
  NotAllowedError: 'refused',
  NotFoundError: 'absent',
  NotSupportedError: 'absent',
};

/** A page on plain http has no `mediaDevices`. */
const canScan = () => typeof BarcodeDetector !== 'undefined' && !!navigator.mediaDevices;

interface Listener {
  onStart: (camera: MediaStreamTrack) => void;
  onRead: (text: string) => void;
}

/** Shows the camera in `video` and reads it until `signal` says to stop. However it ends, the camera goes off. */
async function scan(video: HTMLVideoElement, signal: AbortSignal, { onStart, onRead }: Listener) {
  const detector = new BarcodeDetector!();
  const stream = await navigator.mediaDevices.getUserMedia({ video: BACK_CAMERA });
  const camera = stream.getVideoTracks()[0]!;
  signal.addEventListener('abort', () => camera.stop());
  try {
    if (signal.aborted) return; // left while the browser was asking
    video.srcObject = stream;
    await video.play();
    onStart(camera);
    while (!signal.aborted) {
      if (camera.readyState === 'ended') throw new Error('The camera has gone off');
      const barcode = (await detector.detect(video)).find(({ rawValue }) => rawValue);
      if (barcode && !signal.aborted) onRead(barcode.rawValue);
      await new Promise((resolve) => setTimeout(resolve, LOOK_EVERY_MS));
    }
  } finally {
    camera.stop();
  }
}

export const useBarcodeCamera: typeof phone.useBarcodeCamera = ({
  isActive,
  isTorchOn,
  onRead,
}) => {
  const video = useRef<HTMLVideoElement>(null);
  const [access, setAccess] = useState<Access | Error>(canScan() ? 'pending' : 'absent');
  const [cameraWithTorch, setCameraWithTorch] = useState<MediaStreamTrack>();
  const read = useEffectEvent(onRead);

  useEffect(() => {
    if (!isActive || !video.current) return;
    const leaving = new AbortController();
    scan(video.current, leaving.signal, {
      onStart(camera) {
        setAccess('allowed');
        const { torch } = (camera.getCapabilities?.() ?? {}) as { torch?: boolean };
        if (torch) setCameraWithTorch(camera);
      },
      onRead: (text) => read(text),
    }).catch(({ name, message }: Error) => {
      if (!leaving.signal.aborted) setAccess(NO_FAULTS[name] ?? new Error(message));
    });
    return () => leaving.abort();
  }, [isActive]);

  useEffect(() => {
    const light = { torch: isTorchOn } as MediaTrackConstraintSet;
    cameraWithTorch?.applyConstraints({ ...BACK_CAMERA, advanced: [light] }).catch(NOOP);
  }, [cameraWithTorch, isTorchOn]);

  if (access instanceof Error) throw access;
  return {
    access,
    hasTorch: !!cameraWithTorch,
    picture: <video ref={video} aria-hidden muted playsInline style={FILL} />,
  };
};

const FILL = { position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' } as const;
