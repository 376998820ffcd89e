using Tavik.Visual;
using static Brondelix.Content.SceneBuilding;

/// Meshes that a builder makes from a creator and its modifiers.
public class BuiltMeshes : GameTest
{
    abstract class Marked : Behaviour, IMeshModifer
    {
        public static string told = "";
        public abstract int priority { get; }
        public bool HasModifications() => false;
        public void ApplyModification(ref MeshBuilderV3.MyMesh mesh) => told += Name[0] + GetType().Name + " ";
    }

    class Late : Marked { public override int priority => 20; }
    class AlsoLate : Marked { public override int priority => 20; }
    class Early : Marked { public override int priority => 19; }

    static SceneObject Grid(string name, int size = 2) => Place(name).With<MeshRenderer>().With<MeshCreator_ProceduralGrid>(c => c.resolutionX = c.resolutionY = size);

    static MeshBuilderV3 Build(SceneObject o, Material material = null)
    {
        var builder = o.Add<MeshBuilderV3>();
        builder.meshBuilderGenericParameters.material = material != null ? material : Material.Default;
        builder.CompleteBuildMesh(false);
        return builder;
    }

    [Fact]
    public void ModifiersWorkInOrderEvenSwitchedOffOnes()
    {
        var made = Grid("Grid").With<Late>().With<AlsoLate>(m => m.Enabled = false).With<Early>();
        Marked.told = "";
        made.Add<MeshBuilderV3>();
        Assert.Equal("GEarly GLate GAlsoLate ", Marked.told);
    }

    [Fact]
    public void DepthIsChangedLastAndTheBoundsAfterwards()
    {
        var made = Grid("Grid").With<MeshOrderingTweak>(t => t.z = -5).With<MeshZhack>(h => h.z = 3)
            .With<MeshDeformerV2>(d => (d.zx, d.intensityZ, d.x) = (Curve.Constant(1), 2, Curve.Constant(4)));
        var mesh = Build(made).myMeshFilter.SharedMesh;
        Assert.Equal(new Vector3(-46, -50, -7), mesh.Vertices[0]);
        Assert.Equal(new Vector3(4, 0, 3), mesh.Bounds.Center);
    }

    [Fact]
    public void ADrawingIsSpreadOverTheWholeMesh()
    {
        var made = Grid("Grid").With<ApplyUV>(a => a.sprite = new() { texture = new(256, 128), rect = new(64, 0, 64, 64) });
        var uv = Build(made).myMeshFilter.SharedMesh.Uv;
        Assert.Equal([new(0.25f, 0), new(0.5f, 0), new(0.25f, 0.5f), new(0.5f, 0.5f)], uv.ToArray());

        var line = new MeshBuilderV3.MyMesh { vertices = [new(0, 1, 0), new(0, 2, 0)], uv = [Vector2.Zero, Vector2.One] };
        made.Get<ApplyUV>().ApplyModification(ref line);
        Assert.Equal([Vector2.Zero, Vector2.One], line.uv);
    }

    [Fact]
    public void WithoutAMaterialAMeshIsHiddenUntilItIsSwitchedOnAgain()
    {
        var builder = Grid("Grid").Add<MeshBuilderV3>();
        builder.CompleteBuildMesh(false);
        var shown = builder.Get<MeshRenderer>();
        Assert.True(shown.SharedMesh == null && !shown.Enabled);
        builder.meshBuilderGenericParameters.material = Material.Default;
        builder.CompleteBuildMesh(false);
        Assert.True(shown.SharedMesh.VertexCount == 4 && !shown.Enabled);
        (builder.Enabled, builder.Enabled) = (false, true);
        Assert.True(shown.Enabled);
        Assert.Equal(Material.Default, shown.SharedMaterial);
    }

