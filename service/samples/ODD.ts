/** What people may write as a name. It shows as it stands here; the last sign is half an emoji. */
export const ODD = `"'</script><script>document.title='broken'</script>&amp;\u2028\ud83d`;
