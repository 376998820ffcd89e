/// Takes buttons out of a menu on platforms where they make no sense.
public class DisableButtonDependingOnPlatform : Behaviour
{
    public class DisableOnPlaform
    {
        public Platform platform;
        public Button[] buttonToDisable = [];
        public Button buttonToSelect;
    }

    public DisableOnPlaform[] disableOnThisPlatform = [];
    public Color disableButtonTextColor;
    public bool stillDisplay = true;        // greyed out, not hidden

    public override void OnEnabled() => UpdateButtons(null);
    public override void OnStart() => UpdateButtons(null);

    public void UpdateButtons(object param)
    {
        foreach (var entry in disableOnThisPlatform)
        {
            if (entry.platform != App.Platform) continue;
            foreach (var button in entry.buttonToDisable)
                if (button != null) Disable(button);
            if (entry.buttonToSelect != null) entry.buttonToSelect.Select();
        }
    }

    void Disable(Button button)
    {
        if (button.navigation == NavigationKind.Explicit)
        {
            if (button.up != null) button.up.down = button.down;
            if (button.down != null) button.down.up = button.up;
        }
        if (!stillDisplay)
        {
            button.Object.Active = false;
            return;
        }
        button.interactable = false;
        button.Object.GetOrAdd<SkipNonInteractable>();
        if (button.GetBelow<Text>(true).Is(out var label)) label.color = disableButtonTextColor;
    }
}
