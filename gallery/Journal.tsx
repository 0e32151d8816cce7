/*
 * Keeps lines of text in state and draws them as one scrolling block; `add` is public, to be
 * called through a ref.
 */
import { Component } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';

/** Writes down what a facility tells, the newest on top. */
export class Journal extends Component<object, { entries: string[] }> {
  override state = { entries: [] as string[] };

  add(event: string, detail?: unknown) {
    // `add('change', { id: 1 })` gives `change {"id":1}`. A null detail is still written; an
    // undefined one is left out.
    const text = detail === undefined ? event : `${event} ${JSON.stringify(detail)}`;
    this.setState(({ entries }) => ({ entries: [text, ...entries] }));
  }

  override render() {
    return (
      <ScrollView style={styles.journal} contentContainerStyle={styles.page}>
        <Text testID="journal" style={styles.text}>
          {this.state.entries.join('\n')}
        </Text>
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  journal: { flex: 1 },
  page: { padding: 12 },
  text: { fontSize: 12, lineHeight: 18, color: '#333' },
});
