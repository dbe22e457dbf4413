export interface AudioTexts {
  NETWORK_NO_SOURCE: string;
  MEDIA_ERR_NETWORK: string;
  MEDIA_ERR_DECODE: string;
  MEDIA_ERR_SRC_NOT_SUPPORTED: string;
  MEDIA_ERR_UNKNOWN: string;
}

/** Plays the recordings of an article, one at a time and one after the other. */
export default function audioPlayers(texts: AudioTexts) {
  const PAUSE = 3000;
  const TOAST_TIME = 2500;
  const ERRORS = new Map<number, string>([
    [MediaError.MEDIA_ERR_NETWORK, texts.MEDIA_ERR_NETWORK],
    [MediaError.MEDIA_ERR_DECODE, texts.MEDIA_ERR_DECODE],
    [MediaError.MEDIA_ERR_SRC_NOT_SUPPORTED, texts.MEDIA_ERR_SRC_NOT_SUPPORTED],
  ]);
  let next: ReturnType<typeof setTimeout> | undefined;

  const players = Array.from(document.querySelectorAll<HTMLElement>('.audio-wrapper'), (wrapper, index) => {
    const audio = wrapper.querySelector('audio');
    const time = wrapper.querySelector('.audio-time');
    const progress = wrapper.querySelector<HTMLElement>('.audio-progress');
    const button = wrapper.querySelector<HTMLElement>('[isAudioTag]');
    if (!audio || !time || !progress || !button) return { toggle() {}, stop() {} };

    const stop = () => {
      audio.pause();
      // A recording that has not been loaded has no start to go back to.
      if (audio.currentTime > 0) audio.currentTime = 0;
      progress.style.width = '0%';
    };
    const end = () => {
      stop();
      next = setTimeout(() => players[index + 1]?.toggle(), PAUSE);
    };
    const toggle = () => {
      clearTimeout(next);
      players.forEach((player, place) => place !== index && player.stop());
      if (audio.networkState === HTMLMediaElement.NETWORK_NO_SOURCE) return toast(texts.NETWORK_NO_SOURCE);
      if (!audio.paused) return audio.pause();
      // Why it does not play is told by the events below.
      audio.play().catch(() => undefined);
    };

    const show = (isPlaying: boolean) => {
      wrapper.classList.toggle('playing', isPlaying);
      button.setAttribute('aria-pressed', String(isPlaying));
    };
    show(false);
    audio.onplay = () => show(true);
    audio.onpause = () => show(false);
    audio.onended = end;
    // Once the last source has failed, too, there is nothing to play.
    audio.querySelector('source:last-child')?.addEventListener('error', () => {
      toast(texts.NETWORK_NO_SOURCE);
      stop();
    });
    audio.onerror = () => {
      toast(ERRORS.get(audio.error?.code ?? 0) ?? texts.MEDIA_ERR_UNKNOWN);
      end();
    };
    audio.ontimeupdate = () => {
      if (audio.currentTime > 0 && !/\d/.test(time.textContent ?? ''))
        time.textContent = transTime(audio.duration);
      progress.style.width = `${Math.round((audio.currentTime / audio.duration) * 100) || 0}%`;
    };
    button.onclick = toggle;
    button.onkeydown = (event) => {
      if (event.key !== 'Enter' && event.key !== ' ') return;
      // A blank would scroll the page.
      event.preventDefault();
      toggle();
    };
    button.tabIndex = 0;
    button.setAttribute('role', 'button');
    button.setAttribute('aria-label', wrapper.querySelector('.title')?.textContent ?? '');
    return { toggle, stop };
  });

  function transTime(seconds: number) {
    if (!seconds) return '';
    if (seconds === Infinity) return '--:--';
    return [seconds / 60, seconds % 60].map((part) => String(Math.floor(part)).padStart(2, '0')).join(':');
  }

  function toast(text: string) {
    const message = document.createElement('div');
    message.className = 'toast';
    message.setAttribute('role', 'alert');
    message.textContent = text;
    document.body.append(message);
    setTimeout(() => message.remove(), TOAST_TIME);
  }
}
