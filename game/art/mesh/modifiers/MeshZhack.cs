namespace Tavik.Visual;

/// Draws a mesh before or after others as if it lay at another depth.
public class MeshZhack : Behaviour, IMeshPostProcess
{
    public float z;

    public int priority => 1;

    public bool HasModifications() => false;

    public void ApplyModification(ref Mesh mesh) => mesh.Bounds = new(mesh.Bounds.Center with { Z = z }, mesh.Bounds.Size);
}
