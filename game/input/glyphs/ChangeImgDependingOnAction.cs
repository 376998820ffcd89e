/// Shows in a menu which button triggers an action on one kind of device, even if the player is using another.
public class ChangeImgDependingOnAction : Behaviour
{
    public int actionNeeded;
    public Image image;
    public Text text, textMesh;
    public InputVisual.GlyphEntry.GlyphType glyphType;
    public bool isAxis;
    public AxisPole axisContribution;
    public DeviceKind controllerType;
    public bool hideMissingSprite, OnlyOnce;
    public int playerId;
    public bool lookForPlayersUIid;         // the player is the one whose hero is `playerUIid`
    public int playerUIid;

    [NotStored] public bool done;

    float initialImageHeight;
    InputVisual.GlyphInfo glyph;

    public InputPlayer InputPlayer { get; private set; }

    public override void OnStart()
    {
        if (image != null && text == null) text = InputVisual.MakeKeyText(image);
        Refresh();
    }

    /// Call it after the controls have been changed.
    public void Refresh()
    {
        if (image == null) return;
        if (initialImageHeight == 0) initialImageHeight = image.Box.Height;
        InputPlayer = (lookForPlayersUIid ? PlayerOfHero() : Input.Player(playerId)) ?? Input.Players[0];
        InputVisual.GetGlyph(out glyph, InputPlayer, actionNeeded, isAxis, glyphType, true, controllerType, axisContribution);
        if (glyph.img != null && glyph.img != InputVisual.MissingSprite)
        {
            InputVisual.ChangeImageSpriteAndSize(glyph, image, text, initialImageHeight);
            done = true;
        }
        else if (hideMissingSprite)
        {
            InputVisual.ChangeImageSpriteAndSizeToHiden(image, text);
            image.sprite = null;
        }
    }

    InputPlayer PlayerOfHero()
    {
        foreach (var slot in PlayerNetSpawner.ActiveHardwareController)
            if (slot.playerprefabIndex == playerUIid) return Input.Player(slot.index);
        return null;
    }
}
