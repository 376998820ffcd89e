/// Baked characters: a body whose arm swings and whose eyes blink.
public class BakingTests : GameTest
{
    /// <summary>
    /// The baked frames lie 1/45 second apart, as the counts below show: half a second gives frames
    /// 0 to 22.
    /// </summary>
    const float Frame = CustomAnimator.FRAME_DURATION;

    public BakingTests() => new SceneObject("Managers").Add<DelayableManager>();

    static Skeleton Figure()
    {
        // The scale makes a tenth of all lengths: the arm starts at height 2 and is 1 unit long.
        var figure = new Skeleton { Name = "Figure", drawingScale = 0.1f };
        figure.AddBone("root");
        figure.AddBone("arm", "root", 0, 20);
        figure.AddBone("FXbone", "arm", 10);
        figure.AddSlot("arm", "arm");
        figure.AddSlot("eyes", "root");
        figure.AddDrawing("arm", "arm", new(10, 2), new(0, 1));
        // Open and closed eyes have the same size and differ only in the half of the texture they
        // show.
        figure.AddDrawing("eyes", "open", new(4, 4), new(2, 2)).area = new(0, 0, 0.5f, 1);
        figure.AddDrawing("eyes", "closed", new(4, 4), new(2, 2)).area = new(0.5f, 0, 0.5f, 1);
        figure.AddClip("Swing", 0.5f, loops: true).Turn("arm", (0, 0, Ease.Linear), (0.5f, 90)).Show("eyes", (0, "open"), (0.2f, "closed"), (0.3f, "open"));
        // A clip of length 0 is baked as a single frame.
        figure.AddClip("Pose", 0).Turn("arm", (0, 45));
        figure.AddClip("Fall", 0.25f).Move("root", (0, 0, 0, Ease.Linear), (0.25f, 0, -20));
        return figure;
    }

    /// <summary>
    /// Bakes the figure on an object that is destroyed afterwards, so only the data live on. The
    /// order is fixed: parsing first, then the initial mesh, then the frames. The set action must
    /// come before all three, because it chooses how clips are baked.
    /// </summary>
    static AnimData Bake(Action<CustomAnimator> set = null)
    {
        var table = new SceneObject("Table");
        table.Add<SkeletonRenderer>().skeleton = Figure();
        var baker = table.Add<CustomAnimator>();
        set?.Invoke(baker);
        baker.ParseAllSkeletonData(out int frames, out int vertices);
        // Two slots with a four-cornered drawing each make 8 vertices a frame.
        Assert.Equal(frames * 8, vertices);
        baker.RegisterInitialMesh();
        baker.SerializeAllMeshes();
        var data = new AnimData { data = baker.allAnimsData };
        EngineObject.DestroyNow(table);
        return data;
    }

    static CustomAnimator Show(AnimData data, Action<CustomAnimator> set = null)
    {
        var o = new SceneObject("Hero");
        o.Add<MeshRenderer>();
        var animator = o.Add<Animator>();
        animator.graph = new();
        var layer = animator.graph.Layer("Base");
        foreach (var clip in Figure().clips) layer.State(clip.Name, clip.WithoutTracks());
        var shown = o.Add<CustomAnimator>();
        shown.skeletonDataAssetName = "Figure";
        set?.Invoke(shown);
        // Only the first character hands the data over. Later ones find them under the shared
        // name, and their data argument isn't used.
        if (CustomAnimator.AllAnimators.skeletonDataAssetLoading.Count == 0)
        {
            CustomAnimator.AllAnimators.skeletonDataAssetLoading.Add("Figure");
            shown.Sync_LoadScriptableObject(data);
        }
        return shown;
    }

    /// <summary>
    /// Vertex 1 is the lower corner at the far end of the arm. A character shows either a shared
    /// frame or a mesh of its own, so the one in use is read.
    /// </summary>
    static Vector3 Hand(CustomAnimator shown) => (shown.MeshRenderer.HasOwnMesh ? shown.MeshRenderer.Mesh : shown.MeshRenderer.SharedMesh).Vertices[1];

