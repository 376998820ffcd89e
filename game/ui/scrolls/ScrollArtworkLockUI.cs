/// One of the locks on a page: it takes a key, and gives it back.
public class ScrollArtworkLockUI : Behaviour
{
    public Sprite _lockedSprite, _unlockedSprite;
    public Image _lockImage;
    public Button button;

    public void SetLockState(bool locked) => _lockImage.sprite = locked ? _lockedSprite : _unlockedSprite;
}
