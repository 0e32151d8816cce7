/*
 * Two grids for choosing a time, one for days and one for the slots within a day. Neither keeps a
 * choice of its own: the parent passes the chosen id and gets the tapped day or slot back through
 * `onChoose`, and the mark moves only when the parent passes a new id.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';

import type { ConsultDate, ConsultSlot } from '../records';
import { weekdayText } from '../rules';

type DaysProps = { days: ConsultDate[]; chosen: number; onChoose: (day: ConsultDate) => void };

/** The days on which a counsellor has time. */
export const DayGrid = ({ days, chosen, onChoose }: DaysProps) => (
  <View style={styles.grid}>
    {days.map((day) => {
      // A day that comes without a number counts as full. With 3 places it shows `余3` and can be
      // tapped; with 0 or none it shows `已满` and cannot.
      const { id, name, weekday, num = 0 } = day;
      const isFree = num > 0;
      const isChosen = id === chosen;
      return (
        <Pressable
          key={id}
          style={[styles.day, isChosen && styles.chosenDay]}
          disabled={!isFree}
          accessibilityRole="radio"
          aria-checked={isChosen}
          onPress={() => !isChosen && onChoose(day)}
        >
          <Text style={[styles.weekday, isChosen && styles.white, !isFree && styles.full]}>
            {weekdayText(weekday)}
          </Text>
          <Text style={[styles.name, isChosen && styles.white, !isFree && styles.full]}>
            {name}
          </Text>
          <Text style={[styles.places, !isFree && styles.full]}>
            {isFree ? `余${num}` : '已满'}
          </Text>
        </Pressable>
      );
    })}
  </View>
);

type SlotsProps = { slots: ConsultSlot[]; chosen: number; onChoose: (slot: ConsultSlot) => void };

/**
 * Works like the days, except that a slot is free only at status -1; any other value greys it out
 * and disables it. A tap on the slot already chosen does nothing, so a choice can be moved but not
 * taken back.
 */
export const SlotGrid = ({ slots, chosen, onChoose }: SlotsProps) => (
  <View style={styles.grid}>
    {slots.map((slot) => {
      const isFree = slot.status === -1;
      const isChosen = slot.id === chosen;
      return (
        <Pressable
          key={slot.id}
          style={[styles.slot, isChosen && styles.chosen]}
          disabled={!isFree}
          accessibilityRole="radio"
          aria-checked={isChosen}
          onPress={() => !isChosen && onChoose(slot)}
        >
          <Text style={[styles.time, isChosen && styles.orange, !isFree && styles.full]}>
            {`${slot.s_time}-${slot.e_time}`}
          </Text>
        </Pressable>
      );
    })}
  </View>
);

/**
 * Both widths leave 32 beside a full row. With a `wWdith` of 375, five days of 59 and four gaps of
 * 12 make 343, and so do three slots of about 106.3 with two gaps. Whoever changes the gap must
 * change the 80 and the 56 too.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  day: {
    width: (Variable.wWdith - 80) / 5,
    height: 72,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    borderRadius: 6,
    backgroundColor: Colour.page,
  },
  chosenDay: { backgroundColor: Variable.light_oragge },
  weekday: { fontSize: Variable.font11, color: Variable.basalt_grey },
  name: { fontSize: Variable.font15, fontWeight: '500', color: Variable.black_five },
  places: {
    minWidth: 34,
    textAlign: 'center',
    borderRadius: 8,
    overflow: 'hidden',
    fontSize: Variable.font10,
    lineHeight: 15,
    color: Variable.light_oragge,
    backgroundColor: Variable.white,
  },
  white: { color: Variable.white },
  full: { color: '#cbcbcb' },
  slot: {
    width: (Variable.wWdith - 56) / 3,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: Colour.page,
  },
  chosen: { backgroundColor: Colour.brandPale },
  time: { fontSize: Variable.font13, color: Variable.dark_grey },
  orange: { color: Variable.light_oragge },
});
