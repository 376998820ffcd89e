/// Names the effects that a component or a state may ask for.
public interface IFxReferences
{
    List<string> FxReferences { get; }
}
