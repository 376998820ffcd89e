/// Names the effects that an object may ask for.
public class FxRef : Behaviour, IFxReferences
{
    public string[] allRef = [];

    public List<string> FxReferences => [.. allRef];
}
