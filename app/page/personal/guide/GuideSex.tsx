/*
 * Offers the values 1 and 2 as a pair of radio cards, with picture and text looked up by value in
 * the shared rules. The caller holds the choice and gets the pressed value through `onChoose`.
 * Pressing the chosen card sends the same value again, so a choice can be changed here but not
 * cleared.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import { childPicture, sexText } from '../rules';

type Props = { value: number | undefined; onChoose: (sex: number) => void };

/** A boy or a girl: two pictures to choose from. */
export function GuideSex({ value, onChoose }: Props) {
  return (
    <View style={styles.row} accessibilityRole="radiogroup">
      {[1, 2].map((sex) => {
        // While `value` is undefined it equals neither number, so no card is marked.
        const isChosen = sex === value;
        return (
          <TouchableOpacity
            key={sex}
            style={[styles.card, isChosen && styles.chosen]}
            activeOpacity={0.8}
            accessibilityRole="radio"
            aria-checked={isChosen}
            onPress={() => onChoose(sex)}
          >
            <Image source={childPicture(sex)} style={styles.picture} />
            <Text style={[styles.text, isChosen && styles.chosenText]}>{sexText(sex)}</Text>
            {isChosen && (
              <IconFont
                name="NewChecked"
                size={18}
                color={Variable.light_oragge}
                style={styles.mark}
              />
            )}
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

/**
 * Every card has a border of the same width, in its own background colour until chosen, so
 * choosing recolours it without moving the contents. The mark is positioned absolutely for the
 * same reason.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, marginVertical: 20, marginHorizontal: 24 },
  card: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: 16,
    borderWidth: 1.5,
    borderRadius: 12,
    borderColor: '#FAFAFA',
    backgroundColor: '#FAFAFA',
  },
  chosen: { borderColor: Variable.light_oragge, backgroundColor: '#FFF6F0' },
  picture: { width: 64, height: 64 },
  text: { marginTop: 10, fontSize: Variable.font15, color: Variable.dark_grey },
  chosenText: { fontWeight: '600', color: Variable.light_oragge },
  mark: { position: 'absolute', top: 8, right: 8 },
});
