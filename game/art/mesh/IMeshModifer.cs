namespace Tavik.Visual;

/// Changes the mesh of the builder on the same object before the mesh is shown.
public interface IMeshModifer
{
    /// Modifiers with a lower number come first. If two numbers are equal, the order on the object decides.
    int priority { get; }

    /// May change the mesh, replace its arrays, or replace the whole mesh.
    void ApplyModification(ref MeshBuilderV3.MyMesh mesh);

    bool HasModifications();
}

/// A modifier that can adapt when its object is scaled.
public interface IScalableModifier : IMeshModifer
{
    void ScaleModifier(Vector3 scale);
}

/// Adjusts the finished mesh of the builder on the same object, such as its bounds.
public interface IMeshPostProcess
{
    int priority { get; }
    void ApplyModification(ref Mesh mesh);
    bool HasModifications();
}