    [Fact]
    public void WholeMeshesAreStoredOnlyWhereADrawingChanges()
    {
        var data = Bake().data;
        var frames = data.data["Swing"].allFramesData;
        Assert.Equal(23, frames.Length);
        // The eyes close at 0.2 seconds, which is frame 9, and open at 0.3, which falls at 13.5
        // and so shows from frame 14. Frame 0 is whole because nothing comes before it.
        Assert.Equal([0, 9, 14], frames.Select((frame, i) => (frame, i)).Where(each => each.frame.verticeCountChange).Select(each => each.i));
        // Each frame names the latest whole mesh at or before it: 8 goes back to 0, 13 to 9 and 22
        // to 14.
        Assert.Equal([0, 0, 9, 9, 14], new[] { 0, 8, 9, 13, 22 }.Select(i => (int)frames[i].lastFrameIndexWithVerticeChange));
        // The frames between keep only positions, which have to be laid over that earlier whole
        // mesh.
        Assert.All(frames, frame => Assert.Equal(frame.verticeCountChange ? (8, 0) : (0, 8), (frame.serializedMeshVertices.Length, frame.vertices.Length)));
        Assert.Single(data.data["Pose"].allFramesData);

        Assert.Equal(["root", "FXbone"], data.boneNamesIndex.Keys);
        var bone = data.data["Pose"].allFramesData[0].bones[1];
        // The arm starts at (0, 2) and is turned by 45 degrees. One unit along it adds 0.707 to
        // both x and y.
        Assert.Equal((0.707f, 2.707f, 45f), (MathF.Round(bone.x, 3), MathF.Round(bone.y, 3), MathF.Round(bone.rotation, 3)));
    }

    [Fact]
    public void ClipsCanAskForWholeMeshesForColoursAndForFewerFrames()
    {
        var data = Bake(baker =>
        {
            baker.forceMeshSaveClip.Add("Swing");
            baker.animToSaveVertexColor = ["Fall"];
            baker.halfFPSAnims = true;
        }).data.data;
        // With halfFPSAnims half a second takes 15 steps instead of 22, so there are 16 frames and
        // not 23.
        Assert.Equal(16, data["Swing"].allFramesData.Length);
        Assert.All(data["Swing"].allFramesData, (frame, i) => Assert.True(frame.verticeCountChange && frame.lastFrameIndexWithVerticeChange == i));
        Assert.All(data["Fall"].allFramesData, (frame, i) => Assert.True(frame.colorChange && frame.lastFrameIndexWithColorChange == i && frame.vertexColor.Length == 8));
    }

    [Fact]
    public void TheCurrentFrameIsShownWithItsBones()
    {
        var shown = Show(Bake());
        GameLoop.RunFrames(1);
        // The arm lies level at height 2 and is 0.2 thick, so its lower corner is at 1.9.
        Assert.Equal(new Vector3(1, 1.9f, 0), Hand(shown));
        GameLoop.RunFrames(5, Frame);
        Assert.InRange(Hand(shown).Y, 2.1f, 2.4f);
        Assert.True(shown.TryGetBoneData("FXbone", out var bone));
        // Swing turns 90 degrees in 0.5 seconds. Five frames are a ninth of a second, which makes
        // 20 degrees.
        Assert.Equal(20, bone.rotation, 1);
        Assert.False(shown.TryGetBoneData("tail", out _));
        Assert.Empty(Errors);
        // Unlike TryGetBoneData, this reports the missing bone as an error and still returns one
        // with x at 0.
        Assert.Equal(0, shown.GetBoneData("tail").x);
        Assert.StartsWith("(AnimData)Current frame does not contain info on bone : tail On object :Hero", Assert.Single(Errors));
        Errors.Clear();
    }

