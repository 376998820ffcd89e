/// A zone that shows a hint to the first hero who comes in, with the buttons of his player.
public class HintTrigger : Behaviour
{
    [Needed, HintName] public string hintID = "";
    public float duration = 4;                      // seconds
    public bool hideWhenLeavingTrigger = true;
    public bool triggerOnlyOnce = true;             // in a visit of the level, however often it is loaded again

    ToldInThisVisit.Telling identity;
    bool activated;
    Custom2DController lastController;
    Routine showing;

    bool IsTold => triggerOnlyOnce && ToldInThisVisit.Has(identity);

    public override void OnStart()
    {
        identity = new(this, hintID);
        Enabled = !IsTold;
    }

    public override void OnTriggerEnter(Contact contact)
    {
        if (activated || IsTold || !contact.Other.GetAbove<Custom2DController>().Is(out var character) || !character.GetIsPlayer()) return;
        (lastController, activated) = (character, true);
        showing = Run(Show(Input.Player(character.playerIdInputs)));
    }

    // Heroes stand in the first zone of a level before anybody can see them.
    IEnumerator<Wait> Show(InputPlayer reader)
    {
        while (ScenesLoader.LoadingInProgress || PlayerUI.IsLoadingScreenUp || PlayerUI.Current.Is(out var busy) && busy.IsWarning) yield return Wait.NextFrame;
        if (!PlayerUI.Current.Is(out var hud)) yield break;
        if (!hud.Shows(hintID)) hud.ApplyHint(hintID, duration, reader);
        hud.OnceRead(hintID, () => ToldInThisVisit.Add(identity));
    }

    public override void OnTriggerExit(Contact contact)
    {
        if (!activated || !Enabled || contact.Other.GetAbove<Custom2DController>() != lastController) return;
        if (hideWhenLeavingTrigger)
        {
            showing.Stop();
            if (PlayerUI.Current.Is(out var hud)) hud.RemoveHint(hintID);
        }
        activated = false;
    }
}
