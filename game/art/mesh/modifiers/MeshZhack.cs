namespace Tavik.Visual;

/// Makes a mesh take its turn among others as if it lay at another depth.
public class MeshZhack : Behaviour, IMeshPostProcess
{
    public float z;

    public int priority => 1;

    public bool HasModifications() => false;

    public void ApplyModification(ref Mesh mesh) => mesh.Bounds = new(mesh.Bounds.Center with { Z = z }, mesh.Bounds.Size);
}
