namespace Brondelix.Engine;

/// Does something when it is clicked, tapped, or confirmed while selected.
public sealed class Button : Selectable
{
    public List<StoredCall> onClick = new();
    public bool takesSubmit = true;         // off where the menu reads the confirm button itself

    /// Called after the stored calls.
    public event Action? Clicked;

    /// Removes the listeners that code has added; the stored calls stay.
    public void RemoveListeners() => Clicked = null;

    /// Clicks as a player would: nothing happens when no player could click now.
    public void Click()
    {
        if (!TryUse()) return;
        onClick.Run();
        Clicked?.Invoke();
    }

    public override void OnPointerClick(Pointer pointer)
    {
        if (Modal.AcceptsPressOf(MenuInput.Player) && MenuInput.AcceptsPressOf(MenuInput.Player)) Click();
    }

    /// A button without listeners leaves the press to its menu.
    public override bool OnSubmit()
    {
        if (!takesSubmit) return false;
        bool doesSomething = interactable && (onClick.Count > 0 || Clicked is not null);
        Click();
        return doesSomething;
    }
}
