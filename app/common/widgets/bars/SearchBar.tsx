/*
 * Holds the search text in a plain field, shows it in a controlled input and hands it to
 * `onSearch` after a short delay. The icon, the keyboard's search key and `searchFor` all lead to
 * `start`, so each search passes through the same timer. Typing changes the text and informs
 * `onText`, but starts no search. Since the text is no React state, each change of it is followed
 * by `_refresh`.
 */
import { createRef } from 'react';
import { StyleSheet, Text, TextInput, TouchableOpacity, View } from 'react-native';

import { TAB_HEADER_HEIGHT } from '@/core/AppConfig';
import { Area } from '@/core/Area';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { isAndroid } from '@/platform/system';

type Props = {
  placeholder: string;
  /** What is looked for at first. */
  keyword?: string;
  /** Looks for `keyword` by itself, as soon as the user has seen it in the field. */
  searchesAtOnce?: boolean;
  /** Two taps close together search once. */
  onSearch: (text: string) => void;
  /** Every change, and the text as it stands when the field is entered. */
  onText?: (text: string) => void;
  onCancel?: () => void;
};

/**
 * Delay of the search with the initial keyword. `start` adds its own 100 ms, so `onSearch` is
 * called about 900 ms after mounting.
 */
const FIRST_LOOK_MS = 800;

/** In place of the title bar of a screen that searches. */
export class SearchBar extends Area<Props> {
  /**
   * Taken from the prop once, at creation; a later change of `keyword` does not reach the field.
   */
  private text = this.props.keyword ?? '';
  /**
   * Keeps the clear button away from an untouched initial keyword; once true it stays true.
   */
  private isEdited = false;
  private input = createRef<TextInput>();
  /**
   * Shared by the first look and by `start`, so at most one search is waiting: a tap on search
   * within the first 800 ms replaces the automatic one.
   */
  private timer?: ReturnType<typeof setTimeout>;

  protected override didMount() {
    // The function reads `this.timer` when it runs, and so stops whichever timer is pending by
    // then.
    this.whenLeaving(() => clearTimeout(this.timer));
    if (this.props.searchesAtOnce)
      this.timer = setTimeout(() => this.searchFor(this.text), FIRST_LOOK_MS);
  }

  /**
   * Without the redraw the controlled input would fall back to the text of the last draw.
   */
  private change = (text: string) => {
    this.text = text;
    this.isEdited = true;
    this.props.onText?.(text);
    this._refresh();
  };

  /**
   * Goes through `change` with the same text, so entering the field also counts as an edit and
   * brings up the clear button if there is text. Without `onText` nothing happens.
   */
  private enter = () => {
    if (this.props.onText) this.change(this.text);
  };

  /**
   * `onCancel` runs first, while the screen is still there.
   */
  private cancel = () => {
    this.props.onCancel?.();
    this.naviBack();
  };

  /** Searches for something that the user picked instead of typing it. */
  searchFor(text: string): void {
    // Set directly and not through `change`, so `onText` does not hear of a picked text.
    this.text = text;
    this.isEdited = true;
    this._refresh();
    this.start();
  }

  /**
   * Each call restarts the 100 ms, which makes one search of a double tap. The text is read when
   * the timer fires, so a letter typed within that time still counts.
   */
  start = (): void => {
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.props.onSearch(this.text), 100);
  };

  override renderArea() {
    return (
      <View style={styles.bar}>
        <View style={styles.field}>
          <TouchableOpacity
            hitSlop={10}
            accessibilityRole="button"
            accessibilityLabel="搜索"
            onPress={this.start}
          >
            <IconFont name="NewSearch" size={18} color={Variable.basalt_grey} />
          </TouchableOpacity>
          <TextInput
            ref={this.input}
            style={styles.input}
            autoFocus={isAndroid}
            value={this.text}
            maxLength={100}
            placeholder={this.props.placeholder}
            placeholderTextColor={Variable.basalt_grey}
            returnKeyType="search"
            onChangeText={this.change}
            onFocus={this.enter}
            onSubmitEditing={this.start}
          />
          {this.isEdited && !!this.text && (
            <TouchableOpacity
              hitSlop={10}
              accessibilityRole="button"
              accessibilityLabel="清空"
              onPress={() => this.change('')}
            >
              <IconFont name="Delete" size={18} color={Variable.pinkish_grey} />
            </TouchableOpacity>
          )}
        </View>
        <Text style={styles.cancel} accessibilityRole="button" onPress={this.cancel}>
          取消
        </Text>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  bar: {
    height: TAB_HEADER_HEIGHT + 4,
    flexDirection: 'row',
    alignItems: 'flex-end',
    paddingBottom: 6,
    backgroundColor: Variable.white,
  },
  field: {
    flex: 1,
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginLeft: 16,
    paddingHorizontal: 12,
    borderRadius: 18,
    backgroundColor: Variable.background_new,
  },
  input: {
    flex: 1,
    minWidth: 0,
    padding: 0,
    fontSize: Variable.font14,
    color: Variable.black_five,
  },
  cancel: { paddingHorizontal: 16, lineHeight: 36, fontSize: Variable.font15, color: '#545454' },
});
