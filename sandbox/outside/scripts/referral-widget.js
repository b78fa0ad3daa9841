// Stands in for the script of a referral service, which shows a card at the edge of the page.
window.referralWidget = {
  start(campaign, lead) {
    window.tellSandbox('referral widget', 'start', { campaign, lead });
    const card = document.createElement('aside');
    card.style.cssText =
      'position:fixed;left:16px;bottom:16px;z-index:900;display:flex;gap:12px;align-items:center;padding:12px 16px;border-radius:12px;background:#fff;box-shadow:0 8px 24px #2333;font:15px system-ui;color:#323233';
    const close = document.createElement('button');
    close.type = 'button';
    close.textContent = 'Close';
    close.onclick = () => card.remove();
    card.append(`${lead.name}, invite your friends and win!`, close);
    document.body.append(card);
  },
};
