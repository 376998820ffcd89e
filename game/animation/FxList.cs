// later: the effects themselves.
public class FxList : Asset
{
    public GlobalFxReferences fxReferences = new();
}
