/// One of the locks on a page: players put a key in, or take it back.
public class ScrollArtworkLockUI : Behaviour
{
    public Sprite _lockedSprite, _unlockedSprite;
    public Image _lockImage;
    public Button button;

    public void SetLockState(bool locked) => _lockImage.sprite = locked ? _lockedSprite : _unlockedSprite;
}
