/*
 * Opens the `WheelPicker` with one of four sets of columns and lists what it calls back. A
 * button's title is the key in `kinds`; `open` joins those options with callbacks that add a line
 * to `told`. The page also listens for the back press while it is mounted, and notes each one that
 * reaches it.
 */
import { Component } from 'react';
import { Button, StyleSheet, Text, View } from 'react-native';

import { onBackPress } from '@/platform/appLife';
import { WheelPicker, type WheelOptions } from '@/platform/WheelPicker';

/**
 * Two digits at least, as text: `numbers(3, 9)` gives 09, 10, 11.
 */
const numbers = (count: number, from = 1) =>
  Array.from({ length: count }, (_, row) => String(row + from).padStart(2, '0'));

const regions: Record<string, Record<string, string[]>> = {
  北京市: { 北京市: ['东城区', '西城区', '朝阳区', '丰台区', '石景山区', '海淀区', '门头沟区'] },
  甘肃省: {
    兰州市: ['城关区', '七里河区'],
    临夏回族自治州: ['临夏市', '积石山保安族东乡族撒拉族自治县', '东乡族自治县'],
  },
  新疆维吾尔自治区: { 克孜勒苏柯尔克孜自治州: ['阿图什市', '阿克陶县', '乌恰县'] },
};

const kinds: Record<string, WheelOptions> = {
  地区: {
    // Takes the chosen texts and gives the rows of all three columns, since the later ones depend
    // on the earlier. A province or city that isn't found gives empty columns instead of an error.
    columns: ([province = '', city = '']) => {
      const cities = regions[province] ?? {};
      return [Object.keys(regions), Object.keys(cities), cities[city] ?? []];
    },
    selected: ['北京市', '北京市', '海淀区'],
  },
  生日: {
    // Years run from 2026 down to 1975. The rows of the last column follow the first two: for
    // February 2016 there are 29, as 2016 % 4 is 0; for 2015 the rest is 3 and there are 28.
    columns: ([year, month]) => [
      numbers(52, 1975).reverse(),
      numbers(12),
      numbers(month === '02' ? (Number(year) % 4 ? 28 : 29) : 31),
    ],
    selected: ['2016', '01', '31'],
    title: '选择生日',
  },
  一列: { columns: () => [['爸爸', '妈妈', '爷爷', '奶奶', '其他']], selected: ['爷爷'] },
  九十行: { columns: () => [numbers(90), numbers(90), numbers(90)], selected: ['45', '90', '01'] },
};

/** The wheel with regions, dates, one column and many rows. */
export default class WheelPage extends Component<object, { told: string[] }> {
  override state = { told: [] as string[] };
  private stop = onBackPress(() => {
    this.tell('返回键到了页面');
    return true;
  });

  override componentWillUnmount() {
    this.stop();
  }

  private tell = (text: string) => this.setState(({ told }) => ({ told: [...told, text] }));

  private open = (kind: string) =>
    WheelPicker.open({
      ...kinds[kind]!,
      onConfirm: (chosen) => this.tell(`确定 ${chosen.join()}`),
      onCancel: (chosen) => this.tell(`取消 ${chosen.join()}`),
      onMove: (chosen) => this.tell(`转动 ${chosen.join()}`),
    });

  override render() {
    return (
      <View style={styles.page}>
        {Object.keys(kinds).map((kind) => (
          <Button key={kind} title={kind} onPress={() => this.open(kind)} />
        ))}
        {this.state.told.map((text, row) => (
          <Text key={row}>{text}</Text>
        ))}
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { padding: 20, gap: 10 } });
