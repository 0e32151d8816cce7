/*
 * Shows one fixed piece of HTML through `HtmlView` and prints the latest tap above it. A tapped
 * link puts its address into `tapped`; a tapped picture puts in the number of addresses passed
 * along with it and the first 20 characters of its own. Each tap replaces the text of the one
 * before.
 */
import { Component } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';

import { HtmlView } from '@/platform/HtmlView';

/**
 * The SVG has double quotes and `#` in it. Unencoded, the first quote would end the `src="…"`
 * attribute that it is put into below, and `#` would start a fragment and cut the picture off.
 */
const PICTURE = `data:image/svg+xml,${encodeURIComponent('<svg xmlns="http://www.w3.org/2000/svg" width="800" height="400"><rect width="800" height="400" fill="#ffd9bf"/><circle cx="400" cy="200" r="120" fill="#ff904d"/></svg>')}`;

/** What the service's editors write, and what must not get through. */
const HTML = `
<h3>为什么孩子总说“不”？</h3>
<p>两岁到四岁，孩子开始认识到<b>自己是一个独立的人</b>。说“不”是他练习的方式。<br>不必每次都争输赢。</p>
<div style="text-align:center;color:#ff6a00">先接住情绪，再谈规则</div>
<p><img src="${PICTURE}" onerror="alert(1)"></p>
<ul><li>蹲下来，看着他的眼睛</li><li>给两个都可以的选择</li></ul>
<ol><li>今天做什么</li><li>明天做什么</li></ol>
<blockquote>孩子需要的不是完美的父母。</blockquote>
<p>更多内容见<a href="https://example.com/a?b=1&amp;c=2">这篇文章</a>或<a href="javascript:alert(1)">这里</a>。</p>
<table><tr><th>年龄</th><th>时长</th></tr><tr><td>3 岁</td><td>10 分钟</td></tr></table>
<div style="position:fixed;top:0;left:0;z-index:9999;width:2000px;height:2000px;background:red">不该盖住别的</div>
<script>alert(1)</script><style>*{display:none}</style><iframe src="https://example.com"></iframe>
<p style="font-family:serif;font-size:22px">大一点的字<span style="color:#0092ec">蓝色</span>，行与行不会叠在一起。大一点的字，行与行不会叠在一起。</p>`;

export default class Texts extends Component<object, { tapped: string }> {
  override state = { tapped: '' };

  override render() {
    return (
      <ScrollView contentContainerStyle={styles.page}>
        <Text testID="tapped">{this.state.tapped}</Text>
        <HtmlView
          html={HTML}
          width={358}
          textStyle={styles.text}
          tagStyles={{ div: { marginTop: 10 } }}
          onLink={(url) => this.setState({ tapped: url })}
          onPicture={(url, all) => this.setState({ tapped: `${all.length}: ${url.slice(0, 20)}` })}
        />
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  page: { padding: 16 },
  text: { fontSize: 15, lineHeight: 24, color: '#333' },
});
