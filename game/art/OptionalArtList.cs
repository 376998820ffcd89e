/// The decorations that a level can do without, on a slow machine.
public class OptionalArtList : Behaviour
{
    public static OptionalArtList singleton { get; private set; }

    public SceneObject[] optionalGO = [];

    public override void OnWake()
    {
        singleton = this;
        if (DebugParameters.SimplerScenes) ShowOptionalArt(false);
    }

    public void ShowOptionalArt(bool isVisible)
    {
        if (optionalGO is null) TavikDebug.DebugLogError("Optional GO not Serialized !", this);
        else
            foreach (var each in optionalGO)
                if (each != null) each.Active = isVisible;
    }
}
