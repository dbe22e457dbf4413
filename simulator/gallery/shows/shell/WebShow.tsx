import { Component, createRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '#/common/views/widget/button/Button';
import { KSTWebView } from '#/common/views/widget/webview/KSTWebView';
import type { WebPage } from '#/common/views/widget/webview/webSource';
import type { ScreenProps } from '#/navigator/types';

const html = `<!doctype html>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<style>body { font: 16px Roboto, sans-serif; text-align: center } button { font: inherit; padding: 8px 16px }</style>
<p id="heard">网页还没有收到消息</p>
<button>告诉应用</button>
<script>
  const phone = window.ReactNativeWebView;
  const tell = (text) => (phone ? phone.postMessage(text) : parent.postMessage(text, '*'));
  document.querySelector('button').onclick = () => tell('网页按了按钮');
  const hear = ({ data }) => { document.querySelector('#heard').textContent = data; };
  window.addEventListener('message', hear);
  document.addEventListener('message', hear);
</script>`;

/** A document of the app that talks with it, and an address that is none of the web's. */
export class WebShow extends Component<ScreenProps, { heard: string }> {
  static screenName = '网页';
  static qzNavigationOptions = { title: '网页' };

  override state = { heard: '应用还没有收到消息' };
  private page = createRef<WebPage>();

  override render() {
    return (
      <View style={styles.page}>
        <Text style={styles.heard}>{this.state.heard}</Text>
        <Button
          text="告诉网页"
          style={styles.button}
          onPress={() => this.page.current?.postMessage('应用按了按钮')}
        />
        <KSTWebView
          ref={this.page}
          source={{ html }}
          startInLoadingState
          onMessage={({ nativeEvent }) => this.setState({ heard: nativeEvent.data })}
        />
        <KSTWebView url="file:///etc/hosts" />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  heard: { padding: 16, textAlign: 'center' },
  button: { alignSelf: 'center' },
});
