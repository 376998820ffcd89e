namespace Tavik.Visual;

/// Changes the mesh of the builder beside it, before that is shown.
public interface IMeshModifer
{
    /// Lower ones come first. Of two equal ones, the first on the object does.
    int priority { get; }

    /// May write into the record, replace its arrays, or replace all of it.
    void ApplyModification(ref MeshBuilderV3.MyMesh mesh);

    bool HasModifications();
}

/// One that can follow its object when that is made larger.
public interface IScalableModifier : IMeshModifer
{
    void ScaleModifier(Vector3 scale);
}

/// Adjusts the finished mesh of the builder beside it, such as its bounds.
public interface IMeshPostProcess
{
    int priority { get; }
    void ApplyModification(ref Mesh mesh);
    bool HasModifications();
}
