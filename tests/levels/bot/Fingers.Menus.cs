using static ChangeImgDependingOnDevice;

// In menus, a finger taps whatever does the same as the key.
public sealed partial class Fingers
{
    void PressInMenu(Buttons held)
    {
        if (held.HasFlag(Buttons.Jump) && !touched.ContainsKey(Buttons.Jump) && SpotToGoOn() is { } onward) Touch(Buttons.Jump, onward);
        if (held.HasFlag(Buttons.Back) && !touched.ContainsKey(Buttons.Back) && SpotOfSign(ActionId.MenuCancel) is { } back) Touch(Buttons.Back, back);
    }

    // To go on, the player taps what is selected, or else the sign for it, or else the only button there is.
    static Vector2? SpotToGoOn()
    {
        if (CinematicManager.isInCinematic) return Screen.Size / 2;         // scenes and speeches react to a finger anywhere
        var buttons = Scenes.FindAll<Button>().Where(static each => ButtonAt(OnScreen(each)) == each).ToArray();
        if (buttons.FirstOrDefault(static each => each.IsSelected) is { } selected) return OnScreen(selected);
        return SpotOfSign(ActionId.MenuValidate) ?? (PlayerUI.IsInAdditionalMenu && buttons is [var only] ? OnScreen(only) : null);      // in play, the only button could be the pause
    }

    // The sign hangs on its button, or lies under it. Signs for touch alone don't count: they only say that something can be tapped.
    static Vector2? SpotOfSign(int action)
    {
        foreach (var sign in Scenes.FindAll<ChangeImgDependingOnDevice>())
        {
            if (sign.actionNeeded != action || sign.controllerDisplayType == DisplayType.Touch || sign.image is not { Enabled: true } picture) continue;
            var spot = OnScreen(sign.GetAbove<Button>().Is(out var button) ? button : picture);
            if (ButtonAt(spot) != null) return spot;
        }
        return null;
    }

    // The button that a finger would press there, if any.
    static Button ButtonAt(Vector2 spot) => Canvases.ObjectAt(spot).Is(out var top) && top.GetAbove<Button>() is { IsUsable: true } button ? button : null;
}
