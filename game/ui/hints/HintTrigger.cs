/// A zone that shows a hint to the first hero who comes in.
/// A friend who plays with another kind of device sees the hint with that device's buttons, even if he comes later.
/// The hint stays while a friend is still inside.
public class HintTrigger : Behaviour
{
    [Needed, HintName] public string hintID = "";
    public float duration = 4;                      // seconds
    public bool hideWhenLeavingTrigger = true;
    public bool triggerOnlyOnce = true;             // shows the hint only once for each kind of device until players leave the level. After a game over, it isn't repeated

    readonly List<Custom2DController> playersInside = [];
    Custom2DController lastController;              // the hero to whom the hint was shown, until he leaves
    Routine showing;

    ShownMessages.Message MessageTo(InputPlayer reader) => new(this, $"{hintID} to {reader.Id}");
    ShownMessages.Message MessageForDevice(InputPlayer reader) => new(this, $"{hintID} with {InputVisual.ButtonStyleOf(reader)}");

    bool WasShownTo(InputPlayer reader) => triggerOnlyOnce && (ShownMessages.Has(MessageTo(reader)) || ShownMessages.Has(MessageForDevice(reader)));

    public override void OnTriggerEnter(Contact contact)
    {
        if (!contact.Other.GetAbove<Custom2DController>().Is(out var character) || playersInside.Contains(character) || !character.GetIsPlayer() || PlayerNetSpawner.IsFriend(character)) return;
        playersInside.Add(character);
        var reader = character.PlayerInput;
        if (WasShownTo(reader)) return;
        bool isAlone = lastController == null;
        if (!isAlone && (showing.IsRunning || PlayerUI.Current.Is(out var hud) && hud.IsShowingHint(hintID)))
        {
            Remember(reader);                       // the hint on screen also shows this player's buttons, in turn
            return;
        }
        if (!isAlone && InputVisual.ButtonStyleOf(reader) == InputVisual.ButtonStyleOf(lastController.PlayerInput)) return;
        lastController = character;
        showing = Run(Show(reader, isAlone));
    }

    // Waits until players can see the level. A hero may already stand in the zone during the loading screen, and nobody would see the hint.
    IEnumerator<Wait> Show(InputPlayer reader, bool isForAll)
    {
        while (ScenesLoader.LoadingInProgress || PlayerUI.IsLoadingScreenUp || PlayerUI.Current.Is(out var busy) && busy.IsWarning) yield return Wait.NextFrame;
        if (!PlayerUI.Current.Is(out var hud)) yield break;
        if (!hud.IsShowingHint(hintID)) hud.ApplyHint(hintID, duration, reader, isForAll: isForAll);
        Remember(reader);
    }

    void Remember(InputPlayer reader)
    {
        var (him, device) = (MessageTo(reader), MessageForDevice(reader));
        if (PlayerUI.Current.Is(out var hud)) hud.CallWhenRead(hintID, () => _ = ShownMessages.Add(him) | ShownMessages.Add(device));
    }

    public override void OnTriggerExit(Contact contact)
    {
        var character = contact.Other.GetAbove<Custom2DController>();
        playersInside.RemoveAll(each => each == null || each == character);
        if (lastController == null || character != lastController) return;
        lastController = playersInside.FirstOrDefault();
        if (lastController != null) return;
        if (hideWhenLeavingTrigger)
        {
            showing.Stop();
            if (PlayerUI.Current.Is(out var hud)) hud.RemoveHint(hintID);
        }
    }
}
