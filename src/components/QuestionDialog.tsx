import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { dividerColor, grayTextColor, primaryColor } from '../theme/colors';
import { feedback, type Question } from '../utils/feedback';
import { Text } from './Text';

/** A question or message that only its buttons close: 'cancel' can be an answer of its own. */
export function QuestionDialog({ question }: { question: Question }) {
  const { title, message, cancel, confirm } = question;
  return (
    <View style={styles.backdrop}>
      <View style={styles.card} accessibilityRole="alert">
        {title ? <Text style={styles.title}>{title}</Text> : null}
        <Text style={styles.message}>{message}</Text>
        <View style={styles.buttons}>
          {cancel === undefined ? null : (
            <DialogButton text={cancel} onPress={() => feedback.settle(question, false)} color={grayTextColor} />
          )}
          <DialogButton text={confirm} onPress={() => feedback.settle(question, true)} color={primaryColor} />
        </View>
      </View>
    </View>
  );
}

function DialogButton({ text, color, onPress }: { text: string; color: string; onPress: () => void }) {
  return (
    <TouchableOpacity style={styles.button} onPress={onPress} accessibilityRole="button">
      <Text style={[styles.buttonText, { color }]}>{text}</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    backgroundColor: 'rgba(0,0,0,0.45)',
    alignItems: 'center',
    justifyContent: 'center',
    padding: 32,
  },
  card: { width: '100%', maxWidth: 320, backgroundColor: '#fff', borderRadius: 12, overflow: 'hidden' },
  title: { fontSize: 17, fontWeight: 'bold', textAlign: 'center', marginTop: 20, marginHorizontal: 16 },
  message: { fontSize: 15, lineHeight: 22, textAlign: 'center', marginTop: 12, marginBottom: 20, marginHorizontal: 20 },
  buttons: { flexDirection: 'row', borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: dividerColor },
  button: {
    flex: 1,
    minHeight: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderLeftWidth: StyleSheet.hairlineWidth,
    borderLeftColor: dividerColor,
  },
  buttonText: { fontSize: 17 },
});
