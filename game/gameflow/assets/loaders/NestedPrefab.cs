/// Adds a copy of another template as a child.
public class NestedPrefab : Behaviour
{
    public SceneObject prefab;

    public override void OnWake()
    {
        if (prefab != null) Copy(prefab, Transform).Transform.LocalPosition = Vector3.Zero;
    }
}
