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

    public override void OnStart()
    {
        identity = new(this, hintID);
        if (triggerOnlyOnce && ToldInThisVisit.Has(identity)) (activated, Enabled) = (true, false);
    }

    public override void OnTriggerEnter(Contact contact)
    {
        if (activated || !contact.Other.GetAbove<Custom2DController>().Is(out var character) || !character.GetIsPlayer()) return;
        (lastController, activated) = (character, true);
        showing = Run(Show(Input.Player(character.playerIdInputs)));
    }

    // Heroes stand in the first zone of a level before anybody can see them.
    IEnumerator<Wait> Show(InputPlayer reader)
    {
        while (ScenesLoader.LoadingInProgress || PlayerUI.IsLoadingScreenUp || PlayerUI.Current.Is(out var busy) && busy.IsWarning) yield return Wait.NextFrame;
        if (!PlayerUI.Current.Is(out var hud)) yield break;
        hud.ApplyHint(hintID, duration, reader);
        if (hud.HintActive) ToldInThisVisit.Add(identity);
    }

    public override void OnTriggerExit(Contact contact)
    {
        if (!activated || !Enabled || contact.Other.GetAbove<Custom2DController>() != lastController) return;
        if (hideWhenLeavingTrigger)
        {
            showing.Stop();
            if (PlayerUI.Current.Is(out var hud)) hud.RemoveHint(hintID);
        }
        if (triggerOnlyOnce) Enabled = false;
        else activated = false;
    }
}