    [Fact]
    public void ASharedFrameIsNeverChanged()
    {
        var data = Bake();
        var first = Show(data);
        var second = Show(data);
        GameLoop.RunFrames(1);
        // Holds the second character on frame 0 while the first moves on. If the first wrote its
        // new positions into the shared mesh, both the second character and the stored frame would
        // change.
        second.Get<Animator>().speed = 0;
        GameLoop.RunFrames(4, Frame);
        Assert.Equal(new Vector3(1, 1.9f, 0), Hand(second));
        Assert.NotEqual(Hand(first), Hand(second));
        Assert.Equal(new Vector3(1, 1.9f, 0), data.data.data["Swing"].allFramesData[0].triangleModifiedMesh.Vertices[1]);
    }

    [Fact]
    public void AnEndedClipHoldsItsLastFrame()
    {
        var shown = Show(Bake());
        var changes = 0;
        shown.OnAnimChange += () => changes++;
        shown.Get<Animator>().Play("Fall");
        GameLoop.RunFrames(40, Frame);
        // A quarter of a second is 11.25 frames, so the last index is 11. Forty frames run far
        // past that, and the clip doesn't loop.
        Assert.Equal(11, Array.IndexOf(shown.CurrentAnimationData.allFramesData, shown.currentFrameData));
        Assert.Equal("Fall", shown.currentAnimName);
        shown.Get<Animator>().Play("Swing");
        GameLoop.RunFrames(1);
        // Fall was asked for before any frame ran and is not counted as a change; only the step
        // from Fall to Swing is.
        Assert.Equal(1, changes);
    }

    [Fact]
    public void CharactersOffScreenSoonRestUnlessTheyMustUpdate()
    {
        var shown = Show(Bake());
        // By 1.6 seconds a character that no one sees has stopped updating, so the frames that
        // follow leave its picture alone.
        GameLoop.RunFor(1.6);
        var frame = shown.currentFrameData;
        GameLoop.RunFrames(4);
        Assert.Same(frame, shown.currentFrameData);
        shown.forceUpdateEvenNotVisible = true;
        GameLoop.RunFrames(4);
        Assert.NotSame(frame, shown.currentFrameData);
    }

    [Fact]
    public void ClipsWithColoursShowThem()
    {
        var figure = Bake(baker => baker.animToSaveVertexColor = ["Fall"]);
        // The clip has to be named on the shown character as well as on the baker.
        var shown = Show(figure, each => each.animToSaveVertexColor = ["Fall"]);
        // Writes each frame's own index into the red of its first vertex, so the colour on screen
        // tells which frame it came from.
        foreach (var frame in figure.data.data["Fall"].allFramesData) frame.vertexColor[0] = new(frame.lastFrameIndexWithColorChange, 0, 0);
        shown.Get<Animator>().Play("Fall");
        GameLoop.RunFrames(1);
        Assert.Equal(0, shown.MeshRenderer.Mesh.Colors[0].R);
        // The small extra keeps the time just past each frame's start, where rounding could
        // otherwise leave it on the frame before.
        GameLoop.RunFrames(3, Frame + 1e-5);
        Assert.Equal(3, shown.MeshRenderer.Mesh.Colors[0].R);
    }

    [Fact]
    public void UnloadingFreesTheFramesForAll()
    {
        var data = Bake();
        var shown = Show(data);
        GameLoop.RunFrames(1);
        var mesh = data.data.data["Swing"].allFramesData[0].triangleModifiedMesh;
        CustomAnimator.UnFillAnimationData(shown.Object);
        // The variable still holds its reference; it equals null because the mesh behind it was
        // destroyed.
        Assert.True(mesh == null);
        Assert.Empty(CustomAnimator.AllAnimators.allAnimators);
        // The data are already gone, so a second unloading finds nothing under the name's hash and
        // says so.
        shown.UnFillAnimData();
        Assert.StartsWith("(CustomAnimator)> No animator with corresponding hash for : Figure", Assert.Single(Errors));
        Errors.Clear();
    }
}
