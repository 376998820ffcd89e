/// Plays on a touch screen, and puts fingers only on what is shown there. Notes where the screen lacks something that a player needs.
public sealed partial class Fingers : Thumbs
{
    const long StickFinger = 0;                 // each other finger has the number of its button

    static readonly (Buttons button, TouchElement element)[] layout =
    [
        (Buttons.Jump, TouchElement.Jump), (Buttons.Strike, TouchElement.Attack), (Buttons.Heavy, TouchElement.HeavyAttack), (Buttons.Dash, TouchElement.Dash),
        (Buttons.Grab, TouchElement.Grab), (Buttons.Power, TouchElement.PowerUp), (Buttons.Tool, TouchElement.ControlledAction),
    ];

    readonly Dictionary<Buttons, Vector2> touched = new();      // where a finger holds each button
    Vector2 stickMiddle;

    // Whether the stick and the buttons are shown.
    static bool IsPlaying => PlayerUI.Current.Is(out var hud) && hud.AreTouchControlsShown;

    static SceneObject Controls => PlayerUI.Current.mobilePlayableCharacterControlUI;

    public override void Hold(Buttons held)
    {
        Steer(new(PushOf(held, Buttons.Right, Buttons.Left), PushOf(held, Buttons.Up, Buttons.Down)));
        foreach (var (button, at) in touched)
            if (!held.HasFlag(button)) Release(button, at);
        if (IsPlaying) PressButtons(held);
        else PressInMenu(held);
    }

    static int PushOf(Buttons held, Buttons one, Buttons other) => (held.HasFlag(one) ? 1 : 0) - (held.HasFlag(other) ? 1 : 0);

    void Steer(Vector2 way)
    {
        if (!IsPlaying) way = default;
        else if (Controls.GetBelow<TouchStick>().Is(out var stick))
        {
            if (!stick.IsPressed) stickMiddle = OnScreen(stick);
            if (way != default) way = Vector2.Normalize(way) * stick.reach * stick.GetAbove<Canvas>().Root.Scale;
        }
        else if (way != default) AddFault("there is no stick");
        Input.SetFinger(StickFinger, stickMiddle + way, way != default);
    }

    void PressButtons(Buttons held)
    {
        foreach (var (button, element) in layout)
        {
            if (!held.HasFlag(button) || touched.ContainsKey(button)) continue;
            if (ControlFor(button, element) is not { } control) AddMissed(button);
            else
            {
                Touch(button, OnScreen(control));
                CheckNothingCovers(control);
            }
        }
        CheckSigns();
    }

    void Touch(Buttons button, Vector2 at) => Input.SetFinger((long)button, touched[button] = at, true);

    void Release(Buttons button, Vector2 at)
    {
        Input.SetFinger((long)button, at, false);
        touched.Remove(button);
    }

    // Beasts are mounted and left with a button of their own.
    static Component ControlFor(Buttons button, TouchElement element)
    {
        var shown = Array.Find(Controls.GetAllBelow<TouchButton>(), each => each.element == (int)element);
        if (shown != null || button != Buttons.Grab) return shown;
        return PlayerUI.Current.mobileControlButton is { ActiveInHierarchy: true } mount ? mount.Get<Button>() : null;
    }

    // The middle of something on a canvas, in pixels.
    static Vector2 OnScreen(Component shown)
    {
        var middle = shown.Transform.PointToWorld(shown.Get<CanvasRect>().Area.Center.WithZ(0));
        return (shown.GetAbove<Canvas>().ViewingCamera.Is(out var camera) ? camera.WorldToScreen(middle) : middle).Flat();
    }
}
