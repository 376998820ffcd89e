/// Keeps the HUD from appearing in its scene.
public class DontLoadUI : Behaviour
{
    public static DontLoadUI me;

    public bool dontLoad = true;

    public override void OnWake() => me = this;
}
