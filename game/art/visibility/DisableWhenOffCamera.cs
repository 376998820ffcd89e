/// Switches things off when this object leaves the screen, and on when it comes back.
public class DisableWhenOffCamera : Behaviour
{
    public Behaviour[] compToDisable = [];
    public SceneObject[] goToDisable = [];
    public bool onlyOnStart = true;             // only the first time this object leaves the screen

    bool alreadyMadeInvisible, isInvisible;

    public override void OnUnseen()
    {
        if (onlyOnStart && alreadyMadeInvisible) return;
        alreadyMadeInvisible = true;
        Switch(false);
    }

    public override void OnSeen()
    {
        if (isInvisible) Switch(true);
    }

    void Switch(bool on)
    {
        isInvisible = !on;
        foreach (var each in compToDisable)
            if (each != null) each.Enabled = on;
        foreach (var each in goToDisable)
            if (each != null) each.Active = on;
    }
}
