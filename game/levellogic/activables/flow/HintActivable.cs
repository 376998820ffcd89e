/// Shows a hint for a while, or until it is deactivated.
public class HintActivable : Activable
{
    [Needed, HintName] public string hintID = "";
    public float duration;                          // seconds

    public override void Activate()
    {
        if (PlayerUI.GetPlayerUI().Is(out var hud)) hud.ApplyHint(hintID, duration);
    }

    public override void Deactivate()
    {
        if (PlayerUI.GetPlayerUI().Is(out var hud)) hud.RemoveHint();
    }
}
