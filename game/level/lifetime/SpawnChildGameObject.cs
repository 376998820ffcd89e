/// Creates child objects from templates at the start, and makes them known to level logic.
public class SpawnChildGameObject : Behaviour
{
    public SimpleReference simpleReference;         // if not set, the one on this object
    public List<SceneObject> toSpawn = new();

    public override void OnStart()
    {
        if (simpleReference == null) simpleReference = Get<SimpleReference>();
        foreach (var template in toSpawn) SpawnGameObject(template);
    }

    public void SpawnGameObject(SceneObject template)
    {
        if (template == null) return;
        var child = Copy(template, Transform);
        (child.Transform.LocalPosition, child.Transform.LocalScale) = (Vector3.Zero, Vector3.One);
        if (simpleReference != null) simpleReference.AddReference(child);
    }
}
