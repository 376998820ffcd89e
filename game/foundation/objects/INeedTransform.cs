/// For components that follow a transform given to them.
public interface INeedTransform
{
    void SetNeededTransform(Transform t);
    void SetOffset(Vector3 offset);
}
