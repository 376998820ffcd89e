/// A zone that shows a hint to the first hero who comes in. Friends who need other buttons see it with theirs, even if they come later.
/// The hint stays while a friend is still inside.
public class HintTrigger : Behaviour
{
    [Needed, HintName] public string hintID = "";
    public float duration = 4;                      // seconds
    public bool hideWhenLeavingTrigger = true;
    public bool triggerOnlyOnce = true;             // once per visit of the level, even if it is loaded again; once more for a friend with another kind of device

    readonly List<Custom2DController> inside = [];  // players who are inside
    Custom2DController lastController;              // the hero to whom the hint was shown, until he leaves
    Routine showing;

    ToldInThisVisit.Telling ToldTo(InputPlayer reader) => new(this, $"{hintID} to {reader.Id}");
    ToldInThisVisit.Telling ToldWith(InputPlayer reader) => new(this, $"{hintID} with {InputVisual.LooksOf(reader)}");

    bool IsToldTo(InputPlayer reader) => triggerOnlyOnce && (ToldInThisVisit.Has(ToldTo(reader)) || ToldInThisVisit.Has(ToldWith(reader)));

    public override void OnTriggerEnter(Contact contact)
    {
        if (!contact.Other.GetAbove<Custom2DController>().Is(out var character) || inside.Contains(character) || !character.GetIsPlayer() || PlayerNetSpawner.IsFriend(character)) return;
        inside.Add(character);
        var reader = character.PlayerInput;
        if (IsToldTo(reader)) return;
        bool isAlone = lastController == null;
        if (!isAlone && (showing.IsRunning || PlayerUI.Current.Is(out var hud) && hud.Shows(hintID)))
        {
            Remember(reader);                       // the hint on screen also shows this player's buttons, in turn
            return;
        }
        if (!isAlone && InputVisual.LooksOf(reader) == InputVisual.LooksOf(lastController.PlayerInput)) return;
        lastController = character;
        showing = Run(Show(reader, isAlone));
    }

    // Waits until the level is visible, because heroes may stand in its first zone before that.
    IEnumerator<Wait> Show(InputPlayer reader, bool isForAll)
    {
        while (ScenesLoader.LoadingInProgress || PlayerUI.IsLoadingScreenUp || PlayerUI.Current.Is(out var busy) && busy.IsWarning) yield return Wait.NextFrame;
        if (!PlayerUI.Current.Is(out var hud)) yield break;
        if (!hud.Shows(hintID)) hud.ApplyHint(hintID, duration, reader, isForAll: isForAll);
        Remember(reader);
    }

    void Remember(InputPlayer reader)
    {
        var (him, device) = (ToldTo(reader), ToldWith(reader));
        if (PlayerUI.Current.Is(out var hud)) hud.OnceRead(hintID, () => _ = ToldInThisVisit.Add(him) | ToldInThisVisit.Add(device));
    }

    public override void OnTriggerExit(Contact contact)
    {
        var character = contact.Other.GetAbove<Custom2DController>();
        inside.RemoveAll(each => each == null || each == character);
        if (lastController == null || character != lastController) return;
        lastController = inside.FirstOrDefault();
        if (lastController != null) return;
        if (hideWhenLeavingTrigger)
        {
            showing.Stop();
            if (PlayerUI.Current.Is(out var hud)) hud.RemoveHint(hintID);
        }
    }
}
