/// Has a list of targets, which the content builder holds against the kinds that it can deal with.
public interface ITargeting
{
    EngineObject[] Targets { get; }
    Type[] CompatibleTypes { get; }
}
