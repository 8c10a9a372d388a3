// Replaces the player of the video service. Every video lasts three seconds and starts when its button is
// pressed.
(() => {
  const [ENDED, PLAYING] = [0, 1];

  // `name` is both the id of the element to fill and part of the CSS selectors, so it has to be
  // valid in both.
  function Player(name, { videoId, events }) {
    const box = document.getElementById(name);
    box.innerHTML = `<style>
        #${name} { display: grid; place-items: center; align-content: center; gap: 12px; color: #fff; font: 14px system-ui, sans-serif }
        #${name} button { width: 64px; height: 44px; border: 0; border-radius: 12px; font-size: 20px; color: #fff; background: #e62117 }
        #${name} progress { width: 80% }
      </style>
      <button aria-label="Reproducir">▶</button><span></span><progress max="100" value="0"></progress>`;
    box.querySelector('span').textContent = videoId;
    const [button, bar] = [box.querySelector('button'), box.querySelector('progress')];
    button.onclick = () => {
      // A second press during playback would start another timer on the same bar.
      button.disabled = true;
      bar.value = 0;
      events.onStateChange({ data: PLAYING });
      // The bar gains 5 of 100 every 150 ms: 20 steps, or 3 seconds.
      const step = setInterval(() => {
        bar.value += 5;
        if (bar.value < 100) return;
        clearInterval(step);
        button.disabled = false;
        events.onStateChange({ data: ENDED });
      }, 150);
    };
  }

  window.YT = { Player };
  // The page must have defined this callback before the script loads, and `YT` must be set before
  // it is called.
  window.onYouTubeIframeAPIReady();
})();
