/*
 * Scans codes in a modal. It asks for the camera when it mounts and shows the viewfinder only once
 * access is granted. The viewfinder reports a single outcome, a code or an error message, while
 * cancelling is told by a message of its own. Nothing here closes the modal, so that is left to
 * whoever renders it.
 */
import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Camera, useCameraDevice } from 'react-native-vision-camera';
import {
  type TargetBarcodeFormat,
  useBarcodeScannerOutput,
} from 'react-native-vision-camera-barcode-scanner';
import { Modal } from '@/platform/modal';
import { requestPermission } from '@/platform/permissions';
import { type CodeScannerProps, MODULE_DOWNLOADING, SCAN_CANCELLED } from './types';

/**
 * Outside the component, so that each render passes the same array.
 */
const FORMATS: TargetBarcodeFormat[] = ['all-formats'];

function Viewfinder({ onRead, onMessage }: CodeScannerProps) {
  const device = useCameraDevice('back');
  // Frames that were already under way report the same code again.
  const hasEnded = useRef(false);
  // Lets only the first outcome through, be it a code or an error. A ref changes at once, where
  // state would wait for the next render.
  const end = (tell: () => void) => {
    if (!hasEnded.current) tell();
    hasEnded.current = true;
  };
  // Serves the scanner and the camera alike. A message about a module to be downloaded becomes a
  // constant that callers can recognise; others pass unchanged.
  const onError = ({ message }: Error) =>
    end(() => onMessage(/module to be downloaded/i.test(message) ? MODULE_DOWNLOADING : message));
  const output = useBarcodeScannerOutput({
    barcodeFormats: FORMATS,
    onError,
    onBarcodeScanned(barcodes) {
      // Takes the first code that has a text. If none has, the scan goes on.
      const code = barcodes.find(({ rawValue }) => rawValue)?.rawValue;
      if (code) end(() => onRead(code));
    },
  });

  // Comes after the hooks, which must run in every render.
  if (!device) return null;
  return (
    <Camera
      isActive
      enableNativeZoomGesture
      device={device}
      outputs={[output]}
      onError={onError}
      style={StyleSheet.absoluteFill}
    />
  );
}

export function CodeScanner(props: CodeScannerProps) {
  // Undefined until the request is answered, which shows the usual hint but no picture yet.
  const [isAllowed, setAllowed] = useState<boolean>();
  const cancel = () => props.onMessage(SCAN_CANCELLED);

  useEffect(() => {
    // A request that fails counts as a refusal.
    requestPermission('camera').then(
      (status) => setAllowed(status === 'granted'),
      () => setAllowed(false),
    );
  }, []);

  return (
    <Modal animationType="slide" onRequestClose={cancel}>
      <View style={styles.page}>
        {isAllowed && <Viewfinder {...props} />}
        <Text style={styles.text}>
          {isAllowed === false ? 'Please allow camera access to scan codes' : 'Point the camera at the code'}
        </Text>
        <Pressable accessibilityRole="button" onPress={cancel}>
          <Text style={styles.text}>Cancel</Text>
        </Pressable>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 72,
    backgroundColor: 'black',
  },
  text: {
    paddingHorizontal: 24,
    paddingVertical: 12,
    borderRadius: 24,
    fontSize: 17,
    color: 'white',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
});
