/// Shows the button for an action, on a canvas or in the world. When the player switches to another device, the image changes too.
public class ChangeImgDependingOnDevice : Behaviour
{
    public enum DisplayType { Both = 0, Keyboard = 1, Joystick = 2, Touch = 3 }

    public int actionNeeded;
    public SpriteRenderer spriteRenderer;   // in the world
    public Text textMesh;
    public Image image;                     // on a canvas
    public Text text;
    public InputVisual.GlyphEntry.GlyphType glyphType;
    public bool isAxis, OnlyOnce;
    public DisplayType controllerDisplayType;
    public bool hideMissingSprite;
    public int playerId;                    // used while no player has joined
    public bool lookForPlayersUIid;         // the player is the one whose hero is `playerUIid`
    public int playerUIid;
    public bool useRespawnIndex;            // use the hero with whom each player will return to the game
    public bool useFirstLocalPlayerID;
    public bool showsTouchButton;           // for fingers, shows the touch button's sign even while a menu hides the button
    public Sprite gesture;                  // for fingers, shown if they need no button for this

    [NotStored] public bool done;
    [NotStored] public InputPlayer player;  // if set, always use this player, even one who hasn't joined
    [NotStored] public InputDevice device;  // if set, always use this device of the player

    int currentPlayerID = -1, currentDisplayHardwareID = -1;
    bool initDone;
    float initialImageHeight;
    InputVisual.GlyphInfo glyph;

    public override void OnFrame()
    {
        if (!initDone) Init();
        if (done && OnlyOnce || spriteRenderer == null && image == null || !Input.IsReady) return;
        (currentDisplayHardwareID, currentPlayerID) = (0, playerId);
        Show(player ?? DesiredPlayer() ?? Input.Players[0]);
    }

    public void Init()
    {
        if (initDone) return;
        initDone = true;
        if (image != null) initialImageHeight = image.Box.Height;
        if (text == null && image != null) text = InputVisual.MakeKeyText(image);
        if (textMesh == null && spriteRenderer != null) textMesh = InputVisual.MakeKeyText(spriteRenderer);
    }

    InputPlayer DesiredPlayer()
    {
        var slots = PlayerNetSpawner.ActiveHardwareController;
        if (!lookForPlayersUIid) return PlayerUI.PlayerWhoPaused ?? Input.Player(slots.Count > 0 ? slots[0].index : currentPlayerID);
        for (int i = slots.Count - 1; i >= 0; i--)
            if (HeroOf(slots[i]) == playerUIid) return Input.Player(slots[i].index);
        return null;
    }

    int HeroOf(HardwareControllerAndInfo slot)
    {
        if (!useRespawnIndex) return slot.spawnedPlayer != null ? slot.playerprefabIndex : -1;      // somebody who waits to come in has no hero yet
        return slot.respawnInfo.choosePlayerIndex != -1 ? slot.respawnInfo.choosePlayerIndex : slot.firstChooseIndex;
    }

    bool IsGlyphMissing => glyph.img == null || glyph.img == InputVisual.MissingSprite;

    // Shown for fingers in place of the usual hand; null if there is nothing better.
    Sprite SignForFingers => gesture != null ? gesture : showsTouchButton ? InputVisual.GetGlyphMobileByAction(actionNeeded)?.buttonGlyph : null;

    void Show(InputPlayer player)
    {
        if (device is null) InputVisual.GetGlyph(out glyph, player, actionNeeded, isAxis, glyphType);
        else InputVisual.GetGlyph(out glyph, player, actionNeeded, isAxis, glyphType, true, device.Kind);
        if (SignForFingers.Is(out var sign) && InputVisual.GetLastActiveController(player) is TouchControls) glyph.img = sign;
        var slots = PlayerNetSpawner.ActiveHardwareController;
        if (!IsGlyphMissing) SetGlyphShown(IsWanted(device?.Kind ?? InputVisual.GetLastActiveControllerType(player)));
        else if (!lookForPlayersUIid && ++currentDisplayHardwareID < slots.Count) Show(Input.Player(slots[currentDisplayHardwareID].index));
        else
        {
            glyph.img = InputVisual.MissingSprite;
            SetGlyphShown(!hideMissingSprite && glyph.img != null);
        }
    }

    bool IsWanted(DeviceKind kind) => controllerDisplayType switch
    {
        DisplayType.Keyboard => kind is DeviceKind.Keyboard or DeviceKind.Mouse,
        DisplayType.Joystick => kind == DeviceKind.Joystick,
        DisplayType.Touch => kind == DeviceKind.Custom,
        _ => true,
    };

    void SetGlyphShown(bool isShown)
    {
        if (!isShown)
        {
            InputVisual.ChangeImageSpriteAndSizeToHiden(image, text);
            InputVisual.ClearGlyph(null, textMesh);
            if (spriteRenderer != null) spriteRenderer.Enabled = false;
            return;
        }
        if (spriteRenderer != null && textMesh != null && !(spriteRenderer.Enabled && IsShown(spriteRenderer.sprite, textMesh)))
            InputVisual.ChangeSpriteAndSize(glyph, spriteRenderer, textMesh);
        if (image != null && text != null && !(image.Enabled && IsShown(image.sprite, text)))
            InputVisual.ChangeImageSpriteAndSize(glyph, image, text, initialImageHeight);
        done = true;
    }

    bool IsShown(Sprite sprite, Text name) => sprite == glyph.img && name.text == glyph.txt;
}
