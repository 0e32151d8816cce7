/*
 * Draws one counsellor of the list as a card that can be pressed: avatar, name, level, way of
 * meeting, place and price, then certificates and a few tags. The record comes in as data and a
 * press goes out through onPress without arguments, so the caller has to know which counsellor the
 * card belongs to.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { Avatar } from '@/common/widgets/media/Avatar';
import { Area } from '@/core/Area';
import { Colour } from '@/design/Colour';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import { Pattern } from '../codes';
import type { ConsultantRecord } from '../records';
import { yuan } from '../rules';
import { LevelBadge } from './LevelBadge';

type Props = { data: ConsultantRecord; onPress: () => void };

/** A counsellor in the list. */
export class ConsultantItem extends Area<Props> {
  override renderArea() {
    const { data, onPress } = this.props;
    // A record without an id, or with 0, draws nothing, not even an empty card.
    if (!data.id) return null;
    // The place is tested with !! because an empty text would otherwise end up directly in a View,
    // where React Native expects strings to be inside a Text. The first three tags are shown and
    // serve as their own keys, so they have to differ from one another.
    const { name, avatar, level, level_name, level_price, pattern, pattern_name, loc_name } = data;
    // The label's wording is the record's own pattern_name, but it appears just for codes listed
    // in Pattern; with another code the label is left out and the rest of the card stays.
    const isKnown = Object.values(Pattern).some((one) => one === pattern);
    return (
      <Pressable style={styles.card} accessibilityRole="button" onPress={onPress}>
        <Avatar uri={avatar} style={styles.avatar} />
        <View style={styles.texts}>
          <View style={styles.who}>
            <Text style={styles.name} numberOfLines={1}>
              {name}
            </Text>
            <LevelBadge level={level} name={level_name} />
            {isKnown && (
              <Text style={styles.pattern} numberOfLines={1}>
                {pattern_name}
              </Text>
            )}
            {!!loc_name && (
              <View style={styles.place}>
                <IconFont name="dingwei" size={11} color={Colour.faint} />
                <Text style={styles.loc} numberOfLines={1}>
                  {loc_name}
                </Text>
              </View>
            )}
            <Text style={styles.price}>{yuan(level_price)}</Text>
          </View>
          <Text style={styles.certificate} numberOfLines={1}>
            {data.certificate_name?.join(' | ')}
          </Text>
          <View style={styles.tags}>
            {data.tag_name?.slice(0, 3).map((tag) => (
              <Text key={tag} style={styles.tag} numberOfLines={1}>
                {tag}
              </Text>
            ))}
          </View>
        </View>
      </Pressable>
    );
  }
}

/**
 * When the first line is too narrow, the pattern and the place shrink far more readily than the
 * name, 9 against 1, and the price keeps its width. Its automatic left margin takes up the free
 * space and pushes it to the right edge.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 98,
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 12,
    marginTop: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: Variable.white,
  },
  avatar: { width: 48, height: 48, borderRadius: 24, overflow: 'hidden' },
  texts: { flex: 1, marginLeft: 12, gap: 8 },
  who: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  name: { flexShrink: 1, fontSize: Variable.font15, fontWeight: '600', color: Variable.black_five },
  pattern: {
    flexShrink: 9,
    paddingHorizontal: 4,
    lineHeight: 15,
    borderRadius: 3,
    overflow: 'hidden',
    fontSize: Variable.font10,
    color: Colour.link,
    backgroundColor: '#DAEAFC',
  },
  place: { flexShrink: 9, flexDirection: 'row', alignItems: 'center', gap: 1 },
  loc: { flexShrink: 1, fontSize: Variable.font11, color: Variable.basalt_grey },
  price: {
    marginLeft: 'auto',
    fontSize: Variable.font15,
    fontWeight: '600',
    color: Variable.light_oragge,
  },
  certificate: { fontSize: Variable.font12, color: Variable.dark_grey },
  tags: { flexDirection: 'row', gap: 6 },
  tag: {
    paddingHorizontal: 8,
    lineHeight: 20,
    borderRadius: 10,
    overflow: 'hidden',
    fontSize: Variable.font11,
    color: Variable.basalt_grey,
    backgroundColor: Colour.page,
  },
});
