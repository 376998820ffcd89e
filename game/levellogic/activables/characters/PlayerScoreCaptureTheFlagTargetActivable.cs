/// Marks where a flag is brought home. No mode of the game counts flags, so it changes nothing.
public class PlayerScoreCaptureTheFlagTargetActivable : ReferenceActivable
{
    public override Type[] CompatibleTypes => ObjectOrComponent<Custom2DController>();

    public override void OnEnabled()
    {
        ActsOnComponent<Custom2DController>(Score);
        base.OnEnabled();
    }

    static void Score(bool activated, Custom2DController character) { }
}
