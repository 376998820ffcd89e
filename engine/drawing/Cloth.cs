namespace Brondelix.Engine;

/// Makes the mesh of its object hang from its upper edge and swing like cloth.
public sealed class Cloth : Behaviour
{
    const int TighteningPasses = 4;             // rounds in each physics step that pull the cloth's threads back to their length

    public float heldShare = 0.1f;              // share of the cloth's height, from the top, that doesn't move
    public Vector3 force = new(0, -30, 0);      // gravity and wind, units a second squared
    public float drag = 2;                      // percent of its speed that the cloth loses in each hundredth of a second
    public float worldVelocityScale = 1;        // how strongly the cloth swings when its object moves; 0: not at all

    record struct Strand(int From, int To, float Length);

    MeshRenderer? meshRenderer;
    Mesh? mesh;
    Vector3[] positions = [], previousPositions = [], restPositions = [];
    Strand[] strands = [];
    float top, secondsSinceStep;
    Vector3 lastPosition;

    public override void OnStart()
    {
        meshRenderer = Get<MeshRenderer>();
        if (meshRenderer == null || meshRenderer.SharedMesh == null) return;
        meshRenderer.SharedMesh = mesh = new(meshRenderer.SharedMesh);
        restPositions = mesh.Vertices.ToArray();
        (positions, previousPositions) = (restPositions.ToArray(), restPositions.ToArray());
        strands = [.. StrandsOf(mesh, restPositions)];
        mesh.FitBounds();
        top = mesh.Bounds.Max.Y - heldShare * mesh.Bounds.Size.Y;
        lastPosition = Transform.Position;
    }

    static HashSet<Strand> StrandsOf(Mesh mesh, Vector3[] at)
    {
        var threads = new HashSet<Strand>();
        for (int i = 0; i < mesh.IndexCount; i++)
        {
            int a = mesh.Triangles[i], b = mesh.Triangles[i % 3 == 2 ? i - 2 : i + 1];
            threads.Add(new(Math.Min(a, b), Math.Max(a, b), Vector3.Distance(at[a], at[b])));
        }
        return threads;
    }

    public override void OnLateFrame()
    {
        if (mesh == null) return;
        var way = Transform.VectorToLocal(Transform.Position - lastPosition) * worldVelocityScale;
        lastPosition = Transform.Position;
        if (!meshRenderer!.IsInView) return;
        for (int i = 0; i < positions.Length; i++)
            if (!IsHeld(i)) (positions[i], previousPositions[i]) = (positions[i] - way, previousPositions[i] - way);
        for (secondsSinceStep += Clock.Delta; secondsSinceStep >= Clock.Step; secondsSinceStep -= Clock.Step) Swing();
        positions.CopyTo(mesh.Vertices);
        mesh.Changed();
    }

    bool IsHeld(int point) => restPositions[point].Y >= top;

    void Swing()
    {
        var push = Transform.VectorToLocal(force) * (Clock.Step * Clock.Step);
        for (int i = 0; i < positions.Length; i++)
            if (!IsHeld(i)) (previousPositions[i], positions[i]) = (positions[i], positions[i] + (positions[i] - previousPositions[i]) * (1 - drag * Clock.Step) + push);
        for (int pass = 0; pass < TighteningPasses; pass++)
            foreach (var thread in strands) Tighten(thread);
    }

    void Tighten(Strand thread)
    {
        var way = positions[thread.To] - positions[thread.From];
        float length = way.Length();
        bool isFromHeld = IsHeld(thread.From), isToHeld = IsHeld(thread.To);
        if (length == 0 || isFromHeld && isToHeld) return;
        var pull = way * ((length - thread.Length) / length) * (isFromHeld || isToHeld ? 1 : 0.5f);
        if (!isFromHeld) positions[thread.From] += pull;
        if (!isToHeld) positions[thread.To] -= pull;
    }
}
