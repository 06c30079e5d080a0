import { Image } from 'expo-image';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useStackNavigation } from '@/features/onboarding/installer/hooks/useStackNavigation';
import {
  type CameraFacing,
  type Instruction,
  ONBOARDING_INSTRUCTIONS,
} from '@/features/onboarding/installer/instructions';
import { AlertModal } from '@/ui/controls/AlertModal';
import { Button } from '@/ui/controls/Button';
import { useAlertModal } from '@/ui/controls/useAlertModal';
import { Typography } from '@/ui/text/Typography';
import { StressedText } from '../StressedText';

export function CameraCalibrationInstructions({ cameraFacing }: { cameraFacing: CameraFacing }) {
  const navigation = useStackNavigation();
  const [index, setIndex] = useState(0);
  const confirmation = useAlertModal();
  // Kept while the dialog fades over the next step.
  const [question, setQuestion] = useState('');
  const steps = ONBOARDING_INSTRUCTIONS[cameraFacing];
  const instructions = steps[index] ?? [];
  const isLast = index === steps.length - 1;
  const toConfirm = instructions.find(({ confirmationText }) => confirmationText)?.confirmationText;

  const goOn = () => {
    if (isLast) navigation.navigate(cameraFacing === 'driver' ? 'DriverFacingScreen' : 'RoadFacingScreen');
    else setIndex(index + 1);
  };
  const askOrGoOn = () => {
    if (!toConfirm) return goOn();
    setQuestion(toConfirm);
    confirmation.showAlert();
  };
  const goBack = () => {
    if (index > 0) setIndex(index - 1);
    else if (navigation.canGoBack()) navigation.goBack();
  };

  return (
    <View style={styles.page}>
      <Typography semiBold size={18} style={styles.title}>
        {`Steps: ${index + 1}/${steps.length}`}
      </Typography>
      <ScrollView key={index} contentContainerStyle={styles.list}>
        {instructions.map((instruction, place) => (
          <InstructionLine key={String(instruction.label)} number={place + 1} {...instruction} />
        ))}
      </ScrollView>
      <View style={styles.buttons}>
        {(index > 0 || cameraFacing !== 'driver') && (
          <Button mode="outlined" onPress={goBack} style={styles.button} contentStyle={styles.buttonContent}>
            Back
          </Button>
        )}
        <Button
          mode="contained"
          onPress={askOrGoOn}
          style={styles.button}
          contentStyle={styles.buttonContent}
        >
          {isLast ? 'Next' : 'Continue'}
        </Button>
      </View>
      <AlertModal
        visible={confirmation.alertVisible}
        onClose={confirmation.hideAlert}
        title={question}
        subtitle=" "
        buttons={[
          { text: 'cancel' },
          // A second tap on the fading dialog must not skip a step.
          { text: 'Done', isPrimary: true, onPress: confirmation.alertVisible ? goOn : undefined },
        ]}
      />
    </View>
  );
}

const InstructionLine = ({ number, label, imageSrc }: Instruction & { number: number }) => (
  <View style={styles.instruction}>
    <Typography size={18}>
      <Typography semiBold>{`${number}.`}</Typography> <StressedText text={label} />
    </Typography>
    {imageSrc ? <Image source={{ uri: imageSrc }} contentFit="contain" style={styles.picture} /> : null}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  title: { padding: 12, textAlign: 'center' },
  list: { gap: 14, paddingHorizontal: 16, paddingBottom: 12 },
  instruction: { gap: 8 },
  picture: { width: '100%', aspectRatio: 4 / 3 },
  buttons: { flexDirection: 'row', gap: 12, padding: 12 },
  button: { flex: 1, borderRadius: 10 },
  buttonContent: { height: 50 },
});
