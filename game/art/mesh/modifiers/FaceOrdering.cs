namespace Tavik.Visual;

/// Does nothing but keep its place in the order of modifiers.
public class FaceOrdering : Behaviour, IMeshModifer
{
    public enum eDeformType { Linear = 0, Radial = 1 }

    public Vector3 start, end;

    public int priority => 100;

    public bool HasModifications() => false;

    public void ApplyModification(ref MeshBuilderV3.MyMesh mesh) { }
}
