/// Has a list of targets. The content builder checks that they are of compatible types.
public interface ITargeting
{
    EngineObject[] Targets { get; }
    Type[] CompatibleTypes { get; }
}
