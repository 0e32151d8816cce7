/*
 * Fills a list with a thousand made-up answers and registers it as the root component, so that it
 * runs as an app of its own. The data is generated once at load and is the same on every run,
 * which keeps measurements comparable. The list hands each item to a card, which holds only its
 * own open state.
 */
import { registerRootComponent } from 'expo';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { List, type ListRow } from '@/common/widgets/lists/List';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';

type Answer = { id: number; text: string; pictures: string[] };

/**
 * Numbers wrap after 23, so place 30 gives cover 6.
 */
const cover = (place: number) => `/media/cover/${place % 24}.png`;
/**
 * Text and pictures vary against each other in a cycle of four: place 0 has one copy of the text
 * and three pictures, place 3 has four copies and none.
 */
const answers = Array.from({ length: 1000 }, (_, place): Answer => ({
  id: place + 1,
  text: '孩子写作业总是拖拉，先和他一起把任务分成几小段，每完成一段就休息一下。'.repeat(
    1 + (place % 4),
  ),
  pictures: [cover(place), cover(place + 7), cover(place + 13)].slice(place % 4),
}));

/** One of a feed: rows differ in height, hold several pictures and have a state of their own. */
class AnswerCard extends Area<{ answer: Answer }> {
  /**
   * A plain field, so a change shows only after _refresh.
   */
  private isOpen = false;

  /**
   * An arrow function keeps this bound when it is handed over as onPress.
   */
  private turn = () => {
    this.isOpen = !this.isOpen;
    this._refresh();
  };

  override renderArea() {
    const { id, text, pictures } = this.param.answer;
    return (
      <TouchableOpacity style={styles.card} onPress={this.turn}>
        <View style={styles.head}>
          <CacheImage source={{ uri: cover(id) }} style={styles.avatar} />
          <Text style={styles.name}>第{id}问</Text>
        </View>
        <Text style={styles.text} numberOfLines={this.isOpen ? undefined : 5}>
          {text}
        </Text>
        <View style={styles.head}>
          {pictures.map((uri) => (
            <CacheImage key={uri} source={{ uri }} style={styles.picture} />
          ))}
        </View>
      </TouchableOpacity>
    );
  }
}

class Answers extends List<Answer> {
  /**
   * Returns the same array each time, so no generation cost falls into the list's own work.
   */
  override getData = () => answers;

  override renderRow({ item }: ListRow<Answer>) {
    return <AnswerCard answer={item} />;
  }
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, backgroundColor: Variable.white },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  avatar: { width: 36, height: 36, borderRadius: 18 },
  name: { fontSize: Variable.font14, color: Variable.black_three },
  text: { fontSize: Variable.font15, lineHeight: 22, color: Variable.black_three },
  picture: { width: 110, height: 80, borderRadius: 8 },
});

registerRootComponent(Answers);
