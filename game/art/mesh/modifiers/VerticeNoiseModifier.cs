namespace Tavik.Visual;

/// Moves each point of a mesh a little, always the same way for the same seed.
public class VerticeNoiseModifier : Behaviour, IMeshModifer
{
    public bool enableModifier = true;
    public float XY = 1, Z;                     // units, to each side
    public int seed;

    public int priority => 90;

    public bool HasModifications() => false;

    public void ApplyModification(ref MeshBuilderV3.MyMesh mesh)
    {
        if (!enableModifier) return;
        var before = Dice.Shared.State;
        Dice.Shared.Seed(seed);
        mesh.vertices = Array.ConvertAll(mesh.vertices, vertex => vertex + new Vector3(Dice.Shared.Float(-XY, XY), Dice.Shared.Float(-XY, XY), Dice.Shared.Float(-Z, Z)));
        Dice.Shared.State = before;
    }

    /// Builds the mesh again with a new random seed.
    public void ChangeSeed()
    {
        seed = Dice.Shared.Int(int.MinValue, int.MaxValue);
        if (Get<MeshBuilderV3>().Is(out var builder)) builder.CompleteBuildMesh(false);
        else TavikDebug.DebugLogWarning("VerticeNoiseModifier : no MeshBuilder in " + Object, this);
    }
}
