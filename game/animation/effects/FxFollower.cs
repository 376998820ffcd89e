/// Names an effect that a hero gets once and keeps with him.
public class FxFollower
{
    [FxName] public string fxFollower = "";
}
