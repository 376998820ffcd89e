/// Finds the image of the button that a player must press, for the device used last: pad, keyboard, mouse or touch screen.
public partial class InputVisual : SingletonTavik<InputVisual>
{
    const int FirstNumberedMouseElement = 6;

    [KeepOnReset] static readonly string[] keyTerms = new string[256];

    /// An image, and the text on it if it is a key or an extra mouse button.
    public struct GlyphInfo
    {
        public Sprite img;
        public string txt;
    }

    public class MouseInfo
    {
        public Sprite LeftMouse, RightMouse, MiddleMouse, DefaultMouse;
    }

    public class GlyphMobile
    {
        public int actionId;
        public Sprite glyph, positiveGlyph, negativeGlyph;
        public Sprite buttonGlyph;                      // what the touch button shows; hints show it, too, while the buttons are on the screen
    }

    public Sprite generickeyboardSprite, missingSprite;
    public MouseInfo mouseSpriteInfo = new();
    public GlyphMobile[] glyphMobile = [];
    public Sprite mobileControlButtonSprite;            // image of the touch button for taking over an enemy

    /// Whether any player has a real pad.
    public bool AsValidControllerConnected { get; private set; }

    static ControllerEntry PadGlyphs => GlobalGameParam.singleton.currentInputVisualControllers;

    public static Sprite MissingSprite => singleton != null ? singleton.missingSprite : null;

    public override void OnFrame()
    {
        if (Input.IsReady) AsValidControllerConnected = Input.Pads.Exists(static pad => pad.Owner is not null && pad.Name is not ("Virtual" or "uinput-fpc"));
    }

    /// Leaves `glyph` as it was if no action belongs to `type`.
    public static void GetGlyph(ref GlyphInfo glyph, InputPlayer player, InputType type, bool isAxis, GlyphEntry.GlyphType glyphType)
    {
        if (InputHandler.InputTypeToAction(type) is { } action) GetGlyph(out glyph, player, action.Id, isAxis, glyphType);
    }

    /// A key that isn't bound gets no image; anything else that can't be found gets `missingSprite`.
    public static void GetGlyph(out GlyphInfo glyph, InputPlayer player, int actionId, bool isAxis, GlyphEntry.GlyphType glyphType,
        bool overridelastActiveController = false, DeviceKind overrideControllerType = DeviceKind.Joystick, AxisPole overrideControllerAxisContribution = AxisPole.Positive)
    {
        glyph = new() { txt = "" };
        if (singleton == null) return;
        if (glyphType == GlyphEntry.GlyphType.ForceButton) (isAxis, glyphType) = (false, GlyphEntry.GlyphType.Normal);
        var device = GetLastActiveController(player);
        bool mayTouch = player is null || player == Input.TouchControls.Owner;         // a friend at the keyboard beside a touch screen is shown keys
        if (mayTouch && Input.Pads.Count == 0 && Input.TouchControls.AreShown || !overridelastActiveController && device is TouchControls)
        {
            glyph.img = TouchSprite(actionId, glyphType);
            return;
        }

        var kind = overridelastActiveController ? overrideControllerType : device?.Kind ?? (Input.Pads.Count > 0 ? DeviceKind.Joystick : DeviceKind.Keyboard);
        if (kind == DeviceKind.Joystick)
        {
            var pad = overridelastActiveController && player?.Pads.Count > 0 ? player.Pads[0] : device as Pad;
            glyph.img = (PadGlyphs?.GetGlyph(pad, player, actionId, isAxis, glyphType)).Is(out var sprite) ? sprite : MissingSprite;
        }
        else if (kind is DeviceKind.Keyboard or DeviceKind.Mouse)
        {
            var pole = !overridelastActiveController && glyphType == GlyphEntry.GlyphType.Negative ? AxisPole.Negative : overrideControllerAxisContribution;
            glyph = KeyOrMouseGlyph(player ?? Input.Players[0], actionId, isAxis ? pole : null);
        }
        else glyph.img = MissingSprite;
    }