    [Fact]
    public void CopiesShareTheStoredMeshUntilOneIsRebuilt()
    {
        var template = Template("Grid").With<MeshRenderer>().With<MeshCreator_ProceduralGrid>().With<MeshBuilderV3>(b => b.meshBuilderGenericParameters.material = Material.Default);
        template.Get<MeshBuilderV3>().BeforeStoring();
        var stored = template.Get<MeshRenderer>().SharedMesh;
        SceneObject one = EngineObject.Copy(template), other = EngineObject.Copy(template);
        Assert.Equal((stored, stored), (one.Get<MeshRenderer>().SharedMesh, other.Get<MeshRenderer>().SharedMesh));

        one.Get<MeshCreator_ProceduralGrid>().resolutionX = 9;
        one.Get<MeshBuilderV3>().CompleteBuildMesh(false);
        var own = one.Get<MeshRenderer>().SharedMesh;
        EngineObject.Destroy(one);
        GameLoop.RunFrames(1);
        Assert.True(own == null && stored != null);
        Assert.Equal(16, other.Get<MeshRenderer>().SharedMesh.VertexCount);
    }

    [Fact]
    public void AGridShowsItsSpriteAsLargeAsItIs()
    {
        var sprite = Brondelix.Content.Drawings.Art("orchard/things/lantern");
        var made = Grid("Grid", 3).Tuned<MeshCreator_ProceduralGrid>(c => (c.sprite, c.flipY, c.tiling) = (sprite, true, new(2, 1)));
        var mesh = Build(made).myMeshFilter.SharedMesh;
        Assert.True(Same(sprite.Bounds.Min, mesh.Bounds.Min) && Same(sprite.Bounds.Max, mesh.Bounds.Max));
        Assert.True(Same(new Vector2(sprite.rect.Left, sprite.rect.Top) / sprite.texture.Size, mesh.Uv[0]));
        Assert.Equal(2 * sprite.rect.Width / sprite.texture.Width, mesh.Uv[2].X - mesh.Uv[0].X, 5);

        made.Get<MeshCreator_ProceduralGrid>().resolutionX = 1;
        made.Get<MeshBuilderV3>().CompleteBuildMesh(false);
        Assert.True(made.Get<MeshRenderer>().SharedMesh == null);
    }

    [Fact]
    public void ACopiedMeshIsTintedAndItsSourceIsNot()
    {
        var source = new Mesh();
        source.SetVertices([new(0, 0, 0), new(1, 0, 0), new(0, 1, 0)]);
        source.SetTriangles([0, 1, 2]);
        source.SetColors([new(1, 0.5f, 1), Color.White, Color.White]);
        var made = Place("Copy").With<MeshRenderer>().With<MeshCreator_FromMeshParameter>(c => c.meshLinked = source);
        var builder = Build(made);
        builder.myColor = Color.Gray;
        builder.CompleteBuildMesh(false);
        Assert.Equal(new(0.5f, 0.25f, 0.5f), builder.myMeshFilter.SharedMesh.Colors[0]);
        Assert.Equal(new(1, 0.5f, 1), source.Colors[0]);
    }

    [Fact]
    public void AGroupGrowsWithoutItsChildren()
    {
        var group = Place("Group").Child("Leaf", o => o.At(3, 0)).With<CombineMeshBuilder>(c => c.scale = new(2, 2, 2));
        GameLoop.RunFrames(1);
        var leaf = group.Transform.Child(0);
        Assert.Equal((new(2), Vector3.One, new(3, 0, 0)), (group.Transform.LocalScale, leaf.WorldScale, leaf.Position));
    }

    [Fact]
    public void ABuilderReportsAMissingRenderer()
    {
        Place("Bare").With<MeshCreator_ProceduralGrid>().With<MeshBuilderV3>();
        Assert.Contains("missing mesh filter on Bare", Assert.Single(Errors));
        Errors.Clear();
    }

    [Fact]
    public void ALoadSpreadsItsWorkOverSeveralFrames()
    {
        int done = 0;
        for (int i = 0; i < 250; i++) MeshBuilderDelayer.Addinit(() => done++);
        MeshBuilderDelayer.allMeshBuilderToInit[3] = null;
        MeshBuilderDelayer.allMeshBuilderToInit[4] = () => throw new InvalidOperationException("broken");
        Clock.Scale = 0;
        Place("Delayer").With<MeshBuilderDelayer>();
        Assert.Equal(98, done);
        GameLoop.RunFrames(1);
        Assert.False(MeshBuilderDelayer.NothingToLoad());
        GameLoop.RunFrames(2);
        Assert.True(done == 248 && MeshBuilderDelayer.NothingToLoad());
        Assert.Contains("broken", Assert.Single(Errors));
        Errors.Clear();
    }
}
