/*
 * Plays a vendor's app by showing one question at a time on a sheet over the app. `askOutcome`
 * turns a question into a promise and hands it, through a shared ref, to the mounted sheet, which
 * queues it. A tap on an outcome or the back key settles the question at the front, and the next
 * one moves up. The app counts as in the background from the first question until the queue is
 * empty. The host must be mounted before anything is asked, or the promise rejects.
 */
import { Component, createRef } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { BackLayer, onBackPress } from './appLife';
import { phone } from './standIns';

/**
 * The sheet also uses `label` as the button's React key, so labels within one question must
 * differ.
 */
export type Outcome<Answer> = { label: string; answer: Answer };

type Question<Answer> = {
  title: string;
  /** What the vendor's app would show: the texts of a card, a picture. */
  lines?: (string | undefined)[];
  picture?: string;
  /** The last one is also the answer of the back key. */
  outcomes: Outcome<Answer>[];
};
/**
 * Questions with different answer types share one queue, so the type is dropped here. The cast in
 * `askOutcome` holds because a question is answered only with an outcome from its own list.
 */
type Asked = Question<unknown> & { answer: (answer: unknown) => void };

/**
 * React fills this while the host is mounted; it is the only way from `askOutcome` to the
 * component.
 */
const host = createRef<StandInSheet>();

/**
 * Plays the vendor's app: covers this one and asks how its part ends. As on a phone, the app is in
 * the background meanwhile and hears the answer before it is back.
 */
export function askOutcome<Answer>(question: Question<Answer>): Promise<Answer> {
  return new Promise((resolve, reject) => {
    if (!host.current) return reject(new Error('No StandInHost is mounted'));
    host.current.ask({ ...question, answer: resolve as Asked['answer'] });
  });
}

/** Draws the stand-ins' sheet; mounted once, above everything. Empty in a release for phones. */
export const StandInHost = () => <StandInSheet ref={host} />;

class StandInSheet extends Component<object, { waiting: Asked[] }> {
  /**
   * Oldest first: entry 0 is on screen, the others wait behind it.
   */
  override state = { waiting: [] as Asked[] };
  /**
   * Set while the back key is being listened to; undefined tells `ask` to subscribe.
   */
  private stopListening?: () => void;

  override componentWillUnmount() {
    this.stopListening?.();
  }

  ask(question: Asked) {
    // The updater form lets two questions asked before a render both join the queue; spreading
    // `this.state` would lose the first.
    this.setState(({ waiting }) => ({ waiting: [...waiting, question] }));
    // One subscription serves the whole queue: a question that arrives while another is open keeps
    // the existing one.
    this.stopListening ??= onBackPress(this.onBackPress, BackLayer.alerts);
    phone.setAppState('background');
  }

  private onBackPress = () => {
    // For the outcomes sent, failed, cancelled, the back key takes cancelled. A question without
    // outcomes stays open.
    const last = this.state.waiting[0]?.outcomes.at(-1);
    if (last) this.finish(last);
    return true;
  };

  private finish({ answer }: Outcome<unknown>) {
    const [asked, ...waiting] = this.state.waiting;
    this.setState({ waiting });
    asked?.answer(answer);
    // With two questions waiting, the first answer leaves one, so the back key stays taken and the
    // app stays in the background.
    if (waiting.length) return;
    this.stopListening?.();
    // Without this, `??=` in `ask` would see the old function and never subscribe again.
    this.stopListening = undefined;
    // Promise callbacks run before a timer does, so the code awaiting the answer goes on first and
    // the app becomes active afterwards.
    setTimeout(() => phone.setAppState('active'));
  }

  override render() {
    const asked = this.state.waiting[0];
    if (!asked) return null;
    return (
      <View style={styles.layer}>
        <SafeAreaView edges={['bottom']} role="dialog" aria-label="模拟" style={styles.sheet}>
          <View style={styles.heading}>
            <Text style={styles.mark}>模拟</Text>
            <Text style={styles.title}>{asked.title}</Text>
          </View>
          <View style={styles.content}>
            {asked.picture ? (
              <Image source={{ uri: asked.picture }} style={styles.picture} resizeMode="contain" />
            ) : null}
            <View style={styles.lines}>
              {asked.lines?.filter(Boolean).map((line, place) => (
                <Text key={place} numberOfLines={2} style={place ? styles.line : styles.firstLine}>
                  {line}
                </Text>
              ))}
            </View>
          </View>
          <Text style={styles.note}>不会真的发送、登录或付款。请选择结果：</Text>
          <View style={styles.outcomes}>
            {asked.outcomes.map((outcome) => (
              <Pressable
                key={outcome.label}
                accessibilityRole="button"
                style={styles.outcome}
                onPress={() => this.finish(outcome)}
              >
                <Text style={styles.outcomeText}>{outcome.label}</Text>
              </Pressable>
            ))}
          </View>
        </SafeAreaView>
      </View>
    );
  }
}

const INK = '#3d4a5c';

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'flex-end',
    backgroundColor: 'rgba(30,38,50,0.55)',
  },
  sheet: {
    margin: 10,
    padding: 16,
    borderRadius: 12,
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: INK,
    backgroundColor: '#f3f5f8',
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  mark: {
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 13,
    fontWeight: '700',
    color: '#fff',
    backgroundColor: INK,
  },
  title: { flex: 1, fontSize: 16, fontWeight: '600', color: INK },
  content: { flexDirection: 'row', gap: 12, marginTop: 12 },
  picture: { width: 72, height: 72, borderRadius: 6, backgroundColor: '#e3e7ed' },
  lines: { flex: 1, gap: 4 },
  firstLine: { fontSize: 15, color: '#222' },
  line: { fontSize: 12, color: '#667' },
  note: { marginTop: 12, fontSize: 12, color: '#667' },
  outcomes: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 10 },
  outcome: {
    flexGrow: 1,
    alignItems: 'center',
    paddingVertical: 11,
    paddingHorizontal: 14,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: '#b9c2cf',
    backgroundColor: '#fff',
  },
  outcomeText: { fontSize: 15, color: INK },
});