    static Sprite TouchSprite(int actionId, GlyphEntry.GlyphType type)
    {
        if (GetGlyphMobileByAction(actionId) is not { } entry) return MissingSprite;
        if (entry.buttonGlyph == null || !PlayerUI.Current.Is(out var hud) || !hud.AreTouchControlsShown) return PickSprite(type, entry.glyph, entry.positiveGlyph, entry.negativeGlyph);
        return hud.mobilePlayableCharacterControlUI.Get<MobileSpecialInputHandler>().SpecialSignOf(actionId).Is(out var special) ? special : entry.buttonGlyph;
    }

    static Sprite PickSprite(GlyphEntry.GlyphType type, Sprite normal, Sprite positive, Sprite negative) => type switch
    {
        GlyphEntry.GlyphType.Positive => positive,
        GlyphEntry.GlyphType.Negative => negative,
        _ => normal,
    };

    static GlyphInfo KeyOrMouseGlyph(InputPlayer player, int actionId, AxisPole? pole)
    {
        var keys = player.Map(DeviceKind.Keyboard);
        if ((pole is { } way ? keys.First(actionId, way) : keys.First(actionId)) is { } key)
            return new() { img = singleton.generickeyboardSprite, txt = KeyName(key.Element) };
        if (player.Map(DeviceKind.Mouse).First(actionId) is not { } button) return new() { txt = "" };
        var mouse = singleton.mouseSpriteInfo;
        var sprite = (MouseElement)button.Element switch
        {
            MouseElement.LeftButton => mouse.LeftMouse,
            MouseElement.RightButton => mouse.RightMouse,
            MouseElement.MiddleButton => mouse.MiddleMouse,
            _ => mouse.DefaultMouse,
        };
        return new() { img = sprite, txt = GetMouseText(button.Element) };
    }

    /// The name of a key in the player's language; letters are those on the player's keyboard.
    public static string KeyName(int key) => Languages.TryTranslate(keyTerms[key] ??= "KeyNames/" + (KeyCode)key, out var name) ? name : Input.Keyboard.ElementName(key);

    /// Mouse buttons after the third are shown by their number.
    public static string GetMouseText(int elementId) => elementId < FirstNumberedMouseElement ? "" : (elementId - 2).ToString();

    public static GlyphMobile GetGlyphMobileByAction(int actionId)
    {
        foreach (var entry in singleton.glyphMobile)
            if (entry.actionId == actionId) return entry;
        return null;
    }

    public static Sprite GetMobileControlButtonSprite() => singleton.mobileControlButtonSprite;

    /// Returns the device that the player used last. Before any was used, it returns the player's first pad, if there is one.
    public static InputDevice GetLastActiveController(InputPlayer player) =>
        player?.LastDevice is { WasEverUsed: false } && player.Pads.Count > 0 ? player.Pads[0] : player?.LastDevice;

    /// Returns the kind of device that the player used last, or `Joystick` if there is none.
    public static DeviceKind GetLastActiveControllerType(InputPlayer player) => GetLastActiveController(player)?.Kind ?? DeviceKind.Joystick;

    /// Names the look of this player's buttons. The mouse counts as a keyboard.
    public static string ButtonStyleOf(InputPlayer player) => GetLastActiveController(player) switch
    {
        Pad { Labels: { } labels } => labels,
        Mouse => nameof(DeviceKind.Keyboard),
        var device => (device?.Kind ?? DeviceKind.Joystick).ToString(),
    };

    /// For developers: the name of the button for this action, on the device used last.
    public static string GetMappingName(InputPlayer player, int actionId) =>
        GetLastActiveController(player) is { } device and not Mouse && player.Map(device.Kind).First(actionId) is { } binding ? device.ElementName(binding.Element) : "";

    /// Whether both the given platform and the running one are Windows.
    public static bool WindowsException(Platform platform) => platform == Platform.WindowsDesktop && App.Platform == Platform.WindowsDesktop;
}
