namespace Tavik.Visual;

/// Moves a whole mesh back by `z` units, or nearer if `z` is below 0. This is done after all other changes to the mesh.
public class MeshOrderingTweak : Behaviour, IMeshModifer
{
    public float z;

    public int priority => 1000;

    public bool HasModifications() => false;

    public void ApplyModification(ref MeshBuilderV3.MyMesh mesh) => mesh.vertices = Array.ConvertAll(mesh.vertices, vertex => vertex + new Vector3(0, 0, z));
}

public class MeshOrderingTweakParameters
{
    public float z;
}
