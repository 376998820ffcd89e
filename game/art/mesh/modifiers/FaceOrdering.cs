namespace Tavik.Visual;

/// A modifier that changes nothing. No object in the game uses it.
public class FaceOrdering : Behaviour, IMeshModifer
{
    public enum eDeformType { Linear = 0, Radial = 1 }

    public Vector3 start, end;

    public int priority => 100;

    public bool HasModifications() => false;

    public void ApplyModification(ref MeshBuilderV3.MyMesh mesh) { }
}
