namespace Tavik.Visual;

/// A piece of cloth that hangs between two things: a flag, washing, a cape.
/// If they move too fast for the cloth to follow, it moves along in its present shape.
public class ClothVerlet : UpdateOnVisible, IColor
{
    const float SubstepTime = 0.02f;
    const float NominalFrameTime = 1 / 60f;     // seconds that count as a frame, whatever the screen's refresh rate
    const float DepthOffset = 0.25f;            // units by which the cloth is drawn in front of its points

    public SceneObject attachedA, attachedB;
    public Vector3 globalForce;                 // gravity and wind, units a second squared
    public float segmentLength = 1;             // units between two points
    public int resolutionX = 10;                // points of a strand, from the top down
    public int resolutionY = 4;                 // strands, from one end to the other
    public Curve massGradiant;                  // share of its speed that each point keeps; the curve runs from the cloth's free end to its top
    public int solverIterations = 1;
    public int iterationBeforeStart;            // frames for which the cloth has already hung when the level begins
    public float speedLimit = 1;                // units in a frame; the cloth doesn't swing in faster moves
    [Stored] Color color = Color.White;

    readonly List<Constraint> constraints = new();
    Vertex[,] vertices;
    float resolutionXinv, resolutionYinv, TimeRemainder;
    HangingLine line;
    Mesh mesh;

    public ClothVerlet() => mode = eMode.LateUpdate;

    public Color myColor
    {
        get => color;
        set
        {
            color = value;
            if (mesh == null) return;
            mesh.Colors.Fill(color);
            mesh.Changed(fitBounds: false);
        }
    }

    public override void StartVisible()
    {
        if (attachedA == null || attachedB == null) return;
        Weave();
        PreBuildMesh();
        line = HangingLine.Between(attachedA.Transform, attachedB.Transform);
        TeleportVertices(line.From);
        for (int i = 0; i < iterationBeforeStart; i++) Simulate(line, NominalFrameTime);
        UpdateVertexPosition();
    }

    // Strands are tied to each other at both ends only.
    void Weave()
    {
        constraints.Clear();
        vertices = new Vertex[resolutionY, resolutionX];
        (resolutionXinv, resolutionYinv) = (1f / Math.Max(1, resolutionX - 1), 1f / Math.Max(1, resolutionY - 1));
        var origin = Transform.Position;
        for (int i = 0; i < resolutionY; i++)
            for (int j = 0; j < resolutionX; j++)
            {
                float kept = massGradiant is null ? 1 : massGradiant.At(1 - j * resolutionXinv);
                var vertex = vertices[i, j] = new(origin + new Vector3(i + 1, 1 - j, 0) * segmentLength, kept) { bFree = j > 0 };
                if (i > 0 && (j == 0 || j == resolutionX - 1)) constraints.Add(new(vertices[i - 1, j], vertex));
                if (j > 0) constraints.Add(new(vertices[i, j - 1], vertex));
            }
    }

    public override void UpdateVisible()
    {
        if (vertices is null || attachedA == null || attachedB == null) return;
        var now = HangingLine.Between(attachedA.Transform, attachedB.Transform);
        // The limit allows for a whole physics step, because many things move only in such steps.
        if (now.HasLeapt(line, speedLimit * MathF.Max(Clock.Delta, Clock.Step) / NominalFrameTime)) TeleportVertices(now.From);
        else Simulate(now, Clock.Delta);
        line = now;
        UpdateVertexPosition();
    }

    // Moves the cloth in short steps. With each step, the top line gets a little nearer to its new place.
    void Simulate(HangingLine now, float seconds)
    {
        for (TimeRemainder += seconds; TimeRemainder > SubstepTime;)
        {
            TimeRemainder -= SubstepTime;
            var then = HangingLine.Blend(line, now, 1 - TimeRemainder / seconds);
            for (int i = 0; i < resolutionY; i++) vertices[i, 0].MoveTo(then.At(i * resolutionYinv));
            PreformSubstep(SubstepTime);
        }
    }

    public void PreformSubstep(float InSubstepTime)
    {
        VerletIntegrate(InSubstepTime);
        SolveConstraints();
    }

    public void VerletIntegrate(float seconds)
    {
        var push = globalForce * (seconds * seconds);
        foreach (var vertex in vertices)
            if (vertex.bFree) vertex.MoveTo(vertex.currentPosition + (vertex.currentPosition - vertex.lastPosition) * vertex.mass + push);
    }

    public void SolveConstraints()
    {
        for (int pass = 0; pass < solverIterations; pass++)
            foreach (var constraint in constraints) constraint.Solve();
    }

    /// Moves the cloth elsewhere in its present shape, but mirrors it if its wearer has turned round.
    public void TeleportVertices(Vector3 pos)
    {
        var now = new HangingLine(pos, pos + attachedB.Transform.Position - attachedA.Transform.Position);
        var mirror = now.MirrorScale(line);
        for (int i = 0; i < resolutionY; i++)
        {
            Vector3 from = vertices[i, 0].currentPosition, to = now.At(i * resolutionYinv);
            for (int j = 0; j < resolutionX; j++) vertices[i, j].Teleport(from, to, mirror);
        }
    }

    public void PreBuildMesh()
    {
        mesh = new Mesh { Name = Name };
        mesh.Resize(resolutionX * resolutionY, 6 * (resolutionX - 1) * (resolutionY - 1));
        mesh.Colors.Fill(color);
        for (int i = 0, at = 0; i < resolutionY; i++)
            for (int j = 0; j < resolutionX; j++)
            {
                int a = i * resolutionX + j, b = a + 1, c = a + resolutionX, d = c + 1;
                mesh.Uv[a] = new(j * resolutionXinv, -i * resolutionYinv);
                if (i == resolutionY - 1 || j == resolutionX - 1) continue;
                ReadOnlySpan<int> cell = [a, c, b, c, d, b];
                cell.CopyTo(mesh.Triangles[at..]);
                at += cell.Length;
            }
        if (Get<MeshRenderer>().Is(out var drawing)) drawing.SharedMesh = mesh;
    }

    // Draws a blend of the cloth's last two steps, moved to where the cloth hangs now. Otherwise it would trail behind its wearer.
    public void UpdateVertexPosition()
    {
        float share = TimeRemainder / SubstepTime;
        var toLocal = Transform.InverseMatrix;
        for (int i = 0; i < resolutionY; i++)
        {
            var lag = line.At(i * resolutionYinv) - vertices[i, 0].BlendPositions(share) - new Vector3(0, 0, DepthOffset);
            for (int j = 0; j < resolutionX; j++) mesh.Vertices[i * resolutionX + j] = Vector3.Transform(vertices[i, j].BlendPositions(share) + lag, toLocal);
        }
        mesh.Changed();
    }
}
