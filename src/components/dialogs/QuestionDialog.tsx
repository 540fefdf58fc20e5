import { StyleSheet, View } from 'react-native';
import { dangerColor, dividerColor, grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { feedback, type Question } from '~/utils/feedback';
import { Text } from '../text/Text';
import { DialogFooter } from './DialogFooter';

/** A question or message that only its buttons close: 'cancel' can be an answer of its own. */
export function QuestionDialog({ question }: { question: Question }) {
  const { title, message, cancel, confirm, isDanger } = question;
  return (
    <View style={styles.backdrop}>
      <View style={styles.card} accessibilityRole="alert">
        {title ? <Text style={styles.title}>{title}</Text> : null}
        <Text style={styles.message}>{message}</Text>
        <DialogFooter
          height={50}
          line={line}
          textStyle={styles.buttonText}
          buttons={[
            ...(cancel === undefined
              ? []
              : [{ text: cancel, textStyle: styles.cancel, onPress: () => feedback.settle(question, false) }]),
            {
              text: confirm,
              textStyle: isDanger ? styles.danger : styles.confirm,
              onPress: () => feedback.settle(question, true),
            },
          ]}
        />
      </View>
    </View>
  );
}

const line = { color: dividerColor, width: StyleSheet.hairlineWidth };

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    backgroundColor: 'rgba(0,0,0,0.45)',
    alignItems: 'center',
    justifyContent: 'center',
    padding: 32,
  },
  card: { width: '100%', maxWidth: 320, backgroundColor: whiteColor, borderRadius: 12, overflow: 'hidden' },
  title: { fontSize: 17, fontWeight: 'bold', textAlign: 'center', marginTop: 20, marginHorizontal: 16 },
  message: { fontSize: 15, lineHeight: 22, textAlign: 'center', marginTop: 12, marginBottom: 20, marginHorizontal: 20 },
  buttonText: { fontSize: 17 },
  cancel: { color: grayTextColor },
  confirm: { color: primaryColor },
  danger: { color: dangerColor },
});
