/*
 * Camera permission and QR scanning in the browser. While `QrCamera` is active, an effect opens a
 * stream, plays it in a video element and starts a timer that copies pictures to a canvas and
 * decodes them. Opening, playing and loading the decoder are asynchronous, so the component can be
 * switched off in between; `stop` and `isOver` make sure that the stream and timer end even then.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { HasCameraPermission, QrCameraComponent, RequestCameraPermission } from './types';

const SCAN_INTERVAL_MS = 250;
/** Small pictures are decoded faster, and a QR code usually fills most of the picture. */
const SCAN_WIDTH_PX = 640;

const openCamera = () => navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } });

/**
 * Stopping the tracks is what switches the camera off; removing the video element would not be
 * enough.
 */
const close = (stream: MediaStream) => stream.getTracks().forEach((track) => track.stop());

/**
 * Only asks for the state and shows no prompt. Browsers that do not know the name 'camera' reject
 * the query, which counts as not granted.
 */
export const hasCameraPermission: HasCameraPermission = async () => {
  try {
    return (await navigator.permissions.query({ name: 'camera' })).state === 'granted';
  } catch {
    return false;
  }
};

export const requestCameraPermission: RequestCameraPermission = async () => {
  try {
    // Opening the camera is what makes the browser ask. The stream itself is not needed and is
    // closed at once.
    close(await openCamera());
    return true;
  } catch {
    return false;
  }
};

/**
 * Loads the decoder only when scanning begins. Returns the timer, which the caller has to clear.
 */
async function startScanning(video: HTMLVideoElement, report: (code: string) => void) {
  const { decodeQR } = await import('qr/decode.js');
  const canvas = document.createElement('canvas');
  const context = canvas.getContext('2d', { willReadFrequently: true });
  return setInterval(() => {
    // Before the first picture has arrived there is nothing to draw, and the size of the video may
    // still be 0.
    if (!context || video.readyState < video.HAVE_CURRENT_DATA) return;
    // Only shrinks: a video of 1280 × 720 gets the scale 0.5 and is drawn as 640 × 360, while one
    // 320 wide keeps its size.
    const scale = Math.min(1, SCAN_WIDTH_PX / video.videoWidth);
    canvas.width = video.videoWidth * scale;
    canvas.height = video.videoHeight * scale;
    context.drawImage(video, 0, 0, canvas.width, canvas.height);
    try {
      report(decodeQR(context.getImageData(0, 0, canvas.width, canvas.height)));
    } catch {
      // There is no QR code in this picture.
    }
  }, SCAN_INTERVAL_MS);
}

export const QrCamera: QrCameraComponent = ({ isActive, onCodes, style }) => {
  const video = useRef<HTMLVideoElement>(null);
  // Calls the newest `onCodes` without making it a dependency of the effect, so a new callback
  // does not restart the camera.
  const reportCode = useEffectEvent((code: string) => onCodes([code]));

  useEffect(() => {
    const element = video.current;
    if (!isActive || !element) return undefined;
    let isOver = false;
    let stream: MediaStream | undefined;
    let timer: ReturnType<typeof setInterval> | undefined;
    // Can run more than once: as cleanup, after an error, and at the end of a late start. Clearing
    // an undefined timer or stopping an ended track does nothing.
    const stop = () => {
      isOver = true;
      clearInterval(timer);
      if (stream) close(stream);
    };
    const start = async () => {
      stream = await openCamera();
      // If the cleanup ran while the browser was still asking, it had no stream to close, so it is
      // closed here.
      if (isOver) return close(stream);
      element.srcObject = stream;
      await element.play();
      timer = await startScanning(element, (code) => reportCode(code));
      // The cleanup may have run while the decoder was loading, before there was a timer to clear.
      if (isOver) stop();
    };
    // Without a camera the view stays empty, like on a phone.
    start().catch(stop);
    return stop;
  }, [isActive]);

  return (
    <View style={[styles.box, style]}>
      <video muted playsInline ref={video} style={{ height: '100%', objectFit: 'cover', width: '100%' }} />
    </View>
  );
};

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
