/// Holds a copy of another template at its own place.
public class NestedPrefab : Behaviour
{
    public SceneObject prefab;

    public override void OnWake()
    {
        if (prefab != null) Copy(prefab, Transform).Transform.LocalPosition = Vector3.Zero;
    }
}
